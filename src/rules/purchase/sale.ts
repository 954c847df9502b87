import type { ActivityKind } from '@/api/records/activity'
import type { DetailInfo, OptionsInfo } from '@/api/records/goodsDetail'
import { getActivityName, SINGLE_BUY_ACTIVE } from '../goods/activities'
import { isLadder } from '../goods/offerPrice'

/** The group that a buyer joins. */
export interface Team {
  team_id: string
  activity_id?: string
  /** Its size, where each has a price of its own. */
  ladder?: string
}

/** On what terms a goods is bought. */
export interface Terms {
  /** The running activity at whose price it is bought; without one it is bought alone, at its normal price. */
  activeName?: ActivityKind
  team?: Team
  /** A trade-in: its activity. */
  full_exchange_id?: string
  /** The ids of the options that belong to a package. */
  packagePriceOptions?: string[]
  /** The id under which the credit shop sells it. */
  creditGoods?: string
}

/** A goods that is about to be bought. */
export interface Sale extends Terms {
  detail: DetailInfo
  options: OptionsInfo
}

type Goods = Pick<Sale, 'detail' | 'activeName'>

/** The activity whose price and stock count. There is no way around a presale. */
export function dealOf({ detail: { activity }, activeName }: Goods) {
  return activity.presell ? 'presell' : SINGLE_BUY_ACTIVE.find(kind => kind === activeName && activity[kind])
}

/** Bought alone although it runs in an activity. */
export function isOrigin(sale: Goods) {
  const running = getActivityName(sale.detail.activity)
  return !dealOf(sale) && Boolean(dealOf({ ...sale, activeName: running || undefined }))
}

/** A member card gives it away. */
export const isFree = ({ detail: { activity } }: Pick<Sale, 'detail'>) => Boolean(activity.member_card_free_goods.free_goods_code)

/** The shop put a button of its own in place of the others. */
export const hasOwnButton = ({ buy_button_status, is_activity_goods }: DetailInfo['data']['goods']) => buy_button_status && !is_activity_goods

/** The buyer chooses the size of the group, and with it the price. */
export function choosesSize({ detail: { activity }, activeName, team }: Goods & Pick<Terms, 'team'>) {
  return activeName === 'groups' && !team?.ladder && Boolean(activity.groups && isLadder('groups', activity.groups))
}

/** One can be had as it is. Appointments need a time, wholesale goods a number. */
export function choosesNothing(sale: Goods & Pick<Terms, 'team'>) {
  const { goods } = sale.detail.data
  return !goods.has_option && !goods.form_data.id && ![3, 8].includes(goods.type) && !hasOwnButton(goods) && !choosesSize(sale)
}
