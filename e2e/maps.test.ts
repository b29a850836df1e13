/*
 * Plays a guest's way through the app in a browser page and compares what the map shows with what
 * the cards show. The checks are sent to the page as text: onMap wraps them so that they run
 * against the first map in window.device.maps(), and turn out falsy while there is none, which
 * keeps a wait going. The selected id is read from the map's own style, so it tells what the map
 * has taken over. Waits between the steps matter, because a press or a swipe during a movement
 * would be measured against a passing state.
 */
import type { Map as BrowserMap, GeoJSONSource } from 'maplibre-gl'
import type { Page } from 'playwright-core'
import { createPhone, follow, leaveAndReturn, playOnDevice } from './phone'

const phone = createPhone()

type MapWindow = { device: { maps(): BrowserMap[] } }

async function openResultsMap(term: string) {
  const page = await phone.openApp()
  await page.getByRole('button', { name: 'Search' }).click()
  await page.getByRole('textbox').fill(term)
  await page.keyboard.press('Enter')
  await page.getByRole('button', { name: 'Map', exact: true }).click()
  return page
}

/** Of the map that is open; `map` stands for it. */
const onMap = (expression: string) => `(map => map && (${expression}))(window.device.maps()[0])`
/**
 * The id stands in the layer's filter: with ['all', a, ['==', b, 'x']] the indexes [2][2] give
 * 'x'. Another shape of that filter breaks the waits here. Without the layer the result is
 * undefined, so a wait goes on instead of throwing.
 */
const SELECTED = `map.getLayer('selected-point') && map.getFilter('selected-point')[2][2]`
const AT_REST = 'map.loaded() && !map.isMoving()'

async function selectionOtherThan(page: Page, id: string) {
  // The last operand is the selection itself, so the wait resolves to the new id and not just to
  // true. JSON.stringify puts the id in quotes for the page's code.
  const selected = onMap(`${AT_REST} && ${SELECTED} !== ${JSON.stringify(id)} && ${SELECTED}`)
  return (await (await page.waitForFunction(selected)).jsonValue()) as string
}

/** A spot clear of the controls where a press hits a result far down the cards, and no other one. */
const findFarResult = (page: Page) =>
  page.evaluate(async () => {
    // This function runs in the page, so it cannot reach the constants of the test, such as onMap.
    // The types may be used, as they are gone by then.
    const map = (window as unknown as MapWindow).device.maps()[0] as BrowserMap
    const source = map.getSource('shape') as GeoJSONSource
    const { features } = (await source.getData()) as GeoJSON.FeatureCollection
    // Skips the first fifty results. A point gives its own position, a line its second vertex, and
    // other shapes drop out through the empty array.
    const far = features.slice(50).flatMap(({ id, geometry }) => {
      if (geometry.type === 'Point') return { id, position: geometry.coordinates }
      return geometry.type === 'LineString' ? { id, position: geometry.coordinates[1] } : []
    })
    for (const { position } of far) {
      map.jumpTo({ center: position as [number, number], zoom: 14 })
      // queryRenderedFeatures sees only what has been drawn, so the jump has to be finished and
      // painted first.
      await map.once('idle')
      const { x, y } = map.project(position as [number, number])
      const [hit] = map
        .queryRenderedFeatures([
          [x - 10, y - 10],
          [x + 10, y + 10],
        ])
        .filter(({ source }) => source === 'shape')
      // The topmost hit in the box of 20 by 20 pixels may be a neighbour of the result in the
      // centre. That is fine as long as it is a far one too, and its own id is returned, because
      // it is the one the press will select.
      if (far.some(result => result.id === hit?.id)) return { x, y, id: String(hit?.id) }
    }
    throw new Error('No result can be pressed')
  })

