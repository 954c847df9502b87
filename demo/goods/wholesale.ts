import type { MallOption } from './options'
import { orderApi } from '@/api/orderApi'
import { detailInfo, priceStep } from '@/api/records/goodsDetail'
import { listOf, record } from '@/common/read'
import { recordsOf } from '../server/params'
import { refuse, serve } from '../server/serve'
import { optionsOf } from './options'
import { special } from './specialGoods'

/** The more, the cheaper. */
export function stepsOf({ price }: Pick<MallOption, 'price'>) {
  return [{ number: '10', value: price }, { number: 50, value: (price * 0.9).toFixed(2) }, { number: 200, value: (price * 0.8).toFixed(2) }]
}

/** What a choice of wholesale goods costs, and which price step comes next. */
serve(orderApi.confirmOrder, (params, { shop }) => {
  const lines = recordsOf(params, 'goods_info')
  const product = shop.goods.find(({ id }) => id === lines[0]?.goods_id)
  if (!product || params.pre_created !== '1') return refuse('商品已下架')

  const { ext_field, wholesale_step_data } = record(detailInfo)(special[product.id]).data.goods
  const count = lines.reduce((sum, { total }) => sum + Number(total), 0)
  const priced = lines.map(({ option_id, total }) => {
    const option = optionsOf(product).find(({ id }) => id === option_id)
    const steps = !ext_field.wholesale_settings.step_status ? [] : option ? listOf(priceStep)(stepsOf(option)) : wholesale_step_data
    const reached = steps.findLast(({ number }) => number <= count)
    return { price: Number(reached?.value ?? (option ?? product).price) * Number(total), next: steps.findIndex(({ number }) => number > count) }
  })
  return { order: { pay_price: priced.reduce((sum, { price }) => sum + price, 0).toFixed(2), wholesale_next_index: priced[0]!.next } }
})
