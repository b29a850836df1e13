/*
 * Builds the village pages: for each village one page per topic, with English and German text side
 * by side. villagePages looks up the village, narrows the tours to those starting there and hands
 * both to small builders, which assemble paragraphs and finish in page, where key, title and
 * description are put together. One text chooser is shared by the whole run, so the order in which
 * the builders are called can affect the wording. The pages leave here without an id and with the
 * motif as a plain name; infoPages adds the one and converts the other.
 */
import { municipalContacts } from '../destination/contacts'
import { metresApart } from '../destination/geo'
import { landmarks } from '../destination/landmarks'
import { carParksOf } from '../destination/parking'
import { type Village, type VillageId, village, villageIds } from '../destination/villages'
import { leastUsed } from '../leastUsed'
import type { PlaceFacts } from '../records/envelope'
import type { InfoPageFacts } from '../records/infoPage'
import type { Texts } from '../records/texts'
import type { TourFacts } from '../records/tour'
import { fill, joined, pickSome } from '../wording/sentences'
import { type NoteTopic, villageNote } from './villageNotes'

/**
 * The id is left out because infoPages derives it from infoPageId once guides and village pages
 * are in one list.
 */
type Page = Omit<InfoPageFacts, 'id'>

/**
 * Must stay above noteTopics, whose texts call it while the module loads. The test finds links by
 * the part from the two slashes on, up to a closing bracket, so a change of format here has to be
 * made there too.
 */
const link = (page: string) => `talvero://explore/info/${page}`

/** Topics that somebody from the village has written about, with a word that holds for the whole valley. */
const noteTopics: Record<NoteTopic, { title: Texts; motif: string; more: Texts[] }> = {
  history: {
    title: ['A story from {village}', 'Eine Geschichte aus {village}'],
    motif: 'Historic part of the village',
    more: [
      [
        'The village archive opens on request; the tourist office has the key.',
        'Das Dorfarchiv öffnet auf Anfrage; den Schlüssel hat die Tourist-Info.',
      ],
      [
        'You can hear more such stories on a guided village walk; the dates are under Events.',
        'Mehr solche Geschichten hörst du bei einem Dorfrundgang; die Daten stehen bei den Events.',
      ],
      [
        `The old signs are in Romansh: [five words to begin with](${link('romansh')})`,
        `Die alten Tafeln sind romanisch: [fünf Wörter für den Anfang](${link('romansh')})`,
      ],
    ],
  },
  rain: {
    title: ['{village} in the rain', '{village} bei Regen'],
    motif: 'Museum',
    more: [
      ['It rarely rains for more than half a day.', 'Länger als einen halben Tag regnet es selten.'],
      ['Most hotels lend umbrellas.', 'Die meisten Hotels leihen Schirme aus.'],
      [
        'The mineral baths in Talvero are open until nine.',
        'Das Mineralbad in Talvero ist bis neun Uhr abends offen.',
      ],
    ],
  },
  dogs: {
    title: ['With a dog in {village}', 'Mit Hund in {village}'],
    motif: 'Pet Supplies',
    more: [
      [
        `For the whole valley: [holidays with a dog](${link('dogs')})`,
        `Für das ganze Tal: [Ferien mit Hund](${link('dogs')})`,
      ],
      [
        `If you meet cattle: [cows have right of way](${link('cattle')})`,
        `Wenn du Vieh begegnest: [Kühe haben Vortritt](${link('cattle')})`,
      ],
    ],
  },
  evening: {
    title: ['An evening in {village}', 'Ein Abend in {village}'],
    motif: 'Bar',
    more: [
      [
        'The last bus or train leaves at about half past eleven.',
        'Der letzte Bus oder Zug fährt etwa um halb zwölf.',
      ],
      [
        `Is the sky clear? [Where to see the stars](${link('stargazing')})`,
        `Ist der Himmel klar? [Wo du die Sterne siehst](${link('stargazing')})`,
      ],
      ['Take a jacket, even in August.', 'Nimm eine Jacke mit, auch im August.'],
    ],
  },
  quiet: {
    title: ['Peace and quiet in {village}', 'Ruhe in {village}'],
    motif: 'Bench',
    more: [
      ['It is at its best before nine and after five.', 'Am schönsten vor neun und nach fünf Uhr.'],
      [
        `Quietest of all in May and November: [between the seasons](${link('off-season')})`,
        `Am ruhigsten im Mai und im November: [zwischen den Saisons](${link('off-season')})`,
      ],
    ],
  },
  taste: {
    title: ['A taste of {village}', 'So schmeckt {village}'],
    motif: 'Local specialities',
    more: [
      ['Ask your hosts where they eat themselves.', 'Frag deine Gastgeber, wo sie selber essen.'],
      [
        `And to drink? [Water from the fountain](${link('drinking-water')})`,
        `Und zu trinken? [Wasser aus dem Brunnen](${link('drinking-water')})`,
      ],
      ['Most kitchens close at nine.', 'Die meisten Küchen schliessen um neun.'],
    ],
  },
}

