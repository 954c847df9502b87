/*
 * Scrolls a list of a thousand goods to its end and notes how long the frames took and how much
 * memory is in use afterwards. The figures are noted, not asserted.
 */
import { openApp, test } from './slowPhone'
import { note } from './table'

/** A category of the demo shop. */
const THOUSAND_GOODS = '/pagesGoods/goodList/index?category_id=1000'
/**
 * The line that the list shows once everything is loaded.
 */
const END = '已加载全部数据'

test('a thousand goods', async ({ page, devtools }) => {
  test.setTimeout(300_000)
  const router = await openApp(page)
  // Goes there inside the running app, without loading the document again.
  await router.evaluate((router, path) => router.push(path), THOUSAND_GOODS)
  const list = page.locator('.page:not(.covered) > main')
  await list.getByRole('article').first().waitFor()
  await page.waitForTimeout(2000)

  // This function runs in the browser and can't see END, so the text is handed over as an
  // argument.
  const frames = await list.evaluate(async (scroller, end) => {
    const lengths: number[] = []
    // Being at the bottom isn't enough, as more goods may still be loading. The 1 allows for
    // fractions of a pixel.
    const isAtEnd = () => scroller.scrollTop + scroller.clientHeight >= scroller.scrollHeight - 1 && scroller.lastElementChild?.textContent.includes(end)
    let last = await new Promise(requestAnimationFrame)
    while (!isAtEnd()) {
      scroller.scrollTop += 100
      const now = await new Promise<number>(requestAnimationFrame)
      lengths.push(now - last)
      last = now
    }
    // Ascending, which the figures below rely on: of 250 frames they take number 247, counted from
    // 0, and the last.
    return lengths.sort((one, other) => one - other)
  }, END)

  // Without this, garbage left by the scrolling would count as memory in use.
  await devtools.send('HeapProfiler.collectGarbage')
  const { usedSize } = await devtools.send('Runtime.getHeapUsage')
  note({ what: 'A thousand goods scrolled: 99 of 100 frames within', value: frames[Math.floor(frames.length * 0.99)]!, unit: 'ms' })
  note({ what: 'A thousand goods scrolled: longest frame', value: frames.at(-1)!, unit: 'ms', goal: 'at most 50 ms' })
  note({ what: 'A thousand goods at their end: memory', value: usedSize / 1e6, unit: 'MB' })
})
