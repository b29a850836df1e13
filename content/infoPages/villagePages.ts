import { pick } from '../deal'
import { municipalContacts } from '../destination/contacts'
import { metresApart } from '../destination/geo'
import { landmarks } from '../destination/landmarks'
import { spots } from '../destination/spots'
import { type Village, type VillageId, village, villageIds } from '../destination/villages'
import type { PlaceFacts } from '../records/envelope'
import type { InfoPageFacts } from '../records/infoPage'
import type { Texts } from '../records/texts'
import type { TourFacts } from '../records/tour'
import { fill, joined, pickSome } from '../wording/sentences'
import { type NoteTopic, villageNote } from './villageNotes'

type Page = Omit<InfoPageFacts, 'id'>

const link = (page: string) => `talvero://explore/info/${page}`

/** Topics that somebody from the village has written about, with a word that holds for the whole valley. */
const noteTopics: Record<NoteTopic, { title: Texts; motif: string; more: Texts[] }> = {
  history: {
    title: ['A story from {village}', 'Eine Geschichte aus {village}'],
    motif: 'Historic part of the village',
    more: [
      [
        'The municipal archive opens on request; the tourist office has the key.',
        'Das Gemeindearchiv öffnet auf Anfrage; den Schlüssel hat die Tourist-Info.',
      ],
      [
        'More such stories are told on the village walk, Wednesdays at five by the fountain.',
        'Mehr solche Geschichten gibt es beim Dorfrundgang, mittwochs um fünf beim Brunnen.',
      ],
      [
        `Some words on the old signs are Romansh: [five to begin with](${link('romansh')}).`,
        `Manche Wörter auf den alten Tafeln sind romanisch: [fünf für den Anfang](${link('romansh')}).`,
      ],
    ],
  },
  rain: {
    title: ['{village} in the rain', '{village} bei Regen'],
    motif: 'Museum',
    more: [
      [
        'It rarely rains for more than half a day: the mountains keep most of it.',
        'Länger als einen halben Tag regnet es selten: Das meiste behalten die Berge.',
      ],
      [
        'Umbrellas are lent by every hotel, rubber boots by the better ones.',
        'Schirme leiht jedes Hotel aus, Gummistiefel die besseren.',
      ],
      [
        `Or take the train to the baths: [getting around](${link('arrival')}).`,
        `Oder mit dem Zug ins Bad fahren: [unterwegs im Tal](${link('arrival')}).`,
      ],
    ],
  },
  dogs: {
    title: ['With a dog in {village}', 'Mit Hund in {village}'],
    motif: 'Pet Supplies',
    more: [
      [
        `Rules for the whole valley: [holidays with a dog](${link('dogs')}).`,
        `Was im ganzen Tal gilt: [Ferien mit Hund](${link('dogs')}).`,
      ],
      [
        `If you meet cattle on the way: [cows have right of way](${link('cattle')}).`,
        `Wenn unterwegs Vieh weidet: [Kühe haben Vortritt](${link('cattle')}).`,
      ],
    ],
  },
  evening: {
    title: ['An evening in {village}', 'Ein Abend in {village}'],
    motif: 'Bar',
    more: [
      [
        'The last train in both directions leaves shortly after eleven.',
        'Der letzte Zug fährt in beide Richtungen kurz nach elf.',
      ],
      [
        `Clear sky? Then stay outside: [stars](${link('stargazing')}).`,
        `Klarer Himmel? Dann bleiben Sie draussen: [Sterne](${link('stargazing')}).`,
      ],
      ['Take a jacket, even in August.', 'Nehmen Sie eine Jacke mit, auch im August.'],
    ],
  },
  quiet: {
    title: ['Peace and quiet in {village}', 'Ruhe in {village}'],
    motif: 'Bench',
    more: [
      ['Best before nine and after five.', 'Am schönsten vor neun und nach fünf Uhr.'],
      [
        'Please tell only people whom you would like to meet there.',
        'Bitte nur Leuten weitersagen, die Sie dort treffen möchten.',
      ],
      [
        `Quietest of all in May and November: [between the seasons](${link('off-season')}).`,
        `Am stillsten im Mai und im November: [zwischen den Saisons](${link('off-season')}).`,
      ],
    ],
  },
  taste: {
    title: ['What {village} tastes of', 'Wonach {village} schmeckt'],
    motif: 'Local specialities',
    more: [
      ['Ask your hosts where they eat themselves.', 'Fragen Sie Ihre Gastgeber, wo sie selber essen.'],
      [
        `And to drink? [From the fountain](${link('drinking-water')}).`,
        `Und zu trinken? [Aus dem Brunnen](${link('drinking-water')}).`,
      ],
      [
        'Kitchens close at nine, hearts a little later.',
        'Die Küchen schliessen um neun, die Herzen etwas später.',
      ],
    ],
  },
}

