import type { Request } from 'playwright-core'
import { createPhone, leaveAndReturn, signIn } from './phone'

const phone = createPhone()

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

const askedByScreens = ['LiveGetAlertMessage']

/** What the app has asked for; events that it reports are another matter. */
async function askedFor() {
  const requests = await phone.receivedRequests()
  return requests
    .filter(
      ({ service, operation }) =>
        service !== 'images' && (service !== 'events' || operation === 'content-cards'),
    )
    .filter(({ operation }) => !askedByScreens.includes(operation))
    .map(({ service, operation }) => `${service} ${operation}`)
    .sort()
}

async function expectRequests(expected: string[]) {
  const deadline = Date.now() + 10_000
  while ((await askedFor()).length < expected.length && Date.now() < deadline) await settled(100)
  await settled(500)
  expect(await askedFor()).toEqual(expected)
  await phone.clearRequests()
}

const settled = (time: number) => new Promise(resolve => setTimeout(resolve, time))

test('the app refreshes itself at the start, at each return and when somebody signs in', async () => {
  const page = await phone.openApp()
  await page.getByText('For you').first().waitFor({ state: 'attached' })
  expect(await askedFor()).toEqual([])
  await expectRequests(sync)

  await leaveAndReturn(page)
  await expectRequests(sync)

  await signIn(page)
  await expectRequests(['graphql AuthKavuPasswordSignIn', 'graphql UserGetProfile', ...signedInSync].sort())

  // The profile that the device kept counts as a sign-in, so a signed-in start refreshes twice.
  await page.reload()
  await page.getByText('Hiking').waitFor()
  await settled(3000)
  const requests = await askedFor()
  expect(requests.filter(request => request === 'graphql FavoriteGetFavorites')).toHaveLength(2)
  expect([...new Set(requests)]).toEqual([...new Set(signedInSync)])
})

test('a session that has ended signs the guest out once, however many requests fail', async () => {
  const page = await phone.openApp()
  await page.getByText('Hiking').waitFor()
  const isFavorites = (request: Request) => `${request.postData()}`.includes('FavoriteGetFavorites')
  await Promise.all([page.waitForEvent('requestfinished', isFavorites), signIn(page)])

  await phone.planAnswer('graphql', { status: 401 })
  await phone.clearRequests()
  await leaveAndReturn(page)
  await page.getByText('your session expired').waitFor()
  await settled(4000)
  const requests = await askedFor()
  expect(requests).toContain('graphql FavoriteGetFavorites')
  expect(requests).toContain('graphql GetUpdatedExploreContent')
  expect(requests.filter(request => request === 'graphql AuthKavuSignOut')).toHaveLength(1)
})

test('an update that must come is offered, whatever else fails', async () => {
  await phone.planAnswer('versions', { data: { found: true, forceUpgrade: true } })
  await phone.planAnswer('cms', { times: 100, status: 500 })
  await phone.planAnswer('graphql', { times: 100, drop: true })
  const page = await phone.openApp()

  await page.getByText('Important update required').waitFor()
  expect(await page.getByText('Cancel').count()).toBe(0)
})
