/*
 * Checks that a decorated page survives two interruptions: a visit to another page, and a lost
 * connection while its forms are loading. The first test counts requests for the design, the
 * second looks at whether typed text is still there. Both replace or watch the answer for the
 * design before the page opens.
 */
import { decorateApi } from '@/api/decorateApi'
import { expect, test } from '../mall'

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

test('what a lost connection kept back follows, and a half-filled form stays as it is', async ({ page, context, mall }) => {
  await mall.login()
  const form = (formid: string) => ({ id: 'diyform', params: { formid } })
  await mall.answer(decorateApi.decorateNewIndex, { error: 0, page: { id: 1, common: {}, content: [form('102'), form('103')] } })
  // Only the first request for form 103 is cut off; form 102 loads as usual, and a later request
  // for 103 gets through.
  await page.route(({ search }) => search === '?id=103', route => route.abort(), { times: 1 })
  await page.goto('/pagesCustom/index/index?pageId=1')
  const name = page.getByRole('group', { name: '姓名' }).getByRole('textbox').first()
  await name.fill('林小满')
  // Going off and on again makes the browser report a returned connection, upon which the missing
  // form is asked for.
  await context.setOffline(true)
  await context.setOffline(false)
  await expect(page.getByRole('group', { name: '营业执照' })).toBeVisible()
  // The text would be gone if the first form had been built anew along with the second.
  await expect(name).toHaveValue('林小满')
})
