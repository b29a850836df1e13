import { button, createPhone, follow, openTab, playOnDevice, press, pressBack, shown, signIn } from './phone'

const phone = createPhone()

test('a link that starts the app opens its screen, with the landing of the tab behind it', async () => {
  const page = await phone.openApp({ link: 'talverobeta://explore/login/live' })

  await page.getByText('Log in now').waitFor()
  await pressBack(page)
  await page.getByText('Hiking', { exact: true }).waitFor()
})

test('a tab opens in a page of its own', async () => {
  const page = await phone.openApp()
  const opening = page.context().waitForEvent('page')
  await page.getByRole('tab', { name: 'Live' }).click({ button: 'middle' })

  await (await opening).getByText('The valley today').waitFor()
})

test('a link that comes while the app starts waits for its screen, from which the way leads home', async () => {
  const page = await phone.openApp()
  await playOnDevice(page, 'openLink', 'talverobeta://live/transport-timetable')

  await page.getByText('Enable location services').waitFor()
  await pressBack(page)
  await page.getByText('The valley today').waitFor()
  await pressBack(page)
  await page.getByText('Hiking', { exact: true }).waitFor()
})

test('back from a page leads to the one that led there', async () => {
  const page = await phone.openApp({ link: 'talverobeta://explore/info/arrival' })
  await shown(page, 'luggage service').click()
  await shown(page, 'Luggage service').waitFor()

  await pressBack(page)
  await shown(page, 'Getting here').waitFor()
})

test('clicked links of the link service and tapped messages open their screens', async () => {
  const page = await phone.openApp()

  await playOnDevice(page, 'reportLink', {
    params: { '+clicked_branch_link': true, $deeplink_path: 'live' },
  })
  await page.getByText('The valley today').waitFor()
  await playOnDevice(page, 'tapPush', { ab_uri: 'profile' })
  await page.getByText('Log in now').waitFor()
})

test("a search leaves the tab's first screen below its results, also where the tab was never open", async () => {
  const page = await phone.openApp({ link: 'talverobeta://live/info/track-pass' })
  await shown(page, 'Cross-country pass').waitFor()
  await follow(page, 'explore/search?term=Restaurants')
  await button(page, 'Map').waitFor()

  await pressBack(page)
  await page.getByText('Hiking', { exact: true }).waitFor()
})

test('a message closes the form that would cover its screen', async () => {
  const page = await phone.openApp({ link: 'talverobeta://explore/login/explore' })
  await press(page, 'Log in now')
  const field = page.getByLabel('E-mail', { exact: true })
  await field.waitFor()

  await playOnDevice(page, 'tapPush', { ab_uri: 'live' })
  await page.getByText('The valley today').waitFor()
  await field.waitFor({ state: 'detached' })
})

test('a blocked location leads to the settings, a denied one is asked for', async () => {
  const page = await phone.openApp()
  await page.getByText('Hiking', { exact: true }).waitFor()
  const askForLocation = async (status: string) => {
    await playOnDevice(page, 'setPermission', 'location', status)
    await page.reload()
    await page.getByText('Hiking', { exact: true }).waitFor()
    await playOnDevice(page, 'openLink', 'talverobeta://request-permission?type=location')
  }

  await askForLocation('blocked')
  await page.getByText('Open settings').waitFor()
  await page.getByText('Cancel').click()
  await askForLocation('denied')
  await openTab(page, 'Live')
  expect(await page.getByText('Open settings').count()).toBe(0)
})

test('whoever signs in gets where they were going', async () => {
  const page = await phone.openApp()
  await page.getByText('Hiking', { exact: true }).waitFor()

  await signIn(page, 'live')

  await page.getByText('The valley today').waitFor()
})

test('links go back to screens that are open, instead of piling up copies', async () => {
  const page = await phone.openApp()
  await page.getByText('Hiking', { exact: true }).first().waitFor()
  const map = page.locator('.maplibregl-canvas')

  await playOnDevice(page, 'openLink', 'talverobeta://explore/search?term=Trails&openInMap=true')
  await map.waitFor()
  await playOnDevice(page, 'openLink', 'talverobeta://live')
  await page.getByText('The valley today').waitFor()
  // The map still lies open in its tab, and is no place for another search.
  await playOnDevice(page, 'openLink', 'talverobeta://explore/search?term=Restaurants')
  await page.getByText('Map', { exact: true }).waitFor()
  await playOnDevice(page, 'openLink', 'talverobeta://explore?screen=constructor')
  await map.waitFor({ state: 'detached' })

  await page.getByText('Hiking', { exact: true }).first().click()
  await page.getByText('Map', { exact: true }).waitFor()
})

// All journeys count on it: a press on a screen that slides can miss.
test('a screen stands in its place at once for a guest who wants less motion', async () => {
  const page = await phone.openApp()
  await openTab(page, 'Live')
  await page.getByText('The valley today').waitFor()
  const firstPlace = page.evaluate(`new Promise(resolve =>
    new MutationObserver(() => {
      const back = document.querySelector('[aria-label="Back"]')
      if (back) resolve(back.getBoundingClientRect().x)
    }).observe(document.body, { childList: true, subtree: true }),
  )`)

  await playOnDevice(page, 'openLink', 'talverobeta://live/weather/corn-fura')

  expect(await firstPlace).toBe(0)
})
