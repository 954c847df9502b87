/*
 * Serves the stores of a chain, nearest first, and finds a store for other modules by its id or by
 * its verify point. The routes take their stores from near and then filter or pick. Unless the
 * shop is of kind 'chain', the list and the recommendation come back empty and the detail is
 * refused; storeOf and storeAt do not look at the kind.
 */
import type { Call } from '../server/call'
import type { Params } from '../server/params'
import { chainShopApi } from '@/api/chainShopApi'
import { listOf } from '../server/params'
import { refuse, serve } from '../server/serve'
import { metresBetween } from '../shop/places'

function store(id: string, name: string, area: string, address: string, lng: number, lat: number) {
  return {
    id,
    name,
    logo: 'logo.png',
    business_time: '09:00-21:30',
    province: '浙江省',
    city: '杭州市',
    area,
    address,
    telephone: `0571-8800${id}`,
    lng,
    lat,
    verify_point: { id: `9${id}` },
  }
}

const stores = [
  store('1001', '拾味集 湖滨店', '上城区', '湖滨路 18 号', 120.165, 30.255),
  store('1002', '拾味集 文三店', '西湖区', '文三路 398 号', 120.128, 30.277),
  store('1003', '拾味集 滨江店', '滨江区', '江南大道 228 号', 120.211, 30.208),
  store('1004', '拾味集 未来城店', '余杭区', '文一西路 969 号', 120.015, 30.281),
]

/**
 * Takes the store's own id, such as '1002', where storeAt takes that of its verify point, '91002'.
 */
export const storeOf = (wanted: string) => stores.find(({ id }) => id === wanted)
/** Each store hands out its own orders. */
export const storeAt = (point?: string) => stores.find(({ verify_point }) => verify_point.id === point)

function distanceFrom({ lng, lat }: Params) {
  return (place: typeof stores[number]) =>
    ({ ...place, distance: lng && lat ? String(metresBetween(place, { lng: Number(lng), lat: Number(lat) })) : '' })
}

function near(params: Params) {
  // Sorting works on the new array that map makes, so stores keeps its order. Without a position
  // no store is nearer than another, and that order stays.
  return stores.map(distanceFrom(params)).sort((one, other) => Number(one.distance) - Number(other.distance))
}

const isOpen = ({ shop }: Call) => shop.kind === 'chain'

serve(chainShopApi.getChainShopOpen, (_, call) => ({ data: isOpen(call) }))

serve(chainShopApi.getShopList, (params, call) => {
  const ids = listOf(params, 'ids')
  return { data: isOpen(call) ? near(params).filter(({ id = '', name }) => name.includes(params.name ?? '') && (!ids.length || ids.includes(id))) : [] }
})

serve(chainShopApi.getRecommend, (params, call) => ({ data: (isOpen(call) && params.lat && near(params)[0]) || {} }))

serve(chainShopApi.getShopDetail, (params, call) => {
  // An id in the request goes before the store that the call carries.
  const wanted = params.id || call.storeId
  const found = near(params).find(({ id }) => id === wanted)
  return isOpen(call) && found ? { data: found } : refuse('未查询到该门店')
})
