/*
 * Buys from the shop in a browser, from the choice of a product to the price in the cart, and
 * tries what happens when prices, cart or answers fail. The helpers build on each other: openShop
 * signs in, openProduct and choose make the choices, addItem assigns a guest, and addToCart
 * compares the prices. The table of purchases runs through the same steps with one configure
 * function per product. All of it depends on the season, so the clock is set before the first
 * test.
 */
import moment from 'moment-timezone'
import type { Page } from 'playwright-core'
import { localNow } from '../local-services/localTime'
import {
  createPhone,
  enterCredentials,
  holdBack,
  openTab,
  outwaitDoubleTap,
  playOnDevice,
  pressBack,
  shown,
  signIn,
} from './phone'

const phone = createPhone()

/** Sledges and passes are for days with snow and lifts, so in other months all clocks are in January. */
beforeAll(() => {
  // Months count from 0, so these are December to March, when the real date will do.
  if ([11, 0, 1, 2].includes(localNow().month())) return
  // From July 2030, for example, this leads to 11 January 2031. The difference is added to the
  // running time, so the clock still moves on.
  const ahead = localNow().add(1, 'year').month('January').date(11).valueOf() - Date.now()
  // openApp reads moment.now() as well and sets the clock of the page by it.
  jest.spyOn(moment, 'now').mockImplementation(() => Date.now() + ahead)
})

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last()
/** The days that an open calendar offers. */
const days = (page: Page) => page.getByRole('button', { name: /^\d\d\.\d\d\.\d{4}$/, disabled: false })

async function openShop() {
  const page = await phone.openApp()
  await openTab(page, 'Shop')
  await signIn(page, 'shop')
  return page
}

async function openProduct(page: Page, category: string, product: string) {
  await shown(page, category).click()
  await shown(page, product).click()
}

async function saveChoice(page: Page) {
  await button(page, 'SAVE').click()
  // Once CANCEL has gone, so has the sheet, and the next press cannot land on it.
  await button(page, 'CANCEL').waitFor({ state: 'detached' })
}

async function choose(page: Page, row: string, option: string | RegExp) {
  await shown(page, row).click()
  await page.getByRole('radio', { name: option }).click()
  await saveChoice(page)
}

/**
 * The first press raises the number, which gives the option an item. The second opens that item to
 * say who it is for.
 */
async function addItem(page: Page, option: string, guest: RegExp) {
  await button(page, `${option}: one more`).click()
  await button(page, option).click()
  await choose(page, 'New guest', guest)
}

/** The price on the button is what the cart's new items cost together. */
async function addToCart(page: Page, price: string) {
  await button(page, `ADD TO CART CHF ${price}`).click()
  await button(page, /^CHECKOUT CHF/).waitFor()
  await shown(page, `CHF ${price}`).waitFor()
}

