/*
 * Tests applications for a refund or an exchange on an order that has arrived. `apply` walks from
 * the list to the form and fills in the reasons and the description, but leaves the sending to the
 * test. One test then sends it twice and follows it until the parcel is on its way back; the other
 * checks where the buyer lands after applying and after cancelling.
 */
import type { Page } from '@playwright/test'
import type { Operation } from '@/api/http/operation'
import { Buffer } from 'node:buffer'
import { orderApi } from '@/api/orderApi'
import { expect, test } from '../mall'

const seen = (page: Page) => page.locator('.page:not(.covered)')
/**
 * A plain string matches any part of a name here, so '提交' would also find '提交申请'. Where several
 * buttons can match, the callers pick one with `first` or `last`.
 */
const button = (page: Page, name: string | RegExp) => seen(page).getByRole('button', { name })
const PICTURE = { name: 'cup.png', mimeType: 'image/png', buffer: Buffer.from('iVBORw0KGgo=', 'base64') }

/** Opens an order that has arrived, and writes an application for all of it. */
async function apply(page: Page, kind: string) {
  await page.goto('/pagesOrder/list?status=finish')
  await button(page, '订单详情').first().tap()
  await button(page, '申请售后').last().tap()
  await button(page, kind).tap()
  await button(page, /请至少选择一项/).tap()
  const sheet = page.getByRole('dialog', { name: '退款原因' })
  // The reasons are ticked in the opposite order to the one expected in the request, so the order
  // of the taps must not decide how they are joined.
  await sheet.getByRole('checkbox', { name: '包装破损或漏液' }).tap()
  await sheet.getByRole('checkbox', { name: '不想要了' }).tap()
  await sheet.getByRole('button', { name: '确认' }).tap()
  await seen(page).getByRole('textbox', { name: `${kind}说明` }).fill('瓶盖漏液')
}

test('goods go back: an application that failed once is sent as it stands, then the parcel', async ({ page, mall }) => {
  await mall.login({ order_num: 3 })
  await apply(page, '退货退款')
  const amount = seen(page).getByRole('textbox', { name: '退款金额' })
  const paid = await amount.inputValue()
  // More than was paid for the goods. Leaving the field has to bring back the amount it held
  // before.
  await amount.fill('9999')
  await amount.blur()
  await expect(amount).toHaveValue(paid)
  const chooser = page.waitForEvent('filechooser')
  await button(page, '添加图片').tap()
  await (await chooser).setFiles(PICTURE)

  const sent: string[] = []
  // The paths of all posts are gathered from here on, the refused one included, and `countOf`
  // compares their ends with the path of an operation.
  page.on('request', request => request.method() === 'POST' && sent.push(new URL(request.url()).pathname))
  const countOf = ({ endpoint: { api } }: Operation) => sent.filter(path => path.endsWith(api)).length

  await mall.refuse(orderApi.refundSubmit, 1, '系统繁忙')
  await button(page, '提交申请').tap()
  await expect(page.getByText('系统繁忙')).toBeVisible()
  // Clears the routes set so far on the context, so the delay is set only after it.
  await page.context().unrouteAll()
  await mall.delay(orderApi.refundSubmit, 300)
  // Created after the refusal, so it catches the second application and not the first.
  const request = page.waitForRequest(request => request.url().endsWith(orderApi.refundSubmit.endpoint.api))
  await button(page, '提交申请').dblclick()
  const application = new URLSearchParams((await request).postData() ?? '')
  expect(application.get('reason')).toBe('不想要了;包装破损或漏液')
  expect(JSON.parse(application.get('images') ?? '')).toHaveLength(1)
  await expect(seen(page).getByRole('heading', { name: '发起申请' })).toBeVisible()
  // The picture goes up once and serves both attempts. Two applications are the refused one and
  // the repeated one; a third would mean that the double click was not held back.
  expect([countOf(orderApi.uploadFile), countOf(orderApi.refundSubmit)]).toEqual([1, 2])

  // The merchant looks at it a moment later.
  await expect(async () => {
    // Reloading goes on until the approval shows, with three seconds for each round. `toPass` sets
    // no limit by itself, so the timeout of the test ends it if the approval never comes.
    await page.reload()
    await expect(seen(page).getByRole('heading', { name: '商家通过审核' })).toBeVisible({ timeout: 3000 })
  }).toPass()
  await button(page, '查看并填写快递信息').tap()
  await button(page, /快递公司/).tap()
  await button(page, '中通快递').tap()
  await seen(page).getByRole('textbox', { name: '快递单号' }).fill('ZT20270101')
  await button(page, '提交').tap()
  await expect(seen(page).getByRole('heading', { name: '已退货' })).toBeVisible()
})

test('who has applied comes back to the order, not to the form', async ({ page, mall }) => {
  await mall.login({ order_num: 3 })
  await apply(page, '换货')
  const order = new URL(page.url()).searchParams.get('order_id')
  await button(page, '提交申请').tap()
  await expect(seen(page).getByRole('heading', { name: '发起申请' })).toBeVisible()
  await page.goBack()
  // One step back skips the form, so the page of the application must have taken its place in the
  // history. A string is compared with the whole address, so further parameters would fail here.
  await expect(page).toHaveURL(`/pagesOrder/detail?order_id=${order}`)

  await button(page, '售后详情').tap()
  await button(page, '取消申请').tap()
  await page.getByRole('alertdialog').getByRole('button', { name: '确定' }).tap()
  await expect(page).toHaveURL(`/pagesOrder/detail?order_id=${order}`)
  // Once the application is cancelled, the goods can be applied for again.
  await expect(button(page, '申请售后').first()).toBeVisible()
})
