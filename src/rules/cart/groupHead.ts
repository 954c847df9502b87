/*
 * Makes the heading above a cart group from its activity alone: a tag, texts, and a button with
 * the page it leads to. groupHead branches on the activity's type, which also narrows the data
 * that the text helpers receive. The button follows the same progress as the text, so the two have
 * to change together.
 */
import type { FullExchangeGroup, FullReduceGroup, GroupActivity, PackagePriceGroup } from '@/api/records/cartActivity'

/** What stands above the lines of an activity. */
export interface GroupHead {
  tag: string
  /**
   * One text for each rule while none is reached, otherwise a single one for the reached rule.
   */
  texts: string[]
  /** Leads to more goods of the activity. */
  button: string
  path: string
}

/**
 * Types 1 and 3 take money off, others give a discount; types 1 and 2 count money, others pieces.
 * Type 4 with condition 3 and value 8 thus reads 满3件打8折 after its prefix.
 */
const isFullReduce = ({ activity_type }: FullReduceGroup) => [1, 3].includes(activity_type)
const getUnit = ({ activity_type }: FullReduceGroup) => [1, 2].includes(activity_type) ? '元' : '件'

function getFullText(activity: FullReduceGroup, { condition, value }: FullReduceGroup['activity_rules'][number]) {
  const each = activity.preferential_type === 1 ? '满' : '每满'
  return `${each}${condition}${getUnit(activity)}${isFullReduce(activity) ? `减${value}元` : `打${value}折`}`
}

function getPackagePriceText({ activity_value: { goods_price, goods_num }, price_data: { activity_goods_count, diff_count } }: PackagePriceGroup) {
  const offer = `[${goods_price}元任选${goods_num}件]`
  if (!activity_goods_count) return `再买${diff_count}件可享${offer}`
  // A diff_count as large as a whole set means that no further set is begun. With sets of 3, a
  // difference of 3 reads as complete, while a difference of 1 names only the dearest goods as
  // covered.
  return diff_count === goods_num ? `已享${offer}` : `最贵的${activity_goods_count}件已享${offer}`
}

function getfullExchangeTexts({ activity_rules, activity_data: { is_meet, limit_price, needed_price, select_exchange } }: FullExchangeGroup) {
  if (is_meet) return `满${activity_rules.limit_price}元可享超值换购,已选${select_exchange}件`
  // When the whole limit is still needed, the remainder would only repeat it: 100 of 100 is left
  // out, 30 of 100 adds 还差30元.
  return `满${limit_price}元可享超值换购${needed_price === limit_price ? '' : `,还差${needed_price}元`}`
}

export function groupHead(activity: GroupActivity): GroupHead {
  const path = (page: string) => `/pagesGoods/activity/${page}`
  // There is no default: under strict null checks a new type in the union fails to compile until
  // it gets a case.
  switch (activity.type) {
    case 'full_reduce': {
      const { activity_value: reached, activity_rules } = activity
      return {
        tag: isFullReduce(activity) ? '满减' : '满折',
        texts: reached ? [`已享${getFullText(activity, reached)}`] : activity_rules.map(rule => getFullText(activity, rule)),
        button: reached ? '再逛逛' : '去凑单',
        path: path('fullReduce'),
      }
    }
    case 'packagePrice': {
      const { activity_value, price_data: { activity_goods_count, diff_count } } = activity
      // The count has to be above 0, or an empty group that lacks a whole set would pass as
      // complete. This is the same condition under which getPackagePriceText says 已享 without
      // naming the dearest.
      const isComplete = activity_goods_count > 0 && diff_count === activity_value.goods_num
      return { tag: '一口价', texts: [getPackagePriceText(activity)], button: isComplete ? '再逛逛' : '去凑单', path: path('packagePrice') }
    }
    case 'fullExchange': {
      const { is_meet, select_exchange } = activity.activity_data
      // What was chosen matters only once the limit is met; before that the button asks for more
      // goods.
      return { tag: '换购', texts: [getfullExchangeTexts(activity)], button: !is_meet ? '去凑单' : select_exchange ? '更多换购' : '去换购', path: path('fullExchange') }
    }
  }
}
