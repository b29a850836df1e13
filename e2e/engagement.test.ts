import { createPhone, signIn } from './phone'

const phone = createPhone()

interface EngagementEvent {
  name: string
  userId: string
  cardId?: string
}

/** The first event of that name since the log was cleared, as soon as it is there. */
async function hear(name: string): Promise<EngagementEvent> {
  const deadline = Date.now() + 15_000
  while (Date.now() < deadline) {
    const requests = await phone.receivedRequests()
    const events = requests
      .filter(({ operation }) => operation === 'engagement')
      .flatMap(({ variables }) => variables as unknown as EngagementEvent[])
    const event = events.find(heard => heard.name === name)
    if (event) return event
    await new Promise(resolve => setTimeout(resolve, 100))
  }
  throw new Error(`The engagement service has not heard of ${name}`)
}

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
  expect((await hear('logEvent')).userId).toBe(guest.userId)
  const nextStranger = await hear('changeUser')
  expect([stranger.userId, guest.userId]).not.toContain(nextStranger.userId)
  expect(await hear('logContentCardImpression')).not.toMatchObject({ cardId: message.cardId })
})
