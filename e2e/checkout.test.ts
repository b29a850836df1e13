/*
 * Plays purchases from the signed-in checkout to the paid order and disturbs them on the way with
 * lost polls, closed pages, restarts, a second phone and carts that change. `openCheckout` also
 * hands back direct access to the backend, so new orders are counted there and not read off the
 * screen. `confirm` leads to the partner's page in a frame, `decide` answers on it, and the app
 * learns the outcome by polling. What a poll shall say is therefore planned before the decision is
 * made.
 */
import {
  BarcodeFormat,
  BinaryBitmap,
  DecodeHintType,
  HybridBinarizer,
  ITFReader,
  RGBLuminanceSource,
} from '@zxing/library'
import jsQR from 'jsqr'
import type { Locator, Page } from 'playwright-core'
import { PNG } from 'pngjs'
import {
  button,
  createPhone,
  enterCredentials,
  follow,
  holdBack,
  leaveAndReturn,
  openTab,
  outwaitDoubleTap,
  pressBack,
  shown,
} from './phone'

const phone = createPhone()

const POLL = 'ShopHasCompletedWebviewPurchase'
const PAYMENT_START = 'ShopInitializeWebviewPayment'
/**
 * The guest's account holds three orders before a test buys anything. With four in the list
 * `newOrders` gives 4 - 3 = 1, so this number has to follow the backend's starting data.
 */
const ORDERS_AT_FIRST = 3
const NOT_PAID = 'This payment was not completed.'
const NOT_CONFIRMED = 'Your payment is not confirmed yet'
/**
 * Here the poll does get an answer, but one without a decision. That is another case than `drop`,
 * where no answer comes at all.
 */
const UNDECIDED = { data: { shopHasCompletedWebviewPurchase0: null } }

/** Comes by a link and signs in on the way. `ask` talks to the backend as the guest, behind the app's back. */
async function openCheckout() {
  const page = await phone.openApp()
  await openTab(page, 'Shop')
  await follow(page, 'shop/checkout')
  await shown(page, 'Log in to continue').click()
  // This request already carries the guest's sign-in. Its address and headers are kept, so that
  // `ask` can speak for the same account.
  const [request] = await Promise.all([
    page.waitForRequest(request => !!request.postData()?.includes('ShopGetAddresses')),
    enterCredentials(page),
  ])
  await shown(page, /Seeweg 4/).waitFor()

  // Runs `fetch` in the test itself, past the page, so routes set on the page do not touch it. An
  // `errors` entry fails the test right at the query.
  const ask = async (query: string, variables?: object) => {
    const answer = await fetch(request.url(), {
      method: 'POST',
      headers: request.headers(),
      body: JSON.stringify({ query, variables }),
    })
    const { data, errors } = await answer.json()
    expect(errors).toBeUndefined()
    return data
  }
  const newOrders = async () => (await ask('{ shopOrders0 { id } }')).shopOrders0.length - ORDERS_AT_FIRST
  return { page, ask, newOrders }
}

async function confirm(page: Page) {
  // `check()` leaves a ticked box as it is, so `confirm` can be called again after a payment that
  // failed.
  await page.getByRole('checkbox').check()
  await button(page, /^CONFIRM & PAY/).click()
  await shown(page, 'Buy now').click()
}

const trackPass = {
  upid: { catalogId: 'tickets', productId: 'track-pass', subsetId: 'standard' },
  attributes: { duration: 'season', category: 'adult' },
  addons: {},
}
const ADD_TO_CART =
  'mutation ($input: [ShopProductConfigurationInput!]!) { shopAddToCart(input: $input) { defaultTotal } }'

const partnerPage = (page: Page) => page.frameLocator('iframe')

/**
 * `hover` waits until the frame stands still and nothing lies over it, which the click inside the
 * frame does not check for the page around it.
 */
async function decide(page: Page, decision: string) {
  // As soon as it takes presses.
  await page.locator('iframe').hover()
  await partnerPage(page).getByRole('button', { name: decision }).click()
}

