/*
 * Takes the timetable through its three screens: the board of tiles, where a drag picks two
 * stations, the connections between them, and the sections of one connection. Most checks wait for
 * the visible pair of stations and for rows, then look at the requests that were received to see
 * what was searched. Time matters throughout: some tests move the clock of the page, and one also
 * moves that of the test process. A screen that is left has to be gone before the next step, or
 * its fields could be taken for those of the new one.
 */
import { uuidOf } from 'content/records/hash'
import moment from 'moment-timezone'
import type { Page } from 'playwright-core'
import { localTime } from '../local-services/localTime'
import { createPhone, follow, leaveAndReturn, openTab, playOnDevice, pressBack, signIn } from './phone'

const phone = createPhone()
// One test replaces moment's clock; without this, the tests after it would run at its time.
afterEach(() => jest.restoreAllMocks())
/**
 * Has no tab in front, so that the same connections can be opened under explore and under live.
 */
const CONNECTIONS =
  'transport-timetable/connections?departureId=8599122&departureName=Lej&arrivalId=8599113&arrivalName=Ospizi'

/**
 * Screens that are covered can stay in the document, so hidden matches are left out. The exact
 * option has no effect on patterns.
 */
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true })
const input = (page: Page, name: 'From' | 'To') => page.getByRole('textbox', { name })
const rows = (page: Page) => page.getByRole('button', { name: /Direction/ })

async function searchedPairs() {
  // A pair is asked for several times, for further pages and late departures. The set leaves each
  // one once, in the order of its first request, such as '8599122 8599113'.
  const pairs = (await phone.requestsOf('connections')).map(
    ({ variables }) => `${variables?.from} ${variables?.to}`,
  )
  return [...new Set(pairs)]
}

async function expectPair(page: Page, from: string, to: string) {
  // Joins the visible fields in the order of the document, so Lej and Ospizi must read
  // 'Lej>Ospizi'. A third visible field, from a screen still on its way out, makes the text
  // differ, and the wait goes on. The names pass through JSON to be quoted safely inside the
  // script.
  await page.waitForFunction(
    `[...document.querySelectorAll('input[aria-label=From], input[aria-label=To]')]
      .filter(input => input.checkVisibility()).map(input => input.value).join('>') === ${JSON.stringify(`${from}>${to}`)}`,
  )
}

async function openBoard() {
  // Without touch in the browser context, tap() throws.
  const page = await phone.openApp({ link: 'talverobeta://explore/transport-timetable', hasTouch: true })
  const session = await page.context().newCDPSession(page)

  /** Hovering waits until the screen has stopped moving and nothing covers it. */
  async function centreOf(name: string) {
    const board = page.getByTestId('highlight-board')
    await board.hover()
    const box = await board.getByText(name, { exact: true }).last().boundingBox()
    if (!box) throw new Error(`No tile "${name}"`)
    return { x: box.x + box.width / 2, y: box.y + box.height / 2 }
  }

  /** So quick that its first move is on the other tile already. */
  async function drag(from: string, to: string, end: 'touchEnd' | 'touchCancel' = 'touchEnd') {
    // Both places are measured before the finger goes down, so that nothing comes between touch
    // and move.
    const [start, target] = [await centreOf(from), await centreOf(to)]
    await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [start] })
    await session.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [target] })
    await session.send('Input.dispatchTouchEvent', { type: end, touchPoints: [] })
  }

  return { page, drag }
}

const openConnections = () => phone.openApp({ link: `talverobeta://explore/${CONNECTIONS}` })

test('a finger drawn from one tile to another opens exactly that pair', async () => {
  const { page, drag } = await openBoard()
  // A touch that the system takes away must open nothing. If it did, its pair would be a fifth one
  // in the count at the end.
  await drag('Talvero', 'Giavrina', 'touchCancel')

  for (const [from, to] of [
    ['Talvero', 'Vezzalia'],
    ['Mundasch', 'Selvarun'],
    ['Plan Sulèr', 'Crestavel'],
    ['Arvetta', 'Fuornera'],
  ] as const) {
    await drag(from, to)
    await expectPair(page, from, to)
    await rows(page).first().waitFor()
    await pressBack(page)
    // The next drag needs the board in front, so the fields of the connections have to be gone.
    await input(page, 'From').waitFor({ state: 'detached' })
  }
  expect(await searchedPairs()).toHaveLength(4)
})

