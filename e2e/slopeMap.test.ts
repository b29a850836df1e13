/*
 * Opens the Live tab of the app in a browser page and checks the slope map and the webcams as a
 * guest would see them. The tests share one phone, whose answers are planned ahead of the request
 * that is to receive them. Where time matters, the page's clock is put forward to bring on a poll,
 * a refresh or the next day, and the tests then wait for what the screen makes of the answer.
 * Positions and colours are read from the drawn elements themselves, so that a map that is drawn
 * wrongly fails even when its labels are right.
 */
import type { Locator, Page } from 'playwright-core'
import { areas, drawing } from '../local-services/graphql/live/areas'
import { localNow } from '../local-services/localTime'
import { createPhone, leaveAndReturn, openTab, playOnDevice, shown } from './phone'

const phone = createPhone()

const LIFT = 'lift-glatscher'
const OTHER_LIFT = 'lift-tschiera'

/**
 * A plain string matches any part of the accessible name, whatever its case, so 'Glatscher, open'
 * needs no full name; a pattern can anchor both ends. The last match counts, since the same button
 * may stand in the document more than once.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last()
const follow = (page: Page, path: string) => playOnDevice(page, 'openLink', `talverobeta://live/${path}`)
const offsetOf = (scroller: Locator) => scroller.evaluate(element => element.scrollLeft)
const pan = (scroller: Locator, distance: number) =>
  scroller.evaluate((element, by) => element.scrollBy(by, 0), distance)

/** At two minutes past noon, on a clock that the test can put forward. */
async function openLive(path: string) {
  // The first opening only provides the page. Timers that the app made before the clock was
  // installed would go on in real time, so the reload starts the app again with timers that the
  // test can move.
  const page = await phone.openApp()
  // Two minutes past is also what the webcam test counts on: the picture of 12:00 is still the
  // current one, and that of 12:05 is some minutes away.
  await page.clock.install({ time: localNow().hour(12).minute(2).second(0).toDate() })
  await page.reload()
  await openTab(page, 'Live')
  // A link closes what a test may have opened by the time it is followed.
  if (path) await follow(page, path)
  return page
}

/** Lets the time pass in steps until something shows. */
async function passTimeUntil(page: Page, step: string, expected: Locator) {
  // Nothing passes if the element is there already. The loop has no limit of its own, so something
  // that fails to come ends in the timeout of the test.
  while (!(await expected.count())) {
    // A jump fires each due timer at most once, however long it is. The 300 milliseconds after it
    // are real time, in which the request can be answered and drawn.
    await page.clock.fastForward(step)
    await page.waitForTimeout(300)
  }
}

/**
 * Only one lift takes the given status. The other stays open in each answer, as a control that
 * shows whether a change reaches just the lift that it is meant for.
 */
const planStatus = (status: string, message: string | null = null) =>
  phone.planAnswer('SlopeMapGetLiveData', {
    data: {
      trailStatuses: [],
      liftStatuses: [
        { liftId: OTHER_LIFT, status: 'OPEN', message: null },
        { liftId: LIFT, status, message },
      ].map(lift => ({ __typename: 'ContentLiveLiftStatus', lastRide: '16:00', ...lift })),
    },
  })

/** Two fingers that move apart from the middle of the screen. */
async function spreadFingers(page: Page) {
  // Playwright's own touchscreen knows single taps, so the two fingers go through the DevTools
  // protocol, which ties this helper to Chromium.
  const fingers = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', distance?: number) =>
    fingers.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: distance ? [-distance, distance].map((by, id) => ({ id, x: 150 + by, y: 400 + by })) : [],
    })
  // A distance of 30 puts the fingers at (120, 370) and (180, 430). The last move, with 90, has
  // them at (60, 310) and (240, 490), three times as far apart.
  await touch('touchStart', 30)
  for (const distance of [50, 70, 90]) await touch('touchMove', distance)
  // Without a distance the list of points is empty, as the protocol demands for the end of a
  // touch.
  await touch('touchEnd')
}

/** The colour of a lift's line and that of the stations that it refers to. */
const colorsOf = (page: Page, id: string) =>
  page.getByTestId(id).evaluate(line => {
    // The attribute has the form url(#name). Cutting four characters in front and one behind
    // leaves #name, which is a selector for the marker that draws the stations.
    const marker = document.querySelector(line.getAttribute('marker-end')?.slice(4, -1) ?? '')
    return [line.getAttribute('stroke'), marker?.firstElementChild?.getAttribute('fill')]
  })

