/*
 * Walks an invited member, created at this very moment, through two gift pop-ups and then away and
 * back. Each round counts as over when its last request is answered, which is what lets the final
 * check tell a pop-up that stays away from one that is late.
 */
import { creditShopApi } from '@/api/creditShopApi'
import { decorateApi } from '@/api/decorateApi'
import { hoursFromNow } from '../demo/time'
import { expect, test } from './mall'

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
  const firstRound = roundEnds()
  await popup.getByRole('button', { name: '关闭' }).tap()
  await firstRound

  await page.getByText('看看').tap()
  await expect(page).toHaveURL(/detail/)
  // Registered before going back, because the return itself starts the second round.
  const secondRound = roundEnds()
  await page.goBack()
  await secondRound
  await expect(popup).toBeHidden()
})
