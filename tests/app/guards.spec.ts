/*
 * Checks where navigation ends when a shop setting, the member's state or the network stands in
 * its way. Each test first prepares the mall's answers and the login, then opens a page directly
 * or follows a link inside the app. The outcome is read from the address, the title of the
 * uncovered page, and the alert or dialog.
 */
import type * as WriteOff from '@/store/writeOff'
import { APP_PERM_CODE } from '@/api/http/resultCodes'
import { settingApi } from '@/api/settingApi'
import { expect, test } from '../mall'
import { follow } from '../navigation'

/**
 * Pages underneath stay in the document, so only the heading of the uncovered one tells where the
 * buyer is.
 */
const title = '.page:not(.covered) h1'

test('a link to something that the shop has switched off stays where it is', async ({ page, mall }) => {
  await mall.settings({ plugins: { giftCard: false } })
  await page.goto('/pages/index/index')
  await follow(page, 'auto', '/pagesGiftCard/convert/index?from=home')
  await expect(page.getByRole('alert')).toHaveText('暂无权限')
  await expect(page).toHaveURL(/pages\/index\/index/)
  // The same kind of navigation opens a page that isn't switched off, so the refusal above
  // concerns the gift cards alone.
  await follow(page, 'auto', '/pagesQuickBuy/index')
  await expect(page.locator(title)).toHaveText('快速购买')
})

test('a member without a phone binds one before the checkout, also on a link that leads straight there', async ({ page, mall }) => {
  await mall.settings({ registry_settings: { register_form: { status: '0' }, register_group: { status: 0 } } })
  // Set before the first goto, as the checkout is the entry page here and the guard already acts
  // on it.
  await mall.login({ mobile: '' })
  await page.goto('/pagesOrder/create')
  await expect(page).toHaveURL(/bindTel\/mobile/)
})

test('a shop that forces the login leaves pages alone that have their own way to it', async ({ page, mall }) => {
  const question = page.getByRole('dialog', { name: '登录' })
  await mall.settings({ registry_settings: { coerce_auth: 1, coerce_auth_channel: { uniapp: '1' } } })
  await page.goto('/pages/index/index')
  await expect(question).toBeVisible()
  await follow(page, 'push', '/pagesVerify/apply/index')
  await expect(page.locator(title)).toHaveText('成为核销员')
  // Nobody has answered the question; moving to a page with its own login is enough to close it.
  await expect(question).toBeHidden()
})

test('staff see an order only with the code that they have looked up', async ({ page, mall }) => {
  await mall.login()
  await page.goto('/pages/index/index')
  await page.evaluate(async () => {
    // Imported inside the browser by the address the app itself uses: a module is evaluated once
    // per address, so this is the app's own store and not a second one. The file's own import is
    // of the type only.
    const { useWriteOffStore } = await import(new URL('/src/store/writeOff.ts', location.origin).href) as typeof WriteOff
    // `info` is keyed by code, so 'known' has an entry and 'other' has none; the second link
    // therefore ends at the centre instead of the order.
    useWriteOffStore().info = { known: { id: '1' } }
  })
  await follow(page, 'auto', '/pagesWriteOff/order/detail?qrcode=known')
  await expect(page.locator(title)).toHaveText('验证结果')
  await follow(page, 'auto', '/pagesWriteOff/order/detail?qrcode=other')
  await expect(page.locator(title)).toHaveText('核销中心')
})

test('a shop that verifies nothing leads from the pages of its staff to the member centre', async ({ page, mall }) => {
  // The refusal must be in place before the page opens, because its guard asks for this setting on
  // the way in.
  await mall.refuse(settingApi.getVerifySetting, APP_PERM_CODE, '')
  await mall.login()
  await page.goto('/pagesWriteOff/goods/index')
  await expect(page.getByRole('alert')).toHaveText('系统尚未启用核销功能')
  await expect(page).toHaveURL(/pagesMember\/index/)
})

test('a tap says so when the network went before the rest of the app was there', async ({ page, context }) => {
  await page.goto('/pages/index/index')
  const cart = page.getByRole('button', { name: '购物车' })
  // The home page has to stand before the network goes; then only what the tap still has to load
  // can fail.
  await cart.waitFor()
  await context.setOffline(true)
  await cart.click()
  await expect(page.getByRole('alert')).toHaveText(/网络连接失败/)
  await context.setOffline(false)
  // The failed load must not be remembered: the same button works once the network is back.
  await cart.click()
  await expect(page).toHaveURL(/pagesCart/)
})
