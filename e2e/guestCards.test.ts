/*
 * Plays the life of guest cards from both sides of the counter: activation, redemption, refusals,
 * lost answers, expiry and applications. Most tests sign in on one shared phone, plan or hold back
 * a single backend operation, and then check what the person at the screen is told. Codes differ
 * from test to test where a card is claimed, because a claimed code stays claimed in the backend.
 * Held requests are set up before the press that sends them and released afterwards, which fixes
 * the order of events without relying on speed.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Browser, Page } from 'playwright-core'
import { localNow } from '../local-services/localTime'
import { openBrowser } from './openBrowser'
import {
  button,
  createPhone,
  enterCredentials,
  follow,
  holdBack,
  leaveAndReturn,
  outwaitDoubleTap,
  playOnDevice,
  press,
  shown,
} from './phone'

const phone = createPhone()

/**
 * The first match can only be gone for good once no modal is left, so this also covers several on
 * top of each other.
 */
const modalsGone = (page: Page) => page.locator('[aria-modal]').first().waitFor({ state: 'detached' })

const STAFF = 'staff@talvero.example'

/**
 * Without an email the choice of account is left to `enterCredentials`. The page is handed back so
 * that opening and signing in fit into one expression.
 */
async function signedIn(page: Page, email?: string) {
  await page.getByRole('tab', { name: 'Profile' }).click()
  await enterCredentials(page, email)
  await shown(page, 'Guest cards').waitFor()
  return page
}

/**
 * Adds a night on each call. A retry on a form that kept its entries would therefore ask for a
 * longer stay, which is why some tests press "Activate" directly.
 */
async function activate(page: Page, code: string) {
  await page.getByLabel('Activation code').fill(code)
  await press(page, 'Number of nights: more')
  await press(page, 'Activate')
}

