/*
 * Holds the named changes that make a record deviate from a regular one. `markNamed` looks a name
 * up in three tables joined into one, and the mark it returns reads a place and answers with just
 * the fields to change, leaving the place itself as it is. Most slips and text forms are built by
 * `reworded`, `retyped` and `positioned`; the others are written out. Because marks are applied in
 * turn, one sees what those before it have left, and their order in a row matters.
 */
import { phoneNumber } from '../destination/contacts'
import { categoryId } from '../idOf'
import type { PlaceFacts } from '../records/envelope'
import type { Texts } from '../records/texts'

/**
 * A field to be taken away is returned as undefined rather than left out, so that spreading the
 * result over the place overwrites the old value.
 */
type Mark = (place: PlaceFacts, summaryOfKind: Texts) => Partial<PlaceFacts>

/** Each language by its pattern, in which "~" is the text so far. A missing text stays missing. */
const reworded =
  (field: 'title' | 'summary' | 'description') =>
  (en: string, de = en): Mark =>
  place => {
    // A field that is missing altogether counts as two missing texts. With '~' and '~ Bio', the
    // title ['Shop', 'Laden'] becomes ['Shop', 'Laden Bio'], while [null, 'Laden'] keeps its null.
    // A pattern without "~" replaces the text, but still only where there was one.
    const [english = null, german = null] = place[field] ?? []
    return { [field]: [english && en.replace('~', english), german && de.replace('~', german)] }
  }
const title = reworded('title')
/**
 * These marks extend a summary and cannot create one: a place without it gets [null, null]. A mark
 * that supplies the summary has to come earlier in the row.
 */
const summary = reworded('summary')
const description = reworded('description')

/**
 * A text as `part` changes its first occurrence only, as does a pattern without the g flag: on
 * '+41 81 000 00 00', a hyphen for ' ' gives '+41-81 000 00 00', while / /g removes all the
 * blanks. The patterns /^/ and /$/ add something at the start or end and remove nothing. A field
 * that is null or missing comes out as undefined, so marks for `phone2` need one that sets it
 * before them.
 */
const retyped =
  (
    field: 'phone1' | 'phone2' | 'email' | 'website' | 'street' | 'zip',
    part: string | RegExp,
    by: string,
  ): Mark =>
  place => ({ [field]: place[field]?.replace(part, by) })

/**
 * Passes on longitude and latitude but no altitude, so `marker` has to follow such a mark if its
 * altitude of 0 is to last. A missing position stays missing, even where the new one ignores the
 * old, as in `offTheGlobe`.
 */
const positioned =
  (change: (longitude: number, latitude: number) => PlaceFacts['position']): Mark =>
  ({ position }) => ({ position: position && change(position[0], position[1]) })

/** The last paragraph tells where a place is. */
const withoutWay = (text: string | null) => text?.replace(/\n\n[^\n]*$/, '') ?? null

/**
 * Added to the English text alone; the marks that use it give '~' for German.
 */
const translationNote =
  '(Note: Translated with www.translator.example (free version). The texts were translated automatically and ' +
  'may contain grammatical errors or inaccuracies; in case of doubt the German text applies.)'
/**
 * English first, then German, as in `Texts`. The marks for German alone take the second entry, and
 * `onlyBooking` puts it in place of the whole German description.
 */
const booking = [
  'Book online\n-----------\n\nChoose your day and pay in advance.\n\n[ Book now ](https://booking.example/en/talvero)',
  'Online buchen\n-------------\n\nWähl deinen Tag und zahl im Voraus.\n\n[ Jetzt buchen ](https://booking.example/de/talvero)',
] as const

