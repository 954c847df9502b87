/*
 * Follows the popups after a paid order: credits, a red packet, then the pickup code with its
 * picture to save and the way to the order. The answers are set before the page is opened, because
 * it may ask for them as soon as it loads.
 */
import { memberApi } from '@/api/memberApi'
import { orderApi } from '@/api/orderApi'
import { expect, test } from '../mall'

test('a paid order brings its rewards one after the other, and at last the code to pick it up', async ({ page, mall }) => {
  await mall.login()
  await mall.answer(memberApi.sendShoppingReward, { error: 0, send_type: '0', credit: 20, red_package: '[]' })
  await mall.answer(memberApi.getConsumeRewardActivity, { error: 0, log_id: 5, reward_array: ['4'], red_package: { money: '0.00' } })
  // Only scene 5 has a packet. A question for another scene gets an empty list, so the popup with
  // 3.66 can come from this scene alone.
  await mall.answer(memberApi.getNoRedpacket, (_, params) => ({ error: 0, list: params.get('scene_id') === '5' ? [{ id: 8, money: '3.66', extend: { blessing: '谢谢惠顾' } }] : [] }))
  await mall.answer(memberApi.getRedpacket, { error: 0 })
  const code = { code: '88120401', status: 0, buyer_name: '林小满', buyer_mobile: '13800000001', title: '湖滨自提点' }
  await mall.answer(orderApi.getVerifyInfo, { error: 0, data: code })
  await page.goto('/pagesOrder/paySuccess?id=12&type=0&dispatch_type=20')
  // One locator serves for the popups in turn, as it looks for the dialog again at each use.
  const popup = page.getByRole('dialog')

  await expect(popup).toContainText('购物奖励积分')
  await popup.getByRole('button', { name: '立即领取' }).tap()
  await expect(popup).toContainText('获得消费奖励红包')
  await popup.getByRole('button', { name: '打开红包' }).tap()
  await expect(popup).toContainText('3.66元')
  await popup.getByRole('button', { name: '关闭' }).tap()

  await expect(popup).toHaveAccessibleName('自提码')
  await expect(popup).toContainText('88120401')
  const download = page.waitForEvent('download')
  await popup.getByRole('button', { name: '保存图片' }).tap()
  await download
  await expect(page.getByText('保存成功')).toBeVisible()
  await popup.getByRole('button', { name: '查看订单' }).tap()
  await expect(page).toHaveURL('/pagesOrder/detail?order_id=12')
})
