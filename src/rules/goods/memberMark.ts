import type { DetailInfo } from '@/api/records/goodsDetail'

/** What stands beside a price that only members pay. */
export interface MemberMark {
  text: string
  icon?: string
}

/** A member day, a member card, or the level; `isShown` is the shop's switch for the latter two. */
export function memberMark({ data: { goods }, activity }: DetailInfo, levelHasDiscount: boolean, isShown: boolean): MemberMark | undefined {
  const { member_card, member_card_free_goods, member_price, member_day_discount } = activity
  if (member_day_discount) return { text: '会员日特惠' }
  if (!isShown) return
  if (member_card.is_member_card_price || member_card_free_goods.free_goods_code) return { text: member_card.abbreviation || member_card.option_name, icon: 'icon-m-level' }
  const hasOwnPrice = ['2', '3'].includes(goods.member_level_discount_type) && member_price !== undefined
  return hasOwnPrice || (goods.member_level_discount_type === '1' && levelHasDiscount) ? { text: '会员价' } : undefined
}
