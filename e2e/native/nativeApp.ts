import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { format } from 'node:util'
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react-native/pure'
import { type ComponentType, createElement } from 'react'
import { AppRegistry, Linking } from 'react-native'
import type { ReactTestRendererNode } from 'react-test-renderer'

const PATIENCE = { timeout: 30_000, interval: 100 }

// A phone's code is translated when it is first needed.
jest.setTimeout(300_000)

/** Here the app runs by its own timers, as on a phone; and the navigation library uses what is deprecated. */
const NOT_OURS = /\bact\(|^InteractionManager has been deprecated/

/** Starts the local services and, as the native shell does, the component "kavu". It runs through all tests of a file. */
export function startNativeApp(settings: Record<string, string> = {}) {
  const complaints: string[] = []
  const services = spawn(process.execPath, ['--import', 'tsx', 'local-services/server.ts'], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  })

  beforeAll(async () => {
    const [line] = await once(services.stdout, 'data')
    Object.assign(process.env, settings, { EXPO_PUBLIC_SERVICES_URL: /http\S+/.exec(`${line}`)?.[0] })
    jest.spyOn(console, 'info').mockReturnValue()
    for (const level of ['error', 'warn'] as const) {
      jest.spyOn(console, level).mockImplementation((...parts) => {
        if (!NOT_OURS.test(`${parts[0]}`)) complaints.push(format(...parts).slice(0, 1500))
      })
    }
    const register = jest.spyOn(AppRegistry, 'registerComponent').mockReturnValue('')
    require('../../index')
    const [name, getApp] = register.mock.lastCall ?? []
    expect(name).toBe('kavu')
    render(createElement(getApp?.() as ComponentType))
  })

  afterEach(() => {
    expect(complaints.splice(0)).toEqual([])
    expect(looseTexts([screen.toJSON() ?? []].flat())).toEqual([])
  })

  afterAll(() => {
    services.kill()
    cleanup()
  })
}

/** A text outside of a text view ends the app on a phone; a browser just draws it. */
function looseTexts(nodes: ReactTestRendererNode[]): string[] {
  return nodes.flatMap(node => {
    if (typeof node === 'string') return node ? [node] : []
    return /Text/.test(node.type) ? [] : looseTexts(node.children ?? [])
  })
}

export const until = <Result>(holds: () => Result) => waitFor(holds, PATIENCE)

const labelled = (label: string | RegExp) => screen.getAllByLabelText(label).reduce((_, later) => later)

/** Of several, the one in front. */
export const find = (words: string | RegExp) =>
  until(() => screen.queryAllByText(words).at(-1) ?? labelled(words))

export const press = async (words: string | RegExp) => fireEvent.press(await find(words))

export async function fill(label: string | RegExp, text: string) {
  const field = await until(() => labelled(label))
  fireEvent.changeText(field, text)
  return field
}

/** As from another app. */
export function openLink(path: string) {
  const listener = jest.mocked(Linking.addEventListener).mock.lastCall?.[1]
  listener?.({ url: `talverobeta://${path}` })
}
