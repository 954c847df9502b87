/*
 * Pins the edges of cutting a list into groups, and shows with real timers that parallel work
 * stays under its ceiling.
 */
import { expect, it } from 'vitest'
import { arrGroup, limit } from './list'

it('cuts a list into groups, or leaves it in one piece', () => {
  expect(arrGroup([1, 2, 3, 4, 5], 2)).toEqual([[1, 2], [3, 4], [5]])
  expect(arrGroup([1, 2], 0)).toEqual([[1, 2]])
})

it('runs no more at once than allowed, and keeps the order of the results', async () => {
  let running = 0
  let most = 0
  const results = await limit(2, [30, 10, 20, 1], async wait => {
    // Counted before the first await, so `most` keeps the highest number of calls under way
    // together.
    most = Math.max(most, ++running)
    await new Promise(resolve => setTimeout(resolve, wait))
    running--
    return wait
  })
  // The wait of 10 ends before the wait of 30, so results gathered as they finish would come in
  // another order.
  expect(results).toEqual([30, 10, 20, 1])
  expect(most).toBe(2)
})
