/*
 * Tests a decorated page from the server's answer to the widgets in its areas. Requests for the
 * page go through the `server` mock, in which a test queues answers; once they are used up, a page
 * with one `blank` widget comes. The tests cover placing, notices, what is kept between loads,
 * late answers and repeated tries. Some count the requests, so an extra question fails them too.
 */
import type { Answer } from '@/api/http/operation'
import type { Decoration, SentWidget, Widget } from '@/api/records/decoration'
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, it, vi } from 'vitest'
import { decorateApi } from '@/api/decorateApi'
import { goodApi } from '@/api/goodApi'
import { decoration, PAGE_TYPE_DIY, PAGE_TYPE_HOME } from '@/api/records/decoration'
import { getStorage, setStorage } from '@/platform/expiringStorage'
import { toastShown } from '@/runtime/toast'
import { config } from '@/settings'
import { useLoginStore } from '@/store/login'
import { decoratedPage, withInfo } from './decoratedPage'

type PageAnswer = Answer<{ page?: Decoration }>

const answerWith = (...content: SentWidget[]): PageAnswer => ({ error: 0, page: decoration({ id: 1, content }) })
const idsOf = (widgets: Widget[]) => widgets.map(({ id }) => id).join(' ')

/** Answers that come when the test says so. */
function answersOf<Fields>() {
  const settle: ((answer: Answer<Fields>) => void)[] = []
  // Each question adds its own resolver, so a test can answer the second before the first.
  return { settle, ask: () => new Promise<Answer<Fields>>(resolve => settle.push(resolve)) }
}

let server: ReturnType<typeof vi.fn<(params: object) => Promise<PageAnswer>>>

beforeEach(() => {
  vi.restoreAllMocks()
  // A new store for each test, or the login of one would reach the next.
  setActivePinia(createPinia())
  server = vi.fn(async () => answerWith({ id: 'blank' }))
  vi.spyOn(decorateApi, 'decorateNewIndex').mockImplementation(params => server(params ?? {}))
})

it('puts the widgets in their places', async () => {
  server.mockResolvedValue(answerWith(
    { id: 'topmenu' },
    { id: 'search' },
    { id: 'gotop' },
    { id: 'diymenu' },
    { id: 'detail_navbar' },
    { id: 'topBanner' },
    { id: 'followbar' },
    { id: 'title', istop: '0' },
    { id: 'fixedsearch' },
    { id: 'member', istop: '1' },
  ))
  const page = decoratedPage({ type: PAGE_TYPE_DIY, id: 'places' })
  await page.load()
  // The top runs from the last name in its list to the first; `member`, put there by hand, isn't
  // in that list and comes last.
  expect(idsOf(page.top)).toBe('followbar fixedsearch topmenu member')
  // `topBanner` moves to the head, `diymenu` is dropped, and `title` stays in the body because its
  // "0" must be read as no.
  expect(idsOf(page.body)).toBe('topBanner search title')
  expect(idsOf(page.bottom)).toBe('detail_navbar')
  expect(idsOf(page.fixed)).toBe('gotop')
})

it.each([
  [321000, '需要登录后浏览', 'login'],
  [321001, '暂无浏览权限，请联系商城管理员', 'toIndex'],
])('answer %i leaves only a notice on the page', async (error, tip, type) => {
  // The goods are there first, so this shows that these two answers clear even a page already in
  // sight.
  server.mockResolvedValueOnce(answerWith({ id: 'goods' })).mockResolvedValueOnce({ error })
  const page = decoratedPage({ type: PAGE_TYPE_DIY, id: 'closed' })
  await page.load()
  await page.load()
  expect(page.body).toMatchObject([{ id: 'notice_modules', params: { tip, type } }])
})

it('offers another try when the server fails, keeps what is there, and says when the page is gone', async () => {
  const page = decoratedPage({ type: PAGE_TYPE_DIY, id: 'gone' })
  server.mockResolvedValueOnce({ error: 1, message: '系统繁忙' })
  await page.load()
  expect(page.body).toMatchObject([{ id: 'notice_modules', params: { tip: '系统繁忙', type: 'reload' } }])

  // One good answer, then a lost connection, then a success without a page: the goods outlive
  // both, and only a toast tells that the page is gone.
  server.mockResolvedValueOnce(answerWith({ id: 'goods' })).mockRejectedValueOnce(new Error('no network')).mockResolvedValueOnce({ error: 0 })
  await page.load()
  await page.load()
  await page.load()
  expect(idsOf(page.body)).toBe('goods')
  expect(toastShown.value?.message).toBe('当前页面不存在')
})

