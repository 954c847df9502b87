/*
 * Tests the pop-ups of the home page in turn: gifts for an invited new member, and red packets
 * that are opened one by one. The first test closes each round by waiting for its last request;
 * the second keeps its packets in an array that both answers share, so opening one shortens the
 * list.
 */
import { creditShopApi } from '@/api/creditShopApi'
import { decorateApi } from '@/api/decorateApi'
import { memberApi } from '@/api/memberApi'
import { hoursFromNow } from '../../demo/server/time'
import { expect, test } from '../mall'

test('a new member who was invited gets two gifts, one after the other and only once', async ({ page, mall }) => {
  await mall.login({ create_time: hoursFromNow(0) })
  await mall.answer(decorateApi.decorateNewIndex, {
    error: 0,
    page: { id: 1, common: {}, content: [{ id: 'title', params: { title: '好物', showmore: '1', subTitle: '看看', linkurl: '/pagesGoods/detail/index' } }] },
  })
  /** The last question of a round: until then every pop-up has had its turn. */
  const roundEnds = () => page.waitForResponse(response => response.url().endsWith(creditShopApi.getcreditClean.endpoint.api))
  await page.goto('/pages/index/index?ird=5')
  const popup = page.getByRole('dialog')

  await expect(popup).toHaveAccessibleName('新人礼包', { timeout: 15_000 })
  await expect(popup.getByText('新人专享积分')).toBeVisible()
  await popup.getByRole('button', { name: '立即领取' }).tap()
  await expect(popup).toHaveAccessibleName('奖励已到账')
  // The wait begins before the closing tap, since that tap lets the round run on to its last
  // question.
  const firstRound = roundEnds()
  await popup.getByRole('button', { name: '关闭' }).tap()
  await firstRound

  await page.getByText('看看').tap()
  await expect(page).toHaveURL(/detail/)
  const secondRound = roundEnds()
  await page.goBack()
  await secondRound
  // Hidden proves something only now: earlier, a pop-up might still have been on its way.
  await expect(popup).toBeHidden()
})

test('a red packet shows what was received, and the next one waits', async ({ page, mall }) => {
  await mall.login()
  const waiting = ['5.20', '8.80'].map((money, place) => ({ id: String(place), scene: 11, money, create_time: '', expire_time: hoursFromNow(9), extend: {} }))
  await mall.answer(memberApi.getNoRedpacket, () => ({ error: 0, list: waiting }))
  // Only the packet at the head can be opened: id 0 matches, is shifted out and succeeds, and id 1
  // moves up. A second request for 0, or one for 1 before its turn, gets error 1.
  await mall.answer(memberApi.getRedpacket, (_, params) => waiting[0]?.id === params.get('id') && waiting.shift() ? { error: 0 } : { error: 1 })
  await page.goto('/')
  const popup = page.getByRole('dialog')

  await page.getByRole('button', { name: '待领取(2)' }).tap()
  await popup.getByRole('button', { name: '打开红包' }).tap()
  await expect(popup).toContainText('5.20元')
  await popup.getByRole('button', { name: '查看红包明细' }).tap()
  await expect(page).toHaveURL(/redpacketDetail/)
  await page.goBack()

  await page.getByRole('button', { name: '待领取(1)' }).tap()
  await popup.getByRole('button', { name: '打开红包' }).tap()
  await expect(popup).toContainText('8.80元')
})
