/*
 * Compares two phones, each with services of its own. One opens a link while its services fail and
 * then comes back to it, the other starts at the same link undisturbed, and both must end with the
 * same text.
 */
import type { Page } from 'playwright-core'
import { createPhone, follow, leaveAndReturn, signIn } from './phone'
import { screenLinks } from './screenLinks'

const phone = createPhone()
const otherPhone = createPhone()

async function openSignedIn({ openApp }: typeof phone) {
  const page = await openApp()
  await signIn(page)
  return page
}

/**
 * Reaches the services of the first phone only, so the other can show what is wanted.
 */
const answerAll = (answer: object) =>
  Promise.all(['graphql', 'cms', 'timetable'].map(service => phone.planAnswer(service, answer)))

const startWith = (page: Page, link: string) =>
  page.goto(`${new URL(page.url()).origin}/?link=${encodeURIComponent(`talverobeta://${link}`)}`)

/** Those of the screen in front. Times and figures go on by themselves. */
const words = (page: Page) =>
  page.evaluate<string>(`document.body.innerText.replace(/\\d+/g, '#').replace(/\\s+/g, ' ')`)

/** Waits until no page changes any more and the condition holds; false when that takes too long. */
async function settle(pages: Page[], isDone = (_texts: string[]) => true) {
  // Two samples in a row must agree, taken half a second apart, so the first one hardly ever ends
  // the loop.
  let last: string[] = []
  for (const deadline = Date.now() + 20_000; Date.now() < deadline; ) {
    const texts = await Promise.all(pages.map(words))
    if (texts.join() === last.join() && isDone(texts)) return true
    last = texts
    await pages[0]?.waitForTimeout(500)
  }
  return false
}

test.each(['explore', 'live', 'shop', 'profile'])(
  'what failed to load in "%s" has come when the guest returns, as in an app that has just been started',
  async tab => {
    const [page, started] = await Promise.all([openSignedIn(phone), openSignedIn(otherPhone)])
    const broken: string[] = []
    for (const link of screenLinks.filter(link => link.startsWith(tab))) {
      await answerAll({ status: 503 })
      await Promise.all([follow(page, link).then(() => settle([page])), startWith(started, link)])
      await answerAll({})
      await leaveAndReturn(page)
      // Differences are collected, so that one bad link does not hide those after it.
      if (!(await settle([page, started], ([text, wanted]) => text === wanted))) {
        broken.push(`${link}: ${await words(page)}\n${await words(started)}`)
      }
    }
    expect(broken).toEqual([])
  },
)
