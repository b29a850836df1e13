import type { LiveGetWeatherQuery } from 'common/backend/operations.generated'
import type { Page } from 'playwright-core'
import { localNow } from '../local-services/localTime'
import { createPhone, leaveAndReturn, openTab, playOnDevice, pressBack, shown } from './phone'

const phone = createPhone()

const follow = (page: Page, path: string) => playOnDevice(page, 'openLink', `talverobeta://live/${path}`)

/** At noon, on a clock that the test can put forward. */
async function openLive() {
  const page = await phone.openApp()
  await page.clock.install({ time: localNow().hour(12).toDate() })
  await page.reload()
  await openTab(page, 'Live')
  return page
}

const timesAsked = async (name: string) =>
  (await phone.receivedRequests()).filter(({ operation }) => operation === name).length

/** Puts the clock forward until the operation has been asked for twice more, so the first answer has been dealt with. */
async function poll(page: Page, operation: string) {
  const before = await timesAsked(operation)
  while ((await timesAsked(operation)) < before + 2) {
    await page.clock.fastForward('02:01')
    await page.waitForTimeout(300)
  }
}

test('the landing shows its blocks and keeps them, its alert and its place through failed polls', async () => {
  const alert = {
    id: 'wind',
    _updatedAt: '2026-12-27T08:00:00+01:00',
    active: true,
    global: true,
    title: null,
    description: 'Strong wind on the passes',
  }
  await phone.planAnswer('LiveGetAlertMessage', { data: { message: { alertMessage: [alert] } } })
  const page = await openLive()
  for (const headline of [
    'The valley today',
    'The areas at a glance',
    'Weather forecast',
    'Avalanche Risk',
    'Mineral baths Talvero',
    'Lake temperatures',
  ]) {
    await shown(page, headline).scrollIntoViewIfNeeded()
  }
  const place = await shown(page, 'Lake temperatures').boundingBox()
  const alerts = await page.getByRole('alert').allTextContents()
  expect(alerts).not.toEqual([])

  await phone.planAnswer('LiveGetAlertMessage', { drop: true })
  for (const failure of [{ status: 503 }, { data: { landing: null }, errors: [{ message: 'No' }] }]) {
    await phone.planAnswer('GetDefaultLiveLanding', failure)
    await poll(page, 'GetDefaultLiveLanding')
    expect(await shown(page, 'Lake temperatures').boundingBox()).toEqual(place)
  }
  expect(await page.getByRole('alert').allTextContents()).toEqual(alerts)

  await phone.planAnswer('LiveGetAlertMessage', { data: { message: null } })
  await poll(page, 'LiveGetAlertMessage')
  await page.getByRole('alert').first().waitFor({ state: 'detached' })

  await page.context().setOffline(true)
  await shown(page, /^You are currently offline/).waitFor()
  await page.context().setOffline(false)
  await shown(page, /^You are currently offline/).waitFor({ state: 'detached' })
})

test('only a landing that is in front is kept fresh, and one answer serves all its maps', async () => {
  const kept = ['GetDefaultLiveLanding', 'LiveGetAlertMessage', 'SlopeMapGetLiveData']
  const asked = () => Promise.all(kept.map(timesAsked))
  const page = await openLive()
  await shown(page, 'Lake temperatures').scrollIntoViewIfNeeded()
  while ((await asked()).includes(0)) await page.waitForTimeout(100)
  await openTab(page, 'Shop')
  await phone.clearRequests()

  for (let visit = 0; visit < 3; visit++) {
    await page.clock.fastForward('20:00')
    await page.waitForTimeout(300)
  }
  expect(await asked()).toEqual([0, 0, 0])

  await openTab(page, 'Live')
  while ((await asked()).includes(0)) await page.waitForTimeout(100)
  await page.waitForTimeout(500)
  expect(await asked()).toEqual([1, 1, 1])

  await page.clock.fastForward('00:31')
  while ((await timesAsked('SlopeMapGetLiveData')) < 2) await page.waitForTimeout(100)
  await page.waitForTimeout(500)
  expect(await asked()).toEqual([1, 1, 2])

  await leaveAndReturn(page)
  while ((await timesAsked('SlopeMapGetLiveData')) < 3) await page.waitForTimeout(100)
  await page.waitForTimeout(500)
  expect(await asked()).toEqual([2, 2, 3])
})