/** What a record lacks or has beyond the usual. */
const gaps: Record<string, Mark> = {
  untranslated: ({ title: [, de] }) => ({ title: [de, de] }),
  // An empty title and a null one are different cases for whoever reads the record, though the
  // tests count both as having no English title.
  emptyEnglishTitle: ({ title: [, de] }) => ({ title: ['', de] }),
  nullEnglishTitle: ({ title: [, de] }) => ({ title: [null, de] }),
  // The summary of the kind is handed in beside the place, because the facts from `PlaceWriter` do
  // not contain one.
  summary: (_, summary) => ({ summary }),
  germanSummary: (_, [, de]) => ({ summary: [null, de] }),
  // Moves the text, whereas `summaryAsDescription` copies it and leaves the description in place.
  textInSummary: ({ description }) => ({ summary: description, description: undefined }),
  // Splits the description, German into the summary and English left behind, so neither field has
  // both languages. The default covers a description that an earlier mark has removed.
  germanInSummary: ({ description: [en, de] = [null, null] }) => ({
    summary: [null, de],
    description: [en, null],
  }),
  summaryAsDescription: ({ description }) => ({ summary: description }),
  noText: () => ({ description: undefined }),
  // Other places have the same text, so it must not tell where this one is.
  sharedText: ({ description: [en, de] = [null, null] }) => ({
    description: [withoutWay(en), withoutWay(de)],
  }),
  // Keeps the pair and sets the other language to null; `noText` removes the pair as a whole.
  englishText: ({ description }) => ({ description: [description?.[0] ?? null, null] }),
  germanText: ({ description }) => ({ description: [null, description?.[1] ?? null] }),
  noPosition: () => ({ position: undefined }),
  // The marks beginning with "no" give undefined and those beginning with "null" give null. They
  // are not interchangeable: the tests count null streets, e-mails and hours by strict comparison.
  noStreet: () => ({ street: undefined }),
  nullStreet: () => ({ street: null }),
  noZip: () => ({ zip: undefined }),
  nullZip: () => ({ zip: null }),
  noCity: () => ({ city: undefined }),
  noPhone: () => ({ phone1: undefined }),
  // Made from the id, so the number stays the same from run to run as long as the id does.
  twoPhones: ({ id }) => ({ phone2: phoneNumber(`${id}/second`) }),
  // Copies the number as it is at this point. A later `nationalPhone` changes the first alone, so
  // the two then show one number in two spellings; an earlier one changes both.
  samePhoneTwice: ({ phone1 }) => ({ phone2: phone1 }),
  secondPhoneOnly: ({ phone1 }) => ({ phone1: undefined, phone2: phone1 }),
  noEmail: () => ({ email: undefined }),
  nullEmail: () => ({ email: null }),
  noWebsite: () => ({ website: undefined }),
  nullWebsite: () => ({ website: null }),
  nullHours: () => ({ openTimes: null }),
  // Sets a flag and leaves the other fields to whoever reads it.
  sparse: () => ({ sparse: true }),
  // Editors who set a point on the map leave an altitude of 0, and mostly no contacts.
  marker: ({ position }) => ({ position: position && [position[0], position[1], 0], phone2: null }),
  // Leaves `phone2` alone; `marker` is the one that sets it to null.
  nullContacts: () => ({ phone1: null, email: null, website: null }),
  socialMedia: () => ({
    socialMedia: {
      facebook: 'https://social.example/talvero',
      instagram: 'https://pictures.example/talvero',
    },
  }),
  photographer: () => ({ photographer: 'Foto Maruna' }),
  // A picture is only the same if it shows the same.
  villagePictures: () => ({ motif: categoryId('Historic part of the village') }),
}

