import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import process from 'node:process'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

/** The Chromium that CHROMIUM_PATH names, else one on the PATH, else none: Playwright then looks for its own. */
export function findBrowser() {
  const { CHROMIUM_PATH, PATH = '' } = process.env
  return CHROMIUM_PATH || PATH.split(delimiter).flatMap(folder => names.map(name => join(folder, name))).find(existsSync)
}
