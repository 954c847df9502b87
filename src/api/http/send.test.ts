/*
 * Runs operations through the whole path of `send`, with only `fetch` replaced, and looks at which
 * requests went out. The kept answers, the request log and the stored session are set anew before
 * each test. The session id is written there so that no call has to ask for a session first, which
 * would add a request to the counts.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { listOf, text } from '@/common/read'
import { inThisRun, onPhone } from '@/platform/storage'
import { above } from './above'
import { get, ok, post } from './operation'
import { clearAllCache } from './reuse'

const cartList = get('/goods/cart/get-list', { list: listOf(text) }, { cache: 10000 })
const deleteCart = post('/goods/cart/delete')
const requests: { url: string, headers: Record<string, string>, body?: string }[] = []
let answer: object = { error: 0, list: ['茶'] }

beforeEach(() => {
  clearAllCache()
  requests.length = 0
  answer = { error: 0, list: ['茶'] }
  onPhone.write('session-id', 's1')
  onPhone.remove('sub_shop_id')
  vi.stubGlobal('fetch', async (url: string, { headers, body }: { headers: Record<string, string>, body?: string }) => {
    requests.push({ url, headers, body })
    return Response.json(answer)
  })
})

it('an answer is reused for the same question of the same buyer in the same store', async () => {
  // Both calls share one request, yet each reader gets its own record, so the push into `first`
  // must not show in `second`.
  const [first, second] = await Promise.all([cartList(), cartList()])
  if (ok(first)) first.list.push('changed by its reader')
  expect(second).toEqual({ error: 0, list: ['茶'] })
  expect(await cartList()).toEqual(second)
  expect(requests).toHaveLength(1)

  await cartList({ page: 2 })
  onPhone.write('sub_shop_id', 12)
  await cartList()
  onPhone.write('session-id', 's2')
  await cartList()
  // Four requests: the first question, another page, then store 12 and session s2, since both are
  // part of the key.
  expect(requests.map(({ headers }) => [headers['session-id'], headers['sub-shop-id']])).toEqual([['s1', undefined], ['s1', undefined], ['s1', '12'], ['s2', '12']])
})

it('a change and a refusal are not answered from memory', async () => {
  await cartList()
  await deleteCart({ ids: [1, 2] })
  await cartList()
  // The delete has the same area as the list, `/goods/cart`, so its success drops the kept list
  // and the third call is sent.
  expect(requests).toHaveLength(3)
  expect(decodeURIComponent(requests[1]!.body!)).toBe('ids[0]=1&ids[1]=2')

  clearAllCache()
  // The code comes as text and still has to count as a refusal, which is not kept.
  answer = { error: '211223' }
  await cartList()
  answer = { error: 0, list: [] }
  expect(ok(await cartList())).toBe(true)
})

it('values stay one value on their way, and what is undefined stays away', async () => {
  await cartList({ id: undefined, keywords: 'A&page=9' })
  expect(requests[0]!.url).toMatch(/get-list\?keywords=A%26page%3D9$/)
})

it('says who brought the buyer here, whatever a link called them', async () => {
  await cartList()
  inThisRun.write('inviter-id', '茶')
  await cartList({ page: 2 })
  inThisRun.write('ce-inviter-id', 7)
  await cartList({ page: 3 })
  inThisRun.write('ce-inviter-id', '')
  await cartList({ page: 4 })
  // Clearing `ce-inviter-id` changes nothing: the last id, 7, is remembered, and while it is there
  // `inviter-id` goes as 0.
  expect(requests.map(({ headers }) => [headers['inviter-id'], headers['ce-inviter-id']])).toEqual([['-1', undefined], ['%E8%8C%B6', undefined], ['0', '7'], ['0', '7']])
})

it('a call for members goes out once there is one', async () => {
  let logIn = () => {}
  // `send` calls this before its first await, so `logIn` holds the resolver as soon as the call is
  // made.
  above.untilLogin = () => new Promise(resolve => logIn = resolve)
  const held = get('/member/index', {}, { needLogin: true })()
  await Promise.resolve()
  expect(requests).toHaveLength(0)
  logIn()
  expect(ok(await held)).toBe(true)
})

it('what is no answer of the mall is told as a lost connection', async () => {
  vi.stubGlobal('fetch', async () => new Response('<h1>502</h1>'))
  await expect(cartList()).rejects.toThrow('网络连接失败')
})
