/*
 * Tests the home page and its tabs on designs made up here instead of the demo mall's. The `pages`
 * fixture holds them by id and answers each design request from the object as it is at that
 * moment, so a test that changes an entry changes what the app is told next. `designsAsked`
 * records later requests, and an empty record shows that a page came back from what the app had
 * kept.
 */
import type { Page } from '@playwright/test'
import type { SentWidget } from '@/api/records/decoration'
import { decorateApi } from '@/api/decorateApi'
import { goodApi } from '@/api/goodApi'
import { test as base, expect } from '../mall'

const heading = (title: string): SentWidget => ({ id: 'title', params: { title } })
const tabs = [
  { title: '推荐', linkurl: '/pages/index/index' },
  { title: '鲜果', linkurl: '/pagesCustom/index/index?pageId=1' },
  { title: '茶事', linkurl: '/pagesCustom/index/index?pageId=12' },
]

/** The pages of a small shop by their ids; the home page has none. Two of them are its tabs. */
const test = base.extend<{ pages: Record<string, SentWidget[]> }>({
  pages: [async ({ mall }, use) => {
    const pages = { '': [{ id: 'topmenu', data: tabs }, heading('四季好味')], '1': [heading('今晨采摘')], '12': [heading('围炉煮茶')] }
    // A request without an id falls to '', the home page. An id that is no key of the object would
    // give no content at all: the `!` only quiets the type check.
    await mall.answer(decorateApi.decorateNewIndex, (_, params) => {
      const id = params.get('id') ?? ''
      return { error: 0, page: { id, common: {}, content: (pages as Record<string, SentWidget[]>)[id]! } }
    })
    // The tests get the very object that the answers read. `auto` puts the answers in place even
    // for a test that doesn't name `pages`.
    await use(pages)
  }, { auto: true }],
})

const tab = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const shown = (page: Page, title: string) => expect(page.getByText(title)).toBeVisible()

/** The designs of pages that the app asks for from now on. */
function designsAsked(page: Page) {
  const asked: string[] = []
  page.on('request', request => {
    if (request.url().includes('/api/decorate/')) asked.push(request.url())
  })
  return asked
}

test('of two tabs tapped quickly the last one stays, and both are kept', async ({ page }) => {
  const slow = ({ searchParams }: URL) => searchParams.get('id') === '1'
  await page.route(slow, route => setTimeout(() => route.fallback(), 800))
  await page.goto('/')
  const late = page.waitForResponse(response => slow(new URL(response.url())))
  await tab(page, '鲜果').tap()
  await tab(page, '茶事').tap()
  await shown(page, '围炉煮茶')
  await late
  await shown(page, '围炉煮茶')

  const asked = designsAsked(page)
  await tab(page, '鲜果').tap()
  await shown(page, '今晨采摘')
  await tab(page, '推荐').tap()
  await shown(page, '四季好味')
  expect(asked).toEqual([])
})

test('a link names a tab by its whole id, and a share the tab that is seen', async ({ page, mall }) => {
  await mall.login()
  await page.addInitScript(() => {
    // Stands in for the share sheet: the shared link lands in the title, where `toHaveTitle` can
    // read it.
    navigator.share = async shared => void (document.title = shared!.url!)
  })
  await page.goto('/pages/index/index?pageId=12')
  // Ids 1 and 12 begin alike: a comparison by prefix could open 鲜果 here.
  await shown(page, '围炉煮茶')
  await page.getByRole('button', { name: '更多入口' }).tap()
  await page.getByRole('button', { name: '分享' }).tap()
  await expect(page).toHaveTitle(/pageId=12/)

  await tab(page, '推荐').tap()
  await shown(page, '四季好味')
  await page.getByRole('button', { name: '分享' }).tap()
  // The lookahead fails on any pageId after the question mark: the home tab has none to share.
  await expect(page).toHaveTitle(/pages\/index\/index\?(?!.*pageId)/)
})

test('a covered page comes back without a question or a jump', async ({ page, pages }) => {
  pages['1'] = Array.from({ length: 40 }, (_, row) => ({ id: 'title', params: { title: `第 ${row} 样`, showmore: '1', subTitle: `看第 ${row} 样`, linkurl: '/pagesGoods/detail/index' } }))
  await page.goto('/pagesCustom/index/index?pageId=1')
  const row = page.getByText('看第 30 样')
  // Scrolls 300 pixels a round until row 30 is in view; a round that fails within its 500 ms is
  // repeated by `toPass`.
  await expect(async () => {
    await page.getByRole('main').evaluate(main => main.scrollBy(0, 300))
    await expect(row).toBeInViewport({ timeout: 500 })
  }).toPass()
  const place = await row.boundingBox()
  const goodsPage = page.waitForRequest(/decorate\/index\/page\?type=11/)
  await row.tap()
  // The goods page has asked for its own design by now. Without this wait the request could fall
  // into the record begun below.
  await goodsPage

  const asked = designsAsked(page)
  await page.goBack()
  await expect(row).toBeInViewport()
  expect(await row.boundingBox()).toEqual(place)
  expect(asked).toEqual([])
})

test('the bottom menu tells what lies in the cart, and leads from page to page', async ({ page, mall }) => {
  await mall.answer(goodApi.getCartNum, { error: 0, count: '3' })
  await mall.login()
  await page.goto('/')
  const menu = page.getByRole('navigation')
  await expect(menu.getByRole('button', { name: '购物车' })).toContainText('3')
  await expect(menu.getByRole('button', { name: '首页' })).toHaveAttribute('aria-current', 'page')
  await menu.getByRole('button', { name: '我的' }).tap()
  await expect(page).toHaveURL(/pagesMember\/index/)
  await expect(page.locator('.page')).toHaveCount(1)
})

test('pulled down, the page shows what the shop has changed', async ({ page, pages }) => {
  await page.goto('/')
  await shown(page, '四季好味')
  pages[''] = [heading('春日上新')]
  await page.reload()
  // The reload still shows the old title although the entry has changed, so the pull is what
  // brings the new one.
  await shown(page, '四季好味')

  const finger = await page.context().newCDPSession(page)
  // The finger lands at y 200 and moves down to 400; the end carries no touch points, as none is
  // left.
  for (const y of [200, 240, 300, 400])
    await finger.send('Input.dispatchTouchEvent', { type: y === 200 ? 'touchStart' : 'touchMove', touchPoints: [{ x: 180, y }] })
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  await shown(page, '春日上新')
})
