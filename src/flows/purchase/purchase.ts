import type { DiyformField, SubmittedForm } from '@/api/records/form'
import type { OptionsInfo } from '@/api/records/goodsDetail'
import type { BookedSlot } from '@/rules/checkout/pendingOrder'
import type { Mode } from '@/rules/purchase/purchaseButtons'
import type { Sale } from '@/rules/purchase/sale'

/** What the buyer chose. The page keeps it, and can hand it to the next opening. */
export interface Choice {
  /** The ids of the chosen items, one for each level; an empty text where none is chosen. */
  choose: string[]
  /** "0" without options, and while the choice isn't complete. */
  option_id: string
  /** "红色，大号" */
  optionName: string
  total: number
  /** The goods' form, as far as the buyer has filled it in. */
  fields?: DiyformField[]
  /** What came of it; nothing when the buyer only closed the sheet. */
  done?: 'cart' | 'buy'
}

/** A goods that a page wants to sell. */
export interface Purchase extends Omit<Sale, 'options'> {
  /** Asked for when the page doesn't have them. */
  options?: OptionsInfo
  mode: Mode
  chosen?: Choice
  /** Goes along into the cart. */
  cart?: CartMarks
  /** The live room that brought the buyer. */
  room_id?: string
  /** What the shop's own button does; true closes the sheet. */
  onOwnButton?: (form?: SubmittedForm) => unknown
}

export interface CartMarks {
  quick_id?: string
  category_id?: string
  /** A line of the cart that gets another option. */
  line?: string
}

/** What a sheet hands over when a button is tapped. */
export interface Selection {
  /** Wholesale goods can have several. */
  lines: { option_id: string, total: number }[]
  /** The answered form, if the goods has one. */
  form?: SubmittedForm
  /** The size of the group, where the buyer chooses it. */
  ladder?: string
  slots?: BookedSlot[]
}

export type CompletePurchase = Purchase & Sale