test('with the location allowed, the nearest stations join the board, the chosen time stays and any station can be searched', async () => {
  const { page, drag } = await openBoard()
  await shown(page, /^Today /).tap()
  // Only the days have a comma and a space in their names; the second of them is tomorrow.
  await page.getByRole('radio', { name: /, / }).nth(1).tap()
  await page.getByRole('button', { name: 'Save' }).tap()
  await shown(page, /^Tomorrow /).waitFor()
  // Permission and position are set before the tap, which makes the app ask for them.
  await playOnDevice(page, 'setPermission', 'location', 'granted')
  await playOnDevice(page, 'setPosition', 46.4938, 9.8431)
  await shown(page, 'Enable location services').tap()
  // The nearest stations move the others.
  await page.getByTestId('highlight-board').getByText('Ardüna').waitFor()
  // The board has changed with the new stations, and the time chosen before must have come through
  // it.
  await shown(page, /^Tomorrow /).waitFor()
  await drag('My location', 'Giavrina')
  // The tile says 'My location', but the search starts from the name of a real stop.
  await expectPair(page, 'Talvero, Lej', 'Giavrina')
  await rows(page).first().waitFor()

  await pressBack(page)
  await input(page, 'From').waitFor({ state: 'detached' })
  // Leaves the board as well, so that the link opens a new one, which must know the location
  // without being asked again.
  await pressBack(page)
  await page.getByTestId('highlight-board').waitFor({ state: 'detached' })
  await playOnDevice(page, 'openLink', 'talverobeta://explore/transport-timetable')
  await page.getByTestId('highlight-board').getByText('My location').waitFor()
  await drag('Ardüna', 'Other location')
  // The other end stays empty, and with half a pair nothing may be searched yet.
  await expectPair(page, 'Ardüna', '')
  expect(await rows(page).count()).toBe(0)
  await shown(page, 'Start typing to search for a station...').waitFor()
  // Typed without tapping a field first, so the empty one must have the focus already.
  await page.keyboard.type('alp')
  await shown(page, 'Alp Nova').tap()
  await shown(page, 'No connections available').waitFor()
  await input(page, 'To').tap()
  // The name is marked a moment after the tap; no guest types as soon as a test.
  await page.waitForFunction('getSelection().toString()')
  await page.keyboard.type('munda')
  await page.keyboard.press('Enter')
  // Only possible if the typed letters replaced the marked name; added to 'Alp Nova' they would
  // find nothing. Enter takes the station that was found.
  await expectPair(page, 'Ardüna', 'Mundasch')
})

test('without a drag, as with a screen reader, two presses pick the pair; a tap of the finger picks nothing', async () => {
  const { page } = await openBoard()
  const tile = (name: string) => page.getByRole('button', { name, exact: true })
  // The names of the tiles show how far the choice has come. Had this tap picked Giavrina, the
  // next tile would no longer be called 'From Mundasch' alone. After the first press, the others
  // name both ends.
  await tile('From Giavrina').tap()
  await tile('From Mundasch').press('Enter')
  await tile('From Mundasch to Talvero').press('Enter')
  await expectPair(page, 'Mundasch', 'Talvero')
})

test('a board and its connections go on from now once the chosen time has passed, whatever the other tab does', async () => {
  const { page, drag } = await openBoard()
  const tomorrow = moment.tz('Europe/Zurich').add(1, 'day').format('YYYY-MM-DD')
  async function comeBackAt(time: string) {
    // Sets the time without firing any timers, so it is the return that has to bring the board up
    // to date.
    await page.clock.setSystemTime(moment.tz(`${tomorrow}T${time}`, 'Europe/Zurich').valueOf())
    await leaveAndReturn(page)
    await shown(page, `Today ${time}`).waitFor()
  }
  await comeBackAt('14:05')
  await shown(page, 'Today 14:05').click()
  // Forty minutes ahead of the clock, so it still holds when the drag opens the connections.
  await page.getByRole('radio', { name: '14:45' }).click()
  await page.getByRole('button', { name: 'Save' }).click()
  await drag('Talvero', 'Giavrina')
  await shown(page, 'Today 14:45').waitFor()
  await rows(page).first().waitFor()

  // The chosen 14:45 is five hours past, so the list has to start from now and not from the
  // choice.
  await comeBackAt('19:45')
  expect(await rows(page).first().innerText()).toContain('19:45')
  await rows(page).first().click()
  await shown(page, 'Connection').waitFor()
  // This time the app is not left: going back from the sections to the list has to notice the new
  // time as well.
  await page.clock.setSystemTime(moment.tz(`${tomorrow}T20:15`, 'Europe/Zurich').valueOf())
  await pressBack(page)
  await shown(page, 'Today 20:15').waitFor()

  // Opens a second pair in the other tab. The first tab must keep its own pair, and the board
  // below it the time that it has gone on to.
  await follow(page, `live/${CONNECTIONS}`)
  await expectPair(page, 'Lej', 'Ospizi')
  await openTab(page, 'For you')
  await expectPair(page, 'Talvero', 'Giavrina')
  await rows(page).first().waitFor()
  await pressBack(page)
  await drag('Talvero', 'Giavrina')
  await shown(page, 'Today 20:15').waitFor()
})

