/*
 * Feeds activities as they are sent through groupActivity and compares the heading that groupHead
 * makes of them. Each row holds the activity, then the tag, the text and the button.
 */
import { expect, it } from 'vitest'
import { groupActivity } from '@/api/records/cartActivity'
import { groupHead } from './groupHead'

/**
 * The second rule comes as strings and has to read like the first.
 */
const rules = [{ condition: 100, value: 10 }, { condition: '200', value: '30' }]
const reduce = { type: 'full_reduce', activity_type: 1, preferential_type: '1', activity_rules: rules }
/**
 * The offer stays at any 3 for 99; the rows vary only how many are in the cart and how many are
 * still to be added.
 */
const packed = (price_data: object) => ({ type: 'packagePrice', activity_value: { goods_price: '99', goods_num: 3 }, price_data })
const exchange = (activity_data: object) => ({ type: 'fullExchange', activity_rules: { limit_price: 100 }, activity_data })

it.each([
  [reduce, '满减', '满100元减10元 满200元减30元', '去凑单'],
  [{ ...reduce, activity_value: rules[0] }, '满减', '已享满100元减10元', '再逛逛'],
  [{ ...reduce, activity_type: '4', preferential_type: 2, activity_rules: [{ condition: 3, value: 8 }] }, '满折', '每满3件打8折', '去凑单'],
  [packed({ activity_goods_count: 0, diff_count: 2 }), '一口价', '再买2件可享[99元任选3件]', '去凑单'],
  [packed({ activity_goods_count: 3, diff_count: '3' }), '一口价', '已享[99元任选3件]', '再逛逛'],
  [packed({ activity_goods_count: 3, diff_count: 1 }), '一口价', '最贵的3件已享[99元任选3件]', '去凑单'],
  [exchange({ is_meet: 0, limit_price: 100, needed_price: '100' }), '换购', '满100元可享超值换购', '去凑单'],
  [exchange({ is_meet: '0', limit_price: 100, needed_price: 30 }), '换购', '满100元可享超值换购,还差30元', '去凑单'],
  [exchange({ is_meet: 1, select_exchange: 0 }), '换购', '满100元可享超值换购,已选0件', '去换购'],
  [exchange({ is_meet: 1, select_exchange: 2 }), '换购', '满100元可享超值换购,已选2件', '更多换购'],
])('%#: %o', (sent, tag, text, button) => {
  const head = groupHead(groupActivity(sent)!)
  // Texts are joined by a space, so two unreached rules appear as one string. The path isn't
  // compared.
  expect([head.tag, head.texts.join(' '), head.button]).toEqual([tag, text, button])
})
