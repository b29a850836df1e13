/*
 * Assembles the 107 public services: 71 worded places in five groups and 36 shops written out by
 * hand. Each group builds its places at spots of the valley, and all but the tourist offices then
 * have a set number of fields emptied. The final pass gives every place its id, position and
 * pictures and applies the exceptions listed by number at the top. Those exceptions come last so
 * that they override what a group has produced. The lists, gap counts and picture amounts depend
 * on one another, and the test holds their totals.
 */
import { deal } from '../../deal'
import { businessContacts, municipalContacts, phoneNumber, slug } from '../../destination/contacts'
import { addressOf, centres, positionNear, type Spot, spreadOverSpots } from '../../destination/spots'
import { categoryId, tagId } from '../../idOf'
import { type ChooseText, leastUsed } from '../../leastUsed'
import type { PlaceFacts } from '../../records/envelope'
import { ALL_DAY, type OpenTimesFacts, type Week } from '../../records/openTimes'
import { pictureNames } from '../../records/pictures'
import type { Texts } from '../../records/texts'
import { withGaps } from '../../withGaps'
import { infoScreenWording } from '../../wording/infoScreens'
import { lostPropertyWording, municipalOfficeWording } from '../../wording/publicOffices'
import { publicToiletWording } from '../../wording/publicToilets'
import { touristOfficeWording } from '../../wording/touristOffices'
import { wasteCollectionWording } from '../../wording/wasteCollection'
import { shops } from './shops'

/** A place that has no id, position and pictures yet. */
interface Place extends Omit<PlaceFacts, 'id'> {
  /**
   * Ends up as the last part of the id and is the key by which the exceptions find a place.
   */
  number: number
  /**
   * Needed only until the position has been worked out; the final pass leaves it out of the facts.
   */
  at: Spot
}

/**
 * These 28 numbers are the base for the gap counts of the toilets: a changed list shifts the
 * totals in the test.
 */
const toilets = [
  191821, 191822, 191823, 191903, 191904, 191905, 191906, 191907, 191908, 191934, 191935, 191987, 192037,
  192137, 192140, 192141, 192146, 192401, 192403, 192551, 192552, 192764, 192887, 192917, 193699, 194362,
  197816, 198060,
]
const screens = [
  192179, 192180, 192181, 192182, 192209, 192239, 192240, 192347, 192462, 192463, 192464, 192465, 192466,
  192597, 192842, 192886,
]
/**
 * The last one, 220576, is the collection point for hazardous waste and gets its own wording and
 * tag.
 */
const wastePoints = [220290, 220291, 220292, 220293, 220294, 220305, 220306, 220307, 220308, 220576]
const municipalOffices = [191788, 192147, 192402, 192553, 192558, 199662]
const lostPropertyOffices = [201218, 218334, 219818]
const touristOffices = [198059, 198507, 198841, 198842, 198843, 199592, 199593, 206290]

/**
 * Only worded places need to be listed. The shops 217098 and 221680 already carry an empty English
 * title.
 */
const withoutEnglishTitle = [191821, 191934, 192402]
const withoutGermanDescription = [199662, 219818]
const withoutPosition = [191821, 198841, 198842, 214811, 217788, 217929, 220291, 221143]
const withSwappedPosition = 220710
/**
 * For these the first telephone number moves to the second field and the first is left empty.
 */
const withSecondPhoneOnly = [192347, 192551, 200816, 200870, 207159, 217017, 217098, 220710]
/**
 * The second field repeats the first number with 00 in place of the plus sign, so the two differ
 * as text.
 */
const withSamePhoneTwice = [210376, 219706, 219707]
const withTwoPhones = [220735, 23672]

/** One bath stands under two numbers with the same pictures, and one office shows a picture twice. */
const namedPictures: Record<number, string[]> = {
  198841: ['198841/1', '198841/1'],
  219706: ['219706/1', '219706/2'],
  219707: ['219706/1', '219706/2'],
}

/**
 * Wraps a week into a single dated range. Null leaves that end open; 198842 has neither a start
 * nor an end.
 */
const period = (from: string | null, to: string | null, days: Week, comment?: Texts): OpenTimesFacts => ({
  ranges: [{ from, to, days, comment }],
})
const alwaysOpen = `1-7 ${ALL_DAY}`
const onWorkingDays = `1-5 ${ALL_DAY}; 6-7 closed`
/**
 * An entry here wins over opening times that come with the facts. All the numbers belong to worded
 * places; shops state their hours themselves.
 */
