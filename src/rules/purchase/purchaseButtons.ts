import type { Sale } from './sale'
import { WHOLESALE } from '../goods/cartTap'
import { buyBounds } from './buyBounds'
import { dealOf, hasOwnButton, isFree } from './sale'
import { wareOf } from './ware'

/** What a button of the purchase sheet leads to; "own" is what the shop wants. */
export type Goal = 'cart' | 'buy' | 'own'
/** "spec" offers both ways, the others lead one. */
export type Mode = 'spec' | 'add' | 'buy'

export interface PurchaseButton {
  text: string
  goal: Goal
  disabled?: boolean
}

const APPOINTMENT = 3
const MEDICINE = 9
/** Physical, wholesale, medicine and cross-border goods. */
const canLieInCart = [0, WHOLESALE, MEDICINE, 13]

const words: Partial<Record<number, string>> = { [WHOLESALE]: '立即下单', [MEDICINE]: '提交需求' }

/** Nothing is left of an activity: its time or what this buyer may have of it. */
function isOver(sale: Sale, now: number) {
  const { offer } = wareOf(sale)
  const end = offer?.deposit?.endsAt ?? offer?.endsAt ?? Infinity
  return (offer?.kind === 'presell' && end < now) || (dealOf(sale) !== undefined && buyBounds(sale, {}).most <= 0)
}

export function purchaseButtons(sale: Sale, mode: Mode, now: number): PurchaseButton[] {
  const { goods } = sale.detail.data
  if (hasOwnButton(goods)) return [{ text: goods.ext_field.buy_button_settings.name, goal: 'own' }]

  const disabled = isOver(sale, now)
  if (goods.type === APPOINTMENT) return [{ text: '立即预约', goal: 'buy', disabled }]
  const presell = sale.detail.activity.presell
  if (presell) return [{ text: presell.presell_type === '0' ? '支付定金' : '确定', goal: 'buy', disabled }]
  if (mode === 'add') return [goods.stock > 0 ? { text: '确定', goal: 'cart' } : { text: '已售罄', goal: 'cart', disabled: true }]

  const word = sale.creditGoods ? '立即兑换' : words[goods.type] ?? '立即购买'
  const buy: PurchaseButton = { text: mode === 'buy' && !sale.creditGoods ? '确定' : word, goal: 'buy', disabled }
  // The cart knows only the normal price.
  const hasCart = mode === 'spec' && !dealOf(sale) && !sale.creditGoods && canLieInCart.includes(goods.type) && !isFree(sale)
  return hasCart ? [{ text: goods.type === WHOLESALE ? '加入进货单' : '加入购物车', goal: 'cart' }, buy] : [buy]
}
