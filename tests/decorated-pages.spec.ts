import { decorateApi } from '@/api/decorateApi'
import { expect, test } from './mall'

test('the home page shows the shop\'s design, and is as it was after a look at a goods', async ({ page, mall }) => {
  let asked = 0
  await mall.answer(decorateApi.decorateNewIndex, () => void asked++)
  await page.goto('/')
  await expect(page.getByRole('heading', { name: '拾味集', level: 1 })).toBeVisible()
  const honey = page.getByRole('button', { name: '土蜂蜜' })
  await honey.click()
  await expect(page).toHaveURL(/pagesGoods\/detail\/index\?goods_id=506/)
  await page.goBack()
  await expect(honey).toBeInViewport()
  expect(asked).toBe(1)
})
