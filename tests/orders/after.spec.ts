/*
 * Follows a buyer through what comes after paying: comments, parcels, put off deliveries, another
 * day for a visit, and a coupon shared with a friend. Each test logs in and reaches its order
 * through `openOrder`, then works on the page on top, since pages beneath it stay in the document
 * and would match the same names. Answers that the test mall would not give by itself are put in
 * place before the step that asks for them.
 */
import type { Page } from '@playwright/test'
import { Buffer } from 'node:buffer'
import { fissionCouponApi } from '@/api/fissionCouponApi'
import { orderApi } from '@/api/orderApi'
import { expect, test } from '../mall'

/** The page on top; those beneath it stay alive. */
const seen = (page: Page) => page.locator('.page:not(.covered)')
const button = (page: Page, name: string) => seen(page).getByRole('button', { name, exact: true })
const goods = (page: Page, name: string) => seen(page).getByRole('article', { name })

const picture = { name: 'tea.png', mimeType: 'image/png', buffer: Buffer.from('iVBORw0KGgo=', 'base64') }

/** The page of the order with these goods. */
async function openOrder(page: Page, name: string) {
  await page.goto('/pagesOrder/list')
  const order = seen(page).getByRole('article', { name: /^订单/ }).filter({ hasText: name })
  // Each round scrolls to whatever article is last by then, so a list that grows on scrolling is
  // walked until the order shows. The short limit inside keeps a round from waiting long before
  // the next scroll.
  await expect(async () => {
    await seen(page).getByRole('article').last().scrollIntoViewIfNeeded()
    await expect(order).toBeVisible({ timeout: 500 })
  }).toPass()
  await order.getByRole('button', { name: '订单详情' }).tap({ position: { x: 20, y: 20 } })
  await expect(seen(page).getByRole('heading', { name: '订单信息' })).toBeVisible()
}

test('each goods of an order gets its comment, and what failed can be sent again', async ({ page, mall }) => {
  await mall.login({ order_num: 3 })
  await openOrder(page, '土鸡蛋')
  await button(page, '立即评价').tap()
  await goods(page, '林下散养土鸡蛋 30 枚').getByRole('button', { name: '去评价' }).tap()

  // The wait starts before the tap, as the event could otherwise pass before anyone listens. The
  // same order is kept below for requests.
  const chooser = page.waitForEvent('filechooser')
  await button(page, '添加图片').tap()
  await (await chooser).setFiles(picture)
  await seen(page).getByRole('radio', { name: '4星' }).tap()
  // One character more than the limit: the counter stops at 500, and the comment sent below must
  // hold 500 as well.
  await seen(page).getByRole('textbox', { name: '评价' }).fill('蛋'.repeat(501))
  await expect(seen(page)).toContainText('500/500')

  await mall.refuse(orderApi.submitComment, 1, '系统繁忙')
  await button(page, '发布评价').tap()
  await expect(page.getByText('系统繁忙')).toBeVisible()
  // Removes the routes set on the context so far. The delay below has to come after this call, or
  // it would go with them.
  await page.context().unrouteAll()

  const sent: URLSearchParams[] = []
  // Listening starts only after the refused attempt, so `sent` holds nothing but what the second
  // attempt posts.
  page.on('request', request => request.method() === 'POST' && request.url().endsWith(orderApi.submitComment.endpoint.api) && sent.push(new URLSearchParams(request.postData() ?? '')))
  await mall.delay(orderApi.submitComment, 300)
  // The delay keeps the first request open while the second click arrives. A comment sent twice
  // would show as a second pair beside ['4', 500].
  await button(page, '发布评价').dblclick()
  await expect(seen(page)).toContainText('评价成功')
  expect(sent.map(comment => [comment.get('level'), comment.get('content')!.length])).toEqual([['4', 500]])

  await page.goBack()
  // The goods just commented on has left the list and one other remains. Its comment goes out with
  // nothing filled in, after which the list is empty.
  await expect(seen(page).getByRole('article')).toHaveCount(1)
  await button(page, '去评价').tap()
  await button(page, '发布评价').tap()
  await expect(seen(page)).toContainText('评价成功')
  await page.goBack()
  await expect(seen(page)).toContainText('没有待评价的商品')
})

