/*
 * Takes a new member through the registration page. The member's answer first comes without its
 * form, so the page offers a reload instead of a button to confirm; then the form is filled in,
 * sent once, and leads to the audit page.
 */
import { loginApi } from '@/api/loginApi'
import { memberApi } from '@/api/memberApi'
import { expect, test } from '../mall'

test('the shop\'s questions are waited for, and the answers sent once', async ({ page, mall }) => {
  await mall.login({ register_form_status: 10 })
  await page.addInitScript(() => localStorage.setItem('auditStatus', '40'))
  let comes = false
  // The callback reads `comes` when it is called, so setting the variable later changes the answer
  // without another handler.
  await mall.answer(memberApi.getUserInfo, answer => comes ? answer : { ...answer, register_form: undefined })
  await mall.silence(memberApi.changeAuditStatus)
  let sent = 0
  await mall.answer(loginApi.registerData, () => void sent++)

  await page.goto('/pagesLogin/registerInfo')
  await expect(page.getByText('注册信息加载失败')).toBeVisible()
  await expect(page.getByRole('button', { name: '确认' })).toBeHidden()
  comes = true
  // Until then the app takes its question for the same.
  await page.waitForTimeout(500)
  await page.getByRole('button', { name: '重新加载' }).tap()

  await page.getByPlaceholder('请输入姓名').fill('林小满')
  await page.getByRole('button', { name: '请选择' }).tap()
  await page.locator('.van-picker__confirm').tap()
  await page.getByRole('main').getByRole('button', { name: '确认' }).tap()
  await expect(page).toHaveURL(/pagesMemberAudit/)
  expect(sent).toBe(1)
})
