import type { Page } from 'playwright-core'
import { createPhone, playOnDevice } from './phone'

const phone = createPhone()

const HOTEL = 'imported-content-pool-hotel-103279'
const BOOKABLE_RESTAURANT = 'imported-content-pool-gastronomie-106929'
const TOUR = 'tour_7158136'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last()

test('a link that starts the app opens its record, from where the guest finds the way and the hours', async () => {
  const page = await phone.openApp({ link: `talverobeta://explore/detail/${HOTEL}` })
  await page.getByText('Essential information').waitFor()
  await page.evaluate('window.open = url => { window.opened = url }')

  await button(page, 'Directions').click()
  const opened = await (await page.waitForFunction('window.opened')).jsonValue()
  expect(opened).toMatch(/^https:.*\?api=1&query=46\.\d+,9\.\d+$/)

  await button(page, /^Hours/).click()
  await page.getByText('Monday').waitFor()
})

test('a link to another record starts the screen anew, and one to no record leads to the search', async () => {
  const page = await phone.openApp({ link: `talverobeta://explore/detail/${HOTEL}` })
  await page.getByText('Essential information').waitFor()

  await playOnDevice(page, 'openLink', `talverobeta://explore/detail/${TOUR}`)
  await page.getByRole('img', { name: 'Elevation profile' }).waitFor()

  await playOnDevice(page, 'openLink', 'talverobeta://explore/detail/nothing')
  await page.getByText('Essential information').last().waitFor({ state: 'hidden' })
  await button(page, 'Search for something else').click()
  await page.getByRole('textbox').waitFor()
})

test('a restaurant without a free table offers a call', async () => {
  const page = await phone.openApp({ link: `talverobeta://explore/detail/${BOOKABLE_RESTAURANT}` })
  await button(page, 'Book a table').click()

  await button(page, /^Call now: \+41/).waitFor()
  expect(await button(page, 'Log in to reserve').isDisabled()).toBe(true)
})
