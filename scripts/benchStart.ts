/*
 * Measures how long the app takes to show its tabs when it is loaded again, then lists the sizes
 * of the bundles in `dist`. The first visit clicks through to the tabs untimed.
 */
import { readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { openBrowser } from '../e2e/openBrowser'
import { startServer } from '../local-services/server'

async function main() {
  const server = await startServer()
  const browser = await openBrowser()
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await page.goto(server.url)
  await page.getByText('Login now').click()
  await page.getByText('Skip').click()
  await page.getByRole('tab').first().waitFor()

  const start = performance.now()
  // Returns as soon as the new document begins to load, so the wait for a tab ends the
  // measurement.
  await page.reload({ waitUntil: 'commit' })
  await page.getByRole('tab').first().waitFor()
  console.log(`second start: tabs after ${(performance.now() - start).toFixed(0)} ms`)

  await browser.close()
  await server.stop()

  const bundles = readdirSync('dist', { recursive: true, encoding: 'utf8' }).filter(file =>
    /\.(js|hbc)$/.test(file),
  )
  for (const file of bundles) {
    console.log(`${file}: ${(statSync(join('dist', file)).size / 1_000_000).toFixed(1)} MB`)
  }
}

main()
