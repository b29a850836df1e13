/*
 * Checks what the landing feed and the message center show, where their cards lead and which
 * events they report. The tests share one phone and read its engagement log through one helper,
 * which picks events by name and card. Failures are planned per operation, so that the feed can
 * break while the rest of the app goes on.
 */
import { button, createPhone, leaveAndReturn, playOnDevice, signIn } from './phone'

const phone = createPhone()

/**
 * Hands on the number of events expected and answers how many were found, so a result can serve as
 * the base for a later call, as with `seen + 1`.
 */
const reported = async (name: string, cardId: string, times: number) =>
  (await phone.engagementEvents(event => event.name === name && event.cardId === cardId, times)).length

test.each([
  [/^Ratsstube/, 'tables', 'Directions'],
  ['From the larches to the ice', 'corn-fura', /^Corn Furà$/],
  ['Three places near Arvetta', 'villages', /^Three places near Arvetta$/],
  ['READ ARTICLE: Stars', 'stories', /^Stars$/],
  ['To the shop', 'day-pass', 'Tickets and passes'],
])('the card %s leads somewhere, and its press is reported for %s', async (card, itemId, destination) => {
  const page = await phone.openApp()
  await button(page, card).click()
  await button(page, card).waitFor({ state: 'hidden' })
  await page.getByText(destination).filter({ visible: true }).last().waitFor()
  await reported('logFeedCardClick', itemId, 1)
})

test('a web page opens beside the app, which it cannot reach', async () => {
  const page = await phone.openApp()
  // The wait begins before the click, because the new page could otherwise open before anything
  // listens for it.
  const opening = page.context().waitForEvent('page')
  await button(page, 'Questions?').click()
  const website = await opening
  await website.waitForURL('**/faq')
  expect(await website.evaluate('window.opener')).toBeNull()
})

test('every answer counts as seen, and the landing stands after a return without network', async () => {
  const page = await phone.openApp()
  // Also an item that this edition does not draw.
  const seen = await reported('logFeedCardImpression', 'live-report', 1)
  await leaveAndReturn(page)
  await reported('logFeedCardImpression', 'live-report', seen + 1)

  await phone.planAnswer('ContentGetFeed', { times: 1000, drop: true })
  // Also set up before the return that causes it. The operation is recognised by the request body,
  // and other failed requests are passed over.
  const failure = page.waitForEvent(
    'requestfailed',
    request => !!request.postData()?.includes('ContentGetFeed'),
  )
  await leaveAndReturn(page)
  await failure
  await button(page, 'From the larches to the ice').scrollIntoViewIfNeeded()
  // Counted once, after the failure is known, so placeholders that replaced the old cards would be
  // caught.
  expect(await page.getByTestId('feed-placeholder').count()).toBe(0)
})

test('after one failed answer each, the landing gets its shortcuts and its news all the same', async () => {
  for (const part of ['ContentGetFeed', 'settingsQuickAccessHeader'])
    await phone.planAnswer(part, { times: 1, status: 500 })
  const page = await phone.openApp()
  await page.getByText('The news could not be loaded.').waitFor()
  // A single press follows two failures, yet both the news and the shortcuts must come.
  await button(page, 'Try again').click()
  await button(page, 'From the larches to the ice').waitFor()
  await button(page, 'Timetable').waitFor()
})

test('messages wait behind a marker, show their pick-up code, and can be deleted', async () => {
  const page = await phone.openApp()
  await page.getByText('Out today').waitFor()
  await signIn(page)
  await playOnDevice(page, 'openLink', 'talverobeta://explore/user-search')

  await button(page, 'Message center, new messages').click()
  await page.getByRole('img', { name: 'QR code for the pick-up' }).waitFor()
  // Opening the messages takes the words about new ones out of the button's name.
  await button(page, 'Message center').waitFor()
  const tip = page.getByText('Tip of the day')
  await tip.waitFor()
  // The first message has to be the tip, because its text must vanish and the dismissal is
  // expected under the id `card-lake-walk`.
  await page.getByRole('button', { name: 'Delete message' }).first().click()
  await tip.waitFor({ state: 'detached' })
  await reported('logContentCardDismissal', 'card-lake-walk', 1)

  await page.getByText('Message center', { exact: true }).click()
  await page.getByRole('textbox', { name: 'Search here...' }).waitFor()
})
