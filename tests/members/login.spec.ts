/*
 * Tests the ways into an account: by SMS code, by password, through WeChat, by registering, by
 * resetting a password and by joining two accounts. Codes are read through `mall.codes()`, for the
 * session that the page has in its storage. Two tests leave the page while an answer is held back,
 * and check that the late login doesn't navigate any more.
 */
import type { Page } from '@playwright/test'
import { MEMBER_DELETE_CODE } from '@/api/http/resultCodes'
import { loginApi } from '@/api/loginApi'
import { memberApi } from '@/api/memberApi'
import { expect, test } from '../mall'
import { follow } from '../navigation'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const field = (page: Page, name: string) => page.getByRole('textbox', { name })

/** Reads the picture and the SMS as a buyer would. */
async function fillCodes(page: Page, readCodes: () => Promise<{ picture: string, sms: string }>) {
  // The picture comes first, as its code is needed to ask for the SMS; the SMS code is read only
  // after sending is confirmed, when there is one to read.
  await expect(button(page, '换一张图形验证码').locator('img')).toBeVisible()
  await field(page, '图形验证码').fill((await readCodes()).picture)
  await button(page, '获取验证码').click()
  await expect(page.getByText('发送成功')).toBeVisible()
  await field(page, '短信验证码').fill((await readCodes()).sms)
}

