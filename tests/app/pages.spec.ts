/*
 * Tests the stack of pages that the app keeps in step with the browser's history. Links are
 * followed with push, auto or replaceAll, and the number of `.page` elements tells how many pages
 * are alive, while the title and address tell which one is on top. Later tests cover entry links,
 * an expired session, a lost network and a mall that gives no proper answer. Requests that matter
 * are awaited from before the step that sets them off.
 */
import { loginApi } from '@/api/loginApi'
import { memberApi } from '@/api/memberApi'
import { settingApi } from '@/api/settingApi'
import { expect, test } from '../mall'
import { follow } from '../navigation'

/**
 * Covered pages keep their headings in the document and have to be left out.
 */
const title = '.page:not(.covered) h1'

test('pages below the top one stay alive, also over a reload', async ({ page }) => {
  await page.goto('/pages/index/index')
  await follow(page, 'push', '/pagesGoods/goodList/index')
  await follow(page, 'push', '/pagesOrder/alipay')
  // Home, goods list and payment page are all still in the document.
  await expect(page.locator('.page')).toHaveCount(3)

  // Pages underneath keep their back buttons as well; the last one belongs to the page on top.
  await page.getByRole('button', { name: '返回' }).last().click()
  await expect(page.locator(title)).toHaveText('商品列表')
  await expect(page.locator('.page')).toHaveCount(2)

  await page.reload()
  await expect(page.locator(title)).toHaveText('商品列表')
  // Without last() the click needs exactly one match, so after the reload a single back button may
  // exist.
  await page.getByRole('button', { name: '返回' }).click()
  await expect(page).toHaveURL(/pages\/index\/index/)
})

test('a new beginning leaves one page, and nothing to go back to', async ({ page }) => {
  await page.goto('/pages/index/index')
  await follow(page, 'push', '/pagesGoods/goodList/index')
  await follow(page, 'push', '/pagesGoods/search/index?keywords=茶')
  // Also with the page that is on top already.
  await follow(page, 'replaceAll', '/pagesGoods/search/index?keywords=茶')
  await expect(page.locator('.page')).toHaveCount(1)
  await expect(page.getByRole('button', { name: '返回' })).toHaveCount(0)

  // What follows at once stands on top of it.
  await follow(page, 'push', '/pagesOrder/alipay')
  // Back from the pushed page leads to the one that began anew, with its query intact.
  await page.goBack()
  await expect(page.locator(title)).toHaveText('商品搜索')
  await expect(page).toHaveURL(/keywords/)
})

test('a new beginning succeeds also after the buyer has moved around in a web page', async ({ page, baseURL }) => {
  await page.goto('/pages/index/index')
  // An address outside the app's own pages opens in an iframe inside a page.
  await follow(page, 'auto', `${baseURL}/static/dist/shop/vantor_wap/shop_close.png`)
  await expect(page.frameLocator('iframe').locator('svg').first()).toBeVisible()
  // Frame 0 is the page itself, frame 1 the web page. Its pushState adds an entry to the history
  // that both share, one which the app hasn't made itself.
  await page.frames()[1]!.evaluate(() => history.pushState(null, ''))
  // The new beginning loads the whole document here. The wait is set up first, or the event could
  // pass unnoticed, and the next push has to come after it.
  const restart = page.waitForEvent('load')
  await follow(page, 'replaceAll', '/pagesGoods/goodList/index')
  await restart
  await follow(page, 'push', '/pagesGoods/search/index')
  await expect(page.locator(title)).toHaveText('商品搜索')
  // The goods list that began anew, and the search on top of it.
  await expect(page.locator('.page')).toHaveCount(2)
})

