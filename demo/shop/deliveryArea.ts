/*
 * Answers where the shop delivers, in one of two shapes chosen by whether a sub_shop_id was sent.
 * A merchant's answer has one area drawn as a polygon of corner points; the shop's own has
 * circles, each with a centre and a radius.
 */
import { orderApi } from '@/api/orderApi'
import { serve } from '../server/serve'

/**
 * Both answers spread this address but place the coordinates differently: a merchant has lng and
 * lat beside these fields, the shop one level deeper, in an inner address.
 */
const place = { province: '浙江省', city: '杭州市', area: '西湖区', detail: '文三路 398 号', tel1: '0571-88001002' }

/** The shop delivers within some kilometres of its stores; a merchant within borders of its own. */
serve(orderApi.getDispatchArea, ({ sub_shop_id }) => sub_shop_id
  ? {
      data: {
        shop_address: { address: { ...place, lng: '120.128', lat: '30.277' } },
        division_way: 1,
        dispatch_area: [{ location: [[120.09, 30.3], [120.15, 30.31], [120.17, 30.27], [120.14, 30.24], [120.1, 30.25]].map(([lng, lat]) => ({ lng, lat })) }],
      },
    }
  : {
      data: {
        shop_address: { address: { ...place, address: { lng: '120.128', lat: '30.277' } } },
        division_way: '0',
        dispatch_area: [{ center_lng: '120.128', center_lat: '30.277', radius: '5' }, { center_lng: 120.165, center_lat: 30.255, radius: 3 }],
      },
    })