/** Slips of those who typed the records, which the screens must cope with. */
const slips: Record<string, Mark> = {
  swappedPosition: positioned((longitude, latitude) => [latitude, longitude]),
  latitudeTwice: positioned((_, latitude) => [Number((latitude + 0.002).toFixed(5)), latitude]),
  wholeLongitude: positioned((_, latitude) => [9, latitude]),
  offTheGlobe: positioned(() => [786, 156]),
  blankBeforeStreet: retyped('street', /^/, ' '),
  streetAndBuilding: retyped('street', /$/, ', Chesa Cumünela'),
  postBox: retyped('street', /.+/, 'Postfach 44'),
  shortZip: retyped('zip', /.$/, ''),
  blankAfterZip: retyped('zip', /$/, ' '),
  // The town is written into the postcode and also stays in its own field. A missing town would
  // appear as the word "undefined", so `noCity` belongs after this mark.
  townInZip: ({ zip, city }) => ({ zip: `${zip} ${city}` }),
  abroad: () => ({ country: 'Deutschland' }),
  nationalPhone: retyped('phone1', '+41 ', '0'),
  compactPhone: retyped('phone1', / /g, ''),
  blankAfterPlus: retyped('phone1', '+', '+ '),
  wideGapInPhone: retyped('phone1', ' ', '  '),
  thinSpaceInPhone: retyped('phone1', ' ', '\u2009 '),
  hyphenInPhone: retyped('phone1', ' ', '-'),
  zerosForPlus: retyped('phone1', '+', '00'),
  noCountryCode: retyped('phone1', '41 ', ''),
  trunkZero: retyped('phone1', ' ', ' (0)'),
  shortPhone: retyped('phone1', ' 00', ''),
  regroupedPhone: retyped('phone1', /(\d) (\d)(\d)$/, ' $1$2$3'),
  letterBeforePhone: retyped('phone1', /^/, 'T '),
  stopAfterPhone: retyped('phone1', /$/, '.'),
  deskAfterPhone: retyped('phone1', /$/, ' (Sekretariat)'),
  nationalPhone2: retyped('phone2', '+41 ', '0'),
  compactPhone2: retyped('phone2', / /g, ''),
  regroupedPhone2: retyped('phone2', / (\d\d)$/, '$1'),
  foreignPhone2: retyped('phone2', '+41 ', '+49 0'),
  commaAfterEmail: retyped('email', /$/, ','),
  typoInEmail: retyped('email', /.\.example/, '.example'),
  http: retyped('website', 'https', 'http'),
  noScheme: retyped('website', 'https://', ''),
  noWww: retyped('website', 'www.', ''),
  brokenScheme: retyped('website', ':', ';'),
  noTopLevelDomain: retyped('website', /\.example.*/, ''),
  closingSlash: retyped('website', /$/, '/'),
  query: retyped('website', /$/, '/?lang=de'),
  document: retyped('website', /$/, '/files/plan%20sommer.pdf'),
  blankAfterTitle: title('~ '),
  blankAfterEnglishTitle: title('~ ', '~'),
  guillemets: title('«~»'),
  dashInTitle: title('~ – Val Maruna'),
  quotedName: title('~ "Bellavista"'),
  accessibleInGerman: title('~', '~ (barrierefrei)'),
  longerInGerman: title('~', '~ Bio'),
  genericEnglishTitle: title('public toilet', '~'),
  shortEnglishTitle: title('public WC', '~'),
  genericTitle: title('public toilet', 'Öffentliche Toilette'),
  titleWithoutSite: title('Recycling point', '~'),
  // A null title would turn into the word "null" here, so this mark is for places with an English
  // title.
  lowerCaseTitle: ({ title: [en, de] }) => ({ title: [`${en}`.toLowerCase(), de] }),
  // Widens the first blank only, and leaves a title of one word as it is.
  wideGapInTitle: ({ title: [en, de] }) => ({ title: [en, `${de}`.replace(' ', '  ')] }),
  blankAfterSummary: summary('~ '),
  breakAfterSummary: summary('~ \n'),
  entityInSummary: summary('~ &amp; more', '~ &amp; mehr'),
  markdownInSummary: summary('~  \n**[Prices &amp; booking](https://booking.example)**'),
  // Overwrites both fields whatever they held, so earlier marks on the summary or description are
  // lost.
  placeholder: () => ({ summary: ['Text', 'Text'], description: [null, 'Text'] }),
}

