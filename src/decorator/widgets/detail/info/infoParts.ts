import type { GoodsPage } from '../goodsPage'
import type { Flag } from '@/api/records/decoration'
import type { ShopFacts } from '@/rules/shop/shopFacts'
import { same } from '@/common/value'
import { isActivityGoods } from '@/rules/goods/activities'

/** What the shop lets its goods pages show. */
export interface PartParams {
  hidecomsission?: Flag
  hidemarket?: Flag
  hideserver?: Flag
  hideMemberCard?: Flag
}

/** Goods in these have prices that no member card changes. */
const withoutCard = ['presell', 'seckill', 'groups', 'groupsRebate', 'groupsFission'] as const

/** Which parts stand below the price of the activity. */
export function infoParts({ detail, goods, view }: Pick<GoodsPage, 'detail' | 'goods' | 'view'>, params: PartParams, { hasCommission, showCommissionIntegral }: ShopFacts) {
  const { perm, activity } = detail
  const kind = view.running?.kind
  const earnsSomething = Number(activity.commission) > 0 || (showCommissionIntegral && activity.integral_commission > 0)
  const memberCard = activity.member_card.is_member_card && (kind ? withoutCard.every(name => !activity[name]) : same(params.hideMemberCard, 1))

  if (kind && kind !== 'fullReduce') {
    return {
      price: false,
      // A presale names it also while the shop's programme rests.
      commission: earnsSomething && same(params.hidecomsission, 1) && (hasCommission || kind === 'presell'),
      promotions: kind !== 'presell' && kind !== 'workDiscount',
      memberCard,
      services: false,
    }
  }
  const isUsual = !isActivityGoods(activity)
  return {
    price: true,
    commission: earnsSomething && isUsual && !same(params.hidecomsission, 0) && !goods.buy_button_status && perm.price && hasCommission,
    promotions: isUsual && !same(params.hidemarket, 0),
    memberCard,
    services: isUsual && same(params.hideserver, 1),
  }
}
