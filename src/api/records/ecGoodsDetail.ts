import type { Reads } from '@/common/read'
import { formartOptPrice } from '@/common/price'
import { flag, listOf, number, or, record, shaped, text } from '@/common/read'

const amount = or(text, '0')

/** A goods of the shop's video account, as its own page tells of it. */
export const ecGoodsDetail = shaped(record({
  title: text,
  thumb_list: listOf(text),
  thumb_img: text,
  is_multi_spec: flag,
  min_price: text,
  max_price: text,
  /** Whoever shares it earns a commission. */
  join_commission: flag,
  commission_data: record({
    /** In percent. */
    commission_1: amount,
    commission_price: record({ price: amount, min_price: amount, max_price: amount }),
  }),
  sales_total: number,
  stock_num: number,
  detail_content: text,
  detail_img: listOf(text),
  /** What is passed on. */
  poster_url: text,
}), ({ is_multi_spec, min_price, max_price, commission_data: { commission_1, commission_price }, ...goods }) => ({
  ...goods,
  /** "10.00-12.00" where the options differ; so with what a sharer earns. */
  price: is_multi_spec ? formartOptPrice(`${min_price}-${max_price}`) : min_price,
  earned: is_multi_spec ? formartOptPrice(`${commission_price.min_price}-${commission_price.max_price}`) : commission_price.price,
  commission: commission_1,
}))
export interface EcGoodsDetail extends Reads<typeof ecGoodsDetail> {}

/** Whether a member may share goods for money: `status` "1" for a distributor, an id for a registered sharer. */
export const sharerStatus = record({ commission: record({ status: text }), sharer: record({ id: text }) })
