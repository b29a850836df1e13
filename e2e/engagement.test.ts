/*
 * Follows the ids and messages that the app reports to the engagement service across a sign-in and
 * the end of a session. Both tests share one phone, whose request log is cleared between phases,
 * so that the first event of a name belongs to the phase under test.
 */
import { createPhone, follow, press, shown, signIn } from './phone'

const phone = createPhone()

/** The first event of that name since the log was cleared, as soon as it is there. */
const hear = async (name: string) => (await phone.engagementEvents(event => event.name === name))[0]

test('the engagement service knows the guest from the sign-in until the session ends', async () => {
  const page = await phone.openApp()
  const stranger = await hear('logContentCardImpression')

  await phone.clearRequests()
  await signIn(page)
  const guest = await hear('changeUser')
  const message = { userId: guest.userId, cardId: 'card-keycard-pickup' }
  expect(await hear('logContentCardImpression')).toMatchObject(message)

  await phone.clearRequests()
  await phone.planAnswer('graphql', { status: 401 })
  await page.reload()
  // The start after the reload still reports as the guest. The user change that follows has to
  // bring a third id, neither the stranger's nor the guest's.
  expect((await hear('logEvent')).userId).toBe(guest.userId)
  const nextStranger = await hear('changeUser')
  expect([stranger.userId, guest.userId]).not.toContain(nextStranger.userId)
  expect(await hear('logContentCardImpression')).not.toMatchObject({ cardId: message.cardId })
})

test('nobody is told after the sign-in that there are no messages because there were none before', async () => {
  await phone.planAnswer('content-cards', { data: [] })
  const page = await phone.openApp()
  await follow(page, 'explore/user-search')
  await press(page, 'Message center')
  await shown(page, 'You have no messages.').waitFor()

  await phone.planAnswer('content-cards', {})
  // The promise's executor runs at once and puts its resolve function here, before the route can
  // wait on it.
  let answer = () => {}
  const isAnswerWanted = new Promise<void>(resolve => {
    answer = resolve
  })
  // Holding the request keeps the progress bar on screen long enough to be found.
  await page.route('**/content-cards?*', async route => {
    await isAnswerWanted
    await route.continue()
  })
  await signIn(page)
  await follow(page, 'explore/user-search')
  await page.getByRole('progressbar').waitFor()
  answer()
  await shown(page, /^Scan this code/).waitFor()
})
