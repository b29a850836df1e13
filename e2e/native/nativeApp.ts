import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { format } from 'node:util'
import type { NavigationContainerRef, Route } from '@react-navigation/native'
import '@testing-library/react-native/build/matchers/extend-expect'
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react-native/pure'
import { DOUBLE_TAP } from 'common/base/doubleTap'
import { type ComponentType, createElement } from 'react'
import { Alert, AppRegistry, Linking } from 'react-native'
import type { ReactTestRendererNode } from 'react-test-renderer'

const PATIENCE = { timeout: 30_000, interval: 100, onTimeout: (error: Error) => error }

// A phone's code is translated when it is first needed.
jest.setTimeout(300_000)

const HARMLESS = [
  // Here the app runs by its own timers, as on a phone.
  /\bact\(/,
  // By the navigation library.
  /^InteractionManager has been deprecated/,
  // A link into the profile ends on the sign-in while nobody is signed in.
  /couldn't be applied to the navigator with the screens: 'ProfileLanding'\./,
]

let navigator: NavigationContainerRef<object> | undefined
let openRequests = 0

/** Starts the local services and, as the native shell does, the component "kavu". It runs through all tests of a file. */
export function startNativeApp(settings: Record<string, string> = {}) {
  const complaints: string[] = []
  const stopTimers = watchTimers()
  const services = spawn(process.execPath, ['--import', 'tsx', 'local-services/server.ts'], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  })

  beforeAll(async () => {
    const [line] = await once(services.stdout, 'data')
    Object.assign(process.env, settings, { EXPO_PUBLIC_SERVICES_URL: /http\S+/.exec(`${line}`)?.[0] })
    jest.spyOn(Alert, 'alert').mockReturnValue()
    jest.spyOn(console, 'info').mockReturnValue()
    for (const level of ['error', 'warn'] as const) {
      jest.spyOn(console, level).mockImplementation((...parts) => {
        if (!HARMLESS.some(words => words.test(`${parts[0]}`)))
          complaints.push(format(...parts).slice(0, 1500))
      })
    }
    const realFetch = fetch
    globalThis.fetch = (...request) => {
      openRequests++
      return realFetch(...request).finally(() => openRequests--)
    }
    const register = jest.spyOn(AppRegistry, 'registerComponent').mockReturnValue('')
    require('../../index')
    const service = require('common/core/navigation/NavigationService')
    const { setTopLevelNavigator } = service
    jest.spyOn(service, 'setTopLevelNavigator').mockImplementation(handle => {
      navigator = handle as typeof navigator
      setTopLevelNavigator(handle)
    })
    const [name, getApp] = register.mock.lastCall ?? []
    expect(name).toBe('kavu')
    render(createElement(getApp?.() as ComponentType))
  })

  afterEach(() => {
    expect(complaints.splice(0)).toEqual([])
    expect(looseTexts([screen.toJSON() ?? []].flat())).toEqual([])
  })

  afterAll(async () => {
    cleanup()
    await settled()
    services.kill()
    stopTimers()
  })
}

/** A phone ends the app's timers with the app. */
function watchTimers() {
  const timers: ReturnType<typeof setTimeout>[] = []
  for (const name of ['setTimeout', 'setInterval'] as const) {
    const start = globalThis[name]
    const watched = (...values: Parameters<typeof setTimeout>) => timers[timers.push(start(...values)) - 1]
    Object.assign(globalThis, { [name]: watched })
  }
  return () => timers.forEach(clearTimeout)
}

/** A text outside of a text view ends the app on a phone; a browser just draws it. */
function looseTexts(nodes: ReactTestRendererNode[]): string[] {
  return nodes.flatMap(node => {
    if (typeof node === 'string') return node ? [node] : []
    return /Text/.test(node.type) ? [] : looseTexts(node.children ?? [])
  })
}

/** Until the app has heard all that it has asked for, and has drawn it. */
export async function settled() {
  do await new Promise(resolve => setTimeout(resolve, 150))
  while (openRequests > 0)
}

const navigation = () => screen.UNSAFE_getByProps({ navigationInChildEnabled: true })

export const currentRoute = (): Route<string> | undefined => navigator?.getCurrentRoute()

/** As the links of the edition know them. */
export function routesOfApp() {
  type Paths = Record<string, { path: string; screens: Paths }>
  return Object.values<Paths[string]>(navigation().props.linking.config.screens).flatMap(tab =>
    Object.entries(tab.screens).map(([name, { path }]) => ({ name, path: `${tab.path}/${path}` })),
  )
}

export const until = <Result>(holds: () => Result) => waitFor(holds, PATIENCE)

const labelled = (label: string | RegExp) => screen.getAllByLabelText(label).reduce((_, later) => later)

/** Of several, the one in front. */
const inFront = (words: string | RegExp) => screen.queryAllByText(words).at(-1) ?? labelled(words)

export const find = (words: string | RegExp) => until(() => inFront(words))

/** As soon as it takes presses: some buttons wait for what they lead to. */
export async function press(words: string | RegExp) {
  await until(() => expect(inFront(words)).toBeEnabled())
  fireEvent.press(inFront(words))
}

export async function fill(label: string | RegExp, text: string) {
  const field = await until(() => labelled(label))
  fireEvent.changeText(field, text)
  return field
}

/** From the first step of the sign-up on. */
export async function createAccount(email: string) {
  await press('CREATE ACCOUNT')
  await fill('E-mail', email)
  await fill('Password', 'mountains')
  await fill('Verify password', 'mountains')
  await press('CONTINUE')
  await press('Agree & continue')
}

export async function pressInDialog(words: string) {
  await until(() => expect(Alert.alert).toHaveBeenCalled())
  const buttons = jest.mocked(Alert.alert).mock.lastCall?.[2]
  // A guest reads the question first; what comes at once is the second tap of the one that asked.
  await new Promise(resolve => setTimeout(resolve, 2 * DOUBLE_TAP))
  jest.mocked(Alert.alert).mockClear()
  buttons?.find(({ text }) => text === words)?.onPress?.()
}

/** As from another app. */
export function openLink(path: string) {
  const listener = jest.mocked(Linking.addEventListener).mock.lastCall?.[1]
  listener?.({ url: `talverobeta://${path}` })
}
