/*
 * Covers goods blocks on decorated pages: the countdown that turns from start to end, and the buy
 * button's answers to a guest.
 */
import { expect, test } from '../mall'

test('an announced activity starts before the buyer\'s eyes', async ({ page }) => {
  // Must come before goto, so that the page's timers run on the controlled clock.
  await page.clock.install()
  await page.goto('/pagesCustom/index/index?pageId=33')
  const preview = page.getByRole('region', { name: '明日预告' })
  await expect(preview).toContainText('距活动开始 0天')
  // Three hours and one second carry the clock past the start without real waiting.
  await page.clock.fastForward('03:00:01')
  await expect(preview).toContainText('距活动结束 0天')
  await preview.getByRole('button', { name: '丝绒哑光口红' }).click()
  await expect(page).toHaveURL(/goods_id=601/)
})

test('the buy button says why a goods can\'t be had', async ({ page }) => {
  await page.goto('/pagesCustom/index/index?pageId=31')
  const buy = (title: string) => page.getByRole('article').filter({ hasText: title }).first().getByRole('button', { name: '购买' }).click()
  // The missing permission is told even to a guest; the other goods asks for the login.
  await buy('私教体验课')
  await expect(page.getByText('暂无购买权限')).toBeVisible()
  await buy('老北京手工糖葫芦')
  await expect(page.getByRole('dialog', { name: '登录' })).toBeVisible()
})