test('more connections come while scrolling, six pages at most, and a row opens its sections', async () => {
  const page = await openConnections()
  // Puts the mouse over the list, since the wheel scrolls what lies under it.
  await rows(page).first().hover()
  // Planned after the first rows have come, so that it hits a further page and not the beginning.
  await phone.planAnswer('connections', { times: 1, status: 500 })
  while (!(await shown(page, 'Try again').isVisible())) await page.mouse.wheel(0, 400)
  // The rows already loaded stay when a further page fails.
  await rows(page).last().waitFor()
  await shown(page, 'Try again').click()
  while (!(await shown(page, 'The list ends here').isVisible())) await page.mouse.wheel(0, 400)

  // The failed request is left out, since its page was asked for again and would count twice.
  const starts = (await phone.requestsOf('connections'))
    .filter(({ status }) => status === 200)
    .map(({ variables }) => `${variables?.date} ${variables?.time}`)
  expect(starts).toEqual([...new Set(starts)])
  // One of the first two, which arrive in any order, is for what is late.
  expect(starts).toHaveLength(7)

  await rows(page).last().click()
  await shown(page, 'Connection').waitFor()
  await shown(page, 'R 4').waitFor()
})

test('failures say so, cancelling an edit keeps the pair, swapping ends one, and a new time is taken at once', async () => {
  // The opening sends two requests, one of them for late departures. Both have to fail, or the
  // list would not be without an answer.
  await phone.planAnswer('connections', { times: 2, status: 500 })
  await phone.planAnswer('locations', { times: 1, status: 500 })
  const page = await openConnections()
  await shown(page, 'Tap to try again.').click()
  await rows(page).first().waitFor()

  await input(page, 'From').click()
  await shown(page, /^The search did not work/).waitFor()
  // The one planned failure is used up, so this search gets an answer, though without a match.
  await input(page, 'From').fill('xyz')
  await shown(page, 'No results for "xyz"').waitFor()
  // The press is held for a moment: the field loses the focus when the mouse goes down, and the
  // button must still be there when it is released.
  await page.getByRole('button', { name: 'Cancel' }).click({ delay: 100 })
  await rows(page).first().waitFor()
  await expectPair(page, 'Lej', 'Ospizi')

  // As when Android's back button closes the keyboard.
  await input(page, 'To').click()
  await input(page, 'To').blur()
  await page.getByRole('button', { name: 'Swap stations' }).click()
  await expectPair(page, 'Ospizi', 'Lej')
  await rows(page).first().waitFor()
  // Neither the cancelled edit nor the one that merely lost its focus has searched for anything
  // else.
  expect(await searchedPairs()).toEqual(['8599122 8599113', '8599113 8599122'])

  // The wheel still turns when its time is saved.
  await shown(page, /^Today /).click()
  await page.getByRole('radio', { name: '23:15' }).click()
  await page.getByRole('button', { name: 'Save' }).click()
  await shown(page, 'Today 23:15').waitFor()
})

test("a station's detail shows its departures, which count the minutes and lead to their connections", async () => {
  const page = await phone.openApp()
  // The app's minute timer has to begin on the clock that the test puts forward.
  await page.clock.install()
  await page.reload()
  // The tabs show that the app runs again, so that the link is not sent into a page that is still
  // loading.
  await page.getByRole('tab').first().waitFor()
  await playOnDevice(page, 'openLink', `talverobeta://explore/detail/${uuidOf('new bus stop')}`)
  // Looked up anew at each use, so after the clock has moved it is the first departure then
  // listed.
  const departure = page.getByRole('button', { name: /Giavrina.*Departs/ }).first()
  await departure.waitFor()

  // Twelve hours on, the listed departure lies in the past and must say so, without the screen
  // being opened again.
  await page.clock.fastForward('12:00:00')
  await departure.getByText('min ago').waitFor()

  await departure.click()
  await expectPair(page, 'Talvero, Lej', 'Giavrina')
  await rows(page).first().waitFor()
})

