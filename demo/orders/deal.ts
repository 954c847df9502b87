/*
 * Adds up what ordered lines cost, owe and save, and describes the activity behind an order. The
 * totals run through one weighted sum, which takes a worth for one piece and multiplies it by the
 * count of the line. For the description, the first line names the activity, its running part is
 * looked up for the product, and a table entry for that kind turns it into rules, allowances or
 * both.
 */
import type { MemberCall } from '../server/call'
import type { OrderedLine } from './orderedLines'
import type { ActivityKind, GoodsActivity } from '@/api/records/activity'
import { goodsActivity } from '@/api/records/activity'
import { activitiesFor, runningPart } from '../goods/runningActivities'
import { usualPrice } from './orderedLines'

const money = (value: number) => value.toFixed(2)
const sum = (lines: OrderedLine[], worth: (line: OrderedLine) => number) => lines.reduce((sum, line) => sum + worth(line) * line.total, 0)
/**
 * A line with neither a deal nor an exchange saves 0, because usualPrice then gives back its own
 * price.
 */
const saving = (line: OrderedLine) => usualPrice(line) - line.price

/** What the goods cost without their activities. */
export const usualCost = (lines: OrderedLine[]) => sum(lines, usualPrice)
/** What is due before a presale begins. */
export const depositOf = (lines: OrderedLine[]) => sum(lines, ({ deposit }) => deposit?.pay ?? 0)

/** What activities take off, by name; presales tell it with their rules. */
export function savings(lines: OrderedLine[]) {
  // An exchange outranks the line's own deal, so a line counts under one name only. Lines with no
  // name drop out of the set below.
  const nameOf = ({ exchange_id, deal }: OrderedLine) => exchange_id ? 'fullExchange' : deal
  const names = new Set(lines.map(nameOf).filter(name => name && name !== 'presell'))
  // Two seckill lines usually at 50 and now at 40, with totals 1 and 2, give { seckill: 30 }.
  return Object.fromEntries(Array.from(names, name => [name, sum(lines.filter(line => nameOf(line) === name), saving)]))
}

const team = ({ activity_stock, rules: { limit_type, limit_num }, buy_count }: GoodsActivity) => ({ activity_stock, limit_type, limit_num: String(limit_num), buy_count })

/** The rules of each kind of activity, and how much it allows. */
const told: Partial<Record<ActivityKind, (activity: GoodsActivity, lines: OrderedLine[]) => { rule?: object, allowance?: object }>> = {
  seckill: ({ activity_stock, rules, buy_count }, lines) => ({
    rule: { rules: { limit_type: rules.limit_type, limit_num: rules.limit_num }, buy_count, goods_info: Object.fromEntries(lines.map(({ option_id }) => [option_id, { activity_stock }])) },
  }),
  groups: activity => ({ allowance: team(activity) }),
  groupsRebate: activity => ({ allowance: team(activity) }),
  workDiscount: ({ inner_type }) => ({ rule: { inner_type } }),
  // A deposit of 20 that counts for 40, on two pieces, tells 40.00 as front money and 80.00 as
  // deducted. Without deposits the first sum is 0, so the plain saving is told instead.
  presell: ({ presell_type, presell_stock, buy_limit, limit_num, member_goods_count }, lines) => ({
    rule: { presell_type, title: '预售', status: 0, front_money: money(depositOf(lines)), actual_deduct: money(sum(lines, ({ deposit }) => deposit?.counts ?? 0) || sum(lines, saving)) },
    allowance: { goods_info: { presell_stock }, buy_limit, limit_num, buy_count: member_goods_count },
  }),
}

/** What the answer says of the activity that an order comes from. */
export function dealOf(lines: OrderedLine[], call: MemberCall) {
  // The order needs at least one line, since the first speaks for all.
  const { deal, product } = lines[0]!
  const running = product && activitiesFor(product).find(({ kind }) => kind === deal)
  const { rule, allowance } = (running && told[running.kind]?.(goodsActivity(runningPart(running, product, call)), lines)) ?? {}
  return { rules: rule ? [{ [deal!]: rule }] : [], allowances: allowance ? { [deal!]: allowance } : {} }
}
