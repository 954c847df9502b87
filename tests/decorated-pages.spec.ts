/*
 * Opens the home page, follows one of its buttons and goes back; the button must be in view again,
 * and a single request for the design shows that the page was kept rather than fetched anew.
 */
import { decorateApi } from '@/api/decorateApi'
import { expect, test } from './mall'

test('the home page shows the shop\'s design, and is as it was after a look at its goods', async ({ page, mall }) => {
  let asked = 0
  await mall.answer(decorateApi.decorateNewIndex, () => void asked++)
  await page.goto('/')
  await expect(page.getByRole('heading', { name: '拾味集', level: 1 })).toBeVisible()
  const tea = page.getByRole('button', { name: '茶饮咖啡' })
  await tea.click()
  await expect(page).toHaveURL(/pagesGoods\/goodList\/index\?category_id=1/)
  await page.goBack()
  await expect(tea).toBeInViewport()
  expect(asked).toBe(1)
})
