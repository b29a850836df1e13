/*
 * Checks that the number promised beside a filter choice is the number of results left after
 * saving. Each test opens a search by link, ticks the choice with the smallest count, saves, and
 * compares that count with the hearts on the page, one per result. Other tests cover the sheet
 * over the map, the table search, the length slider and filters that must outlive later choices.
 */
import type { Page } from 'playwright-core'
import { createPhone, playOnDevice, press } from './phone'

const phone = createPhone()

async function search(term: string) {
  const page = await phone.openApp()
  // Until the editors' terms and features have come, a search takes the word as it stands.
  await page.waitForFunction(
    `['Snowshoeing', 'searchTermFeature-'].every(text => Object.values(localStorage).join().includes(text))`,
  )
  await playOnDevice(page, 'openLink', `talverobeta://explore/search?term=${term}`)
  return page
}

/**
 * Only a number in brackets marks a choice, which keeps the hearts, also checkboxes, out of the
 * match.
 */
const choices = (page: Page) => page.getByRole('checkbox', { name: /\(\d+\)/ })
/** Each result has one. */
const hearts = (page: Page) => page.getByRole('checkbox', { name: 'Favorite' })

/** Ticks the choice that leaves the fewest results, and answers how many it promises. */
async function tickRarest(page: Page) {
  // Reading all texts does not wait, so without this line the list could be empty.
  await choices(page).first().waitFor()
  // Texts ending in (12), (3) and (7) give 12, 3 and 7. The minimum is 3, at index 1, so the
  // second choice is ticked. On a tie the first one is taken.
  const counts = (await choices(page).allInnerTexts()).map(text => Number(/\((\d+)\)/.exec(text)?.[1]))
  const count = Math.min(...counts)
  await choices(page).nth(counts.indexOf(count)).click()
  return count
}

/**
 * Waits from both sides before it counts. For 3 results the heart at index 3 must be gone and the
 * one at index 2 there. The count must be at least 1, since index -1 means the last element to
 * Playwright.
 */
async function expectResults(page: Page, count: number) {
  await choices(page).first().waitFor({ state: 'detached' })
  await hearts(page).nth(count).waitFor({ state: 'detached' })
  await hearts(page)
    .nth(count - 1)
    .waitFor({ state: 'attached' })
  expect(await hearts(page).count()).toBe(count)
}

test.each([
  ['Biking', /Filter$/, 'Show results'],
  ['Events', /Filter$/, 'Show results'],
  ['Fondue', /Filter$/, 'Show results'],
  ['Snowshoeing', /^Difficulty/, 'Save'],
  ['Trails', /^Trail status/, 'Save'],
  ['Snowshoeing', /^Trail region/, 'Save'],
])('among %s, a choice behind %s leaves as many results as it says', async (term, chip, save) => {
  const page = await search(term)
  await page.getByRole('button', { name: /Map$/ }).waitFor()
  await press(page, chip)
  const count = await tickRarest(page)
  await press(page, save)
  await expectResults(page, count)
})

test('over the map one sheet opens, and what is not saved is forgotten', async () => {
  const page = await search('Trails')
  await page.getByText('Walks that end at a lake').waitFor()
  await press(page, /Map$/)
  await page.getByRole('button', { name: 'Close' }).waitFor()
  for (const round of [1, 2]) {
    await press(page, /Filter$/)
    await choices(page).first().waitFor()
    // The round stands in both arrays only so that a failed comparison names it. Exactly one save
    // button means that one sheet is open.
    expect([round, await page.getByText('Show results').count()]).toEqual([round, 1])
    // In the second round this shows that the choice ticked before Escape was dropped.
    expect(await page.getByRole('checkbox', { name: /\(\d+\)/, checked: true }).count()).toBe(0)
    await tickRarest(page)
    await page.keyboard.press('Escape')
    await choices(page).first().waitFor({ state: 'detached' })
    // A chip takes no second press within a second.
    await page.waitForTimeout(1000)
  }
})

test('a search for a table replaces the chips until it is cleared', async () => {
  const page = await search('Restaurants')
  await hearts(page).first().waitFor()
  await page.getByRole('button', { name: 'Book a table' }).first().click()
  await press(page, 'Find a table')
  await page.getByText('Open now').waitFor({ state: 'detached' })
  await press(page, / at \d\d:\d\d$/)
  await press(page, 'Clear')
  await hearts(page).first().waitFor()
})

test('the length slider counts the trails that it leaves', async () => {
  const page = await search('Snowshoeing')
  await hearts(page).first().waitFor()
  await press(page, /^Trail Length/)
  const trails = page.getByText(/^\d+ trails$/)
  const all = await trails.innerText()
  await page.getByRole('slider').first().hover()
  await page.mouse.down()
  const thumb = await page.getByRole('slider').first().boundingBox()
  await page.mouse.move(250, thumb?.y ?? 0, { steps: 10 })
  await page.mouse.up()
  // The drag changes the text a little later. Reading the number before the old text has gone
  // could give the count of all trails.
  await page.getByText(all, { exact: true }).waitFor({ state: 'detached' })
  const count = Number.parseInt(await trails.innerText(), 10)
  await press(page, 'Save')
  await expectResults(page, count)
})

test('the kind of trail and its length stay when other filters are chosen behind "Filter"', async () => {
  const page = await search('Outdoors')
  await press(page, 'Hiking trails')
  await page.getByRole('radio', { name: 'Bike tours' }).click()
  await press(page, 'Save')
  // The length is opened and saved without moving the slider, and still has to appear as a chip
  // with kilometres at the end.
  await press(page, 'Trail Length')
  await press(page, 'Save')
  await press(page, /Filter$/)
  const count = await tickRarest(page)
  await press(page, 'Show results')
  await expectResults(page, count)
  await page.getByRole('button', { name: 'Bike tours' }).waitFor()
  await page.getByRole('button', { name: /km - / }).waitFor()
})
