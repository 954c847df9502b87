/*
 * Measures how soon another page shows after a touch, for a menu entry and for a goods. The
 * watcher is set up in the page first, then the tap starts its clock, and its promise gives the
 * times.
 */
import type { Page } from '@playwright/test'
import { MENU_ENTRY, openHome, REST } from './openHome'
import { test } from './slowPhone'
import { note } from './table'

/** From the next touch to the frame that shows another page, be it only its outline, and to the one that has the button. */
function timesAfterTouch(page: Page, button?: string) {
  // Settles only after a touch, so callers must tap before they await it.
  return page.evaluate(button => new Promise<{ firstFrame: number, hasButton: number }>(resolve => {
    // The page under the middle of the screen.
    const shown = () => document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.closest('main')
    const isThere = () => !button || Array.from(document.querySelectorAll('button')).some(({ textContent }) => textContent.trim() === button)
    const left = shown()
    addEventListener('pointerdown', async ({ timeStamp }) => {
      // Looks once a frame. The timeout inside the frame's callback lets the browser paint before
      // the clock is read.
      const when = (condition: () => boolean) => new Promise<number>(resolve => requestAnimationFrame(function look() {
        if (condition()) setTimeout(() => resolve(performance.now() - timeStamp))
        else requestAnimationFrame(look)
      }))
      // No page in the middle doesn't count as another page. Both waits run side by side, each
      // from the touch.
      const [firstFrame, hasButton] = await Promise.all([when(() => ![undefined, null, left].includes(shown())), when(isThere)])
      resolve({ firstFrame, hasButton })
    }, { capture: true, once: true })
  }), button)
}

const taps = { 'a tap in the first seconds': 0, 'a tap once the first page is at rest': REST }

// A test for each wait: the first taps as soon as openHome returns.
for (const [tap, wait] of Object.entries(taps)) {
  test(tap, async ({ page }) => {
    await openHome(page)
    await page.waitForTimeout(wait)
    // Not awaited yet, as the tap has still to come.
    const times = timesAfterTouch(page)
    await page.getByRole('button', { name: MENU_ENTRY, exact: true }).tap()

    note({ what: `Next page: its first frame after ${tap}`, value: (await times).firstFrame, unit: 'ms', goal: 'at most 110 ms' })
  })
}

test('a goods', async ({ page }) => {
  await openHome(page)
  await page.waitForTimeout(REST)
  const goods = page.getByText('丹东 99 草莓')
  // Goods further down may not be in the document yet, so it scrolls until they are.
  while (!await goods.isVisible()) await page.getByRole('main').evaluate(main => main.scrollBy(0, 300))
  await goods.scrollIntoViewIfNeeded()
  await page.waitForTimeout(REST)

  // The button's text marks the moment when the goods can be bought.
  const times = timesAfterTouch(page, '立即购买')
  await goods.tap()

  const { firstFrame, hasButton } = await times
  note({ what: 'Goods page: its first frame after the tap', value: firstFrame, unit: 'ms', goal: 'at most 110 ms' })
  note({ what: 'Goods page: can be bought', value: hasButton, unit: 'ms' })
})
