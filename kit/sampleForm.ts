/*
 * Builds the questions of a form as plain data, in the shape in which a backend would send them.
 * Small helpers supply the parts that repeat: one picks the language, two give a question its id,
 * name and required flag, and one makes a product with its price and picture. The product pickers
 * are assembled apart and nested in the form as the content of one question. Texts and dates are
 * settled when the form is built, so the language must be set before, and a form built earlier
 * keeps its old language.
 */
import { addDays } from 'common/base/dateTime/calendarDays'
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import type { FormParameter, ProductPicker } from 'common/features/forms/FormParameter'
import { standardAdultType, standardPersonTypes } from 'common/features/profile/party/partyMemberTypes'
import { servicesUrl } from 'common/platform/services/servicesUrl'
import i18next from 'i18next'
import { largeShuttleArea } from 'projects/talvero/settings/shuttleArea'

/** The backend sends its texts in the guest's language. */
const text = (english: string, german: string) => (i18next.language === 'de' ? german : english)

/**
 * The part that the questions share, meant to be spread into an entry that adds its own
 * `__typename` and limits. In German, `asked('bags', 'Bags', 'Gepäckstücke')` gives the id `bags`,
 * the name `Gepäckstücke` and `required: true`.
 */
const asked = (id: string, english: string, german: string) => ({
  id,
  name: text(english, german),
  required: true,
})
/**
 * `required: false` has to come after the spread, since the later key wins over the `true` from
 * `asked`. Taking the parameter types from `asked` keeps both argument lists the same.
 */
const optional = (...naming: Parameters<typeof asked>) => ({ ...asked(...naming), required: false })

/**
 * The amount is a decimal string in whole francs, such as `48.00`, not a number of centimes. Name
 * and description arrive already translated, because this helper does not call `text`. The id also
 * names the picture: `skis` with the category `ski` asks for `/images/skis?category=ski`.
 */
const option = (id: string, name: string, description: string, amount: string, category: string) => ({
  id,
  name,
  description,
  price: { amount, currencyCode: 'CHF' },
  images: [{ url: `${servicesUrl}/images/${id}?category=${category}` }],
})

/**
 * A function and not a constant, so that `text` reads the language at the time of the call and not
 * while the module loads. The first picker asks further questions about the equipment, one
 * required and one optional; the second has no `parameters` at all, which covers the simpler case.
 */
const pickers = (): ProductPicker[] => [
  {
    id: 'equipment',
    title: text('Equipment', 'Ausrüstung'),
    noSelectionLabel: text('I bring my own', 'Ich bringe meine eigene mit'),
    options: [
      option(
        'skis',
        text('Skis', 'Ski'),
        text('With poles and boots', 'Mit Stöcken und Schuhen'),
        '48.00',
        'ski',
      ),
      option('board', 'Snowboard', text('With boots', 'Mit Schuhen'), '44.00', 'snow'),
    ],
    parameters: [
      {
        __typename: 'IntegerParameter',
        ...asked('shoe', 'Shoe size', 'Schuhgrösse'),
        minimum: 36,
        maximum: 48,
      },
      {
        __typename: 'ShortTextParameter',
        ...optional('brand', 'Favourite brand', 'Lieblingsmarke'),
        placeholder: text('Any', 'Egal'),
      },
    ],
  },
  {
    id: 'lunch',
    title: text('Lunch', 'Mittagessen'),
    noSelectionLabel: text('No lunch', 'Kein Mittagessen'),
    options: [option('fondue', 'Fondue', text('At the hut', 'In der Hütte'), '32.00', 'fondue')],
  },
]

