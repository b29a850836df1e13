/*
 * Checks on a day in each of four seasons that content from several sources fits together. Links
 * are searched for in the serialised content, so they count wherever they stand in it. The feeds,
 * offers and search terms are built in the body of describe and shared by its tests.
 */
import { readDocuments } from './cms/cmsService'
import { destinationRecords } from './destinationRecords'
import { contentCards } from './events/contentCards'
import { feedItems } from './graphql/feed/feeds'
import { landing } from './graphql/live/landings'
import { seedOffers } from './graphql/memberships/offers'
import { localTime } from './localTime'

/** Links into the app, also those in a text that holds JSON. */
const linksIn = (json: string) =>
  [...json.matchAll(/url\\?":\\?"((?:explore|live|shop|profile)[^"\\]*)/gi)].map(([, link = '']) => link)

describe.each([
  ['winter', '2030-01-15'],
  ['spring', '2030-04-15'],
  ['summer', '2030-07-15'],
  ['late autumn', '2030-11-15'],
])('in %s', (_, day) => {
  const now = localTime(day)
  const feeds = ['explore', 'membership-feed'].flatMap(id => feedItems(id, now))
  const { offers } = seedOffers()
  // searchTermMap is JSON inside a document; a document without one counts as an empty list.
  const searchTerms = readDocuments(now).flatMap(({ searchTermMap = '[]' }) =>
    JSON.parse(searchTermMap).flatMap(({ terms }: { terms: string[] }) => terms),
  )
  // One long text, so a term is found if it occurs anywhere in a title.
  const titles = JSON.stringify(
    destinationRecords().map(record => 'title' in record && record.title),
  ).toLowerCase()

  // The group in each pattern captures the name that its function has to find; any truthy result
  // will do.
  const namesSomething: [RegExp, (name: string) => unknown][] = [
    [/^explore\/detail\/(.+)/, id => destinationRecords().some(record => record.id === id)],
    [
      /^\w+\/info\/(.+)/,
      key => destinationRecords().some(page => 'infoPageId' in page && page.infoPageId === key),
    ],
    [
      /^explore\/search\?term=([^&]+)/,
      term => searchTerms.includes(term) || titles.includes(term.toLowerCase()),
    ],
    [/^explore\/membership\/offer\/(.+)/, id => offers.some(offer => offer.id === id)],
    [/^live\/(?:detail|webcams|snow-report)\/(.+)/, id => landing(id, now)],
  ]

  test('links of the feeds, shortcuts, search terms and cards name records, pages and areas that exist', () => {
    const links = linksIn(JSON.stringify([readDocuments(now), feeds, offers, contentCards(null, 'en', '')]))
    for (const [pattern, exists] of namesSomething) {
      const names = links.flatMap(link => pattern.exec(link)?.[1] ?? []).map(decodeURIComponent)
      // Without this, a pattern that matches no link would pass the next check untested.
      expect(names).not.toEqual([])
      expect(names.filter(name => !exists(name))).toEqual([])
    }
  })

  test('only tours that are in season are recommended', () => {
    const links = linksIn(JSON.stringify(feeds[0]))
    const seasons = destinationRecords().flatMap(record =>
      'season' in record && links.includes(`explore/detail/${record.id}`) ? [record.season] : [],
    )
    const month = now.format('MMM').toLowerCase()
    // One season is expected per link, so a link to something without a season fails by the length
    // alone.
    expect(seasons).toEqual(links.map(() => expect.objectContaining({ [month]: true })))
  })

  test('every row of a feed has cards, and every card a title in both languages and a picture', () => {
    const card = {
      title: { en: expect.stringMatching(/./), de: expect.stringMatching(/./) },
      image: expect.any(String),
    }
    const rows = feeds.flatMap(item => ('cards' in item ? [item.cards as object[]] : []))
    expect(rows).not.toEqual([])
    for (const cards of rows) {
      expect(cards.length).toBeGreaterThanOrEqual(4)
      // Further properties are allowed on a card, but those named here must match.
      expect(cards).toMatchObject(cards.map(() => card))
    }
  })
})
