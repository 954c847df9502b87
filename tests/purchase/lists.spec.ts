/*
 * Buys straight from lists of goods, through the sheet where a choice is needed. The count on the
 * cart button is the proof in both tests: it shows that a double tap adds once, and that a refused
 * attempt adds nothing.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../mall'

/**
 * The same goods can appear more than once on a page, so the first article is taken.
 */
const buy = (page: Page, title: string) => page.getByRole('article').filter({ hasText: title }).first().getByRole('button', { name: '购买' })
/**
 * The name is exact, as 购物车 1 would otherwise also match 购物车 10.
 */
const cart = (page: Page, count: number) => expect(page.getByRole('button', { name: `购物车 ${count}`, exact: true })).toBeVisible()

test('goods go from a list into the cart, one for a double tap, or as the buyer chooses them', async ({ page, mall }) => {
  await mall.login()
  await mall.shop({ goods: { 601: { colours: ['哑光', '水光'] } } })
  await page.goto('/')
  await buy(page, '土蜂蜜').dblclick()
  await expect(page.getByText('成功添加购物车')).toBeVisible()
  await cart(page, 1)

  await buy(page, '丝绒哑光口红').tap()
  const sheet = page.getByRole('dialog', { name: '选择商品' })
  const add = sheet.getByRole('button', { name: '加入购物车' })
  await add.tap()
  await expect(page.getByText('请选择商品规格')).toBeVisible()
  await sheet.getByRole('button', { name: '奶茶' }).tap()
  // Choosing the first option rules this one out, as the two can't be had together.
  await expect(sheet.getByRole('button', { name: '水光' })).toBeDisabled()
  await sheet.getByRole('button', { name: '哑光' }).tap()
  await expect(sheet).toContainText('已选择：奶茶，哑光')
  // Typed, and not left before the tap on the button.
  await sheet.getByRole('textbox', { name: '数量' }).fill('2')
  await add.dblclick()
  await expect(sheet).toBeHidden()
  // One from before and two from the sheet; if both clicks had counted, it would be 5.
  await cart(page, 3)
})

test('what can\'t be had yet leaves the sheet as the buyer filled it in', async ({ page, mall }) => {
  await mall.login({ mobile: '' })
  await mall.settings({ registry_settings: { bind_scenes: ['buy'] } })
  await page.goto('/pagesCustom/index/index?pageId=31')
  await buy(page, '明前西湖龙井').tap()
  const sheet = page.getByRole('dialog', { name: '选择商品' })
  await sheet.getByRole('button', { name: '250g' }).tap()
  // The stock runs out while the sheet is already open, so the buyer learns of it only on adding.
  await mall.shop({ goods: { 101: { stock: 0 } } })
  await sheet.getByRole('button', { name: '加入购物车' }).tap()
  await expect(page.getByText('库存不足')).toBeVisible()

  // Orders need a phone.
  await sheet.getByRole('button', { name: '立即购买' }).tap()
  await expect(page).toHaveURL(/bindTel/)
  await page.goBack()
  // The sheet has to survive the way to the phone page and back with its option still chosen.
  await expect(sheet).toContainText('已选择：250g')
  await mall.shop({ goods: { 101: { stock: 9 } } })
  await sheet.getByRole('button', { name: '加入购物车' }).tap()
  // Only the last attempt counts, now that there is stock again.
  await cart(page, 1)
})
