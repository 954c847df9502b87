import type { ShopFacts } from '../shop/shopFacts'
import type { Offer } from './offer'
import type { ActivityKind, RunningTeam } from '@/api/records/activity'
import { countDown, dateUtils } from '@/common/date'

/** A group that buyers can still join. */
export interface OpenTeam extends Pick<RunningTeam, 'id' | 'nickname' | 'avatar' | 'is_join'> {
  kind: ActivityKind
  /** Its size for the server, where each has a price of its own. */
  ladder?: string
  /** "3人团"; empty where all groups are alike. */
  size: string
  /** "还差2人成团" */
  lacks: string
  /** "1天02:03:04"; empty where groups have no clock. */
  timeLeft: string
  /** What the way into it is called. */
  join: string
}

/** The groups of an activity that others have opened. */
export interface TeamList {
  offer: Offer
  title: string
  /** How buying together works. */
  rules: string
  teams: OpenTeam[]
}

type Shop = Pick<ShopFacts, 'groups_fission'>

function rulesOf({ isLadder, sizes }: Offer) {
  const prices = sizes.map(({ people, price }) => `${people}人团¥${price}`).join('，')
  return isLadder ? `${prices}\n先选择参团人数，支付开团邀请好友参团，人数不足将自动退款` : '支持开团邀请好友参团，人数不足自动退款'
}

/** Groups that can end free have the shop's own words, and no clock. */
function wordsOf(offer: Offer, { groups_fission: { miandan, pintuanmiandan } }: Shop) {
  return offer.kind === 'groupsFission'
    ? { title: `以下用户正在参与，可直接参与${pintuanmiandan}`, rules: '', goal: miandan, join: `去${miandan}`, hasClock: false }
    : { title: '以下用户正在拼团，可直接参与拼团', rules: rulesOf(offer), goal: '成团', join: '去参团', hasClock: true }
}

function timeUntil(end: string, now: number) {
  const left = countDown(0, Math.ceil((dateUtils.parse(end).getTime() - now) / 1000))
  return left && `${left[0]}天${left.slice(1).join(':')}`
}

/** As it is at a moment in milliseconds: groups whose time is over have left it. */
export function teamList(offer: Offer, shop: Shop, now: number): TeamList {
  const { kind, isLadder, activity } = offer
  const { goal, join, hasClock, ...words } = wordsOf(offer, shop)
  const hasLadder = hasClock && activity.inner_type === '1'
  const teams = activity.team.flatMap(({ success_num, count, end_time, ladder, ...team }) => {
    const timeLeft = hasClock ? timeUntil(end_time, now) : ''
    return timeLeft === false
      ? []
      : [{
          ...team,
          kind,
          ladder: hasLadder ? ladder : undefined,
          size: kind !== 'groups' || isLadder ? `${success_num}人团` : '',
          lacks: `还差${success_num - count}人${goal}`,
          timeLeft,
          join,
        }]
  })
  return { offer, ...words, teams }
}
