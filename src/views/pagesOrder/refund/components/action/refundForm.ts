import type { RefundApplyInfo } from '@/api/records/refund'
import type { PriceWords } from '@/rules/checkout/priceRows'
import { LOCAL_LIFE } from '@/rules/order/orderFacts'
import { EXCHANGE, kindOf } from '../../refundKinds'

type About = Pick<RefundApplyInfo, 'order' | 'refund_price'>

/** What keeps the buyer from sending the application; nothing when it will do. */
export function faultOf({ price, content, reasons }: { price: string, content: string, reasons: string[] }, type: number, { order, refund_price }: About) {
  if (type !== EXCHANGE) {
    if (!price) return '退款金额不能为空'
    if (Number(price) > Number(refund_price.price)) return '退款金额不能大于订单金额'
  }
  // What is used in a shop needs no story, but a reason.
  if (LOCAL_LIFE.includes(order.goods_type)) return reasons.length ? '' : '请选择退款原因'
  return content.trim() ? '' : `请输入${kindOf(type).text}说明`
}

/** Says which part of the money goes back where it came from. */
export function moneyNote({ balance_deduct, gift_card_deduct, dispatch_price, is_can_edit }: About['refund_price'], { balance_text, card_title }: PriceWords) {
  const parts = [[balance_text, balance_deduct], [card_title, gift_card_deduct]].filter(([, part]) => Number(part))
  if (!parts.length) return ''
  const rest = is_can_edit ? `部分退款时优先退还${balance_text}` : `运费${dispatch_price}元`
  return `退款金额内含${parts.map(([word, part]) => `${word}抵扣${part}元`).join(',')}，${rest}`
}
