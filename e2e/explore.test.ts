/*
 * Drives the search, its suggestions and the favourites through the interface, with backend
 * answers planned per operation to be dropped, delayed or failed. A plan is made before the step
 * that triggers the request, and planning the same operation again changes what the app gets next.
 * The small helpers open the search and locate result cards and hearts by their accessible names,
 * so that the tests depend on labels rather than on markup.
 */
import type { Page } from 'playwright-core'
import { createPhone, follow, openTab, outwaitDoubleTap, pressBack, signIn } from './phone'

const phone = createPhone()

async function search(page: Page, text: string) {
  // Both labels are accepted because tests open the app in German as well as in English.
  await page.getByRole('button', { name: /^(Search|Suchen)$/ }).click()
  await page.getByRole('textbox').fill(text)
}
async function showResults(page: Page, text: string) {
  await search(page, text)
  await page.keyboard.press('Enter')
}
const cards = (page: Page) => page.getByRole('button', { name: /^Hotel / })
const firstHeart = (page: Page) => page.getByRole('checkbox', { name: 'Favorite' }).first()

test('without any service a guest finds a place, opens it, and finds the search again', async () => {
  for (const service of ['graphql', 'cms']) await phone.planAnswer(service, { times: 1000, drop: true })
  const page = await phone.openApp({ language: 'de-CH' })

  await showResults(page, ' hotel ')
  // The fifth card, so the search has to give at least five hotels with both services gone. The
  // same card is awaited again after the way back.
  await cards(page).nth(4).click()
  await page.getByText('Unterkunft').last().waitFor()
  await pressBack(page)
  await cards(page).nth(4).waitFor()
  // A reload drops whatever was only in memory, so the term offered afterwards has to come from
  // storage.
  await page.reload()
  await page.getByRole('button', { name: 'Suchen', exact: true }).click()
  await page.getByText('hotel', { exact: true }).click()

  await cards(page).first().waitFor()
})

test('a backend that never answers holds up no search', async () => {
  await phone.planAnswer('GetUpdatedExploreContent', { times: 1000, delay: 60_000 })
  const page = await phone.openApp()
  await page.getByText('Hiking', { exact: true }).waitFor()

  await showResults(page, 'hotel')
  // The backend's answer is held for 60 seconds. Results within 10 seconds therefore cannot have
  // waited for it.
  await cards(page).first().waitFor({ timeout: 10_000 })
})

test('suggestions lead to the results of a term, to a place and to a page', async () => {
  const page = await phone.openApp()
  await page.getByText('Hiking', { exact: true }).waitFor()
  const pick = async (typed: string, suggestion: string) => {
    await outwaitDoubleTap(page)
    await search(page, typed)
    // Tabs may keep earlier screens in the page, so hidden copies of the text are left out before
    // the press.
    await page.getByText(suggestion, { exact: true }).filter({ visible: true }).click()
  }

  await pick('trail', 'Trails')
  await page.getByText('Mountain hike').waitFor()
  await openTab(page, 'For you')
  await pick('tannenh', 'Hotel Tannenhäher')
  await page.getByText('Accommodation').waitFor()
  await openTab(page, 'For you')
  await pick('arriving', 'Arriving in Talvero')
  await page.getByText('INFORMATION').waitFor()
})

test.each([
  ['de-CH', 'polizei', 'Notrufnummern'],
  ['en-GB', 'SOS', 'Emergency numbers'],
] as const)('a guest in trouble (%s) who types "%s" reads whom to call', async (language, word, title) => {
  const page = await phone.openApp({ language })
  // Waits until content with the German word is in storage. This holds for the English run too,
  // which looks for the same German text there before it searches in English.
  await page.waitForFunction(`Object.values(localStorage).join().includes('Notruf')`)
  await showResults(page, word)
  await page.getByText(title, { exact: true }).last().waitFor()
  await page.getByRole('link', { name: /01 17/ }).waitFor()
})

test('the search field takes the keys whenever it is pressed, and from the start', async () => {
  const page = await phone.openApp()
  const open = () => page.getByRole('button', { name: 'Search', exact: true }).click()
  // Asks for focus and text in one selector, so text in a field that has lost the focus does not
  // count.
  const typed = (text: string) => page.locator(`input:focus[value="${text}"]`).waitFor()

  await open()
  await page.locator('input:focus').waitFor()
  await page.keyboard.type('lake')
  await page.getByRole('button', { name: 'Clear search' }).click()
  // Nothing presses the field between clearing and typing, so the clear button must leave the
  // focus in it.
  await page.keyboard.type('l')
  await typed('l')
  await page.keyboard.press('Backspace')
  await page.mouse.click(200, 600)
  // Detached means here that no input has the focus any more. The field itself may still be there.
  await page.locator('input:focus').waitFor({ state: 'detached' })
  await page.mouse.click(150, 36)
  await page.keyboard.type('hotel')
  await typed('hotel')

  await pressBack(page)
  await open()
  await typed('')
})

