/*
 * Asks the events service directly, without a server, for the ids of a user's cards before and
 * after a dismissal.
 */
import { GUEST_ID } from '../graphql/accounts/seedAccounts'
import { createEventsService } from './eventsService'

/**
 * One service for the whole file: a dismissal stays in it, so the order of the steps matters.
 */
const { answer } = createEventsService()

const cardsOf = async (userId: string, language = 'en') => {
  const address = `http://localhost/events/content-cards?userId=${userId}`
  const cards = await (
    await answer(new Request(address, { headers: { 'accept-language': language } }))
  ).json()
  return cards.map(({ id }: { id: string }) => id)
}

test('a guest gets the messages for everybody and the own ones, until they are dismissed', async () => {
  expect(await cardsOf('somebody')).toEqual(['card-lake-walk', 'card-guest-card'])
  expect(await cardsOf(GUEST_ID)).toEqual(['card-lake-walk', 'card-keycard-pickup', 'card-guest-card'])

  const events = [{ name: 'logContentCardDismissal', userId: GUEST_ID, cardId: 'card-lake-walk' }]
  await answer(
    new Request('http://localhost/events/engagement', { method: 'POST', body: JSON.stringify(events) }),
  )
  expect(await cardsOf(GUEST_ID)).toEqual(['card-keycard-pickup', 'card-guest-card'])
  // Dismissals are kept by user and card together, so somebody else still gets the card.
  expect(await cardsOf('somebody')).toContain('card-lake-walk')
})
