/*
 * Opens goods pages by their id and checks where each leads: to an order, a group's QR code, a
 * page for goods that are gone, or a list of other stores. The first test also stacks a second
 * goods on the first, to see that a chosen option belongs to one page alone.
 */
import { expect, test } from '../mall'
import { follow } from '../navigation'

const goods = (id: number) => `/pagesGoods/detail/index?goods_id=${id}`

test('a goods keeps its buyer\'s choice until it is ordered, and shares it with no other', async ({ page, mall }) => {
  await mall.login()
  await page.goto(goods(301))
  // A page that another covers stays in the document, so the locator leaves covered ones out;
  // without that, both pages' buttons could match.
  const seen = page.locator('.page:not(.covered)')
  const sheet = page.getByRole('dialog')

  await seen.getByText('请选择商品规格').click()
  await sheet.getByRole('button', { name: '2.5kg' }).click()
  await sheet.getByRole('button', { name: '关闭' }).click()
  await expect(seen.getByRole('button', { name: '已选 2.5kg' })).toBeVisible()

  // Another one opens above it, and goes again.
  await follow(page, 'push', goods(701))
  await expect(seen.getByRole('heading', { name: '抱抱小熊' }).first()).toBeVisible()
  await expect(seen.getByText('请选择商品规格')).toBeVisible()
  await page.goBack()
  await expect(seen.getByRole('heading', { name: '智利车厘子' }).first()).toBeVisible()

  await seen.getByRole('button', { name: '原价购买' }).click()
  // No option is picked again here: 301002 in the address must come from the earlier choice of
  // 2.5kg.
  await sheet.getByRole('button', { name: '确定' }).click()
  await expect(page).toHaveURL(/pagesOrder\/create.*goods_id=301.*option_id=301002/)
})

test('the price for colleagues is for those who join their group', async ({ page, mall }) => {
  await mall.login()
  await page.goto(goods(602))
  await page.getByRole('button', { name: '加群享优惠' }).click()
  await page.getByRole('button', { name: '立即加群/好友享优惠' }).click()
  await expect(page.getByAltText('企业微信群二维码')).toBeVisible()
  await expect(page.getByRole('button', { name: '群友价购买' })).toBeVisible()
})

test('a goods that is gone opens a page that says so', async ({ page }) => {
  await page.goto(goods(999))
  await expect(page).toHaveURL(/pagesGoods\/invalid/)
})

test('another store of the chain may have what is sold out', async ({ page, mall }) => {
  await mall.shop({ kind: 'chain' })
  // Runs before the page's own scripts, so the store is known from the start.
  await page.addInitScript(() => localStorage.setItem('sub_shop_id', '1001'))
  await page.goto(goods(208))
  await page.getByRole('button', { name: '确定' }).click()
  await expect(page).toHaveURL(/pagesChainShop\/list\/index\?goods_id=208/)
})
