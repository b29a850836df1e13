/*
 * Runs the stores of the shop together against a GraphQL schema in the same process, from choosing
 * a product to signing out. Before each test the data and the stores are made anew, and `fetch` is
 * replaced by a function that answers from that data. A test steers it through `troubles`, which
 * delays, breaks or loses the answers of an operation, and finds in `sent` what was asked for.
 * Timers stand still until a test moves them with `pass` or `done`, so work can be caught halfway.
 */
import { AuthProvider } from 'common/backend/AuthProvider'
import { kavuMutate } from 'common/backend/kavuMutate'
import { ShopAddToCartDocument } from 'common/backend/operations.generated'
import { startOfDayText } from 'common/base/dateTime/appDate'
import { addDays } from 'common/base/dateTime/calendarDays'
import { announceNewDay, getTodaysDate } from 'common/base/dateTime/momentTz'
import { showToast } from 'common/platform/messages/toast'
import { graphql } from 'graphql'
import { autorun } from 'mobx'
import { GUEST_ID } from '../../../local-services/graphql/accounts/seedAccounts'
import { seedData } from '../../../local-services/graphql/data'
import { schema } from '../../../local-services/graphql/schema'
import { valuesOf } from '../../../local-services/graphql/shop/attributes'
import { products, upidOf } from '../../../local-services/graphql/shop/products'
import { createShopStores, type UniversalShopStores } from './createShopStores'
import { guestFormDataFromParty } from './guests/guestFormData'
import { withNoValidationFailures } from './guests/validationFailures'
import { formatFirstPrice } from './prices/ShopProductPrice'
import type { AttributeValues, ProductVariantConfiguration, Upid } from './product/ShopProduct'

// Jest lifts these calls above the imports, so the stores already load the mocks. That is also why
// the factory for `expo-crypto` requires its module inside instead of using an import.
jest.mock('common/platform/messages/toast')
jest.mock('common/platform/services/engagement', () => ({
  engagement: { getDeviceId: async () => 'device-1' },
}))
jest.mock('expo-crypto', () => ({ randomUUID: () => require('node:crypto').randomUUID() }))

/**
 * Any nested part of an answer. A list fits as well, since an index is a key like any other.
 */
interface Parts {
  [step: string]: Parts | null
}

let stores: UniversalShopStores
let signOut: () => void
let sent: string[]
/**
 * By operation: how long its answers take, which part they lack, or that none come, be it that the shop does what it is
 * asked for.
 */
let troubles: Record<string, number | 'down' | 'lost' | (string | number)[]>

beforeEach(() => {
  // From here on a pause that a store starts ends only when a test moves the time.
  jest.useFakeTimers()
  // The toast mock is shared by all tests. Calls left from the one before would spoil the counts
  // of messages.
  jest.clearAllMocks()
  jest.spyOn(console, 'error').mockImplementation(() => {})
  jest.spyOn(console, 'info').mockImplementation(() => {})
  AuthProvider.setStore({ getAccessToken: async () => 'token', setRedirectAfterLogin: () => {} })
  sent = []
  troubles = {}

  const data = seedData()
  // The tests compare whole totals and counts, so the cart has to be empty at the start.
  data.shop.customers.of(GUEST_ID).lines = []
  // Shared by all requests of a test, so what a mutation changes is there for the next query.
  const contextValue = { data, userId: GUEST_ID, language: 'en', origin: 'https://shop.example' }
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_address, options) => {
    const { operationName, query, variables } = JSON.parse(`${options?.body}`)
    // Read once, when the request comes in. A test may change `troubles` afterwards without
    // touching a request that is already waiting.
    const trouble = troubles[operationName]
    sent.push(operationName)
    // Thrown before the schema runs, so the shop has done nothing. `lost` throws after it and
    // leaves the change in the data.
    if (trouble === 'down') throw new TypeError('Network request failed')
    // The wait comes before the shop acts: a slow query tells the state at the end of its delay,
    // and a slow mutation changes nothing until then.
    if (typeof trouble === 'number') await new Promise(resolve => setTimeout(resolve, trouble))
    const answer = await graphql({ schema, source: query, variableValues: variables, contextValue })
    if (trouble === 'lost') throw new TypeError('Network request failed')
    if (!Array.isArray(trouble)) return new Response(JSON.stringify(answer))
    // Walks to the part around the missing one. For `['addresses', 0, 'title']` it goes to
    // `addresses` and then `0`, and the next line sets the `title` of that first address to null.
    const around = trouble.slice(0, -1).reduce((part, step) => part[step] as Parts, answer.data as Parts)
    around[`${trouble.at(-1)}`] = null
    return new Response(JSON.stringify({ ...answer, errors: [{ message: 'No', path: trouble }] }))
  })

  const clearable: { clearUserData(): void }[] = []
  stores = createShopStores({
    isLoggedIn: true,
    isLoggingOut: false,
    userId: 'lio',
    addClearUserDataStore: store => clearable.push(store),
  })
  // Clears the stores that have registered and nothing else: the stores still count as logged in,
  // and the data of the shop stays.
  signOut = () => {
    for (const store of clearable) store.clearUserData()
  }
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

