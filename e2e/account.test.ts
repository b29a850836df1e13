import { createPhone, openTab, playOnDevice } from './phone'

const phone = createPhone()

test('a new guest agrees to the privacy policy first, and is asked before signing out', async () => {
  const page = await phone.openApp()
  await openTab(page, 'Profile')
  await page.getByLabel('E-mail address').fill('new@talvero.example')
  await page.getByLabel('Password').fill('mountains')
  await page.getByText('Create an account').click()
  await page.getByText('I agree').click()

  await page.getByText('Log out').click()
  await page.getByRole('alertdialog').getByText('Log out').click()
  await page.getByText('Create an account').waitFor()
})

test('a login that was left open leads on once the guest has signed in on another tab', async () => {
  const page = await phone.openApp()
  await playOnDevice(page, 'openLink', 'talverobeta://explore/login/live')
  await page.getByLabel('E-mail address').waitFor()
  await openTab(page, 'Profile')
  await page.getByLabel('E-mail address').filter({ visible: true }).fill('guest@talvero.example')
  await page.getByLabel('Password').filter({ visible: true }).fill('mountains')
  await page.getByRole('button', { name: 'Log in' }).filter({ visible: true }).click()
  await page.getByText('Log out').waitFor()

  await openTab(page, 'For you')

  await page.getByText('Weather').waitFor()
})
