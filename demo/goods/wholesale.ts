/*
 * Prices wholesale goods by steps. The count of all lines together picks the step, and each line
 * then pays the price its own option has at that step.
 */
import type { Call } from '../server/call'
import type { Params } from '../server/params'
import type { Product } from './goods'
import type { MallOption } from './options'
import { priceStep } from '@/api/records/goodsDetail'
import { listOf } from '@/common/read'
import { recordsOf } from '../server/params'
import { refuse } from '../server/serve'
import { toldOf } from './cart'
import { optionsOf } from './options'

/** The more, the cheaper. */
export function stepsOf({ price }: Pick<MallOption, 'price'>) {
  // A price of 50 gives 50 from 10 pieces, 45.00 from 50 and 40.00 from 200. Keep the numbers
  // rising, as priceFor searches by order.
  return [{ number: '10', value: price }, { number: 50, value: (price * 0.9).toFixed(2) }, { number: 200, value: (price * 0.8).toFixed(2) }]
}

/** What one costs when so many are bought, and which price step comes next. */
export function priceFor(product: Product, option: MallOption | undefined, count: number) {
  const { ext_field, wholesale_step_data } = toldOf(product)
  const steps = !ext_field.wholesale_settings.step_status ? [] : option ? listOf(priceStep)(stepsOf(option)) : wholesale_step_data
  // With steps at 10, 50 and 200, a count of 60 reaches the second and has index 2 next. Below 10
  // the ordinary price holds; from 200 on next is -1.
  const reached = steps.findLast(({ number }) => number <= count)
  return { price: Number(reached?.value ?? (option ?? product).price), next: steps.findIndex(({ number }) => number > count) }
}

/** What a choice of wholesale goods costs. */
export function priceWholesale(params: Params, { shop }: Pick<Call, 'shop'>) {
  const lines = recordsOf(params, 'goods_info')
  // The first line names the goods for all lines. Without lines nothing is found, so the refusal
  // also covers priced[0] below.
  const product = shop.goods.find(({ id }) => id === lines[0]?.goods_id)
  if (!product) return refuse('商品已下架')

  const count = lines.reduce((sum, { total }) => sum + Number(total), 0)
  const priced = lines.map(({ option_id, total }) => ({ total: Number(total), ...priceFor(product, optionsOf(product).find(({ id }) => id === option_id), count) }))
  return { order: { pay_price: priced.reduce((sum, { price, total }) => sum + price * total, 0).toFixed(2), wholesale_next_index: priced[0]!.next } }
}
