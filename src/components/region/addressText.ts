import type { Region } from './regions'
import { areaList } from '@vant/area-data'
import { pathTo } from './regions'

export interface AddressText {
  name: string
  mobile: string
  /** Province, city and district; empty when the text doesn't say which district. */
  region: Region[]
  details: string
}

const districts = Object.keys(areaList.county_list).map(pathTo)

const LABEL = /\p{Script=Han}+\s*[:：]/gu
const BREAK = /[\s,，;；、|]+/u
const MOBILE = /(?<!\d)(?:\+?86[\s-]*)?(1[3-9]\d)[\s-]?(\d{4})[\s-]?(\d{4})(?!\d)/
const NAME = /^[\p{Script=Han}·]{2,4}$/u
/** How parts of an address end. */
const PLACE = /[省市区县旗镇乡村路街道巷弄里号楼栋幢座层室园苑城湾门厦院店校场]$/u

/** What may be left out of a region's name: "杭州", "浦东", "延边". */
const ENDING = /^(?:\p{Script=Han}*族|维吾尔|哈萨克|蒙古|柯尔克孜)?(?:自治|特别行政)?(?:[省市县州旗盟镇乡]|新?区|街道|地区)$/u
/** After a short name it is another place: "南京" in "南京东路", "吉林" in "吉林市". */
const OTHER_PLACE = /^[东南西北中]?(?:大?[路街道]|[省市区县州盟旗镇乡])/u

/** How many characters at the start of the text name the region. */
function named(text: string, name: string, inFull = false) {
  if (text.startsWith(name)) return name.length
  let length = 0
  while (text[length] === name[length]) length++
  const isShort = !inFull && length > 1 && ENDING.test(name.slice(length)) && !OTHER_PLACE.test(text.slice(length))
  return isShort ? length : 0
}

/** What follows the district, when the text begins with it; province and city may be left out. */
function after(text: string, path: Region[]) {
  let rest = text
  for (const [level, { name }] of path.entries()) {
    const isDistrict = level === path.length - 1
    const length = named(rest, name, isDistrict && rest === text)
    if (isDistrict && !length) return
    rest = rest.slice(length).replace(/^[\s/-]+/, '')
  }
  return rest
}

/** The district with which the text begins, and what follows it. Without a district everything follows. */
export function readPlace(text: string): Pick<AddressText, 'region' | 'details'> {
  const found = districts.flatMap(region => {
    const details = after(text, region)
    return details === undefined ? [] : { region, details }
  }).sort((one, other) => one.details.length - other.details.length)
  // "朝阳区" alone may be in several cities.
  const isClear = found[0] && found[0].details.length !== found[1]?.details.length
  return isClear ? found[0]! : { region: [], details: text }
}

/** Who gets a parcel, and where, from a text that was copied somewhere; what isn't said stays empty. */
export function readAddress(text: string): AddressText {
  const mobile = text.match(MOBILE)?.slice(1).join('') ?? ''
  const parts = text.replace(MOBILE, ' ').replace(LABEL, ' ').split(BREAK).filter(Boolean)

  const places = parts.map((_, start) => readPlace(parts.slice(start).join(' ')))
  const start = places.findIndex(({ region }) => region.length)
  const { region, details } = places[start] ?? { region: [], details: '' }
  const before = start < 0 ? parts : parts.slice(0, start)
  const following = details.split(' ')

  const isName = (part: string) => NAME.test(part) && !PLACE.test(part)
  const name = before.find(isName) ?? following.findLast(isName) ?? ''
  return { name, mobile, region, details: [...before, ...following].filter(part => part !== name).join(' ').trim() }
}
