import { existsSync } from 'node:fs'
import { chromium } from 'playwright-core'

const executablePath = [process.env.CHROMIUM, '/usr/bin/chromium', '/usr/bin/google-chrome'].find(
  path => path && existsSync(path),
)

export const openBrowser = (args: string[] = []) =>
  chromium.launch({ executablePath, args: ['--no-sandbox', ...args] })