const hoursOfServices: Record<number, OpenTimesFacts> = {
  191788: period('2022-01-01', '2030-12-31', onWorkingDays),
  191903: period('2022-01-01', '2030-12-31', alwaysOpen),
  191905: period('2023-11-01', '2024-12-31', '1-7 closed'),
  191906: period('2022-01-01', '2030-12-31', alwaysOpen),
  191908: period('2024-01-01', '2024-12-31', alwaysOpen, [
    null,
    'Täglich 7 bis 22 Uhr, im Winter bis 19 Uhr',
  ]),
  192140: period('2024-01-01', '2024-12-31', alwaysOpen),
  192141: period('2024-01-01', '2024-12-31', alwaysOpen),
  192146: period('2024-01-01', '2024-12-31', alwaysOpen),
  192147: period('2023-01-01', '2025-12-31', onWorkingDays),
  192401: period('2024-04-01', '2024-12-31', alwaysOpen),
  192402: period('2023-01-01', '2025-12-31', onWorkingDays),
  192553: period('2024-01-01', '2024-12-31', alwaysOpen),
  192558: period('2024-01-01', '2024-12-31', alwaysOpen),
  198842: period(null, null, '1-7 closed'),
}

/** Shops and public services of the valley: toilets, screens, offices and the shops filed among them. */
export function publicServices(): PlaceFacts[] {
  // One chooser is made per call and handed to the five worded groups in this order. The shops
  // bring their own texts and don't need it.
  const choose = leastUsed()
  const places = [
    ...publicToilets(choose),
    ...infoScreens(choose),
    ...wasteCollection(choose),
    ...publicOffices(choose),
    ...touristInformation(choose),
    ...shopsAndServices(),
  ]
  // Places with named pictures are left out, or they would use up some of the amounts dealt below.
  const withDealtPictures = places.map(({ number }) => number).filter(number => !namedPictures[number])
  // Each pair is a number of places and the pictures each of them gets. The amounts add up to 104:
  // 107 places less the three with named pictures. Adding or removing a place means adjusting
  // them.
  const pictureCounts = deal('publicServices/pictures', withDealtPictures, [
    [7, 0],
    [23, 1],
    [50, 2],
    [16, 3],
    [4, 4],
    [1, 5],
    [2, 6],
    [1, 7],
  ])
  // Facts are spread first and exceptions after them, so the order of the properties matters. All
  // telephone exceptions read the original first number from the facts, which is why 'phone1' can
  // be cleared and copied to 'phone2' in the same step.
  return places.map(({ number, at, ...facts }) => {
    const id = `imported-content-pool-shopping-${number}`
    // The id goes in with the spot, so the position is worked out for this particular place and
    // not just for the spot.
    const [longitude, latitude] = positionNear(at, id)
    return {
      ...facts,
      id,
      title: withoutEnglishTitle.includes(number) ? ['', facts.title[1]] : facts.title,
      ...(withoutGermanDescription.includes(number) && {
        description: [facts.description?.[0] ?? null, null],
      }),
      position: withoutPosition.includes(number)
        ? undefined
        : number === withSwappedPosition
          ? [latitude, longitude]
          : [longitude, latitude],
      pictures: namedPictures[number] ?? pictureNames(id, pictureCounts.get(number) ?? 0),
      openTimes: hoursOfServices[number] ?? facts.openTimes,
      ...(withSecondPhoneOnly.includes(number) && { phone1: undefined, phone2: facts.phone1 }),
      ...(withSamePhoneTwice.includes(number) && { phone2: facts.phone1?.replace('+', '00') }),
      ...(withTwoPhones.includes(number) && { phone2: phoneNumber(`${id}/second`) }),
    }
  })
}

function publicToilets(choose: ChooseText) {
  const places = spread('toilets', toilets, at => ({
    ...publicToiletWording(at, choose),
    ...municipalContacts(at.village),
    categories: [categoryId('Public WC')],
  }))
  // Counts of places that lose the field, out of 28: with 23 websites and 24 summaries removed,
  // five toilets keep a website and four a summary.
  return withGaps('toilets', places, {
    phone1: 9,
    email: 4,
    website: 23,
    street: 10,
    city: 6,
    zip: 4,
    summary: 24,
  })
}

