import moment from 'moment-timezone'
import type { Browser, Page, Route } from 'playwright-core'
import { startServer } from '../local-services/server'
import { openBrowser } from './openBrowser'

interface ReceivedRequest {
  service: string
  operation: string
  variables?: Record<string, unknown>
  headers: Record<string, string>
  status?: number
}

interface EngagementEvent {
  name: string
  userId: string
  cardId?: string
}

interface Start {
  language?: 'en-GB' | 'de-CH'
  /** A guest who has opened the app before. */
  isOnboarded?: boolean
  /** A link that starts the app. */
  link?: string
  /** The screen takes fingers. */
  hasTouch?: boolean
}

/** A phone with the app on it, and the services that it talks to. */
export function createPhone() {
  let server: Awaited<ReturnType<typeof startServer>>
  let browser: Browser

  const receivedRequests = async (): Promise<ReceivedRequest[]> =>
    (await fetch(`${server.url}/control/requests`)).json()

  async function describePhone() {
    const screen = await browser
      .contexts()
      .at(-1)
      ?.pages()[0]
      ?.locator('body')
      .ariaSnapshot({ timeout: 5000 })
    const requests = (await receivedRequests())
      .filter(({ service }) => !['events', 'images', 'map'].includes(service))
      .map(({ operation, status }) => `${operation} (${status ?? 'no answer'})`)
    return `The last requests: ${requests.slice(-12).join(', ')}\nThe end of the screen:\n${screen?.slice(-1500)}`
  }

  beforeAll(async () => {
    server = await startServer()
    browser = await openBrowser()
    Object.assign(globalThis, { describePhone })
  })
  afterEach(async () => {
    await Promise.all(browser.contexts().map(context => context.close()))
    await fetch(`${server.url}/control/reset`, { method: 'POST' })
    await fetch(`${server.url}/control/answers`, { method: 'DELETE' })
    await fetch(`${server.url}/control/requests`, { method: 'DELETE' })
  })
  afterAll(async () => {
    await browser?.close()
    await server?.stop()
  })

  return {
    async openApp({ language = 'en-GB', isOnboarded = true, link, hasTouch }: Start = {}): Promise<Page> {
      const context = await browser.newContext({
        viewport: { width: 390, height: 844 },
        locale: language,
        hasTouch,
        // What still slides may leave the pointer between its down and its up, and browsers then press nothing.
        reducedMotion: 'reduce',
      })
      const page = await context.newPage()
      // A test may put the clock of the services forward.
      if (moment.now() > Date.now() + 60_000) await page.clock.install({ time: moment.now() })
      if (isOnboarded) {
        await page.addInitScript(() => {
          if (!localStorage.getItem('OnboardingStore')) {
            localStorage.setItem('OnboardingStore', '{"values":{"appOnboarded":true}}')
          }
        })
      }
      await page.goto(link ? `${server.url}/?link=${encodeURIComponent(link)}` : server.url)
      return page
    },

    receivedRequests,

    async requestsOf(name: string) {
      return (await receivedRequests()).filter(({ operation }) => operation === name)
    },

    /** Those since the log was cleared, as soon as the engagement service has heard of that many. */
    async engagementEvents(isWanted: (event: EngagementEvent) => boolean, least = 1) {
      const deadline = Date.now() + 30_000
      while (Date.now() < deadline) {
        const events = (await this.receivedRequests())
          .filter(({ operation }) => operation === 'engagement')
          .flatMap(({ variables }) => variables as unknown as EngagementEvent[])
          .filter(isWanted)
        if (events.length >= least) return events as [EngagementEvent, ...EngagementEvent[]]
        await new Promise(resolve => setTimeout(resolve, 100))
      }
      throw new Error(`The engagement service has not heard ${least} of ${isWanted}`)
    },

    async clearRequests() {
      await fetch(`${server.url}/control/requests`, { method: 'DELETE' })
    },

    async planAnswer(operation: string, answer: object) {
      await fetch(`${server.url}/control/answers/${operation}`, {
        method: 'PUT',
        body: JSON.stringify(answer),
      })
    },
  }
}

/** Plays what only a phone can bring; see `window.device` in the console of the page. */
export const playOnDevice = (page: Page, play: string, ...values: unknown[]) =>
  page.evaluate(`window.device.${play}(...${JSON.stringify(values)})`)

export const follow = (page: Page, path: string) => playOnDevice(page, 'openLink', `talverobeta://${path}`)

// Screens that lie under others keep what they show, so the last one counts.
export const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last()
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last()
export const press = (page: Page, name: string | RegExp) => button(page, name).click()

/** Against double taps, a button drops a press that comes within a second of its last one. */
export const outwaitDoubleTap = (page: Page) => page.waitForTimeout(1000)

/** The browser's own Back, by the button that some mice have for it. It leaves a page that nobody has touched. */
export async function pressBack(page: Page) {
  await page.keyboard.press('Shift')
  const mouse = await page.context().newCDPSession(page)
  for (const type of ['mousePressed', 'mouseReleased'] as const) {
    await mouse.send('Input.dispatchMouseEvent', { type, x: 0, y: 0, button: 'back', clickCount: 1 })
  }
  await mouse.detach()
}

/** The guest looks at something else and comes back. */
export const leaveAndReturn = (page: Page) =>
  page.evaluate(`
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  `)

/**
 * Keeps the next requests of an operation waiting. `sent` ends with the last of them, `answer` lets them go on, and
 * `loseAnswer` lets the backend do what it is asked for without the phone hearing of it.
 */
export async function holdBack(page: Page, operation: string, count = 1) {
  const held: Route[] = []
  let endSent = () => {}
  const sent = new Promise<void>(resolve => {
    endSent = resolve
  })
  await page.route('**/graphql', route => {
    if (held.length === count || !route.request().postData()?.includes(operation)) return route.fallback()
    if (held.push(route) === count) endSent()
  })
  const answer = async () => {
    for (const route of held) {
      await route.continue()
      await (await route.request().response())?.finished()
    }
  }
  const loseAnswer = async () => {
    await sent
    for (const route of held) {
      await route.fetch()
      await route.abort()
    }
  }
  return { sent, answer, loseAnswer }
}

export const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click()

const TAB_NAMES = { explore: 'For you', live: 'Live', shop: 'Shop', profile: 'Profile' }

/** Until the app has led the guest on, which it does a moment after the form has gone. */
export async function signIn(page: Page, tab: keyof typeof TAB_NAMES = 'profile') {
  await playOnDevice(page, 'openLink', `talverobeta://explore/login/${tab}`)
  await enterCredentials(page)
  await page.getByRole('tab', { name: TAB_NAMES[tab], selected: true }).waitFor()
}

/** From the entry of the sign-in on, and until its form has gone. */
export async function enterCredentials(page: Page, email = 'guest@talvero.example') {
  await page.getByRole('button', { name: 'Log in now' }).click()
  await page.getByLabel('E-mail', { exact: true }).fill(email)
  const password = page.getByLabel('Password', { exact: true })
  await password.fill('mountains')
  await password.press('Enter')
  await password.waitFor({ state: 'detached' })
}