test('who is no longer logged in gets back past a page for members', async ({ page, mall }) => {
  await mall.login()
  await page.goto('/pages/index/index')
  await follow(page, 'push', '/pagesMember/address/list')
  await follow(page, 'push', '/pagesGoods/search/index')
  // Overwrites the stored session, so that after the reload the mall no longer knows the member.
  await page.evaluate(() => localStorage.setItem('session-id', 'over'))
  // Holds the address list back for 1.5 seconds, which leaves time to decline the login before its
  // answer arrives.
  await mall.delay(memberApi.getAddressList, 1500)
  await page.reload()
  await expect(page.locator(title)).toHaveText('商品搜索')
  const asked = page.waitForRequest(/member\/address\/index/)
  await page.goBack()
  await asked
  const question = page.getByRole('dialog', { name: '登录' })
  await expect(question).toBeVisible()
  // The first step back only closes the question; the address page stays, and a further one leaves
  // it.
  await page.goBack()
  await expect(question).toBeHidden()
  // The answer comes after "no", and doesn't ask again.
  await expect(page.getByText('加载失败')).toBeVisible()
  await expect(question).toBeHidden()
  await page.goBack()
  await expect(page).toHaveURL(/pages\/index\/index/)
})

test('a double tap opens one page, the same page with another query takes its place', async ({ page }) => {
  await page.goto('/pages/index/index')
  // Both calls start without waiting for each other, as in a double tap. With home below, the
  // count of 2 further down proves that neither the second call nor the changed query added a
  // page.
  await Promise.all([follow(page, 'auto', '/pagesGoods/goodList/index'), follow(page, 'auto', '/pagesGoods/goodList/index')])
  await follow(page, 'auto', '/pagesGoods/goodList/index?keywords=茶')
  await expect(page.locator('.page')).toHaveCount(2)
  await expect(page).toHaveURL(/keywords/)
})

test('a phone that is offline gets a page that says so and goes on where it stopped', async ({ page, context }) => {
  // The app fetches its offline page ahead of need. The wait begins before goto, since the
  // response may come while the home page is still loading.
  const prepared = page.waitForResponse(/pagesNotNetwork/)
  await page.goto('/pages/index/index')
  await follow(page, 'push', '/pagesGoods/goodList/index')
  await page.goBack()
  const offlinePage = (await prepared).url()
  // The file asks for others before it is whole.
  await page.evaluate(url => import(url), offlinePage)
  await context.setOffline(true)
  await follow(page, 'push', '/pagesGoods/goodList/index?keywords=茶')
  await expect(page.getByText('网络不给力')).toBeVisible()
  await context.setOffline(false)
  await page.getByRole('button', { name: '重新加载' }).click()
  // The interrupted push isn't repeated; the buyer stands on the home page again.
  await expect(page).toHaveURL(/pages\/index\/index/)
})

test('without an answer from the mall the page opens and says what is wrong', async ({ page, mall }) => {
  await mall.garble(settingApi.getSysSetting)
  await mall.silence(loginApi.checkLogin)
  await page.goto('/pagesGoods/goodList/index')
  // Two calls fail at once, one with a garbled answer and one with none, so either message may be
  // the one on show.
  await expect(page.getByRole('alert')).toHaveText(/网络连接失败|系统设置错误/)
  await expect(page.locator(title)).toHaveText('商品列表')
})

test('a closed mall leads every page to the closed door', async ({ page, mall }) => {
  await mall.settings({ basic: { mall_status: '0' } })
  await page.goto('/pagesGoods/goodList/index')
  await expect(page.getByText('店铺已打烊')).toBeVisible()
})

test('an address that is none says so', async ({ page }) => {
  await page.goto('/pagesNowhere/index')
  await page.getByRole('link', { name: '回到首页' }).click()
  await expect(page).toHaveURL(/pages\/index\/index/)
})

test('an entry link keeps its query', async ({ page }) => {
  await page.goto('/pagesGoods/search/index?keywords=茶&type=1')
  await expect(page.locator(title)).toHaveText('商品搜索')
  // Compares the decoded parameters, so it doesn't matter how the address bar encodes 茶.
  await expect(page).toHaveURL(url => url.searchParams.get('keywords') === '茶' && url.searchParams.get('type') === '1')
})
