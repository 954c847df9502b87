/*
 * Lists the pickup points with their distance from the buyer, and serves that list to the app.
 */
import type { Params } from '../server/params'
import { goodApi } from '@/api/goodApi'
import { serve } from '../server/serve'
import { metresBetween } from './places'

/**
 * Ids and coordinates are texts in some points and numbers in others, so convert them before
 * calculating.
 */
const points = [
  { id: '901', title: '拾味集 湖滨自提点', area: '上城区', address: '湖滨路 18 号', longitude: '120.165', latitude: 30.255, mobile: '0571-88001001' },
  { id: 902, title: '拾味集 文三自提点', area: '西湖区', address: '文三路 398 号', longitude: 120.128, latitude: '30.277', mobile: '' },
  { id: '903', title: '拾味集 滨江自提点', area: '滨江区', address: '江南大道 228 号', longitude: 120.211, latitude: 30.208, mobile: '0571-88001003' },
]

/** The nearest first, once the buyer's place is known. */
export function pointsFor({ lng, lat }: Params) {
  // A missing coordinate becomes NaN here, but the check below then gives each point the distance
  // -1 and never uses it.
  const from = { lng: Number(lng), lat: Number(lat) }
  const far = points.map(point => ({
    ...point,
    province: '浙江省',
    city: '杭州市',
    distance: lng && lat ? metresBetween(from, { lng: Number(point.longitude), lat: Number(point.latitude) }) : -1,
  }))
  // Sorts the new array that map made, so the points keep their order. When all distances are -1,
  // that order is also the answer's.
  return far.sort((one, other) => one.distance - other.distance)
}

serve(goodApi.getVerifyPoint, params => ({ data: pointsFor(params) }))
