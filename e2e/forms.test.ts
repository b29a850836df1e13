/*
 * Fills in the parameter form by touch, by keys and over its map, and reads back the JSON that it
 * would send. The helpers open the form, tap buttons by name and wait until a modal has gone
 * before the next step, because most fields are edited in a modal of their own. The map is moved
 * through the `device` object on the window, not by dragging.
 */
import type { Page } from 'playwright-core'
import { createKit } from './createKit'
import { playOnDevice } from './phone'

const kit = createKit()

async function openForm() {
  // Playwright's tap needs a context with touch. Reduced motion keeps animations from delaying the
  // steps.
  const page = await kit.newPage({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    reducedMotion: 'reduce',
  })
  await page.goto('/?section=parameterForm')
  await button(page, /^First name/).waitFor()
  return page
}

/**
 * For a string the whole name must match, so "Save" does not also find "Save selection". For a
 * pattern `exact` has no effect, hence the anchors in the patterns.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })
const tap = (page: Page, name: string | RegExp) => button(page, name).tap()

/** Taps a button that closes its modal, and waits until that has gone. */
async function closeWith(page: Page, name: string) {
  await tap(page, name)
  // The next tap could otherwise land on a modal that is still closing.
  await button(page, name).waitFor({ state: 'detached' })
}

async function type(page: Page, row: RegExp, text: string) {
  await tap(page, row)
  await page.getByRole('textbox').fill(text)
  await closeWith(page, 'OK')
}

/**
 * The calendar shows the number more than once, and the second one is taken so that the day lies
 * ahead whatever the date of the run. Exact text keeps 6 from matching 16.
 */
const dayOfNextMonth = (page: Page, day: number) => page.getByText(String(day), { exact: true }).nth(1)

async function movePin(page: Page, center: [longitude: number, latitude: number]) {
  // While the map helper is not there yet, the optional call gives undefined, which is not greater
  // than 0, so the wait goes on.
  await page.waitForFunction('window.device.maps?.().length > 0')
  // `void` keeps the result of the jump from being sent back to the test. The center is longitude
  // first, then latitude.
  await page.evaluate(`void window.device.maps()[0].jumpTo({ center: ${JSON.stringify(center)} })`)
}

test('a form with every kind of field is filled in by touch and sends its answers grouped by kind', async () => {
  const page = await openForm()
  await playOnDevice(page, 'setPermission', 'location', 'granted')

  // The spaces are typed on purpose: "Ladina" is expected in the answers without them. The phone
  // number below likewise comes back with spaces between its groups.
  await type(page, /^First name/, ' Ladina ')
  await type(page, /^E-mail/, 'ladina@talvero.example')
  await type(page, /^Phone/, '+41818301234')
  await type(page, /^Weight/, '61,5')
  await type(page, /^Wishes/, 'A quiet slope')
  await tap(page, 'Bags: more')
  await tap(page, 'Bags: more')

  await tap(page, /^Ski days/)
  await dayOfNextMonth(page, 6).tap()
  // From the 6th to the 20th is 15 days, more than the 7 allowed, so a message comes. The range is
  // then chosen afresh from the 6th to the 9th.
  await dayOfNextMonth(page, 20).tap()
  await page.getByText(/maximum period of 7 consecutive days/).waitFor()
  await dayOfNextMonth(page, 6).tap()
  await dayOfNextMonth(page, 9).tap()
  await closeWith(page, 'Save your dates')

  await tap(page, /^Your stay/)
  await dayOfNextMonth(page, 5).tap()
  await closeWith(page, 'Select date')
  // One press makes one night, so the stay that starts on the 5th is sent with the 6th as its end.
  await tap(page, 'Number of nights: more')

  await tap(page, /^Level/)
  await closeWith(page, 'Expert')

  await tap(page, /^Who is coming/)
  await page.getByRole('switch', { name: 'Mia Caduff' }).tap()
  await closeWith(page, 'Save')

  await tap(page, /^Extras/)
  await page.getByRole('radio', { name: /^Snowboard/ }).tap()
  // The snowboard needs a shoe size, and the choice cannot be confirmed before one is set. The
  // first press on "more" gives the 36 expected below.
  expect(await button(page, 'Confirm').isDisabled()).toBe(true)
  await tap(page, 'Shoe size: more')
  await closeWith(page, 'Confirm')
  await closeWith(page, 'Save selection')

  await tap(page, /^Pickup/)
  await movePin(page, [9.84, 46.495])
  await closeWith(page, 'Set location')

  await tap(page, 'Choose a photo')
  // Both start together, with the listener first, so that the file chooser cannot open unheard.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), tap(page, 'Choose from library...')])
  await chooser.setFiles('common/theme/images/snow-depth.png')

  expect(await button(page, 'Show what is sent').isDisabled()).toBe(true)
  await page.getByRole('switch', { name: /^I accept/ }).tap()
  await tap(page, 'Show what is sent')

  // Fixes only the day, since year and month depend on when the test runs. `day('06')` accepts
  // 2031-02-06 and refuses 2031-02-16.
  const day = (ending: string) => expect.stringMatching(new RegExp(`^\\d{4}-\\d\\d-${ending}$`))
  const inputs = { integerInputs: [{ id: 'shoe', value: 36 }] }
  expect(JSON.parse(await page.getByTestId('sent').innerText())).toEqual({
    dateRangeInputs: [
      { id: 'skiDays', value: { start: day('06'), end: day('09') } },
      { id: 'stay', value: { start: day('05'), end: day('06') } },
    ],
    decimalInputs: [{ id: 'weight', value: '61,5' }],
    emailAddressInputs: [{ id: 'mail', value: 'ladina@talvero.example' }],
    integerInputs: [{ id: 'bags', value: 2 }],
    locationInputs: [
      { id: 'pickup', value: { longitude: expect.closeTo(9.84), latitude: expect.closeTo(46.495) } },
    ],
    longTextInputs: [{ id: 'wishes', value: 'A quiet slope' }],
    partyInputs: [
      {
        id: 'party',
        value: {
          members: [{ id: 'mia', firstName: 'Mia', lastName: 'Caduff', dateOfBirth: expect.any(String) }],
        },
      },
    ],
    phoneNumberInputs: [{ id: 'phone', value: '+41 81 830 12 34' }],
    productChoiceInputs: [
      { id: 'extras', value: { selections: [{ pickerId: 'equipment', optionId: 'board', inputs }] } },
    ],
    shortTextInputs: [{ id: 'name', value: 'Ladina' }],
    singleChoiceInputs: [
      { id: 'level', value: { id: 'expert' } },
      { id: 'terms', value: { id: 'accepted' } },
    ],
    imageInputs: [
      { id: 'photo', value: { base64Payload: expect.stringMatching(/^data:image\/png;base64,\S+/) } },
    ],
  })
})

