/*
 * Answers the request for one product's detail page. Data moves outwards in layers: goodsOf
 * extends the list row from rowOf, detailOf puts activities, permissions, delivery and coupons
 * around it, and detailFor hands the result to change together with the product's entry in
 * special. The handler finds the product among the goods of the calling shop and then adds what
 * depends on the request itself, a trade-in price or a free-goods code. Those come last, so they
 * work on a detail that already has the product's special settings.
 */
import type { Call } from '../server/call'
import type { Change } from '../shop/change'
import type { Product } from './goods'
import type { detailInfo } from '@/api/records/goodsDetail'
import type { SentFields } from '@/common/read'
import { goodApi } from '@/api/goodApi'
import { offered } from '../gifts/coupons'
import { merchantOf } from '../merchants/merchants'
import { refuse, serve } from '../server/serve'
import { change } from '../shop/change'
import { benefits } from './activities'
import { tradeInPrice } from './bundles'
import { isFavourite } from './favourites'
import { rowOf } from './goodsList'
import { contentOf, parametersOf, promises } from './goodsWords'
import { optionsOf } from './options'
import { activitiesFor, runningPart } from './runningActivities'
import { special } from './specialGoods'

const INVALID_GOODS = 200420

type Detail = SentFields<typeof detailInfo>

/** Codes and top-ups. */
const comesByItself = ({ row }: Product) => [1, 2, 6].includes(Number(row.type))
/**
 * Reads the product's own row, not the one from rowOf, so type may be absent; it then counts as 0
 * and the goods is sent. Type 3 is in neither of the two lists: dispatch_express is '0' but
 * dispatch_verify is '1'.
 */
const isSent = ({ row }: Product) => [0, 8, 9, 13].includes(Number(row.type ?? 0))

function goodsOf(product: Product) {
  const { picture, stock, sales } = product
  // The fields taken out here would otherwise slip into goods through the spread; detailOf reports
  // permissions, coupons and plugin_account beside goods instead.
  const { activities, perm_price, perm_buy, goods_coupon, plugin_account, ...row } = rowOf(product)
  // Stays empty for a product without options, and then min_price from the row is kept. Without
  // the length check below, Math.min of nothing would send "Infinity".
  const prices = optionsOf(product).map(({ price }) => price)
  return {
    ...row,
    type: String(row.type),
    stock: String(stock),
    sales: Math.round(sales / 2),
    real_sales: String(Math.round(sales / 20)),
    has_option: String(row.has_option),
    ...(prices.length && { min_price: Math.min(...prices).toFixed(2), max_price: Math.max(...prices).toFixed(2) }),
    thumb_all: [`goods/${picture}.png`, `banner-750x750/${picture}/细节/看得见的用心.png`, `mark/${picture}.png`],
    content: contentOf(product),
    params: parametersOf(product),
    params_switch: '1',
    label: promises,
    goods_unit: '',
    is_activity_goods: activitiesFor(product).length ? '1' : 0,
    form_status: '0',
    dispatch_express: isSent(product) ? '1' : '0',
    // What is fresh is also brought within the city.
    dispatch_intracity: product.category_id.startsWith('3') ? '1' : 0,
    dispatch_verify: comesByItself(product) ? '0' : '1',
    dispatch_verify_point_count: 3,
    trade: { freight_type: 0 },
    member_level_discount_type: '1',
    credit: { give_credit_status: 1, give_credit_type: '1' },
    give_credit_num: Math.round(product.price / 10),
    ext_field: { show_stock: '1', option_type: '0', buy_limit: 0, share_title_type: '0', ...row.ext_field },
  }
}

function detailOf(product: Product, call: Call): Detail {
  const { goods_coupon, plugin_account, perm_price, perm_buy } = rowOf(product)
  // An activity whose from is still above 0 goes under preheat_activity whatever its kind, while a
  // started one goes under its kind. Object.fromEntries keeps the last part for a repeated name.
  const running = activitiesFor(product).map(activity => [activity.from > 0 ? 'preheat_activity' : activity.kind, runningPart(activity, product, call)])
  // Benefits are spread last, so they replace a running part of the same name; a product without
  // benefits adds nothing.
  const activity = { ...Object.fromEntries(running), ...benefits[product.id] }
  // Becomes false in a shop of another kind, and sub_shop_info is then an empty list.
  const merchant = call.shop.kind === 'merchants' && merchantOf(product.id)
  return {
    data: {
      goods: goodsOf(product),
      buy_num: '0',
      sub_shop_info: merchant ? { ...merchant, goods_num: merchant.goods.length } : [],
      dispatch_template: { dispatch_price: '8.00', not_dispatch: '新疆、西藏、内蒙古', delivery_type: '0' },
    },
    activity: Object.keys(activity).length ? activity : [],
    perm: { buy: perm_buy ? '1' : 0, price: perm_price ? 1 : '0' },
    plugin_account,
    intracity: {
      express_enable: 1,
      intracity_enable: '1',
      verify_enable: 1,
      dispatch_price: '6.50',
      dispatch_area: { dispatch_area: [{ is_free: '1', free_price: '99.00' }, { is_free: 0 }, { is_free: 1, free_price: 59 }] },
      shop_address: { address: { province: '浙江省', city: '杭州市', area: '西湖区', detail: '文三路 398 号' } },
    },
    goods_coupon: Array.isArray(goods_coupon) && goods_coupon.length ? offered(call.member, '1', '3', '6') : [],
    is_favorite: isFavourite(call, product.id) ? '1' : 0,
    poster_url: `${call.shop.settings.shop_domain}/pagesGoods/detail/index?goods_id=${product.id}`,
  }
}

/** What a goods' own page is told. */
export const detailFor = (product: Product, call: Call) => change<Detail>(detailOf(product, call), special[product.id])

serve(goodApi.goodDetail, ({ id = '', free_goods_code, full_exchange_id }, call) => {
  const product = call.shop.goods.find(product => product.id === id)
  if (!product) return refuse('商品已下架', INVALID_GOODS)
  // One trade-in price fills price, min_price and both ends of full_exchange_goods, so the page
  // shows a single amount, not a range.
  const price = tradeInPrice(id, full_exchange_id)
  const detail = change<Detail>(detailFor(product, call), price ? { data: { goods: { price, min_price: price, full_exchange_goods: { min: price, max: price } } } } : {})
  return free_goods_code ? change<Detail>(detail, { activity: { member_card_free_goods: { free_goods_code, price: '0.00', status: 0 } } } as Change<Detail>) : detail
})
