/*
 * Makes the bar's buttons while an activity runs, with one builder per kind, found through the
 * table at the end; a kind without an entry there falls back on the buttons in `barButtons`. A
 * buyer who is refused still gets the button: the reason travels in its item, so a tap can be
 * answered with it. A button without an item can't be tapped.
 */
import type { BarButton, Visitor } from './bar'
import type { ActivityKind } from '@/api/records/activity'
import type { DetailInfo } from '@/api/records/goodsDetail'
import type { Offer } from '@/rules/goods/offer'
import { formatMoney, money } from '@/common/price'

type Buttons = (offer: Offer, detail: DetailInfo, visitor: Visitor) => BarButton[]

/** Why this buyer can't have it at the activity's price. The first reason counts. */
function refusalOf({ kind, activity, stock, limit }: Offer, { isLogin }: Visitor) {
  if (stock <= 0) return '库存不足'
  if (kind !== 'groupsFission' && activity.has_open) return '您已有正在进行的拼团'
  // Strictly 0: an absent limit refuses nobody.
  if (limit === 0) return '购买超过限制'
  // A guest isn't refused for level or group. The empty text means that nothing stands in the way.
  return isLogin && !activity.can_join_activity ? '当前等级/分组暂不支持参与活动' : ''
}

/** Bought without the activity. */
function alone({ data: { goods } }: DetailInfo, face: Pick<BarButton, 'text' | 'price'>): BarButton {
  return { ...face, isFaded: goods.stock <= 0, item: { btn: 'buy' } }
}

const groups: Buttons = (offer, detail, visitor) => {
  const { kind: activeName, activity, price, stock } = offer
  const { team_id } = visitor
  const isFaded = stock <= 0
  // An invitation comes before the rest: one button to join, with no refusal worked out, so a
  // used-up limit doesn't show here.
  if (team_id) return [{ text: '参与拼团', isFaded, pulses: true, item: { btn: 'join', activeName, team: { team_id } } }]

  const open: BarButton = {
    text: '我要开团',
    price: `￥${money(price, { fixed2: activeName === 'groupsFission' })}`,
    isFaded,
    pulses: activeName === 'groupsRebate',
    item: { btn: 'buy', activeName, refusal: refusalOf(offer, visitor) },
  }
  const { has_option, min_price, price: single } = detail.data.goods
  // Only `groups` offers the goods alone as well; a rebate group ignores `single_buy`, though it
  // shares this builder.
  const isAlsoSingle = activeName === 'groups' && activity.rules.single_buy
  return isAlsoSingle ? [alone(detail, { text: '单独购买', price: `￥${formatMoney(has_option ? min_price : single)}` }), open] : [open]
}

const seckill: Buttons = (offer, detail, visitor) => {
  const { has_option, min_price, price } = detail.data.goods
  // The plain purchase depends on the stock of the goods, the other on that of the seckill, so one
  // can be sold out while the other still sells.
  return [
    alone(detail, { text: '原价购买', price: has_option ? `￥${formatMoney(min_price)}起` : `￥${price}` }),
    offer.stock > 0
      ? { text: '立即秒杀', icon: 'icon-m-shandian', item: { btn: 'buy', activeName: 'seckill', refusal: refusalOf(offer, visitor) } }
      : { text: '已售罄' },
  ]
}

const workDiscount: Buttons = (offer, detail, visitor) => {
  const { inner_type, has_join_map } = offer.activity
  const [join, buy] = inner_type === '0' ? ['加群享优惠', '群友价购买'] : ['好友享优惠', '好友价购买']
  const cheaper: BarButton = {
    text: has_join_map ? buy : join,
    isFaded: offer.stock <= 0,
    item: { btn: 'buy', activeName: 'workDiscount', refusal: refusalOf(offer, visitor) },
  }
  // Who has joined sees the lower price alone; others can also pay the usual one.
  return has_join_map ? [cheaper] : [alone(detail, { text: '原价购买' }), cheaper]
}

const periodicBuy: Buttons = ({ activity }, { perm }) => {
  // `barButtons` returns an activity's buttons before `usualButtons` looks at the permission, so
  // it is looked at here.
  if (!perm.price) return [{ text: '暂无购买权限' }]
  const refusal = activity.early_dispatch_date ? '' : '无可选择的周期配送计划，暂时无法下单'
  return [{ text: '周期购买', color: 'buycolor', item: { btn: 'buy', activeName: 'periodicBuy', refusal } }]
}

/** Activities with buttons of their own. */
export const activityButtons: Partial<Record<ActivityKind, Buttons>> = {
  groups,
  groupsRebate: groups,
  groupsFission: groups,
  seckill,
  workDiscount,
  periodicBuy,
}