/**
 * Tours and houses for the whole valley come in; the narrowing to one village happens here for
 * tours and in stay for houses.
 */
export function villagePages(tours: TourFacts[], houses: PlaceFacts[]): Page[] {
  // Created once per call and outside the loop, so that whatever it remembers of earlier picks
  // spans the villages, while a second call of villagePages starts afresh.
  const choose = leastUsed()
  return villageIds.flatMap(id => {
    const place = village(id)
    // Binds the village name to the shared chooser, so that the builders need to pass only their
    // candidate texts.
    const chooseHere = (texts: readonly Texts[]) => choose(texts, place.name)
    // The start is text that begins with the coordinates, so this is an exact match on the printed
    // digits. A position of 9.5 and 46.7 gives the prefix "[9.5,46.7,". The closing comma keeps a
    // start at 46.71 from matching, and it also means that a further value must follow the
    // position.
    const startingHere = tours.filter(({ start }) => start.startsWith(`[${place.position.join()},`))
    // Lists the five shortest tours of the given types. The filter makes a new array, so sorting
    // it leaves startingHere untouched for the other pages that read it. The shortest-first order
    // is also what one of the intros promises the reader.
    const tourPage = (topic: string, types: TourFacts['type'][], title: Texts, motif: string) =>
      page(id, topic, title, motif, [
        fill(chooseHere(tourIntros), { village: place.name }),
        tourList(
          startingHere
            .filter(({ type }) => types.includes(type))
            .sort(byDuration)
            .slice(0, 5),
        ),
        chooseHere(tourHints),
      ])
    // The entries are evaluated from top to bottom, and so are their calls to the chooser. Moving
    // or adding a page can therefore change which texts later pages get, not just the order of the
    // list.
    return [
      ...(Object.keys(noteTopics) as NoteTopic[]).map(topic => {
        const { title, motif, more } = noteTopics[topic]
        // The note is particular to this village, while the second paragraph comes from a pool
        // shared by the whole valley. That second text is not passed through fill, so it must not
        // contain placeholders.
        return page(id, topic, title, motif, [villageNote(id, topic), chooseHere(more)])
      }),
      arrival(id, place, chooseHere),
      parking(id, place),
      onFoot(id, place),
      sights(id, place, chooseHere),
      tourPage('walks', ['hike-trail'], ['Walks from {village}', 'Wandern ab {village}'], 'Forest'),
      tourPage('bike', ['bike-tour'], ['By bike from {village}', 'Mit dem Velo ab {village}'], 'Sport'),
      tourPage(
        'winter',
        ['winter-hiking-trail', 'cross-country-skiing', 'snowshoe-trail'],
        ['Winter without lifts in {village}', 'Winter ohne Lift in {village}'],
        'Forest',
      ),
      families(id, place, startingHere, chooseHere),
      stay(id, place, houses),
      municipality(id, place, chooseHere),
    ]
  })
}

/**
 * Puts together the ride, one chosen hint and a link to the valley's own arrival page. That page
 * has the bare key "arrival", whereas this one has the village id in front.
 */
