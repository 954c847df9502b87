/*
 * Drives the running app through its own router and measures memory after many visits, the
 * evenness of scrolling, and what a return to a covered page costs. The tests get the router from
 * openApp and hand their figures to note. In the second test the order matters: the scroll
 * position that the frame loop reaches is the one the return is compared with.
 */
import type { CDPSession } from '@playwright/test'
import { openApp, test } from './slowPhone'
import { note } from './table'

const NEXT_PAGE = '/pagesGoods/goodList/index'

async function usedMegabytes(devtools: CDPSession) {
  // Collected first, so that the figure counts what is still held, not what merely awaits
  // collection.
  await devtools.send('HeapProfiler.collectGarbage')
  const { usedSize } = await devtools.send('Runtime.getHeapUsage')
  return usedSize / 1e6
}

test('fifty pages opened and left', async ({ page, devtools }) => {
  const router = await openApp(page)
  const visit = (times: number) => page.evaluate(async ([router, path, times]) => {
    const frame = () => new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)))
    for (let visits = 0; visits < times; visits++) {
      await router.push(path)
      await frame()
      // Registered before back(), which returns before the navigation is over. The listener
      // removes itself, so none pile up in the measured memory.
      const left = new Promise<void>(resolve => {
        const stop = router.afterEach(() => resolve(stop()))
      })
      router.back()
      await left
      await frame()
    }
  }, [router, NEXT_PAGE, times] as const)

  // What the first visits load and keep for good is thus already in the first figure.
  await visit(20)
  note({ what: 'Memory before', value: await usedMegabytes(devtools), unit: 'MB' })
  await visit(50)
  note({ what: 'Memory after 50 pages opened and left', value: await usedMegabytes(devtools), unit: 'MB', goal: 'as before' })
})

const LONG_PAGE = '/pagesCustom/index/index?pageId=32'
const SHOWN = '.page:not(.covered) > main'

test('a long page', async ({ page }) => {
  const router = await openApp(page)
  await router.evaluate((router, path) => router.push(path), LONG_PAGE)
  await page.waitForTimeout(2000)

  const frames = await page.evaluate(async shown => {
    const scroller = document.querySelector(shown)!
    const lengths: number[] = []
    let last = await new Promise(requestAnimationFrame)
    for (let frame = 0; frame < 600; frame++) {
      scroller.scrollTop += 60
      const now = await new Promise<number>(requestAnimationFrame)
      lengths.push(now - last)
      last = now
    }
    return lengths.sort((one, other) => one - other)
  }, SHOWN)
  // Of 600 sorted lengths this takes index 594, which leaves five longer frames above it.
  note({ what: 'Long page scrolled: 99 of 100 frames within', value: frames[Math.floor(frames.length * 0.99)]!, unit: 'ms' })
  note({ what: 'Long page scrolled: longest frame', value: frames.at(-1)!, unit: 'ms', goal: 'at most 50 ms' })

  const place = () => page.locator(SHOWN).evaluate(({ scrollTop }) => scrollTop)
  const left = await place()
  await router.evaluate((router, path) => router.push(path), NEXT_PAGE)
  await page.waitForTimeout(1000)
  const asked: string[] = []
  // Listens only from here on, so requests of the earlier visits do not count.
  page.on('request', request => request.method() === 'GET' && asked.push(request.url()))
  await page.goBack()
  await page.waitForTimeout(1000)
  note({ what: 'Return to the covered page: what it asks for again', value: asked.length, unit: '', goal: 'none' })
  note({ what: 'Return to the covered page: jump', value: Math.abs(await place() - left), unit: 'px', goal: 'none' })
})
