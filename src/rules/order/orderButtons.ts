import type { OrderFacts } from './orderFacts'
import type { PlacedOrder } from '@/api/records/placedOrder'

/** What a buyer can do with an order. */
export type OrderAction
  = | 'payOrder' | 'cancelOrder' | 'sendOrder' | 'confirmVerify' | 'deleteOrder' | 'buyMore'
    | 'toDetail' | 'offline' | 'express' | 'comment' | 'refund' | 'refundDetail' | 'groupsDetail' | 'goRebate'
    | 'getVerifyInfo' | 'verifyCounting' | 'platformService' | 'showImgs'

/** Only the order's own page offers to change the date of a visit. */
export type DetailAction = OrderAction | 'showChangeTime' | 'changeTimeDetail'

/** What the shop allows. */
export interface OrderSetting {
  is_merchant: boolean
  takesComments: boolean
  verifySetting: { verify_perm: boolean, verify_buyers_independent: boolean }
  /** Its word for a free order. */
  miandan: string
  /** 10: the date of the visit can be changed, 1: the shop thinks about it, 3: it has said no. */
  changeTime?: number
}

type Given<Result> = (order: PlacedOrder, facts: OrderFacts, setting: OrderSetting) => Result

export interface OrderButton<Name = DetailAction> {
  name: Name
  text: string | Given<string>
  /** What the buyer most likely wants now. */
  main?: boolean
  show: Given<boolean>
  /** Then it stands under "更多". */
  aside?: Given<boolean>
  disabled?: Given<boolean>
}

export interface ShownButton<Name = DetailAction> {
  name: Name
  text: string
  main: boolean
  disabled: boolean
}

const MOST = 3

/** The buttons that an order has now: a calm row, and what else can be done. */
export function arrange<Name>(table: OrderButton<Name>[], order: PlacedOrder, facts: OrderFacts, setting: OrderSetting) {
  const shown = table.filter(({ show }) => show(order, facts, setting))
  const open = shown.filter(({ aside }) => !aside?.(order, facts, setting))
  const row = [...open.filter(({ main }) => main), ...open.filter(({ main }) => !main)].slice(0, MOST)

  const drawn = ({ name, text, main = false, disabled }: OrderButton<Name>): ShownButton<Name> => ({
    name,
    text: typeof text === 'string' ? text : text(order, facts, setting),
    main,
    disabled: disabled?.(order, facts, setting) ?? false,
  })
  return {
    row: open.filter(button => row.includes(button)).map(drawn),
    more: shown.filter(button => !row.includes(button)).map(drawn),
  }
}
