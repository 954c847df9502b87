import type { CDPSession, JSHandle, Page } from '@playwright/test'
import type { App } from 'vue'
import type { Router } from 'vue-router'
import { test as base } from '@playwright/test'

interface Root extends Element { __vue_app__: App }

/** The app on a phone whose processor is four times slower than this machine's. */
export const test = base.extend<{ devtools: CDPSession }>({
  devtools: [async ({ page }, use) => {
    const devtools = await page.context().newCDPSession(page)
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
    await use(devtools)
  }, { auto: true }],
})

/** Opens the first page and lets it come to rest; the router that comes back opens any other. */
export async function openApp(page: Page): Promise<JSHandle<Router>> {
  await page.goto('/')
  await page.getByRole('main').waitFor()
  await page.waitForTimeout(2000)
  return page.evaluateHandle(() => document.querySelector<Root>('#app')!.__vue_app__.config.globalProperties.$router)
}
