/*
 * Orders wholesale goods from the sheet where a number is typed for each option. One test checks
 * the least amounts and that the last number typed counts, the other that the answers to the
 * shop's own form are sent along to the purchase list.
 */
import { goodApi } from '@/api/goodApi'
import { orderApi } from '@/api/orderApi'
import { field } from '../../demo/decoration/forms'
import { change } from '../../demo/shop/change'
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
  // Milk is sold in twos, so the 1 typed has become 2.
  await expect(total('全脂')).toHaveValue('2')

  // Only the price of both together is enough.
  await total('低脂').fill('6')
  // Tapped right after typing, and the 6 has to count already: with the 2 above it makes total=8,
  // less than ten boxes, so it is the 600.00 that lets it pass.
  await buy.tap()
  await expect(page).toHaveURL(/pagesOrder\/create.*total=8&type=8/)
})

test('what the shop asks with wholesale goods goes along onto the purchase list', async ({ page, mall }) => {
  await mall.login()
  // The fields travel as JSON text within the form, not as nested objects.
  const form_data = { id: '9', content: JSON.stringify([field('singlelinetext', '开票抬头')]) }
  await mall.answer(goodApi.goodDetail, answer => change(answer, { data: { goods: { form_data } } }))
  await page.goto('/pagesGoods/detail/index?goods_id=108')
  await page.getByRole('button', { name: '加入进货单' }).tap()
  const sheet = page.getByRole('dialog', { name: '选择商品' })
  await sheet.getByRole('listitem').filter({ hasText: '全脂' }).getByRole('textbox').fill('4')
  await sheet.getByRole('textbox', { name: '开票抬头' }).fill('拾味商行')

  const added = page.waitForRequest(request => request.url().includes(goodApi.wholesaleCartNum.endpoint.api))
  await sheet.getByRole('button', { name: '确定' }).tap()
  // The content holds more than the typed answer, so it is searched and not compared.
  expect(new URLSearchParams((await added).postData() ?? '').get('form_data[content]')).toContain('拾味商行')
})