test('a lift lies on its place, and changes colour at the next poll without the map moving', async () => {
  // Planned before the app opens, so that the first answer has it already.
  await planStatus('OPEN')
  const page = await openLive('detail/corn-fura')
  const map = page.getByTestId('slope-map')
  await button(page, 'Glatscher, open').scrollIntoViewIfNeeded()
  await shown(page, /^Swipe left or right/).waitFor()
  // Moves the map from where it stands, so that a jump back to its first position would show in
  // the offset compared at the end.
  await pan(map, 60)
  await button(page, 'Open the map in full screen').waitFor()

  const offset = await offsetOf(map)
  // Pixels for each unit of the drawing: the map is expected to be 0.55 × 844 = 464.2 pixels high,
  // whatever height the drawing has in its own units.
  const scale = (0.55 * 844) / drawing.height
  // The first point gives the left end, the second the right end and the top, so this holds for a
  // lift whose line rises to the right. Should the lift be missing from the data, zeros are
  // expected in place of a crash here.
  const [[left = 0] = [], [right = 0, top = 0] = []] =
    areas[0]?.lifts.find(({ id }) => id === LIFT)?.line ?? []
  // Measured from the corner of the panorama picture, not of the screen, so that neither scrolling
  // nor the place of the map on the page plays a part.
  const place = await page.getByTestId(LIFT).evaluate(line => {
    const { x, y, width } = line.getBoundingClientRect()
    const panorama = line.closest('[data-testid=slope-map]')?.querySelector('img')?.getBoundingClientRect()
    return [x - (panorama?.x ?? 0), y - (panorama?.y ?? 0), width]
  })
  // With 0 digits, closeTo accepts a difference of less than half a pixel.
  expect(place).toEqual([left, top, right - left].map(pixels => expect.closeTo(pixels * scale, 0)))

  // The flag is set by any change to elements or attributes below the map. Scrolling alone changes
  // neither, so the flag stays undefined unless panning makes the app draw again.
  await map.evaluate(element => {
    new MutationObserver(() => Object.assign(window, { isRedrawn: true })).observe(element, {
      subtree: true,
      childList: true,
      attributes: true,
    })
  })
  // There and back, so that the offset read before still holds afterwards. The pause leaves time
  // for a redraw that comes late.
  for (const distance of [40, -40]) {
    await pan(map, distance)
    await page.waitForTimeout(200)
  }
  expect(await page.evaluate('window.isRedrawn')).toBeUndefined()

  // Kept from the open state, as the colour is compared with itself later and not with a fixed
  // value.
  const [green] = await colorsOf(page, LIFT)
  await button(page, 'Glatscher, open').click()
  await shown(page, 'Last ride: 16:00').waitFor()
  await planStatus('CLOSED')
  // The step is minutes and seconds, thus 31 seconds. The card stays open meanwhile, so it has to
  // change with the poll and not through another tap.
  await passTimeUntil(page, '00:31', shown(page, 'Closed'))
  // The planned answer still carries a last ride at 16:00 for the closed lift; the card must leave
  // it out by itself.
  expect(await shown(page, /^Last ride/).count()).toBe(0)
  await planStatus('CLOSED', 'Too much wind')
  await passTimeUntil(page, '00:31', shown(page, 'Too much wind'))

  // Line and stations are separate elements and could part ways. The other lift must keep its
  // first colour on both.
  const [line, stations] = await colorsOf(page, LIFT)
  expect(line).not.toBe(green)
  expect(stations).toBe(line)
  expect(await colorsOf(page, OTHER_LIFT)).toEqual([green, green])
  expect(await offsetOf(map)).toBe(offset)
})

test('a small phone shows all buttons of the toggle bar', async () => {
  const page = await phone.openApp()
  // Reloaded after the change of size, so that the app measures the small screen from its start.
  await page.setViewportSize({ width: 320, height: 568 })
  await page.reload()
  await openTab(page, 'Live')
  await follow(page, 'detail/corn-fura')
  const last = button(page, 'More information')
  await last.waitFor()

  // An element without a box must not pass by accident: a missing button counts as infinitely low,
  // a missing map as ending at 0.
  const [map, box] = [await page.getByTestId('slope-map').boundingBox(), await last.boundingBox()]
  expect((box?.y ?? Infinity) + (box?.height ?? 0)).toBeLessThan((map?.y ?? 0) + (map?.height ?? 0))
})

