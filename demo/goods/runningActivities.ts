/*
 * Works out what a product's activities mean for its own page. activitiesFor picks those that are
 * not over, ownPrices gives each option its share of the reduction, and runningPart joins this
 * with the part that lists get and the details in told for the activity's kind. One kind also
 * depends on the member: asking for the group's code stores a time, from which hasJoined later
 * tells whether the member has joined.
 */
import type { Call } from '../server/call'
import type { Activity } from './activities'
import type { Product } from './goods'
import type { ActivityKind, goodsActivity } from '@/api/records/activity'
import type { Sent } from '@/common/read'
import { memberApi } from '@/api/memberApi'
import { perMember } from '../members/members'
import { serveMember } from '../server/serve'
import { hoursFromNow } from '../server/time'
import { activities, partOf } from './activities'
import { products } from './goods'
import { optionsOf } from './options'

type Part = Sent<typeof goodsActivity>

function team(id: string, nickname: string, picture: string, count: number | string, success_num: number, hours: number, rest = {}) {
  return { id, nickname, avatar: `member/${picture}.png`, count, success_num, end_time: hoursFromNow(hours), is_join: '0', ...rest }
}

/** Who has been asked into the group that work discounts are for joins it a moment later. */
const JOINING = 3000
/**
 * Infinity stands for not yet asked: the time passed is then minus infinity and never exceeds
 * JOINING.
 */
const invitedTo = perMember('workGroups', () => ({ at: Number.POSITIVE_INFINITY }))
/**
 * A visitor who is not logged in counts as not joined, and the check comes first because invitedTo
 * needs a member.
 */
const hasJoined = ({ member }: Pick<Call, 'member'>) => Boolean(member) && Date.now() - invitedTo(member!).at > JOINING

serveMember(memberApi.getWorkCode, (_, { member }) => {
  // Keeps the earliest time, so asking for the code again does not restart the wait.
  invitedTo(member).at = Math.min(Date.now(), invitedTo(member).at)
  return { data: { qr_code: 'qr/work-group.png' } }
})
serveMember(memberApi.getJoinStatus, (_, call) => ({ data: hasJoined(call) ? '1' : [] }))

/** What the goods' own page is told of its activity, beside what lists are told. */
const told: Partial<Record<ActivityKind, (activity: Activity, product: Product, call: Call) => Part>> = {
  seckill: () => ({ activity_stock: '38', rules: { limit_type: '1', limit_num: 2 }, buy_count: 0 }),
  // Groups with ladders get teams of different sizes. Among the others, the first team ends after
  // 0.02 hours, about 72 seconds, so a countdown can be seen running out.
  groups: ({ rest }) => ({
    activity_stock: 60,
    has_open: 0,
    rules: { ...rest?.rules, single_buy: '1', limit_type: 0 },
    team: rest?.inner_type === '1'
      ? [team('81', '小满', 'cook', 2, 3, 5, { ladder: '1' }), team('82', '阿桂', 'farmer', '3', 5, 26, { ladder: 2 })]
      : [team('71', '木子', 'cook', 2, 3, 0.02), team('72', '南风', 'farmer', '1', 3, 7), team('73', '一颗栗子', 'astronaut', 2, 3, 20)],
  }),
  groupsRebate: ({ rest }) => ({
    activity_stock: 40,
    step: 1,
    rules: { ...rest?.rules, rand_num: '1', limit_type: '1', limit_num: 3 },
    team: [team('61', '春分', 'cook', 1, 3, 30)],
  }),
  // Lists the goods of the same activity, with the product itself among them.
  groupsFission: ({ rest, prices }, { id }) => ({
    activity_stock: '80',
    rules: { ...rest?.rules, rules_description_status: '1', more_goods: 1 },
    more_goods_info: products.filter(product => product.id in prices || product.id === id).map(({ id, title, picture }) => ({ goods_id: Number(id), title, thumb: `goods/${picture}.png` })),
    team: [team('51', '山野', 'farmer', 3, 5, 12)],
  }),
  presell: ({ rest }) => ({
    presell_stock: '66',
    pay_front_end_time: hoursFromNow(48),
    ...(rest?.presell_type === 0 ? { send_type: '0', send_time: hoursFromNow(200) } : { send_type: 1, send_day: '3', buy_limit: 1, limit_num: '5', member_goods_count: 0 }),
  }),
  workDiscount: (_, __, call) => ({ activity_stock: 200, has_join_map: hasJoined(call), can_join_activity: 1 }),
  // Only the first ten characters, the day, are kept; the periodic purchase takes this as the
  // earliest first delivery.
  periodicBuy: () => ({ activity_stock: '120', rules: { delivery_type: '2,3' }, early_dispatch_date: hoursFromNow(72).slice(0, 10), min_option: 4 }),
}

/** What each option costs in an activity: as much less as the goods. */
export function ownPrices({ kind, prices, rest }: Activity, product: Product) {
  return optionsOf(product).map(option => {
    // The option keeps its ratio to the goods: if the goods falls from 100 to 80, an option at 150
    // costs 150 * 80 / 100 = 120.00. The product must therefore have a price in the activity.
    const price = (option.price * prices[product.id]! / product.price).toFixed(2)
    // An activity offers at most 20 of an option, and one that is sold out stays at 0.
    const stock = Math.min(option.stock, 20)
    const forSizes = rest?.inner_type === '1' && { ladder_price: { 1: price, 2: price, 3: price } }
    return {
      option,
      price,
      part: kind === 'presell' ? { front_money: price, front_money_deduct: price, presell_stock: stock } : { activity_price: price, price, activity_stock: String(stock), ...forSizes },
    }
  })
}

/**
 * Leaves in activities that have yet to start, so callers that want running ones must check from
 * as well.
 */
export const activitiesFor = ({ id }: Product) => activities.filter(({ prices, to }) => id in prices && to > 0)

export function runningPart(activity: Activity, product: Product, call: Call): Part {
  const own = ownPrices(activity, product)
  const listed = partOf(activity, product)
  const prices = own.map(({ price }) => Number(price))
  // The order of the spreads matters: the fixed range for ladders replaces the one computed from
  // the options, and told comes last, so its rules replace those of the list. Without options,
  // goods_info and the computed range are left out, as there would be no lowest price.
  return {
    ...listed,
    ...(activity.from > 0 && { activity_type: activity.kind }),
    ...(own.length && {
      goods_info: Object.fromEntries(own.map(({ option, part }) => [option.id, part])),
      price_range: { ...new Object(listed.price_range), min_price: Math.min(...prices).toFixed(2), max_price: Math.max(...prices).toFixed(2) },
    }),
    ...(activity.rest?.inner_type === '1' && { price_range: { min_price: '36.00', max_price: '39.90' }, every_ladder_min_price: { 1: '39.90', 2: 38, 3: '36.00' } }),
    ...told[activity.kind]?.(activity, product, call),
  }
}
