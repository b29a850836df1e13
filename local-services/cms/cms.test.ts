/*
 * Checks the CMS service, mostly by sending GROQ queries over HTTP to one test server that all
 * tests share, and for the seasons by reading the documents directly for a chosen day. The tests
 * only read, so they do not depend on their order. `ask` gives the bare response, for tests that
 * look at the status; `resultOf` goes on to unpack the result.
 */
import { destinationRecords } from '../destinationRecords'
import { localTime } from '../localTime'
import { startTestServer } from '../testClient'
import { readDocuments } from './cmsService'

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.stop())

/**
 * Encodes parameters as the service expects them: `{ language: 'de' }` becomes `$language` with
 * the value `"de"`, quotes included, because the service parses each value as JSON.
 */
function ask(query: string, params = {}) {
  const values = Object.entries(params).map(([name, value]) => [`$${name}`, JSON.stringify(value)])
  return server.call(`/cms/v1/data/query/development?${new URLSearchParams([['query', query], ...values])}`)
}
/**
 * Ignores the status. A refused query has no `result` and yields undefined, so it cannot pass for
 * the null of a missing document.
 */
const resultOf = async (query: string, params = {}) => (await (await ask(query, params)).json()).result

const HEADERS = `*[_type == "settingsQuickAccessHeader" && _updatedAt > $since]{
  id, "headerTitle": headerTitle[$language], "buttons": buttons[]{ "text": buttonText[$language], requiresLogin }
}`

test('headers come in the language asked for, and only when they changed since', async () => {
  const since = '1970-01-01T00:00:00Z'
  // Takes the first hit, so the header of `explore` has to come first among the documents.
  const [explore] = await resultOf(HEADERS, { language: 'de', since })
  expect(explore).toMatchObject({ id: 'explore', headerTitle: 'Für Dich' })
  expect(explore.buttons).toContainEqual({ text: 'Gästekarte', requiresLogin: true })
  // A document dates from its file or from the start of the season, whichever is later. Both lie
  // before this moment, so nothing is left.
  expect(await resultOf(HEADERS, { language: 'de', since: new Date().toISOString() })).toEqual([])
})

// The days on either side of each change: summer starts on 1 May, winter on 1 December, and in
// April the winter still dates from the year before. The year must lie after the last edit of the
// files, or their own dates would win over the season's.
test.each([
  ['2040-04-30', '2039-12-01', 'Winter%20trails'],
  ['2040-05-01', '2040-05-01', 'Trails'],
  ['2040-11-30', '2040-05-01', 'Trails'],
  ['2040-12-01', '2040-12-01', 'Winter%20trails'],
])('on %s everything has changed since the season began on %s', (today, start, term) => {
  const documents = readDocuments(localTime(today))
  // A set with a single entry proves that all documents carry the same date.
  expect(new Set(documents.map(({ _updatedAt }) => _updatedAt))).toEqual(
    new Set([localTime(start).toISOString()]),
  )
  const { buttons } = documents.find(({ id }) => id === 'explore')
  expect(buttons[0].deeplinkUrl).toBe(`explore/search?term=${term}`)
})

test('the search-term map and the rescue area arrive as texts that hold JSON', async () => {
  // Parsed a second time: the response is already decoded, and the value within is still a text.
  const map = JSON.parse(await resultOf('*[_type == "settingsGlobal"][0].searchTermMap'))
  expect(map).toContainEqual(
    expect.objectContaining({ terms: expect.arrayContaining(['Hiking', 'Wandern']) }),
  )
  const area = JSON.parse(await resultOf('*[_type == "settingsSOS"][0].rescueArea'))
  expect(area.features[0].geometry.type).toBe('Polygon')
})

test('pages are named by the address under which the device reaches the server, and open', async () => {
  // The service puts the origin of the request before the path, which is why the address can be
  // fetched as it is.
  const address = await resultOf('*[_id == "settingsGlobal"][0].FAQUrls[$language]', { language: 'de' })
  expect(address.startsWith(server.url)).toBe(true)
  expect(await (await fetch(address)).text()).toContain('<title>Fragen und Antworten</title>')
})

test('what does not exist is null, and what is no query is refused', async () => {
  // The first of no documents is null, and so is a field of null; the query itself succeeds.
  expect(await resultOf('*[_type == "settingsUnknown"][0].title')).toBeNull()
  expect((await ask('*[')).status).toBe(400)
})

test('features of the search name records that exist', async () => {
  // `->` follows a reference and gives null where no record has that id.
  const features = await resultOf(
    `*[_type == "exploreSearchTermFeature"]{ "layouts": layouts[]{ "content": content[]->{ "id": _id } } }`,
  )
  const content = features.flatMap(({ layouts }: { layouts: { content: unknown[] | null }[] }) =>
    layouts.flatMap(layout => layout.content ?? []),
  )
  // Without this, an empty list would pass the next check.
  expect(content.length).toBeGreaterThan(10)
  expect(content).not.toContain(null)
})

test('every search term finds records', async () => {
  const entries: SearchTermEntry[] = JSON.parse(
    await resultOf('*[_type == "settingsGlobal"][0].searchTermMap'),
  )
  // Criteria that an entry leaves out match any record; those present must all hold for the same
  // one. Of several difficulties or categories, one is enough.
  const findsRecords = ({ contentType, tourType, tourDifficulties, categories }: SearchTermEntry) =>
    destinationRecords().some(
      record =>
        'categories' in record &&
        (!contentType || record.contentType === contentType) &&
        (!tourType || record.primaryCategory.id === tourType) &&
        (!tourDifficulties ||
          ('difficulty' in record && tourDifficulties.map(asStored).includes(record.difficulty))) &&
        (!categories || record.categories?.some(({ id }) => categories.includes(id))),
    )
  // Entries with a link of their own need no records. Comparing with an empty list makes a failure
  // print the terms that find nothing.
  expect(entries.filter(entry => !entry.deepLinkUrl && !findsRecords(entry))).toEqual([])
})

/**
 * Turns the spelling of the map into that of the records: `a-b` becomes `AB`. Only the first
 * hyphen is removed.
 */
const asStored = (difficulty: string) => difficulty.replace('-', '').toUpperCase()

interface SearchTermEntry {
  terms: string[]
  contentType?: string
  tourType?: string
  tourDifficulties?: string[]
  categories?: string[]
  deepLinkUrl?: string
}