test('a form is filled in by keys alone', async () => {
  const page = await openForm()
  await button(page, /^First name/).press('Enter')
  const entry = page.getByRole('textbox')
  await entry.fill('Ladina')
  await entry.press('Enter')
  // Enter has to store the name, close the entry and give the focus back to the row it came from.
  await page.locator('[role=button]:focus', { hasText: 'First name' }).getByText('Ladina').waitFor()

  const terms = { name: /^I accept/ }
  await page.getByRole('switch', terms).press('Space')
  await page.getByRole('switch', { ...terms, checked: true }).waitFor()
})

test('the second press of the one that opened a list chooses nothing from it', async () => {
  const page = await openForm()
  const expert = button(page, 'Expert')
  await button(page, /^Level/).press('Enter')
  await expert.waitFor()
  // Sent as soon as the list is there. "Expert" must survive it, as the next line still has to
  // find and press it.
  await page.keyboard.press('Enter')
  await closeWith(page, 'Expert')

  // However slow the machine, the second tap comes at once.
  await page.clock.install()
  // Time jumps ahead by a minute and then stands still, so both taps happen at the same moment for
  // the page.
  await page.clock.pauseAt(Date.now() + 60_000)
  await tap(page, /^Level/)
  // `force` skips the checks that Playwright makes before a tap, so nothing delays the second one.
  await expert.tap({ force: true })
  await page.clock.resume()
  await closeWith(page, 'Expert')
})

test("a pickup place must lie in the shuttle's area, and then in the region that the form allows", async () => {
  const page = await openForm()
  await playOnDevice(page, 'setPermission', 'location', 'granted')

  await tap(page, /^Pickup/)
  await movePin(page, [9.87, 46.47])
  // A plain tap, because the modal stays open when the place is refused.
  await tap(page, 'Set location')
  const outside = page.getByText('You seem to be outside of the region')
  await outside.waitFor()
  await outside.waitFor({ state: 'detached' })

  await movePin(page, [9.9041, 46.4917])
  await closeWith(page, 'Set location')
  // This second place is accepted by the map but not by the form, so the modal closes and the row
  // itself carries the complaint.
  expect(await button(page, /^Pickup/).innerText()).toContain('Only in the valley')
})
