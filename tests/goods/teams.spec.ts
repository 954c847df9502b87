/*
 * Follows the open groups of one goods until one has run out, then joins one of the rest.
 */
import { expect, test } from '../mall'

test('a buyer joins a group of others as long as it runs', async ({ page, mall }) => {
  await mall.login()
  await page.clock.install()
  await page.goto('/pagesGoods/detail/index?goods_id=303')
  await page.getByRole('button', { name: '以下用户正在拼团' }).click()

  const sheet = page.getByRole('dialog')
  await expect(sheet.getByText('还差')).toHaveCount(3)
  // Jumps 75 seconds, which ends one of the three; the clock was installed before the page loaded,
  // so its timers follow.
  await page.clock.fastForward('01:15')
  await expect(sheet.getByText('还差')).toHaveCount(2)
  await expect(sheet.getByText('木子')).toBeHidden()

  await sheet.getByRole('button', { name: '去参团' }).first().click()
  await expect(page).toHaveURL(/pagesOrder\/create.*goods_id=303/)
})
