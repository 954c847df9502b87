/*
 * Builds a fixed set of places by putting each kind of business into each district, and serves
 * them by service type or by ids. A request goes through near, which measures and sorts the
 * places, then through a filter, and answer cuts one page out of the rest. In a shop that is not
 * of kind 'merchants' near gives nothing, so both routes refuse with NOTHING_FOUND.
 */
import type { Call } from '../server/call'
import type { Params } from '../server/params'
import { generalApi } from '@/api/generalApi'
import { listOf } from '../server/params'
import { refuse, serve } from '../server/serve'
import { metresBetween } from '../shop/places'

const NOTHING_FOUND = 200705

/** What can be had at each kind of place: title, drawing, price, price before. */
type Offer = [title: string, picture: string, price: number, original: number]

/** Restaurants are of service type 2, others of type 3. */
const kinds: { name: string, picture: string, industry: string, service: string, spend: string, offers: Offer[] }[] = [
  { name: '小满面馆', picture: 'steaming-bowl', industry: '11', service: '2', spend: '32.00', offers: [['招牌牛肉面套餐', 'steaming-bowl', 29.9, 42], ['双人小食拼盘', 'dumpling', 39, 58]] },
  { name: '山葵日料', picture: 'sushi', industry: '11', service: '2', spend: '168.50', offers: [['刺身拼盘双人餐', 'sushi', 198, 328], ['午市定食', 'bento-box', 58.5, 88], ['清酒一壶', 'sake', 68, 98]] },
  { name: '老灶火锅', picture: 'pot-of-food', industry: '12', service: '2', spend: '96.00', offers: [['四人欢聚套餐', 'pot-of-food', 268, 388]] },
  { name: '拾光咖啡', picture: 'hot-beverage', industry: '12', service: '2', spend: '28.00', offers: [] },
  { name: '剪一剪造型', picture: 'scissors', industry: '21', service: '3', spend: '88.00', offers: [['洗剪吹', 'scissors', 58, 98]] },
]
/**
 * Name, longitude, latitude. Without "as const" the rows would be arrays of mixed type, and the
 * coordinates no longer plain numbers.
 */
const districts = [['湖滨店', 120.165, 30.255], ['文三店', 120.128, 30.277], ['滨江店', 120.211, 30.208], ['未来城店', 120.015, 30.281], ['城西店', 120.09, 30.3], ['钱江店', 120.22, 30.25]] as const

/**
 * Here place is the index among the offers, so the ids start at 900 for each kind and are the same
 * in all its districts. discount_num is what remains of ten parts of the former price: 29.9 of 42
 * gives '7.1'.
 */
function offer([title, picture, price, original]: Offer, place: number) {
  return { id: `90${place}`, title, thumb: `goods/${picture}.png`, price: price.toFixed(2), original_price: original.toFixed(2), discount_num: (price / original * 10).toFixed(1), type: 23 }
}
const reservation = { id: '909', title: '全场菜品折扣预订', sub_title: '周一至周五可用', thumb: '', price: '5.00', original_price: '', discount_num: '7.5', type: '25' }

/**
 * Kind 1 in district 2 gets the id 3102 and, as (1 + 2) % 4 is 3, the score 0. The reservation is
 * added in districts with an odd index, and only to kinds that have offers.
 */
const places = kinds.flatMap(({ name, picture, industry, service, spend, offers }, kind) =>
  districts.map(([district, lng, lat], place) => ({
    id: `3${kind}0${place}`,
    title: `${name}（${district}）`,
    logo: [`member/${picture}.png`],
    industry,
    service,
    score: [4.8, '4.6', 4.2, 0][(kind + place) % 4]!,
    tag_name: service === '2' ? '美食' : '丽人',
    ave_price: spend,
    goods_list: [...offers.map(offer), ...(offers.length && place % 2 ? [reservation] : [])],
    lng,
    lat,
  })))

/** The nearest first; without a position in the mall's order. */
function near({ lng, lat }: Params, { shop }: Call) {
  // Both coordinates are needed. Otherwise all places get -1 metres, which the sort leaves as they
  // stand and which is told as '-1' without a unit; 1234 metres are told as '1.2km'.
  const here = lng && lat ? { lng: Number(lng), lat: Number(lat) } : null
  return (shop.kind === 'merchants' ? places : [])
    .map(place => ({ place, metres: here ? metresBetween(place, here) : -1 }))
    .sort((one, other) => one.metres - other.metres)
    .map(({ place, metres }) => ({ ...place, distance: metres < 0 ? '-1' : `${(metres / 1000).toFixed(1)}km` }))
}

/**
 * Pages count from 1: page 2 of size 10 starts at index 10. A page past the end is an empty list
 * with the full total; only a search without any match is refused.
 */
function answer(found: ReturnType<typeof near>, { page, pagesize }: Params) {
  const start = (Number(page) - 1) * Number(pagesize)
  const list = found.slice(start, start + Number(pagesize))
  return found.length ? { list, total: found.length, page: Number(page) } : refuse('暂无门店', NOTHING_FOUND)
}

serve(generalApi.getMerchantByServiceType, (params, call) => {
  const industries = listOf(params, 'type_ids')
  return answer(near(params, call).filter(({ service, industry }) =>
    service === params.service_type && (!industries.length || industries.includes(industry))), params)
})

serve(generalApi.getMerchantByIds, (params, call) =>
  answer(near(params, call).filter(({ id }) => listOf(params, 'shop_id').includes(id)), params))
