/*
 * Takes a buyer through the category page in two ways: three levels of categories in a shop of the
 * `merchants` kind, and a single level set by a replaced answer. Both tests mix slow or failing
 * answers with taps, and judge by the goods on screen. `category` and `goods` find buttons and
 * rows by their text.
 */
import type { Page } from '@playwright/test'
import { goodApi } from '@/api/goodApi'
import { expect, test } from '../mall'

const PAGE = '/pagesGoods/categoryList/index'
/**
 * The name must match whole: 鲜肉 is also part of 海鲜肉蛋, and a loose match would find both buttons.
 */
const category = (page: Page, name: string) => page.getByRole('main').getByRole('button', { name, exact: true })
const goods = (page: Page, title: string) => page.getByRole('article').filter({ hasText: title })

test('a buyer goes down the three levels of categories, and buys from the last', async ({ page, mall }) => {
  await mall.login()
  await mall.shop({ kind: 'merchants' })
  // The third category's goods come last, whatever was chosen after it.
  const isLate = ({ searchParams }: URL) => searchParams.get('category_id') === '311'
  await page.route(isLate, route => setTimeout(() => route.fallback(), 1000))
  await page.goto(PAGE)
  await expect(goods(page, '西湖龙井')).toBeVisible()

  // Set up before the taps, since only responses that come after this call are seen.
  const late = page.waitForResponse(response => isLate(new URL(response.url())))
  await category(page, '水果生鲜').tap()
  await category(page, '海鲜肉蛋').tap()
  await expect(goods(page, '大闸蟹')).toBeVisible()
  await late
  // Checked again once the held answer is in, which must not take the place of the goods chosen
  // after it.
  await expect(goods(page, '大闸蟹')).toBeVisible()
  await category(page, '鲜肉').tap()
  await expect(page.getByRole('article')).toHaveText([/谷饲原切牛排/])
  await page.getByRole('button', { name: '加入购物车' }).tap()
  await expect(page.getByRole('button', { name: '购物车 1', exact: true })).toBeVisible()

  // The unfolded row folds with its own button, and with a choice.
  await page.getByRole('button', { name: '展开' }).first().tap()
  const fold = page.getByRole('button', { name: '点击收起' })
  await fold.tap()
  await expect(fold).toBeHidden()
  await page.getByRole('button', { name: '展开' }).first().tap()
  await category(page, '户外运动').last().tap()
  await expect(fold).toBeHidden()
  await expect(goods(page, '帐篷')).toBeVisible()
})

test('goods of one level come page by page, and what failed can be asked for again', async ({ page, mall }) => {
  await mall.answer(goodApi.categoryList, { error: 0, level: '0', list: [{ id: '1000', name: '全部商品' }, { id: '2', name: '休闲零食' }] })
  await page.goto(PAGE)
  // Goods are drawn a little before they come into sight.
  await page.getByRole('article').nth(4).evaluate(row => row.scrollIntoView())
  await expect(page.getByRole('article')).toHaveCount(20)
  const onThirdPage = goods(page, '秦岭百花土蜂蜜')
  // `isVisible` answers at once without waiting, so each round brings the last row so far into
  // sight until the third page's goods show.
  while (!await onThirdPage.isVisible()) await page.getByRole('article').last().evaluate(row => row.scrollIntoView())

  await mall.refuse(goodApi.goodList, 1, '系统繁忙')
  await category(page, '休闲零食').tap()
  const again = page.getByRole('button', { name: '重新加载' })
  await expect(again).toBeVisible()
  // Drops the refusal and the one-level list alike, so the retry reaches the demo mall.
  await page.context().unrouteAll()
  await again.tap()
  await expect(goods(page, '每日坚果')).toBeVisible()
})
