import type { ConfirmedOrder } from '@/api/records/checkout'
import { LOCAL_LIFE } from '../order/orderFacts'
import { depositRule } from './deposit'
import { kindOf } from './whyNotPlaced'

interface Facts {
  /** The kind of delivery that the buyer has chosen. */
  dispatch_type: string
  /** The order redeems a voucher, whose goods are always sent. */
  isVoucher: boolean
  is_merchant: boolean
  /** The shop wants to know who picks the goods up. */
  asksContact: boolean
  /** Parcels can be sent in another's name. */
  hasDropShip: boolean
  hasWarehouse: boolean
  sellsFromAbroad: boolean
}

const VIRTUAL = 1
const SECRET = 2
const APPOINTMENT = 3
const VISITS = 5
const FROM_ABROAD = 13

/** What the order page asks and tells, beside what belongs to each order. */
export function orderBlocks(order: ConfirmedOrder, { dispatch_type, isVoucher, is_merchant, asksContact, hasDropShip, hasWarehouse, sellsFromAbroad }: Facts) {
  const { activity_type, extra_price_package, network_recharge } = order
  const kind = kindOf(order)
  const isExpress = dispatch_type === '10'
  const isPickedUp = dispatch_type === '20'
  return {
    /** The shop, unless merchants sell the goods. */
    itself: order.shops.find(({ merchant }) => !merchant),
    kinds: [0, APPOINTMENT, 8, FROM_ABROAD].includes(kind) || (kind === VIRTUAL && isPickedUp && is_merchant),
    address: !isPickedUp && (isVoucher || [0, 8, FROM_ABROAD].includes(kind)),
    dropShip: hasDropShip && isExpress && [0, 8].includes(kind) && !activity_type && !extra_price_package.full_reduce,
    warehouse: hasWarehouse && isExpress && kind === 0,
    contact: isPickedUp && kind !== VISITS && (asksContact || kind === APPOINTMENT),
    /** Nobody is asked for; the buyer just has to know when and where. */
    pickUpTip: isPickedUp && is_merchant && !asksContact && !LOCAL_LIFE.includes(kind),
    identity: sellsFromAbroad && kind === FROM_ABROAD,
    email: kind === SECRET && Boolean(order.shops[0]?.goods_info[0]?.virtual_account_mailer_setting),
    account: network_recharge.quova_goods_type,
    deposit: depositRule(order),
  }
}
