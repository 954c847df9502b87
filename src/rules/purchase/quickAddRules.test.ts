/*
 * Pins what a tap on a cart button does in several places: add at once, open the goods' page or
 * open the purchase sheet. A row's place picks the rules, and quickWay weighs them against the
 * goods, its activity and the shop's wish for the sheet.
 */
import type { detailInfo } from '@/api/records/goodsDetail'
import type { SentFields } from '@/common/read'
import { expect, it } from 'vitest'
import { quickAddRules, quickWay } from './quickAddRules'
import { saleOf } from './saleForTests'

type Answer = SentFields<typeof detailInfo>
const goods = (type: number, rest = {}): Answer => ({ data: { goods: { type, ...rest } } })
/**
 * The form's id is what keeps such goods from being added at once.
 */
const asked = { form_data: { id: 1, content: '[{"id":"singlelinetext"}]' } }
const sheetForAll = true

// The first rule that applies wins: own button, activity, always, plain, then the sheet. The wish
// for the sheet switches off plain alone, so type 2 moves from page to sheet while type 6, listed
// under always, stays on the page.
it.each<[what: string, Answer, place: keyof typeof quickAddRules, way: string, sheetForAll?: true]>([
  ['a physical goods', goods(0), 'goodsList', 'cart'],
  ['one where the shop wants the sheet', goods(0), 'goodsList', 'sheet', sheetForAll],
  ['one with options', goods(0, { has_option: '1' }), 'goodsList', 'sheet'],
  ['one with a form', goods(0, asked), 'goodsList', 'sheet'],
  ['one in a full reduction', { ...goods(0), activity: { fullReduce: { id: 1 } } }, 'goodsList', 'cart'],
  ['one in a seckill', { ...goods(0), activity: { seckill: { id: 1 } } }, 'home', 'page'],
  ['one on a page of the shop\'s own', goods(0), 'page', 'sheet'],
  ['a virtual goods', goods(2), 'goodsList', 'page'],
  ['one of them with the sheet for all', goods(2), 'goodsList', 'sheet', sheetForAll],
  ['a recharge', goods(6), 'goodsList', 'page', sheetForAll],
  ['a cross-border goods in a list', goods(13), 'goodsList', 'sheet'],
  ['the same in a category', goods(13), 'category', 'cart'],
  ['a goods with a button of its own', goods(0, { buy_button_status: 1 }), 'goodsList', 'page'],
])('%s', (_, answer, place, way, sheetForAll = undefined) => {
  expect(quickWay(saleOf(answer).detail, quickAddRules[place], Boolean(sheetForAll))).toBe(way)
})
