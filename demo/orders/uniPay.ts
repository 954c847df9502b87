/*
 * Serves payments at a shop's counter, where a code leads to a sum and no goods are chosen. init
 * describes the code; confirm and submit both price the payment again through quoted, and only
 * submit keeps orders. quoted gives a quote or a refusal, so its callers must look for an error
 * before they read the quote.
 */
import type { Call } from '../server/call'
import type { Params } from '../server/params'
import type { Sent } from '@/common/read'
import { payCode } from '@/api/records/payCode'
import { uniPayApi } from '@/api/uniPayApi'
import { products } from '../goods/goods'
import { payerOf } from '../members/guests'
import { merchantOf } from '../merchants/merchants'
import { refuse, serve } from '../server/serve'
import { answerOf } from './confirm'
import { keepOrders } from './place'
import { quote } from './quote'

/** What the codes at the shop's counters ask for. */
const codes: Partial<Record<string, Sent<typeof payCode>>> = {
  free: { pay_settings: { title: '到店付款', explain_text: '付款后请向店员出示支付结果。\n如需发票，请在订单中申请。', pay_button_text: '确认付款' } },
  tea: { pay_settings: { title: '茶位费', pay_button_text: '立即支付' }, uni_pay_info: { price_type: '1', price: 30 } },
  limited: { uni_pay_info: { price_type: 3, price_limit: '200.00' } },
}
const INVALID = refuse('付款码已失效')

serve(uniPayApi.init, ({ code = '' }, { shop, storeId }) => {
  const found = codes[code]
  if (!found) return INVALID
  return {
    code: {
      ...found,
      is_chain_shop: Number(shop.kind === 'chain' && Boolean(storeId)),
      chain_shop_name: '西湖店',
      is_merchant: Number(shop.kind === 'merchants'),
      merchant_name: merchantOf('').name,
      pay_type: { wechat: { enable: 1 }, delivery: { enable: 1 }, alipay: { enable: '1' }, balance: { enable: 1 } },
    },
  }
})

/** A payment is an order with one line. */
function quoted(params: Params, call: Call) {
  const code = codes[params.code ?? '']
  if (!code) return INVALID
  const { price, price_limit } = payCode(code)
  // A price set by the code goes before the one that the buyer typed. With neither the sum is 0,
  // which confirm accepts and submit refuses.
  const sum = Number(price || params.pay_price || 0)
  // Written as a negated range so that NaN from an unreadable sum is refused too. Without a limit
  // any sum from 0 up passes.
  if (!(sum >= 0 && sum <= Number(price_limit || Infinity))) return refuse('消费金额有误')
  // The first of the products lends the fields that a line needs; those that matter here are
  // overwritten.
  const product = { ...products[0]!, id: '', title: '到店付款', picture: 'money-bag', price: sum, options: [], row: {} }
  const line = { id: '1', goods_id: '', option_id: '0', total: 1, selected: true, quick_id: '', exchange_id: '', store: merchantOf('').id, form: '', product, price: sum }
  // A merchant's counter takes the coupons of that merchant alone.
  const select_coupon_id = call.shop.kind === 'merchants' ? '-1' : params.select_coupon_id
  // This dispatch_type matches no case in freightOf, so the freight is 0.
  return quote([line], { ...params, dispatch_type: '0', select_coupon_id }, { ...call, member: payerOf(call) })
}

serve(uniPayApi.confirm, (params, call) => {
  const found = quoted(params, call)
  if ('error' in found) return found
  const member = payerOf(call)
  return { order: { ...answerOf(found, { ...params, dispatch_type: '0' }, { ...call, member }), member_balance: member.balance } }
})

serve(uniPayApi.submit, (params, call) => {
  const found = quoted(params, call)
  if ('error' in found) return found
  if (!found.goods) return refuse('请输入消费金额')
  const orders = keepOrders(found, { dispatch_type: '0', sent: params }, payerOf(call))
  return { id: orders.map(({ id }) => id), pay_price: found.pay.toFixed(2) }
})
