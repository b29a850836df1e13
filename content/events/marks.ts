/*
 * Applies an event's marks to its facts, one after the other. A mark is first looked up among the
 * named ones, which compute their change from the facts as they stand; failing that, its first
 * character is a sign and the rest names a field. Either way the result is a partial record that
 * is laid over the facts. The paragraphs that marks can add to a description are kept in a table
 * at the end.
 */
import { phoneNumber, slug } from '../destination/contacts'
import type { EventFacts } from '../records/event'
import type { Texts } from '../records/texts'
import { table } from '../table'
import { joined } from '../wording/sentences'

/**
 * An event has a position, a whole address, a meeting point, one telephone number, a mail address and one picture.
 * Marks tell where its editor did otherwise:
 * - "-email" is null, "_email" is empty, "~email" ends in a blank, "^email" begins with one
 * - "-title.en" and "~title.de" say the same of one language
 * - "says=html,list" adds those paragraphs to the description
 * - the others are named below
 */
export function withMarks(event: EventFacts, marks: string[], homepage: string): EventFacts {
  // The caller's object stays as it is. The changes build new arrays instead of altering the ones
  // that this shallow copy shares with it.
  const facts = { ...event }
  // Order counts, as each mark sees what the earlier ones did. "+website" has to come before
  // "website+query" or "booking=website", or these would work on a website that is not there yet.
  for (const mark of marks) Object.assign(facts, changeBy(mark, facts, homepage))
  return facts
}

type Change = Partial<EventFacts>

/**
 * "~" and "^" leave null and an empty text as they are, since there is nothing to put a blank next
 * to.
 */
const signs: Record<string, (text: string | null, field: string) => string | null> = {
  '-': () => null,
  // In these two fields an empty entry is a single blank, elsewhere it has no characters at all.
  _: (_, field) => (field === 'street' || field === 'zip' ? ' ' : ''),
  '~': text => text && `${text} `,
  '^': text => text && ` ${text}`,
}

function changeBy(mark: string, facts: EventFacts, homepage: string): Change {
  const [name = '', value = ''] = mark.split('=')
  // The whole mark is tried before its name with "=", so "website=plain" finds its own entry while
  // "alt=0" finds "alt=" with the value "0". Because this comes before the signs, "-address"
  // clears the telephone numbers and the mail address too, not just one field.
  const named = namedMarks[mark] ?? namedMarks[`${name}=`]
  if (named) return named(facts, { homepage, value })

  // "-title.en" has the sign "-", the field "title" and the language "en".
  const sign = signs[mark[0] ?? '']
  const [field = '', language] = mark.slice(1).split('.')
  if (!sign) throw new Error(`${facts.id} has the unknown mark "${mark}"`)
  const before = facts[field as keyof EventFacts] as Texts | string | null
  // An array is taken for a pair of texts, anything else for a single value. The field's name is
  // not checked, so a misspelt one adds a new field without an error.
  if (!Array.isArray(before)) return { [field]: sign(before as string | null, field) }
  const [en, de] = before
  // Without a language both texts change. "-title.en" makes the first one null and keeps the
  // German.
  return { [field]: [language === 'de' ? en : sign(en, field), language === 'en' ? de : sign(de, field)] }
}

/**
 * The German title names the page for website and booking alike, as it reads when the mark is
 * applied. A mark that changes the title therefore belongs after those two if the page is to keep
 * its name.
 */
const page = ({ title }: EventFacts) => slug(title[1] ?? '')
/**
 * Takes what stands between the first two dots of the homepage, so the host needs a part such as
 * "www" in front of the name.
 */
const profile = (network: string, homepage: string) =>
  `https://www.${network}.example/${homepage.split('.')[1]}/`
/**
 * Only the first picture, with index 0, gets the size and type appended; the others keep their
 * keys.
 */
const fileType = (type: string) => (facts: EventFacts) => ({
  pictures: facts.pictures?.map((key, index) => (index ? key : `${key}@1600x1067.${type}`)),
})