test('a guest logs in with a code and is back where the login was asked for', async ({ page, mall }) => {
  await page.goto('/pagesMember/address/list')
  await button(page, '立即登录').click()
  await button(page, '短信验证码登录').click()
  await field(page, '手机号').fill('13800000001')
  await field(page, '图形验证码').fill('????')
  await button(page, '获取验证码').click()
  await expect(page.getByText('图形验证码错误')).toBeVisible()

  await fillCodes(page, () => mall.codes())
  // Kept for the last try: the wrong code typed below must not use up the right one.
  const { sms } = await mall.codes()
  await button(page, '登录').click()
  await expect(page.getByText('请勾选同意后继续')).toBeVisible()
  await page.getByRole('checkbox').check()
  await field(page, '短信验证码').fill('000000')
  await button(page, '登录').click()
  await expect(page.getByText('短信验证码错误')).toBeVisible()

  // The picture's code is read afresh, since the one typed before may no longer be the one shown.
  await field(page, '图形验证码').fill((await mall.codes()).picture)
  await field(page, '短信验证码').fill(sms)
  await button(page, '登录').click()
  await expect(page).toHaveURL(/address\/list/)
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('who goes back during a slow login is led no further', async ({ page, mall }) => {
  const { mobile } = await mall.login()
  await mall.delay(loginApi.getLogin, 1000)
  await page.goto('/pagesAgreement/agreement/serviceAgreement')
  await follow(page, 'push', '/pagesAgreement/agreement/privacyPolicy')
  // Two pages lie beneath the login. A step back too many would end on the service agreement, and
  // the last check would tell.
  await follow(page, 'push', '/pagesLogin/index')
  await field(page, '手机号').fill(mobile)
  await page.getByLabel('密码', { exact: true }).fill('123456')
  await page.getByRole('checkbox').check()
  await button(page, '登录').click()
  // This request follows the login, so its answer shows that the delayed login went through
  // although the page was left.
  const landing = page.waitForResponse(`**${memberApi.getAuditStatus.endpoint.api}*`)
  await page.goBack()
  await landing
  // That nothing happens can't be waited for, so a late navigation gets half a second to show
  // itself.
  await page.waitForTimeout(500)
  await expect(page).toHaveURL(/privacyPolicy/)
})

test('who comes back from WeChat can try again, and is led nowhere after leaving', async ({ page, mall }) => {
  await mall.login()
  await page.goto('/pagesAgreement/agreement/serviceAgreement')
  await follow(page, 'push', '/pagesAgreement/agreement/privacyPolicy')
  await mall.delay(memberApi.getAuditStatus, 1000)
  let fails = true
  // `fails` is read at each answer, so clearing it below is enough to let the next try through.
  await mall.answer(loginApi.checkLogin, answer => fails ? { error: 1, message: '系统繁忙' } : answer)
  await follow(page, 'push', '/pagesLogin/dealWechat')
  await expect(page.getByRole('main').getByText('系统繁忙')).toBeVisible()
  fails = false
  const landing = page.waitForResponse(`**${memberApi.getAuditStatus.endpoint.api}*`)
  await button(page, '重新加载').tap()
  // Goes back only when the request is out, so leaving falls within the second for which its
  // answer is held.
  await page.waitForRequest(`**${memberApi.getAuditStatus.endpoint.api}*`)
  await page.goBack()
  await landing
  await page.waitForTimeout(500)
  await expect(page).toHaveURL(/privacyPolicy/)
})

test('a blocked member hears why the login fails', async ({ page, mall }) => {
  await mall.refuse(loginApi.getLogin, MEMBER_DELETE_CODE[0]!, '账号已被禁用')
  await page.goto('/pagesLogin/index')
  await field(page, '手机号').fill('13800000001')
  await page.getByLabel('密码', { exact: true }).fill('123456')
  await page.getByRole('checkbox').check()
  await button(page, '登录').click()
  await expect(page.getByText('账号已被禁用')).toBeVisible()
})

test('a new member tells the shop what it asks for', async ({ page, mall }) => {
  await page.goto('/pagesLogin/register')
  // Eleven digits that change with the time: at 1700000123456 ms the last nine are 000123456,
  // which gives 17000123456. The numbers repeat after 10^9 ms, about eleven and a half days.
  await field(page, '手机号').fill(`17${String(Date.now()).slice(-9)}`)
  await fillCodes(page, () => mall.codes())
  await page.getByRole('checkbox').check()
  await button(page, '注册').click()

  await button(page, '确认').click()
  await expect(page.getByText('请填写姓名')).toBeVisible()
  await page.getByPlaceholder('请输入姓名').fill('林小满')
  await button(page, '确认').click()
  await expect(page.getByText('请选择分组')).toBeVisible()
  await button(page, '请选择').click()
  await page.locator('.van-picker__confirm').click()
  await page.getByRole('main').getByRole('button', { name: '确认' }).click()
  await expect(page).toHaveURL(/pages\/index\/index/)
})

test('a forgotten password is replaced', async ({ page, mall }) => {
  const { mobile } = await mall.login()
  await page.goto('/pagesLogin/index')
  await button(page, '忘记密码？').click()
  await expect(page.getByRole('heading', { name: '密码找回' })).toBeVisible()
  await field(page, '手机号').fill(mobile)
  await fillCodes(page, () => mall.codes())
  // Letters alone are refused; the second try below has a hyphen and a digit as well.
  await page.getByLabel('新密码').fill('abcdefgh')
  await button(page, '重置密码').click()
  await expect(page.getByText('请输入正确格式的密码')).toBeVisible()
  await page.getByLabel('新密码').fill('longjing-2')
  await button(page, '重置密码').click()

  // The old password must fail before the new one is tried, or the reset might have changed
  // nothing.
  await page.getByLabel('密码', { exact: true }).fill('123456')
  await field(page, '手机号').fill(mobile)
  await page.getByRole('checkbox').check()
  await button(page, '登录').click()
  await expect(page.getByText('手机号或密码错误')).toBeVisible()
  await page.getByLabel('密码', { exact: true }).fill('longjing-2')
  await button(page, '登录').click()
  await expect(page).toHaveURL(/pages\/index\/index/)
})

test('a phone that belongs to another account brings the two together', async ({ page, mall }) => {
  await mall.login({ mobile: '', nickname: '新朋友' })
  // Each login's start script stores its session only where none is stored yet, so the page keeps
  // one session. The test counts on the first, the member without a phone; `other` lends its
  // number, and its id for the last check.
  const other = await mall.login({ nickname: '老茶客' })
  await page.goto('/pagesMember/bindTel/mobile')
  await field(page, '手机号').fill(other.mobile)
  await fillCodes(page, () => mall.codes())
  await button(page, '确认绑定').click()

  await expect(page.getByRole('heading', { name: '老茶客' })).toBeVisible()
  // The back key takes back the question, not the page.
  await button(page, '使用此账号登录').click()
  await page.goBack()
  await expect(page.getByRole('alertdialog')).toBeHidden()
  await button(page, '使用此账号登录').click()
  await button(page, '确定').click()
  await expect(page).toHaveURL(/pages\/index\/index/)
  // Links and shares carry the account that is now in use.
  expect(await page.evaluate(() => localStorage.getItem('memberId'))).toBe(other.id)
})
