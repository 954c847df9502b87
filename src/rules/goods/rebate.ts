import type { GoodsActivity } from '@/api/records/activity'

/** What buyers of a rebate group get: "5%" of the payment as "余额", "10" "积分" … Nothing where the goods has none. */
export function rebateOf({ rules }: Pick<GoodsActivity, 'rules'>, goodsId: string): { name: string, value: string } | undefined {
  const balance = rules.rebate_balance[goodsId]
  const credit = rules.rebate_credit[goodsId]
  const { money } = rules.rebate_red_package
  switch (rules.rebate_type) {
    case '1': return { name: '优惠券', value: '' }
    case '2': return balance && { name: '余额', value: balance.type === '1' ? `${balance.value}%` : `￥${balance.value}` }
    case '3': return credit ? { name: '积分', value: credit } : undefined
    case '4': return money ? { name: '红包', value: `￥${money}` } : undefined
  }
}
