/*
 * Buys the same paid coupon three times through one helper: from the balance, from a balance that
 * is too low, and by WeChat.
 */
import { expect, test } from '../mall'

test('a paid coupon is bought from the balance, or by another app when that is too low', async ({ page, mall }) => {
  await mall.login({ balance: '12.00' })
  await page.goto('/pagesGoods/detail/index?goods_id=502')

  const promotions = page.getByRole('button', { name: '满199减20' })
  const coupon = page.getByRole('listitem').filter({ hasText: '百元超值券' })
  async function buy(method: string) {
    await promotions.click()
    await coupon.getByRole('button').click()
    await page.getByRole('button', { name: '确定' }).click()
    await page.getByRole('dialog', { name: '选择支付方式' }).getByRole('button', { name: method }).click()
  }

  await buy('当前余额：￥12.00')
  // The first coupon took 9.90: 12.00 - 9.90 leaves 2.10, too little for a second.
  await buy('当前余额：￥2.10')
  await expect(page.getByRole('alertdialog', { name: '对不起，您的余额不足请立即进行充值' })).toBeVisible()
  await page.getByRole('button', { name: '取消支付' }).click()

  await buy('微信支付')
  await page.getByRole('button', { name: '确认付款' }).click()
  await promotions.click()
  // The balance paid for one and WeChat for the other; the cancelled attempt adds none.
  await expect(coupon).toContainText('2张可用')
})
