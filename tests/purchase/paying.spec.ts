/*
 * Tries the ways to pay for an order, and the ways out of paying. Before each test a member with a
 * balance places an order and is left at the choice of payment, so a test begins by choosing or
 * closing there. Paying ends on the success page, and giving up ends in the list of orders.
 */
import type { Page } from '@playwright/test'
import { Buffer } from 'node:buffer'
import { orderApi } from '@/api/orderApi'
import { expect, test } from '../mall'

const seen = (page: Page) => page.locator('.page:not(.covered)')
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const ways = (page: Page) => page.getByRole('dialog', { name: '选择支付方式' })
const answer = (page: Page, name: string) => page.getByRole('alertdialog').getByRole('button', { name }).tap()

test.beforeEach(async ({ page, mall }) => {
  await mall.login({ order_num: 3, balance: 500 })
  await page.goto('/pagesOrder/create?goods_id=102&option_id=0&total=1&type=0')
  await button(page, '立即支付').tap()
  await expect(ways(page)).toContainText('当前余额：￥490.00')
})

test('an order is paid from the balance, once there is enough in it', async ({ page, mall }) => {
  const balance = ways(page).getByRole('button', { name: /^余额支付/ })
  // Two dialogs follow the tap: 确定 agrees to pay, and 取消支付 closes what the refusal brings. Both
  // have to be answered before the balance can be chosen again.
  await mall.refuse(orderApi.pay, 211258, '余额不足')
  await balance.tap()
  await answer(page, '确定')
  await answer(page, '取消支付')
  // From here the refusal no longer holds, and the same steps lead to the success page.
  await mall.answer(orderApi.pay, () => {})
  await balance.tap()
  await answer(page, '确定')
  await expect(page).toHaveURL(/\/pagesOrder\/paySuccess\?id=\d+/)
  await button(page, '查看订单').tap()
  await expect(seen(page)).toContainText('待发货')
})

test('who comes back from the other app without paying chooses again', async ({ page }) => {
  await ways(page).getByRole('button', { name: '微信支付' }).tap()
  await button(page, '返回商家').tap()
  await expect(page.getByText('取消支付')).toBeVisible()
  // The choice is still open after the return, so the same order can be paid in another way.
  await ways(page).getByRole('button', { name: '支付宝支付' }).tap()
  await button(page, '确认付款').tap()
  await expect(page).toHaveURL(/\/pagesOrder\/paySuccess\?id=\d+/)
})

test('a transfer is shown to the shop by its proof, and can be looked at later', async ({ page }) => {
  await ways(page).getByRole('button', { name: '对公转账' }).tap()
  await expect(seen(page)).toContainText('3301 0401 6000 9988 77')
  const chooser = page.waitForEvent('filechooser')
  await button(page, '添加图片').tap()
  // The file is made in memory, five bytes under the type of a PNG, so the test needs none on
  // disk.
  await (await chooser).setFiles({ name: 'proof.png', mimeType: 'image/png', buffer: Buffer.from('proof') })
  await page.getByLabel('备注').fill('林小满转账')
  await button(page, '立即提交').tap()
  await expect(page).toHaveURL(/\/pagesOrder\/paySuccess\?id=\d+/)
  await button(page, '查看订单').tap()
  await button(page, '付款信息').tap()
  await expect(page.getByLabel('备注')).toHaveValue('林小满转账')
  // The proof can be read again but no longer changed.
  await expect(page.getByLabel('备注')).toBeDisabled()
  await expect(seen(page).getByRole('img', { name: '图片1' })).toBeVisible()
})

test('who gives up finds the order among the others, and can pay it there', async ({ page }) => {
  await button(page, '关闭').tap()
  // The first answer keeps the choice open, which is why it can be closed a second time. Only the
  // second answer leaves for the list.
  await answer(page, '我再想想')
  await button(page, '关闭').tap()
  await answer(page, '去意已决')
  await expect(page).toHaveURL('/pagesOrder/list?status=all')
  await seen(page).getByRole('article').first().getByRole('button', { name: '去支付' }).tap()
  await expect(ways(page)).toBeVisible()
})
