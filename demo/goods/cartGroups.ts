/*
 * Sorts a cart's priced lines by the promotion they fall under and works out what the promotions
 * save. The entry is groupsOf: it sets trade-ins apart, splits the other lines into the exchange
 * goods, the bundle, the reduction and the rest, and lets a helper describe each promotion.
 * Savings count selected lines only, while the groups show unselected ones too. Nothing here
 * changes the cart.
 */
import type { PricedLine } from './cartPrices'
import { goodsActivity } from '@/api/records/activity'
import { bundle, exchange, reduction } from './bundles'
import { sentLine } from './cartLines'
import { costOf } from './cartPrices'
import { products } from './goods'

export const isSelected = ({ selected }: PricedLine) => selected

/** The trade-ins on offer, and how many of them can still be taken. */
export function tradeInsFor(lines: PricedLine[]) {
  // A line is a trade-in when it carries an activity id, so the same goods bought at its usual
  // price isn't counted.
  const taken = lines.filter(({ exchange_id }) => exchange_id)
  const goods = exchange.goods.map(({ goods_id, activity_price }) => {
    // Looked up in the full list of goods, not the current shop's. An exchange goods without an
    // entry there would throw.
    const { title, picture, price, stock, options } = products.find(({ id }) => id === goods_id)!
    const line = taken.find(line => line.goods_id === goods_id)
    return {
      id: goods_id,
      activity_id: exchange.id,
      option_id: line?.option_id,
      has_option: Number(options.length > 0),
      title,
      thumb: `goods/${picture}.png`,
      activity_price,
      min_price: price.toFixed(2),
      perm_buy: 1,
      stock,
      activity_stock: '20',
      cart_num: Number(Boolean(line)),
    }
  })
  // Counts lines, not pieces. With a most of 2 and one line taken, one can still be chosen.
  return { goods, total: { select_exchange: taken.length, can_select_exchange: Math.max(0, exchange.most - taken.length) } }
}

/** What the buyer still has to spend before trade-ins can be had. */
export function missingForTradeIns(lines: PricedLine[]) {
  // Only selected lines of the one goods that opens the exchange count. Trade-ins are left out, or
  // they would help to pay for their own admission.
  const spent = costOf(lines.filter(({ goods_id, exchange_id, selected }) => selected && !exchange_id && goods_id === exchange.of))
  // Zero means that the condition is met, and callers test it as such: a limit of 100 with 88
  // spent leaves 12, with 120 spent it leaves 0.
  return Math.max(0, Number(exchange.rules.limit_price) - spent)
}

function exchanged(lines: PricedLine[], tradeIns: PricedLine[]) {
  const limit = Number(exchange.rules.limit_price)
  const missing = missingForTradeIns(lines)
  const { goods, total } = tradeInsFor(tradeIns)
  return {
    type: 'fullExchange',
    activity_id: exchange.id,
    activity_rules: { limit_price: limit },
    activity_data: { is_meet: Number(!missing), limit_price: limit, needed_price: missing, cart_select_exchange: tradeIns.filter(isSelected).length, ...total },
    exchange_goods_info: { goods },
    cart_exchange_goods: tradeIns.map(sentLine),
  } as const
}

/** The dearest are sold together, as many as make whole bundles. */
function bundled(lines: PricedLine[]) {
  const { goods_price, goods_num } = bundle.rules
  // Each line becomes one price per piece, so that a bundle can be filled from several lines: two
  // at 30 and one at 20 become 30, 30, 20.
  const prices = lines.filter(isSelected).flatMap(({ price, total }) => Array.from({ length: total }, () => price)).sort((one, other) => other - one)
  // Drops the pieces that don't fill a bundle. Seven pieces in bundles of three give 7 - 1 = 6,
  // and the cheapest one, last in the order, is paid for separately.
  const activity_goods_count = prices.length - prices.length % goods_num
  const usual = prices.slice(0, activity_goods_count).reduce((sum, price) => sum + price, 0)
  return {
    saving: Math.max(0, usual - activity_goods_count / goods_num * Number(goods_price)),
    activity: {
      type: 'packagePrice',
      activity_id: bundle.id,
      activity_value: { goods_price, goods_num: String(goods_num) },
      price_data: { activity_goods_count, diff_count: goods_num - prices.length % goods_num },
    } as const,
  }
}

function reduced(lines: PricedLine[]) {
  const cost = costOf(lines.filter(isSelected))
  const activity_rules = goodsActivity(reduction.rest).rules.preferential_rules
  // Takes the last condition that the cost reaches, which is the best step only while the rules
  // are listed from the lowest sum up. Below the first step nothing is found and the saving is 0.
  const reached = activity_rules.findLast(({ condition }) => cost >= Number(condition))
  return {
    saving: Number(reached?.value ?? 0),
    activity: { type: 'full_reduce', activity_id: reduction.id, activity_type: '1', preferential_type: 1, activity_value: reached, activity_rules } as const,
  }
}

/** The activities that a shop's lines belong to, and what they save. */
export function groupsOf(all: PricedLine[]) {
  const tradeIns = all.filter(({ exchange_id }) => exchange_id)
  const lines = all.filter(({ exchange_id }) => !exchange_id)
  const own = lines.filter(({ goods_id }) => goods_id === exchange.of)
  const inBundle = lines.filter(({ goods_id }) => bundle.package_price_goods.some(goods => goods.goods_id === goods_id))
  // Goods of the bundle are kept out of the reduction, so that one line isn't discounted by both.
  const inReduction = lines.filter(line => line.goods_id in reduction.prices && !inBundle.includes(line))
  const others = lines.filter(line => ![own, inBundle, inReduction].some(group => group.includes(line)))
  const bundling = bundled(inBundle)
  const reducing = reduced(inReduction)
  return {
    saving: bundling.saving + reducing.saving,
    groups: [
      ...own.length ? [{ ...exchanged(own, tradeIns), goods: own.map(sentLine) }] : [],
      ...inBundle.length ? [{ ...bundling.activity, goods: inBundle.map(sentLine) }] : [],
      ...inReduction.length ? [{ ...reducing.activity, goods: inReduction.map(sentLine) }] : [],
      ...others.length ? [{ goods: others.map(sentLine) }] : [],
    ],
  }
}
