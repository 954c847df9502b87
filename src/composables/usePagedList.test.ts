import type { PageOfRows } from './usePagedList'
import { expect, it } from 'vitest'
import { usePagedList } from './usePagedList'

/** A server with these rows, two a page; it refuses when told to. */
function serve(...all: number[]) {
  const server = { all, asked: [] as number[], refuses: false }
  const list = usePagedList(async page => {
    server.asked.push(page)
    return server.refuses ? null : { rows: server.all.slice(page * 2 - 2, page * 2), total: server.all.length }
  })
  return { server, ...list }
}

it('a failed page is asked for again, and the list ends with its last row', async () => {
  const { server, rows, more, loadingType } = serve(1, 2, 3, 4, 5)
  await more()
  server.refuses = true
  await more()
  server.refuses = false
  // Two of these calls load pages 2 and 3; the other two find the list done and ask nothing.
  for (let reached = 0; reached < 4; reached++) await more()
  expect(server.asked).toEqual([1, 2, 2, 3])
  expect(rows.value).toEqual([1, 2, 3, 4, 5])
  expect(loadingType.value).toBe(2)
})

it('a list that is asked for anew no longer says that it failed', async () => {
  const { server, source, more } = serve(1)
  server.refuses = true
  await more()
  expect(source.state).toBe('failed')
  // Not awaited: the failure is cleared before the new answer comes.
  void source.load()
  expect(source.state).toBe('waiting')
})

it('without a total, a page that is not full is the last', async () => {
  const { rows, done, more } = usePagedList(async page => ({ rows: page < 2 ? [1, 2] : [3], pageSize: 2 }))
  await more()
  expect(done.value).toBe(false)
  await more()
  expect([rows.value, done.value]).toEqual([[1, 2, 3], true])
})

it('an answer from before a reset never reaches the list', async () => {
  const waiting: ((answer: PageOfRows<number>) => void)[] = []
  const { rows, reset } = usePagedList(() => new Promise<PageOfRows<number>>(resolve => waiting.push(resolve)))
  const calls = [reset(), reset()]
  waiting[1]!({ rows: [7], total: 1 })
  // This answer belongs to the first round, which the second reset has ended.
  waiting[0]!({ rows: [1], total: 1 })
  await Promise.all(calls)
  expect(rows.value).toEqual([7])
})

it('no row is skipped after others were deleted', async () => {
  const { server, rows, total, more, remove } = serve(1, 2, 3, 4, 5, 6, 7)
  await more()
  await more()
  server.all = [1, 3, 4, 5, 6, 7]
  // Three rows stay, so page 2, which began at row 2, is loaded again and brings 4 and 5; page 3
  // then brings 6 and 7.
  await remove(row => row === 2)
  await more()
  expect(rows.value).toEqual([1, 3, 4, 5, 6, 7])
  expect(total.value).toBe(6)
})
