import type { Reads } from '@/common/read'
import { listOf, maybe, number, record, shaped, text } from '@/common/read'

const point = record({ lng: number, lat: number })
export interface Point extends Reads<typeof point> {}

const shopAddress = record({
  address: record({
    province: text,
    city: text,
    area: text,
    detail: text,
    tel1: text,
    lng: number,
    lat: number,
    /** Where a shop that isn't one of many merchants has its place. */
    address: maybe(point),
  }),
  tel1: text,
})

const part = record({ center_lng: number, center_lat: number, radius: number, location: listOf(point) })

/** Where the shop delivers itself: within so many metres of some places, or within borders. */
export const deliveryArea = shaped(record({ shop_address: shopAddress, division_way: text, dispatch_area: listOf(part) }), ({ shop_address, division_way, dispatch_area }) => {
  const { province, city, area, detail, tel1, lng, lat, address } = shop_address.address
  return {
    address: province && province + city + area + detail,
    telephone: tel1 || shop_address.tel1,
    shop: address ?? { lng, lat },
    circles: division_way === '0' ? dispatch_area.map(({ center_lng, center_lat, radius }) => ({ lng: center_lng, lat: center_lat, radius: radius * 1000 })) : [],
    polygons: division_way === '1' ? dispatch_area.map(({ location }) => location) : [],
  }
})
export interface DeliveryArea extends Reads<typeof deliveryArea> {}
