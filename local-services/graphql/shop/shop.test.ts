import { localNow, localTime } from '../../localTime'
import { startTestServer } from '../../testClient'
import { valuesOf } from './attributes'
import { payableLines } from './cart'
import { priceOf } from './prices'
import { productWith } from './products'

const day = (days: number) => localNow().startOf('day').add(days, 'days').format()
const upid = { catalogId: 'tickets', productId: 'mountain-pass', subsetId: 'standard' }
const pass = (attributes: object, addons = {}) => ({
  upid,
  attributes: { ticketTypeId: 'corn-fura', category: 'adult', dates: [day(1), day(1)], ...attributes },
  addons,
})

describe('a cart', () => {
  let server: Awaited<ReturnType<typeof startTestServer>>
  let [buyer, neighbour]: { token: string }[] = []
  let personId: string
  beforeAll(async () => {
    server = await startTestServer()
    buyer = await server.signUp('buyer@talvero.example')
    neighbour = await server.signUp('neighbour@talvero.example')
    const input = {
      firstName: 'Ada',
      lastName: 'Brun',
      dateOfBirth: '1990-05-01T00:00:00Z',
      additionalData: [],
    }
    personId = (await server.send('AddToParty', { input }, buyer)).data.guest.id
  })
  afterAll(() => server.stop())

  test('takes only what is complete and fits the guest', async () => {
    const input = [
      pass({}),
      pass({ personId, category: 'child' }),
      pass({ personId, dates: [day(-1), day(1)] }),
      pass({ personId, dates: [day(9), day(1)] }),
    ]
    const { data } = await server.send('ShopValidateProductConfigurations', { input }, buyer)
    const failing = data.result.validationResults.map(
      ({ attributeValidationFailures }: { attributeValidationFailures: { attributeId: string }[] }) =>
        attributeValidationFailures.map(({ attributeId }) => attributeId),
    )
    expect(failing).toEqual([['personId'], ['category'], ['dates'], ['dates']])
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
    await server.send('ShopAddToCart', { input: [pass({ personId }, { depot: true }), hat] }, buyer)
    const { data } = await server.send('ShopApplyPromoCode', { input: { code: 'winter' } }, buyer)
    const { items, defaultTotal, shipping } = data.cart
    expect(items.map(({ price }: { price: number }) => price)).toEqual([78.6, 53.1])
    expect(defaultTotal).toBeCloseTo(items[0].price + items[1].price + shipping)
    expect((await server.send('GetShopCart', {}, buyer)).data.cart).toEqual(data.cart)
    expect((await server.send('GetShopCart', {}, neighbour)).data.cart.items).toEqual([])

    const { data: addresses } = await server.send('ShopCreateAddress', { input: address }, buyer)
    const input = { paymentMethodTypeId: 'card', addressId: addresses.addresses[0].id }
    const { payment } = (await server.send('ShopInitializeWebviewPayment', { input }, buyer)).data
    const { supplierVerificationData } = payment
    const outcome = async (guest = buyer) =>
      (
        await server.send(
          'ShopHasCompletedWebviewPurchase',
          { supplierVerificationData: { supplierVerificationData } },
          guest,
        )
      ).data.shopHasCompletedWebviewPurchase0
    expect(await outcome()).toBeNull()
    await fetch(payment.redirectUrl, { method: 'POST', body: new URLSearchParams({ decision: 'pay' }) })
    const { completed, orderId } = await outcome()
    expect(completed).toBe(true)
    expect(await outcome()).toMatchObject({ orderId })
    expect(await outcome(neighbour)).toMatchObject({ completed: false, orderId: null })

    expect((await server.send('GetShopCart', {}, buyer)).data.cart.items).toEqual([])
    const order = async (guest = buyer) =>
      (await server.send('GetOrderDetails', { input: { orderId } }, guest)).data.shopOrderDetails0
    expect((await order()).totalPaid).toBeCloseTo(defaultTotal)
    expect(await order(neighbour)).toBeNull()
    expect((await server.send('GetTransactions', {}, buyer)).data.shopOrders0).toHaveLength(1)
  })
})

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
    const configuration = pass({ category, dates: [day(ahead), day(ahead + count - 1)] })
    expect(product && priceOf(product, configuration)).toMatchObject({ original, amount })
  },
)

test.each([
  ['17:29', 0],
  ['17:30', 1],
])('at %s passes are sold from %s days ahead on, also those in a cart', (time, first) => {
  const today = localNow().format('YYYY-MM-DD')
  jest.useFakeTimers({ now: localTime(`${today}T${time}`).toDate() })
  const dayPass = productWith({ ...upid, productId: 'day-pass' })
  const lines = [{ id: 'mine', configuration: pass({ dates: [day(0), day(2)] }) }]

  expect(dayPass?.common.flatMap(valuesOf)[0]).toEqual({ date: day(first).slice(0, 10) })
  expect(payableLines({ lines })).toHaveLength(first === 0 ? 1 : 0)
  jest.useRealTimers()
})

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