test('a card opens the map in full screen, whose layers are those of the resort', async () => {
  await planStatus('OPEN')
  const page = await openLive('')
  await button(page, /^Corn Furà Lift status/).click()
  // Chosen here on the map in full screen, and looked for again at the end on the detail of the
  // same resort.
  await page.getByRole('switch', { name: 'Webcams on the map' }).click()
  await button(page, 'Plaun Furà, terrace').waitFor()

  await button(page, 'Glatscher, open').click()
  // Only what lies on top can be clicked.
  await shown(page, 'Last ride: 16:00').click()
  await page.keyboard.press('Escape')
  await shown(page, 'Last ride: 16:00').waitFor({ state: 'detached' })
  // Looks the lift up anew at each call, since the zoom changes its box; a lift that is not drawn
  // counts as 0 wide.
  const widthOfLift = async () => (await page.getByTestId(LIFT).boundingBox())?.width ?? 0
  const width = await widthOfLift()
  await spreadFingers(page)
  // The fingers part to three times their distance, but a growth by a fifth is proof enough.
  // Without any zoom this runs into the timeout of the test.
  while ((await widthOfLift()) < 1.2 * width) await page.waitForTimeout(100)
  await button(page, 'More information').click()
  await page.getByTestId('slope-map').waitFor({ state: 'detached' })
  await shown(page, 'INFORMATION').waitFor()

  // The switch has not been touched on this screen, so that it is on shows that both maps share
  // the choice.
  await follow(page, 'detail/corn-fura')
  await page.getByRole('switch', { name: 'Webcams on the map', checked: true }).waitFor()
})

// A failure comes in two shapes: an error status, and an answer that arrives but has null in place
// of all its content. Both must lead to the same offer.
test.each([{ status: 503 }, { data: { slopeMap: null, lifts: null, trails: null, webcams: null } }])(
  'a first answer %j can be tried again',
  async failure => {
    await phone.planAnswer('SlopeMapGetStaticData', failure)
    const page = await openLive('detail/corn-fura')
    await shown(page, 'Try again').waitFor()
    await phone.planAnswer('SlopeMapGetStaticData', {})
    await shown(page, 'Try again').click()
    await page.getByTestId(LIFT).waitFor()
  },
)

test('a refresh that fails leaves the map, with a warning', async () => {
  const page = await openLive('detail/corn-fura')
  // The map has to be there before the failure is planned, or this would test a first load instead
  // of a refresh.
  await page.getByTestId(LIFT).waitFor()
  await phone.planAnswer('SlopeMapGetStaticData', { status: 503 })
  // Hours, minutes and seconds: a little more than a day.
  await page.clock.fastForward('25:00:00')

  await page.getByRole('switch', { name: 'Place names' }).click()

  await button(page, 'The map may be out of date').click()
  await shown(page, /could not sync/).waitFor()
  expect(await page.getByTestId(LIFT).count()).toBe(1)
})

