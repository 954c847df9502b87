import { areaList } from '@vant/area-data'

/** A province, a city or a district. */
export interface Region {
  name: string
  code: string
}

const levels = [areaList.province_list, areaList.city_list, areaList.county_list]

/** What can be chosen next: the provinces, the cities of a province or the districts of a city. */
export function regionsIn(path: Region[]): Region[] {
  const within = path.at(-1)?.code.slice(0, 2 * path.length) ?? ''
  return Object.entries(levels[path.length] ?? {}).flatMap(([code, name]) => code.startsWith(within) ? { code, name } : [])
}

/** The whole path to a place that is known by its code. */
export function pathTo(code: string): Region[] {
  return levels.flatMap((regions, level) => {
    const within = code.slice(0, 2 * level + 2).padEnd(code.length, '0')
    return regions[within] ? { code: within, name: regions[within] } : []
  })
}

/** Province, city and district of a place that is known by its names. */
export function findPath(names: string[]): Region[] {
  const path: Region[] = []
  for (const name of names) {
    const region = regionsIn(path).find(region => region.name === name)
    if (!region) break
    path.push(region)
  }
  return path
}

/** The cities that most buyers look for, each with its province. */
export const hotCities = [
  ['北京市', '北京市'],
  ['上海市', '上海市'],
  ['广东省', '广州市'],
  ['广东省', '深圳市'],
  ['浙江省', '杭州市'],
  ['江苏省', '南京市'],
  ['四川省', '成都市'],
  ['湖北省', '武汉市'],
  ['陕西省', '西安市'],
  ['重庆市', '重庆市'],
].map(findPath)
