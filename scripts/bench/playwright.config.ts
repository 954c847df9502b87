/*
 * Runs the bench files against a fresh demo build, on top of the main test settings, which the
 * later keys override. Three repeats give the table its middle value, and one worker keeps runs
 * from competing.
 */
import { defineConfig } from '@playwright/test'
import tests from '../../playwright.config.ts'

const port = '5190'
const baseURL = `http://localhost:${port}`
const outDir = 'node_modules/.cache/bench'

export default defineConfig({
  ...tests,
  testDir: '.',
  testMatch: '*.bench.ts',
  outputDir: '../../test-results/bench',
  repeatEach: 3,
  workers: 1,
  reporter: [['dot'], ['./table.ts']],
  webServer: {
    // The mode keeps a deployment's own settings out: the demo mall answers.
    command: `npx vite build --mode demo --outDir ${outDir} && npx vite preview --port ${port} --strictPort --outDir ${outDir}`,
    cwd: '../..',
    env: { PORT: port },
    url: baseURL,
    timeout: 300_000,
  },
  use: { ...tests.use, baseURL, trace: 'off', screenshot: 'off' },
})
