/*
 * Buys tea once straight from its page and once from the cart, and follows the number on the order
 * page into the order that is placed. The helpers look only into the page that no other covers,
 * and find their elements anew at each use, so they hold across navigation.
 */
import type { Page } from '@playwright/test'
import { orderApi } from '@/api/orderApi'
import { expect, test } from '../mall'

const TEA = 102
const TEA_PRICE = 118

const seen = (page: Page) => page.locator('.page:not(.covered)')
const total = (page: Page) => seen(page).getByRole('textbox', { name: '数量' })
const button = (page: Page, name: string) => seen(page).getByRole('button', { name })
const row = (page: Page, title: string) => seen(page).locator('dl > div', { hasText: title }).locator('dd')

test('from a goods to its order: a new number shows at once, and its price follows', async ({ page, mall }) => {
  await mall.login()
  await page.goto(`/pagesGoods/detail/index?goods_id=${TEA}`)
  await button(page, '立即购买').tap()
  await expect(row(page, '商品小计')).toHaveText('￥118.00')

  // With 400 ms before each answer, the taps run ahead of the confirmation, and a number that
  // waited for it would come too late.
  await mall.delay(orderApi.confirmOrder, 400)
  for (let taps = 2; taps <= 5; taps++) {
    await button(page, '增加').tap()
    // `inputValue` reads once, where `toHaveValue` would go on trying and let a late number pass.
    expect(await total(page).inputValue()).toBe(String(taps))
  }
  await expect(button(page, '立即支付')).toBeDisabled()
  // 5 × 118 makes ￥590.00, and paying stays disabled until that price is there.
  await expect(row(page, '商品小计')).toHaveText(`￥${5 * TEA_PRICE}.00`)
  await expect(button(page, '立即支付')).toBeEnabled()
  await expect(total(page)).toHaveValue('5')

  // What the shop refuses is taken back, also from the order.
  await mall.refuse(orderApi.confirmOrder, 1, '本店今日限量')
  await button(page, '减少').tap()
  await expect(page.getByText('本店今日限量')).toBeVisible()
  // The refused 4 goes back to 5, and 5 is also what the order sends.
  await expect(total(page)).toHaveValue('5')
  const placed = page.waitForRequest(request => request.url().includes(orderApi.createOrder.endpoint.api))
  await button(page, '立即支付').tap()
  expect(new URLSearchParams((await placed).postData() ?? '').get('goods_info[0][total]')).toBe('5')
})

test('a cart is ordered in the numbers that the order page showed', async ({ page, mall }) => {
  await mall.login()
  await mall.cart({ goods_id: TEA, total: 2 })
  await page.goto('/pagesOrder/create?is_cart=1&type=0')
  await total(page).fill('3')
  await total(page).blur()
  await expect(row(page, '商品小计')).toHaveText(`￥${3 * TEA_PRICE}.00`)
  // Read before paying, to be held against the price in the answer to the order.
  const shown = await seen(page).getByText('合计：').textContent()
  const placed = page.waitForResponse(response => response.url().includes(orderApi.createOrder.endpoint.api))
  await button(page, '立即支付').tap()
  const { order } = await (await placed).json()
  expect(shown).toContain(`￥${order.pay_price}`)
})
