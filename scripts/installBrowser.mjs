// Makes sure that a Chromium starts: the one that is there, else Playwright's own, else Debian's.
import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import process from 'node:process'
import { chromium } from '@playwright/test'
import { findBrowser } from './findBrowser.mjs'

const tryBrowser = async () => (await chromium.launch({ executablePath: findBrowser() })).close()

const installs = ['npx playwright install chromium']
if (process.getuid?.() === 0 && existsSync('/etc/debian_version'))
  installs.push('apt-get update && DEBIAN_FRONTEND=noninteractive apt-get install -y chromium fonts-noto-cjk')

for (const install of installs)
  await tryBrowser().catch(() => spawnSync(install, { shell: true, stdio: 'inherit' }))
await tryBrowser()
