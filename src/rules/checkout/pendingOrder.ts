import type { DeliveryKind } from '../purchase/delivery'

export interface OrderLine {
  goods_id: string
  /** "0" without options. */
  option_id: string
  total: number
  /** One trade-in was taken away. */
  deleted_exchange_goods?: 1
}

/** A group that is opened or joined with the order. */
export interface GroupParams {
  is_join: '0' | '1'
  /** "1" when `ladder` is the size that the buyer chose. */
  is_ladder?: '0' | '1'
  ladder?: string
  team_id?: string
  activity_id?: string
}

export interface BookedSlot {
  date: string
  appointment_id: string
  total: number
}

/** What a buyer brings along to the order page. */
export interface PendingOrder {
  /** Empty for the selected lines of the cart. */
  goods_info: OrderLine[]
  /** The kinds of delivery to choose from. */
  delivery: DeliveryKind[]
  /** The code of the chosen one; "0" when nothing is delivered. */
  dispatch_type: string
  extend_params?: GroupParams
  /** In a mall of merchants by the merchant's id. */
  appointment_info: BookedSlot[] | Record<string, BookedSlot[]>
  /** Of a member card that gives the goods away. */
  free_goods_code?: string
  /** Trade-ins belong to it. */
  is_full_exchange: boolean
  /** What a pick-up card is exchanged for. */
  pick_info?: { is_pick: 1, pick_card_member_id: string, pick_content?: { pick_content_id: string, total: number }[] }
  /** The plan of a periodic purchase. */
  periodicDate?: { periodic_option_value: string, periodic_goods_num: number, periodic_delivery_type: string, periodic_first_date: string }
}

export function noOrder(): PendingOrder {
  return {
    goods_info: [],
    delivery: [],
    dispatch_type: '10',
    extend_params: undefined,
    appointment_info: [],
    free_goods_code: undefined,
    is_full_exchange: false,
    pick_info: undefined,
    periodicDate: undefined,
  }
}