test('what lies on a card acts alone', async () => {
  const page = await phone.openApp()
  await showResults(page, 'hotel')
  await firstHeart(page).waitFor()

  // Heights on the screen, not elements. Each drag goes from x 300 to x 200, which is 100 pixels
  // to the left and enough for the check for more than 50 below.
  const [card, filterBar] = [300, 114]
  for (const y of [card, filterBar]) {
    await page.mouse.move(300, y)
    await page.mouse.down()
    await page.mouse.move(200, y, { steps: 5 })
    await page.mouse.up()
  }
  // The filters follow the mouse, and nothing opens.
  await page.waitForFunction(
    '[...document.querySelectorAll("div")].some(({ scrollLeft }) => scrollLeft > 50)',
  )
  await firstHeart(page).click()
  await page.getByText('Log in now').waitFor()
  await pressBack(page)

  // The list is still behind the login, which shows that the heart did not open its card.
  await firstHeart(page).waitFor()
})

test('only the backend says that a guest has no favourites', async () => {
  await phone.planAnswer('FavoriteGetFavorites', { times: 1000, status: 500 })
  const page = await phone.openApp()
  await page.getByText('Hiking', { exact: true }).waitFor()
  await follow(page, 'explore/favorites')
  await page.getByText('Log in to see your favorites.').waitFor()
  await signIn(page, 'explore')
  await follow(page, 'explore/favorites')
  await page.getByText('Your favorites could not be loaded.').waitFor()

  // Zero times takes the planned failure back, so the next try reaches the real answer, which is
  // an empty list.
  await phone.planAnswer('FavoriteGetFavorites', { times: 0 })
  await page.getByText('Try again', { exact: true }).last().click()
  await page.getByText(/^No favorites yet/).waitFor()
})

test('favourites that came with a sync are not missing without a word after a start that had none', async () => {
  await phone.planAnswer('GetUpdatedExploreContent', { times: 1000, drop: true })
  // The first id is a place that the app can already draw. The second is unknown until a sync
  // delivers it, and that gap is what the notice tells about.
  const favorites = ['imported-content-pool-hotel-103279', 'new'].map(itemId => ({ itemId }))
  await phone.planAnswer('FavoriteGetFavorites', { times: 1000, data: { favorites } })
  const page = await phone.openApp()
  await signIn(page, 'explore')
  await follow(page, 'explore/favorites')
  await firstHeart(page).waitFor()
  const notice = page.getByText(/^The latest entries could not be loaded yet/)
  await notice.waitFor()

  const names = { id: 'poi', name: null }
  const record = { __typename: 'ExploreContentPoi', id: 'new', contentType: 'poi', primaryCategory: names }
  await phone.planAnswer('GetUpdatedExploreContent', {
    times: 1000,
    data: { updatedExploreContent: { items: [{ ...record, title: { en: 'Ice palace' } }], deleted: [] } },
  })
  // Nothing is pressed before this. The app has to ask again by itself, draw the new place and
  // then take the notice away.
  await page.getByText('Ice palace').waitFor()
  await notice.waitFor({ state: 'detached' })
})

test('favourites are kept by the backend and come along to the next phone', async () => {
  const page = await phone.openApp()
  await page.getByText('Hiking', { exact: true }).waitFor()
  await signIn(page)
  await openTab(page, 'For you')
  await showResults(page, 'hotel')
  await firstHeart(page).click()
  await page.locator('[aria-checked=true]').waitFor()

  await phone.planAnswer('FavoriteRemoveFavorite', { status: 500 })
  await firstHeart(page).click()
  await page.getByText('An error occurred removing your favorite').waitFor()
  // Read only after the error has appeared, since by then the heart must have gone back to
  // checked.
  expect(await firstHeart(page).getAttribute('aria-checked')).toBe('true')

  // The storage of the first page goes with its context, so a checked heart on the next one can
  // only come from the backend.
  await page.context().close()
  const nextPage = await phone.openApp()
  await showResults(nextPage, 'hotel')
  // The results are open before the sign-in, so the favourite has to reach a list that is already
  // drawn.
  await firstHeart(nextPage).waitFor()
  await signIn(nextPage)
  await openTab(nextPage, 'For you')
  await nextPage.locator('[aria-checked=true]').waitFor()
})
