/*
 * Turns products into list rows and answers the requests for goods lists and for an activity's
 * times. Both lists go through find, which either picks goods by id or narrows the shop's goods
 * wish by wish and then sorts them. Paging and the artificially long category belong to the main
 * list alone. The detail page and the periodic purchase build on rowOf too, so a changed field
 * shows there as well.
 */
import type { Params } from '../server/params'
import type { Product } from './goods'
import type { goods } from '@/api/records/goods'
import type { Sent } from '@/common/read'
import { goodApi } from '@/api/goodApi'
import { listOf } from '../server/params'
import { refuse, serve } from '../server/serve'
import { activities, activitiesOf, timesOf } from './activities'

const NOTHING_FOUND = 200705
const ACTIVITY_OVER = 200814
const PAGE_SIZE = 20
/** A category with a thousand goods, to see how a long list scrolls: the shop's, again and again. */
const LONG_CATEGORY = '1000'

/** Amounts as the server writes them: "12.50", "1.5万". */
const amount = (value: number) => value < 10000 ? value.toFixed(2) : `${value / 10000}万`

/** One goods as lists have it. */
export function rowOf(product: Product): Sent<typeof goods> {
  const { id, title, sub_title, picture, price, original_price, sales, stock, options, row } = product
  // The product's own row is spread after the derived fields and so wins over them, while
  // ext_field is merged once more so that its defaults survive. With 3000 sold, is_recommand is 1,
  // is_new '0' and is_hot 0; a price of 12800 is written "1.28万".
  return {
    id,
    title,
    sub_title,
    thumb: `goods/${picture}.png`,
    price: amount(price),
    min_price: amount(price),
    original_price: amount(original_price),
    stock,
    sales: String(sales),
    type: 0,
    has_option: options.length ? '1' : 0,
    perm_price: 1,
    perm_buy: true,
    buy_button_status: '0',
    is_recommand: Number(sales > 2000),
    is_new: String(Number(sales < 500)),
    is_hot: Number(sales > 5000),
    dispatch_express: 1,
    dispatch_type: price > 50 ? 0 : '1',
    plugin_account: { virtualAccount: true, appointment: true, verifyCounting: true, networkRecharge: true, wholesale: true, crossBorder: true },
    goods_coupon: price > 100 && price < 1000 ? [{ coupon_sale_type: '1', enough: '199.00', discount_price: '20.00' }] : [],
    label: sales > 5000 ? '人气' : '',
    coupon: price > 100 && price < 1000 ? { content: '满199减20' } : [],
    activities: activitiesOf(product),
    ...row,
    ext_field: { show_sales: 1, title_tag: '', ...row.ext_field },
  }
}

export const wishes: Record<string, (product: Product, wish: string, params: Params) => boolean> = {
  // The words may stand in any order and in either text, but each must occur, in the same case.
  title: ({ title, sub_title }, words) => words.split(/\s+/).every(word => `${title}${sub_title}`.includes(word)),
  // A category holds the goods of those below it.
  category_id: ({ category_id }, wish) => category_id.startsWith(wish) || wish === LONG_CATEGORY,
  // Asks the finished row, so a flag set in the product's own row counts too. The comparison is
  // strict: is_new is matched as text, the next two as numbers.
  is_new: product => rowOf(product).is_new === '1',
  is_hot: product => rowOf(product).is_hot === 1,
  is_recommand: product => rowOf(product).is_recommand === 1,
  activity_type: ({ id }, kind, { activity_id }) =>
    activities.some(activity => activity.kind === kind && id in activity.prices && (!activity_id || activity.id === activity_id)),
}

const sorts: Record<string, (product: Product) => number> = {
  sales: ({ sales }) => sales,
  price: ({ price }) => price,
}

/**
 * Ids take precedence: the goods come in the order asked for, unknown ids drop out, and neither
 * wishes nor sorting apply.
 */
function find(goods: Product[], params: Params) {
  const ids = listOf(params, 'id')
  if (ids.length) return ids.flatMap(id => goods.find(product => product.id === id) ?? [])
  const found = Object.entries(wishes).reduce((left, [name, fits]) =>
    params[name] ? left.filter(product => fits(product, params[name]!, params)) : left, goods)
  const rank = sorts[params.sort ?? '']
  const direction = params.by === 'asc' ? 1 : -1
  // With no wish set, found is the shop's own array; toSorted returns a copy and leaves that order
  // alone.
  return rank ? found.toSorted((one, other) => direction * (rank(one) - rank(other))) : found
}

serve(goodApi.goodList, (params, { shop }) => {
  const found = find(shop.goods, params)
  // Only a request for particular ids is refused when nothing fits; a search without results gets
  // an empty list.
  if (!found.length && listOf(params, 'id').length) return refuse('没有找到商品', NOTHING_FOUND)
  const isLong = params.category_id === LONG_CATEGORY
  // Twenty copies cut at 1000: 60 goods give 1200 rows, of which 1000 remain, while 30 goods give
  // 600.
  const all = isLong ? Array.from({ length: 20 }, () => found).flat().slice(0, 1000) : found
  const size = Number(params.pagesize) || PAGE_SIZE
  const start = (Number(params.page ?? 1) - 1) * size
  // The copies would share ids, so the place in the whole list is appended. On page 3 with 20 a
  // page the first row is number 40, as in "101-40".
  const rows = all.slice(start, start + size).map((product, index) => ({ ...rowOf(product), ...(isLong && { id: `${product.id}-${start + index}` }) }))
  return {
    list: params.get_activity ? rows : rows.map(row => ({ ...row, activities: [] })),
    total: all.length,
    page_size: size,
  }
})

/** Goods that merchants of a mall brought into activities. */
serve(goodApi.getActivityGoods, (params, { shop }) => ({ list: find(shop.goods, params).map(rowOf) }))

serve(goodApi.getActivity, ({ activity_id }) => {
  const activity = activities.find(({ id }) => id === activity_id)
  return activity ? { ...timesOf(activity), status: 1, title: activity.title } : refuse('活动已结束', ACTIVITY_OVER)
})