/**
 * The async form also lets promises settle between the timers, and a request needs both.
 */
const pass = (time = 100) => jest.advanceTimersByTimeAsync(time)
/**
 * Takes work that has already begun, moves the clock and hands back the result. Work that still
 * waits for a timer after `time` would never end, so slow work needs a larger one.
 */
async function done<Result>(work: Promise<Result>, time?: number) {
  await pass(time)
  return work
}
/**
 * Counts requests, not successes: one that fails on its way is in the list too.
 */
const count = (operation: string) => sent.filter(name => name === operation).length
const day = (ahead: number) => startOfDayText(addDays(getTodaysDate(), ahead))
/** The first day on which the shop offers it, with its time if it has any. */
const firstOffer = (productId: string) => {
  // Takes the first value of the common attributes and renames its date: `{ date, time }` becomes
  // `{ startDate, time }`, and without a time only `startDate` is left.
  const { date, ...time } = products
    .filter(({ id }) => id === productId)
    .flatMap(({ common }) => common.flatMap(valuesOf))[0] as { date: string; time?: string }
  return { startDate: startOfDayText(date), ...time }
}
/**
 * `never` fits every parameter type, so the result can be passed straight on, but has to be given
 * a type before it is spread.
 */
const upid = (productId: string) => products.filter(({ id }) => id === productId).map(upidOf)[0] as never
const open = (productId: string) =>
  stores.universalShopStore.loadShopProductAndRefreshChildStores(upid(productId))
/**
 * Reads the price anew at each call. Handed to `autorun`, it makes the price one that is being
 * watched.
 */
const total = () => stores.productOfferStore.aggregatedPricesForCurrentProductConfiguration

/**
 * The option is a key of the `category` quantities, the guest an id among the loaded parties. The
 * changes are laid over the item last.
 */
type Item = [option: string, guest?: string, changes?: Partial<ProductVariantConfiguration>]

async function configure(productId: string, values: AttributeValues, items: Item[] = []) {
  const { productConfigStore: config, guestStore } = stores
  // Both have to be there before the loops, which set values on the loaded product and look up
  // guests in the loaded list.
  await done(Promise.all([open(productId), guestStore.loadShopPartiesGql()]))
  // Follows the order of the keys. A new `ticketTypeId` can drop days that were set before it, so
  // the tests name it first.
  for (const [id, value] of Object.entries(values)) config.setCommonAttributeValue(id, value)
  for (const [option, guestId, changes] of items) {
    config.incrementQuantityAttribute('category', option)
    // The item that was just added stands last.
    const item = config.productVariantConfigurations.at(-1) as ProductVariantConfiguration
    const guest = guestStore.parties.find(({ id }) => id === guestId)
    config.updateProductVariantConfiguration({ ...item, guest, ...changes })
  }
  // Gives the price time to arrive, so that `total` can be present.
  await pass()
  return config
}