export function villagePages(tours: TourFacts[], houses: PlaceFacts[]): Page[] {
  return villageIds.flatMap(id => {
    const place = village(id)
    const startingHere = tours.filter(({ start }) => start.startsWith(`[${place.position.join()},`))
    return [
      ...(Object.keys(noteTopics) as NoteTopic[]).map(topic => notePage(id, topic)),
      arrival(id, place),
      parking(id, place),
      onFoot(id, place),
      sights(id, place),
      tourPage(
        id,
        'walks',
        startingHere,
        ['hike-trail'],
        ['Walks from {village}', 'Wandern ab {village}'],
        'Forest',
      ),
      tourPage(
        id,
        'bike',
        startingHere,
        ['bike-tour'],
        ['By bike from {village}', 'Mit dem Velo ab {village}'],
        'Sport',
      ),
      tourPage(
        id,
        'winter',
        startingHere,
        ['winter-hiking-trail', 'cross-country-skiing', 'snowshoe-trail'],
        ['Winter without lifts in {village}', 'Winter ohne Lift in {village}'],
        'Forest',
      ),
      families(id, place, startingHere),
      stay(id, place, houses),
      municipality(id, place),
    ]
  })
}

function notePage(id: VillageId, topic: NoteTopic): Page {
  const { title, motif, more } = noteTopics[topic]
  return page(id, topic, title, motif, [villageNote(id, topic), pick(`${id}/${topic}`, more)])
}

function arrival(id: VillageId, place: Village): Page {
  const intros: Texts[] = [
    [
      '{village} lies at {altitude} metres; swallow once on the way up and your ears are fine.',
      '{village} liegt auf {altitude} Metern; unterwegs einmal schlucken, dann stimmt es in den Ohren wieder.',
    ],
    [
      'Set the navigation system to {zip} {village}, not to the name of your hotel: it knows short cuts that are hiking trails.',
      'Geben Sie im Navi {zip} {village} ein und nicht den Namen des Hotels: Es kennt Abkürzungen, die Wanderwege sind.',
    ],
    [
      'The nicest way to arrive in {village} is slowly. Train and bus help.',
      'Am schönsten kommt man langsam an in {village}. Bahn und Bus helfen dabei.',
    ],
  ]
  const hasTrain = spots.some(({ village: at, name: [en] }) => at === place && /station/i.test(`${en}`))
  const ride: Texts = hasTrain
    ? [
        '**By train:** every half hour until eleven at night.',
        '**Mit dem Zug:** jede halbe Stunde bis elf Uhr nachts.',
      ]
    : [
        '**By bus:** the valley bus meets every train in Talvero and Punt Marola.',
        '**Mit dem Bus:** Der Talbus wartet in Talvero und Punt Marola auf jeden Zug.',
      ]
  const words = {
    village: place.name,
    zip: place.zip,
    altitude: String(place.altitude),
  }
  return page(id, 'arrival', ['Arriving in {village}', 'Ankommen in {village}'], 'Railway station', [
    fill(pick(`${id}/arrival`, intros), words),
    ride,
    [
      `**The whole way:** [getting here](${link('arrival')})`,
      `**Der ganze Weg:** [Anreise](${link('arrival')})`,
    ],
  ])
}

function parking(id: VillageId, place: Village): Page {
  const [first, second] = pickSome(
    `${id}/parking`,
    2,
    spots.filter(spot => spot.village === place),
  )
  const intros: Texts[] = [
    [
      'Two places to leave the car in {village}, and then forget it:',
      'Zwei Plätze, um das Auto in {village} abzustellen und zu vergessen:',
    ],
    [
      'The lanes of {village} were made for mules. Better park here:',
      'Die Gassen von {village} sind für Maultiere gebaut. Parkieren Sie besser hier:',
    ],
    ['Free spaces in {village}, by experience:', 'Freie Plätze in {village}, nach Erfahrung:'],
  ]
  return page(id, 'parking', ['Parking in {village}', 'Parkieren in {village}'], 'Garage / Car', [
    fill(pick(`${id}/parking`, intros), { village: place.name }),
    fill(
      [
        '- **{street}**, {first}: two hours free, then a franc an hour\n- **{other}**, {second}: three francs a day',
        '- **{street}**, {first}: zwei Stunden gratis, dann ein Franken pro Stunde\n- **{other}**, {second}: drei Franken pro Tag',
      ],
      {
        street: first?.street ?? '',
        first: first?.where ?? '',
        other: second?.street ?? '',
        second: second?.where ?? '',
      },
    ),
    [
      `In winter: [snow ploughs and chains](${link('winter-driving')})`,
      `Im Winter: [Schneepflug und Ketten](${link('winter-driving')})`,
    ],
  ])
}