test('the last train, three minutes late, stands first until it has left, also after a first answer that failed', async () => {
  const tomorrow = localTime(undefined).add(1, 'day').format('YYYY-MM-DD')
  const putClocksTo = (time: string) => {
    // The distance between the real time and the wanted one: at 10:00 today, 22:06 tomorrow is 36
    // hours and 6 minutes ahead. Adding it at each call keeps the clock running, where a fixed
    // time would stand still. It is built on Date.now, which is not replaced, so a later call
    // starts from the real time again.
    const ahead = localTime(`${tomorrow}T${time}`).valueOf() - Date.now()
    jest.spyOn(moment, 'now').mockImplementation(() => Date.now() + ahead)
  }
  putClocksTo('22:06')
  const page = await phone.openApp({ link: `talverobeta://explore/detail/${uuidOf('new bus stop')}` })
  // No detail shows the station where the line ends.
  await page.route('**/stationboard?*', route => {
    const url = route.request().url()
    return route.continue({ url: url.replace(/station=[^&]*/, 'station=Ospizi%20Lischna') })
  })
  // Both requests of the first opening fail, that for late departures too, and the return must ask
  // for both again.
  await phone.planAnswer('connections', { times: 2, status: 500 })
  // Due at 22:05 and three minutes late, the train leaves at 22:08. At 22:06 it is past its
  // planned time but still to be caught.
  await page.getByRole('button', { name: /Punt Marola.*22:05 \+ 3/ }).click()
  await shown(page, 'Tap to try again.').waitFor()
  await leaveAndReturn(page)
  await rows(page).first().getByText('22:05 + 3').waitFor()

  putClocksTo('22:07')
  // The page has a clock of its own, which has to follow that of the test process.
  await page.clock.setSystemTime(moment.now())
  // The request for late departures looks back, here to a time after 20:00, which tells it from
  // the one that starts now. It is stopped once only, so that trying again gets through.
  await page.route('**/connections?*time=20*', route => route.abort(), { times: 1 })
  await leaveAndReturn(page)
  await shown(page, 'Late departures may be missing.').waitFor()
  await shown(page, 'Try again').click()
  await rows(page).first().getByText('22:05 + 3').waitFor()

  // One minute after the train has really left, the first row is the 06:05.
  putClocksTo('22:09')
  await page.clock.setSystemTime(moment.now())
  await leaveAndReturn(page)
  await rows(page).first().getByText('06:05').waitFor()
})

test('connections that were looked up are found without a network, until their guest signs out', async () => {
  const page = await phone.openApp()
  await signIn(page)
  const lookUp = () => follow(page, `explore/${CONNECTIONS}`)
  await lookUp()
  // Day and first row are noted while there is a network, to be compared with what is shown
  // without one.
  const day = await page.getByRole('heading', { name: /day, / }).first().innerText()
  const first = await rows(page).first().innerText()
  await pressBack(page)
  // The list has to be closed, so that the second look-up opens it anew and cannot just show what
  // was still on the screen.
  await input(page, 'From').waitFor({ state: 'detached' })

  await page.context().setOffline(true)
  await lookUp()
  await shown(page, /The last known ones may be out of date/).waitFor()
  await shown(page, day).waitFor()
  expect(await rows(page).first().innerText()).toBe(first)

  await page.context().setOffline(false)
  // Nothing is pressed: the return of the network alone has to bring fresh connections.
  await shown(page, /The last known ones may be out of date/).waitFor({ state: 'detached' })
  await openTab(page, 'Profile')
  await page.getByRole('button', { name: 'Log out' }).click()
  // The question that follows has a button of the same name, so the search is limited to the
  // dialog.
  await page.getByRole('alertdialog').getByText('Log out').click()
  await page.getByText('Log in now').waitFor()
  await openTab(page, 'For you')
  // Signing out also has to close the connections left open in this tab.
  await input(page, 'From').waitFor({ state: 'detached' })
  await page.context().setOffline(true)
  await lookUp()
  // The same look-up found the kept rows before; now there is nothing to fall back on, and only
  // the failure is shown.
  await shown(page, 'Tap to try again.').waitFor()
})