describe('buying', () => {
  const insured = { addons: new Map([['insurance', true]]) }
  const fitted = {
    'additional-fields': new Map(Object.entries({ level: 'expert', helmet: 'no', height: '170' })),
  }

  // The values are functions, so the days are worked out while a test runs and not when the table
  // is built. For `gift-card` the options are the amounts: 50 and 200 make 250.00.
  test.each<[string, () => AttributeValues, Item[], string]>([
    [
      'day-pass',
      () => ({ startDate: day(8) }),
      [
        ['adult', 'mira', insured],
        ['child', 'lio'],
      ],
      '115.70',
    ],
    [
      'mountain-pass',
      () => ({ ticketTypeId: 'valley', dates: [day(1), day(10)] }),
      [['adult', 'mira', insured]],
      '632.20',
    ],
    [
      'mountain-pass',
      () => ({ ticketTypeId: 'plaun-curtins', dates: [day(1), day(1)] }),
      [['child', 'lio']],
      '19.00',
    ],
    ['sunrise', () => firstOffer('sunrise'), [['adult', 'mira']], '48.00'],
    ['lift-card', () => ({ rides: '30' }), [], '165.00'],
    ['track-pass', () => ({ duration: 'season' }), [['adult'], ['adult']], '220.00'],
    ['rental', () => ({ startDate: day(1) }), [['adult', 'mira', fitted]], '52.00'],
    ['glacier-walk', () => firstOffer('glacier-walk'), [['adult', 'mira']], '130.00'],
    ['baths', () => ({ startDate: day(1) }), [['adult'], ['minor']], '54.00'],
    ['hat', () => ({ color: 'lake' }), [['small']], '59.00'],
    ['gift-card', () => ({}), [['50'], ['200']], '250.00'],
  ])('%s costs in the cart what was shown before', async (productId, values, items, amount) => {
    const config = await configure(productId, values(), items)
    const shown = total()
    // Without a present price the left side is `false`, which equals no text, so a price that is
    // still pending fails the test.
    expect(shown._type === 'present' && formatFirstPrice(shown.value)).toBe(`CHF ${amount}`)
    expect(config.isProductConfigurationReadyForCart).toBe(true)

    const { cartStore } = stores
    // `true` means added. A refusal comes back as a list of results, any other failure as `false`.
    expect(await done(cartStore.addItemToCart(config.cartInput))).toBe(true)
    // The total of the cart includes shipping, which the price shown before does not. Two digits
    // hide what the subtraction of binary fractions leaves behind.
    expect((Number(cartStore.cartTotal) - Number(cartStore.cart?.shipping)).toFixed(2)).toBe(amount)
  })

  // Each row lacks one thing. `track-pass` asks for a day only with the duration `day`; the table
  // above buys it for a `season` without one.
  test.each<[string, string, () => AttributeValues, Item[]]>([
    ['day', 'day-pass', () => ({}), [['adult', 'mira']]],
    ['item', 'day-pass', () => ({ startDate: day(1) }), []],
    ['guest', 'day-pass', () => ({ startDate: day(1) }), [['adult', 'mira'], ['adult']]],
    ['time', 'sunrise', () => ({ startDate: firstOffer('sunrise').startDate }), [['adult', 'mira']]],
    ['day, once it is asked for', 'track-pass', () => ({ duration: 'day' }), [['adult']]],
  ])('is not ready without its %s', async (_missing, productId, values, items) => {
    expect((await configure(productId, values(), items)).isProductConfigurationReadyForCart).toBe(false)
  })

  test('waits for the details of a guest that are typed but not saved', async () => {
    const config = await configure('day-pass', { startDate: day(1) }, [['adult', 'mira']])
    const id = config.productVariantConfigurations[0]?.productVariantConfigurationId ?? ''
    // Everything else about the item is complete, so only the flag can make the difference.
    const states = [true, false].map(isUnsaved => {
      config.setGuestUnsaved(id, isUnsaved)
      return config.isProductConfigurationReadyForCart
    })
    expect(states).toEqual([false, true])
  })

  test('drops the days and add-ons that another variant does not offer', async () => {
    const values = { ticketTypeId: 'valley', dates: [day(1), day(3)] }
    const config = await configure('mountain-pass', values, [['adult', 'mira', insured]])
    // Both ends count: `day(1)` to `day(3)` makes 3 days.
    expect(config.cartInput[0]).toMatchObject({
      attributes: { numberOfDays: 3 },
      addons: { insurance: true },
    })

    config.setCommonAttributeValue('ticketTypeId', 'plaun-curtins')
    expect(config.cartInput[0]?.addons).toEqual({})
    const withoutDays = { ticketTypeId: 'plaun-curtins', channel: 'app' }
    expect(config.commonAttributeStateForCurrentProduct).toEqual(withoutDays)

    // The other way round: a range of a single day can be bought for `plaun-curtins`, but is
    // dropped on the change to `valley`.
    config.setCommonAttributeValue('dates', [day(1), day(1)])
    config.setCommonAttributeValue('ticketTypeId', 'valley')
    expect(config.commonAttributeStateForCurrentProduct).toEqual({ ...withoutDays, ticketTypeId: 'valley' })
  })

  test('asks for another day when the chosen one has passed', async () => {
    const config = await configure('day-pass', { startDate: day(1) }, [['adult', 'mira']])
    const isReady = []
    for (const _night of [1, 2]) {
      // Moves the date by one day. That fires no timer, so the new day is announced by hand. After
      // the first night the chosen day is today and still good, after the second it is over.
      jest.setSystemTime(Date.now() + 86_400_000)
      announceNewDay()
      isReady.push(config.isProductConfigurationReadyForCart)
    }
    expect(isReady).toEqual([true, false])
  })

  test('removes the item that is meant, and else one without a guest', async () => {
    const config = await configure('baths', {}, [['adult', 'lio'], ['adult'], ['adult', 'mira']])
    // No id is given, so the second item goes, the one without a guest. The id of the first then
    // removes `lio`.
    config.decrementQuantityAttribute('category', 'adult')
    config.decrementQuantityAttribute(
      'category',
      'adult',
      config.productVariantConfigurations[0]?.productVariantConfigurationId,
    )
    expect(config.cartInput.map(({ attributes }) => attributes.personId)).toEqual(['mira'])
    expect(config.quantityAttributeStateForCurrentProduct).toEqual({ category: { adult: 1, minor: 0 } })
  })

  test('keeps what the backend refused until anything is changed, also when the check itself fails', async () => {
    const { cartStore } = stores
    const config = await configure('day-pass', { startDate: day(1) }, [['adult', 'lio']])
    // An adult ticket for `lio` is refused, though the table above sells the child one. The check
    // gives one result and no addition is sent.
    expect(await done(cartStore.addItemToCart(config.cartInput))).toHaveLength(1)
    expect([cartStore.isLastValidatedProductConfigurationValid, count('ShopAddToCart')]).toEqual([false, 0])

    config.setCommonAttributeValue('startDate', day(2))
    expect(cartStore.isLastValidatedProductConfigurationValid).toBe(true)

    // With the check down the addition is sent all the same, but nothing gets into the cart: one
    // request, no item, one message.
    troubles.ShopValidateProductConfigurations = 'down'
    expect(await done(cartStore.addItemToCart(config.cartInput))).toBe(false)
    expect([count('ShopAddToCart'), cartStore.adding, cartStore.numberOfItemsInCart]).toEqual([1, false, 0])
    expect(showToast).toHaveBeenCalledTimes(1)
  })

  test('has worked when the cart says so, though the answer got lost', async () => {
    const { cartStore } = stores
    const config = await configure('lift-card', { rides: '30' })
    // The cart is now known to be empty, so a later look at it can prove that an addition arrived.
    await done(cartStore.load())
    // The look at the cart from before may be slower than the addition.
    troubles = { ShopAddToCart: 'lost', GetShopCart: 20 }
    expect(await done(cartStore.addItemToCart(config.cartInput))).toBe(true)
    // Nor does an answer that lacks a part refuse anything.
    troubles = { ShopAddToCart: ['cart', 'items'] }
    expect(await done(cartStore.addItemToCart(config.cartInput))).toBe(true)
    // The shop carries out both. A look at the cart then shows the code and one item less, so no
    // message appears.
    troubles = { ShopApplyPromoCode: 'lost', ShopRemoveFromCart: 'lost' }
    cartStore.setPromoCodeInputValue('winter')
    await done(cartStore.applyPromoCode())
    expect([cartStore.numberOfItemsInCart, cartStore.promoCodes]).toEqual([2, ['WINTER']])
    const [item] = cartStore.cart?.items ?? []
    if (item) await done(cartStore.removeItemFromCart(item.upid, item.cartItemId), 400)
    expect([cartStore.numberOfItemsInCart, jest.mocked(showToast).mock.calls]).toEqual([1, []])

    // What another phone has added meanwhile proves nothing.
    const variables = { input: config.cartInput }
    // Goes past the store: the shop now has two items while the store knows of one. The next look
    // finds one more, which must not pass for the store's own addition.
    await done(kavuMutate({ mutation: ShopAddToCartDocument, variables }).catch(() => {}))
    troubles.ShopAddToCart = 'down'
    expect(await done(cartStore.addItemToCart(config.cartInput))).toBe(false)
    expect(cartStore.numberOfItemsInCart).toBe(2)

    // Now the look fails as well. Nobody can tell whether the item is there, so the cart counts as
    // not answered.
    troubles = { ShopAddToCart: 'lost', GetShopCart: 'down' }
    expect(await done(cartStore.addItemToCart(config.cartInput))).toBe(false)
    expect([cartStore.cartQuestion.isAnswered, jest.mocked(showToast).mock.calls.length]).toEqual([false, 2])
  })

  test('shows no other variant of a product that does not load', async () => {
    await configure('hat', {})
    troubles.GetShopProduct2 = 'down'
    // The same product in another subset. If the variant from before stayed, it would pass for the
    // one that was asked for.
    const sale = { ...(upid('hat') as Upid), subsetId: 'sale' }
    await done(stores.universalShopStore.loadShopProductAndRefreshChildStores(sale))
    expect([stores.contentStore.product, stores.productConfigStore.currentUpid]).toEqual([
      undefined,
      undefined,
    ])
  })

  test('tells a product that is gone from one that does not load', async () => {
    const isGone = async () => {
      await done(stores.contentStore.loadShopProductGgl({ ...(upid('hat') as Upid), productId: 'scarf' }))
      return stores.contentStore.isProductGone
    }
    // The shop answers and knows no `scarf`, so it is gone. Without an answer nothing is known, so
    // the product does not count as gone.
    expect(await isGone()).toBe(true)
    troubles.GetShopProduct2 = 'down'
    expect(await isGone()).toBe(false)
  })

  test('a late answer for a product that was left changes nothing', async () => {
    troubles.GetShopProduct2 = 5000
    // Not awaited, as its answer takes 5 seconds. The `pass` below lets the request go out before
    // `troubles` is emptied, and the answer comes when the gift card is already open.
    open('hat')
    await pass()
    troubles = {}
    const config = await configure('gift-card', {}, [['50']])
    await pass(5000)
    expect([stores.contentStore.content?.title, config.cartInput.length]).toEqual(['Gift card', 1])
  })
})

