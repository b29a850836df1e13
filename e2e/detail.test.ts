/*
 * Opens single records by link and checks what their pages offer: directions, hours, pictures, a
 * table or a call. Several tests also steer the sync that brings changed records, because a page
 * has to tell a record that does not exist from one that could not be loaded. They wait for a sync
 * to finish or fail before they look at the screen.
 */
import type { Page, Request } from 'playwright-core'
import { createPhone, leaveAndReturn, playOnDevice } from './phone'

const phone = createPhone()

const HOTEL = 'imported-content-pool-hotel-103279'
const BOOKABLE_RESTAURANT = 'imported-content-pool-gastronomie-106929'
const TOUR = 'tour_7158136'
const HIKE = 'tour_10653069'

/**
 * The template turns a missing body into the text 'null', so `includes` works for such requests as
 * well.
 */
const isSync = (request: Request) => `${request.postData()}`.includes('GetUpdatedExploreContent')
/**
 * Takes the last match, so a name that occurs more than once in the page does not make the click
 * throw.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last()

test('a link that starts the app opens its record, from where the guest finds the way and the hours', async () => {
  const page = await phone.openApp({ link: `talverobeta://explore/detail/${HOTEL}` })
  await page.getByText('Essential information').waitFor()
  // Replaces the browser's `window.open` with a function that keeps the address, so that it can be
  // read and no tab opens.
  await page.evaluate('window.open = url => { window.opened = url }')

  await button(page, 'Directions').click()
  const opened = await (await page.waitForFunction('window.opened')).jsonValue()
  expect(opened).toMatch(/^https:.*\?api=1&query=46\.\d+,9\.\d+$/)

  await button(page, /^Hours/).click()
  await page.getByText('Monday').waitFor()
})

test('the arrow keys turn the pictures of a place', async () => {
  const page = await phone.openApp({ link: `talverobeta://explore/detail/${HOTEL}` })
  await button(page, 'Picture 1 of 4').click()
  // Starting from picture 1, two steps right and one left lead to 2, 3 and 2 again.
  for (const [key, counter] of [
    ['ArrowRight', /^2\/4/],
    ['ArrowRight', /^3\/4/],
    ['ArrowLeft', /^2\/4/],
  ] as const) {
    await page.keyboard.press(key)
    await page.getByText(counter).waitFor()
  }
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

test('what was published a moment ago is not called gone when the network is', async () => {
  const page = await phone.openApp({ link: `talverobeta://explore/detail/${HOTEL}` })
  await page.getByText('Essential information').waitFor()
  // A sync has to succeed first, so that the failing ones planned next are the later ones, at the
  // time the link is opened.
  await Promise.all([page.waitForEvent('requestfinished', isSync), leaveAndReturn(page)])
  await phone.planAnswer('GetUpdatedExploreContent', { times: 1000, drop: true })
  await playOnDevice(page, 'openLink', 'talverobeta://explore/detail/new')
  await page.getByText('This page could not be loaded.').waitFor()

  const names = { id: 'poi', name: null }
  const record = { __typename: 'ExploreContentPoi', id: 'new', contentType: 'poi', primaryCategory: names }
  await phone.planAnswer('GetUpdatedExploreContent', {
    times: 1000,
    data: { updatedExploreContent: { items: [{ ...record, title: { en: 'Ice palace' } }], deleted: [] } },
  })
  // The record must appear by itself as soon as a sync brings it, without another press or link.
  await page.getByRole('heading', { name: 'Ice palace' }).waitFor()
})

test('a hike reads "Open" only once the backend has said so today', async () => {
  await phone.planAnswer('GetUpdatedExploreContent', { times: 1000, drop: true })
  const page = await phone.openApp({ link: `talverobeta://explore/detail/${HIKE}` })
  await page.clock.install({ time: new Date('2027-07-14T10:00:00Z') })
  // Waits for the failed sync, so that the missing "Open" is judged after the backend has been
  // tried.
  await Promise.all([page.waitForEvent('requestfailed', isSync), page.reload()])
  await page.getByText('Level of difficulty').waitFor()
  expect(await page.getByText('Open', { exact: true }).count()).toBe(0)

  await phone.planAnswer('GetUpdatedExploreContent', {
    times: 1000,
    data: { updatedExploreContent: { items: [], deleted: [] } },
  })
  await page.getByText('Open', { exact: true }).waitFor()

  // The app stays in front over midnight.
  await Promise.all([page.waitForEvent('requestfinished', isSync), page.clock.fastForward('14:00:00')])
  // Fourteen hours after 10:00 UTC the next day has begun. What the backend said the day before no
  // longer counts, so the word has to rest on a new sync.
  await page.getByText('Open', { exact: true }).waitFor()
})

test('where nobody can be asked for a free table, a restaurant offers a call', async () => {
  const page = await phone.openApp({ link: `talverobeta://explore/detail/${BOOKABLE_RESTAURANT}` })
  await button(page, 'Book a table').click()

  await page.getByText(/^Tables cannot be booked in the app/).waitFor()
  await button(page, /^Call now: \+41/).waitFor()
  expect(await button(page, 'Log in to reserve').isDisabled()).toBe(true)
})