/** The money has moved, but the app does not hear of it. */
async function payUnnoticed(page: Page, answer: object = { drop: true }) {
  await confirm(page)
  await partnerPage(page).getByText('Pay now').waitFor()
  // The plan has to stand before the decision, since a poll in between would tell the app of the
  // payment. The wait at the end makes sure that the partner has finished before a test goes on.
  await phone.planAnswer(POLL, answer)
  await decide(page, 'Pay now')
  await partnerPage(page).getByText('Your payment went through').waitFor()
}

const waitForPaidOrder = (page: Page) => shown(page, 'Paid').waitFor()

function readBarcode({ data, width, height }: PNG) {
  // A PNG holds four bytes for each pixel, and the first of them serves as the grey value: pixel 2
  // is read from data[8]. That is enough for dark bars on a light ground.
  const gray = Uint8ClampedArray.from({ length: width * height }, (_, pixel) => data[pixel * 4] ?? 0)
  const picture = new BinaryBitmap(new HybridBinarizer(new RGBLuminanceSource(gray, width, height)))
  const hints = new Map<DecodeHintType, unknown>([
    [DecodeHintType.POSSIBLE_FORMATS, [BarcodeFormat.ITF]],
    [DecodeHintType.TRY_HARDER, true],
  ])
  try {
    return new ITFReader().decode(picture, hints).getText()
  } catch {
    return undefined // There is none in the picture.
  }
}

/**
 * `jsQR` gives null when it finds nothing, and `?.data` makes that undefined, so that `scan` takes
 * another screenshot.
 */
const readQrCode = ({ data, width, height }: PNG) => jsQR(new Uint8ClampedArray(data), width, height)?.data

async function scan(page: Page, card: RegExp, read: (screenshot: PNG) => string | undefined) {
  await button(page, card).click()
  let code: string | undefined
  // A scanner looks until it reads something, and a message may lie over the code for a while.
  while (!code) code = read(PNG.sync.read(await page.screenshot()))
  await button(page, 'CLOSE').click()
  // The code's view has to be gone before the next press, or a following `scan` could meet the old
  // one.
  await button(page, 'CLOSE').waitFor({ state: 'detached' })
  return code
}