describe('a price', () => {
  test('is late after half a second and shows the sum before it meanwhile', async () => {
    const config = await configure('gift-card', {}, [['50']])
    // Keeps the total observed between the checks.
    const stopWatching = autorun(total)
    troubles.GetShopProductOffer3 = 2000
    config.incrementQuantityAttribute('category', '100')
    // The border lies between two checks 1 ms apart: `pending` at 499 ms, `delayed` at 500. The
    // answer then makes it 50 + 100 = 150.
    await pass(499)
    expect(total()).toMatchObject({ _type: 'pending', prevValue: [{ amount: 50 }] })
    await pass(1)
    expect(total()).toMatchObject({ _type: 'delayed', prevValue: [{ amount: 50 }] })
    await pass(2000)
    expect(total()).toMatchObject({ _type: 'present', value: [{ amount: 150 }] })
    stopWatching()
  })

  test('that fails is asked for after growing pauses, and only while it is shown', async () => {
    await configure('lift-card', {})
    troubles.GetShopProductOffer3 = 'down'
    sent = []
    stores.productConfigStore.setCommonAttributeValue('rides', '10')
    const stopWatching = autorun(total)
    for (const [index, pause] of [5000, 10_000, 20_000, 40_000, 60_000, 60_000].entries()) {
      // The first step stops 100 ms early, so each check falls just before the next try. After
      // 4,900 ms there is one request, after 14,900 a second, sent at about 5,000. From the fifth
      // pause on it stays at a minute.
      await pass(index === 0 ? pause - 100 : pause)
      expect(count('GetShopProductOffer3')).toBe(index + 1)
    }
    stopWatching()
    // Ten minutes without a watcher bring no further request.
    await pass(600_000)
    expect(count('GetShopProductOffer3')).toBe(6)
  })

  test('whose request has been replaced is not written', async () => {
    const { productOfferStore: offers } = stores
    await configure('lift-card', {})
    troubles.GetShopProductOffer3 = 1000
    stores.productConfigStore.setCommonAttributeValue('rides', '10')
    await pass()
    troubles.GetShopProductOffer3 = 3000
    offers.clearPricesCache()
    offers.updatePriceForCurrentConfiguration()
    // The first request answers after 1,000 ms, the second, sent at 100, only at 3,100. So at
    // 2,100 the first answer has come and must not count, and at 4,100 the second has been
    // written.
    await pass(2000)
    expect(total()._type).toBe('delayed')
    await pass(2000)
    expect(total()._type).toBe('present')
  })
})

