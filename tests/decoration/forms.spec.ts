/*
 * Takes one form through its whole life: refused while incomplete, filled, failed once on the
 * server, sent, and read back after a reload. The design is answered with just this form, and the
 * uploads are counted to show that the picture goes out a single time.
 */
import { Buffer } from 'node:buffer'
import { decorateApi } from '@/api/decorateApi'
import { orderApi } from '@/api/orderApi'
import { expect, test } from '../mall'

const picture = Buffer.from('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR4nGP4z8DwHwAFAAH/iZk9HQAAAABJRU5ErkJggg==', 'base64')

test('a form is filled in, mended, sent with its picture and read back', async ({ page, mall }) => {
  await mall.login()
  await mall.answer(decorateApi.decorateNewIndex, {
    error: 0,
    page: { id: 1, common: { title: '入驻' }, content: [{ id: 'diyform', params: { formid: '103', event: '0' } }] },
  })
  const uploads: string[] = []
  // Listens before the page opens; `&&` pushes only requests whose address ends with the upload
  // endpoint.
  page.on('request', request => request.url().endsWith(orderApi.uploadFile.endpoint.api) && uploads.push(request.url()))
  await page.goto('/pagesCustom/index/index?pageId=1')
  const name = page.getByRole('group', { name: '姓名' }).getByRole('textbox')
  const licence = page.getByRole('group', { name: '营业执照' })
  const submit = async (message: string) => {
    await page.getByRole('button', { name: '提交审核' }).click()
    await expect(page.getByRole('alert')).toHaveText(message)
  }

  // Each press names one missing field, in the order of the form: first the name, then the
  // licence.
  await submit('请填写姓名')
  await name.fill('林小满')
  await submit('请填写营业执照')

  // The event fires during the click, so the wait has to be set up before it.
  const chooser = page.waitForEvent('filechooser')
  await licence.getByRole('button', { name: '添加图片' }).click()
  await (await chooser).setFiles({ name: 'licence.png', mimeType: 'image/png', buffer: picture })
  await expect(licence.getByRole('img')).toBeVisible()

  // A second try doesn't send the picture again.
  await page.route(`**${decorateApi.saveDiyForm.endpoint.api}`, route => route.fulfill({ json: { error: 1, message: '系统繁忙' } }), { times: 1 })
  await submit('系统繁忙')
  // The faked error served one request only, so this press reaches the mall's usual answer.
  // Submit() isn't used, as success leads to another page instead of an alert.
  await page.getByRole('button', { name: '提交审核' }).click()
  await expect(page).toHaveURL(/form\/success/)
  expect(uploads).toHaveLength(1)

  await page.goBack()
  // The reload drops what the page had in memory, so the values checked below come from the mall.
  await page.reload()
  await expect(page.getByText('已提交，待审核')).toBeVisible()
  await expect(name).toHaveValue('林小满')
  await expect(name).toBeDisabled()
  // A picture that fails to load has a naturalWidth of 0; 1 shows that the uploaded one was really
  // loaded.
  await expect(licence.getByRole('img')).toHaveJSProperty('naturalWidth', 1)
})
