/*
 * Takes a guest card through its life in a browser: activation by link, a look at the offers, and
 * redemption by QR code. The tests share one phone, whose hooks close the pages and clear planned
 * answers and logged requests after each test, so none builds on another. Answers are planned by
 * operation name before the step that asks for them. Where the screen gives no sign of progress,
 * the request log tells when to go on.
 */
import type { Page } from 'playwright-core'
import {
  button,
  createPhone,
  enterCredentials,
  follow,
  holdBack,
  leaveAndReturn,
  press,
  shown,
} from './phone'

const phone = createPhone()

/**
 * Spoils one answer only, so that the same step succeeds when the test repeats it.
 */
const fail = (operation: string) => phone.planAnswer(operation, { status: 500, times: 1 })

const signUp = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'CONTINUE' }).click()

test('the link of a printed card leads somebody without an account to an active one, whatever fails', async () => {
  const path = 'profile/membership/activate/gaeste-der-lorvent?activationCode='
  const link = `talverobeta://${path}TLV-7001`
  // The link also starts the app for the first time, in the middle of its welcome.
  const page = await phone.openApp({ link, isOnboarded: false })
  await press(page, 'CREATE ACCOUNT')
  await page.getByLabel('E-mail', { exact: true }).fill('new@talvero.example')
  await page.getByLabel('Password', { exact: true }).fill('mountains')
  await page.getByLabel('Verify password').fill('mountains')
  // The first CONTINUE therefore ends in a message, and the second must get on with the same
  // entries.
  await fail('UserGetProfile')
  await signUp(page)
  await shown(page, /^Sorry, something went wrong logging you in/).waitFor()
  await signUp(page)
  await press(page, 'Agree & continue')

  await press(page, 'Number of nights: more')
  const code = page.getByLabel('Activation code')
  expect(await code.inputValue()).toBe('TLV-7001')
  await fail('MembershipClaimCode')
  await press(page, 'Activate')
  await shown(page, /^Something went wrong. Please try again with the same code/).waitFor()
  await press(page, 'Close')
  // The next card's link comes before the answer.
  const activation = await holdBack(page, 'MembershipClaimCode(')
  await press(page, 'Activate')
  // The request with TLV-7001 has to be on its way before the next link changes the code in the
  // field.
  await activation.sent
  await follow(page, `${path}TLV-7002`)
  await activation.answer()
  await shown(page, 'The activation code TLV-7001 is now activated.').waitFor()
  await press(page, 'Close')
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  // The late answer belongs to TLV-7001 and must not wipe out the code that came after it.
  expect(await code.inputValue()).toBe('TLV-7002')

  // The card itself comes, but not what this guest has.
  const membershipDefinition = { __typename: 'MembershipDefinition', id: 'gaeste-der-lorvent', title: 'Card' }
  // The answer holds the definition alone, and only once, so Try again gets the full one.
  await phone.planAnswer('MembershipGetDefinition', { data: { membershipDefinition }, times: 1 })
  await follow(page, 'profile/membership/detail/gaeste-der-lorvent')
  await press(page, 'Try again')
  await shown(page, 'Your guest card is active').waitFor()
})

test('a backend that leaves out all but the id of an offer takes no screen down', async () => {
  // The offer "bare" lacks title and categories. The titles decide which category chips the screen
  // gets, whatever the offers themselves name.
  const answer = (...titles: string[]) => ({
    data: {
      offers: [
        { __typename: 'MembershipOffer', id: 'bare' },
        { __typename: 'MembershipOffer', id: 'full', title: 'A ride', categories: [{ id: 'Outdoors' }] },
      ],
      categories: titles.map(title => ({ __typename: 'MembershipOfferCategory', id: title, title })),
    },
  })
  await phone.planAnswer('MembershipGetOffersAndCategories', answer('Outdoors', 'Culture'))
  const page = await phone.openApp({ link: 'talverobeta://explore/membership/offers' })
  await press(page, 'Outdoors')
  await shown(page, 'A ride').waitFor()
  await press(page, 'Back')

  // Without its chip, the choice could not be taken back.
  await phone.planAnswer('MembershipGetOffersAndCategories', answer('Culture'))
  // Outdoors was chosen before, but this time only Culture comes as a category.
  await follow(page, 'explore/membership/offers')
  await shown(page, 'With your guest card').waitFor()

  await phone.planAnswer('MembershipGetOfferAndAvailability', {
    data: { offer: { __typename: 'MembershipOffer', id: 'bare' } },
  })
  await follow(page, 'explore/membership/offer/bare')
  await button(page, 'Log in to redeem').waitFor()
})

test('a code stays in the hand of the guest through midnight, and names no number of persons unasked', async () => {
  const page = await phone.openApp({ link: 'talverobeta://explore/membership/offer/cable-car' })
  await press(page, 'Log in to redeem')
  await enterCredentials(page)
  // The event goes straight to the button, without the wait for it to be visible, still and
  // uncovered that a click would include.
  await page.getByRole('button', { name: 'No thanks' }).dispatchEvent('click')
  await press(page, 'Redeem now')
  const code = page.getByRole('img', { name: 'QR code' })
  await code.waitFor()

  // Otherwise the loop below would find the request from before the return.
  await phone.clearRequests()
  await page.clock.setSystemTime(Date.now() + 24 * 3600_000)
  await leaveAndReturn(page)
  // An entry has a status once it is answered. Before that, a code still on the screen would prove
  // nothing.
  while (!(await phone.requestsOf('MembershipGetOfferAndAvailability'))[0]?.status)
    await page.waitForTimeout(100)
  expect(await code.isVisible()).toBe(true)

  // A message that the guest taps is not hidden by the code.
  await follow(page, 'explore/membership/offers')
  await code.waitFor({ state: 'detached' })
  await press(page, 'Back')
  await press(page, 'Redeem now')

  // The details of the redemption stay unavailable, so the app cannot know for how many persons it
  // was.
  await phone.planAnswer('MembershipRedeemedCard', { status: 500 })
  const redemption = {
    __typename: 'MembershipOfferRedemption',
    id: '1',
    status: 'SUCCESSFUL',
    createdAt: null,
  }
  await phone.planAnswer('MembershipOfferRedemption', { times: 1, data: { redemption } })
  await shown(page, 'Done!').waitFor()
  // count() does not wait, so the app must have asked for the card before the absence of persons
  // means anything.
  while ((await phone.requestsOf('MembershipRedeemedCard')).length === 0) await page.waitForTimeout(100)
  expect(
    await page
      .getByRole('dialog')
      .getByText(/adult|child/)
      .count(),
  ).toBe(0)

  // What is still to be had, such as an offer without a limit, gets a new code.
  await press(page, 'Close')
  await press(page, 'Redeem now')
  await code.waitFor()
})
