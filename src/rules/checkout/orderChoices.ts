import type { DropShipInfo } from '@/api/records/dropShip'
import type { Form } from '@/api/records/form'

/** "1" for paper and for a person, "2" for an electronic one and for a company. */
export interface Invoice {
  invoice_is_electronic: '1' | '2'
  invoice_is_company: '1' | '2'
  invoice_title: string
  invoice_number: string
  invoice_address: string
}

export const NO_COUPON = '-1'

/** What a buyer settles with one shop of the order. */
export interface ShopChoices {
  /** Empty: the server takes the best one. */
  select_coupon_id: string
  /** The point where the goods are picked up. */
  address_id: string
  /** "2027-01-03 10:00-12:00" */
  deliveryTime: string
  buyer_remark: string
  /** The freight that was agreed on, as typed. */
  consult_dispatch_price: string
  invoice?: Invoice
  /** The shop's form, as far as it is filled in. */
  form?: Form
}

export const noShopChoices = (): ShopChoices => ({ select_coupon_id: '', address_id: '', deliveryTime: '', buyer_remark: '', consult_dispatch_price: '' })

/** What a buyer can have taken off the price. */
export interface Deductions {
  deduct_credit: boolean
  deduct_balance: boolean
  select_gift_card_id: string
}

/** What the buyer chooses on the order page, and on the pages that it opens. */
export interface OrderChoices extends Deductions {
  /** By the merchant's id; under "" what is settled with the shop itself, or with the mall. */
  shops: Partial<Record<string, ShopChoices>>
  /** By the code of the delivery kind: each comes back with its own address. */
  addresses: Partial<Record<string, string>>
  /** Who picks the goods up. */
  buyer_name: string
  buyer_mobile: string
  /** Customs ask for them. Kept here only: they are never stored. */
  realname: string
  id_card: string
  /** Where goods from abroad wait for their buyers. */
  cross_warehouse: string
  virtual_email: string
  /** The account at another company that is topped up. */
  quova_charge_account: string
  drop_ship_info?: DropShipInfo
  /** The warehouse that the server proposes, and how it sends. */
  warehouse_id: string
  warehouse_data: { printer_id: string, dispatch_id: string, express_company: string, express_company_text: string }
}

export function noChoices(): OrderChoices {
  return {
    shops: {},
    addresses: {},
    deduct_credit: true,
    deduct_balance: true,
    select_gift_card_id: '',
    buyer_name: '',
    buyer_mobile: '',
    realname: '',
    id_card: '',
    cross_warehouse: '',
    virtual_email: '',
    quova_charge_account: '',
    drop_ship_info: undefined,
    warehouse_id: '',
    warehouse_data: { printer_id: '', dispatch_id: '', express_company: '', express_company_text: '' },
  }
}
