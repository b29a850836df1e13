import { createPhone, openTab, playOnDevice } from './phone'

const phone = createPhone()

test('a new guest is welcomed in the language of the phone, and later starts in the tabs', async () => {
  const page = await phone.openApp({ language: 'de-CH', isOnboarded: false })

  await page.getByText('Los geht’s').click()
  await page.getByText('Wandern').waitFor()
  await page.reload()
  await page.getByText('Wandern').waitFor()

  expect(await page.getByText('Los geht’s').count()).toBe(0)
})

test('records that cannot be read do not keep the app from starting', async () => {
  const page = await phone.openApp()
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) localStorage.setItem(key, '{"values":')
  })
  await page.reload()

  await page.getByText('Start exploring').waitFor()
})

test('a change of the language is kept and starts the app anew', async () => {
  const page = await phone.openApp()

  await openTab(page, 'Profile')
  await page.getByText('Deutsch').click()

  await page.getByText('Für Dich').waitFor()
  await page.reload()
  await page.getByText('Für Dich').waitFor()
})

test.each([
  ['talverobeta://profile', 'Profile', 'Log in'],
  ['talverobeta://live', 'Live', 'Weather'],
])('the link %s opens its screen', async (link, title, content) => {
  const page = await phone.openApp()
  await page.getByText('Hiking').waitFor()

  await playOnDevice(page, 'openLink', link)

  await page.getByText(content).waitFor()
  expect(await page.getByText(title).count()).toBeGreaterThan(0)
})
