/** How many entries of this page lie in the history; none means that it was left. */
let entries = 1
let onPop = () => {}

// As in a browser, going back takes a moment.
Object.assign(window, {
  addEventListener: (_type: 'popstate', listener: () => void) => {
    onPop = listener
  },
  history: {
    pushState: () => {
      entries++
    },
    back: () =>
      setTimeout(() => {
        entries--
        if (entries) onPop()
      }),
  },
})

jest.useFakeTimers()

const settled = () => jest.runAllTimersAsync()
const pressBack = () => {
  window.history.back()
  return settled()
}

let onBrowserBack: typeof import('./browserBack.web').onBrowserBack

beforeEach(() => {
  entries = 1
  jest.isolateModules(() => {
    onBrowserBack = require('./browserBack.web').onBrowserBack
  })
})

test('the button reaches who asked last', async () => {
  const presses: string[] = []
  const listen = (name: string) => onBrowserBack(() => presses.push(name) > 0)
  listen('screen')
  const closeModal = listen('modal')

  await pressBack()
  closeModal()
  await pressBack()

  expect(presses).toEqual(['modal', 'screen'])
  expect(entries).toBe(2)
})

test('a modal that follows another at once still has the button', async () => {
  const close = onBrowserBack(() => true)
  close()
  const onBack = jest.fn(() => true)
  const closeNext = onBrowserBack(onBack)
  await settled()
  expect(onBack).not.toHaveBeenCalled()
  await pressBack()
  expect(onBack).toHaveBeenCalledTimes(1)

  closeNext()
  await settled()
  expect(entries).toBe(1)
})

test('a press that nobody takes leaves the page', async () => {
  onBrowserBack(() => false)

  await pressBack()

  expect(entries).toBe(0)
})