it('asks again only for another buyer, when told to, and after a failure', async () => {
  // Each call makes a new page, so what spares a question must be kept outside of it.
  const load = (fresh?: boolean) => decoratedPage({ type: PAGE_TYPE_HOME }).load(fresh)
  server.mockResolvedValueOnce({ error: 321000 })
  await load()
  await load()
  await load()
  // The refusal isn't kept, so the second load asks again; its answer is, and the third asks
  // nothing.
  expect(server).toHaveBeenCalledTimes(2)
  await load(true)
  expect(server).toHaveBeenCalledTimes(3)
  useLoginStore().isLogin = true
  await load()
  expect(server).toHaveBeenCalledTimes(4)
  // The buyer's id counts as well as the login, so this change costs one more question.
  useLoginStore().userInfo = { id: '7' }
  await load()
  await load()
  expect(server).toHaveBeenCalledTimes(5)
})

it('keeps no design without widgets, and reads again what an older app has kept', async () => {
  server.mockResolvedValueOnce({ error: 0, page: undefined }).mockResolvedValueOnce(answerWith())
  const home = decoratedPage({ type: PAGE_TYPE_HOME })
  await home.load()
  await home.load()
  expect(home.body).toMatchObject([{ params: { tip: '当前页面不存在', type: 'reload' } }])
  await home.load()
  expect(idsOf(home.body)).toBe('blank')

  // The kept `viewer` is put back with the altered design, so that it still counts as this buyer's
  // and is read without a question.
  const { viewer } = getStorage(config.shop_id, 'decorate_10_0', { viewer: '' })
  setStorage(config.shop_id, 'decorate_10_0', { viewer, page: { id: 1, common: null, content: { 0: { id: 'member', params: [], data: null } } } })
  await home.load()
  expect(home.body).toMatchObject([{ id: 'member', params: {}, data: [] }])
  expect(server).toHaveBeenCalledTimes(3)
})

it('forgets answers that a newer question has overtaken', async () => {
  const pages = answersOf<{ page?: Decoration }>()
  server.mockImplementation(pages.ask)
  const page = decoratedPage({ type: PAGE_TYPE_DIY, id: 'late' })
  const loads = [page.load(), page.load()]
  pages.settle[1]!(answerWith({ id: 'swipergoods', data: [{ id: '1' }] }))
  pages.settle[0]!(answerWith({ id: 'banner' }))
  await Promise.all(loads)
  const [widget] = page.body
  expect(widget!.id).toBe('swipergoods')

  const goods = answersOf<{ list: never[] }>()
  vi.spyOn(goodApi, 'goodList').mockImplementation(goods.ask as typeof goodApi.goodList)
  const asked = [page.loadWidget(widget!), page.loadWidget(widget!)]
  // The questions for goods needn't go out at once, so both are awaited before either is answered.
  await vi.waitUntil(() => goods.settle.length === 2, 10000)
  goods.settle[1]!({ error: 200705 })
  // The older question fails last and must not replace the empty list of the newer one.
  goods.settle[0]!({ error: 1 })
  await Promise.all(asked)
  expect(page.pageInfo[widget!._comIndex_]).toMatchObject({ data: [] })
})

it('asks again for what did not come, and for nothing else', async () => {
  const page = decoratedPage({ type: PAGE_TYPE_DIY, id: 'offline' })
  server.mockResolvedValueOnce({ error: 321000 }).mockRejectedValueOnce(new Error('no network')).mockResolvedValueOnce(answerWith({ id: 'swipergoods', data: [{ id: '1' }] }))
  await page.load()
  await page.load()
  // Only a notice was there, so the failure may take its place.
  expect(page.body).toMatchObject([{ params: { tip: 'no network', type: 'reload' } }])
  await page.loadMissed()

  const goods = vi.spyOn(goodApi, 'goodList').mockRejectedValueOnce(new Error('no network')).mockResolvedValueOnce({ error: 200705 })
  const [widget] = page.body
  await page.loadWidget(widget!)
  await page.loadMissed()
  // The try before this one got its answer, so nothing is missed any more: goods stay at two
  // questions, the page at three.
  await page.loadMissed()
  expect(page.pageInfo[widget!._comIndex_]).toMatchObject({ data: [] })
  expect(goods).toHaveBeenCalledTimes(2)
  expect(server).toHaveBeenCalledTimes(3)
})

it('merges settings one by one and replaces lists', () => {
  const widget = { params: { title: '秒杀', num: 3 }, data: [{}, {}, {}] }
  // `title` stays and `num` goes from 3 to 4, while three entries give way to one; the match also
  // compares the length of lists.
  expect(withInfo(widget, { params: { num: 4 }, data: [{ id: 1 }] })).toMatchObject({ params: { title: '秒杀', num: 4 }, data: [{ id: 1 }] })
})