test('a guest is checked, saved and listed', async () => {
  const { guestStore } = stores
  const form = guestFormDataFromParty()
  const type = (texts: object) => {
    for (const [id, text] of Object.entries(texts)) form[id] = withNoValidationFailures(text)
  }
  const failingFields = async () =>
    Object.entries((await done(guestStore.validateGuest(form))) ?? {}).flatMap(
      ([id, { validationFailures }]) => (validationFailures.length > 0 ? id : []),
    )

  // The 31st of February does not exist, and a year with two digits is refused as well. The bad
  // keycard is reported only once the date is right.
  type({ firstName: 'Ada', dateOfBirth: '31.02.2015', hasKeycard: 'true', keycard: '12' })
  expect(await failingFields()).toEqual(['dateOfBirth'])
  type({ dateOfBirth: '14.03.15' })
  expect(await failingFields()).toEqual(['dateOfBirth'])
  type({ dateOfBirth: '14.03.2015' })
  expect(await failingFields()).toEqual(['keycard'])
  // The date of birth may be empty, and without a keycard the `12` that is still in the form no
  // longer matters.
  type({ dateOfBirth: '', hasKeycard: 'false' })
  expect(await failingFields()).toEqual([])
  // What was saved counts at once: the list may not load again, and prices depend on it.
  troubles.ShopParties = 'down'
  await done(guestStore.saveGuestAsParty(form))
  expect(guestStore.parties.at(-1)).toMatchObject({ firstName: 'Ada', dateOfBirth: null, additionalData: [] })

  // A name of blanks counts as missing: the save gives `undefined` and a message.
  type({ firstName: ' ' })
  expect(await done(guestStore.saveGuestAsParty(form))).toBe(undefined)
  expect(showToast).toHaveBeenLastCalledWith(expect.objectContaining({ text: 'The name is missing' }))
})

