/*
 * Chooses the buttons at the right of the bar, from the special case to the ordinary: none for a
 * closed merchant, those of a running activity, the shop's own button, and last the cart and buy
 * buttons. Where buying is disabled, a final step goes over the chosen list and takes taps away
 * but leaves the words standing.
 */
import type { BarButton, BarGoods, BarSettings, Visitor } from './bar'
import { money } from '@/common/price'
import { isOn, same } from '@/common/value'
import { isActivityGoods } from '@/rules/goods/activities'
import { WHOLESALE } from '@/rules/goods/cartTap'
import { isFree } from '@/rules/purchase/sale'
import { activityButtons } from './activityButtons'

/** Physical goods, medicine and cross-border goods. */
const canLieInCart = [0, 9, 13]
const buyWords: Partial<Record<number, string>> = { 3: '立即预约', 9: '提交需求' }

/** Nothing is sold while the merchant is closed, but for seckills. */
export const isClosed = ({ detail, view }: BarGoods) => detail.data.sub_shop_info.sub_shop_status === '0' && view.running?.kind !== 'seckill'

function cartButton({ detail }: BarGoods, { hidecartbtn, textcart }: BarSettings): BarButton[] {
  const { type } = detail.data.goods
  if (isFree({ detail }) || detail.activity.presell) return []
  // Returns before `hidecartbtn` is read, so the shop can't hide this button of wholesale goods.
  if (type === WHOLESALE) return [{ text: '加入进货单', color: 'cartcolor', item: { btn: 'add' } }]
  return same(hidecartbtn, 0) && canLieInCart.includes(type) ? [{ text: textcart || '加入购物车', color: 'cartcolor', item: { btn: 'add' } }] : []
}

function buyText({ detail: { data: { goods }, activity }, view: { running } }: BarGoods, { textbuy, hidebuybtn }: BarSettings) {
  const { click_type, name } = goods.ext_field.buy_button_settings
  if (running?.deposit) return `支付定金 ￥${money(running.deposit.pay, { fixed2: true })}`
  if (running?.kind === 'presell') return '立即购买'
  if (click_type === '1' && name && !isActivityGoods(activity)) return name
  // Only goods of type 0 can lose the buy button; the empty text makes `usualButtons` leave it
  // out. The words for a type win over the shop's: type 9 says "提交需求" whatever `textbuy` holds.
  return isOn(hidebuybtn) && goods.type === 0 ? '' : buyWords[goods.type] ?? (textbuy || '立即购买')
}

function usualButtons(goods: BarGoods, settings: BarSettings): BarButton[] {
  const { data: { goods: { stock } }, activity, perm } = goods.detail
  // Goods free by member card go by the card's status, not by stock: with stock 0 and status 0
  // they can be had, with stock 5 and status 1 they are sold out.
  const isLeft = isFree(goods) ? !activity.member_card_free_goods.status : stock > 0
  if (!isLeft) return [{ text: '已售罄' }]
  if (!perm.price) return [{ text: '暂无购买权限' }]
  const text = buyText(goods, settings)
  return [...cartButton(goods, settings), ...(text ? [{ text, color: 'buycolor', item: { btn: 'buy' } } as const] : [])]
}

function buttonsOf(goods: BarGoods, settings: BarSettings, visitor: Visitor): BarButton[] {
  const { detail, view: { running } } = goods
  const { type, buy_button_status, form_status, ext_field } = detail.data.goods
  const ofActivity = running && type !== WHOLESALE && activityButtons[running.kind]
  if (ofActivity) return ofActivity(running, detail, visitor)
  // Goods tied to an activity keep the usual buttons even if none is running, for example while
  // one is only announced.
  if (!buy_button_status || isActivityGoods(detail.activity)) return usualButtons(goods, settings)
  return [{ text: ext_field.buy_button_settings.name, color: 'buycolor', item: { btn: form_status ? 'buy' : 'bargaining' } }]
}

/** The buttons at the right of the bar. */
export function barButtons(goods: BarGoods, settings: BarSettings, visitor: Visitor): BarButton[] {
  if (isClosed(goods)) return []
  const buttons = buttonsOf(goods, settings, visitor)
  const stopped = goods.detail.data.goods.type === WHOLESALE ? ['buy', 'add'] : ['buy', 'join']
  // Copies the button instead of changing it. Dropping the item is what stops the tap.
  return goods.is_buy_disable ? buttons.map(button => stopped.includes(button.item?.btn ?? '') ? { ...button, item: undefined } : button) : buttons
}
