/*
 * Counts the requests with which the app brings itself up to date, and checks that each occasion
 * sends the whole set once. Requests are reduced to service and operation, filtered to those of
 * interest and sorted, so that the order of arrival does not matter but a repeated one does. Each
 * check clears the record, so the next sees only what its own step has caused.
 */
import type { Request } from 'playwright-core'
import { createPhone, leaveAndReturn, signIn } from './phone'

const phone = createPhone()

/**
 * Has to stay in alphabetical order, because it is compared with a sorted list. Repeated entries
 * are meant: three requests for settingsGlobal are expected, and a fourth or a missing one fails.
 */
const sync = [
  'cms exploreSearchTermFeature',
  'cms settingsGlobal',
  'cms settingsGlobal',
  'cms settingsGlobal',
  'cms settingsQuickAccessHeader',
  'events content-cards',
  'graphql GetUpdatedExploreContent',
  'versions versions',
]
const signedInSync = [...sync, 'graphql FavoriteGetFavorites'].sort()

const signingIn = ['graphql AuthKavuPasswordSignIn', 'graphql UserGetProfile']
/**
 * A set for looking up only; repeated requests still count, as the filter keeps each one that was
 * received.
 */
const ofTheSession = new Set([...signedInSync, ...signingIn, 'graphql AuthKavuSignOut'])

/** What screens ask for themselves, and the events that the app reports, are another matter. */
async function askedFor() {
  const requests = await phone.receivedRequests()
  return requests
    .map(({ service, operation }) => `${service} ${operation}`)
    .filter(request => ofTheSession.has(request))
    .sort()
}

async function expectRequests(expected: string[]) {
  // Waits up to ten seconds for enough requests, then half a second more, in which a surplus one
  // would turn up. Stopping at the expected number would miss it.
  const deadline = Date.now() + 10_000
  while ((await askedFor()).length < expected.length && Date.now() < deadline) await settled(100)
  await settled(500)
  expect(await askedFor()).toEqual(expected)
  await phone.clearRequests()
}

const settled = (time: number) => new Promise(resolve => setTimeout(resolve, time))

test('the app refreshes itself at the start, at each return and when somebody signs in', async () => {
  const page = await phone.openApp()
  await expectRequests(sync)
  // The first second belongs to the screens, and to what the phone has kept.
  const beginnings = await page.evaluate<number[]>(`
    performance.getEntriesByType('resource')
      .filter(({ name }) => name.includes('/versions/'))
      .map(({ startTime }) => startTime)
  `)
  // Milliseconds since the page began to load, taken from the browser's own record of its
  // requests.
  expect(beginnings[0]).toBeGreaterThan(1000)

  await leaveAndReturn(page)
  await expectRequests(sync)

  // Not on to the profile, whose screens ask for it again.
  await signIn(page, 'explore')
  await expectRequests([...signingIn, ...signedInSync].sort())

  await page.reload()
  // Nobody signs in here, yet the favourites are asked for: the session has outlived the reload.
  await expectRequests(signedInSync)
})

test('a session that has ended signs the guest out once, however many requests fail', async () => {
  const page = await phone.openApp()
  await page.getByText('Hiking', { exact: true }).waitFor()
  // A request without a body has null here, which the template turns into text, so that includes
  // can be called on it.
  const isFavorites = (request: Request) => `${request.postData()}`.includes('FavoriteGetFavorites')
  // The waiting starts before the sign-in, or a quick request could finish unnoticed.
  await Promise.all([page.waitForEvent('requestfinished', isFavorites), signIn(page)])

  await phone.planAnswer('graphql', { status: 401 })
  await phone.clearRequests()
  await leaveAndReturn(page)
  await page.getByText('your session expired').waitFor()
  // Real time, in which a second sign-out would still show up. That several requests did fail is
  // checked too; with a single one the count would prove little.
  await settled(4000)
  const requests = await askedFor()
  expect(requests).toContain('graphql FavoriteGetFavorites')
  expect(requests).toContain('graphql GetUpdatedExploreContent')
  expect(requests.filter(request => request === 'graphql AuthKavuSignOut')).toHaveLength(1)
})

test('an update that must come is offered, whatever else fails', async () => {
  await phone.planAnswer('versions', { data: { found: true, forceUpgrade: true } })
  // A hundred failures, so that repeated attempts do not get through either; just the answer about
  // versions arrives.
  await phone.planAnswer('cms', { times: 100, status: 500 })
  await phone.planAnswer('graphql', { times: 100, drop: true })
  const page = await phone.openApp()

  await page.getByText('Important update required').waitFor()
  expect(await page.getByText('Cancel').count()).toBe(0)
})
