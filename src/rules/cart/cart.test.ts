/*
 * Checks the cart's rules for quantities and for selecting, which work on plain values without a
 * store or a server. The lines go through cartLine first, so the rows can mix strings and numbers.
 * Quantity rows give the wanted number, whether it was typed, and the expected total with its
 * message. Selection rows give a line, its context and the verdict.
 */
import { describe, expect, it } from 'vitest'
import { cartLine } from '@/api/records/cartLine'
import { canSelect } from './canSelect'
import { cartBounds, changeOfTotal, lotBounds, nearestTotal } from './cartTotal'

/**
 * In stock are 10 unless a row says otherwise.
 */
const line = (sent: object = {}) => cartLine({ id: 1, stock: 10, total: 1, ...sent })

describe('how many of a line', () => {
  // With buy_limit on, the bounds are 2 and 5; with buy_limit 0 they fall back to 1 and the stock
  // of 10, so 7 passes.
  const limited = { buy_limit: '1', single_min_buy: 2, single_max_buy: '5' }
  it.each([
    ['one more than the most', limited, 6, false, [5, '不能增加了']],
    ['more, typed', limited, 9, true, [5, '库存不足']],
    ['one less than the least', limited, 1, false, [2, '不能减少了']],
    ['less, typed', limited, 1, true, [2, '']],
    ['up to the stock without a limit', { buy_limit: 1, single_max_buy: '' }, 10, false, [10, '']],
    ['bounds that are switched off', { ...limited, buy_limit: 0 }, 7, false, [7, '']],
    ['a limit above the stock', { ...limited, stock: 3 }, 4, true, [3, '库存不足']],
  ])('%s', (_, sent, wanted, isTyped, expected) => {
    // Typing changes the message only: 6 and a typed 9 both end at 5.
    const { total, message } = nearestTotal(wanted, cartBounds(line(sent)), isTyped)
    expect([total, message]).toEqual(expected)
  })

  // Of 12 pieces, two whole lots can be sold, so the bounds are 5 and 10. A typed 7 is rounded up
  // to 10 silently, while 11 is over the most and is cut to 10 with a message.
  it.each([
    ['one lot more than there are', 15, false, [10, '不能增加了']],
    ['more than there are, typed', 13, true, [10, '库存不足']],
    ['a part of the last lot, typed', 11, true, [10, '库存不足']],
    ['a part of a lot, typed', 7, true, [10, '']],
    ['less than a lot, typed', 3, true, [5, '']],
    ['one lot less than the first', 0, false, [5, '不能减少了']],
  ])('in lots of 5 out of 12: %s', (_, wanted, isTyped, expected) => {
    const { total, message } = nearestTotal(wanted, lotBounds({ wholesale_one_lot: 5 }, { stock: 12 }), isTyped)
    expect([total, message]).toEqual(expected)
  })

  it('the server hears of steps, so that two phones can count at once', () => {
    // The lot is 1 here, so only a difference of 1 is a step. From 2 to 7 the new total 7 is sent,
    // not the difference of 5.
    expect([changeOfTotal(2, 3), changeOfTotal(3, 2), changeOfTotal(2, 7)]).toEqual([{ mode: 1, total: 1 }, { mode: 0, total: 1 }, { mode: 2, total: 7 }])
  })
})

describe('what can be selected', () => {
  // Type 13 makes a line a parcel from abroad, and the warehouse tells such parcels apart: A goes
  // with A, but not with B.
  const abroad = (cross_warehouse: string, rest = {}) => line({ type: '13', cross_warehouse, ...rest })
  it.each([
    ['a plain line', line(), {}, true],
    ['sold out', line({ stock: '0' }), {}, false],
    ['another option has to be chosen', line({ is_reelect: '1' }), {}, false],
    ['not for this buyer', line({ buy_perm: 0 }), {}, false],
    ['in another store of the chain', line({ sub_shop_id: 3 }), { store: '4' }, false],
    ['in the chosen store', line({ sub_shop_id: 3 }), { store: '3' }, true],
    ['of another merchant, who may sell from abroad', line({ sub_shop_id: 3 }), { merchant: '4', crossBorder: true }, false],
    ['the first of a mall whose merchants may sell from abroad', line({ sub_shop_id: 3 }), { merchant: '0', crossBorder: true }, true],
    ['from abroad beside others', abroad('A'), { selected: [line()] }, false],
    ['others beside goods from abroad', line(), { selected: [abroad('A')] }, false],
    ['from the same warehouse', abroad('A'), { selected: [abroad('A')] }, true],
    ['from another warehouse', abroad('A'), { selected: [abroad('B')] }, false],
    ['selected already, to give it up', abroad('A', { is_selected: true }), { selected: [abroad('A'), line()] }, true],
  ])('%s: %#', (_, line, context, expected) => {
    // The row's context overrides the empty selection. Merchant '0' counts as none chosen, since
    // Number('0') is falsy. The last row passes although its selection mixes two parcels, because
    // a selected line skips that check.
    expect(canSelect(line, { selected: [], ...context })).toBe(expected)
  })
})
