import type { Page } from 'playwright-core'
import { createPhone, openTab, signIn } from './phone'

const phone = createPhone()

async function search(page: Page, text: string) {
  await page.getByRole('button', { name: /^(Search|Suchen)$/ }).click()
  await page.getByRole('textbox').fill(text)
}
async function showResults(page: Page, text: string) {
  await search(page, text)
  await page.keyboard.press('Enter')
}
const cards = (page: Page) => page.getByRole('button', { name: /^Hotel / })
const hearts = (page: Page, name: string) => page.getByRole('checkbox', { name })

test('without any service a guest finds a place, opens it, and finds the search again', async () => {
  for (const service of ['graphql', 'cms']) await phone.planAnswer(service, { times: 1000, drop: true })
  const page = await phone.openApp({ language: 'de-CH' })

  await showResults(page, ' hotel ')
  await cards(page).nth(4).click()
  await page.getByText('Unterkunft').last().waitFor()
  await page.goBack()
  await cards(page).nth(4).waitFor()
  await page.reload()
  await page.getByRole('button', { name: 'Suchen' }).click()
  await page.getByText('hotel', { exact: true }).click()

  await cards(page).first().waitFor()
})

test('suggestions lead to terms of the editors and to single records', async () => {
  const page = await phone.openApp()

  await search(page, 'Hikin')
  await page.getByText('Hiking trails', { exact: true }).click()
  await page.getByText('Mountain hike').waitFor()
  await page.goBack()
  await page.getByRole('textbox').fill('tannenh')
})

test('what lies on a card acts alone', async () => {
  const page = await phone.openApp()
  await showResults(page, 'hotel')
  await cards(page).first().waitFor()

  await page.mouse.move(300, 300)
  await page.mouse.down()
  await page.mouse.move(200, 300, { steps: 5 })
  await page.mouse.up()
  expect(await hearts(page, 'Favorite').first().isVisible()).toBe(true)
  await hearts(page, 'Favorite').first().click()

  await page.getByLabel('E-mail address').waitFor()
  await page.goBack()
  await hearts(page, 'Favorite').first().waitFor()
})

test('a heart shows what the backend has kept', async () => {
  const page = await phone.openApp()
  await page.getByText('Hiking').waitFor()
  await signIn(page)
  await openTab(page, 'For you')
  await showResults(page, 'hotel')
  const heart = hearts(page, 'Favorite').first()

  await heart.click()
  await page.locator('[aria-checked=true]').waitFor()
  await phone.planAnswer('FavoriteRemoveFavorite', { status: 500 })
  await heart.click()

  await page.getByText('An error occurred removing your favorite').waitFor()
  expect(await heart.getAttribute('aria-checked')).toBe('true')
})
