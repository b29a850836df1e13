import { resolve } from 'node:path'
import type { Browser, BrowserContextOptions } from 'playwright-core'
import { startServer } from '../local-services/server'
import { openBrowser } from './openBrowser'

/** A browser for the page of all components; its pages take addresses like `/?section=buttons`. */
export function createKit() {
  let server: Awaited<ReturnType<typeof startServer>>
  let browser: Browser

  beforeAll(async () => {
    server = await startServer({ webBuild: resolve(process.env.KIT_BUILD ?? 'dist-kit') })
    browser = await openBrowser()
  })
  afterAll(async () => {
    await browser?.close()
    await server?.stop()
  })

  return { newPage: (options: BrowserContextOptions) => browser.newPage({ ...options, baseURL: server.url }) }
}
