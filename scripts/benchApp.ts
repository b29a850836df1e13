// How the web build feels on a slow phone: the browser runs at a quarter of its speed.
import { readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import type { CDPSession } from 'playwright-core'
import { openBrowser } from '../e2e/openBrowser'
import { enterCredentials, playOnDevice } from '../e2e/phone'
import { screenLinks } from '../e2e/screenLinks'
import { startServer } from '../local-services/server'

/**
 * Read only for the list of file sizes at the end; main does not hand it to the server.
 */
const BUILD = process.env.WEB_BUILD ?? 'dist'
const SLOWDOWN = 4
const ROUNDS = 30
/** The app waits so long before it restores its stores. */
const FIXED_WAIT = 1000

/** The browser reports tasks from 50 ms on. */
const WATCH_TASKS = `
  window.tasks = []
  new PerformanceObserver(list => tasks.push(...list.getEntries().map(task => task.duration))).observe({ type: 'longtask' })
`

/** Asking from outside would add the pauses between the questions, up to half a second. */
const WATCH_TABS = `
  window.tabsShown = new Promise(resolve => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('[role=tab]')) return
      observer.disconnect()
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())))
    }).observe(document, { childList: true, subtree: true })
  })
`

/** Data + code. The engine goes on compiling what runs often, so its code grows where nothing leaks. */
async function memoryOf(devTools: CDPSession) {
  // A closed map is held until its last tiles have been decoded.
  await new Promise(resolve => setTimeout(resolve, 3000))
  // Only the attached tools keep what was logged.
  await devTools.send('Runtime.discardConsoleEntries')
  // The snapshot comes as pieces of one JSON text, which can be parsed only when all of them are
  // joined.
  let text = ''
  const collect = ({ chunk }: { chunk: string }) => {
    text += chunk
  }
  // The pieces are sent while the snapshot command runs, so the listener must be there before it.
  // It is taken off afterwards, or it would go on adding the next snapshot to this text.
  devTools.on('HeapProfiler.addHeapSnapshotChunk', collect)
  await devTools.send('HeapProfiler.takeHeapSnapshot')
  devTools.off('HeapProfiler.addHeapSnapshotChunk', collect)
  // Without this, garbage that merely waits to be collected would count as used.
  await devTools.send('HeapProfiler.collectGarbage')
  const { usedSize } = await devTools.send('Runtime.getHeapUsage')

  const { snapshot, nodes } = JSON.parse(text)
  const { node_fields: fields, node_types: types } = snapshot.meta
  let codeSize = 0
  // The nodes lie in one flat list of numbers, each node taking as many as there are fields: with
  // 7 fields, the third begins at 14. Its first number is the type, an index into types[0]; the
  // place of the size is looked up by name.
  for (let node = 0; node < nodes.length; node += fields.length) {
    if (types[0][nodes[node]] === 'code') codeSize += nodes[node + fields.indexOf('self_size')]
  }
  // The heap's total includes the code, so it is subtracted: 52,400,000 bytes used with 12,100,000
  // of code read "40.3 + 12.1".
  return `${megabytes(usedSize - codeSize)} + ${megabytes(codeSize)}`
}

const megabytes = (bytes: number) => (bytes / 1e6).toFixed(1)

async function main() {
  const server = await startServer()
  const browser = await openBrowser()
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  const devTools = await page.context().newCDPSession(page)
  const slowDown = (rate: number) => devTools.send('Emulation.setCPUThrottlingRate', { rate })
  // Waits a fixed time, not for a sign that the screen is ready. Within longestTask that wait is
  // part of the work, so late tasks count too.
  const open = async (link: string, time = 2000) => {
    await playOnDevice(page, 'openLink', `talverobeta://${link}`)
    await page.waitForTimeout(time)
  }
  // A reload runs the init scripts again, so tasks and tabsShown begin afresh with each start.
  const restart = async () => {
    await page.reload({ waitUntil: 'commit' })
    await page.getByRole('tab').first().waitFor()
  }
  // Leaves the button pressed. The caller must release it, and thereby decides whether the release
  // is measured.
  const drag = async (from: [number, number], to: [number, number]) => {
    await page.mouse.move(...from)
    await page.mouse.down()
    await page.mouse.move(...to, { steps: 30 })
  }
  async function longestTask(name: string, work: () => Promise<unknown>) {
    await page.evaluate('tasks = []')
    await work()
    // The 0 stands in for an empty list, where Math.max would give -Infinity. It is printed as "<
    // 50", since shorter tasks are not reported.
    const time = await page.evaluate<number>('Math.max(0, ...tasks)')
    console.log(`${(time ? time.toFixed(0) : '< 50').padStart(6)} ms  ${name}`)
  }

  // Both scripts must be registered before the first goto, as they run only in documents loaded
  // afterwards.
  await page.addInitScript(WATCH_TASKS)
  await page.addInitScript(WATCH_TABS)
  await page.goto(server.url)
  await page.getByText('Log in now').click()
  await page.getByText('Skip').click()
  await open('profile')
  await enterCredentials(page)

  // At the second start the browser stores the code that it has compiled; from the third on it reads that.
  for (const start of ['Second', 'Third']) {
    await page.waitForTimeout(3000)
    await restart()
    // evaluate waits for the promise. Its time counts from the start of the navigation, so 1450 ms
    // is printed as 450.
    const time = (await page.evaluate<number>('tabsShown')) - FIXED_WAIT
    console.log(`${start} start: tabs ${time.toFixed(0)} ms after the fixed wait`)
  }

  console.log(`Longest task, slowed ${SLOWDOWN} times:`)
  // The starts above were timed at full speed; from here until the rate is set back to 1, all is
  // slowed.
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
  console.log(`Memory in MB, data + compiled code, before and after ${ROUNDS} visits:`)
  for (const link of screenLinks.filter(link => /hotel|tour-map|product/.test(link))) {
    // Goes to the screen and then to the first part of its link, so "explore/search" is left for
    // "explore".
    const visit = () => open(link, 700).then(() => open(link.split('/')[0] ?? '', 600))
    // One visit comes before the first measurement, so that what is loaded only once does not look
    // like growth.
    await visit()
    const before = await memoryOf(devTools)
    for (let round = 0; round < ROUNDS; round++) await visit()
    console.log(`  ${before} -> ${await memoryOf(devTools)}  ${link.slice(0, 50)}`)
  }

  await browser.close()
  await server.stop()

  // The recursive listing gives paths relative to BUILD, which is why they are joined to it again
  // for their size.
  for (const file of readdirSync(BUILD, { recursive: true, encoding: 'utf8' })) {
    if (/\.(js|hbc)$/.test(file)) console.log(`${file}: ${megabytes(statSync(join(BUILD, file)).size)} MB`)
  }
}

main()