test.each([{ status: 503 }, { data: { landing: null } }])(
  'a first answer %j can be tried again',
  async failure => {
    const page = await openLive()
    await phone.planAnswer('GetDefaultLiveLanding', failure)
    await page.reload()
    await openTab(page, 'Live')
    await shown(page, 'Try again').waitFor()
    await phone.planAnswer('GetDefaultLiveLanding', {})

    await shown(page, 'Try again').click()

    await shown(page, 'The valley today').waitFor()
  },
)

test.each([
  [
    'GetSnowReportFromLanding',
    'snow-report',
    /^Something went wrong retrieving the latest snow/,
    'Avalanche Risk',
  ],
  ['GetLiveLandingById', 'detail', /^Something went wrong retrieving the live info/, 'On the mountain today'],
])(
  'a screen whose %s the backend refuses says so, comes on another try, and is kept fresh',
  async (query, screen, words, content) => {
    const page = await openLive()
    await phone.planAnswer(query, { data: null, errors: [{ message: 'Refused' }] })
    await follow(page, `${screen}/corn-fura`)
    await shown(page, words).waitFor()
    await phone.planAnswer(query, {})
    await shown(page, 'Try again').click()
    await shown(page, content).waitFor()
    await poll(page, query)
  },
)

test('the shortcuts and links of the landing open their screens', async () => {
  const page = await openLive()
  for (const [button, content] of [
    [/^Weather$/, 'Weather summary'],
    [/^Webcams$/, 'All webcams'],
    [/See all$/, 'Passes'],
    [/^Snow report$/, 'Avalanche danger levels explained'],
    [/Forecast$/, 'Weather summary'],
    [/In the village$/, 'Weekly forecast'],
    [/^MORE: Plaun Alba$/, 'Weekly forecast'],
    [/^More: Plaun Alba$/, 'My home resort'],
  ] as const) {
    await page.getByRole('button', { name: button }).first().click()
    await shown(page, content).waitFor()
    await pressBack(page)
    await shown(page, content).waitFor({ state: 'detached' })
    await page.clock.fastForward(1000)
  }

  for (const [path, content] of [
    ['snow-report/corn-fura', 'Avalanche danger levels explained'],
    ['entry-count', 'Visitor numbers'],
    ['webcams/corn-fura', 'At the top'],
    ['weather/nowhere', /missing forecast data/],
    ['info/track-pass', 'INFORMATION'],
  ] as const) {
    await follow(page, path)
    await shown(page, content).waitFor()
  }
})

test('one resort at a time is the home resort, and has its button on the landing', async () => {
  const page = await openLive()
  const homeSwitch = (checked: boolean) =>
    page.getByRole('switch', { name: 'My home resort', checked }).filter({ visible: true }).last()
  const choose = async () => {
    await homeSwitch(false).click()
    await shown(page, 'Change').click()
    await homeSwitch(true).waitFor()
  }
  await follow(page, 'detail/plaun-alba')
  await choose()
  await follow(page, 'weather/corn-fura')
  await shown(page, 'Weekly forecast').waitFor()
  await follow(page, 'detail/corn-fura')
  // The alerts come last, and move the switch down.
  await shown(page, /summit terrace/).waitFor()
  await choose()
  await pressBack(page)
  await shown(page, 'Weekly forecast').waitFor()
  await pressBack(page)
  await homeSwitch(false).waitFor()

  await page.reload()
  await openTab(page, 'Live')
  await page.getByRole('button', { name: 'Your home resort' }).last().click()
  await shown(page, /summit terrace/).waitFor()
  await homeSwitch(true).click()
  await homeSwitch(false).waitFor()
})

test('a mouse that drags over a resort does not open it', async () => {
  const page = await openLive()
  const resort = page.getByText('Corn Furà', { exact: true }).first()
  await resort.scrollIntoViewIfNeeded()
  await resort.hover()
  const { x = 0, y = 0 } = (await resort.boundingBox()) ?? {}
  await page.mouse.down()
  await page.mouse.move(x + 100, y, { steps: 5 })
  await page.mouse.up()
  await resort.click()
  await shown(page, 'My home resort').waitFor()
  await pressBack(page)
  await shown(page, 'The areas at a glance').waitFor()
})