/**
 * An entry returns just the fields that it changes. Object.assign copies undefined as well, so
 * "position: undefined" clears the position, whereas a field that is not mentioned stays. A key
 * ending in "=" receives the text after it as its value. The constants further down may be used
 * here because the functions run only when marks are applied.
 */
const namedMarks: Record<string, (facts: EventFacts, more: { homepage: string; value: string }) => Change> = {
  '-position': () => ({ position: undefined }),
  '-address': () => ({ address: null, phone1: null, phone2: null, email: null }),
  '-contacts': () => ({ phone1: null, phone2: null, email: null }),
  'alt=': (_, { value }) => ({ altitude: Number(value) }),
  'zip+town': ({ zip, city }) => ({ zip: `${zip} ${city}` }),
  // Postcode and town stand together in the zip, hence the cleared city.
  abroad: () => ({
    street: null,
    zip: 'D-00471 Lindenfurt',
    district: null,
    city: undefined,
    country: 'Deutschland',
  }),
  'zip=': (_, { value }) => ({ zip: value }),
  'street=venue': ({ meetingPoint }) => ({ street: meetingPoint }),
  'street+venue': ({ meetingPoint, street }) => ({ street: `${meetingPoint}, ${street}` }),
  'street+note': ({ street }) => ({ street: `${street} (Hinterhaus)` }),
  'street=box': () => ({ street: 'Postfach 12' }),
  'meetingPoint=open': () => ({ meetingPoint: 'Ort wird noch bekannt gegeben' }),
  'phone1=national': ({ phone1 }) => ({ phone1: phone1?.replace('+41 ', '0') }),
  'phone1=joined': ({ phone1 }) => ({ phone1: phone1?.replaceAll(' ', '') }),
  'phone1=spaced': ({ phone1 }) => ({ phone1: phone1?.replace(' ', '  ') }),
  'phone2=phone1': ({ phone1 }) => ({ phone2: phone1 }),
  'phone2=bracketed': ({ id }) => ({ phone2: phoneNumber(id).replace(' ', ' (0)') }),
  '+phone2': ({ id }) => ({ phone2: phoneNumber(id) }),
  'email+bracket': ({ email }) => ({ email: `${email}] ` }),
  'email+tab': ({ email }) => ({ email: `${email}\t` }),
  '+website': (facts, { homepage }) => ({ website: `${homepage}/${page(facts)}` }),
  'website=plain': (_, { homepage }) => ({ website: homepage.replace('https', 'http') }),
  'website+query': ({ website }) => ({ website: `${website}?source=calendar&lang=de` }),
  'website+edit': ({ website }) => ({ website: `${website}/edit` }),
  'website=instagram': (_, { homepage }) => ({ website: profile('instagram', homepage) }),
  '+booking': facts => ({ bookingDetails: `https://tickets.talvero.example/${page(facts)}` }),
  'booking=website': ({ website }) => ({ bookingDetails: website }),
  'booking=secure': ({ website }) => ({ bookingDetails: `${website?.replace('http', 'https')}/` }),
  '+social': (_, { homepage }) => ({
    socialMedia: { facebook: profile('facebook', homepage), instagram: profile('instagram', homepage) },
  }),
  png: fileType('png'),
  webp: fileType('webp'),
  tif: fileType('tif'),
  '+picture': ({ id, pictures = [] }) => ({ pictures: [...pictures, `${id}/2`] }),
  'picture=': (_, { value }) => ({ pictures: [value], motif: SHARED_MOTIF }),
  '+credit': () => ({ photographer: 'Fotoarchiv Talvero' }),
  'summary=title': ({ title }) => ({ summary: title }),
  'summary=german': ({ summary }) => ({ summary: [summary?.[1] ?? null, summary?.[1] ?? null] }),
  'summary+dates': ({ summary = [null, null] }) => ({
    summary: joined([summary, ['On 12 October.', 'Am 5. Oktober.']]),
  }),
  'summary=teaser': () => ({
    summary: ['An animated film for the whole family:', 'Ein Trickfilm für die ganze Familie:'],
  }),
  'summary=stop': () => ({ summary: [null, '.'] }),
  'summary+break': ({ summary = [null, null] }) => ({
    summary: joined([summary, ['Welcome!', 'Willkommen!']], ' \n'),
  }),
  'says=': ({ description = [null, null] }, { value }) => {
    // Names are separated by commas without blanks, since blanks part the marks themselves. An
    // unknown name stops the build instead of being dropped.
    const added = value.split(',').map(name => paragraphs.get(name) ?? missing(name))
    // Null and empty texts are left out, so "machine", which has no German, adds no blank
    // paragraph there. If nothing remains, the result is an empty text and not null.
    const inLanguage = (language: 0 | 1) =>
      [description, ...added].flatMap(texts => texts[language] || []).join('\n\n')
    return { description: [inLanguage(0), inLanguage(1)] }
  },
}

