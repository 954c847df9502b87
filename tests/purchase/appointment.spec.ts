/*
 * Books an appointment from the page of a goods, with days and times supplied by the test. The
 * buyer picks the same hour on two days, changes one quantity and goes on to the order; after
 * coming back, the sheet has to open empty.
 */
import { goodApi } from '@/api/goodApi'
import { expect, test } from '../mall'

/**
 * The label drops the year: '2027-01-30' becomes '01-30', by which the buttons are found.
 */
const day = (timestemp: string) => ({ timestemp, date: timestemp.slice(5), text: '' })
const pages = [[day('2027-01-30'), day('2027-01-31')], [day('2027-02-01'), day('2027-02-02')]]

test('a buyer books times on several days, and the next sheet starts without them', async ({ page, mall }) => {
  await mall.login()
  // Pages count from 1, the array from 0. The shop's clock stands at noon on 01-31, when both
  // times below, at 09:00 and 10:00, have already begun.
  await mall.answer(goodApi.getAppointDate, (_, params) => ({ error: 0, date: pages[Number(params.get('page')) - 1], time: '2027-01-31 12:00:00', page: 2 }))
  // The first time has 2 places and 2 sold, so it is full; the second names no sales and keeps its
  // 2. Numbers come partly as text.
  await mall.answer(goodApi.getAppointContent, () => ({ error: 0, data: [
    { id: 1, start: '09:00', end: '10:00', price: '80.00', stock: 2, sale: '2' },
    { id: 2, start: '10:00', end: '11:00', price: 90, stock: '2' },
  ] }))
  await page.goto('/pagesGoods/detail/index?goods_id=408')
  const seen = page.locator('.page:not(.covered)')
  const sheet = page.getByRole('dialog', { name: '选择商品' })
  const choose = sheet.getByRole('button', { name: '选择预约时间' })
  const book = sheet.getByRole('button', { name: '立即预约' })

  await seen.getByRole('button', { name: '立即预约' }).tap()
  await expect(book).toBeDisabled()
  await choose.tap()
  // Nothing is left of the first page of days.
  await expect(seen.getByRole('button', { name: '02-01', pressed: true })).toBeVisible()
  await expect(seen.getByRole('button', { name: '01-31' })).toBeHidden()
  await expect(seen.getByRole('button', { name: '09:00-10:00 约满' })).toBeDisabled()
  await seen.getByRole('button', { name: '10:00-11:00' }).tap()
  await seen.getByRole('button', { name: '02-02' }).tap()
  // Asking for the button unpressed makes sure that the choice made for 02-01 does not show on
  // 02-02.
  await seen.getByRole('button', { name: '10:00-11:00', pressed: false }).tap()
  await seen.getByRole('button', { name: '确定选择' }).tap()

  await expect(sheet.getByRole('listitem')).toContainText(['2027-02-01 10:00-11:00', '2027-02-02 10:00-11:00'])
  // Only 2 places are left, so 5 becomes 2. With the 1 of the other day, the order gets total=3.
  await sheet.getByRole('textbox', { name: '数量' }).first().fill('5')
  await book.tap()
  await expect(page).toHaveURL(/pagesOrder\/create.*total=3&type=3/)

  await page.goBack()
  await expect(sheet).toBeHidden()
  await seen.getByRole('button', { name: '立即预约' }).tap()
  await expect(choose).toBeVisible()
  await expect(sheet.getByRole('listitem')).toHaveCount(0)
})
