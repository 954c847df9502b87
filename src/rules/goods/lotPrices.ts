import type { DetailGoods } from '@/api/records/goodsDetail'
import { money } from '@/common/price'

type Steps = DetailGoods['wholesale_step_data']

/** What one piece costs from which number on: "5件起批", "≥10件". Without steps there is one price. */
export function lotPrices({ wholesale_number_limit, goods_unit }: Pick<DetailGoods, 'wholesale_number_limit' | 'goods_unit'>, steps: Steps, price: string) {
  if (!steps.length) return [{ price, from: `${wholesale_number_limit}${goods_unit}起批` }]
  return steps.map(({ number, value }, place) => ({
    price: money(value, { fixed2: true }),
    from: place ? `≥${number}${goods_unit}` : `${number}${goods_unit}起批`,
  }))
}
