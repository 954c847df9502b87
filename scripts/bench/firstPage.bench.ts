/*
 * Opens the home page, lets it come to rest, then reads the browser's own performance entries to
 * note times and download sizes. Only the size of script and style can fail the test by its value;
 * the other goals are just noted.
 */
import { expect } from '@playwright/test'
import { openHome, REST } from './openHome'
import { test } from './slowPhone'
import { note } from './table'

/**
 * In kB of 1000 bytes, as kilobytes() counts them.
 */
const MOST_CODE = 90

// The document may hold some of it too.
const isCode = ({ entryType, name }: PerformanceEntry) => entryType === 'navigation' || /\.(?:css|js)$/.test(name)

/**
 * Counts files by when they were asked for, not when they arrived. With 45 000 and 30 000 bytes
 * asked for before the moment and 20 000 after it, the result is 75.
 */
function kilobytes(files: PerformanceResourceTiming[], askedBefore: number) {
  return files.reduce((sum, { startTime, encodedBodySize }) => startTime < askedBefore ? sum + encodedBodySize : sum, 0) / 1000
}

test('the first page', async ({ page }) => {
  const canBeTapped = await openHome(page)
  await page.waitForTimeout(REST)
  // The document is among the files too, since a navigation entry is also a
  // PerformanceResourceTiming.
  const { firstContent, drawn, largestPicture, files } = await page.evaluate(async () => ({
    firstContent: performance.getEntriesByName('first-contentful-paint')[0]!.startTime,
    drawn: performance.getEntriesByName('drawn')[0]!.startTime,
    largestPicture: await new Promise<number>(resolve => {
      // The paint is long past by now; buffered hands over the recorded entries, of which the last
      // is the largest.
      new PerformanceObserver(list => resolve(list.getEntries().at(-1)!.startTime)).observe({ type: 'largest-contentful-paint', buffered: true })
    }),
    files: performance.getEntries().filter(entry => entry instanceof PerformanceResourceTiming),
  }))
  // Code counts until the page is drawn, pictures and data until the largest picture shows.
  const code = kilobytes(files.filter(isCode), drawn)
  const others = kilobytes(files.filter(file => !isCode(file)), largestPicture)

  note({ what: 'First page: first content', value: firstContent, unit: 'ms', goal: 'at most 450 ms' })
  note({ what: 'First page: menu and goods can be tapped', value: canBeTapped, unit: 'ms', goal: 'at most 1500 ms' })
  note({ what: 'First page: largest picture', value: largestPicture, unit: 'ms', goal: 'at most 2150 ms' })
  note({ what: 'First page: script and style, compressed', value: code, unit: 'kB', goal: `at most ${MOST_CODE} kB` })
  note({ what: 'First page: pictures and data', value: others, unit: 'kB' })
  expect(code, 'kB of script and style that the first page loads').toBeLessThanOrEqual(MOST_CODE)
})
