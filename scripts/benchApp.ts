// How the web build feels on a slow phone: the browser runs at a quarter of its speed.
import { readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { openBrowser } from '../e2e/openBrowser'
import { enterCredentials, playOnDevice } from '../e2e/phone'
import { screenLinks } from '../e2e/screenLinks'
import { startServer } from '../local-services/server'

const SLOWDOWN = 4
const ROUNDS = 30
/** The app waits so long before it restores its stores. */
const FIXED_WAIT = 1000

/** The browser reports tasks from 50 ms on. */
const WATCH_TASKS = `
  window.tasks = []
  new PerformanceObserver(list => tasks.push(...list.getEntries().map(task => task.duration))).observe({ type: 'longtask' })
`

async function main() {
  const server = await startServer()
  const browser = await openBrowser()
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  const devTools = await page.context().newCDPSession(page)
  const slowDown = (rate: number) => devTools.send('Emulation.setCPUThrottlingRate', { rate })
  const open = async (link: string, time = 2000) => {
    await playOnDevice(page, 'openLink', `talverobeta://${link}`)
    await page.waitForTimeout(time)
  }
  const restart = async () => {
    await page.reload({ waitUntil: 'commit' })
    await page.getByRole('tab').first().waitFor()
  }
  const drag = async (from: [number, number], to: [number, number]) => {
    await page.mouse.move(...from)
    await page.mouse.down()
    await page.mouse.move(...to, { steps: 30 })
  }
  async function longestTask(name: string, work: () => Promise<unknown>) {
    await page.evaluate('tasks = []')
    await work()
    const time = await page.evaluate<number>('Math.max(0, ...tasks)')
    console.log(`${(time ? time.toFixed(0) : '< 50').padStart(6)} ms  ${name}`)
  }
  async function memory() {
    await devTools.send('HeapProfiler.collectGarbage')
    return `${((await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6).toFixed(1)} MB`
  }

  await page.addInitScript(WATCH_TASKS)
  await page.goto(server.url)
  await page.getByText('Login now').click()
  await page.getByText('Skip').click()
  await open('profile')
  await enterCredentials(page)

  const start = performance.now()
  await restart()
  console.log(
    `Second start: tabs ${(performance.now() - start - FIXED_WAIT).toFixed(0)} ms after the fixed wait`,
  )

  console.log(`Longest task, slowed ${SLOWDOWN} times:`)
  await slowDown(SLOWDOWN)
  await longestTask('the start', restart)
  await page.waitForTimeout(8000)
  for (const link of screenLinks) await longestTask(`opening ${link.slice(0, 70)}`, () => open(link))

  await open('explore')
  await open('explore/user-search')
  await page.getByRole('textbox').fill('')
  await longestTask('typing', () =>
    page.getByRole('textbox').pressSequentially('mountain hut', { delay: 250 }),
  )
  await open('explore/search?term=Restaurants', 4000)
  await page.mouse.move(200, 500)
  await longestTask('scrolling results', async () => {
    for (let step = 0; step < 60; step++) await page.mouse.wheel(0, 80).then(() => page.waitForTimeout(30))
  })
  await open('explore/search?term=Restaurants&openInMap=true', 8000)
  await longestTask('panning the map', () => drag([300, 300], [80, 400]).then(() => page.mouse.up()))
  await open('explore')
  await open('explore/transport-timetable', 4000)
  await longestTask('dragging on the board', () => drag([60, 300], [320, 700]))
  await page.mouse.up()

  await slowDown(1)
  for (const link of screenLinks.filter(link => /hotel|tour-map|product/.test(link))) {
    const visit = () => open(link, 700).then(() => open(link.split('/')[0] ?? '', 600))
    await visit()
    const before = await memory()
    for (let round = 0; round < ROUNDS; round++) await visit()
    console.log(`Memory before and after ${ROUNDS} times ${link.slice(0, 50)}: ${before}, ${await memory()}`)
  }

  await browser.close()
  await server.stop()

  for (const file of readdirSync('dist', { recursive: true, encoding: 'utf8' })) {
    if (/\.(js|hbc)$/.test(file))
      console.log(`${file}: ${(statSync(join('dist', file)).size / 1e6).toFixed(1)} MB`)
  }
}

main()
