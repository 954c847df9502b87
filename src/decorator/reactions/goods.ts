import type { DecoratedPage } from '../decoratedPage'
import type { PlacedCoupon } from '@/api/records/coupon'
import type { LinkEntry } from '@/api/records/links'
import { PAGE_TYPE_HOME } from '@/api/records/decoration'
import { receiveCoupon } from '@/flows/receiveCoupon'
import { auto } from '@/router/navigate'
import { whyNotForSale } from '@/rules/goods/cartTap'
import { quickAddRules } from '@/rules/purchase/quickAddRules'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'
import { asWritten } from './follow'

interface TappedGoods {
  id?: string
  /** What its page is opened with. */
  gid?: string
  isEcGoods?: boolean
  credit_good?: boolean
  activities?: { workDiscount?: { has_join_map: boolean } }
}

/** The page on which a goods is sold, by the shop that it belongs to. */
function openGoods({ value: { id = '', gid, isEcGoods, credit_good, activities } }: { value: TappedGoods }) {
  if (isEcGoods) return auto({ path: '/pagesGoods/ecDetail/index', query: { goods_id: id } })
  if (credit_good) return auto({ path: '/pagesCreditShop/detail', query: { id } })
  const hasJoined = activities?.workDiscount?.has_join_map ?? true
  if (gid) return auto({ path: '/pagesGoods/detail/index', query: { goods_id: gid, ...(!hasJoined && { showWorkDiscount: '1' }) } })
}

type Buyable = TappedGoods & Parameters<typeof whyNotForSale>[0]

/** Goods of the credit shop and of other shop systems are bought on their own page. */
async function buy({ value }: { value: Buyable }, page?: DecoratedPage) {
  const { gid, credit_good, isEcGoods } = value
  if (!gid || credit_good || isEcGoods) return openGoods({ value })
  const reason = whyNotForSale(value)
  if (reason) return toast(reason)
  const { quickAdd } = await withLoading(import('@/flows/purchase/quickAdd'))
  await quickAdd(gid, quickAddRules[page?.request.type === PAGE_TYPE_HOME ? 'home' : 'page'])
}

/** Of an activity that the shop picked, or of single goods of several activities. */
type Query = { type: 'activity', id: string } | { type: 'goods', goodsID: string }

const openList = (page: string) => (query: Query) => auto({ path: `/pagesGoods/activity/${page}`, query })
/** These pages know one activity, each by a name of its own. */
const openActivity = (page: string, name: string) => ({ id }: { id: string }) => id && auto({ path: `/pagesGoods/activity/${page}`, query: { [name]: id } })

export const goods = {
  'goods/clickGood': openGoods,
  'goods/clickBuyBtn': buy,
  'goods/clickAdvs': ({ linkurl, wxappid }: LinkEntry) => asWritten(linkurl, wxappid),
  'presell/clickGood': openGoods,
  'seckill/clickGood': openGoods,
  'groups/clickGood': openGoods,
  'groupsRebate/clickGood': openGoods,
  'groupsFission/clickGood': openGoods,
  'workDiscount/clickGood': openGoods,
  'seckill/clickMore': openList('seckillList'),
  'groups/clickMore': openList('groupsList'),
  'presell/clickMore': openActivity('presellList', 'activityId'),
  'groupsRebate/clickMore': openActivity('groupsRebateList', 'id'),
  'groupsFission/clickMore': openActivity('groupsFissionList', 'id'),
  'coupon/getCoupon': ({ id, is_free, pick_type }: PlacedCoupon) => {
    if (is_free) return receiveCoupon(id)
    return auto(pick_type === '1' ? { path: '/pagesMember/coupon/detail/index', query: { id } } : '/pagesMember/coupon/list/index')
  },
}