/** A parameter of every kind. */
export function sampleForm(): FormParameter[] {
  // Read once per call, so both date questions start on the same day even if midnight passes
  // meanwhile. The ski days end 120 days later and span seven at most; the stay has no last date,
  // only a longest span of 28 days.
  const today = getTodaysDate()
  // Ids must stay distinct, as they tell the questions apart. Decimal limits are strings, integer
  // limits are numbers. Two kinds come twice because their data differs: the stay adds a
  // `displayTitle` and a title for the number of nights, and the terms offer a single value where
  // the level offers three. A polygon's coordinates are a list of rings, hence the extra brackets
  // around the one ring of the shuttle area. The entries called "Not shown" would give themselves
  // away by that name if they appeared.
  return [
    {
      __typename: 'ShortTextParameter',
      ...asked('name', 'First name', 'Vorname'),
      placeholder: text('Enter name', 'Name eingeben'),
      autoCapitalize: 'WORDS',
      maximumLength: 30,
    },
    {
      __typename: 'EmailAddressParameter',
      ...asked('mail', 'E-mail', 'E-Mail'),
      placeholder: 'name@mail.example',
    },
    { __typename: 'PhoneNumberParameter', ...asked('phone', 'Phone', 'Telefon'), placeholder: '+41 …' },
    {
      __typename: 'DecimalParameter',
      ...asked('weight', 'Weight', 'Gewicht'),
      minimumDecimal: '10',
      maximumDecimal: '200',
      baseUnitLabel: 'kg',
    },
    {
      __typename: 'IntegerParameter',
      ...asked('bags', 'Bags', 'Gepäckstücke'),
      subText: text('Four at most', 'Höchstens vier'),
      minimum: 1,
      maximum: 4,
    },
    {
      __typename: 'DateRangeParameter',
      ...asked('skiDays', 'Ski days', 'Skitage'),
      minimumDate: today,
      maximumDate: addDays(today, 120),
      maximumConsecutiveDays: 7,
    },
    {
      __typename: 'DateRangeParameter',
      ...asked('stay', 'Your stay', 'Dein Aufenthalt'),
      displayTitle: 'DateAndNumberOfDaysPicker',
      numberOfDaysInputTitle: text('Number of nights', 'Anzahl Nächte'),
      minimumDate: today,
      maximumConsecutiveDays: 28,
    },
    {
      __typename: 'SingleChoiceParameter',
      ...asked('level', 'Level', 'Können'),
      values: [
        { id: 'beginner', label: text('Beginner', 'Anfänger') },
        { id: 'advanced', label: text('Advanced', 'Fortgeschritten') },
        { id: 'expert', label: text('Expert', 'Profi') },
      ],
    },
    {
      __typename: 'PartyParameter',
      ...asked('party', 'Who is coming', 'Wer kommt mit'),
      memberTypes: standardPersonTypes(),
      defaultMemberType: standardAdultType(),
    },
    { __typename: 'ProductChoiceParameter', ...asked('extras', 'Extras', 'Extras'), pickers: pickers() },
    {
      __typename: 'LocationParameter',
      ...asked('pickup', 'Pickup', 'Abholort'),
      placeholder: text('Choose on the map', 'Auf der Karte wählen'),
      validationErrorMessage: text('Only in the valley', 'Nur im Tal'),
      allowedRegions: [{ polygon: { type: 'Polygon', coordinates: [largeShuttleArea] } }],
    },
    {
      __typename: 'ImageParameter',
      ...asked('photo', 'Photo', 'Foto'),
      subText: text('For your pass', 'Für deinen Pass'),
    },
    { __typename: 'BooleanParameter', ...optional('unseenBoolean', 'Not shown', 'Nicht gezeigt') },
    { __typename: 'TimeParameter', ...optional('unseenTime', 'Not shown', 'Nicht gezeigt') },
    {
      __typename: 'SingleChoiceParameter',
      ...asked('terms', 'I accept the rules of the ski school', 'Ich akzeptiere die Regeln der Skischule'),
      values: [{ id: 'accepted', label: text('Yes', 'Ja') }],
    },
    {
      __typename: 'LongTextParameter',
      ...optional('wishes', 'Wishes', 'Wünsche'),
      placeholder: text('What should we know?', 'Was sollen wir wissen?'),
    },
  ]
}
