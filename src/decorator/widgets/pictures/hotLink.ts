import type { Flag } from '@/api/records/decoration'
import type { LinkEntry } from '@/api/records/links'
import { isOn } from '@/common/value'
import { useLocationStore } from '@/store/location'
import { useSettingStore } from '@/store/setting'

interface CityLink {
  /** Province and city; the link for the other cities may have none. */
  selectedAddress?: string[]
  url?: string
  wxappid?: string
  is_default?: Flag
}

/** A part of a picture that can be tapped; sizes are percents of the picture. */
export interface HotPoint extends LinkEntry {
  x?: number | string
  y?: number | string
  w?: number | string
  h?: number | string
  /** Its links differ by city. */
  tbname?: string
  cityWxAppData?: CityLink[]
}

/** Where a tap on the point leads a buyer of this city; nothing when the shop has no link for it. */
export function hotLink(point: HotPoint): LinkEntry | undefined {
  const [province, city] = useLocationStore().showCity
  if (!point.tbname || !useSettingStore().is_merchant || !province) return point
  const links = point.cityWxAppData ?? []
  const ofCity = links.find(({ selectedAddress: [first, second] = [] }) => first === province.name && second === city?.name)
  const other = links.find(({ is_default }) => isOn(is_default))
  const link = ofCity ?? (other?.wxappid ? other : undefined)
  return link && { linkurl: link.url, wxappid: link.wxappid }
}