/** Records that share a picture must ask for the same drawing: that of markets and festivals. */
const SHARED_MOTIF = '69b79eb6c39a'

/**
 * A throw statement cannot stand to the right of "??", but a call can, and its type "never" leaves
 * the type of the found paragraph unchanged.
 */
const missing = (name: string): never => {
  throw new Error(`No paragraph is called "${name}"`)
}

// What editors paste below their text, in all the forms that the screens must cope with.
const paragraphs = new Map(
  table(`
bold | **Guests and locals are welcome.** | **Gäste und Einheimische sind willkommen.**
list | - Open to everybody\\n- Easy to reach by bus or train | * Offen für alle\\n* Mit Bus oder Bahn gut erreichbar
steps | 1. First act\\n2. Interval\\n3. Second act | 1. Erster Akt\\n2.\tPause\\n3. Zweiter Akt
lines | **Good to know:**  \\nPlease come a little early.  \\nChanges are announced on the website. | **Gut zu wissen:**  \\nBitte komm etwas früher.  \\nÄnderungen stehen auf der Website.
boldLines | **Please be on time.  \\nThank you!** | **Bitte sei pünktlich.  \\nDanke!**
heading | ### Tickets\\n\\nAdults CHF 25, children CHF 10 | ### Tickets\\n\\nErwachsene CHF 25, Kinder Fr. 10
code | The box office is in the \`Foyer\`. | Die Kasse ist im \`Foyer\`.
quote | "Worth every minute," a guest wrote. | > «Jede Minute wert», schrieb ein Gast.
link | More in the [programme](https://www.talvero.example/events). | Mehr im [Programm](https://www.talvero.example/events).
extension | The [leaflet](browser-extension://viewer/leaflet.pdf) tells more. | Mehr steht im [Faltblatt](browser-extension://viewer/leaflet.pdf).
html | <a href="https://video.talvero.example/trailer" target="_blank">Listen in</a> | <a href="https://video.talvero.example/trailer" target="_blank">Reinhören</a>
escapes | 1\\. Bring good shoes &amp; a jacket. | 1\\. Gute Schuhe &amp; Jacke mitnehmen.<br />Fragen an <events@talvero.example>
address | More at www.talvero.example/events | Mehr unter www.talvero.example/events
contact | Questions: events@talvero.example or +41 00 570 10 10 | Fragen: events@talvero.example oder +41 00 570 10 10
prices | With the guest card you pay CHF 5 less. | Mit der Gästekarte zahlst du CHF 5 weniger.
free | Admission is free. | Der Eintritt ist frei.
dates | Thursday, 28 December 2023 | Samstag, 28. Dezember 2024
machine | This text was translated automatically. |
`).map(([name = '', ...texts]): [string, Texts] => {
    // In the table a line break is still a backslash and an "n", because a real one would end the
    // row. It is put in only now that the cells are apart. A cell that does not exist becomes
    // null.
    const [en = null, de = null] = texts.map(text => text.replaceAll('\\n', '\n'))
    return [name, [en, de]]
  }),
)
