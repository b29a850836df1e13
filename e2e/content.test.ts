/*
 * Checks what the lists say at a given time of day: the events' hours, and which restaurants are
 * open or closed. The clock is set before a reload, so that the app starts under that time.
 */
import { localNow } from '../local-services/localTime'
import { createPhone, leaveAndReturn } from './phone'

const phone = createPhone()

test('the event list has a programme from the sync, though the events that came with the app are over', async () => {
  const page = await phone.openApp({ link: 'talverobeta://explore/search?term=Events' })

  await page
    .getByText(/^\d\d:\d\d - \d\d:\d\d$/)
    .first()
    .waitFor()
})

test.each([12, 21])('at %i o’clock there are open restaurants to choose from', async hour => {
  const page = await phone.openApp()
  await page.clock.install({ time: localNow().hour(hour).minute(0).toDate() })
  await page.reload()

  await page.getByText('Restaurants', { exact: true }).click()
  await page.getByText('Open now').click()

  await page
    .getByText(/^Open · Closes/)
    .nth(2)
    .waitFor()
})

test('a guest who comes back at night sees what has closed, also when no record has changed', async () => {
  // The sync brings no changed record, so the list has to work out the hours anew from the clock
  // alone.
  await phone.planAnswer('GetUpdatedExploreContent', {
    times: 9,
    data: { updatedExploreContent: { items: [], deleted: [] } },
  })
  const page = await phone.openApp()
  await page.clock.install({ time: localNow().hour(12).minute(0).toDate() })
  await page.reload()
  await page.getByText('Restaurants', { exact: true }).click()
  const open = page.getByText(/^Open · Closes/).first()
  await open.waitFor()

  await page.clock.setSystemTime(localNow().add(1, 'day').hour(4).toDate())
  await leaveAndReturn(page)

  // The locator is looked up afresh, so this passes once no entry reads as open.
  await open.waitFor({ state: 'detached' })
})