test('states that cannot be refreshed have a warning, and are gone the next day', async () => {
  await planStatus('OPEN')
  const page = await openLive('detail/corn-fura')
  await button(page, 'Glatscher, open').waitFor()
  await pan(page.getByTestId('slope-map'), 60)
  await shown(page, /^Last updated \d\d:\d\d$/).waitFor()
  // Not narrowed to the last match, so that count() sees each one and the loop below ends when
  // none is left. Waiting or clicking needs exactly one match, which is why the full screen looks
  // inside its dialog instead.
  const warning = page.getByRole('button', { name: 'The map may be out of date' })

  await phone.planAnswer('SlopeMapGetLiveData', { status: 503 })
  await passTimeUntil(page, '01:00', warning)
  await button(page, 'Glatscher, open').click()
  await shown(page, 'The map may be out of date').waitFor()
  await page.keyboard.press('Escape')
  await button(page, 'Open the map in full screen').click()
  await page.getByRole('dialog').getByRole('button', { name: 'The map may be out of date' }).waitFor()
  await button(page, 'Close').click()
  await warning.click()
  const explanation = shown(page, /could not sync/)
  await explanation.waitFor()

  await planStatus('OPEN')
  while (await warning.count()) {
    await page.clock.fastForward('00:31')
    await page.waitForTimeout(300)
  }
  // The warning has gone, yet the explanation that the guest has opened stays until it is closed.
  await explanation.waitFor()
  await page.keyboard.press('Escape')

  // A return asks anew, and is given a moment for it.
  await phone.planAnswer('SlopeMapGetLiveData', { status: 503 })
  // Only the hour is set, so this is some minute between 14:00 and 14:59. It must lie ahead of the
  // page's clock, which began at 12:02, because a pause cannot go back. From here time moves only
  // through runFor.
  await page.clock.pauseAt(localNow().hour(14).toDate())
  await page.clock.runFor('01:00')
  await warning.waitFor()
  await leaveAndReturn(page)
  // The clock stands still, so the moment of grace cannot run out before this has been seen. The
  // failure is still planned, and three seconds later the warning is back.
  await warning.waitFor({ state: 'detached' })
  await page.clock.runFor(3000)
  await warning.waitFor()
  await page.clock.resume()

  await page.context().setOffline(true)
  // From 14:30, say, this leads to 08:30 on the next day. The states of yesterday must not pass
  // for today's: the lift's name loses its state, and the last update is shown with its date.
  await page.clock.fastForward('18:00:00')
  await button(page, /^Glatscher$/).waitFor()
  await shown(page, /^Last updated \d+ \w+, \d\d:\d\d$/).waitFor()
  await shown(page, 'What is open today is not known yet.').waitFor()
  expect(await shown(page, 'Lifts open').count()).toBe(0)
})

test('webcams are fresh every five minutes, can be chosen by location, and their panoramas pan', async () => {
  const page = await openLive('webcams/talvero')
  // The address of a picture ends with its time, so the minute in it tells which one is shown: 00
  // at 12:02, then 05 once the clock has passed 12:05.
  const picture = (minute: string) => button(page, /upper town/).locator(`img[src$=":${minute}:00.000Z"]`)
  await picture('00').waitFor()
  await passTimeUntil(page, '01:00', picture('05'))

  await button(page, 'Webcam locations').click()
  await page.getByRole('radio', { name: 'Villages' }).click()
  // The choice must not take effect when it is cancelled, so the lakes are still listed. They go
  // only after SAVE, which is pressed without choosing again.
  await shown(page, 'CANCEL').click()
  await shown(page, 'CANCEL').waitFor({ state: 'detached' })
  await shown(page, 'Lakes').waitFor()
  await page.clock.fastForward(1000)
  await button(page, 'Webcam locations').click()
  await shown(page, 'SAVE').click()
  await shown(page, 'Lakes').waitFor({ state: 'detached' })

  await button(page, /valley station/).click()
  await shown(page, '02 | 05').waitFor()
  const marker = page.getByTestId('webcam-window')
  const { x, width } = (await marker.boundingBox()) ?? { x: 0, width: 0 }
  // Seen before the pan, so that its absence afterwards is due to the pan.
  await shown(page, /^Swipe left or right/).waitFor()
  await pan(page.getByTestId('webcam-panorama'), 390)
  await shown(page, /^Swipe left or right/).waitFor({ state: 'detached' })
  // One pan of 390 pixels has to carry the marker on by its own width: from x 20 with a width of
  // 50 it comes to 70, give or take a pixel. Polled, as it may arrive later than the pan.
  while (Math.abs(((await marker.boundingBox())?.x ?? 0) - x - width) > 1) await page.waitForTimeout(100)
})

test('webcams that a link opens from Explore have a way back when they cannot be loaded', async () => {
  // Planned before the app opens, and the Live tab is not visited first, so the link has to bring
  // its own way back.
  await phone.planAnswer('ContentLiveWebcamGroups', { status: 503 })
  const page = await phone.openApp()

  await follow(page, 'webcam-groups-all')

  await shown(page, /^Something went wrong retrieving the webcams/).waitFor()
  // Anchored at both ends, since a loose match would also take a longer name that contains the
  // word.
  await button(page, /^Back$/).click()
  await shown(page, 'All webcams').waitFor({ state: 'detached' })
})
