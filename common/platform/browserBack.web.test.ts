/** The states of all entries, and which of them is shown. The first one belongs to the page before the app. */
let entries: unknown[]
let shown: number
const listeners: Record<string, () => void> = {}
const userActivation = { hasBeenActive: false }

function addEntry(state: unknown) {
  entries.splice(++shown, entries.length, state)
}
// As in a browser, going there takes a moment, and an entry that only a frame has made changes nothing for the page.
function go(steps: number) {
  setTimeout(() => {
    if (!(shown + steps in entries)) return
    const left = entries[shown]
    shown += steps
    if (shown > 0 && entries[shown] !== left) window.onpopstate?.({} as PopStateEvent)
  })
}

Object.assign(window, {
  navigator: { userActivation },
  addEventListener: (type: string, listener: () => void) => {
    listeners[type] = listener
  },
  history: {
    get state() {
      return entries[shown]
    },
    get length() {
      return entries.length
    },
    pushState: addEntry,
    replaceState: (state: unknown) => {
      entries[shown] = state
    },
    forward: () => go(1),
    go,
  },
})

jest.useFakeTimers()

const pressBack = () => {
  go(-1)
  return jest.runAllTimersAsync()
}
const touch = () => {
  userActivation.hasBeenActive = true
  listeners.click?.()
}

let browserBack: typeof import('./browserBack.web')
const load = () =>
  jest.isolateModules(() => {
    browserBack = require('./browserBack.web')
  })

beforeEach(() => {
  entries = ['before', null]
  shown = 1
  userActivation.hasBeenActive = false
  load()
})

test('once the guest has touched the page, every press reaches who asked last', async () => {
  const presses: string[] = []
  const listen = (name: string) => browserBack.onBrowserBack(() => presses.push(name) > 0)
  listen('screen')
  const closeModal = listen('modal')
  // Escape does not count as a touch.
  listeners.keydown?.()
  expect(entries).toHaveLength(2)

  touch()
  await pressBack()
  closeModal()
  await pressBack()
  touch()
  await pressBack()

  expect(presses).toEqual(['modal', 'screen', 'screen'])
  expect(entries).toHaveLength(3)
})

test('the pages of a frame take no press, neither within the app nor on the way out', async () => {
  let screens = 2
  const goBack = () => screens-- > 0
  browserBack.onBrowserBack(goBack)
  touch()
  for (let page = 0; page < 2; page++) addEntry(entries[shown])
  browserBack.coverEntriesOfFrame()

  await pressBack()
  expect(screens).toBe(1)
  load()
  browserBack.onBrowserBack(goBack)
  await pressBack()
  expect(screens).toBe(0)
  await pressBack()
  expect(shown).toBe(0)
})
