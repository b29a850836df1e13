/*
 * Holds the cards that guests can have, with their texts in both languages, their images and the
 * form fields each one asks for, and the programme that offers them. The data is built once when
 * the module loads, except for dates that depend on the current day, which are kept as functions.
 * Claiming a code finds its definition here by id and reads the longest stay from it, and the
 * answers of a form take their titles, choice labels and order from inputFields.
 */
import { localNow } from '../../localTime'
import { type Localized, text } from '../Localized'

/** A form's fields, as far as this programme asks for them. */
type Parameter = { id: string; name: Localized; required: boolean } & (
  | { __typename: 'IntegerParameter'; initialIntegerValue: number; minimum: number; maximum: number }
  | { __typename: 'ShortTextParameter'; placeholder?: Localized; autofill?: string; autoCapitalize?: string }
  | { __typename: 'EmailAddressParameter'; autofill: string }
  | { __typename: 'LongTextParameter'; placeholder: Localized }
  | { __typename: 'SingleChoiceParameter'; values: { id: string; label: Localized }[] }
)

/**
 * Taken from the data itself, so a property added to a card below is known to the code that uses
 * it without a second declaration. It also means that a property is either present in all cards or
 * has to be handled as possibly absent. That is why dateRange and codeInputContent are written out
 * as null where a card has none: their readers can then test the value instead of asking whether
 * the property exists.
 */
export type Definition = (typeof definitions)[number]

/**
 * The id names the picture, not the card: the guest card passes lake and the second-home card
 * village. Both the active and the disabled form are made from the same id and title, so images
 * must be available under both kinds of address.
 */
function cardImages(id: string, title: Localized) {
  // The title travels in the query, so it has to be encoded: Gästekarte becomes G%C3%A4stekarte. A
  // blank or an ampersand left as it is would break the address or cut the title short.
  const address = (kind: string, title: string) =>
    `/images/${kind}/${id}?w=824&h=538&title=${encodeURIComponent(title)}`
  // Each image has one address for each language, since the title in it differs. The result is
  // spread into a definition, so these two names become properties of the card.
  return {
    cardImage: text(address('guest-card', title.en), address('guest-card', title.de)),
    disabledCardImage: text(
      address('guest-card-disabled', title.en),
      address('guest-card-disabled', title.de),
    ),
  }
}

/**
 * Returns its argument unchanged and exists for the types. It checks each field against Parameter
 * where it is written and gives all cards the same type of list. Without it every card would have
 * a list type of its own, down to the empty one of the festival card, and code that searches the
 * fields of any definition would have to cope with all of them.
 */
const inputFields = (parameters: Parameter[]) => parameters

/** Worked out for each answer: the server may run for days. */
const today = () => localNow().format('YYYY-MM-DD')

/**
 * The submission type goes with the form: only the CODE card has texts for entering a code and a
 * date range, and the other two set both to null. In that date range minimumDate and
 * initialStartDate are the function today itself, not its result. Calling it here would freeze the
 * day on which the module was loaded, so whoever reads them has to call them. The limit of 28
 * consecutive days is the one claimCode compares with the nights of a stay. Ids of cards and
 * fields link to stored memberships and incoming answers, so they must stay unique and stable.
 */
