/*
 * Puts the cart through quick changes of quantity, separate deliveries, medicine, trade-ins, goods
 * that have lapsed and a chain of stores. Each test fills the cart through the mall before opening
 * the page, so the page starts from known lines. Lines are found by their titles, and the count in
 * the checkout button tells how many of them are ticked.
 */
import type { Page } from '@playwright/test'
import { goodApi } from '@/api/goodApi'
import { expect, test } from '../mall'

const HONEY = 506
const MELON = 305
const SOFA = 403
const PILLS = 607

const line = (page: Page, title: string) => page.getByRole('article', { name: title })
const total = (page: Page, title: string) => line(page, title).getByRole('textbox', { name: '数量' })
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

test('numbers follow quick taps at once, and no late answer brings back an old one', async ({ page, mall }) => {
  await mall.login()
  await mall.cart({ goods_id: 102 }, { goods_id: HONEY })
  // Both answers come later than the taps follow each other, so several of them are under way
  // while the number goes on rising.
  await mall.delay(goodApi.changeCartNum, 200)
  await mall.delay(goodApi.cartList, 300)
  await page.goto('/pagesCart/index')
  const more = line(page, '正山小种').getByRole('button', { name: '增加' })
  for (let taps = 2; taps <= 6; taps++) {
    await more.tap()
    // The value is read once, without the retries of `toHaveValue`, which would wait for a slow
    // number and so hide the lag.
    expect(await total(page, '正山小种').inputValue()).toBe(String(taps))
  }
  // Reads the field at every frame for 2.5 seconds, well beyond the delays of 200 and 300 ms. A
  // set keeps each value that appears even briefly, so an old number brought back by a late answer
  // would stand beside '6'.
  const seen = await total(page, '正山小种').evaluate(async (field: HTMLInputElement) => {
    const values = new Set<string>()
    for (const end = Date.now() + 2500; Date.now() < end;) {
      values.add(field.value)
      await new Promise(requestAnimationFrame)
    }
    return Array.from(values)
  })
  expect(seen).toEqual(['6'])
  // Unticks the honey, which leaves the tea alone in the sum: 6 at 118 make 708.
  await line(page, '土蜂蜜').getByRole('checkbox').tap()
  await expect(button(page, '去结算(1)')).toBeVisible()
  await expect(page.getByText('合计：￥708')).toBeVisible()
  await expect(total(page, '正山小种')).toHaveValue('6')

  // What the shop can't give is taken back.
  await mall.shop({ goods: { 102: { stock: 6 } } })
  // Asks for a seventh of the six in stock. The number may rise for a moment, but has to end at 6
  // again.
  await more.tap()
  await expect(page.getByText('库存不足')).toBeVisible()
  await expect(total(page, '正山小种')).toHaveValue('6')
})

test('a cart that can\'t be sent together is ordered in parcels', async ({ page, mall }) => {
  await mall.login()
  await mall.cart({ goods_id: MELON }, { goods_id: SOFA })
  await page.goto('/pagesCart/index')
  await button(page, '去结算(2)').tap()
  const sheet = page.getByRole('dialog', { name: '选择结算商品' })
  // The list has to match in number and order, so these are the only two deliveries, and `last`
  // below means the second.
  await expect(sheet.getByRole('heading', { level: 3 })).toHaveText(['快递配送', '同城配送'])
  await sheet.getByRole('button', { name: '结算' }).last().tap()
  await expect(page).toHaveURL(/pagesOrder\/create\?is_cart=1/)
  await page.goBack()
  // Both lines were ticked when the sheet opened; after ordering one parcel and coming back, only
  // the melon still is.
  await expect(button(page, '去结算(1)')).toBeVisible()
  await expect(line(page, '西瓜').getByRole('checkbox')).toBeChecked()
})

test('medicine is ordered with a prescription', async ({ page, mall }) => {
  await mall.login()
  await mall.cart({ goods_id: PILLS }, { goods_id: 102 })
  await page.goto('/pagesCart/index')
  await button(page, '去结算(2)').tap()
  const notice = page.getByRole('dialog', { name: '先开方后购药' })
  // Only the medicine is named in the notice, though the tea is ticked as well.
  await expect(notice.getByRole('article')).toHaveText([/感冒灵.*x1/])
  await notice.getByRole('button', { name: '免费开方' }).tap()
  await expect(page).toHaveURL(/pagesGoods\/medicine\/index/)
})

