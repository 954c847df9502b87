import type { OrderChoices, ShopChoices } from './orderChoices'
import type { ConfirmedOrder, OrderShop } from '@/api/records/checkout'
import { isMobile } from '@/common/mobile'
import { isTooFar } from './intracity'

/** The buyer is asked for an address, and not just told. */
export const NO_ADDRESS = 'address'

export interface Placing {
  order: ConfirmedOrder
  choices: OrderChoices
  /** The kind of delivery that the buyer has chosen. */
  dispatch_type: string
  settledWith: (shop: string) => ShopChoices
  shop: {
    /** The shop's own word for what is brought within the city. */
    intracityName: string
    /** The buyer has to choose where the goods are picked up. */
    choosesPoint: boolean
    /** Who picks the goods up has to be named. */
    asksContact: boolean
    /** Senders and receivers are typed on the order page. */
    quickDropShip: boolean
  }
}

/** The seller's kind of goods; an order has one. Medicine is sent like other goods. */
export function kindOf({ shops }: Pick<ConfirmedOrder, 'shops'>) {
  const type = shops[0]?.goods_info[0]?.type ?? 0
  return type === 9 ? 0 : type
}

const isSent = (kind: number) => kind === 0 || kind === 13
const pointWord = ({ goods_info }: OrderShop) => goods_info.some(({ type }) => type === 0 || type === 9) ? '自提点' : '核销点'

function address({ order, choices, dispatch_type, shop: { quickDropShip, intracityName } }: Placing) {
  if (!isSent(kindOf(order)) || dispatch_type === '20') return
  const hasAddress = Boolean(Number(order.address_id)) || (quickDropShip && choices.drop_ship_info?.address_code)
  if (!hasAddress) return NO_ADDRESS
  if (dispatch_type === '30' && isTooFar(order)) return `超出${intracityName}范围${order.over_scope ? '，请选择快递' : ''}`
}

function account({ order, choices }: Placing) {
  if (kindOf(order) === 6 && order.network_recharge.quova_goods_type && !choices.quova_charge_account) return '充值账号必填'
}

function freight({ order, dispatch_type, settledWith }: Placing) {
  if (dispatch_type !== '10') return
  const isOpen = ({ sub_shop_id, consult_dispatch }: OrderShop) =>
    consult_dispatch && !/^\d/.test(settledWith(sub_shop_id).consult_dispatch_price)
  if (order.shops.some(isOpen)) return '请填写协商运费'
}

function identity({ order, choices: { realname, id_card } }: Placing) {
  if (kindOf(order) !== 13) return
  if (!realname || !id_card) return '请填写身份信息后下单'
  if (!/^(?:\d{15}|\d{17}[\dX])$/i.test(id_card)) return '身份证号输入不合法'
  if (Number(order.pay_price) > 5000) return '单笔金额请低于5000'
}

function point({ order, settledWith, dispatch_type, shop }: Placing) {
  if (dispatch_type !== '20') return
  for (const part of order.shops) {
    const chooses = part.merchant ? part.merchant.verify_setting.verify_compulsive_buyers : shop.choosesPoint
    if (chooses && !Number(settledWith(part.sub_shop_id).address_id)) return `未选择${pointWord(part)}`
    if (part.dispatch_verify_point_count) continue
    if (part.merchant && chooses) return '暂无核销点'
    if (!part.merchant && !chooses) return '商品没有共同的自提点  请核对或拆分下单'
  }
}

function time({ order, settledWith, dispatch_type }: Placing) {
  const hasTime = ({ sub_shop_id }: OrderShop) => Boolean(settledWith(sub_shop_id).deliveryTime)
  if (order.pick.appointment_status && !order.shops.every(shop => shop.merchant || hasTime(shop))) return '请选择预约时间'
  if (!order.shops.every(shop => !shop.asksTime || hasTime(shop))) return dispatch_type === '20' ? '请选择自提时间' : '请选择配送时间'
}

function contact({ order, choices: { buyer_name, buyer_mobile }, dispatch_type, shop: { asksContact } }: Placing) {
  if (dispatch_type !== '20' || !asksContact || kindOf(order) === 5) return
  if (!buyer_name || !buyer_mobile) return '请填写自提联系人信息'
  if (!isMobile(buyer_mobile)) return '请填写正确的手机号'
}

const checks = [address, account, freight, identity, point, time, contact]

/** What is still missing before the order can be placed, in the order in which the buyer is told. */
export function whyNotPlaced(placing: Placing) {
  for (const check of checks) {
    const reason = check(placing)
    if (reason) return reason
  }
}