/** The ways in which descriptions come out of the content pool. */
const textForms: Record<string, Mark> = {
  translationNote: description(`~\n\n${translationNote}`, '~'),
  translationNoteInLine: description(`~ ${translationNote}`, '~'),
  translationNoteInItalics: description(`~\n\n*${translationNote}*`, '~'),
  translationCredit: description('~\n\nTranslated with www.translator.example', '~'),
  booking: description(`~\n\n${booking[0]}`, `~\n\n${booking[1]}`),
  germanBooking: description('~', `~\n\n${booking[1]}`),
  onlyBooking: description('~', booking[1]),
  bold: description('~\n\n**Guests are welcome.**', '~\n\n**Gäste sind willkommen.**'),
  germanBold: description('~', '~\n\n**Bitte Sorge tragen.**'),
  quote: description('~\n\n> *Come in and take your time.*', '~\n\n> *Komm herein und lass dir Zeit.*'),
  rule: description('~\n\n---\n\nOpen in all weathers.', '~\n\n---\n\nBei jedem Wetter offen.'),
  entity: description('~\n\nFor young &amp; old.', '~\n\nFür Jung &amp; Alt.'),
  escapedTag: description('~&lt;br&gt;'),
  tagRemnant: description('p&gt;~', '~'),
  hardBreaks: description(
    '~  \nWorth a visit.  \n  \nAll year.',
    '~  \nEinen Besuch wert.  \n  \nDas ganze Jahr.',
  ),
  // "The path" becomes "the path". Null and empty texts pass through, and a text that begins with
  // a blank or a line break does not change.
  lowerCaseText: ({ description: [en, de] = [null, null] }) => ({
    description: [en && en.charAt(0).toLowerCase() + en.slice(1), de],
  }),
  breakFirst: description('  \n~'),
  blankLast: description('~ '),
  emptyLineLast: description('~', '~\n\n'),
  englishBreakOnly: description('\n', '~'),
  germanBreakOnly: description('~', '\n'),
  germanBlankOnly: description('~', ' '),
  starList: description('~\n\n* Advice\n* Delivery', '~\n\n* Beratung\n* Lieferung'),
  numberedList: description('~\n\n1. Call us\n    or write\n2. Come by', '~'),
  escapedList: description(
    '~\n\n\\- For guests  \n\\- For residents',
    '~\n\n\\- Für Gäste  \n\\- Für Einheimische',
  ),
  germanEscapedList: description('~', '~\n\n\\- Nur werktags  \n\\- Bitte nichts daneben stellen'),
  germanBullets: description('~', '~\n\n• Nur werktags\n• Bitte nichts daneben stellen'),
  bulletsInLine: description('~ • Easy to reach • Free of charge', '~'),
  hyphensInLine: description(
    '~ At the counter: - forms - certificates - village maps',
    '~ Am Schalter: - Formulare - Bestätigungen - Dorfpläne',
  ),
  stopAfterList: description('~\n\n- Easy to reach\n.', '~\n\n- Gut erreichbar'),
  stopLast: description('~\n\n.', '~'),
  letterLast: description('~\n\nT', '~'),
  cutShort: description('~ From there the path', '~'),
  priceTable: description('~', '~\n\n\tHalber Tag\tCHF 240\n\tGanzer Tag\tCHF 390'),
  season: description('~\n\nOpen in the season only.', '~\n\nNur in der Saison offen.'),
  link: description(
    '~\n\n[More](https://www.talvero.example/en/sights)',
    '~\n\n[Mehr](https://www.talvero.example/de/orte)',
  ),
  englishLink: description('~\n\n[More](https://www.talvero.example/en/sights)', '~'),
  titledLink: description(
    '~\n\n**[More](https://www.talvero.example/en/sights "Sights")**',
    '~\n\n**[Mehr](https://www.talvero.example/de/orte "Orte")**',
  ),
  bareAddress: description('~ www.talvero.example', '~ <https://www.talvero.example>'),
  brokenLinks: description(
    '~ [Mail]( ) [Web]( )',
    '~ <mailto:info@talvero.example > <https://www.talvero.example >',
  ),
  // The pattern is built when the mark is applied, from the contacts as they are by then. Marks
  // that remove or retype them belong after it if the text is to show the regular ones.
  contactsInText: (place, summaryOfKind) =>
    description(`~\n\n${place.phone1}  \n<${place.email}>`)(place, summaryOfKind),
}

/**
 * The three tables share one set of names: if two had the same name, the later table would win
 * without a word.
 */
const marks = { ...gaps, ...slips, ...textForms }

/**
 * Throws for an unknown name, so a slip in a row cannot pass as a regular record. Entries that
 * take fields from an earlier line, such as "128058:email,website", are not names and have to be
 * told apart before this call.
 */
export function markNamed(name: string) {
  const mark = marks[name]
  if (!mark) throw new Error(`There is no mark "${name}"`)
  return mark
}
