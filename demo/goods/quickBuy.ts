/*
 * Describes the quick purchase page and counts what lies in its cart. The page's settings are the
 * usual ones with those of the chosen layout on top, sent along with categories, coupons and the
 * fullReduce activities. For the cart, quickTotals groups the priced lines by goods and by
 * category and tells how much is still lacking before anything is sent.
 */
import type { PricedLine } from './cartPrices'
import type { quickBuyInfo } from '@/api/records/quickBuy'
import type { Sent } from '@/common/read'
import { quickBuyApi } from '@/api/quickBuyApi'
import { offered } from '../gifts/coupons'
import { refuse, serve } from '../server/serve'
import { activities } from './activities'
import { countOf } from './cartPrices'
import { treeOf } from './categories'

type Look = NonNullable<NonNullable<Sent<typeof quickBuyInfo>['quick_buy']>>

const usual: Look = {
  header_type: '1',
  header_bg_type: 1,
  header_h_bg_type: '1',
  header_chain_shop: '1',
  activity: '1',
  search: 1,
  group_type: '1',
  label_status: '1',
  label_type: 1,
  original_price: '1',
  buy_type: '1',
  button_type: 1,
  cart_type: '1',
}

const LOG_IN_TO_SEE = 915022
const FOR_MEMBERS = '7'

/** A quick purchase in each layout, by its id; the other settings differ too. The last is for members only. */
const looks: Record<string, Look> = {
  1: {},
  2: { header_type: 2, header_h_bg_type: 1, button_type: '2', label_type: '2' },
  3: { header_type: '3', header_pics: [{ imgurl: 'banner-702x308/teapot/春茶上市/明前龙井八折起.png', linkurl: '/pagesGoods/detail/index?goods_id=101' }, { imgurl: 'banner-702x308/cherries/车厘子季/空运直达.png' }], button_type: 3, buy_type: 2 },
  4: { header_type: 0, activity: 0, cart_type: 2, label_type: 3 },
  5: { header_type: 2, header_h_bg_type: 2, header_h_bg_color: '#2f6b21', header_text_color: '#ffffff', text_color: '#2f6b21', search: 2, original_price: 2 },
  6: { header_bg_type: 2, header_bg_color: '#fff3e2', button_type: '3', group_type: 2 },
  [FOR_MEMBERS]: { page_type: 1 },
}

serve(quickBuyApi.getquickBuyInfo, ({ id = '' }, { member }) => {
  const look = looks[id]
  // An unknown id is refused before membership is looked at, so only the existing members' layout
  // asks for a login.
  if (!look) return refuse('快速购买活动不存在')
  if (id === FOR_MEMBERS && !member) return refuse('请登录后浏览', LOG_IN_TO_SEE)
  // Later spreads win: layout 2 turns header_type from '1' into 2 and keeps the usual search. The
  // id serves as page_type unless the layout brings its own, as the members' one does.
  return {
    data: {
      quick_buy: { page_type: id, ...usual, ...look },
      groups: treeOf(Number(id) > 3 ? 2 : 1),
      coupon: offered(member, '1', '6'),
      full_reduce: activities.filter(({ kind }) => kind === 'fullReduce').map(({ id, rest }) => ({ id, ...rest })),
    },
  }
})

/** For less than this, nothing is sent. */
const LEAST = 50

/** How many lie in the cart, by the part of a line that is meant. */
function totalsBy(lines: PricedLine[], partOf: (line: PricedLine) => string) {
  // The set yields each part once, in the order of first appearance, and an empty cart yields an
  // empty list. The lines are handed back as alike so that they can be grouped again.
  return Array.from(new Set(lines.map(partOf)), part => {
    const alike = lines.filter(line => partOf(line) === part)
    return { part, alike, total: countOf(alike) }
  })
}
/**
 * Each level is one character of the id: '31' counts under '3' at one level and under '31' at two.
 * A line without a product falls under the empty text.
 */
const categoryOf = (levels: number) => ({ product }: PricedLine) => product?.category_id.slice(0, levels) ?? ''

/** What only the cart of a quick purchase tells. */
export function quickTotals(lines: PricedLine[], cost: number) {
  // At a cost of 32.50 another 17.50 is lacking, and from 50 on it is 0. Rounding removes the tail
  // that subtracting leaves, as in 50 - 49.9. The children are grouped from their parent's lines
  // only, so their totals add up to the parent's.
  return {
    quick_price_limit: Number(Math.max(0, LEAST - cost).toFixed(2)),
    quick_goods: Object.fromEntries(totalsBy(lines, ({ goods_id }) => goods_id).map(({ part, total }) => [part, { total }])),
    quick_category: Object.fromEntries(totalsBy(lines, categoryOf(1)).map(({ part, alike, total }) =>
      [part, { total, children: Object.fromEntries(totalsBy(alike, categoryOf(2)).map(({ part, total }) => [part, { total: String(total) }])) }])),
  }
}