function arrival(id: VillageId, place: Village, choose: (texts: Texts[]) => Texts): Page {
  const hints: Texts[] = [
    [
      'If you come by car, enter {zip} {village} and not the name of your hotel: some shortcuts on the map are hiking trails.',
      'Kommst du mit dem Auto, gib {zip} {village} ein und nicht den Namen des Hotels: Manche Abkürzung auf der Karte ist ein Wanderweg.',
    ],
    [
      '{village} lies at {altitude} metres. Take it easy on the first day.',
      '{village} liegt auf {altitude} Metern. Lass es am ersten Tag ruhig angehen.',
    ],
    [
      'Tell your host when you arrive; many pick their guests up at the stop.',
      'Sag deinen Gastgebern, wann du ankommst; viele holen ihre Gäste an der Haltestelle ab.',
    ],
  ]
  // The usual case, decided by byBus alone. It is used only if the village has no entry in rides
  // below.
  const ride: Texts = place.byBus
    ? [
        '**By bus:** every half hour from Talvero, until half past eleven at night.',
        '**Mit dem Bus:** jede halbe Stunde ab Talvero, bis halb zwölf Uhr nachts.',
      ]
    : [
        '**By train:** from Punt Marola, until half past eleven at night.',
        '**Mit dem Zug:** ab Punt Marola, bis halb zwölf Uhr nachts.',
      ]
  // Exceptions that win over the bus or train text, whatever byBus says. Selvarun needs its own
  // because the connection changes during the evening.
  const rides: Partial<Record<VillageId, Texts>> = {
    // There the two lines meet.
    'punt-marola': ['**By train:** all trains stop here.', '**Mit dem Zug:** Alle Züge halten hier.'],
    selvarun: [
      '**By train:** from Punt Marola until 22:05; later by way of Talvero and on by bus, until 23:25.',
      '**Mit dem Zug:** ab Punt Marola bis 22.05 Uhr; später über Talvero und weiter mit dem Bus, bis 23.25 Uhr.',
    ],
  }
  // Holds the words for every hint, as it is not known beforehand which one is chosen: the first
  // needs zip and village, the second village and altitude, the third none.
  const words = { village: place.name, zip: place.zip, altitude: String(place.altitude) }
  return page(id, 'arrival', ['Arriving in {village}', 'Ankommen in {village}'], 'Railway station', [
    rides[id] ?? ride,
    fill(choose(hints), words),
    [
      `**The whole way:** [getting here](${link('arrival')})`,
      `**Der ganze Weg:** [Anreise](${link('arrival')})`,
    ],
  ])
}

/**
 * The prices are fixed wording for the whole valley; only the streets and their descriptions
 * differ from village to village.
 */
function parking(id: VillageId, place: Village): Page {
  const { short, long } = carParksOf(place)
  // Both car parks sit in one text with a single line break between them, so they form one list.
  // As separate paragraphs they would be split by the blank line that page inserts.
  return page(id, 'parking', ['Parking in {village}', 'Parkieren in {village}'], 'Garage / Car', [
    fill(
      [
        '- **{short}**, {shortWhere}: two hours free, then one franc an hour\n- **{long}**, {longWhere}: five francs a day',
        '- **{short}**, {shortWhere}: zwei Stunden gratis, dann ein Franken pro Stunde\n- **{long}**, {longWhere}: fünf Franken pro Tag',
      ],
      { short: short.street, shortWhere: short.where, long: long.street, longWhere: long.where },
    ),
    [
      `In winter: [snow ploughs and chains](${link('winter-driving')})`,
      `Im Winter: [Schneepflug und Ketten](${link('winter-driving')})`,
    ],
  ])
}

/** The nearest villages with the time that a walk takes. */
function onFoot(id: VillageId, place: Village): Page {
  // The village itself is left out by comparing objects, which relies on village returning the
  // same object for the same id; otherwise it would head its own list at zero minutes. The
  // distance is lengthened by a quarter and walked at 70 metres a minute, then rounded to five
  // minutes: 1000 metres become 1250, about 17.9 minutes, shown as 20. Sorting comes before
  // rounding, so villages with the same printed time still stand in order of distance.
  const others = villageIds
    .map(village)
    .filter(other => other !== place)
    .map(other => ({ other, minutes: (metresApart(place.position, other.position) * 1.25) / 70 }))
    .sort((a, b) => a.minutes - b.minutes)
    .slice(0, 3)
    .map(({ other, minutes }) => `- ${other.name}: ${Math.round(minutes / 5) * 5} min`)
    .join('\n')
  // The list holds only names and minutes, so the same string serves for both languages.
  return page(id, 'without-a-car', ['{village} without a car', '{village} ohne Auto'], 'Bench', [
    ['Walking times to the nearest villages:', 'Gehzeiten zu den nächsten Dörfern:'],
    [others, others],
    [
      `Buses are free with the guest card: [questions and answers](${link('guestcard-faq')})`,
      `Der Bus ist mit der Gästekarte gratis: [Fragen und Antworten](${link('guestcard-faq')})`,
    ],
  ])
}