/** The nearest villages with the time that a walk takes. */
function onFoot(id: VillageId, place: Village): Page {
  const others = villageIds
    .map(village)
    .filter(other => other !== place)
    .map(other => ({ other, minutes: (metresApart(place.position, other.position) * 1.25) / 70 }))
    .sort((a, b) => a.minutes - b.minutes)
    .slice(0, 3)
    .map(({ other, minutes }) => `- ${other.name}: ${Math.round(minutes / 5) * 5} min`)
    .join('\n')
  const intros: Texts[] = [
    [
      'In {village} the legs are the quickest means of transport, at least to the neighbours:',
      'In {village} sind die Beine das schnellste Verkehrsmittel, jedenfalls zu den Nachbarn:',
    ],
    [
      'Missed the bus in {village}? Then you will arrive before the next one:',
      'Den Bus in {village} verpasst? Dann sind Sie vor dem nächsten da:',
    ],
    [
      'The old village paths start behind the gardens of {village}. On foot it is',
      'Die alten Dorfwege beginnen hinter den Gärten von {village}. Zu Fuss sind es',
    ],
  ]
  return page(id, 'without-a-car', ['{village} without a car', '{village} ohne Auto'], 'Bench', [
    fill(pick(`${id}/foot`, intros), { village: place.name }),
    [others, others],
    ['Bus and train are free with the guest card.', 'Bus und Bahn sind mit der Gästekarte gratis.'],
    [`[Questions about the card](${link('guestcard-faq')})`, `[Fragen zur Karte](${link('guestcard-faq')})`],
  ])
}

function sights(id: VillageId, place: Village): Page {
  const nearest = [...landmarks.values()]
    .sort((a, b) => metresApart(place.position, a.position) - metresApart(place.position, b.position))
    .slice(0, 3)
    .sort((a, b) => a.altitude - b.altitude)
  return page(id, 'sights', ['Three places near {village}', 'Drei Orte bei {village}'], 'Natural Monument', [
    pick(`${id}/about`, place.about),
    ...nearest.map(
      ({ name, altitude, summer }): Texts =>
        joined([
          [`**${name}, ${altitude} m.**`, `**${name}, ${altitude} m.**`],
          pick(`${id}/${name}`, summer),
        ]),
    ),
  ])
}

function tourPage(
  id: VillageId,
  topic: string,
  tours: TourFacts[],
  types: TourFacts['type'][],
  title: Texts,
  motif: string,
): Page {
  const easiestFirst = tours
    .filter(({ type }) => types.includes(type))
    .sort((a, b) => a.figures.duration - b.figures.duration)
    .slice(0, 5)
  const intros: Texts[] = [
    ['From short to long, all starting in {village}:', 'Von kurz bis lang, alle ab {village}:'],
    [
      'Ask three people in {village} for a tour and you get four. These are on everybody’s list:',
      'Fragen Sie in {village} drei Leute nach einer Tour, und Sie hören vier. Diese nennen alle:',
    ],
    [
      'Leave the house, turn left or right, and one of these begins:',
      'Aus dem Haus, links oder rechts, und schon beginnt eine davon:',
    ],
  ]
  const outro: Texts[] = [
    [
      'You find lines, heights and times of all tours on the map.',
      'Linien, Höhen und Zeiten aller Touren stehen auf der Karte.',
    ],
    [
      'Search for the name to see the tour on the map.',
      'Suchen Sie nach dem Namen, dann erscheint die Tour auf der Karte.',
    ],
  ]
  return page(id, topic, title, motif, [
    fill(pick(`${id}/${topic}`, intros), { village: village(id).name }),
    joined(easiestFirst.map(tourLine), '\n'),
    pick(`${id}/${topic}/outro`, outro),
  ])
}

function tourLine({ title: [en, de], figures: { distance, duration } }: TourFacts): Texts {
  const kilometres = (distance / 1000).toFixed(1)
  const time = `${Math.floor(duration / 60)}:${String(duration % 60).padStart(2, '0')} h`
  return [
    `- **${en}**, ${kilometres} km, ${time}`,
    `- **${de}**, ${kilometres.replace('.', ',')} km, ${time}`,
  ]
}

