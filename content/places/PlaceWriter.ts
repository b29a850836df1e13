/*
 * Turns an order for a place into its facts, from a site and a title to contacts and a description
 * in two languages. `write` first has `settle` reserve the site and the title, because the
 * contacts and the words filled into the sentences depend on them. Picks and hashes follow from
 * the id, but the taken titles, the sites used, the position in `names` and the counts in `choose`
 * live on in the writer, so a result also depends on the orders written before it.
 */
import { pick } from '../deal'
import { businessContacts, municipalContacts, phoneNumber, slug } from '../destination/contacts'
import { addressOf } from '../destination/spots'
import { leastUsed, oneEach } from '../leastUsed'
import type { PlaceFacts } from '../records/envelope'
import { hash } from '../records/hash'
import type { Texts } from '../records/texts'
import { list } from '../table'
import { tags as tagWords } from '../vocabulary'
import type { Kind } from '../wording/kinds/kinds'
import { fill, joined } from '../wording/sentences'
import { positionAround, type Site, sitesNamed } from './sites'

/**
 * Given out in this order and begun again at the end, so a name inserted here shifts the ones that
 * later places get.
 */
const names =
  list(`Sulagl, Maruna, Larisch, Arvin, Tschierv, Vuolp, Staila, Glüna, Naiv, Aual, Funtauna, Serain,
Alba, Furà, Sarün, Lischna, Tamberla, Rascha, Sursila, Blovet, Curtins, Sarnura, Prüvada, Valdresch, Fedra, Muntanella,
Chamuotsch, Capricorn, Evla, Randulina, Chavriöl, Leivra, Uors, Luf, Dschember, Laresch, Vduogn, Fluretta, Genziana,
Timian, Arnica, Spelm, Crappa, Cristal, Vadret, Pizzet, Muottin, Plazzet, Chantun, Puntin, Mulinet, Bügl, Suler,
Stüvetta, Balcun, Sgrafit, Allegra, Bainvgnü, Bellezza, Cumün, Viva, Dumengia, Primavaira, Utuon, Aurora, Tramunt,
Vent, Nüvla, Glatsch, Sbrinzla, Culur, Verdin, Cotschen, Mellan, Argient, Bellaval, Surval, Miraval, Montana, Alpina,
Alpenblick, Bergkristall, Talstern, Dreiseen, Firnlicht, Lärchenhof, Passhöhe, Südhang, Steinmann, Wegweiser,
Morgenrot, Höhenluft, Seewind, Quellwasser, Schneehase, Bergdohle, Murmel, Silberwurz, Zirbe, Gipfelkreuz, Raureif`)

/**
 * Attempts 0 to 199 pass over sites that the kind has used already; from attempt 200 on a site may
 * serve it again, under another title.
 */
const ATTEMPTS_AT_A_NEW_SITE = 200
const ATTEMPTS = 3000

interface Order {
  id: string
  kind: Kind
  /** Their ids. */
  tags: string[]
  /**
   * Narrows down the sites of the kind; a given `site` is taken even without a street.
   */
  needsStreet: boolean
  /** Where it must stand, whatever its kind. */
  site?: Site
}

/** Finds a site and a title that no other place has, and tells about the place there. */
export class PlaceWriter {
  private readonly choose = leastUsed()
  /**
   * Both languages share one set, so a German title also bars an equal English one.
   */
  private readonly takenTitles: Set<string | null>
  /**
   * The length of a list also decides whose turn it is among the titles and openings of the kind.
   */
  private readonly sitesOfKind = new Map<Kind, Site[]>()
  private namesGiven = 0

  constructor(takenTitles: Texts[]) {
    this.takenTitles = new Set(takenTitles.flat())
  }

