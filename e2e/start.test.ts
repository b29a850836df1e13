/*
 * Opens the app as a new guest, as a returning one, with damaged records and through links, and
 * checks which screen comes first. Reloading the page stands for a later start, since the browser
 * keeps what the app has stored. What should be absent is counted only after the expected screen
 * has appeared, because a page that is still loading would be empty too.
 */
import { createPhone, openTab, playOnDevice } from './phone'

const phone = createPhone()

test('a new guest is welcomed in the language of the phone, and later starts in the tabs', async () => {
  const page = await phone.openApp({ language: 'de-CH', isOnboarded: false })

  await page.getByText('Ich plane meine Ferien').click()
  await page.getByText('WEITER').click()
  await page.getByText('Nein, direkt zur App').click()
  await page.getByText('Wandern', { exact: true }).waitFor()
  // No answer is given again after this, so that the tabs come at once shows that the welcome was
  // recorded.
  await page.reload()
  await page.getByText('Wandern', { exact: true }).waitFor()

  expect(await page.getByText('Ich plane meine Ferien').count()).toBe(0)
})

test('of the first options one is open at a time, and one with a link leads straight there', async () => {
  const page = await phone.openApp({ isOnboarded: false })

  await page.getByText('I need a ticket').click()
  // Chosen after another option without closing that one first; CONTINUE must then belong to this
  // one, whose link leads to Live.
  await page.getByText('I am here already').click()
  await page.getByText('CONTINUE').click()

  await page.getByRole('tab', { name: 'Live', selected: true }).waitFor()
})

test('a new guest gets into the app without the backend', async () => {
  await phone.planAnswer('GetOnboardingLandingDefinitions', { drop: true })
  const page = await phone.openApp({ isOnboarded: false })

  await page.getByText('Log in now').click()
  await page.getByText('Skip').click()

  await page.getByRole('tab', { name: 'For you', selected: true }).waitFor()
})

test('records that cannot be read do not keep the app from starting', async () => {
  const page = await phone.openApp()
  await page.evaluate(() => {
    // Cut off after the colon, the text is no valid JSON, so parsing it throws. All keys stay, so
    // each record is found but cannot be read.
    for (const key of Object.keys(localStorage)) localStorage.setItem(key, '{"values":')
  })
  await page.reload()

  await page.getByText('Welcome to Talvero!').waitFor()
})

test('a change of the language is kept and starts the app anew, without the link that it was opened by', async () => {
  // Opened by a link to Live on purpose: were the link followed again after the change, Live would
  // be selected and not the first tab.
  const page = await phone.openApp({ link: 'talverobeta://live' })
  await page.getByText('The valley today').waitFor()

  await openTab(page, 'Profile')
  await page.getByText('Change language').click()
  await page.getByText('Deutsch').click()

  await page.getByRole('tab', { name: 'Für Dich', selected: true }).waitFor()
  await page.reload()
  await page.getByText('Für Dich').waitFor()
})

test.each([
  ['talverobeta://profile', 'Profile', 'Log in now'],
  ['talverobeta://live', 'Live', 'The valley today'],
])('the link %s opens its screen', async (link, title, content) => {
  const page = await phone.openApp()
  // Waits for the first screen, so that the link reaches an app that is already running.
  await page.getByText('Hiking', { exact: true }).waitFor()

  await playOnDevice(page, 'openLink', link)

  await page.getByText(content).waitFor()
  // The title may stand in the tab as well as on the screen, so the number is left open.
  expect(await page.getByText(title).count()).toBeGreaterThan(0)
})
