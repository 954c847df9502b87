/*
 * Plans periodic deliveries for goods 306 and checks the order that comes of it. A first day can
 * be chosen only after frequency and number of periods, and a change of the frequency drops the
 * day, so the test chooses it twice.
 */
import { orderApi } from '@/api/orderApi'
import { expect, test } from '../mall'

test('a buyer plans deliveries, and another plan asks for its first day again', async ({ page, mall }) => {
  await mall.login()
  await page.goto('/pagesGoods/detail/index?goods_id=306')
  const seen = page.locator('.page:not(.covered)')
  await seen.getByRole('button', { name: '周期购买' }).tap()

  const firstDay = seen.getByRole('button', { name: '首期发货时间' })
  const calendar = page.getByRole('dialog', { name: '选择首期发货时间' })
  // Goes to the next month, so that it doesn't matter how many days this one has left, and takes
  // the first day that is enabled. It waits for the mark 开始 before it confirms, and ends when the
  // field shows a date.
  async function chooseDay() {
    await firstDay.tap()
    await calendar.getByRole('button', { name: '下个月' }).tap()
    await calendar.locator('.van-calendar__day:not(.van-calendar__day--disabled)').first().tap()
    await expect(calendar.getByRole('gridcell', { name: '开始' })).toBeVisible()
    await calendar.getByRole('button', { name: '确定' }).tap()
    await expect(firstDay).toHaveText(/\d{4}-\d\d-\d\d/)
  }
  const save = seen.getByRole('main').getByRole('button', { name: '确定' })

  await firstDay.tap()
  await expect(page.getByText('请先选择配送频率和期数')).toBeVisible()
  await seen.getByRole('button', { name: '每周1次' }).tap()
  await seen.getByRole('button', { name: '8期' }).tap()
  await chooseDay()
  await seen.getByRole('button', { name: '每月1次' }).tap()
  await save.tap()
  // `last` picks one match, since a strict locator fails when the same words stand on the page
  // twice.
  await expect(page.getByText('请选择首期发货时间').last()).toBeVisible()

  await chooseDay()
  const asked = page.waitForRequest(request => request.url().includes(orderApi.confirmOrder.endpoint.api))
  await save.tap()
  await expect(page).toHaveURL(/pagesOrder\/create\?goods_id=306&option_id=0&total=1&period=true/)
  const order = new URLSearchParams((await asked).postData() ?? '')
  // The 8 periods were chosen before the frequency changed and are still in the order.
  expect(Object.fromEntries(order)).toMatchObject({ is_periodic_buy: '1', periodic_delivery_type: '3', periodic_option_value: '8', periodic_goods_num: '1' })
})
