import type { Reads } from '@/common/read'
import { flag, number, or, record, shaped, text } from '@/common/read'
import { payList } from './payment'

const FIXED = 1
const LIMITED = 3

const sentCode = record({
  pay_settings: record({
    title: or(text, '扫码付款'),
    explain_text: text,
    pay_button_text: or(text, '立即支付'),
    /** Who has paid goes on to a page of the shop's choice. */
    pay_success_skip: flag,
    pay_success_skip_path: text,
  }),
  uni_pay_info: record({ price_type: number, price: text, price_limit: text }),
  is_chain_shop: flag,
  chain_shop_name: text,
  is_merchant: flag,
  merchant_name: text,
  pay_type: payList,
})

/** What is paid at the counter where this code lies. */
export const payCode = shaped(sentCode, ({ pay_settings, uni_pay_info: { price_type, price, price_limit }, pay_type, ...owner }) => ({
  paySettings: pay_settings,
  /** Nothing where the buyer types the amount. */
  price: price_type === FIXED ? price : '',
  price_limit: price_type === LIMITED ? price_limit : '',
  /** The names of the open ways to pay. */
  methods: pay_type,
  /** The store of a chain, or the merchant, whose code it is; orders name it as the app that sells. */
  subShopInfo: owner.is_merchant
    ? { type: 'merchant', type_text: '商户', title: owner.merchant_name }
    : owner.is_chain_shop ? { type: 'chainShop', type_text: '门店', title: owner.chain_shop_name } : undefined,
}))
export interface PayCode extends Reads<typeof payCode> {}