  write(order: Order) {
    const { id, kind, tags } = order
    const { site, title, turn } = this.settle(order)
    const contacts = contactsOf(kind, site, title)
    const chooseHere = (texts: readonly Texts[]) => this.choose(texts, kind.key, ...kind.categories)
    const { landmark } = site
    const words = {
      ...wordsAt(site),
      about: pick(id, site.village.about),
      phone: contacts.phone1,
      materials: materialList(tags),
      ...(landmark && {
        altitude: String(landmark.altitude),
        summer: pick(id, landmark.summer),
        winter: pick(id, landmark.winter),
      }),
    }

    // Without openings the index is NaN and this is undefined, so one more sentence is told
    // instead: a kind with three sentences tells 1 or 2 after an opening, but 2 or 3 without one.
    const opening = kind.openings[turn % kind.openings.length]
    const count = (opening ? 1 : 2) + (kind.sentences.length > 2 ? hash(`${id}/sentences`) % 2 : 0)
    const told = oneEach(
      kind.sentences.map(sentence => [sentence]),
      count,
      chooseHere,
    )
    // The way to the outskirts names the village already, and a landmark lies far from it.
    const closings = kind.manner.closings.filter(
      ([en]) => !en?.includes('{village}') || !(landmark || site.where[0]?.includes(site.village.name)),
    )
    // `told` is in the order of choosing; filtering `kind.sentences` puts the sentences back into
    // the order in which the kind lists them.
    const paragraphs = [
      joined([...(opening ? [opening] : []), ...kind.sentences.filter(sentence => told.includes(sentence))]),
      ...(closings.length ? [chooseHere(closings)] : []),
    ]
    const [en, de] = fill(joined(paragraphs, '¶'), words).map(text => `${text}`.replaceAll('¶', '\n\n'))

    // The number at the end of the street gives way to one made from the id: a hash of 125 leaves
    // 5 and gives door 6. It comes after `addressOf` so that this street wins, and an empty street
    // becomes undefined.
    const facts: PlaceFacts = {
      id,
      title,
      description: [`${en}`, `${de}`],
      position: positionAround(site, id),
      ...addressOf(site),
      street: site.street.replace(/\d+$/, String(1 + (hash(`${id}/door`) % 60))) || undefined,
      ...contacts,
    }
    return { site, facts, summary: fill(kind.summary, words) }
  }

  private settle({ id, kind, needsStreet, site: givenSite }: Order) {
    const sites = givenSite
      ? [givenSite]
      : kind.sites.flatMap(sitesNamed).filter(({ street }) => street || !needsStreet)
    const used = this.sitesOfKind.get(kind) ?? []
    const pattern = kind.titles[used.length % kind.titles.length] as Texts
    // The attempt is part of the seed, so another try can find another site, while the same id
    // runs through the same seeds again.
    for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
      const site = pick(`${id}/site/${attempt}`, sites)
      if (attempt < ATTEMPTS_AT_A_NEW_SITE && !givenSite && used.includes(site)) continue
      const name = pattern[0]?.includes('{name}') ? `${names[this.namesGiven++ % names.length]}` : ''
      const title = fill(pattern, { ...wordsAt(site), name })
      // Both texts are tested before either is added, so a title that is the same in both
      // languages does not bar itself. A rejected name is used up, and the next attempt tries the
      // one after it.
      if (title.some(text => this.takenTitles.has(text) || stutters(text))) continue
      for (const text of title) this.takenTitles.add(text)
      this.sitesOfKind.set(kind, [...used, site])
      return { site, title, turn: used.length }
    }
    throw new Error(`The valley has no room for another ${kind.key} (${id})`)
  }
}

const wordsAt = ({ name, village, at, where }: Site) => ({ site: name, village: village.name, at, where })

/** As in "Playground by the playground". */
const stutters = (title: string | null) => /^(\S{4,}) .*\b\1\b/i.test(`${title}`)

function contactsOf({ manner }: Kind, { village }: Site, title: Texts) {
  if (manner.runBy === 'itself') return businessContacts(`${title[1]}`)
  if (manner.runBy === 'municipality') return municipalContacts(village)
  return {
    phone1: phoneNumber('Talvero'),
    email: 'info@talvero.example',
    website: `https://www.talvero.example/${slug(village.name)}`,
  }
}

/** What a collection point takes: rubbish, and what its tags say. */
function materialList(tags: string[]) {
  // Stands first whatever the tags are, so a place without tags still has a list of one line.
  const rubbish: Texts = ['Household waste in fee-paid bags', 'Kehricht in Gebührensäcken']
  const materials = [rubbish, ...tags.map(id => tagWords[id] as Texts)]
  return joined(
    materials.map(material => fill(['- {material}', '- {material}'], { material })),
    '\n',
  )
}