function infoScreens(choose: ChooseText) {
  const places = spread('screens', screens, at => ({
    ...infoScreenWording(at, choose),
    ...municipalContacts(at.village),
    categories: [categoryId('Screen')],
  }))
  // Out of 16 screens, 12 lose their description and 12 their summary. Two screens and toilets,
  // 192347 and 192551, are also among the places with a second telephone only, so the 19
  // telephones emptied in both groups and those eight must not overlap if the total is to stay 27.
  return withGaps('screens', places, {
    phone1: 10,
    email: 4,
    website: 12,
    street: 6,
    city: 4,
    zip: 4,
    description: 12,
    summary: 12,
  })
}

function wasteCollection(choose: ChooseText) {
  const places = spread('waste', wastePoints, (at, number) => {
    // The extra texts and the tag hang on this one number; the other nine points pass undefined
    // and get no tag.
    const hazardous = number === 220576
    return {
      ...wasteCollectionWording(
        at,
        choose,
        hazardous ? ['Paint, solvents and batteries', 'Farben, Lösungsmittel und Batterien'] : undefined,
      ),
      ...municipalContacts(at.village),
      categories: [categoryId('Waste disposal')],
      ...(hazardous && { tags: [tagId('Hazardous waste')] }),
    }
  })
  return withGaps('waste', places, { street: 10, city: 9, website: 1 })
}

function publicOffices(choose: ChooseText) {
  // Takes a wording first and returns the function that is called for each spot, so both kinds of
  // office share contacts and category and differ only in their texts.
  const offices = (wording: typeof municipalOfficeWording) => (at: Spot) => ({
    ...wording(at, choose),
    ...municipalContacts(at.village),
    categories: [categoryId('Public facilities')],
  })
  const places = [
    ...spread('municipalities', municipalOffices, offices(municipalOfficeWording), centres),
    ...spread('lost property', lostPropertyOffices, offices(lostPropertyWording), centres),
  ]
  // The six missing websites are spread over all nine offices together, not counted per kind.
  return withGaps('offices', places, { website: 6 })
}

function touristInformation(choose: ChooseText) {
  // The only group without gaps. All eight offices share one telephone number and e-mail address,
  // while the page is made from the village name and used both in the wording and as the website.
  return spread(
    'tourist offices',
    touristOffices,
    (at, number) => {
      const page = `https://www.talvero.example/${slug(at.village.name)}`
      return {
        ...touristOfficeWording(at, page, choose),
        phone1: phoneNumber('Talvero'),
        email: 'info@talvero.example',
        website: page,
        categories: [categoryId('Other')],
        // As somebody once typed it.
        ...(number === 198843 && { zip: `${at.village.zip} ${at.village.name}`, city: undefined }),
      }
    },
    centres,
  )
}

function shopsAndServices() {
  // Keys that look like whole numbers are listed in ascending order, so 23116, 23672 and 23673
  // come first although they are written last. They arrive as text and are turned back into
  // numbers. Contacts are made from the German title because the English one can be empty. The
  // shop's own facts follow address and contacts and would override them.
  const places = Object.entries(shops).map(
    ([number, { at, categories, tags, ...facts }]): Place => ({
      number: Number(number),
      at,
      ...addressOf(at),
      ...businessContacts(facts.title[1] ?? ''),
      ...facts,
      categories: categories?.map(categoryId),
      tags: tags?.map(tagId),
    }),
  )
  return withGaps('shops', places, { email: 4, website: 6 })
}

/** A place in the middle of a different spot for each number. */
function spread(
  purpose: string,
  numbers: number[],
  factsAt: (at: Spot, number: number) => Omit<Place, 'number' | 'at'>,
  among?: Spot[],
): Place[] {
  // Asks for as many spots as there are numbers and pairs them by index. Without a list of its own
  // to choose among, a group leaves the choice of spots to the called function.
  const spots = spreadOverSpots(`publicServices/${purpose}`, numbers.length, among)
  return numbers.map((number, index) => {
    const at = spots[index] as Spot
    // The group's facts follow the address and can replace parts of it. Tourist office 198843
    // relies on this to put the town into the postcode and clear the city.
    return { number, at, ...addressOf(at), ...factsAt(at, number) }
  })
}