test('a home resort that exists no more loses its button', async () => {
  await phone.planAnswer('GetLiveLandingById', { data: { landing: null } })
  const page = await openLive()
  await page.evaluate(() =>
    localStorage.setItem('QuickAccessHeaderStore', '{"values":{"livePageHomeResort":"closed-for-good"}}'),
  )
  await page.reload()
  await openTab(page, 'Live')
  const homeButton = page.getByRole('button', { name: 'Your home resort' })
  await homeButton.click()
  await shown(page, 'This area is no longer available.').waitFor()
  await pressBack(page)
  await shown(page, 'The valley today').waitFor()
  await homeButton.waitFor({ state: 'detached' })
})

test('the hourly graph reads back to the figures of the server, and its marker follows the days', async () => {
  const page = await openLive()
  const answered = page.waitForResponse(response =>
    /"LiveGetWeather"/.test(response.request().postData() ?? ''),
  )
  await follow(page, 'weather/corn-fura')
  const { forecasts }: LiveGetWeatherQuery = (await (await answered).json()).data
  const days = forecasts?.find(({ location }) => location.id === 'corn-fura')?.days ?? []
  const temperatures = days.flatMap(day => day.hourForecasts.map(({ temp }) => temp))

  const graph = page.getByTestId('hourly-graph')
  const line = (await graph.locator('path[stroke-opacity]').getAttribute('d')) ?? ''
  const heights = line.split('C').map(segment => Number(segment.split(',').at(-1)))
  const top = Number.parseInt(
    (await page
      .getByText(/^\d+°C$/)
      .first()
      .textContent()) ?? '',
    10,
  )
  expect(heights).toHaveLength(144)
  expect(heights.map(y => top - ((y - 2) / 117) * 2 * top)).toEqual(
    temperatures.map(temp => expect.closeTo(temp)),
  )

  await graph.evaluate(strip => {
    strip.scrollLeft = 3 * 288
  })
  const fourthDay = await shown(page, localNow().add(3, 'days').format('dddd')).boundingBox()
  const distance = async () =>
    Math.abs(((await page.getByTestId('day-marker').boundingBox())?.y ?? 0) - (fourthDay?.y ?? 0))
  while ((await distance()) > 12) await page.waitForTimeout(100)
})

test('a station keeps its current weather for the day, and asks for the forecast at each return', async () => {
  const page = await openLive()
  const refusal = { data: { weatherNow: null }, errors: [{ message: 'No' }] }
  await phone.planAnswer('LiveGetWeatherNow', refusal)
  const answered = page.waitForResponse(response =>
    /"LiveGetWeather"/.test(response.request().postData() ?? ''),
  )
  await follow(page, 'weather/talvero')
  const forecast: { data: LiveGetWeatherQuery } = await (await answered).json()
  await shown(page, 'Weekly forecast').waitFor()

  const { weatherNow } = forecast.data
  const locations = weatherNow?.locations.map(location => ({ ...location, tempCelsius: 43.5 }))
  for (const answer of [{ data: { weatherNow: { ...weatherNow, locations } } }, { drop: true }, refusal]) {
    await phone.planAnswer('LiveGetWeatherNow', answer)
    await poll(page, 'LiveGetWeatherNow')
    await shown(page, '43.5°').waitFor()
  }

  const storm = JSON.stringify(forecast).replace(/"code":\d+/g, '"code":19')
  await phone.planAnswer('LiveGetWeather', JSON.parse(storm))
  await leaveAndReturn(page)
  await page.getByRole('img', { name: 'Thunderstorm' }).last().waitFor()

  await page.context().setOffline(true)
  await page.clock.fastForward('24:00:00')
  await shown(page, 'Current weather').waitFor({ state: 'detached' })
  await shown(page, /^You are currently offline/).waitFor()
  await shown(page, 'Weekly forecast').waitFor()
})