test('a buyer follows parcels and puts off a delivery', async ({ page, mall }) => {
  await mall.login({ order_num: 3 })
  await mall.answer(orderApi.getPackage, ({ data }) => {
    // The answer is changed in place. The step mixes markup, a mobile number and a landline: the
    // markup has to appear as plain text, and the list in the assertion below allows exactly one
    // button, so the landline must not become one.
    Object.assign(data!, { express: { data: [{ step: '<img src=x onerror=alert(1)> 陈师傅 13800000077 或 0571-88000000' }] } })
  })
  await openOrder(page, '蓝莓')
  await button(page, '查看物流').tap()
  await seen(page).getByText('第2期').tap()
  await expect(seen(page).getByRole('listitem').last()).toContainText('<img src=x onerror=alert(1)> 陈师傅 13800000077 或 0571-88000000')
  await expect(seen(page).getByRole('listitem').getByRole('button')).toHaveText(['13800000077'])

  await page.goBack()
  await page.goBack()
  await seen(page).getByText('查看配送计划').tap()
  const last = seen(page).getByRole('listitem').last()
  // The date is read once as text, while `last` is looked up anew on each use. The assertion after
  // the tap can therefore wait until the shown date differs from the old one.
  const before = await last.getByRole('time').textContent()
  await last.getByRole('button', { name: '顺延' }).tap()
  await page.getByRole('alertdialog', { name: '确定顺延第4期吗？' }).getByRole('button', { name: '确定' }).tap()
  await expect(last.getByRole('time')).not.toHaveText(before!)
  await expect(last.getByRole('button', { name: '顺延' })).toBeDisabled()
})

test('another day is asked for a visit, and a reopened sheet has forgotten the former one', async ({ page, mall }) => {
  await mall.login({ order_num: 3 })
  await mall.answer(orderApi.orderDetail, answer => Object.assign(answer, { goods_type: 25 }))
  // The two years share no month: 2028 has only January, 2027 only February and March. A sheet
  // that still stood on 2028 when reopened would have no 3月 to tap.
  await mall.answer(orderApi.getApplyTimeList, { error: 0, list: [
    { year: 2027, month: [{ mouth: 2, day: [27, 28] }, { mouth: 3, day: [5] }] },
    { year: 2028, month: [{ mouth: 1, day: [1] }] },
  ] })
  await mall.answer(orderApi.changeApplyTime, { error: 0 })
  await openOrder(page, '每日坚果')

  const sheet = page.getByRole('dialog', { name: '选择改期时间' })
  await button(page, '申请改期').tap()
  await sheet.getByText('2028年').tap()
  await expect(sheet.getByText('1日', { exact: true })).toBeVisible()
  await sheet.getByRole('button', { name: '取消' }).tap()
  await expect(sheet).toBeHidden()

  await button(page, '申请改期').tap()
  await sheet.getByText('3月').tap()
  await expect(sheet.getByText('5日', { exact: true })).toBeVisible()
  // No day is tapped before confirming; 5 is the only one March has, and it is sent with its month
  // unpadded, as 2027-3-5.
  const request = page.waitForRequest(request => request.url().endsWith(orderApi.changeApplyTime.endpoint.api))
  await sheet.getByRole('button', { name: '确认' }).tap()
  expect((await request).postData()).toContain('date=2027-3-5')
  await expect(page.getByText('操作成功')).toBeVisible()
})

test('a friend without a phone binds one and then gets the coupon', async ({ page, mall }) => {
  await mall.login({ order_num: 3, mobile: '' })
  await openOrder(page, '每日坚果')
  // The coupon activity is addressed by the id of the order, which the address of its page
  // carries.
  const fcid = new URL(page.url()).searchParams.get('order_id')
  await page.goto(`/pagesOrder/activity/fissionCoupon?fcid=${fcid}`)
  await expect(button(page, '分享给好友')).toBeVisible()

  // The one logged-in member plays both parts. With this inviter in the answer and in the link,
  // the page offers the coupon to take instead of the button for sharing.
  await mall.answer(fissionCouponApi.getActivityInfo, answer => Object.assign(answer, { invite_member_id: '1' }))
  // The value is encoded twice, so reading the query once still leaves an encoded text. For fcid
  // 12 that is fcid%3D12%26inviter_id%3D1, which the page has to decode again before it can split
  // it.
  await page.goto(`/pagesOrder/activity/fissionCoupon?scene=${encodeURIComponent(encodeURIComponent(`fcid=${fcid}&inviter_id=1`))}`)
  const packet = seen(page).getByRole('button', { name: '领取优惠券' })
  await packet.tap()

  // 136 and the last eight digits of the clock in milliseconds make eleven digits. Runs get
  // different numbers, which repeat only after 100,000 seconds, about 28 hours.
  await seen(page).getByLabel('手机号', { exact: true }).fill(`136${String(Date.now()).slice(-8)}`)
  await expect(button(page, '换一张图形验证码').locator('img')).toBeVisible()
  // The code is asked for only after its picture is visible, and the one from the message only
  // after the page reports it sent; read earlier, there might be none yet or an outdated one.
  await seen(page).getByLabel('图形验证码', { exact: true }).fill((await mall.codes()).picture)
  await button(page, '获取验证码').tap()
  await expect(page.getByText('发送成功')).toBeVisible()
  await seen(page).getByLabel('短信验证码', { exact: true }).fill((await mall.codes()).sms)
  await button(page, '确认绑定').tap()

  // The first tap led to the form for the phone. After binding, the same locator finds the button
  // again, and this tap takes the coupon.
  await packet.tap()
  await expect(packet).toBeHidden()
  await expect(seen(page)).toContainText('好友手气券6.6元满59元可用')
  await expect(seen(page).getByRole('listitem')).toHaveCount(1)
})