function families(id: VillageId, place: Village, tours: TourFacts[]): Page {
  const gentle = tours
    .filter(({ tags, type }) => type === 'hike-trail' && tags.includes('suitableforfamilies'))
    .sort((a, b) => a.figures.duration - b.figures.duration)
    .slice(0, 2)
  const [meeting] = pickSome(
    `${id}/families`,
    1,
    spots.filter(spot => spot.village === place),
  )
  const intros: Texts[] = [
    [
      'Children find friends {where}, usually within four minutes.',
      'Kinder finden Freunde {where}, meist innert vier Minuten.',
    ],
    [
      'Ball under your arm, snack in your pocket: the children of {village} meet {where}.',
      'Ball unter dem Arm, Znüni in der Tasche: Die Kinder von {village} treffen sich {where}.',
    ],
    [
      'Start the day {where} and let the smallest decide what comes next.',
      'Beginnen Sie den Tag {where} und lassen Sie die Kleinsten bestimmen, wie es weitergeht.',
    ],
  ]
  return page(id, 'families', ['{village} with children', '{village} mit Kindern'], 'Playground', [
    fill(pick(`${id}/families`, intros), { where: meeting?.where ?? '', village: place.name }),
    ['**Short legs get there, too:**', '**Das schaffen auch kurze Beine:**'],
    joined(gentle.map(tourLine), '\n'),
    [
      `Water on the way: [drink from the fountain](${link('drinking-water')})`,
      `Durst unterwegs: [aus dem Brunnen trinken](${link('drinking-water')})`,
    ],
  ])
}

function stay(id: VillageId, place: Village, houses: PlaceFacts[]): Page {
  const here = houses.filter(({ city, street }) => city === place.name && street)
  const some = pickSome(`${id}/stay`, 4, here).map(({ title: [name], street }) => `- **${name}**, ${street}`)
  const intros: Texts[] = [
    [
      '{village} has beds in {count} houses, from bunk to four-poster. Four of them:',
      '{village} hat Betten in {count} Häusern, vom Kajütenbett bis zum Himmelbett. Vier davon:',
    ],
    [
      '{count} houses in {village} keep a light on for late guests, among them',
      '{count} Häuser in {village} lassen für späte Gäste das Licht an, zum Beispiel',
    ],
    [
      'Who sleeps in {village} wakes up where others arrive at ten. {count} houses to choose from:',
      'Wer in {village} schläft, wacht dort auf, wo andere um zehn ankommen. {count} Häuser stehen zur Wahl:',
    ],
  ]
  return page(id, 'stay', ['Sleeping in {village}', 'Schlafen in {village}'], 'Hotel', [
    fill(pick(`${id}/stay`, intros), { village: place.name, count: String(here.length) }),
    [some.join('\n'), some.join('\n')],
    [`Tent or van? [Camping](${link('camping')})`, `Zelt oder Bus? [Camping](${link('camping')})`],
  ])
}

function municipality(id: VillageId, place: Village): Page {
  const { phone1, email, website } = municipalContacts(place)
  const contacts = `- [${phone1}](tel:${phone1.replaceAll(' ', '')})\n- [${email}](mailto:${email})\n- [${website.replace('https://', '')}](${website})`
  const intros: Texts[] = [
    [
      'Fishing permits, parking cards, the key to the barbecue hut: the municipality of {village} has them in one drawer.',
      'Fischereipatent, Parkkarte, Schlüssel zur Grillhütte: Die Gemeinde {village} hat alles in einer Schublade.',
    ],
    [
      'Street lamp out, path blocked, cow on the loose? {village} is grateful for a call.',
      'Lampe kaputt, Weg versperrt, Kuh entlaufen? {village} ist froh um einen Anruf.',
    ],
    [
      'Planning a wedding, a film or a very large barbecue in {village}? Ask first, it is usually possible.',
      'Eine Hochzeit, ein Film, ein sehr grosses Grillfest in {village}? Fragen Sie vorher, meistens geht es.',
    ],
  ]
  return page(id, 'municipality', ['Municipality of {village}', 'Gemeinde {village}'], 'Public facilities', [
    fill(pick(`${id}/municipality`, intros), { village: place.name }),
    [contacts, contacts],
    [
      `Lost or found something? [This way](${link('lost-property')})`,
      `Etwas verloren oder gefunden? [Hier entlang](${link('lost-property')})`,
    ],
  ])
}

function page(id: VillageId, topic: string, title: Texts, motif: string, paragraphs: Texts[]): Page {
  return {
    infoPageId: `${id}-${topic}`,
    title: fill(title, { village: village(id).name }),
    description: joined(paragraphs, '\n\n'),
    motif,
  }
}
