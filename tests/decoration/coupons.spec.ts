/*
 * Taps the receive button of coupons on a decorated page, first as a guest, then as a member. The
 * member's taps run through success, a coupon already received, one that is used up, and one that
 * leads to its own page.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../mall'

const COUPONS = '/pagesCustom/index/index?pageId=41'
function receive(page: Page, coupon: string) {
  // The same coupon text may stand in several articles, so the first one is used.
  return page.getByRole('article').filter({ hasText: coupon }).first().getByRole('button', { name: '立即领取' }).click()
}

test('a guest is asked to log in before receiving a coupon', async ({ page }) => {
  await page.goto(COUPONS)
  await receive(page, '满￥199可用')
  await expect(page.getByRole('dialog', { name: '登录' })).toBeVisible()
  await expect(page.getByText('领取成功')).toBeHidden()
})

test('a member receives a free coupon within the shop\'s limits, and buys the others on their page', async ({ page, mall }) => {
  await mall.login()
  await page.goto(COUPONS)
  await receive(page, '满￥199可用')
  await expect(page.getByText('领取成功')).toBeVisible()
  // Waits for the success message to go, so that it can't be mixed up with the answer to the next
  // tap.
  await expect(page.getByText('领取成功')).toBeHidden()
  await receive(page, '满￥199可用')
  await expect(page.getByText('您已领取过该优惠券')).toBeVisible()
  await receive(page, '满￥99可用')
  await expect(page.getByText('优惠券已被领完')).toBeVisible()
  await receive(page, '满￥300可用')
  await expect(page).toHaveURL(/coupon\/detail\/index\?id=6/)
})