test.each(['Restaurants', 'Hiking'])('marker, card and camera of %s stay in step', async term => {
  const page = await openResultsMap(term)
  await selectionOtherThan(page, '')
  // From here on a reload of the results would only leave a mark in the window. The void keeps the
  // assigned function from becoming the result of the expression.
  await page.evaluate(onMap(`void (map.getSource('shape').setData = () => { window.loadedAgain = true })`))

  const { x, y, id } = await findFarResult(page)
  await page.mouse.click(x, y)
  await page.waitForFunction(onMap(`${SELECTED} === ${JSON.stringify(id)} && ${AT_REST}`))

  const center = () => page.evaluate(onMap('map.getCenter().toString()'))
  // Takes the camera away from the selected result, so that the next selection has to move it.
  await page.evaluate(onMap('void map.jumpTo({ center: [9.7, 46.6] })'))
  const before = await center()
  // The wheel acts on what lies under the pointer, so the pointer goes onto the cards first.
  await page.mouse.move(200, 750)
  await page.mouse.wheel(354, 0)
  await selectionOtherThan(page, id)
  expect(await center()).not.toBe(before)
  expect(await page.evaluate('window.loadedAgain')).toBeUndefined()

  // A canvas hands out the context it already has, so this is the map's own. It is kept in the
  // window to be asked once the map is closed: browsers allow only a limited number of live
  // contexts.
  await page.evaluate(onMap(`void (window.context = map.getCanvas().getContext('webgl2'))`))
  await page.getByRole('button', { name: 'Close', exact: true }).click()
  await page.waitForFunction('window.context.isContextLost()')
})

test('a card stays in front, and the map where it is, when a new position changes the order', async () => {
  const page = await phone.openApp()
  const moveTo = async (latitude: number, longitude: number) => {
    await playOnDevice(page, 'setPosition', latitude, longitude)
    await leaveAndReturn(page)
  }
  await playOnDevice(page, 'setPermission', 'location', 'granted')
  await moveTo(46.5, 9.85)
  // Sorted by distance, so that another position can change the order.
  await follow(page, 'explore/search?term=Restaurants&sortBy=distance&openInMap=true')
  const first = await selectionOtherThan(page, '')
  await page.mouse.move(200, 750)
  await page.mouse.wheel(354, 0)
  const second = await selectionOtherThan(page, first)

  // Kept as text, so that each use looks again at which card lies at this point.
  const inFront = `document.elementFromPoint(200, 720)?.closest('[role=button]')?.innerText`
  const before = (await page.evaluate(inFront)) as string
  const [name] = before.split('\n')
  await page.waitForFunction(onMap(AT_REST))
  // jumpTo fires its movestart at once, before the listener is added, so the test's own jump is
  // not counted.
  await page.evaluate(
    onMap(
      `void (window.moves = 0, map.jumpTo({ center: [9.7, 46.6] }), map.on('movestart', () => window.moves++))`,
    ),
  )
  await moveTo(46.45, 9.95)
  // The same card, with another distance.
  await page.waitForFunction(
    `${inFront}?.startsWith(${JSON.stringify(name)}) && ${inFront} !== ${JSON.stringify(before)}`,
  )
  await page.waitForFunction(onMap(`${SELECTED} === ${JSON.stringify(second)}`))

  await page.mouse.wheel(354, 0)
  await selectionOtherThan(page, second)
  // The one movement belongs to the last swipe, so the new order has caused none.
  expect(await page.evaluate('window.moves')).toBe(1)
})

test('the position needs the permission, and then draws the camera', async () => {
  const page = await openResultsMap('Hiking')
  const toggle = page.getByRole('switch', { name: 'Show my location' })
  await playOnDevice(page, 'setPosition', 46.55, 9.89)
  await playOnDevice(page, 'setPermission', 'location', 'blocked')
  await toggle.click()
  await page.getByText('Location permission required').waitFor()
  await page.getByText('Cancel').click()
  expect(await toggle.isChecked()).toBe(false)

  await playOnDevice(page, 'setPermission', 'location', 'granted')
  await leaveAndReturn(page)
  await selectionOtherThan(page, '')
  // The app learns of the permission in its own time.
  await page.waitForFunction(
    `localStorage.getItem('SettingsStore').includes('"locationPermission":"granted"')`,
  )
  await toggle.click()
  await page.waitForFunction(onMap(`map.getZoom() === 15 && map.getCenter().lat.toFixed(4) === '46.5500'`))
})

test('a tour has a map of its own with its profile', async () => {
  const page = await openResultsMap('Hiking')
  const id = await selectionOtherThan(page, '')
  // The reload empties the page's list of maps, of which onMap takes the first.
  await page.reload()
  await page.getByRole('tab').first().waitFor()
  await playOnDevice(page, 'openLink', `talverobeta://explore/detail/${id}/tour-map`)

  await page.getByRole('img', { name: 'Elevation profile' }).getByText('0km', { exact: true }).waitFor()
  const isInView = (layer: string) => `map.queryRenderedFeatures({ layers: ['${layer}'] }).length > 0`
  await page.waitForFunction(
    onMap(
      `map.getLayer('tour-selected-start') && ${isInView('tour-selected-start')} && ${isInView('tour-selected-finish')}`,
    ),
  )
})