test('a guest who starts signed out buys a day pass, with a scanned keycard and a second try', async () => {
  const page = await phone.openApp()
  await openTab(page, 'Shop')
  await openProduct(page, 'Mountain railways', 'Day pass')
  await shown(page, 'Tap here').click()
  await enterCredentials(page)

  await shown(page, 'Select Day').click()
  await button(page, 'CANCEL').click()
  await button(page, 'CANCEL').waitFor({ state: 'detached' })
  await shown(page, 'Select Day').click()
  await saveChoice(page)

  await button(page, 'Child: one more').click()
  await button(page, 'Child').click()
  await button(page, 'SAVE').click()
  // Saving the empty form complains about exactly three fields: both names and the date of birth,
  // which are filled in next.
  expect(await page.getByText('Please fill in this field').count()).toBe(3)
  await page.getByLabel('First name').fill('Ada')
  await page.getByLabel('Last name').fill('Brun')
  const dateOfBirth = page.getByLabel('Date of birth')
  await dateOfBirth.pressSequentially('1.3.1990')
  for (const key of [...Array(5).fill('ArrowLeft'), 'Backspace', '2']) await page.keyboard.press(key)
  // The field completes 1.3.1990 to 01.03.1990. Five steps left from the end put the cursor right
  // after the month, where Backspace takes the 3 and the 2 replaces it.
  expect(await dateOfBirth.inputValue()).toBe('01.02.1990')
  await shown(page, 'I have one').click()
  await page.getByLabel('Keycard number').fill('12')
  await button(page, 'SAVE').click()
  await shown(page, 'This is not the number of a keycard').waitFor()
  // The app turned the number down itself, without asking the backend.
  expect(await phone.requestsOf('AddToParty')).toEqual([])

  await playOnDevice(page, 'setPermission', 'camera', 'granted')
  await button(page, 'Scan QR code').click()
  await page.locator('video').waitFor()
  await playOnDevice(page, 'showCode', 'card/#7K4T2M9Q-3XA-5BC#')
  await button(page, 'SAVE').click()
  // Of the scanned text, only the part between the two # signs is the number.
  await shown(page, 'Keycard: 7K4T2M9Q-3XA-5BC').waitFor()

  // Somebody born in 1990 is no child, which comes out only when the pass goes into the cart.
  await button(page, 'ADD TO CART CHF 41.00').click()
  await shown(page, 'The age of Ada does not fit').waitFor()
  await button(page, 'Edit guest').click()
  // For 2031 this types 01022021, the first of February 2021, which makes Ada nine or ten years
  // old.
  await dateOfBirth.fill(`0102${localNow().year() - 10}`)
  await button(page, 'SAVE').click()
  await shown(page, 'The age of Ada does not fit').waitFor({ state: 'hidden' })
  await page.getByRole('checkbox', { name: /Rescue insurance/ }).click()
  // The insurance adds 5.00 to the 41.00 of the pass.
  await addToCart(page, '46.00')

  // As the phone's own button does; the product lies no longer below.
  await pressBack(page)
  await shown(page, 'Tickets and passes').waitFor()
})

test('a pass for one day only is saved with one tap on the calendar', async () => {
  const page = await openShop()
  await openProduct(page, 'Mountain railways', 'Mountain pass')
  await choose(page, 'Select Area', 'Plaun Curtins')
  await shown(page, 'Select Day').click()
  await days(page).first().click()
  await saveChoice(page)
  await addItem(page, 'Adult', /Mira/)
  await addToCart(page, '38.00')
})

test('a day or a guest that was picked and cancelled is not marked', async () => {
  const page = await openShop()
  const cancel = async () => {
    await button(page, 'CANCEL').click()
    await button(page, 'CANCEL').waitFor({ state: 'detached' })
    // The test presses the same rows again right afterwards, and a press within a second would be
    // dropped.
    await outwaitDoubleTap(page)
  }
  await openProduct(page, 'Mountain railways', 'Day pass')
  await shown(page, 'Select Day').click()
  await saveChoice(page)
  const day = shown(page, /^\d\d\.\d\d\.\d{4}$/)
  const saved = await day.innerText()
  await outwaitDoubleTap(page)
  await day.click()
  await days(page).nth(1).click()
  // Shows that the other day was really picked, since cancelling would otherwise have nothing to
  // undo.
  await page.locator(`[aria-label="${saved}"][aria-selected=false]`).waitFor()
  await cancel()
  await day.click()
  // Opened again, the calendar has to start from the saved day and not from the one last tapped.
  await page.locator(`[aria-label="${saved}"][aria-selected=true]`).waitFor()
  await cancel()

  await button(page, 'Adult: one more').click()
  await button(page, 'Adult').click()
  await shown(page, 'New guest').click()
  await page.getByRole('radio', { name: /Mira/ }).click()
  await cancel()
  await shown(page, 'New guest').click()
  // No guest was ever saved here, so the mark must be back on the entry for a new one.
  await page.getByRole('radio', { name: 'New guest', checked: true }).waitFor()
})

test('a tour needs its time', async () => {
  const page = await openShop()
  await openProduct(page, 'Mountain railways', 'Sunrise on Corn Furà')
  await shown(page, 'Select').click()
  // The day alone is not enough, and SAVE waits for a time.
  expect(await button(page, 'SAVE').isDisabled()).toBe(true)
  await button(page, /^0\d:\d\d$/).click()
  await saveChoice(page)
  await shown(page, /^\d\d\.\d\d\.\d{4} at 0\d:\d\d$/).waitFor()
  await addItem(page, 'Child', /Lio/)
  await addToCart(page, '24.00')
})

