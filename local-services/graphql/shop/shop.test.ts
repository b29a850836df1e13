/*
 * Tests the shop in two ways: through GraphQL operations sent to a test server by users who have
 * just signed up, and by calling functions such as priceOf and validate directly. Dates hang on a
 * mocked clock that starts on a January morning, and day counts from it. Later tables move the
 * clock and nothing here sets it back, so tests that need that morning have to stand before them.
 * Within a describe block the tests share one server and its users, and so also the carts that
 * earlier tests leave behind.
 */
import moment from 'moment-timezone'
import { localNow, localTime } from '../../localTime'
import { startTestServer } from '../../testClient'
import { valuesOf } from './attributes'
import { payableLines } from './cart'
import { priceOf } from './prices'
import { products, productWith } from './products'
import { isOffered } from './seasons'
import { ridesBeforeSunrise } from './sunrise'
import { validate } from './validation'

// The lifts run, and there is snow.
const clock = jest.spyOn(moment, 'now').mockReturnValue(localTime('2027-01-11T08:00').valueOf())

/**
 * Reads the clock at each call, so a test has to set the clock before it works out its days. Day 0
 * is midnight today.
 */
const day = (days: number) => localNow().startOf('day').add(days, 'days').format()
/**
 * Tests for other products replace the productId alone, so even the hat is asked for under
 * 'tickets', though the seed orders it from 'goods'. They count on its being found all the same.
 */
const upid = { catalogId: 'tickets', productId: 'mountain-pass', subsetId: 'standard' }
/**
 * Gives a date only if the first value among the common attributes is a day; undefined if there is
 * no such product or no value is left.
 */
const firstDayOf = (productId: string) =>
  productWith({ ...upid, productId })?.common.flatMap(valuesOf)[0]?.date
/**
 * Lacks a personId on purpose, so the bare pass serves as the incomplete one. Whatever is passed
 * in overwrites the defaults.
 */
const pass = (attributes: object, addons = {}) => ({
  upid,
  attributes: { ticketTypeId: 'corn-fura', category: 'adult', dates: [day(1), day(2)], ...attributes },
  addons,
})

