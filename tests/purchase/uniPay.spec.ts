/*
 * Pays at the counter without an order page: a member types the amount and lowers it with a coupon
 * or credits, a guest pays a price fixed by the scanned code, and a code that can't be read leads
 * to the home page.
 */
import { expect, test } from '../mall'

test('a member pays an amount at the counter, a part of it with credits', async ({ page, mall }) => {
  await mall.login({ order_num: 3, balance: 500, credit: 1280 })
  await mall.coupons(3)
  await page.goto('/pagesUniPay/index?code=free')
  const due = page.getByText('待支付')
  const pay = page.getByRole('button', { name: '确认付款' })
  await expect(pay).toBeDisabled()
  await page.getByLabel('消费金额').fill('150')
  // Moves the focus away from the amount, which ends the typing.
  await page.getByLabel('备注').tap()
  await expect(due).toHaveText('待支付：￥127.50')

  await page.getByRole('button', { name: /^优惠券/ }).tap()
  // The coupon was already in use, 22.50 off 150, so this tap takes it away and the full amount is
  // back.
  await page.getByRole('checkbox', { name: '水果生鲜折扣券' }).tap()
  await expect(due).toHaveText('待支付：￥150.00')
  await page.getByRole('checkbox', { name: /积分可抵扣/ }).tap()
  // The 1280 credits count for 12.80, and 150 - 12.80 leaves 137.20.
  await expect(due).toHaveText('待支付：￥137.20')

  await page.getByRole('radio', { name: '余额支付' }).tap()
  await pay.tap()
  await expect(page).toHaveURL(/\/pagesOrder\/paySuccess\?id=\d+$/)
})

test('a guest pays a fixed price, also after a second thought', async ({ page }) => {
  // Encoded twice, so that the scene is still encoded once after the query is read.
  await page.goto(`/pagesUniPay/index?scene=${encodeURIComponent(encodeURIComponent('tea:12:0'))}`)
  await expect(page.getByLabel('消费金额')).toBeDisabled()
  await expect(page.getByText('待支付')).toHaveText('待支付：￥30.00')
  await page.getByRole('radio', { name: '支付宝支付' }).tap()
  for (const answer of ['返回商家', '确认付款']) {
    await page.getByRole('button', { name: '立即支付' }).tap()
    await page.getByRole('button', { name: answer }).tap()
  }
  await expect(page).toHaveURL('/pages/index/index')
})

test('a broken code leads home', async ({ page }) => {
  // %25zz is read as %zz, which is no valid escape and can't be decoded again.
  await page.goto('/pagesUniPay/index?scene=%25zz')
  await expect(page.getByText('操作失败，二维码失效')).toBeVisible()
  await page.getByRole('button', { name: '去首页逛逛' }).tap()
  await expect(page).toHaveURL('/pages/index/index')
})