function sights(id: VillageId, place: Village, choose: (texts: Texts[]) => Texts): Page {
  // Two sorts with different purposes: the first, with the slice, picks the three nearest
  // landmarks, the second puts those three in order from low to high. If the nearest lie at 2100,
  // 1400 and 1800 metres, they appear as 1400, 1800, 2100, and a lower one further away stays out.
  // Spreading the values into an array leaves the shared map in its own order.
  const nearest = [...landmarks.values()]
    .sort((a, b) => metresApart(place.position, a.position) - metresApart(place.position, b.position))
    .slice(0, 3)
    .sort((a, b) => a.altitude - b.altitude)
  return page(id, 'sights', ['Three places near {village}', 'Drei Orte bei {village}'], 'Natural Monument', [
    choose(place.about),
    ...nearest.map(({ name, altitude, summer }): Texts => {
      const heading = `**${name}, ${altitude} m.**`
      // Heading and text are joined into one entry here, so that the blank line from page
      // separates landmark from landmark.
      return joined([[heading, heading], choose(summer)])
    }),
  ])
}

/**
 * These go through fill in tourPage and may name the village.
 */
const tourIntros: Texts[] = [
  ['From short to long, all beginning in {village}:', 'Von kurz bis lang, alle ab {village}:'],
  ['The tourist office in {village} recommends:', 'Die Tourist-Info in {village} empfiehlt:'],
  ['For these tours you need neither car nor bus:', 'Für diese Touren brauchst du weder Auto noch Bus:'],
  ['A choice of tours from {village}:', 'Eine Auswahl an Touren ab {village}:'],
]

/**
 * Unlike the intros, these reach the page unfilled, so a placeholder would be shown to the reader
 * as it stands.
 */
const tourHints: Texts[] = [
  [
    'Search for the name to see a tour on the map.',
    'Such nach dem Namen, dann siehst du die Tour auf der Karte.',
  ],
  ['You will find all tours on the map.', 'Alle Touren findest du auf der Karte.'],
]

const byDuration = (a: TourFacts, b: TourFacts) => a.figures.duration - b.figures.duration

/**
 * A single line break keeps the tours together as one list within their paragraph.
 */
function tourList(tours: TourFacts[]) {
  return joined(tours.map(tourLine), '\n')
}

function tourLine({ title: [en, de], figures: { distance, duration } }: TourFacts): Texts {
  // One decimal is kept even for round figures, so 8000 metres give 8.0. The German line below
  // swaps the point for a comma.
  const kilometres = (distance / 1000).toFixed(1)
  // Takes the duration as whole minutes: 135 becomes 2:15 h. The padding matters for small
  // remainders, as 65 would otherwise read 1:5 h instead of 1:05 h.
  const time = `${Math.floor(duration / 60)}:${String(duration % 60).padStart(2, '0')} h`
  return [
    `- **${en}**, ${kilometres} km, ${time}`,
    `- **${de}**, ${kilometres.replace('.', ',')} km, ${time}`,
  ]
}

/**
 * Expects tours that already start in this village, as it does not check the place itself.
 */
function families(
  id: VillageId,
  place: Village,
  tours: TourFacts[],
  choose: (texts: Texts[]) => Texts,
): Page {
  // Takes the two shortest hikes tagged for families; other types are left out even if they carry
  // the tag. The filter copies, so the caller's list keeps its order.
  const gentle = tours
    .filter(({ tags, type }) => type === 'hike-trail' && tags.includes('suitableforfamilies'))
    .sort(byDuration)
    .slice(0, 2)
  const intros: Texts[] = [
    [
      'Children under six travel free on buses and trains, and so do prams.',
      'Kinder unter sechs fahren in Bus und Zug gratis, Kinderwagen auch.',
    ],
    [
      'The tourist office in {village} lends baby carriers and, in winter, sledges.',
      'Die Tourist-Info in {village} leiht Kindertragen aus, im Winter auch Schlitten.',
    ],
    [
      'In the school holidays there is a programme for children from six; you book it at the tourist office.',
      'In den Schulferien gibt es ein Programm für Kinder ab sechs; anmelden kannst du sie in der Tourist-Info.',
    ],
  ]
  return page(id, 'families', ['{village} with children', '{village} mit Kindern'], 'Playground', [
    fill(choose(intros), { village: place.name }),
    ['**Easy walks for short legs:**', '**Leichte Wege für kurze Beine:**'],
    tourList(gentle),
    [
      `If you are thirsty: [drink from the fountain](${link('drinking-water')})`,
      `Wenn ihr Durst habt: [aus dem Brunnen trinken](${link('drinking-water')})`,
    ],
  ])
}

