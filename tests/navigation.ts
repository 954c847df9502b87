/*
 * Calls one of the app's own navigation functions inside the browser, once a page is on top. The
 * module is imported on the first call and kept on `window` for later ones.
 */
import type { Page } from '@playwright/test'
import type * as Navigate from '@/router/navigate'

type Way = 'push' | 'replace' | 'replaceAll' | 'auto'

/** Follows a link as the app's own code does. */
export async function follow(page: Page, way: Way, link: Navigate.Link) {
  await page.locator('.page:not(.covered)').waitFor()
  return page.evaluate(async ([way, link]) => {
    const app = window as { navigate?: typeof Navigate }
    app.navigate ??= await import(new URL('/src/router/navigate.ts', location.origin).href) as typeof Navigate
    await app.navigate[way](link)
  }, [way, link] as const)
}
