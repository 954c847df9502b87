/*
 * Swipes through a menu of three entries, one per slide, with real touch events, and checks that
 * it wraps around at both ends. The entry in view is checked after each of the first two swipes,
 * and a tap at the end shows that the slide reached works as a link.
 */
import { decorateApi } from '@/api/decorateApi'
import { expect, test } from '../mall'

test('a menu can be swiped round and round, also by a thumb that slips down', async ({ page, mall }) => {
  const data = ['茶饮', '零食', '水果'].map((text, index) => ({ text, linkurl: `/pagesGoods/goodList/index?category_id=${index + 1}` }))
  await mall.answer(decorateApi.decorateNewIndex, {
    error: 0,
    page: { id: 1, common: { title: '菜单' }, content: [{ id: 'menu', style: { rownum: 1, pagenum: 1, scrollstyle: 1 }, data }] },
  })
  await page.goto('/pagesCustom/index/index?pageId=1')
  // At both ends stand copies, which nobody can use.
  const entry = (name: string) => page.getByRole('button', { name }).and(page.locator(':not([inert] *)'))
  await expect(entry('茶饮')).toBeInViewport()

  // Touches are sent through the DevTools protocol, which works in Chromium only.
  const finger = await page.context().newCDPSession(page)
  async function swipe(from: number, to: number) {
    // Eleven points: from 50 to 320 the finger moves 27 pixels to the side per step, and 4 down,
    // so y slips from 100 to 140.
    const points = Array.from({ length: 11 }, (_, step) => ({ x: from + (to - from) * step / 10, y: 100 + 4 * step }))
    // The first point (step 0) starts the touch, the others move it; each is awaited to keep them
    // in order.
    for (const [step, point] of points.entries()) await finger.send('Input.dispatchTouchEvent', { type: step ? 'touchMove' : 'touchStart', touchPoints: [point] })
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  }
  // To the right from the first entry comes the last, 水果; to the left again the first, and once
  // more the second, whose link has category_id=2.
  await swipe(50, 320)
  await expect(entry('水果')).toBeInViewport()
  await swipe(320, 50)
  await expect(entry('茶饮')).toBeInViewport()
  await swipe(320, 50)
  await entry('零食').click()
  await expect(page).toHaveURL(/category_id=2/)
})