describe('a cart', () => {
  let server: Awaited<ReturnType<typeof startTestServer>>
  // Destructuring an empty array leaves both undefined until beforeAll has signed them up, so only
  // tests may use them, not the body of describe.
  let [buyer, neighbour]: { token: string }[] = []
  let personId: string
  beforeAll(async () => {
    server = await startTestServer()
    buyer = await server.signUp('buyer@talvero.example')
    neighbour = await server.signUp('neighbour@talvero.example')
    personId = (await server.send('AddToParty', { input: ada }, buyer)).data.guest.id
  })
  afterAll(() => server.stop())

  test('takes only what is complete and fits the guest', async () => {
    // In turn: no guest, a child's pass for an adult, a start yesterday, an end before the start,
    // and a stay whose first day is also its last.
    const input = [
      pass({}),
      pass({ personId, category: 'child' }),
      pass({ personId, dates: [day(-1), day(1)] }),
      pass({ personId, dates: [day(9), day(1)] }),
      pass({ personId, dates: [day(1), day(1)] }),
    ]
    const { data } = await server.send('ShopValidateProductConfigurations', { input }, buyer)
    const failing = data.result.validationResults.map(
      ({ attributeValidationFailures }: { attributeValidationFailures: { attributeId: string }[] }) =>
        attributeValidationFailures.map(({ attributeId }) => attributeId),
    )
    expect(failing).toEqual([['personId'], ['category'], ['dates'], ['dates'], ['dates']])
    // Sent one at a time, so that each has to be refused for itself and not because of another in
    // the same request.
    for (const configuration of input) {
      const { errors } = await server.send('ShopAddToCart', { input: [configuration] }, buyer)
      expect(errors).toHaveLength(1)
    }
  })

  test('adds up, is paid once, and is nobody else’s business', async () => {
    const hat = {
      upid: { ...upid, productId: 'hat' },
      attributes: { color: 'lake', category: 'large' },
      addons: {},
    }
    const giftcard = {
      upid: { ...upid, productId: 'gift-card' },
      attributes: { category: '100' },
      addons: {},
    }
    const input = [pass({ personId }, { depot: true }), hat, giftcard]
    await server.send('ShopAddToCart', { input }, buyer)
    const { data } = await server.send('ShopApplyPromoCode', { input: { code: 'winter' } }, buyer)
    const { items, defaultTotal, shipping } = data.cart
    // The code takes a tenth off: the hat of 59 comes to 53.10 and the gift card of 100 to 90.
    expect(items.map(({ price }: { price: number }) => price)).toEqual([139.9, 53.1, 90])
    // Sums of decimal fractions are not exact in floating point, hence toBeCloseTo here and for
    // totalPaid.
    expect(defaultTotal).toBeCloseTo(139.9 + 53.1 + 90 + shipping)
    expect((await server.send('GetShopCart', {}, buyer)).data.cart).toEqual(data.cart)
    expect((await server.send('GetShopCart', {}, neighbour)).data.cart.items).toEqual([])

    const { payment } = (await startPayment(server, buyer)).data
    const { supplierVerificationData } = payment
    // Asks how the payment ended, by default as the buyer. The verification data stays the same
    // whoever asks, which lets the neighbour try it too.
    const outcome = async (guest = buyer) =>
      (
        await server.send(
          'ShopHasCompletedWebviewPurchase',
          { supplierVerificationData: { supplierVerificationData } },
          guest,
        )
      ).data.shopHasCompletedWebviewPurchase0
    // Null stands for undecided, unlike the neighbour's answer below, which is an object with
    // completed false.
    expect(await outcome()).toBeNull()
    await decide(payment, 'pay')
    const { completed, orderId } = await outcome()
    expect(completed).toBe(true)
    // Asking again has to give the same order and not make a second one; the count of transactions
    // at the end confirms it.
    expect(await outcome()).toMatchObject({ orderId })
    expect(await outcome(neighbour)).toMatchObject({ completed: false, orderId: null })

    expect((await server.send('GetShopCart', {}, buyer)).data.cart.items).toEqual([])
    const order = async (guest = buyer) =>
      (await server.send('GetOrderDetails', { input: { orderId } }, guest)).data.shopOrderDetails0
    const { totalPaid, products: bought } = await order()
    expect(totalPaid).toBeCloseTo(defaultTotal)
    // The order keeps the sequence of the cart, so index 2 is the gift card. Moving it within
    // input would break this line.
    const giftcardCode = bought[2].claim.ticketCodes[0].codeInfo.title
    const check = await server.send('ShopGetGiftcard', { giftcardCode }, neighbour)
    // The card is worth its full 100 although 90 was paid. Its code is enough for the neighbour to
    // look it up, while the order itself stays hidden from them.
    expect(check.data.giftcard).toMatchObject({ codeFormatted: giftcardCode, amount: 100 })
    expect(await order(neighbour)).toBeNull()
    expect((await server.send('GetTransactions', {}, buyer)).data.shopOrders0).toHaveLength(1)
  })
})