test('trade-ins are offered once to who has bought enough', async ({ page, mall }) => {
  await mall.login()
  await mall.cart({ goods_id: HONEY, total: 2 })
  await page.goto('/pagesCart/index')
  // The button counts lines, not pieces: two jars of honey are one line.
  await button(page, '去结算(1)').tap()
  const offer = page.getByRole('dialog', { name: '超值换购' })
  await offer.getByRole('listitem', { name: '湖盐' }).getByRole('button', { name: '增加' }).tap()
  await offer.getByRole('button', { name: '一键换购(1/5)' }).tap()
  await expect(line(page, '湖盐')).toContainText('￥1.00')
  // Two jars at 88 and the salt at 1 make 177.
  await expect(page.getByText('合计：￥177')).toBeVisible()
  // The salt is now a second ticked line. This time the button leads straight to the order,
  // without another offer.
  await button(page, '去结算(2)').tap()
  await expect(page).toHaveURL(/pagesOrder\/create/)
})

test('lines are taken out one by one, marked together, and when the shop no longer sells them', async ({ page, mall }) => {
  await mall.login()
  await mall.cart({ goods_id: 102 }, { goods_id: HONEY }, { goods_id: 101, option_id: 101003 }, { goods_id: 203 }, { goods_id: 302 })
  // The shop changes after the cart was filled, so one line holds an option that is gone and
  // another goods that are off sale.
  await mall.shop({ goods: { 101: { options: [{ title: '100g', price: 168 }, { title: '250g', price: 398 }] }, 203: { isOff: true } } })
  await page.goto('/pagesCart/index')

  // A keyboard reaches the button under the line.
  const remove = page.getByRole('button', { name: '删除' }).first()
  await remove.focus()
  await remove.tap()
  // Five lines went in, and only the first is taken out.
  await expect(page.getByRole('article')).toHaveCount(4)

  await expect(line(page, '龙井')).toContainText('重新选择商品规格')
  await line(page, '龙井').getByRole('button', { name: '重选' }).tap()
  const sheet = page.getByRole('dialog', { name: '选择商品' })
  await sheet.getByRole('button', { name: '100g' }).tap()
  await sheet.getByRole('button', { name: /确定|加入购物车/ }).tap()
  await expect(line(page, '龙井').getByRole('checkbox')).toBeEnabled()

  await button(page, '编辑').tap()
  // A lapsed line can't be ticked while editing either; it leaves through the button that clears
  // all such lines.
  await expect(line(page, '爆米花').getByRole('checkbox')).toBeDisabled()
  await button(page, '清空').tap()
  await button(page, '确定').tap()
  await expect(page.getByRole('heading', { name: '失效商品' })).toBeHidden()

  // Nothing is marked yet, so the page asks for a choice instead of deleting.
  await button(page, '删除').tap()
  await expect(page.getByText('请先选择商品')).toBeVisible()
  await page.getByRole('checkbox', { name: '全选' }).tap()
  await button(page, '移至收藏').tap()
  await expect(page.getByText('购物车竟然是空的')).toBeVisible()
})

test('of a chain, only the chosen store\'s goods can be ordered, until the buyer goes over to another', async ({ page, mall }) => {
  await mall.login()
  await mall.shop({ kind: 'chain', settings: { plugins: { crossBorder: false } } })
  await mall.cart({ goods_id: 102, sub_shop_id: 1001 }, { goods_id: 303, sub_shop_id: 1002 })
  // An init script runs again on every load of a document. It sets the store only if none is kept,
  // as it would otherwise undo a later switch.
  await page.addInitScript(() => localStorage.getItem('sub_shop_id') ?? localStorage.setItem('sub_shop_id', '1001'))
  await page.goto('/pagesCart/index')
  const [here, there] = [line(page, '正山小种'), line(page, '贵妃芒')]
  await expect(here.getByRole('checkbox')).toBeChecked()
  await expect(there.getByRole('checkbox')).toBeDisabled()
  await expect(there.getByRole('button', { name: '增加' })).toBeDisabled()

  await button(page, '切换至门店').tap()
  await expect(here.getByRole('checkbox')).toBeDisabled()
  // Switching swaps which line can be ticked, but ticks nothing in the new store: checkout stands
  // at 0 and disabled until the buyer chooses.
  await page.getByRole('checkbox', { name: '选择拾味集 文三店' }).tap()
  await expect(button(page, '去结算(0)')).toBeDisabled()
  await there.getByRole('checkbox').tap()
  await expect(button(page, '去结算(1)')).toBeEnabled()
})
