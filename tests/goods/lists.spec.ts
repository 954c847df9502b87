/*
 * Checks the goods list from first load to last row: retry after a lost answer, sorting,
 * filtering, searching, an empty result, and scrolling through a long list. The last test opens a
 * single goods instead and saves its poster. Answers are replaced through `mall` where a failure
 * is needed; the rest come from the demo mall.
 */
import { goodApi } from '@/api/goodApi'
import { NOTHING_FOUND_CODE } from '@/api/http/resultCodes'
import { expect, test } from '../mall'

test('a buyer sorts, filters and searches a list, and stays among the goods of a coupon', async ({ page, mall }) => {
  await mall.silence(goodApi.goodList)
  await page.goto('/pagesGoods/goodList/index?from=coupon&coupon_id=7')
  const again = page.getByRole('button', { name: '重新加载' })
  await expect(again).toBeVisible()
  // The aborted requests end here; the retry is answered by the mall.
  await page.context().unrouteAll()
  await again.tap()

  const seen = page.locator('.page:not(.covered)')
  const first = seen.getByRole('article').first()
  await seen.getByRole('button', { name: '价格' }).tap()
  await expect(first).toContainText('厨房海绵擦')
  await seen.getByRole('button', { name: '销量' }).tap()
  await expect(first).toContainText('竹浆本色抽纸')
  // Each tap turns a tab round, and the others don't forget their side.
  await seen.getByRole('button', { name: '价格' }).tap()
  await expect(first).toContainText('三人沙发')

  await seen.getByRole('button', { name: '筛选' }).tap()
  const drawer = page.getByRole('dialog', { name: '筛选' })
  await drawer.getByRole('button', { name: '咖啡冲调' }).tap()
  await drawer.getByRole('button', { name: '确定' }).tap()
  await expect(seen.getByRole('article')).toHaveCount(4)
  await expect(first).toContainText('有机纯牛奶')

  await seen.getByRole('button', { name: '请搜索商品' }).tap()
  await seen.getByRole('searchbox').fill(' 云南 ')
  await seen.getByRole('searchbox').press('Enter')
  // The escapes are 云南 in UTF-8 and the pattern ends right after them, so the spaces typed around
  // the word are gone, while the coupon stays in the address.
  await expect(page).toHaveURL(/goodList\/index\?from=coupon&coupon_id=7&keywords=%E4%BA%91%E5%8D%97$/)
  await expect(seen.getByRole('article')).toHaveCount(2)

  // The word is there for the next time.
  await seen.getByRole('button', { name: '云南', exact: true }).tap()
  await seen.getByRole('listitem').getByRole('button', { name: '云南', exact: true }).tap()
  await expect(seen.getByRole('article')).toHaveCount(2)
})

test('a search without a hit is no failure', async ({ page, mall }) => {
  // An empty result comes as an error code, which the page must show as no hits instead of a
  // failed load.
  await mall.refuse(goodApi.goodList, NOTHING_FOUND_CODE, '没有找到商品')
  await page.goto('/pagesGoods/goodList/index?keywords=无')
  await expect(page.getByText('没找到相关宝贝')).toBeVisible()
})

test('a long list goes on to its last goods, and back to its first', async ({ page }) => {
  await page.goto('/pagesGoods/goodList/index')
  const list = page.getByRole('main')
  const first = list.getByText('明前西湖龙井')
  await expect(first).toBeVisible()
  while (!await list.getByText('已加载全部数据').isVisible()) await list.evaluate(main => main.scrollBy(0, 600))
  await list.evaluate(main => main.scrollTo(0, main.scrollHeight))
  await expect(list.getByText('私教体验课')).toBeInViewport()
  // Holds for a row that is taken out of the document as well as for one not displayed; being
  // scrolled out of view would not be enough.
  await expect(first).toBeHidden()
  await list.evaluate(main => main.scrollTo(0, 0))
  await expect(first).toBeInViewport()
})

test('a registered sharer passes on a goods of the video account as a picture', async ({ page, mall }) => {
  await mall.login({ order_num: 12 })
  await page.goto('/pagesGoods/ecDetail/index?goods_id=101')
  await page.getByRole('button', { name: '分享赚钱' }).tap()
  await page.getByRole('button', { name: '生成海报' }).tap()
  // Waits from before the tap, or a quick download could be missed.
  const download = page.waitForEvent('download')
  await page.getByRole('button', { name: '保存图片' }).tap()
  await download
  await expect(page.getByText('保存成功')).toBeVisible()
})