describe('a family', () => {
  let server: Awaited<ReturnType<typeof startTestServer>>
  let parent: { token: string }
  beforeAll(async () => {
    server = await startTestServer()
    parent = await server.signUp('parent@talvero.example')
  })
  afterAll(() => server.stop())

  // Fields left out of details are sent with the values of ada, also on 'UpdateParty', where the
  // id in details says whom to change.
  const saveGuest = async (details: object, operation = 'AddToParty') =>
    (await server.send(operation, { input: { ...ada, ...details } }, parent)).data.guest.id
  const addToCart = (...input: object[]) => server.send('ShopAddToCart', { input }, parent)

  test('pays for a child by the birth date that was corrected, and takes none where it is too young', async () => {
    const personId = await saveGuest({ firstName: 'Noé' })
    const tour = {
      upid: { ...upid, productId: 'glacier-walk' },
      attributes: { startDate: firstDayOf('glacier-walk'), category: 'adult', personId },
      addons: {},
    }
    await addToCart(pass({ personId }), tour)
    // Starting a payment does not empty the cart, so the same two lines can be checked again after
    // the correction.
    expect((await startPayment(server, parent)).errors).toBeUndefined()

    await saveGuest({ id: personId, dateOfBirth: localNow().subtract(9, 'years').format() }, 'UpdateParty')
    const { items } = (await server.send('GetShopCart', {}, parent)).data.cart
    // The line was added as an adult's and is now priced as a child's, because the birth date
    // decides and not the category that was chosen.
    expect(items[0]).toMatchObject({ title: 'Mountain pass, Corn Furà, Child', price: 71.05 })
    const { errors } = await startPayment(server, parent)
    expect(errors?.[0]?.message).toBe('Across the glacier: Guests must be 12 or older.')
    // The next test shares this cart. With the tour still in it, the payment there would fail on
    // the age limit before it came to the keycards' lines.
    await server.send('ShopRemoveFromCart', { input: { upid, cartItemId: items[1].cartItemId } }, parent)
  })

  test('cannot go through one gate with one keycard, nor pay for its cart on two phones', async () => {
    const keycard = (value: string) => ({ additionalData: [{ id: 'keycard', value, displayName: value }] })
    // The two numbers differ only in a hyphen against a space and must count as the same keycard.
    const [mother, father] = [
      await saveGuest(keycard('01-1614 7133 4051')),
      await saveGuest(keycard('01 1614 7133 4051')),
    ]
    await addToCart(pass({ personId: mother, dates: [day(1), day(3)] }))
    // Days 1 to 3 and 3 to 4 share day 3, which is enough for a refusal; 4 to 5 shares none.
    expect((await addToCart(pass({ personId: father, dates: [day(3), day(4)] }))).errors).toHaveLength(1)
    expect((await addToCart(pass({ personId: father, dates: [day(4), day(5)] }))).errors).toBeUndefined()

    const { payment } = (await startPayment(server, parent)).data
    // Leaves the payment unsettled, so the cart is still full when the second attempt comes and
    // has to be turned down.
    await decide(payment, 'payPending')
    const { errors } = await startPayment(server, parent)
    expect(errors?.[0]?.message).toMatch('the payment is being confirmed')
  })
})

// Attributes left open get the lowest price they could lead to, but not a free one: the rental
// starts at the child's 26, though an infant, once chosen, pays 0.
test.each([
  ['rental', { category: 'adult' }, 52],
  ['rental', { category: 'child' }, 26],
  ['rental', { category: 'infant' }, 0],
  ['rental', {}, 26],
  ['day-pass', { category: 'infant' }, 0],
  ['mountain-pass', {}, 19],
  ['mountain-pass', { ticketTypeId: 'corn-fura' }, 71.05],
  ['hat', {}, 59],
])('%s with %j chosen costs at least %s', (productId, attributes, amount) => {
  const product = productWith({ ...upid, productId })
  const configuration = { upid, attributes, addons: {} }
  expect(product && priceOf(product, configuration).amount).toBe(amount)
})

// Six days ahead nothing comes off, from seven on a tenth (74 to 66.60), and at 21 a fifth (37 to
// 29.60). priceOf does not validate: it prices single days, which the cart refuses for this
// product.
test.each([
  ['adult', 6, 1, 74, 74],
  ['adult', 7, 1, 74, 66.6],
  ['child', 21, 1, 37, 29.6],
  ['adult', 0, 3, 204.25, 204.25],
  ['infant', 30, 3, 0, 0],
])(
  'an %s pass bought %s days ahead for %s days costs %s, now %s',
  (category, ahead, count, original, amount) => {
    const product = productWith(upid)
    // The last day counts too: three days from day 0 end on day 2.
    const configuration = pass({ category, dates: [day(ahead), day(ahead + count - 1)] })
    expect(product && priceOf(product, configuration)).toMatchObject({ original, amount })
  },
)

// The rows stand on either side of the minute at which today stops being for sale, 17:30 for the
// day pass and 09:30 for the school.
test.each([
  ['day-pass', '17:29', 0],
  ['day-pass', '17:30', 1],
  ['school', '09:29', 0],
  ['school', '09:30', 1],
  ['baths', '20:59', 0],
])('%s is sold at %s from %s days ahead on, also from a cart', (productId, time, first) => {
  clock.mockReturnValue(localTime(`2027-01-11T${time}`).valueOf())
  const product = { ...upid, productId }
  const configuration = { upid: product, attributes: { startDate: day(0) }, addons: {} }

  // Values carry a bare date, so the time and offset are cut off day's result before comparing.
  expect(firstDayOf(productId)).toBe(day(first).slice(0, 10))
  // A line for today that was put in the cart in time must drop out of what can be paid once today
  // is over for that product.
  expect(payableLines({ lines: [{ id: 'mine', configuration }] })).toHaveLength(first === 0 ? 1 : 0)
})