/** A new address, a companion and a product. */
async function prepareAdditions() {
  const { checkoutStore, guestStore, cartStore } = stores
  const { cartInput } = await configure('lift-card', { rides: '30' })
  await done(Promise.all([checkoutStore.loadAddresses(), guestStore.loadShopPartiesGql()]))
  // Leaves out the id and type name, so that the rest can serve as input for a new address.
  const { id, __typename, ...home } = checkoutStore.addresses[0] as (typeof checkoutStore.addresses)[0]
  const form = guestFormDataFromParty()
  form.firstName = withNoValidationFailures('Ada')
  // Starts all three at once and gives their results in this order. The form is passed on at each
  // call, so a test can change the name in between.
  const saveAll = () =>
    Promise.all([
      checkoutStore.createAddress({ ...home, city: 'Mundasch', isDefault: false }),
      guestStore.saveGuestAsParty(form),
      cartStore.addItemToCart(cartInput),
    ])
  return { form, saveAll }
}

test('an address, a guest or a product is added once, however many answers get lost', async () => {
  const { checkoutStore, guestStore, cartStore } = stores
  const { form, saveAll } = await prepareAdditions()
  const save = () => done(saveAll())
  const lost = { ShopCreateAddress: 'lost', AddToParty: 'lost', ShopAddToCart: 'lost' } as const
  const blind = { ShopGetAddresses: 'down', ShopParties: 'down', GetShopCart: 'down' } as const
  await done(cartStore.load())

  // The shop carries out all three, but neither its answers nor the later looks come through, so
  // each save reports a failure.
  troubles = { ...lost, ...blind }
  expect(await save()).toEqual([false, undefined, false])
  // Additions would work again, but the fate of the last ones is still unknown, so none is sent.
  // When the looks work, all three are found and count as saved. That makes one request each in
  // three rounds.
  troubles = blind
  expect(await save()).toEqual([false, undefined, false])
  troubles = lost
  expect(await save()).toMatchObject([true, { firstName: 'Ada' }, true])
  expect([count('ShopCreateAddress'), count('AddToParty'), count('ShopAddToCart')]).toEqual([1, 1, 1])

  // A new name makes a new guest, while the address and the product are the same as before.
  form.firstName = withNoValidationFailures('Noé')
  expect(await save()).toMatchObject([true, { firstName: 'Noé' }, true])
  troubles = {}
  expect(await save()).toMatchObject([true, { firstName: 'Noé' }, true])
  expect(guestStore.parties.filter(({ firstName }) => firstName === 'Noé')).toHaveLength(1)
  expect(checkoutStore.addresses.filter(({ city }) => city === 'Mundasch')).toHaveLength(1)
  // A pass may well be wanted twice.
  expect(cartStore.numberOfItemsInCart).toBe(3)
})

