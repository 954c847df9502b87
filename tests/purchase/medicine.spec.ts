/*
 * Takes goods 607 from its page through the inquiry form to the order. The form is sent three
 * times: without a patient and without words for the other disease it is refused with a message,
 * and the third time its request is read and compared field by field.
 */
import { goodApi } from '@/api/goodApi'
import { expect, test } from '../mall'

test('a buyer of medicine names the patient and the disease, and gets to the order', async ({ page, mall }) => {
  await mall.login()
  await page.goto('/pagesGoods/detail/index?goods_id=607')
  const seen = page.locator('.page:not(.covered)')
  await seen.getByRole('button', { name: '提交需求' }).tap()

  const inquire = seen.getByRole('button', { name: '同意为免费问诊并开方' })
  await inquire.tap()
  await expect(page.getByText('请选择用药人')).toBeVisible()
  // The person saved last is the one in use, so the request below has to name medicine_member_id
  // 2.
  for (const name of ['林小满', '林大山']) {
    await seen.getByRole('button', { name: '添加' }).tap()
    await seen.getByLabel('用药人姓名').fill(name)
    await seen.getByLabel('身份证号').fill('33010619930502123x')
    await seen.getByLabel('手机号码').fill('13800000001')
    await seen.getByRole('button', { name: '保存并使用' }).dblclick()
    await expect(seen.getByRole('button', { name: `${name} 138****0001`, pressed: true })).toBeVisible()
  }
  // Two quick taps have saved one person.
  await expect(seen.getByRole('button', { name: /^编辑/ })).toHaveCount(2)

  await seen.getByRole('button', { name: '其他' }).tap()
  await seen.getByRole('button', { name: '普通感冒' }).tap()
  await inquire.tap()
  await expect(page.getByText('其他病症信息不能为空')).toBeVisible()
  await seen.getByRole('textbox', { name: '其他症状' }).fill('头晕')

  // The wait starts before the tap, since a request already sent would be missed.
  const sent = page.waitForRequest(request => request.url().includes(goodApi.getInquiry.endpoint.api))
  await inquire.tap()
  const told = new URLSearchParams((await sent).postData() ?? '')
  expect(Object.fromEntries(told)).toMatchObject({ if: '1', medicine_member_id: '2' })
  expect(JSON.parse(told.get('goods')!)).toEqual([{ goods_id: '607', option_id: '0', total: 1 }])
  // A disease typed by hand goes along with id -1 and without `checked`.
  expect(JSON.parse(told.get('disease')!)).toEqual([{ id: 1, name: '普通感冒', checked: true }, { id: -1, name: '头晕' }])
  await expect(page).toHaveURL(/pagesOrder\/create\?if=1/)
})