describe('at the counter', () => {
  let folder: string
  let staffBrowser: Browser | undefined
  beforeAll(() => {
    folder = mkdtempSync(join(tmpdir(), 'camera-'))
  })
  afterAll(async () => {
    // The browser is undefined if the test failed before staff came in. The picture's folder is
    // removed either way.
    await staffBrowser?.close()
    rmSync(folder, { recursive: true })
  })

  // Counts how often a scanned code has reached the backend, which tells a second scan apart from
  // a screen that still shows the first.
  const previews = async () =>
    (await phone.receivedRequests()).filter(
      ({ operation }) => operation === 'AdminMembershipClaimOfferPreview',
    ).length

  /** A second phone, whose camera looks at the screen of the first. */
  async function staffFacing(guest: Page) {
    // Chromium's fake camera reads its format from the ending, and a single JPEG serves as a
    // stream with one frame. The screenshot names its type itself because Playwright does not know
    // this ending.
    const picture = join(folder, 'screen.mjpeg')
    // Once the sheet with the code has come to rest.
    await guest.getByRole('img', { name: 'QR code' }).hover()
    await guest.screenshot({ path: picture, type: 'jpeg', clip: { x: 0, y: 60, width: 390, height: 480 } })
    // The camera's file is fixed by a launch flag. The picture must exist first, and a browser
    // already running could not take it.
    staffBrowser = await openBrowser([
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${picture}`,
    ])
    const page = await staffBrowser.newPage({
      viewport: { width: 390, height: 844 },
      locale: 'en-GB',
      reducedMotion: 'reduce',
      permissions: ['camera'],
    })
    // Runs before the app's own scripts, so the app finds the onboarding already done when it
    // starts.
    await page.addInitScript(() =>
      localStorage.setItem('OnboardingStore', '{"values":{"appOnboarded":true}}'),
    )
    await page.goto(guest.url())
    return signedIn(page, STAFF)
  }

  test('a card is activated, its offer is scanned and redeemed, and only once', async () => {
    // The one account that holds no card yet.
    const guest = await signedIn(await phone.openApp(), STAFF)
    await follow(guest, 'explore/membership/offer/cable-car')
    await press(guest, 'Activate your membership')
    await press(guest, 'Talvero guest card')
    await activate(guest, 'TLV-7777')
    await shown(guest, 'The activation code TLV-7777 is now activated.').waitFor()
    await press(guest, 'Close')

    // The landing and the offer, both still open, know of the new card.
    await press(guest, 'Talvero guest card')
    await shown(guest, 'Your guest card is active').waitFor()
    await follow(guest, 'profile/membership/offers-redeemed')
    await shown(guest, 'The offers that you redeem will be listed here.').waitFor()
    await guest.getByRole('tab').first().click()
    await press(guest, 'Redeem now')

    const staff = await staffFacing(guest)
    await press(staff, 'Admin Area')
    await press(staff, 'Redeem an offer')
    await shown(staff, 'Talvero Mountain Railways').waitFor()
    // Staff see the preview now, but it redeems nothing, so the guest's code must still be on
    // show.
    expect(await guest.getByRole('img', { name: 'QR code' }).count()).toBe(1)
    await press(staff, 'Redeem Offer')
    // The guest has pressed nothing since the code appeared and still has to learn of the
    // redemption.
    for (const page of [staff, guest]) {
      await shown(page, 'The offer One ride up Corn Furà has been successfully redeemed').waitFor()
    }
    await press(guest, 'Close')
    await button(guest, 'No longer available').waitFor()
    await guest.getByRole('tab', { name: 'Profile' }).click()
    await shown(guest, 'One ride up Corn Furà').waitFor()

    await press(staff, 'Redeem Another Offer')
    // The scanner opens by itself and reads the code at once.
    while ((await previews()) < 2) await staff.waitForTimeout(100)
    await shown(staff, /^This is the same card as before/).waitFor()
    await press(staff, 'Redeem Offer')
    await shown(staff, /^Offer already claimed on/).waitFor()
    await press(staff, 'Close')
    await shown(staff, 'My permissions').waitFor()
    // The code stayed before the camera while the warning and the refusal were shown, and must not
    // have been sent a third time.
    expect(await previews()).toBe(2)
  }, 180_000)
})

test('staff activate cards for others: the form waits for the answer, a failure keeps it, a success empties it', async () => {
  const page = await signedIn(await phone.openApp(), STAFF)
  await press(page, 'Admin Area')
  await press(page, 'Offline activation')
  // A locator looks its element up at each use, so this one also serves the form when it is opened
  // again.
  const code = page.getByLabel('Activation code')
  // Of a guest who has gone again, nothing stays: neither the persons nor the code.
  await code.fill('TLV-3999')
  await press(page, 'Back')
  await code.waitFor({ state: 'detached' })
  await outwaitDoubleTap(page)
  await press(page, 'Offline activation')
  expect(await code.inputValue()).toBe('')

  // One press goes from one adult to two. The success message further down names 2 adults, so the
  // failure in between must not have reset it.
  await press(page, 'Adults: more')
  // The answer carries no error, only null in place of a result, and the app has to treat that as
  // a failure too.
  await phone.planAnswer('MembershipClaimCodeOffline', {
    times: 1,
    data: { adminMembershipClaimCodeOffline: null },
  })
  await activate(page, 'TLV-4000')
  await shown(page, /^Something went wrong. Please try again with the same code/).waitFor()
  await shown(page, 'There was a problem activating the code: TLV-4000').waitFor()

  await press(page, 'Close')
  await playOnDevice(page, 'setPermission', 'camera', 'granted')
  await press(page, 'Scan QR code')
  await page.locator('video').waitFor()
  // The camera gives a whole link, of which only the value of `code` may end up in the field, as
  // checked below.
  await playOnDevice(page, 'showCode', 'https://talvero.example/card?code=TLV-4001')
  await modalsGone(page)

  // The next guest is there already, and staff type on.
  const activation = await holdBack(page, 'MembershipClaimCodeOffline')
  await code.focus()
  // Measured before the press and clicked by position later, because a locator's click would wait
  // for a disabled button to become usable again.
  const places = await Promise.all([button(page, 'Adults: more').boundingBox(), code.boundingBox()])
  await press(page, 'Activate')
  await activation.sent
  await page.keyboard.type('TLV-4002')
  for (const place of places) {
    if (place) await page.mouse.click(place.x + place.width / 2, place.y + place.height / 2)
  }
  // Typed a second time, now after clicks on the field and the counter. While the answer is out,
  // neither attempt may change the code that was sent.
  await page.keyboard.type('TLV-4002')
  expect(await code.inputValue()).toBe('TLV-4001')
  await activation.answer()
  await shown(page, /TLV-4001 is now activated as an offline guest card/).waitFor()
  await shown(page, '2 adults').waitFor()

  await press(page, 'Activate another guest card')
  expect(await code.inputValue()).toBe('')
  await code.fill('TLV-4002')
  // The code alone is not enough, because the persons were emptied together with the last code.
  expect(await page.getByRole('button', { name: 'Activate', exact: true }).isDisabled()).toBe(true)
})

test('staff who try again after a lost answer read what has become of the card and of its offer', async () => {
  const page = await signedIn(await phone.openApp(), STAFF)
  await press(page, 'Admin Area')
  await press(page, 'Offline activation')
  const activation = await holdBack(page, 'MembershipClaimCodeOffline')
  // Lower case and a space at the end stand for careless typing. The second try writes TLV-4100
  // and must be recognised as the same card.
  await activate(page, 'tlv-4100 ')
  // The backend has done its work and only the answer is lost, so the next try meets a card that
  // is already activated.
  await activation.loseAnswer()
  await press(page, 'Activate a new guest card')
  await activate(page, 'TLV-4100')
  await shown(page, /If you have just activated it yourself, the card is valid/).waitFor()
  await press(page, 'Activate a new guest card')

  // Whoever does not wait hears of it all the same, and the next form is empty.
  const unwatched = await holdBack(page, 'MembershipClaimCodeOffline')
  await activate(page, 'TLV-4101')
  // Leaving before the request is out could cancel the activation instead of merely not watching
  // it.
  await unwatched.sent
  await press(page, 'Back')
  await page.getByLabel('Activation code').waitFor({ state: 'detached' })
  await press(page, 'Offline activation')
  expect(await page.getByLabel('Activation code').inputValue()).toBe('')
  await unwatched.answer()
  await shown(page, /TLV-4101 is now activated/).waitFor()
  await press(page, 'Back')

  // Scans a card and goes through the form up to the last press, waiting for each list to close.
  // It needs the scanner to be open already, and leaves the outcome to the caller.
  const redeem = async (card: string) => {
    await page.locator('video').waitFor()
    // Two codes on one paper: the first counts.
    await page.evaluate(`
      for (const code of ['${card}', 'TLV-4999']) device.showCode('https://talvero.example/card?code=' + code)
    `)
    await shown(page, card).waitFor()
    await press(page, /^Redeem as/)
    await press(page, 'Talvero Mountain Railways')
    await modalsGone(page)
    await press(page, /^Choose an offer/)
    await press(page, 'One ride up Corn Furà')
    await modalsGone(page)
    await press(page, 'Redeem Offer')
  }
  await playOnDevice(page, 'setPermission', 'camera', 'granted')
  await press(page, 'Redeem an offer')
  // The bracket ends the operation's name. Without it the preview, whose name begins the same way,
  // would match as well and be held back.
  const redemption = await holdBack(page, 'AdminMembershipClaimOffer(')
  await redeem('TLV-4100')
  await redemption.loseAnswer()
  await shown(page, /may be redeemed already/).waitFor()
  await press(page, 'Redeem a new offer')
  await redeem('TLV-4100')
  await shown(page, /^Offer already claimed on .+ at/).waitFor()

  // The next guest reads whose outcome it is that comes so late.
  for (const outcome of [
    /^Earlier scan \(TLV-4101\): The offer One ride/,
    /^Earlier scan \(TLV-4101, .+ already claimed/,
  ]) {
    // Matches "Redeem a new offer" on the outcome screen in the first round and "Redeem an offer"
    // in the admin area in the second. The second round redeems the same card again and so gets
    // the refusal.
    await press(page, /^Redeem a/)
    const late = await holdBack(page, 'AdminMembershipClaimOffer(')
    await redeem('TLV-4101')
    await late.sent
    // Another offer would take the place of this one in what is told about it.
    await button(page, /^Redeem as/).click({ force: true })
    expect(await page.getByRole('dialog').count()).toBe(0)
    await press(page, 'Back')
    await press(page, 'Redeem an offer')
    await page.locator('video').waitFor()
    // Another card is on the screen when the late answer comes, so the message has to name
    // TLV-4101 itself.
    await playOnDevice(page, 'showCode', 'https://talvero.example/card?code=TLV-4100')
    await button(page, /^Choose an offer/).waitFor()
    await late.answer()
    await shown(page, outcome).waitFor()
    await press(page, 'Back')
  }
})

test('a guest whose code is refused reads what cards they have', async () => {
  const page = await signedIn(await phone.openApp(), STAFF)
  const openForm = () => follow(page, 'profile/membership/activate/gaeste-der-lorvent')
  await openForm()
  // That of a room-mate.
  await activate(page, 'TLV-0482')
  await shown(page, 'Code is already claimed. Please try again with a different code').waitFor()
  await press(page, 'Close')
  const activation = await holdBack(page, 'MembershipClaimCode(')
  // The nights keep the one press from the first try, so this card runs from today until tomorrow,
  // as the message near the end expects.
  await page.getByLabel('Activation code').fill('TLV-4200')
  await press(page, 'Activate')
  await activation.loseAnswer()
  await shown(page, /^Something went wrong. Please try again with the same code/).waitFor()

  await page.reload()
  await page.getByRole('tab', { name: 'Profile' }).click()
  await shown(page, 'Guest cards').waitFor()
  await openForm()
  // The app looks up the guest's cards after a refusal. This lookup fails once, so the first
  // message cannot say which cards there are, while the next press gets the dates.
  await phone.planAnswer('MembershipLanding', { times: 1, status: 500 })
  await activate(page, 'TLV-4200')
  await shown(page, /^This code is already in use. We could not check/).waitFor()
  await press(page, 'Close')
  await press(page, 'Activate')
  // Today and tomorrow, for example 03.05.2031 - 04.05.2031. The time is fetched anew for each
  // day, so adding to one cannot shift the other.
  const stay = [0, 1].map(days => localNow().add(days, 'days').format('DD.MM.YYYY')).join(' - ')
  await shown(
    page,
    `This code is already in use. You have a card for ${stay}. If this is your stay, you need no other code.`,
  ).waitFor()

  const refusal = { __typename: 'MembershipCodeFromTheFutureError', message: 'This code is for next year' }
  await press(page, 'Close')
  await phone.planAnswer('MembershipClaimCode', { times: 1, data: { membershipClaimCode: refusal } })
  await press(page, 'Activate')
  await shown(page, refusal.message).waitFor()
})

test('without a network, an open card begins on its first day and ends after its last', async () => {
  const page = await signedIn(await phone.openApp(), STAFF)
  await follow(page, 'profile/membership/activate/gaeste-der-lorvent')
  await press(page, /^Your stay/)
  // The brackets make the space literal. With it, " 3 May 2031" is not found in "13 May 2031".
  await press(page, new RegExp(localNow().add(1, 'day').format('[ ]D MMMM YYYY')))
  await press(page, 'Select date')
  await modalsGone(page)
  await activate(page, 'TLV-4300')
  await press(page, 'Close')

  await follow(page, 'profile/membership/list')
  await shown(page, 'Upcoming').waitFor()
  await follow(page, 'profile/membership/detail/gaeste-der-lorvent')
  await shown(page, /^Active from/).waitFor()
  // From here on, the state of the card can only come from what the phone has stored and from its
  // clock.
  await page.context().setOffline(true)
  // The days count from the real time of the test, not from the last call. With a card from
  // tomorrow for one night, 1 lands on its first day and 3 on the day after its last.
  const wakeAfter = async (days: number) => {
    await page.clock.setSystemTime(Date.now() + days * 24 * 3600_000)
    await leaveAndReturn(page)
  }
  await wakeAfter(1)
  await shown(page, 'Your guest card is active').waitFor()
  await press(page, 'Back')
  await shown(page, 'Active').waitFor()
  await wakeAfter(3)
  await shown(page, 'Ended').waitFor()
})

test('a member who signs in at an offer can redeem it, but reaches no staff screen by a link', async () => {
  await phone.planAnswer('MembershipGetOffersAndCategories', { times: 1, status: 500 })
  const page = await phone.openApp({ link: 'talverobeta://explore/membership/offers' })
  // The feed does without the list of offers.
  await shown(page, 'With your guest card').waitFor()
  await press(page, 'Try again')
  await press(page, 'Outdoors')
  await press(page, /One ride up Corn Furà/)
  await press(page, 'Log in to redeem')
  // What the backend has said before the sign-in is not about this guest.
  await phone.planAnswer('MembershipGetOfferAndAvailability', {
    times: 1,
    data: { offer: null, availability: null },
    errors: [{ message: 'No' }],
  })
  // Keeps the code on its way until "Redeem now" has been pressed, so the picture must appear
  // without a second press.
  const code = await holdBack(page, 'MembershipOfferRedemptionQrPayload')
  await enterCredentials(page)
  // On a busy machine the question can rise away between the press and the release of a pointer, and stay open.
  await page.getByRole('button', { name: 'No thanks' }).dispatchEvent('click')
  await modalsGone(page)
  await shown(page, 'We could not check whether you can redeem this offer.').waitFor()
  await press(page, 'Try again')
  // The first press counts, although the code is still on its way.
  await press(page, 'Redeem now')
  await code.answer()
  await page.getByRole('img', { name: 'QR code' }).waitFor()

  for (const path of [
    'redeem-offer?offlineQrCode=TLV-0482',
    'offline-activation?id=gaeste-der-lorvent&isOffline=true',
  ]) {
    await follow(page, `profile/membership-admin-${path}`)
    await shown(page, 'Your account has no permission for this.').waitFor()
    await press(page, 'Back')
    // Waits until the refusal has left the screen. Otherwise the next round could find the old
    // message and pass without opening its own link.
    await shown(page, 'Your account has no permission for this.').waitFor({ state: 'hidden' })
  }
})

test('an application survives a failure, and the next guest finds neither it nor a typed code', async () => {
  const page = await signedIn(await phone.openApp(), STAFF)
  await press(page, /Guest cards/)
  await press(page, 'Talvero guest card')
  const code = page.getByLabel('Activation code')
  await code.fill('TLV-7777')
  await press(page, 'Back')

  await press(page, 'Second-home card')
  await press(page, /^Street and number/)
  // Looked for inside the dialog only, because the page behind it may have text fields of its own.
  await page.getByRole('dialog').getByRole('textbox').fill('Via Maistra 3')
  await press(page, 'OK')
  await modalsGone(page)
  await press(page, /^You are/)
  await page.getByRole('button', { name: 'Owner' }).dispatchEvent('click')
  await modalsGone(page)
  await phone.planAnswer('MembershipSubmitApplication', { times: 1, status: 500 })
  await press(page, 'Submit your application')
  await shown(page, /^We got no confirmation/).waitFor()
  // Pressed again without filling anything in, so the address and the role must have outlived the
  // failure.
  await press(page, 'Submit your application')
  await shown(page, 'Application submitted').waitFor()

  await press(page, 'Back')
  await press(page, 'Log out')
  await page.getByRole('alertdialog').getByText('Log out').click()
  // Signs in without the staff address, so that another account follows on the same phone.
  await enterCredentials(page)
  await press(page, /Guest cards/)
  // The exact name matters: a button that says anything more, such as the state of an application,
  // would not match.
  await page.getByRole('button', { name: 'Second-home card', exact: true }).waitFor()
  await follow(page, 'profile/membership/activate/gaeste-der-lorvent')
  expect(await code.inputValue()).toBe('')
})