test('what the shop fails to tell stays as it was, and is not wiped by the next save', async () => {
  const { guestStore, checkoutStore, universalShopStore } = stores
  const load = () =>
    done(
      Promise.all([
        guestStore.loadShopPartiesGql(),
        checkoutStore.loadAddresses(),
        universalShopStore.loadLanding(),
      ]),
    )
  await load()
  const known = [guestStore.parties, checkoutStore.addresses, universalShopStore.sections]
  // Each path blanks a single field and leaves the rest of the answer whole, so an incomplete
  // answer must not replace what is known.
  troubles = {
    ShopParties: ['shopParties0', 0, 'dateOfBirth'],
    ShopGetAddresses: ['addresses', 0, 'title'],
    GetShopContents: ['shopContents', 'root', 'items'],
  }
  await load()
  expect([guestStore.parties, checkoutStore.addresses, universalShopStore.sections]).toEqual(known)
  // Shows that the fields compared above were filled, and not null on both sides.
  expect([guestStore.parties[0]?.dateOfBirth, checkoutStore.addresses[0]?.title]).toEqual([
    expect.any(String),
    expect.any(String),
  ])
})

test('nothing that one guest adds while the app waits reaches the account of the next', async () => {
  const { guestStore, checkoutStore, cartStore } = stores
  const { form, saveAll } = await prepareAdditions()
  const adding = ['ShopCreateAddress', 'AddToParty', 'ShopAddToCart']
  const asking = ['ShopGetAddresses', 'ShopParties', 'GetShopCart']
  troubles = Object.fromEntries([...adding, ...asking].map(operation => [operation, 'down']))
  // Nothing arrives, so all three additions are left open.
  await done(saveAll())
  const tries = adding.map(count)

  // The next press first looks what came of the last one.
  troubles = Object.fromEntries([...asking, 'ValidateParty'].map(operation => [operation, 1000]))
  const saving = saveAll()
  const check = guestStore.validateGuest(form)
  // Only 100 ms of the 1,000 pass, so the guest signs out while the requests are waiting.
  await pass()
  signOut()
  // The next account asks for the same lists. Their answers must not let the older saves go on.
  checkoutStore.loadAddresses()
  guestStore.loadShopPartiesGql()
  cartStore.load()
  await pass(5000)
  // An addition would succeed by now if it were sent, so unchanged counts prove that none was.
  expect([await saving, await check, adding.map(count)]).toEqual([
    [false, undefined, false],
    undefined,
    tries,
  ])
})

test('whoever has seen the cart, or was asked to look into it, adds the same again on purpose', async () => {
  const { cartStore } = stores
  const { cartInput } = await configure('lift-card', { rides: '30' })
  const add = () => done(cartStore.addItemToCart(cartInput))
  // The shop adds the item unheard, and this time the store has not loaded the cart before.
  troubles = { ShopAddToCart: 'lost', GetShopCart: 'down' }
  expect(await add()).toBe(false)
  troubles = {}
  // It may have been there before the app was opened.
  expect([await add(), await add(), cartStore.numberOfItemsInCart]).toEqual([false, true, 2])

  troubles = { ShopAddToCart: 'lost', GetShopCart: 'down' }
  expect(await add()).toBe(false)
  troubles = {}
  // Showing the cart settles what came of the third item, which was added unheard. The next press
  // adds the fourth at once.
  await done(cartStore.show())
  expect([await add(), cartStore.numberOfItemsInCart]).toEqual([true, 4])

  troubles = { ShopAddToCart: 'lost', GetShopCart: 'down' }
  expect(await add()).toBe(false)
  troubles = {}
  // A refresh settles it too: the fifth was added unheard, the sixth on purpose.
  await done(cartStore.refreshCart(), 1000)
  expect([await add(), cartStore.numberOfItemsInCart]).toEqual([true, 6])
})

// `winter` does exist, as the test with items in the cart applies it, but an empty cart has no
// price to lower.
test.each([
  ['summr', 'This code does not exist'],
  ['winter', 'This code changes nothing about the price'],
])('the code %s does not count for an empty cart: %s', async (code, text) => {
  const { cartStore } = stores
  cartStore.setPromoCodeInputValue(code)
  await done(cartStore.applyPromoCode())
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ text }))
})

