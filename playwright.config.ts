import process from 'node:process'
import { defineConfig } from '@playwright/test'
import { findBrowser } from './scripts/findBrowser.mjs'

const port = process.env.PORT ?? '5180'
const baseURL = `http://localhost:${port}`

export default defineConfig({
  testDir: 'tests',
  // Each run empties this folder; one on another port goes on undisturbed.
  outputDir: `test-results/${port}`,
  fullyParallel: true,
  // Enough for a machine that is busy with other things.
  timeout: 60_000,
  expect: { timeout: 10_000 },
  // What only fails in one of two tries is reported as flaky.
  retries: 1,
  reporter: 'list',
  webServer: { command: 'npx vite', env: { PORT: port }, url: baseURL, reuseExistingServer: true },
  use: {
    baseURL,
    viewport: { width: 375, height: 667 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'zh-CN',
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
    launchOptions: { executablePath: findBrowser() },
  },
})