const chooseFirstDay = async (page: Page) => {
  // The calendar opens with a day already chosen, so it can be saved at once.
  await shown(page, 'Select Day').click()
  await saveChoice(page)
}
/**
 * Returns a function of the page, so that the table below can take it as a configure step.
 */
const one = (option: string) => (page: Page) => button(page, `${option}: one more`).click()
const oneAdultForADay = async (page: Page) => {
  await chooseFirstDay(page)
  await one('Adult')(page)
}

async function configureRental(page: Page) {
  await chooseFirstDay(page)
  await addItem(page, 'Adult', /Mira/)
  // Meant to fail: height and level are still missing. The caller presses the button again once
  // they are filled in.
  await button(page, 'ADD TO CART CHF 52.00').click()
  await shown(page, 'Some details are missing').waitFor()
  await page.getByLabel('Height in cm').fill('168')
  await choose(page, 'Level', 'Relaxed')
  await page.getByRole('radio', { name: 'Yes, please' }).click()
}

type Purchase = [category: string, product: string, price: string, configure: (page: Page) => Promise<void>]

/**
 * Each key names a test, and the purchases under it share one page and one cart.
 */
const purchases: Record<string, Purchase[]> = {
  'passes and days with a guest': [
    [
      'Cross-country tracks',
      'Cross-country pass',
      '42.00',
      async page => {
        await choose(page, 'Select Duration', 'One week')
        await oneAdultForADay(page)
      },
    ],
    ['Skis and bikes', 'Skis or bike for a day', '52.00', configureRental],
    [
      'With a guide',
      'Across the glacier',
      '130.00',
      async page => {
        await chooseFirstDay(page)
        await addItem(page, 'From 12 years', /Mira/)
      },
    ],
  ],
  outings: [
    ['Sledging', 'Sledge for a day', '24.00', oneAdultForADay],
    ['Ski school', 'A morning with a teacher', '90.00', oneAdultForADay],
    ['Baths', 'A day in the baths', '36.00', oneAdultForADay],
    ['Tastings', 'At the cheese dairy', '28.00', oneAdultForADay],
    ['Museums', 'Museum pass', '18.00', oneAdultForADay],
  ],
  gifts: [
    [
      'All Gifts',
      'Valley hat',
      '59.00',
      async page => {
        await choose(page, 'Select Colour', 'Lake')
        await one('Large')(page)
      },
    ],
    ['All Gifts', 'Hut blanket', '180.00', one('Quantity')],
    ['All Gifts', 'Alp cheese', '24.00', one('Quantity')],
    ['All Gifts', 'Alpine rose honey', '19.00', one('Quantity')],
    ['All Gifts', 'Nut cake', '27.00', one('Quantity')],
    ['All Gifts', 'Walking map', '22.00', one('Quantity')],
    ['All Gifts', 'Wall calendar', '34.00', one('Quantity')],
    ['All Gifts', 'Gift card', '100.00', one('CHF 100')],
  ],
}

test.each(Object.entries(purchases))(
  '%s cost in the cart what they showed',
  async (_, list) => {
    const page = await openShop()
    for (const [category, product, price, configure] of list) {
      await openProduct(page, category, product)
      await configure(page)
      await addToCart(page, price)
      await button(page, 'Back').click()
      // The next product may be opened only when the cart has left the screen, or its buttons
      // could still be found.
      await button(page, /^CHECKOUT/).waitFor({ state: 'detached' })
    }
  },
  240_000,
)