function stay(id: VillageId, place: Village, houses: PlaceFacts[]): Page {
  // Houses belong to a village by an exact match of the zip, so both sides must write it in the
  // same form.
  const here = houses.filter(({ zip }) => zip === place.zip)
  // Only houses with a street can be picked, since the list prints it, yet the count in the text
  // covers all houses here. With 30 houses, 12 of them without a street, the page says 30 and
  // picks from 18. The picks depend on a key of their own and leave the shared chooser alone.
  const some = pickSome(
    `${id}/stay`,
    4,
    here.filter(({ street }) => street),
  )
  // Uses the first title only, so house names read the same in both languages.
  const list = some.map(({ title: [name], street }) => `- **${name}**, ${street}`).join('\n')
  return page(id, 'stay', ['Where to stay in {village}', 'Übernachten in {village}'], 'Hotel', [
    fill(
      [
        'There are {count} places to stay in {village}, for example:',
        'In {village} gibt es {count} Unterkünfte, zum Beispiel:',
      ],
      {
        village: place.name,
        count: String(here.length),
      },
    ),
    [list, list],
    [
      `With a tent or a van: [camping](${link('camping')})`,
      `Mit Zelt oder Bus: [Camping](${link('camping')})`,
    ],
  ])
}

function municipality(id: VillageId, place: Village, choose: (texts: Texts[]) => Texts): Page {
  const { phone1, email, website } = municipalContacts(place)
  // Spaces are removed from the phone number in the link but kept in the visible text: "012 34 56"
  // links to 0123456. For the website it is the visible text that is shortened, while the link
  // keeps the full address.
  const contacts = `- [${phone1}](tel:${phone1.replaceAll(' ', '')})\n- [${email}](mailto:${email})\n- [${website.replace('https://', '')}](${website})`
  const intros: Texts[] = [
    [
      'At the municipality of {village} you get fishing permits, parking cards and the key to the barbecue hut.',
      'Bei der Gemeinde {village} bekommst du Fischereipatente, Parkkarten und den Schlüssel zur Grillhütte.',
    ],
    [
      'Is a path blocked or a street lamp broken? Please let the municipality of {village} know.',
      'Ist ein Weg versperrt oder eine Lampe kaputt? Die Gemeinde {village} ist froh um deine Meldung.',
    ],
    [
      'For weddings, film shoots and large parties you need a permit from the municipality of {village}.',
      'Für Hochzeiten, Filmaufnahmen und grosse Feste brauchst du eine Bewilligung der Gemeinde {village}.',
    ],
  ]
  // The intro is filled after choosing, so whichever one comes up gets the village name.
  return page(id, 'municipality', ['Municipality of {village}', 'Gemeinde {village}'], 'Public facilities', [
    fill(choose(intros), { village: place.name }),
    [contacts, contacts],
    [
      `Lost or found something? [What to do](${link('lost-property')})`,
      `Etwas verloren oder gefunden? [So gehst du vor](${link('lost-property')})`,
    ],
  ])
}

/**
 * The last step for every village page. Only the title is filled here, so paragraphs with
 * placeholders must be filled by the caller.
 */
function page(id: VillageId, topic: string, title: Texts, motif: string, paragraphs: Texts[]): Page {
  // Village id and topic make the key, as in "punt-marola-parking". A topic must therefore be
  // unique within its village and use only small letters, digits and hyphens, with at most 50
  // characters for the whole key, or the test fails.
  return {
    infoPageId: `${id}-${topic}`,
    title: fill(title, { village: village(id).name }),
    description: joined(paragraphs, '\n\n'),
    motif,
  }
}
