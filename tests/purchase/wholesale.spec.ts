import { orderApi } from '@/api/orderApi'
import { expect, test } from '../mall'

test('an order of wholesale goods counts with what was typed last', async ({ page, mall }) => {
  await mall.login()
  await mall.delay(orderApi.confirmOrder, 500)
  await page.goto('/pagesGoods/detail/index?goods_id=108')
  await page.getByRole('button', { name: '立即购买' }).tap()
  const sheet = page.getByRole('dialog', { name: '选择商品' })
  const total = (option: string) => sheet.getByRole('listitem').filter({ hasText: option }).getByRole('textbox')
  const buy = sheet.getByRole('button', { name: '确定' })

  await total('全脂').fill('1')
  await buy.tap()
  await expect(page.getByText('单品4箱起批，混批10箱或600.00元起批')).toBeVisible()
  await expect(total('全脂')).toHaveValue('2')

  // Only the price of both together is enough.
  await total('低脂').fill('6')
  await buy.tap()
  await expect(page).toHaveURL(/pagesOrder\/create.*total=8&type=8/)
})
