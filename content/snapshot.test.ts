import { collectFacts } from './collect'
import type { Envelope } from './records/envelope'
import { makeRecords, type StoredRecord } from './records/records'

const records = [...makeRecords(collectFacts(), 'https://images.example')]

const envelope =
  'id _type contentType title summary description location images address phone1 phone2 email website ' +
  'primaryCategory categories tags localizedTags openTimes searchKeywords socialMedia __typename'
const membersByTypename: Record<string, string> = {
  ExploreContentAccommodation: envelope,
  ExploreContentPoi: `${envelope} guestCardOffers`,
  ExploreContentAddress: 'street zip district city country __typename',
  ExploreContentImage: 'thumbnail medium image title author __typename',
  ExploreContentInfoPage:
    'id _type contentType infoPageId title description hideFromSearch headerImage primaryCategory __typename',
  ExploreContentInfoPageImage: 'url crop __typename',
  ExploreContentLocation: 'lon lat alt __typename',
  ExploreContentOpenTimeDay: 'ISOWeekday times comment localizedComment closed __typename',
  ExploreContentOpenTimeRange: 'startDate endDate days comment localizedComment closed __typename',
  ExploreContentOpenTimes: 'main ranges __typename',
  Commune: 'id name __typename',
  ExploreContentTour:
    `${envelope} ascent descent distance duration maxAltitude minAltitude difficulty stamina landscape ` +
    'qualityOfExperience technique loop season startDescription gettingThere parking directions safetyGuidelines ' +
    'equipment tip additionalInformation destination publicTransit icon feature status communes',
  ExploreContentTourFeature: 'line simplifiedLine center northEast southWest start end __typename',
  ExploreContentTourSeason: 'jan feb mar apr may jun jul aug sep oct nov dec __typename',
  ExploreContentTransportHighlightStation:
    '_type id stationId contentType name image priority winter fullSize __typename',
  ExploreContentTransportHighlightStationImage: 'url crop __typename',
  LocaleMarkdown: 'en de __typename',
  LocaleString: 'en de __typename',
  LocalizedTag: 'id text __typename',
  PrimaryCategory: 'id name __typename',
  SocialMedia: 'twitter facebook youtube flickr wikipedia instagram __typename',
  TimeRange: 'from to __typename',
}

test('the families follow each other in ascending order of id, and no id comes twice', () => {
  const types = [...new Set(records.map(({ _type }) => _type))]
  const families = types.map(type => records.filter(({ _type }) => _type === type))
  expect(families.map(({ length }) => length)).toEqual([217, 225, 107, 483, 28])
  for (const family of families) {
    const ids = family.map(({ id }) => id)
    expect(ids).toEqual([...ids].sort())
  }
  expect(new Set(records.map(({ id }) => id)).size).toBe(records.length)
})

test('every object has the members of its type in their stored order, and no list is empty', () => {
  const faults = new Set<string>()
  const check = (value: unknown, path: string) => {
    if (value === undefined) faults.add(`${path} is undefined`)
    if (typeof value !== 'object' || value === null) return
    if (Array.isArray(value)) {
      if (value.length === 0) faults.add(`${path} is empty`)
      for (const entry of value) check(entry, path)
      return
    }
    const typename = (value as { __typename: string }).__typename
    const members = Object.keys(value).join(' ')
    if (members !== membersByTypename[typename]) faults.add(`${path} (${typename}): ${members}`)
    for (const [member, entry] of Object.entries(value)) check(entry, `${path}.${member}`)
  }
  for (const record of records) check(record, record._type)
  expect([...faults]).toEqual([])
})

test('search keywords, tags, opening days and picture sizes agree with what they are made from', () => {
  const places = enveloped(records).filter(({ contentType }) => contentType !== 'tour')
  const faults = places.filter(record => {
    const { title, searchKeywords, tags, localizedTags, images, openTimes } = record
    const days = [
      ...(openTimes?.main ?? []),
      ...(openTimes?.ranges?.flatMap(range => range.days ?? []) ?? []),
    ]
    return !(
      String(searchKeywords) === String([title.de, title.en].filter(Boolean)) &&
      String(tags) === String(localizedTags?.map(tag => tag.text.en) ?? null) &&
      days.every(day => day.closed === (day.times === null) && day.comment === day.localizedComment.en) &&
      (images ?? []).every(({ thumbnail, medium, image }) => {
        const address =
          /^https:\/\/images\.example\/images\/\w+\/production\/[0-9a-f]{40}-\d+x\d+\.jpg\?w=400$/
        return (
          address.test(thumbnail) &&
          thumbnail.replace('w=400', 'w=750') === medium &&
          thumbnail.replace('w=400', 'w=1152') === image
        )
      })
    )
  })
  expect(faults.map(({ id }) => id)).toEqual([])
})

test('an id of the vocabulary always carries the same words', () => {
  const words = new Map<string, string>()
  for (const { primaryCategory, categories, localizedTags } of enveloped(records)) {
    for (const [id, text] of [
      ...[primaryCategory, ...(categories ?? [])].map(({ id, name }) => [id, name] as const),
      ...(localizedTags ?? []).map(({ id, text }) => [`tag ${id}`, text] as const),
    ]) {
      const named = JSON.stringify(text)
      expect(words.get(id) ?? named).toBe(named)
      words.set(id, named)
    }
  }
})

function enveloped(all: StoredRecord[]) {
  return all.filter((record): record is StoredRecord & Envelope<string, string> => 'categories' in record)
}
