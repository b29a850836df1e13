// Photographs the running app for the top of the README.
import moment from 'moment-timezone'
import { openBrowser } from '../e2e/openBrowser'
import { enterCredentials, playOnDevice } from '../e2e/phone'
import { localNow } from '../local-services/localTime'
import { startServer } from '../local-services/server'

/**
 * The order here is the order of the phones in the picture, from left to right.
 */
const links = [
  'explore',
  'explore/search?term=Trails&openInMap=true',
  'explore/detail/tour_7158136',
  'live',
  'shop',
]
const PHONE = { width: 390, height: 844 }
const GAP = 16

async function main() {
  // Whenever it is taken, the picture shows the valley with its lifts running.
  const time = localNow().hour(11).minute(0).toDate()
  // An offset rather than a fixed moment, so that time goes on: at 15:30 it is −4.5 hours. It
  // changes moment in this process only, and is set before the server starts.
  const shift = time.getTime() - Date.now()
  moment.now = () => Date.now() + shift

  const server = await startServer()
  const browser = await openBrowser()
  const page = await browser.newPage({ viewport: PHONE, locale: 'en-GB' })
  // The page has a clock of its own, which must be set before the app loads and reads it.
  await page.clock.install({ time })
  await page.goto(server.url)
  await page.getByText('Log in now').click()
  await page.getByText('Skip').click()
  await page.getByRole('tab', { name: 'Profile' }).click()
  await enterCredentials(page)

  let pictures = ''
  for (const link of links) {
    await playOnDevice(page, 'openLink', `talverobeta://${link}`)
    await page.waitForTimeout(5000)
    const picture = (await page.screenshot()).toString('base64')
    pictures += `<img src="data:image/png;base64,${picture}" style="border-radius: 24px">`
  }

  // Five phones need 5 × (390 + 16) + 16 = 2046 by 844 + 2 × 16 = 876 pixels.
  await page.setViewportSize({
    width: links.length * (PHONE.width + GAP) + GAP,
    height: PHONE.height + 2 * GAP,
  })
  // Leaves the app, so that the pictures are laid out in an empty document. They are embedded as
  // data and need no server.
  await page.goto('about:blank')
  await page.setContent(
    `<body style="display: flex; gap: ${GAP}px; margin: ${GAP}px; background: #CFD9DD">${pictures}`,
  )
  await page.screenshot({ path: 'screenshots.jpg', quality: 85 })

  await browser.close()
  await server.stop()
}

main()
