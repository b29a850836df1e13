/*
 * Launches Chromium from the path in CHROMIUM, or else from the first listed one that exists.
 */
import { existsSync } from 'node:fs'
import { chromium } from 'playwright-core'
import browsers from '../scripts/browsers.json'

const executablePath = [process.env.CHROMIUM, ...browsers].find(path => path && existsSync(path))

export const openBrowser = (args: string[] = []) =>
  chromium.launch({ executablePath, args: ['--no-sandbox', ...args] })