export const definitions = [
  {
    id: 'gaeste-der-lorvent',
    title: text('Talvero guest card', 'Gästekarte Talvero'),
    description: text(
      'Free buses and reduced prices from your first night to the day you leave.',
      'Gratis im Bus und vieles günstiger, von der ersten Nacht bis zum Abreisetag.',
    ),
    type: 'guest-card',
    submissionType: 'CODE',
    tags: ['guest'],
    ...cardImages('lake', text('Guest card', 'Gästekarte')),
    membershipActiveInactiveStateDetails: {
      membershipActiveTitle: text('Your guest card is active', 'Deine Gästekarte ist aktiv'),
      membershipActiveDescription: text(
        'Show it on the bus and at every partner of the card. It counts for everybody you entered when you activated it.\n\n**On the bus** one look at this screen is enough. **At partners** open the offer and show its code.',
        'Zeig sie im Bus und bei allen Partnern der Karte. Sie gilt für alle, die du beim Aktivieren angegeben hast.\n\n**Im Bus** genügt ein Blick auf diese Seite. **Bei Partnern** öffnest du das Angebot und zeigst den Code.',
      ),
      membershipInactiveTitle: text('Activate your guest card', 'Aktiviere deine Gästekarte'),
      membershipInactiveDescription: text(
        'Staying at least one night? Your host has a code for you, on paper or by e-mail. Enter it and the card is yours.',
        'Bleibst du mindestens eine Nacht? Deine Gastgeber haben einen Code für dich, auf Papier oder per E-Mail. Gib ihn ein, und die Karte gehört dir.',
      ),
    },
    codeInputContent: {
      enterCodeTitle: text('Enter the code from your host', 'Gib den Code deiner Gastgeber ein'),
      enterCodeDescription: text(
        'You find it on the registration slip or in the booking confirmation.',
        'Er steht auf dem Meldeschein oder in der Buchungsbestätigung.',
      ),
      codeInputFieldLabel: text('Activation code', 'Aktivierungscode'),
      codeInputFieldPlaceholder: text('TLV-0000', 'TLV-0000'),
      qrCodeScanInfographicImage: '/images/registration-slip/code?w=450&h=477',
      enterCodeHelpText: text(
        'No code? Ask at the reception or at any tourist information.',
        'Kein Code? Frag an der Rezeption oder in einer Infostelle.',
      ),
      inputFieldsTitle: text('Who is staying, and when?', 'Wer bleibt, und wann?'),
      inputFieldsDescription: text(
        'Children you enter here need no card of their own.',
        'Kinder, die du hier angibst, brauchen keine eigene Karte.',
      ),
    },
    dateRange: {
      id: 'date-range',
      name: text('Your stay', 'Dein Aufenthalt'),
      required: true,
      minimumDate: today,
      maximumDate: null,
      maximumConsecutiveDays: 28,
      calendarPrompt: text('Choose your first day', 'Wähle deinen ersten Tag'),
      initialStartDate: today,
      initialEndDate: null,
    },
    inputFields: inputFields([
      {
        __typename: 'IntegerParameter',
        id: 'adults',
        name: text('Adults', 'Erwachsene'),
        required: true,
        initialIntegerValue: 1,
        minimum: 1,
        maximum: 6,
      },
      {
        __typename: 'IntegerParameter',
        id: 'children-under-16',
        name: text('Children under 16', 'Kinder unter 16'),
        required: false,
        initialIntegerValue: 0,
        minimum: 0,
        maximum: 6,
      },
    ]),
  },
  {
    id: 'second-home',
    title: text('Second-home card', 'Zweitwohnungskarte'),
    description: text(
      'The guest card for people who have a home here, for a whole year.',
      'Die Gästekarte für alle, die hier eine Wohnung haben, für ein ganzes Jahr.',
    ),
    type: 'second-home',
    submissionType: 'APPLICATION',
    tags: ['resident'],
    ...cardImages('village', text('Second-home card', 'Zweitwohnungskarte')),
    membershipActiveInactiveStateDetails: {
      membershipActiveTitle: text('Your second-home card is active', 'Deine Zweitwohnungskarte ist aktiv'),
      membershipActiveDescription: text(
        'It renews itself every year as long as you pay the visitors’ tax.',
        'Sie verlängert sich jedes Jahr, solange du die Gästetaxe bezahlst.',
      ),
      membershipInactiveTitle: text('At home here, too?', 'Auch hier zu Hause?'),
      membershipInactiveDescription: text(
        'Apply with the address of your flat. We check it with the municipality and answer within a working day.',
        'Beantrage die Karte mit der Adresse deiner Wohnung. Wir prüfen sie mit der Gemeinde und antworten innert eines Arbeitstags.',
      ),
    },
    codeInputContent: null,
    dateRange: null,
    inputFields: inputFields([
      {
        __typename: 'ShortTextParameter',
        id: 'first-name',
        name: text('First name', 'Vorname'),
        required: true,
        autofill: 'firstName',
        autoCapitalize: 'WORDS',
      },
      {
        __typename: 'ShortTextParameter',
        id: 'last-name',
        name: text('Last name', 'Nachname'),
        required: true,
        autofill: 'lastName',
        autoCapitalize: 'WORDS',
      },
      {
        __typename: 'EmailAddressParameter',
        id: 'email',
        name: text('E-mail address', 'E-Mail-Adresse'),
        required: true,
        autofill: 'email',
      },
      {
        __typename: 'ShortTextParameter',
        id: 'street',
        name: text('Street and number of the flat', 'Strasse und Nummer der Wohnung'),
        required: true,
        placeholder: text('Enter', 'Eingeben'),
      },
      {
        __typename: 'SingleChoiceParameter',
        id: 'ownership',
        name: text('You are', 'Du bist'),
        required: true,
        values: [
          { id: 'owner', label: text('Owner', 'Eigentümer·in') },
          { id: 'tenant', label: text('Tenant for a year or more', 'Mieter·in für ein Jahr oder länger') },
        ],
      },
      {
        __typename: 'LongTextParameter',
        id: 'additional-comment',
        name: text('Anything else?', 'Noch etwas?'),
        required: false,
        placeholder: text('Optional', 'Freiwillig'),
      },
    ]),
  },
  {
    id: 'festival',
    title: text('Festival card', 'Festivalkarte'),
    description: text(
      'Comes with every festival ticket and takes you there by bus.',
      'Kommt mit jedem Festivalticket und bringt dich im Bus hin.',
    ),
    type: 'event',
    submissionType: 'EVENT_BASED',
    tags: ['event'],
    ...cardImages('festival', text('Festival card', 'Festivalkarte')),
    membershipActiveInactiveStateDetails: {
      membershipActiveTitle: text('Enjoy the festival', 'Viel Freude am Festival'),
      membershipActiveDescription: text(
        'Buses are free, until the last one at about midnight.',
        'Der Bus ist gratis, bis zum letzten gegen Mitternacht.',
      ),
      membershipInactiveTitle: text('For festival guests', 'Für Festivalgäste'),
      membershipInactiveDescription: text(
        'Buy a festival ticket with the e-mail address of your account, and this card shows up by itself.',
        'Kauf ein Festivalticket mit der E-Mail-Adresse deines Kontos, und diese Karte erscheint von selbst.',
      ),
    },
    codeInputContent: null,
    dateRange: null,
    inputFields: inputFields([]),
  },
]

/**
 * The programme refers to the same list of definitions and does not copy it, so a card added above
 * is offered here at once and in the same order. Its texts speak of swiping through the cards,
 * which makes that order visible to guests. The flag against several active memberships is only
 * data here; claimCode does not consult it.
 */
export const programs = [
  {
    id: 'memberships',
    title: text('Guest cards', 'Gästekarten'),
    shortDescription: text('Free buses and offers', 'Gratis Bus und Angebote'),
    programLandingDetail: {
      landingTitle: text('One card, the whole valley', 'Eine Karte, das ganze Tal'),
      landingDescription: text(
        'With a guest card you take every bus for free and pay less at museums, baths and cable cars. Swipe through the cards to find yours.',
        'Mit einer Gästekarte fährst du gratis in jedem Bus und zahlst weniger in Museen, Bädern und Bergbahnen. Wisch durch die Karten und finde deine.',
      ),
    },
    memberships: definitions,
    icon: 'guest-card',
    priority: 1,
    multipleActiveMembershipsAllowed: false,
  },
]