// A product is missing when none of its days is left after filtering by season. In January the
// glacier walk still counts as offered, since its days reach into summer.
test.each([
  ['2027-01-11', []],
  ['2027-07-15', ['track-pass', 'sledging', 'school']],
  ['2027-10-10', []],
  ['2027-11-01', ['crew-pass']],
])('on %s the shop offers all but %j, and passes only for days on which the lifts run', (today, missing) => {
  clock.mockReturnValue(localTime(`${today}T08:00`).valueOf())
  // toEqual also compares the sequence, so the ids in the table have to follow that of products.
  expect(products.filter(product => !isOffered(product)).map(({ id }) => id)).toEqual(missing)

  const days = productWith({ ...upid, productId: 'mountain-pass' })?.common.flatMap(valuesOf) ?? []
  // Characters 5 and 6 of a date such as 2027-05-01 are its month, here 05.
  const months = new Set(days.flatMap(({ date = '' }) => date.slice(5, 7)))
  expect([months.has('05'), months.has('11')]).toEqual([false, false])
})

test('nobody buys a stay across weeks without lifts, a sledge in autumn or a glacier walk in winter', () => {
  clock.mockReturnValue(localTime('2027-10-20T08:00').valueOf())
  // From 28 October to 4 December, with the whole of November inside the stay.
  const acrossNovember = pass({ ticketTypeId: 'valley', dates: [day(8), day(45)] })
  const outing = (productId: string, startDate: string) => ({
    upid: { ...upid, productId },
    attributes: { startDate },
    addons: {},
  })
  for (const configuration of [acrossNovember, outing('sledging', day(1)), outing('glacier-walk', day(60))]) {
    const { attributeValidationFailures: failures } = validate(configuration, [], [])
    // toContain and not toEqual, because these configurations are incomplete and fail on more than
    // the day; the pass, for one, names no guest.
    expect(failures.map(({ attributeId }) => attributeId)).toContain(
      configuration === acrossNovember ? 'dates' : 'startDate',
    )
  }
})

// Clocks go back in the night to 25 October 2026, so the rides move from 06:50 to 05:55 within one
// day. In each row the second ride leaves half an hour after the first.
test.each([
  ['2026-06-21', ['04:25', '04:55']],
  ['2026-10-24', ['06:50', '07:20']],
  ['2026-10-25', ['05:55', '06:25']],
  ['2027-01-02', ['07:00', '07:30']],
])('on %s rides at %j are at the top before the sun', (date, rides) => {
  expect(ridesBeforeSunrise(localTime(date))).toEqual(rides)
})

/**
 * May stand below its uses because those run inside callbacks, after the whole module has loaded.
 * Used directly in a describe body or a table, it would throw.
 */
const ada = { firstName: 'Ada', lastName: 'Brun', dateOfBirth: '1990-05-01T00:00:00Z', additionalData: [] }

const address = {
  addressLines: ['Via Maistra 12'],
  city: 'Mundasch',
  company: '',
  countryCode: 'CH',
  firstName: 'Ada',
  lastName: 'Brun',
  phone: '',
  postalCode: '7574',
  isDefault: false,
}

/**
 * Returns the whole response, errors included, so that callers can also test a refusal. The
 * address is created anew on each call, as the payment needs the id of one.
 */
async function startPayment(
  { send }: Awaited<ReturnType<typeof startTestServer>>,
  guest?: { token: string },
) {
  const { data } = await send('ShopCreateAddress', { input: address }, guest)
  const input = { paymentMethodTypeId: 'card', addressId: data.addresses[0].id }
  return send('ShopInitializeWebviewPayment', { input }, guest)
}

/**
 * Plays the customer at the payment page by posting its form over HTTP, without a token. Await it
 * before asking for the outcome, or the answer may still be undecided.
 */
const decide = ({ redirectUrl }: { redirectUrl: string }, decision: string) =>
  fetch(redirectUrl, { method: 'POST', body: new URLSearchParams({ decision }) })
