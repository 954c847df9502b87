/*
 * Covers the two ways to get goods locally: fetching them at a pickup point and having a merchant
 * bring them. The first test is stopped for each thing that is missing, the point and then the
 * time, and reads the order it sends at last. The second deals with the least amount for delivery
 * and with times that belong to one way only.
 */
import { orderApi } from '@/api/orderApi'
import { expect, test } from '../mall'

test('an order is picked up where and when its buyer wants, by whom the buyer names', async ({ page, mall }) => {
  await mall.login({ order_num: 3 })
  // Resolves with the form of the first order sent, and later ones don't change it. The two early
  // taps on the pay button must therefore send nothing, or the checks at the end would see an
  // order without point or time.
  const placed = new Promise<URLSearchParams>(resolve => mall.answer(orderApi.createOrder, (_, params) => resolve(params)))
  const sheet = page.getByRole('dialog')
  const pay = page.getByRole('button', { name: '立即支付' })

  await page.goto('/pagesGoods/detail/index?goods_id=102')
  await page.getByRole('button', { name: '自提点' }).tap()
  await expect(sheet).toHaveAccessibleName('自提点(3)')
  await sheet.getByRole('button', { name: '关闭' }).tap()
  await page.getByRole('button', { name: '立即购买' }).tap()

  await page.getByRole('tab', { name: '到店自提' }).tap()
  await pay.tap()
  await expect(page.getByText('未选择自提点')).toBeVisible()
  await page.getByRole('button', { name: '请选择自提点' }).tap()
  await sheet.getByRole('button', { name: '湖滨自提点' }).tap()
  await expect(page.getByRole('main').getByRole('button', { name: '湖滨自提点' })).toContainText('湖滨路 18 号')

  await pay.tap()
  await expect(page.getByText('请选择自提时间')).toBeVisible()
  await page.getByRole('button', { name: '自提时间' }).tap()
  // More days come as the column is scrolled.
  const days = sheet.getByRole('button', { name: '周' })
  // Waiting for the first seven makes sure that the column is filled before it is scrolled.
  await expect(days).toHaveCount(7)
  await days.last().scrollIntoViewIfNeeded()
  await expect(days).toHaveCount(14)
  // Counted from zero, this is the ninth day, which is there only after the second seven have
  // come.
  await days.nth(8).tap()
  await sheet.getByRole('button', { name: '15:00-18:00' }).tap()
  await sheet.getByRole('button', { name: '关闭' }).tap()

  await expect(page.getByLabel('姓名')).toHaveValue('林小满')
  await page.getByRole('button', { name: '更换联系人' }).tap()
  await page.getByRole('button', { name: '林建国' }).tap()
  // The contact brings a mobile number too, which is checked in the order below.
  await expect(page.getByLabel('姓名')).toHaveValue('林建国')

  await pay.tap()
  const sent = await placed
  expect(Object.fromEntries(sent)).toMatchObject({ dispatch_type: '20', address_id: '901', buyer_name: '林建国', buyer_mobile: '13900000088' })
  // The date depends on the day of the run, so only its form is checked, but the hours are exact.
  expect(sent.get('delivery_time')).toMatch(/^\d{4}-\d\d-\d\d 15:00-18:00$/)
})

test('merchants bring what is worth the way, at times of their own', async ({ page, mall }) => {
  await mall.shop({ kind: 'merchants', goods: { 309: { price: 39 } } })
  await mall.login({ order_num: 3 })
  await page.goto('/pagesGoods/detail/index?goods_id=309')
  await page.getByRole('button', { name: '立即购买' }).tap()
  await page.getByRole('tab', { name: '同城配送' }).tap()

  await expect(page.getByText('该商户商品未满59元')).toBeVisible()
  await expect(page.getByRole('button', { name: '立即支付' })).toBeDisabled()
  // One piece at 39 is below the 59 asked for. Two make 78, so the notice goes and paying is
  // enabled.
  await page.getByRole('button', { name: '增加' }).tap()
  await expect(page.getByText('该商户商品')).toBeHidden()
  await expect(page.getByRole('button', { name: '立即支付' })).toBeEnabled()

  await page.getByRole('button', { name: '配送时间' }).tap()
  const sheet = page.getByRole('dialog', { name: '配送时间' })
  await sheet.getByRole('button', { name: '周' }).nth(1).tap()
  await sheet.getByRole('button', { name: '09:00-12:00' }).tap()
  await sheet.getByRole('button', { name: '关闭' }).tap()
  await expect(page.getByRole('button', { name: '配送时间' })).toContainText('09:00-12:00')
  // A time to bring it is none to fetch it.
  await page.getByRole('tab', { name: '到店自提' }).tap()
  await expect(page.getByRole('button', { name: '自提时间' })).toContainText('请选择')
})
