import type { Page } from '@playwright/test'
import { MENU_ENTRY, openHome, REST } from './openHome'
import { test } from './slowPhone'
import { note } from './table'

/** From the next touch to the frame that shows another page, be it only its outline. */
function timeToNextPage(page: Page) {
  return page.evaluate(() => new Promise<number>(resolve => {
    const shown = () => document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.closest('main')
    const left = shown()
    addEventListener('pointerdown', ({ timeStamp }) => requestAnimationFrame(function look() {
      const now = shown()
      if (!now || now === left) requestAnimationFrame(look)
      else setTimeout(() => resolve(performance.now() - timeStamp))
    }), { capture: true, once: true })
  }))
}

const taps = { 'a tap in the first seconds': 0, 'a tap once the first page is at rest': REST }

for (const [tap, wait] of Object.entries(taps)) {
  test(tap, async ({ page }) => {
    await openHome(page)
    await page.waitForTimeout(wait)
    const time = timeToNextPage(page)
    await page.getByRole('button', { name: MENU_ENTRY, exact: true }).tap()

    note({ what: `Next page: its first frame after ${tap}`, value: await time, unit: 'ms', goal: 'at most 110 ms' })
  })
}