test('a guest pays once, in spite of a double tap and dropped polls, and holds codes that scan, also offline', async () => {
  const { page, ask, newOrders } = await openCheckout()
  // The pass is added behind the app's back, and the app shows it after the guest has left and
  // come back.
  await ask(ADD_TO_CART, { input: [trackPass] })
  await leaveAndReturn(page)
  await shown(page, /^Cross-country pass/).waitFor()
  const code = page.getByLabel('Promotion code')
  await code.fill('winter')
  await button(page, 'APPLY').click()
  await shown(page, 'WINTER is included in the prices').waitFor()
  // Another one that is being typed stays.
  await code.fill('summer')
  await button(page, 'Remove').click()
  await shown(page, 'WINTER is included in the prices').waitFor({ state: 'detached' })
  expect(await code.inputValue()).toBe('summer')
  await code.fill('winter')
  await code.press('Enter')
  await shown(page, 'WINTER is included in the prices').waitFor()
  await page.getByRole('button', { name: 'CHANGE' }).first().click()
  await page.getByRole('radio', { name: 'TWINT' }).click()
  await button(page, 'SAVE').click()
  // Takes the price as the button shows it, to be found again on the partner's page and on the
  // receipt. Without a match the fallback text makes the wait on the partner's page fail.
  const amount = (await button(page, /^CONFIRM & PAY/).innerText()).match(/CHF \S+/)?.[0] ?? 'no amount'

  // Three polls get lost, so the paid order has to come through a later one.
  await phone.planAnswer(POLL, { drop: true, times: 3 })
  await page.getByRole('checkbox').check()
  await button(page, /^CONFIRM & PAY/).dblclick()
  await shown(page, 'Buy now').dblclick()
  await partnerPage(page).getByText(amount).waitFor()
  await decide(page, 'Pay now')
  await waitForPaidOrder(page)

  // Both buttons were pressed twice, yet one payment may have been started, with the method and
  // the address chosen on the screen.
  expect((await phone.requestsOf(PAYMENT_START)).map(({ variables }) => variables)).toEqual([
    { input: { paymentMethodTypeId: 'twint', addressId: 'home' } },
  ])
  expect(await newOrders()).toBe(1)
  const polls = (await phone.requestsOf(POLL)).length

  // The heading '#20455' would give '20455', the form in which links and queries take the number.
  const orderId = (await shown(page, /^#\d+$/).innerText()).slice(1)
  const { order } = await ask(`{ order: shopOrderDetails0(input: { orderId: "${orderId}" }) {
    products { claim { ticketCodes { code } collectionCodes { code } } }
  } }`)
  const ticket = order.products[2].claim.ticketCodes[0].code
  // The codes on the screen are held against those the backend has for this order: the second
  // product's collection code as a barcode, the third product's ticket as a QR code.
  expect(await scan(page, /^Mr. Lio/, readBarcode)).toBe(order.products[1].claim.collectionCodes[0].code)
  expect(await scan(page, /^Your ticket/, readQrCode)).toBe(ticket)

  await follow(page, 'profile/shop-transactions')
  await shown(page, 'Cancelled').waitFor()
  await shown(page, `#${orderId}`).click()
  await shown(page, 'Paid').waitFor()
  await follow(page, 'profile/shop-transaction/20455')
  await shown(page, '#20455').waitFor()
  await pressBack(page)
  await shown(page, `#${orderId}`).waitFor()
  // Neither an older receipt nor a new start takes the codes off the phone.
  await follow(page, 'profile/shop-transaction/20431')
  await shown(page, '#20431').waitFor()
  // Nor does a backend that fails to tell just them.
  await page.route('**/graphql', async route => {
    if (!route.request().postData()?.includes('GetOrderDetails')) return route.fallback()
    const response = await route.fetch()
    const { data } = await response.json()
    const { products } = data.shopOrderDetails0
    // Builds the answer GraphQL gives when single fields fail: `claim` is null, and an error names
    // its place, for the second product ['shopOrderDetails0', 'products', 1, 'claim']. The rest of
    // the order stays intact.
    const errors = products.map((product: object, index: number) => {
      Object.assign(product, { claim: null })
      return { message: 'No', path: ['shopOrderDetails0', 'products', index, 'claim'] }
    })
    await route.fulfill({ response, json: { data, errors } })
  })
  const answered = page.waitForResponse(
    response => response.request().postData()?.includes('GetOrderDetails') ?? false,
  )
  await follow(page, `profile/shop-transaction/${orderId}`)
  // The answer without codes must have arrived in full before the route is taken away, or the
  // phone might not have been put to the test at all.
  await (await answered).finished()
  await page.unrouteAll({ behavior: 'wait' })

  // From here on the backend is out of reach, so after the reload the receipt, its price and the
  // ticket have to come from the phone.
  await phone.planAnswer('graphql', { drop: true })
  await page.reload()
  await openTab(page, 'Profile')
  await button(page, 'Transactions').click()
  await shown(page, `#${orderId}`).click()
  expect(await scan(page, /^Your ticket/, readQrCode)).toBe(ticket)
  await shown(page, amount).waitFor()
  // The number is the one from right after the purchase: once the order is known, neither the
  // reload nor the receipts may start the polling again.
  expect(await phone.requestsOf(POLL)).toHaveLength(polls)
})

test('a declined payment orders nothing, says so, and can be followed by one that goes through', async () => {
  const { page, newOrders } = await openCheckout()
  await confirm(page)
  await decide(page, 'Try a card that is declined')
  await shown(page, NOT_PAID).waitFor()
  expect(await newOrders()).toBe(0)

  // The same buttons are pressed again, and a press too soon after the last would pass for a
  // double tap.
  await outwaitDoubleTap(page)
  await confirm(page)
  await decide(page, 'Pay now')
  await waitForPaidOrder(page)
  expect(await newOrders()).toBe(1)

  // The partner's pages are no longer on the way.
  await pressBack(page)
  await shown(page, 'Paid').waitFor({ state: 'detached' })
  // One step back from the receipt must reach the screen with the transactions.
  await button(page, 'Transactions').waitFor()
})

test('who pays one cart on two phones reads on neither that there is no order', async () => {
  // Each `await` in the array ends before the next begins, so the checkouts open one after the
  // other. Both belong to the same guest and thus to one cart.
  const [{ page, newOrders }, { page: other }] = [await openCheckout(), await openCheckout()]
  await confirm(other)
  await partnerPage(other).getByText('Pay now').waitFor()
  // The shop keeps one page open for a cart.
  await Promise.all([shown(other, NOT_PAID).waitFor(), confirm(page)])
  await decide(page, 'Pay now')
  await waitForPaidOrder(page)

  await outwaitDoubleTap(other)
  await button(other, /^CONFIRM & PAY/).click()
  await shown(other, 'Buy now').click()
  // The other phone still offers the old checkout. Its press must end at the empty cart, because
  // the first phone's order has used the cart up.
  await shown(other, /^Your shopping cart is currently empty/).waitFor()
  expect(await newOrders()).toBe(1)
})

test.each([
  ['has not decided', UNDECIDED],
  ['cannot be reached', { drop: true }],
])('who pays and closes the page while the backend %s pays once, and gets the order', async (_, answer) => {
  const { page, newOrders } = await openCheckout()
  await payUnnoticed(page, answer)
  await button(page, 'Close').click()
  await shown(page, NOT_CONFIRMED).waitFor()
  // `count()` does not wait, so it comes after the message that shows the new state of the screen.
  expect(await button(page, /^CONFIRM & PAY/).count()).toBe(0)

  // Neither a link nor a restart opens a way to pay again.
  await follow(page, 'live')
  await page.reload()
  await follow(page, 'shop/checkout')
  await shown(page, NOT_CONFIRMED).waitFor()
  expect(await button(page, /^CONFIRM & PAY/).count()).toBe(0)

  // An empty plan replaces the earlier one, and the polls get the backend's own answer again.
  await phone.planAnswer(POLL, {})
  await waitForPaidOrder(page)
  expect(await phone.requestsOf(PAYMENT_START)).toHaveLength(1)
  expect(await newOrders()).toBe(1)
})

test('the late answer to "I did not pay" is about the denied payment, not about the one that runs since', async () => {
  const { page, newOrders } = await openCheckout()
  await confirm(page)
  await partnerPage(page).getByText('Pay now').waitFor()
  await button(page, 'Close').click()
  await button(page, 'I did not pay').waitFor()
  // The app asks by itself as well, and more often while the payment's page is open.
  const polls = await holdBack(page, POLL, 2)
  await button(page, 'I did not pay').click()
  await polls.sent
  await button(page, 'Back').click()
  await follow(page, 'shop/checkout')
  // Two polls are held back, so this press is decided by a further one. The address appears again,
  // which means that the first payment counts as denied.
  await button(page, 'I did not pay').click()
  await shown(page, /Seeweg 4/).waitFor()
  await payUnnoticed(page, UNDECIDED)
  // These answers belong to the first payment but arrive during the second, which has already gone
  // through. Taken for the second, they would bring back the button to pay.
  await polls.answer()

  await button(page, 'Close').click()
  await shown(page, NOT_CONFIRMED).waitFor()
  expect(await button(page, /^CONFIRM & PAY/).count()).toBe(0)
  await phone.planAnswer(POLL, {})
  await waitForPaidOrder(page)
  expect(await newOrders()).toBe(1)
})

test('a restart at the payment page says what is known: nothing yet, or that the order is there', async () => {
  const { page, newOrders } = await openCheckout()
  await confirm(page)
  await partnerPage(page).getByText('Pay now').waitFor()
  // The message may have gone before the last picture has come.
  await page.reload({ waitUntil: 'commit' })
  await shown(page, /^Your payment is not confirmed yet. We keep checking/).waitFor()

  await follow(page, 'shop/checkout')
  await button(page, 'I did not pay').click()
  await shown(page, /Seeweg 4/).waitFor()
  await payUnnoticed(page)
  const app = page.url()
  // Leaving for a blank page ends the app before the plan changes, so it can hear of the order
  // only after its new start.
  await page.goto('about:blank')
  await phone.planAnswer(POLL, {})
  await page.goto(app)
  await waitForPaidOrder(page)
  expect(await newOrders()).toBe(1)

  // Nothing is left to pay for.
  await follow(page, 'shop/checkout')
  await shown(page, /^Your shopping cart is currently empty/).waitFor()
})

test('an order that comes while the guest activates a card elsewhere takes nothing from them', async () => {
  const { page } = await openCheckout()
  await payUnnoticed(page, UNDECIDED)
  await button(page, 'Close').click()
  await follow(page, 'profile/membership/activate/gaeste-der-lorvent')
  await page.getByLabel('Activation code').fill('TLV-7777')
  await button(page, 'Number of nights: more').click()
  await button(page, 'Activate').click()
  await shown(page, /TLV-7777 is now activated/).waitFor()
  // The request for the order's details shows that the app has learned of the payment while the
  // guest is still on the activation screen. That screen must stay until they close it.
  await Promise.all([
    page.waitForRequest(request => !!request.postData()?.includes('GetOrderDetails')),
    phone.planAnswer(POLL, {}),
  ])
  await button(page, 'Close').click()
  await waitForPaidOrder(page)
  await openTab(page, 'Shop')
  await shown(page, 'Tickets and passes').waitFor()
})

test('a cart that another phone has changed is shown again before anything is paid', async () => {
  const { page, ask } = await openCheckout()
  await page.getByRole('checkbox').check()
  await button(page, /^CONFIRM & PAY/).click()
  // The cart changes between the two presses, after the guest has seen the old price. 'Buy now'
  // must then show the new total and start no payment.
  const { shopAddToCart: cart } = await ask(ADD_TO_CART, { input: [trackPass] })
  await phone.planAnswer('GetGeneralTermsAndConditionsForCart', { status: 500, times: 1 })
  await shown(page, 'Buy now').click()
  // Two decimals are needed to match the screen: a total of 89.5 is looked for as 'CHF 89.50'.
  const amount = `CHF ${cart.defaultTotal.toFixed(2)}`
  await shown(page, 'Your cart has changed').waitFor()
  await page.getByText(`It now costs ${amount}.`).waitFor()
  expect(await phone.requestsOf(PAYMENT_START)).toEqual([])

  await shown(page, 'OK').click()
  await shown(page, 'Try again').click()
  await shown(page, /^Cross-country pass/).waitFor()
  await outwaitDoubleTap(page)
  await confirm(page)
  await partnerPage(page).getByText(amount).waitFor()
  expect(await phone.requestsOf(PAYMENT_START)).toHaveLength(1)
})

test('a code that is only typed lowers what the payment page asks for, and one that does not count is told before', async () => {
  const { page, ask } = await openCheckout()
  const code = page.getByLabel('Promotion code')
  const pay = button(page, /^CONFIRM & PAY/)
  // Reads 'CHF 89.50' as 89.5. Text without such a price gives NaN, which fails the comparison
  // further down.
  const priceIn = async (text: Locator) => Number((await text.innerText()).match(/CHF (\d+\.\d\d)/)?.[1])
  await page.getByRole('checkbox').check()
  await code.fill('summr')
  await pay.click()
  await shown(page, 'Pay without this code?').waitFor()
  await shown(page, 'Cancel').click()

  await code.fill('summer')
  const check = await holdBack(page, 'ShopApplyPromoCode')
  await outwaitDoubleTap(page)
  await pay.click()
  await check.sent
  // The pass is added while the answer to the code is held back, so the guest has to be told of
  // the changed cart before paying.
  await ask(ADD_TO_CART, { input: [trackPass] })
  await check.answer()
  await shown(page, 'Your cart has changed').waitFor()
  await shown(page, 'OK').click()
  await shown(page, /^Cross-country pass/).waitFor()

  await code.fill('winter')
  const before = await priceIn(pay)
  // With the cart failing and the answer to the code lost, the app has no way to find out whether
  // WINTER counts, and must say so.
  await phone.planAnswer('GetShopCart', { status: 503 })
  const unknownCheck = await holdBack(page, 'ShopApplyPromoCode')
  await outwaitDoubleTap(page)
  await Promise.all([unknownCheck.loseAnswer(), pay.click()])
  await shown(page, /^We could not check whether WINTER counts/).waitFor()
  await phone.planAnswer('GetShopCart', {})
  // The answer is lost once more, but the cart can be loaded now. The app can learn from it that
  // the code counts, and name the lower price.
  const lostCheck = await holdBack(page, 'ShopApplyPromoCode')
  await outwaitDoubleTap(page)
  await Promise.all([lostCheck.loseAnswer(), pay.click()])
  const price = await priceIn(page.getByText(/^With WINTER you pay/))
  expect(price).toBeLessThan(before)
  await shown(page, 'Buy now').click()
  await partnerPage(page)
    .getByText(`CHF ${price.toFixed(2)}`)
    .waitFor()
})

test('a new address outlives a failed load and a lost answer, and is picked and paid with', async () => {
  const { page, ask } = await openCheckout()
  await button(page, 'CHANGE').click()
  await button(page, 'Add new address').click()
  // Waits until the pressed button is gone, so that the next step does not meet an editor that is
  // still closing.
  const closeWith = async (name: string) => {
    await button(page, name).click()
    await button(page, name).waitFor({ state: 'detached' })
  }
  for (const [row, answer] of [
    [/^First name/, 'Maria Magdalena'],
    [/^Last name/, 'Caduff'],
    [/^Street/, 'Chesa Alva\nVia Maistra 1'],
    [/^Postal code/, '9490'],
    [/^City/, 'Vaduz'],
    [/^Phone/, '+4232301234'],
  ] as const) {
    await button(page, row).click()
    // Until the editor stands, the last field is that of the promotion code.
    await button(page, 'OK').waitFor()
    await page.getByRole('textbox').last().fill(answer)
    await closeWith('OK')
  }
  await button(page, /^Title/).click()
  await closeWith('Mrs.')
  // The country is still to be chosen at this point, and without it the address must not be saved.
  expect(await button(page, 'SAVE').isDisabled()).toBe(true)
  await button(page, /^Country/).click()
  await closeWith('Liechtenstein')
  await ask(ADD_TO_CART, { input: [trackPass] })
  await phone.planAnswer('GetGeneralTermsAndConditionsForCart', { status: 500, times: 1 })
  // The cart has changed and the terms fail once when the app comes back. The half-filled address
  // has to survive that.
  await leaveAndReturn(page)
  await shown(page, 'The terms could not be loaded.').waitFor()
  const saving = await holdBack(page, 'ShopCreateAddress')
  await Promise.all([saving.loseAnswer(), closeWith('SAVE')])

  // One address was there and one is new. The app never got the answer to its save, yet the new
  // address must be listed, and listed once.
  expect(await page.getByRole('radio').count()).toBe(2)
  await page.getByRole('radio').last().click()
  await closeWith('Close')
  await button(page, 'Try again').click()
  // `\s` also matches a line break, so the two lines typed as the street are found one below the
  // other.
  await shown(page, /Maria Magdalena Caduff\sChesa Alva\sVia Maistra 1\s9490, Vaduz, Liechtenstein/).waitFor()

  // The dialog stays when a link leads elsewhere, where no payment should start.
  await page.getByRole('checkbox').check()
  await button(page, /^CONFIRM & PAY/).click()
  await follow(page, 'live')
  await page.getByRole('tab', { name: 'Live', selected: true }).waitFor()
  await shown(page, 'Buy now').click()
  await page.getByRole('tab', { name: 'Shop', selected: true }).waitFor()
  expect(await phone.requestsOf(PAYMENT_START)).toEqual([])
  await confirm(page)
  await partnerPage(page).getByText('Pay now').waitFor()
  // The first payment start must name the new address and not the one that was chosen at the
  // beginning.
  expect((await phone.requestsOf(PAYMENT_START))[0]?.variables).not.toMatchObject({
    input: { addressId: 'home' },
  })
})
