/*
 * Turns a position into the nearest town of a short fixed list, and lends its distance formula to
 * other answers.
 */
import { settingApi } from '@/api/settingApi'
import { refuse, serve } from '../server/serve'

/**
 * The answer is one of these records as it stands, so a new town needs all of these fields.
 */
const places = [
  { province: '浙江省', city: '杭州市', district: '西湖区', adcode: '330106', lng: 120.13, lat: 30.26 },
  { province: '上海市', city: '上海市', district: '黄浦区', adcode: '310101', lng: 121.49, lat: 31.23 },
  { province: '北京市', city: '北京市', district: '东城区', adcode: '110101', lng: 116.42, lat: 39.93 },
  { province: '广东省', city: '深圳市', district: '南山区', adcode: '440305', lng: 113.93, lat: 22.53 },
  { province: '四川省', city: '成都市', district: '锦江区', adcode: '510104', lng: 104.08, lat: 30.66 },
]

/**
 * The earth's girth of about 40 075 km, divided by 360.
 */
const METRES_A_DEGREE = 111320

interface Point {
  lng: number
  lat: number
}

/**
 * Treats the ground as flat, which serves for ranking and short ways. Degrees of longitude shrink
 * with the cosine of the latitude: at 30° north, 0.01° east is about 964 m, but 0.01° north 1113
 * m.
 */
export function metresBetween(one: Point, other: Point) {
  const east = (one.lng - other.lng) * Math.cos(one.lat * Math.PI / 180)
  return Math.round(Math.hypot(east, one.lat - other.lat) * METRES_A_DEGREE)
}

/** The nearest town that the mall knows. */
serve(settingApi.getAddress, ({ location = '' }) => {
  // Longitude comes first, as in "120.1,30.3". An empty location gives [0], so lat falls back to
  // NaN and the request is refused.
  const [lng = Number.NaN, lat = Number.NaN] = location.split(',').map(Number)
  // The sum is NaN as soon as either part is.
  if (Number.isNaN(lng + lat)) return refuse('无法识别位置')
  const [nearest] = places.toSorted((one, other) => metresBetween(one, { lng, lat }) - metresBetween(other, { lng, lat }))
  return { addressComponent: nearest! }
})
