import { createPhone, openTab } from './phone'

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
