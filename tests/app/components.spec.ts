/*
 * Walks through the component demo in one visit: a sheet with a dialog on top, a question answered
 * both ways, toasts, an amount field and the shop's HTML. Console errors, warnings and uncaught
 * exceptions are gathered all along, and the list must be empty at the end.
 */
import { expect, test } from '../mall'

test('sheets, dialogs and fields answer the buyer', async ({ page }) => {
  const problems: string[] = []
  // Both listeners are set before the page opens, so that trouble while loading counts too.
  page.on('console', message => ['error', 'warning'].includes(message.type()) && problems.push(message.text()))
  page.on('pageerror', error => problems.push(error.message))
  const tap = (name: string) => page.getByRole('button', { name, exact: true }).click()
  await page.goto('/demo/components/phone.html?theme=green')

  const sheet = page.getByRole('dialog', { name: '商品参数' })
  await tap('Sheet')
  await expect(sheet).toBeVisible()
  await sheet.getByRole('button', { name: '收货地址' }).click()
  await page.getByRole('dialog', { name: '收货地址' }).getByRole('button', { name: '关闭' }).click()
  // A click near the top of the dialog's own box closes the sheet, without any button.
  await sheet.click({ position: { x: 180, y: 60 } })
  await expect(sheet).toBeHidden()

  await tap('ask()')
  await tap('取消')
  await expect(page.getByRole('alert')).toHaveText('没有取消')
  await tap('ask()')
  await tap('确定')
  await expect(page.getByRole('alert')).toHaveText('已取消')

  await tap('toast()')
  await tap('toast()')
  // The second toast takes the place of the first instead of standing beside it.
  await expect(page.getByRole('alert')).toHaveCount(1)

  const amount = page.getByPlaceholder('请输入消费金额')
  // Typed key by key, so the field sees each step: the third decimal is dropped, not rounded. The
  // 1500 below is cut to the maximum of 1000.
  await amount.pressSequentially('12.345')
  await expect(amount).toHaveValue('12.34')
  await amount.fill('1500')
  await expect(amount).toHaveValue('1000')

  // The shop's HTML can do no harm.
  await expect(page.getByRole('heading', { name: '商品详情' })).toBeVisible()
  await expect(page.locator('[onerror]')).toHaveCount(0)
  expect(problems).toEqual([])
})
