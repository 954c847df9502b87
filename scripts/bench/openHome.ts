import type { Page } from '@playwright/test'

/** 1.6 Mbit/s, in bytes a second. */
const SPEED = 200_000
const SLOW_NETWORK = { offline: false, latency: 150, downloadThroughput: SPEED, uploadThroughput: SPEED }

/** An entry of the bottom menu, and one that leads to goods. */
export const MENU_ENTRY = '我的'
const GOODS_ENTRY = '茶饮咖啡'

/** Milliseconds after which the first page loads nothing more by itself. */
export const REST = 8000

/** Opens the first page over a slow network, marks when it was "drawn", and tells when the buyer could tap its menu and the way to its goods. */
export async function openHome(page: Page) {
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('Network.emulateNetworkConditions', SLOW_NETWORK)
  await page.addInitScript(() => new MutationObserver((_, observer) => {
    if (!document.querySelector('main')) return
    performance.mark('drawn')
    observer.disconnect()
  }).observe(document, { childList: true, subtree: true }))
  await page.goto('/', { waitUntil: 'commit' })
  const time = await page.waitForFunction(names => {
    const buttons = Array.from(document.querySelectorAll('button'))
    const canBeTapped = (name: string) => buttons.some(button => {
      const { x, y, width, height } = button.getBoundingClientRect()
      return button.textContent.trim() === name && button.contains(document.elementFromPoint(x + width / 2, y + height / 2))
    })
    return names.every(canBeTapped) && performance.now()
  }, [MENU_ENTRY, GOODS_ENTRY])
  return Number(await time.jsonValue())
}
