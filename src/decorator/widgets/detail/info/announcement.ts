import type { GoodsPage } from '../goodsPage'
import type { ActivityKind } from '@/api/records/activity'
import { money } from '@/common/price'

interface Words {
  /** The picture behind them. */
  ground: string
  icon?: string
  notice: string
  until: string
  price: string
  /** Options can cost more. */
  from: string
}

const groups: Words = { ground: 'decorate/groups/groups_hot.png', notice: '拼团预告', until: '距活动开始', price: '拼团价¥', from: '起' }

const words: Partial<Record<ActivityKind, Words>> = {
  groups,
  seckill: { ...groups, ground: 'decorate/seckill/seckill_hots.png', icon: 'icon-m-shandian', notice: '秒杀预告', price: '秒杀价¥' },
  groupsRebate: { ...groups, ground: 'decorate/groups_rebate/groupsrebate_hot.png', notice: '·拼团预告', from: '' },
  groupsFission: { ...groups, ground: 'decorate/groups_fission/groupsfission_hot.png', notice: '·拼团预告', until: '距活动开始：', from: '' },
}

/** What the goods page says of an activity that starts later, unless one of its kind runs. */
export function announcement({ goods, view: { running, announced } }: Pick<GoodsPage, 'goods' | 'view'>) {
  const told = announced && announced.kind !== running?.kind && words[announced.kind]
  if (!told) return
  const price = `${told.price}${money(announced.price, { fixed2: true })}${goods.has_option ? told.from : ''}`
  return { ...told, price, startsAt: announced.startsAt }
}