test('a cart that cannot be loaded does not pass for an empty one', async () => {
  // Planned before the app opens, so that no earlier answer can fill the cart.
  await phone.planAnswer('GetShopCart', { status: 500 })
  const page = await openShop()
  await button(page, 'Shopping Cart').click()
  await shown(page, 'Your cart could not be loaded.').waitFor()
  await phone.planAnswer('GetShopCart', {})
  await button(page, 'Try again').click()
  // The services start with these two passes in the cart. Only when both are removed may it call
  // itself empty.
  for (const name of ['Adult', 'Child']) {
    await button(page, `Remove Mountain pass, Whole valley, ${name}`).click()
    await shown(page, 'Confirm').click()
  }
  await shown(page, /currently empty/).waitFor()
  await button(page, 'Back').click()

  // The shop has the card, but the app can hear of it neither now nor when it looks.
  await openProduct(page, 'Mountain railways', 'Lift card')
  await choose(page, 'Select Rides', '10 rides')
  await phone.planAnswer('GetShopCart', { status: 500 })
  const adding = await holdBack(page, 'ShopAddToCart')
  // loseAnswer first waits for the request, which the click sends, so the two must run together.
  // Awaited before the click, it would never end.
  await Promise.all([adding.loseAnswer(), button(page, /^ADD TO CART/).click()])
  await shown(page, /whether that went into your cart/).waitFor()
  await button(page, /^Shopping Cart/).click()
  await shown(page, 'Your cart could not be loaded.').waitFor()
  await phone.planAnswer('GetShopCart', {})
  await button(page, 'Try again').click()
  // 65.00 is the price of one card, so the lost answer has led neither to a missing nor to a
  // second one.
  await button(page, 'CHECKOUT CHF 65.00').waitFor()
})

test('a guest who goes elsewhere while the cart is checked is not called back', async () => {
  const page = await openShop()
  await button(page, /^Shopping Cart/).click()
  // The price shows that the cart has loaded, so what holdBack catches next is the check and not
  // that first load.
  await button(page, /^CHECKOUT CHF/).waitFor()
  const check = await holdBack(page, 'GetShopCart')
  await button(page, /^CHECKOUT CHF/).click()
  await check.sent
  await openTab(page, 'Live')
  // Returns only when the answer has arrived in full, which is the moment when the app might still
  // jump to the checkout.
  await check.answer()
  await button(page, /^Webcams$/).click()
  await shown(page, 'All webcams').waitFor()
  await page.getByRole('tab', { name: 'Live', selected: true }).waitFor()
})

test('the filter bar follows the list, which keeps its place behind a product', async () => {
  const page = await openShop()
  await shown(page, 'All Gifts').click()
  await button(page, 'Gift cards').click()
  // A locator looks anew each time it is used, so the same one serves after the way back.
  const marked = page.locator('[aria-selected=true]', { hasText: 'Gift cards' }).first()
  await marked.waitFor()
  await shown(page, 'Gift card').click()
  // Three quick taps must all count: 3 × 50 makes the 150.00 on the button.
  for (const _tap of [1, 2, 3]) await button(page, 'CHF 50: one more').click()
  await button(page, 'ADD TO CART CHF 150.00').waitFor()
  await button(page, 'Back').click()
  await marked.waitFor()
})

test('without prices the app keeps calm, and the cart still takes the product', async () => {
  const page = await openShop()
  await phone.planAnswer('GetShopProductOffer3', { times: 1000, status: 500 })
  await openProduct(page, 'Mountain railways', 'Lift card')
  await choose(page, 'Select Rides', '10 rides')
  // The name is matched exactly, so the button must carry no price here.
  await button(page, 'ADD TO CART').click()
  await shown(page, 'CHF 65.00').waitFor()
  // A failing price may be asked for again, but not without end.
  expect((await phone.requestsOf('GetShopProductOffer3')).length).toBeLessThan(12)
})

test('the landing offers a retry, and only the app itself has pages signed', async () => {
  await phone.planAnswer('GetShopContents', { times: 1, status: 500 })
  const page = await phone.openApp()
  await openTab(page, 'Shop')
  await button(page, 'Try again').click()
  await shown(page, 'All Answers').click()
  await button(page, 'Back').click()
  // All Answers is pressed a second time, and too soon after the first it would not react.
  await outwaitDoubleTap(page)
  await shown(page, 'All Answers').click()
  await enterCredentials(page)
  await page.locator('iframe[src*="signature="]').waitFor()

  await playOnDevice(page, 'openLink', 'talverobeta://shop/webshop?url=https://elsewhere.example')
  await shown(page, 'Sorry, something went wrong trying to open this webpage.').waitFor()
  // The single request belongs to the page opened before. For the other address, no signature was
  // asked for.
  expect(await phone.requestsOf('getShopSignUrl0')).toHaveLength(1)
})
