import type { OrderChoices, ShopChoices } from './orderChoices'
import type { PendingOrder } from './pendingOrder'

export interface OrderFacts {
  order: PendingOrder
  choices: OrderChoices
  /** What the order page was opened with. */
  query: Partial<Record<string, string>>
  mall: { is_merchant: boolean, is_chain_shop: boolean }
  /** Where the orders of the chosen store of a chain are picked up. */
  storePoint?: string
  /** The inquiry that brought a prescription. */
  medicine_inquiry_id?: string
}

const isSet = (value?: string) => Boolean(value) && value !== '0'

/** The selected lines of the cart are ordered, or of the wholesale list. */
export const isOfCart = ({ query }: Pick<OrderFacts, 'query'>) => isSet(query.is_cart) || query.if === '2'

function appName({ query, mall }: OrderFacts) {
  if (query.plugin === 'creditShop') return 'creditShop'
  return mall.is_chain_shop ? 'chainShop' : mall.is_merchant ? 'merchant' : undefined
}

/** The buyer's address for this kind of delivery, or the point where the goods are picked up. */
function addressId({ order: { dispatch_type }, choices, storePoint }: OrderFacts) {
  if (dispatch_type === '20') return storePoint || choices.shops['']?.address_id || '0'
  return choices.addresses[dispatch_type] ?? '0'
}

/** One choice of all merchants, by their ids; nothing where none was made. */
export function ofMerchants({ shops }: Pick<OrderChoices, 'shops'>, field: Exclude<keyof ShopChoices, 'form'>) {
  const made = Object.entries(shops).flatMap(([shop, choices]) => shop && choices?.[field] ? [[shop, choices[field]]] : [])
  return made.length ? Object.fromEntries(made) : undefined
}

/** An appointment is ordered as often as its slots say. */
function linesOf({ order: { goods_info, appointment_info } }: OrderFacts) {
  const slots = Object.values(appointment_info).flat()
  const total = slots.reduce((sum, slot) => sum + slot.total, 0)
  return total ? goods_info.map((line, place) => place ? line : { ...line, total }) : goods_info
}

/** What the server is told of an order, to price it and to place it alike. */
export function orderRequest(facts: OrderFacts) {
  const { order, choices, query, mall } = facts
  const own = choices.shops['']
  const isSent = order.dispatch_type === '10'
  return {
    dispatch_type: order.dispatch_type,
    address_id: addressId(facts),
    merchant_address_id: ofMerchants(choices, 'address_id'),
    goods_info: linesOf(facts),
    is_cart: Number(isOfCart(facts)),
    is_wholesale_cart: query.is_wholesale_cart,
    quick_id: isSet(query.quick_id) ? query.quick_id : undefined,
    is_original_buy: query.is_origin === '1' ? '1' : undefined,
    is_full_exchange: Number(order.is_full_exchange),
    app_name: appName(facts),
    extend_params: order.extend_params,
    appointment_info: order.appointment_info,
    free_goods_code: order.free_goods_code,
    medicine_inquiry_id: query.if ? facts.medicine_inquiry_id : undefined,
    ...(query.period && { is_periodic_buy: 1, ...order.periodicDate }),
    ...(query.is_pick && order.pick_info),
    ...(query.is_douyin_code && { is_douyin_code: 1, douyin_code_record_id: query.douyin_id }),

    select_coupon_id: own?.select_coupon_id ?? '',
    merchant_select_coupon_id: ofMerchants(choices, 'select_coupon_id'),
    select_gift_card_id: choices.select_gift_card_id,
    deduct_credit: Number(choices.deduct_credit),
    deduct_balance: Number(choices.deduct_balance),
    consult_dispatch_price: !isSent ? undefined : mall.is_merchant ? ofMerchants(choices, 'consult_dispatch_price') : own?.consult_dispatch_price || undefined,
    drop_ship_info: isSent ? choices.drop_ship_info : undefined,
    warehouse_data: isSent && choices.warehouse_data.dispatch_id ? choices.warehouse_data : undefined,
    warehouse_id: (isSent && choices.warehouse_id) || undefined,
  }
}

/** Placing it takes what the price doesn't depend on, too. The cart's lines are the server's own. */
export function createRequest(facts: OrderFacts) {
  const { choices, query, mall } = facts
  const own = choices.shops['']
  const settled = (field: 'buyer_remark' | 'deliveryTime') => mall.is_merchant ? ofMerchants(choices, field) : own?.[field] || undefined
  return {
    ...orderRequest(facts),
    ...(isOfCart(facts) && { goods_info: [] }),
    buyer_remark: settled('buyer_remark') ?? '',
    delivery_time: settled('deliveryTime'),
    ...own?.invoice,
    invoice_info: ofMerchants(choices, 'invoice'),
    buyer_name: choices.buyer_name,
    buyer_mobile: choices.buyer_mobile,
    realname: choices.realname,
    id_card: choices.id_card,
    cross_warehouse: choices.cross_warehouse,
    virtual_email: choices.virtual_email,
    quova_charge_account: choices.quova_charge_account,
    store_id: query.store_id,
  }
}
