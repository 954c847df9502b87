/*
 * Follows the sum of an order while coupons, credits, the balance and a gift card are taken on and
 * off. Each step checks the total as a fixed amount, so the steps build on each other and can't be
 * reordered without new numbers.
 */
import { expect, test } from '../mall'

test('a coupon, credits, the balance and a gift card pay a part of the order, as the buyer likes', async ({ page, mall }) => {
  await mall.login({ order_num: 3, balance: 500, credit: 1280 })
  await mall.coupons(1, 3)
  await page.goto('/pagesOrder/create?goods_id=102&option_id=0&total=2&type=0')
  const total = page.getByText('合计')
  const sheet = page.getByRole('dialog')
  // The goods cost 236. Credits of 12.80 and 10 from the balance count from the start, and the
  // best coupon takes 35.40 more, which leaves 177.80.
  await expect(total).toHaveText('合计：￥177.80')

  const coupon = page.getByRole('button', { name: /^优惠券/ })
  await expect(coupon).toContainText('已选最大优惠')
  await coupon.tap()
  await sheet.getByRole('checkbox', { name: '新客立减券' }).tap()
  // This coupon takes 20 instead of 35.40: 236 - 22.80 - 20 = 193.20.
  await expect(total).toHaveText('合计：￥193.20')
  await sheet.getByRole('checkbox', { name: '不使用' }).tap()
  await sheet.getByText('关闭', { exact: true }).tap()
  await expect(coupon).toContainText('不使用优惠券')

  // Both are on already, so these taps turn them off. With no coupon either, the full 236 is due.
  await page.getByRole('checkbox', { name: '1280积分可抵扣 ￥12.80' }).tap()
  await page.getByRole('checkbox', { name: '余额可抵扣 ￥10.00' }).tap()
  await expect(total).toHaveText('合计：￥236.00')

  const card = page.getByRole('button', { name: /^礼品卡/ })
  await card.tap()
  await sheet.getByRole('checkbox', { name: '家宴礼品卡' }).tap()
  await expect(card).toContainText('-￥100.00')
  await expect(total).toHaveText('合计：￥136.00')
  // A second tap on the chosen card takes it off again, and its 100 come back.
  await card.tap()
  await sheet.getByRole('checkbox', { name: '家宴礼品卡' }).tap()
  await expect(total).toHaveText('合计：￥236.00')
})

test('merchants have coupons beside those of their mall', async ({ page, mall }) => {
  await mall.shop({ kind: 'merchants' })
  // Without balance or credits, only the coupons can change the sums.
  await mall.login({ order_num: 3, balance: 0, credit: 0 })
  await mall.coupons(1, 2)
  await page.goto('/pagesOrder/create?goods_id=302&option_id=0&total=3&type=0')
  const coupon = page.getByRole('button', { name: /^优惠券/ })
  await expect(coupon).toContainText('-￥9.90')
  await expect(page.getByRole('button', { name: /^平台优惠券/ })).toContainText('-￥20.00')
  await expect(page.getByText('小计：')).toContainText('￥199.80')

  await coupon.tap()
  await page.getByRole('dialog').getByRole('checkbox', { name: '不使用' }).tap()
  await expect(page.getByText('小计：')).toContainText('￥209.70')
  // The goods cost 209.70. The merchant's 9.90 is given up, while the 20 of the mall still counts,
  // so 189.70 remains.
  await expect(page.getByText('合计')).toHaveText('合计：￥189.70')
})
