import { languageOf } from '../languageOf'
import type { Service } from '../Service'
import { contentCards } from './contentCards'

interface EngagementEvent {
  name: string
  userId?: string
  cardId?: string
}

/**
 * What the analytics and engagement services would receive, posted to /events/<their name>, alone or as a list. The
 * request log is its record. /events/content-cards hands out the engagement service's messages for a guest.
 */
export function createEventsService(): Service {
  let dismissed = new Set<string>()

  return {
    async describe(request) {
      const { pathname, searchParams } = new URL(request.url)
      const variables = request.method === 'POST' ? await request.json().catch(() => undefined) : undefined
      return {
        operation: pathname.split('/')[2] || 'events',
        variables: variables ?? Object.fromEntries(searchParams),
      }
    },
    async answer(request) {
      const { pathname, searchParams, origin } = new URL(request.url)
      if (pathname === '/events/content-cards') {
        const userId = searchParams.get('userId')
        const cards = contentCards(userId, languageOf(request), origin)
        return Response.json(cards.filter(card => !dismissed.has(`${userId} ${card.id}`)))
      }
      if (request.method !== 'POST') return new Response('Not found', { status: 404 })
      const events: EngagementEvent[] = [await request.json().catch(() => [])].flat()
      if (!events.every(Boolean)) return new Response('An event is empty', { status: 400 })
      for (const { name, userId, cardId } of events) {
        if (name === 'logContentCardDismissal') dismissed.add(`${userId} ${cardId}`)
      }
      // The share of events that the service wants to hear of.
      if (pathname === '/events/tracking-plan/i') return Response.json({ sa: 1 })
      return new Response(null, { status: 204 })
    },
    reset() {
      dismissed = new Set()
    },
  }
}
