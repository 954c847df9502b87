/*
 * Fills the purchase list with milk through the goods page, then works on the list itself. One
 * test raises a number until the order is large enough, the other selects goods for ordering and
 * marks them for the favourites. Both begin with `addMilk` and count on the numbers it typed.
 */
import type { Page } from '@playwright/test'
import { goodApi } from '@/api/goodApi'
import { expect, test } from '../mall'

/** Milk comes in twos, and at least ten of all kinds together. */
async function addMilk(page: Page, totals: Record<string, number>) {
  await page.goto('/pagesGoods/detail/index?goods_id=108')
  await page.getByRole('button', { name: '加入进货单' }).tap()
  const sheet = page.getByRole('dialog', { name: '选择商品' })
  for (const [option, total] of Object.entries(totals)) await sheet.getByRole('listitem').filter({ hasText: option }).getByRole('textbox').fill(String(total))
  await sheet.getByRole('button', { name: '确定' }).tap()
  // The tests open another page right after this, which could cut off the adding if the sheet were
  // still at work.
  await expect(sheet).toBeHidden()
}
const option = (page: Page, title: string) => page.getByRole('listitem').filter({ hasText: title })

test('fast taps add lot by lot until there is enough to order', async ({ page, mall }) => {
  await mall.login()
  await addMilk(page, { 全脂: 4, 低脂: 2 })
  await mall.delay(goodApi.changeWholeNum, 300)
  await page.goto('/pagesWhole/index')
  const settle = page.getByRole('button', { name: '去结算' })
  await expect(option(page, '低脂')).toContainText('单品4箱起批，混批10箱起批')
  // 4 and 2 make 6, short of the ten asked for.
  await expect(settle).toBeDisabled()

  const more = option(page, '低脂').getByRole('button', { name: '增加' })
  for (const total of ['4', '6', '8']) {
    await more.tap()
    // 200 ms is less than the delay of 300, so the number has to show before its answer.
    await expect(option(page, '低脂').getByRole('textbox')).toHaveValue(total, { timeout: 200 })
  }
  await expect(page.getByText('2种12件')).toBeVisible()
  // Looked at again, since a late answer to an earlier tap must not bring back 4 or 6.
  await expect(option(page, '低脂').getByRole('textbox')).toHaveValue('8')
  await settle.tap()
  await expect(page).toHaveURL(/pagesOrder\/create\?is_cart=1&is_wholesale_cart=1/)
})

test('goods that are ordered again come selected, and what is marked can be kept for later', async ({ page, mall }) => {
  await mall.login()
  await addMilk(page, { 全脂: 4, 低脂: 6, 高钙: 2 })
  await page.goto('/pagesWhole/index')
  // Without `exact`, 选择 would also match 选择低脂.
  const tick = (name: string) => page.getByRole('checkbox', { name, exact: true })
  await tick('选择低脂').tap()
  await expect(tick('选择')).toHaveAttribute('aria-checked', 'mixed')
  // Without the 6 of 低脂, two kinds with 4 and 2 are left.
  await expect(page.getByText('2种6')).toBeVisible()
  // Naming goods 108 in the address selects all its kinds again, also the one just taken out: 4 +
  // 6 + 2 = 12.
  await page.goto('/pagesWhole/index?goodids=101,108')
  await expect(tick('选择')).toBeChecked()
  await expect(page.getByText('3种12')).toBeVisible()

  await page.getByRole('button', { name: '编辑' }).tap()
  await tick('全选').tap()
  // Left unmarked, 低脂 stays on the list with its 6 while the marked ones move.
  await tick('选择低脂').tap()
  await expect(tick('全选')).toHaveAttribute('aria-checked', 'mixed')
  await page.getByRole('button', { name: '移至收藏夹' }).tap()
  await expect(page.getByText('收藏成功')).toBeVisible()
  await expect(option(page, '全脂')).toBeHidden()
  await expect(option(page, '低脂').getByRole('textbox')).toHaveValue('6')
})