test('the checkout pays with an address that is still there, and asks anew for the terms', async () => {
  const { checkoutStore: checkout } = stores
  await done(Promise.all([checkout.loadAddresses(), checkout.loadGeneralTermsAndConditions()]))
  const { id, __typename, ...home } = checkout.addresses[0] as (typeof checkout.addresses)[0]
  expect(await done(checkout.createAddress({ ...home, city: 'Mundasch', isDefault: false }))).toBe(true)
  const second = checkout.addresses[1] as (typeof checkout.addresses)[0]
  expect(checkout.selectedAddress?.id).toBe(id)

  checkout.setSelectedAddress(second)
  // Paying starts while the chosen address is being removed. No payment is sent, and the selection
  // falls back to the first address.
  await done(Promise.all([checkout.removeAddress(second.id), checkout.initializeWebviewPayment('card')]))
  expect([checkout.selectedAddress?.id, count('ShopInitializeWebviewPayment')]).toEqual([id, 0])

  checkout.termsAndConditionsConfirmed = true
  // Not awaited, to look in between: while they load, the terms from before do not count as
  // current.
  const loading = checkout.loadGeneralTermsAndConditions()
  expect(checkout.hasCurrentTerms).toBe(false)
  await done(loading)
  expect([checkout.hasCurrentTerms, checkout.termsAndConditionsConfirmed]).toEqual([true, true])
  // The same terms kept the consent. Here the stored ones get another `link`, so the loaded ones
  // count as changed and the consent is withdrawn.
  checkout.generalTermsAndConditions = [{ ...checkout.generalTermsAndConditions[0], link: 'older' } as never]
  await done(checkout.loadGeneralTermsAndConditions())
  expect(checkout.termsAndConditionsConfirmed).toBe(false)
})

test('a page of the web shop is signed, stays for as long as its guest needs, and is never a script', async () => {
  const { webViewStore } = stores
  webViewStore.updateWithUrl('https://shop.example/groups')
  await pass()
  expect(webViewStore.source?.uri).toMatch(/groups\?signature=/)
  await pass(60 * 60_000)
  expect(webViewStore.source?.uri).toMatch(/groups/)

  const link = { __typename: 'ShopSignedUrl0', url: 'https://shop.example/cards' } as const
  // Valid until tomorrow, so its address is used as it is, without a request.
  webViewStore.updateWithUrl({ ...link, expiresAt: day(1) })
  expect(webViewStore.source?.uri).toBe(link.url)
  // Expired at the start of today, so the page is signed anew. That is the second request, after
  // the one for `groups`.
  webViewStore.updateWithUrl({ ...link, expiresAt: day(0) })
  await pass()
  expect(webViewStore.source?.uri).toMatch(/cards\?signature=/)

  webViewStore.updateWithUrl('javascript:alert(1)')
  await pass()
  // The count is still 2: the script was not even sent to be signed.
  expect([webViewStore.source, count('getShopSignUrl0')]).toEqual([null, 2])
})

test('nothing of a guest who signs out stays, or arrives later', async () => {
  const { cartStore, guestStore, checkoutStore, webViewStore, productOfferStore } = stores
  const config = await configure('day-pass', { startDate: day(1) }, [['adult', 'mira']])
  checkoutStore.termsAndConditionsConfirmed = true
  // From here on these answers take a second, so all of them are still to come when the guest
  // signs out.
  for (const operation of [
    'GetShopCart',
    'ShopParties',
    'ShopGetAddresses',
    'getShopSignUrl0',
    'ShopValidateProductConfigurations',
    'GetShopProductOffer3',
  ]) {
    troubles[operation] = 1000
  }
  // Another day needs another price, whose request is then under way as well.
  config.setCommonAttributeValue('startDate', day(2))
  cartStore.load()
  // Its check comes first and is unanswered at sign-out, so the addition itself is never sent.
  cartStore.addItemToCart(config.cartInput)
  guestStore.loadShopPartiesGql()
  checkoutStore.loadAddresses()
  webViewStore.updateWithUrl('https://shop.example/groups')
  await pass()

  signOut()
  // Long enough for every late answer to arrive. None may fill a store again or raise a message.
  await pass(2000)
  expect([cartStore.cart, cartStore.loading, webViewStore.source, count('ShopAddToCart')]).toEqual([
    null,
    false,
    null,
    0,
  ])
  expect([guestStore.parties, config.cartInput, checkoutStore.addresses]).toEqual([[], [], []])
  expect([checkoutStore.termsAndConditionsConfirmed, productOfferStore.pricesCache.size]).toEqual([false, 0])
  expect(showToast).not.toHaveBeenCalled()
})
