/*
 * Works on the list of orders: first the actions a card offers in each state, then the tabs and
 * the search. Cards are found by the goods they contain, so a locator such as `sent` keeps
 * pointing at the same order while its state and buttons change. Both tests depend on prepared
 * answers, which are set before the tab that loads them is opened.
 */
import type { Page } from '@playwright/test'
import { memberApi } from '@/api/memberApi'
import { orderApi } from '@/api/orderApi'
import { expect, test } from '../mall'

/** The page on top; those beneath it stay alive. */
const seen = (page: Page) => page.locator('.page:not(.covered)')
const card = (page: Page, goods: string) => seen(page).getByRole('article', { name: /^订单/ }).filter({ hasText: goods })
const button = (page: Page, name: string) => seen(page).getByRole('button', { name, exact: true })

test('a buyer cancels, receives, picks up and deletes orders from the list', async ({ page, mall }) => {
  // With this answer, confirming the receipt below opens the dialog with the reward, which has to
  // be taken before the list can be used further.
  await mall.answer(memberApi.sendShoppingReward, { error: 0, send_type: '1', credit: 20 })
  await mall.login({ order_num: 3 })
  await page.goto('/pagesOrder/list')

  const unpaid = card(page, '土蜂蜜')
  // The pattern accepts 10 to 19 minutes left, with the seconds always in two digits.
  await expect(unpaid).toContainText(/0天00小时1\d分\d\d秒后订单关闭/)
  await unpaid.getByRole('button', { name: '取消订单' }).tap()
  await page.getByRole('alertdialog').getByRole('button', { name: '确定' }).tap()
  await expect(unpaid).toContainText('已关闭')

  const sent = card(page, '每日坚果')
  await sent.getByRole('button', { name: '确认收货' }).tap()
  await page.getByRole('alertdialog').getByRole('button', { name: '确定' }).tap()
  await expect(page.getByRole('dialog', { name: '购物奖励' })).toContainText('积分')
  await page.getByRole('button', { name: '立即领取' }).tap()
  await expect(sent.getByRole('button', { name: '评价' })).toBeVisible()

  const pickedUp = card(page, '三德刀')
  await pickedUp.getByRole('button', { name: '查看券码' }).tap()
  await expect(page.getByRole('dialog', { name: '自提码' }).getByRole('img', { name: '二维码' })).toBeVisible()
  await page.getByRole('button', { name: '关闭' }).tap()
  await pickedUp.getByRole('button', { name: '确认自提' }).tap()
  await page.getByRole('alertdialog', { name: '确认自提' }).getByRole('button', { name: '确定' }).tap()
  await expect(pickedUp).toContainText('已完成')

  // Nothing is left to do with them, except under "更多".
  await mall.answer(orderApi.finishOrderList, ({ list }) => {
    // `Object.values` takes the orders from an array as well as from an object with keys, and a
    // list that is absent gives none. The orders are changed in place, before the tab below loads
    // them.
    for (const order of Object.values(list ?? [])) Object.assign(order, { can_once_more: 0, comment_status: 1 })
  })
  await button(page, '已完成').tap()
  await sent.getByRole('button', { name: '更多' }).tap()
  await sent.getByRole('button', { name: '删除订单' }).tap()
  await page.getByRole('alertdialog').getByRole('button', { name: '确定' }).tap()
  await expect(sent).toHaveCount(0)
  // The other finished order is still there, so deleting took out one card and not the whole list.
  await expect(card(page, '红茶')).toBeVisible()
})

test('only the chosen tab fills the list, and a search finds orders of every state', async ({ page, mall }) => {
  await mall.login({ order_num: 3 })
  // The answer for the first tab is held back long enough for the buyer to have moved on to the
  // next.
  await mall.delay(orderApi.payOrderList, 1500)
  await page.goto('/pagesOrder/list?status=pay')
  // The wait begins after `goto`, and relies on the delay to keep the answer from having arrived
  // by then.
  const late = page.waitForResponse(/order\/list\/pay/)
  await button(page, '待收货').tap()
  await expect(card(page, '每日坚果')).toBeVisible()
  await late
  // Checked only after the late answer is in; earlier the assertion would pass without proving
  // anything.
  await expect(card(page, '土蜂蜜')).toHaveCount(0)

  await button(page, '搜索商品名称/订单号/收件人姓名/手机号').tap()
  // The spaces around the word must not keep the search from finding the order.
  await seen(page).getByRole('searchbox').fill(' 红茶 ')
  await seen(page).getByRole('searchbox').press('Enter')
  await expect(card(page, '红茶')).toContainText('已完成')
  // An empty text matches any card, so this counts all orders shown.
  await expect(card(page, '')).toHaveCount(1)

  // The word that was searched leads back to the search page, which now lists it as the one former
  // search.
  await button(page, '红茶').tap()
  await expect(seen(page).getByRole('listitem')).toHaveText(['红茶'])
  await button(page, '清空').tap()
  await seen(page).getByRole('searchbox').fill('没有这样的')
  await button(page, '搜索').tap()
  await expect(page.getByText('没找到相关订单')).toBeVisible()
})
