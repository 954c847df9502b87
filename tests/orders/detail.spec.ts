/*
 * Checks the page of a single order: picking it up with a code, returning or receiving a parcel,
 * and opening it from a scene. The first two tests and the start of the third reach the order
 * through the list by the name of its goods, with `open`. Lookups are mostly limited to the page
 * on top, while dialogs and short messages are sought in the whole document.
 */
import type { Page } from '@playwright/test'
import { orderApi } from '@/api/orderApi'
import { expect, test } from '../mall'

/** The page on top; those beneath it stay alive. */
const seen = (page: Page) => page.locator('.page:not(.covered)')
const button = (page: Page, name: string) => seen(page).getByRole('button', { name, exact: true })
const agree = (page: Page) => page.getByRole('alertdialog').getByRole('button', { name: '确定' }).tap()

async function open(page: Page, goods: string) {
  await page.goto('/pagesOrder/list')
  await seen(page).getByRole('article', { name: /^订单/ }).filter({ hasText: goods }).getByRole('button', { name: '订单详情' }).tap({ position: { x: 20, y: 20 } })
  await expect(seen(page).getByRole('heading', { name: '订单信息' })).toBeVisible()
}

test('an order is picked up with its code, which is worth nothing afterwards', async ({ page, mall }) => {
  await mall.login({ order_num: 3 })
  await open(page, '三德刀')
  await expect(seen(page)).toContainText('待自提')
  await expect(seen(page).getByRole('img', { name: '二维码' })).toBeVisible()
  // The code is read while it is still valid, because the page later shows it struck through and
  // the two are compared.
  const code = await seen(page).getByText(/^66\d+$/).textContent()

  // The download is awaited from before the tap, so a quick one is not missed.
  const picture = page.waitForEvent('download')
  await button(page, '保存到相册').tap()
  await picture
  await expect(page.getByText('保存成功')).toBeVisible()

  await button(page, '确认自提').tap()
  await agree(page)
  await expect(seen(page)).toContainText('已完成')
  await expect(seen(page).getByRole('img', { name: '已核销' })).toBeVisible()
  await expect(seen(page).locator('s')).toHaveText(code!)
  await expect(button(page, '保存到相册')).toHaveCount(0)
})

test('a parcel can be returned or received, once the mall agrees', async ({ page, context, mall }) => {
  // The test reads the clipboard back to learn the copied number, and the browser allows that only
  // with this permission.
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await mall.login({ order_num: 3 })
  await open(page, '每日坚果')
  await expect(seen(page)).toContainText('拾味大厦')

  await button(page, '复制订单编号').tap()
  await expect(page.getByText('复制成功')).toBeVisible()
  const number = await page.evaluate(() => navigator.clipboard.readText())
  await expect(seen(page)).toContainText(`订单编号：${number}`)

  const goods = seen(page).getByRole('article', { name: /每日坚果/ })
  // While the shop refuses, the tap brings only its message. The answer set afterwards takes over
  // from the refusal, and the same button then opens the form for the refund.
  await mall.refuse(orderApi.refundInfo, 1, '商家已发起退款')
  await goods.getByRole('button', { name: '申请售后' }).tap()
  await expect(page.getByText('商家已发起退款')).toBeVisible()
  await mall.answer(orderApi.refundInfo, { error: 0 })
  await goods.getByRole('button', { name: '申请售后' }).tap()
  await expect(page).toHaveURL(/refund\/start\?order_id=\d+&order_goods_id=\d+/)

  await page.goBack()
  await button(page, '确认收货').tap()
  await agree(page)
  await expect(seen(page)).toContainText('完成时间')
  await goods.getByText('每日坚果').tap()
  await expect(page).toHaveURL(/pagesGoods\/detail/)
})

test('an order opened by its code is shown to its buyer alone', async ({ page, mall }) => {
  await mall.login({ order_num: 3 })
  await open(page, '每日坚果')
  const id = new URL(page.url()).searchParams.get('order_id')
  // The lone percent sign is the point here. Encoded it is 5%25, and reading the query turns it
  // back into 5%, on which another `decodeURIComponent` throws. The order has to be shown all the
  // same.
  await page.goto(`/pagesOrder/detail?scene=${encodeURIComponent(`order_id=${id}&rate=5%`)}`)
  await expect(seen(page)).toContainText('每日坚果')

  // This id belongs to no order of the buyer, so the page shows a notice and a way home instead of
  // the goods.
  await page.goto('/pagesOrder/detail?scene=order_id%3D1')
  await expect(seen(page)).toContainText('此订单不是您的订单哦')
  await button(page, '去首页').tap()
  await expect(page).toHaveURL(/pages\/index\/index/)
})
