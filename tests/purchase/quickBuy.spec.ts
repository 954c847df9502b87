/*
 * Shops on the quick-buy page, where goods are listed by category and go into the cart without
 * leaving it. The first test logs in from the page itself, changes numbers faster than the server
 * answers, and checks that cart and page agree after coming back from the order. The second
 * switches categories by tap and by pull.
 */
import { goodApi } from '@/api/goodApi'
import { expect, test } from '../mall'

test('a guest logs in to see the page, fills its cart in a hurry and orders', async ({ page, mall }) => {
  // The scene packs two parameters into one, so its & has to be encoded or it would split the
  // query. Its id 7 comes back as quick_id=7 at the checkout.
  await page.goto(`/pagesQuickBuy/index?scene=${encodeURIComponent('inviter_id=5&id=7')}`)
  const { mobile } = await mall.login()
  await page.getByRole('button', { name: '登录' }).tap()
  await page.getByRole('button', { name: '立即登录' }).tap()
  await page.getByRole('textbox', { name: '手机号' }).fill(String(mobile))
  await page.getByRole('textbox', { name: '密码' }).fill('123456')
  await page.getByRole('checkbox').check()
  await page.getByRole('button', { name: '登录', exact: true }).tap()

  const seen = page.locator('.page:not(.covered)')
  const tea = seen.getByRole('article').filter({ hasText: '桐木关正山小种' })
  await tea.getByRole('button', { name: '加入购物车' }).tap()
  const more = tea.getByRole('button', { name: '增加' })
  await mall.delay(goodApi.changeCartNum, 1000)
  for (const total of ['2', '3', '4', '5']) {
    await more.tap()
    // The answer takes 1000 ms, so a number that shows within 900 ms can't have waited for it.
    await expect(tea.getByRole('textbox')).toHaveValue(total, { timeout: 900 })
  }

  await seen.getByRole('button', { name: '已选商品' }).tap()
  const sheet = page.getByRole('dialog', { name: '已选商品' })
  await sheet.getByRole('button', { name: '减少' }).tap()
  await seen.getByRole('button', { name: '去结算' }).tap()
  await expect(page).toHaveURL(/pagesOrder\/create\?is_cart=1&quick_id=7/)

  await page.goBack()
  // One was taken from the 5 just before leaving, and the 4 has to last through the checkout and
  // back.
  await expect(tea.getByRole('textbox')).toHaveValue('4')
  await seen.getByRole('button', { name: '已选商品' }).tap()
  await sheet.getByRole('button', { name: '清空购物车' }).tap()
  await expect(sheet).toBeHidden()
  await expect(tea.getByRole('button', { name: '加入购物车' })).toBeVisible()
})

test('goods stay with their category, and a pull at their end goes on to the next', async ({ page, mall }) => {
  await mall.delay(goodApi.goodList, 500)
  await page.goto('/pagesQuickBuy/index?id=5')
  await page.getByRole('button', { name: '休闲零食' }).tap()
  const goods = page.getByRole('article')
  await expect(goods).toContainText(['每日坚果', '迁西板栗仁', '海盐焦糖爆米花'])
  // The first category's list may still be under way at the tap, and none of it may end up among
  // these three.
  await expect(goods).toHaveCount(3)

  // Scrolls to the end, as 1e6 is cut to the greatest offset, then moves a finger up by 200
  // pixels, from 500 to 300. At `touchend` no finger is left in `touches`, so the last position
  // stands in `changedTouches`.
  async function pull() {
    const last = goods.last()
    await last.evaluate(element => element.closest('.scroller')!.scrollTo(0, 1e6))
    const at = (clientY: number) => [{ identifier: 0, clientX: 200, clientY }]
    await last.dispatchEvent('touchstart', { touches: at(500), changedTouches: at(500) })
    await last.dispatchEvent('touchend', { touches: [], changedTouches: at(300) })
  }
  await pull()
  await expect(goods.first()).toContainText('手工黄油曲奇')
  await pull()
  await expect(goods.first()).toContainText('智利车厘子')
  await expect(page.getByRole('button', { name: '时令水果' })).toHaveAttribute('aria-current', 'true')
})
