/*
 * Tells the page which choices a product has and what each costs. The levels come from levelsOf,
 * and the options are keyed by keyOf, so the page can find one from the ids chosen. A trade-in
 * price replaces the price of all options alike.
 */
import { goodApi } from '@/api/goodApi'
import { refuse, serve } from '../server/serve'
import { benefits } from './activities'
import { timesOf } from './appointments'
import { tradeInPrice } from './bundles'
import { keyOf, levelsOf, optionsOf } from './options'
import { activitiesFor, ownPrices } from './runningActivities'
import { stepsOf } from './wholesale'

const WHOLESALE = 8
const APPOINTMENT = 3

serve(goodApi.getGoodOptions, ({ goods_id = '', is_original_buy, full_exchange_id }, { shop }) => {
  const product = shop.goods.find(({ id }) => id === goods_id)
  if (!product) return refuse('商品不存在')
  // Buying at the original price leaves activities out; otherwise only those already started
  // count, as from is above 0 before the start.
  const running = is_original_buy ? [] : activitiesFor(product).filter(({ from }) => from <= 0)
  // ownPrices runs through optionsOf in the same order as the answer below, which is why
  // own[place] belongs to the option at that place.
  const parts = running.map(activity => ({ kind: activity.kind, own: ownPrices(activity, product) }))
  const type = Number(product.row.type ?? 0)
  const lowerForMembers = benefits[product.id]?.member_price
  return {
    spec: levelsOf(product),
    options: Object.fromEntries(optionsOf(product).map((option, place) => [keyOf(option), {
      id: option.id,
      price: tradeInPrice(goods_id, full_exchange_id) ?? option.price.toFixed(2),
      original_price: (option.price * 1.2).toFixed(2),
      stock: place % 2 ? String(option.stock) : option.stock,
      thumb: place ? '' : `goods/${product.picture}.png`,
      ...(type === WHOLESALE && { wholesale_step_data: stepsOf(option) }),
      ...(type === APPOINTMENT && { appointment: timesOf(option) }),
      activity: {
        ...Object.fromEntries(parts.map(({ kind, own }) => [kind, own[place]?.part])),
        ...(lowerForMembers && { member_price: { min_price: (option.price * 0.95).toFixed(2) } }),
      },
    }])),
  }
})
