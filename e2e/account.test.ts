/*
 * Takes guests through sign-up, sign-in, sign-out and password reset on the app's own screens, and
 * checks both what stays with them and what reaches the backend. The tests share one `phone`,
 * which opens the pages, plans the backend's answers by operation name and lists the requests that
 * were made. A plan has to stand before the press that sends its request, and a wait for an answer
 * has to begin before that press as well, or a quick answer slips by. The short helpers at the top
 * hold the steps that several tests share.
 */
import type { Page } from 'playwright-core'
import {
  createPhone,
  enterCredentials,
  follow,
  holdBack,
  openTab,
  outwaitDoubleTap,
  playOnDevice,
  signIn,
} from './phone'

const phone = createPhone()

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click()
/**
 * Without `checked` this matches a box in either state. With `true` it matches only a ticked one,
 * so `waitFor` on it waits for the tick.
 */
const checkbox = (page: Page, name: string, checked?: boolean) =>
  page.getByRole('checkbox', { name, exact: true, checked })
/**
 * Looks for the operation in the posted body and takes an answer of whatever status, so a planned
 * 500 ends the wait too. A request without a body gives undefined, which `=== true` turns into
 * false.
 */
const answerTo = (page: Page, operation: string) =>
  page.waitForResponse(response => response.request().postData()?.includes(operation) === true)

async function signUp(page: Page) {
  await press(page, 'CREATE ACCOUNT')
  await page.getByLabel('E-mail', { exact: true }).fill('new@talvero.example')
  await page.getByLabel('Password', { exact: true }).fill('mountains')
  await page.getByLabel('Verify password').fill('mountains')
  // A string name matches as a part and in either case, so the search stays inside the dialog. A
  // second button such as 'CONTINUE (1 SELECTED)' would make the click throw.
  await page.getByRole('dialog').getByRole('button', { name: 'CONTINUE' }).click()
}

/** Up to the highlights. */
async function pickInterest(name: string) {
  const page = await phone.openApp({ isOnboarded: false })
  await press(page, /I am planning my holiday/)
  await press(page, 'CONTINUE')
  await press(page, "LET'S GO")
  await checkbox(page, name).click()
  await press(page, 'CONTINUE (1/15)')
  await page.getByRole('button', { name: 'CONTINUE (0 SELECTED)' }).waitFor()
  return page
}

async function signOut(page: Page) {
  await press(page, 'Log out')
  // The button that opened this dialog bears the same words, hence the search within the
  // `alertdialog`.
  await page.getByRole('alertdialog').getByText('Log out').click()
}

test('a new guest finds the picks on the account, and the highlights among the favourites', async () => {
  const page = await pickInterest('Mountain huts')
  const highlight = page.locator('[role=checkbox][aria-label]').first()
  const title = await highlight.getAttribute('aria-label')
  await highlight.click()
  await press(page, 'CONTINUE (1 SELECTED)')
  await signUp(page)
  // One attempt to save the favourite fails. `answerTo` is content with that 500, and the title
  // must still be found after the reload.
  await phone.planAnswer('FavoriteAddFavorite', { status: 500, times: 1 })
  await Promise.all([
    answerTo(page, 'SelfDeclarationSetUserDeclarations'),
    answerTo(page, 'FavoriteAddFavorite'),
    press(page, 'Agree & continue'),
  ])
  await page.getByRole('tab', { name: 'For you' }).waitFor()

  await page.reload()
  await playOnDevice(page, 'openLink', 'talverobeta://explore/favorites')
  await page.getByText(`${title}`).first().waitFor()
  await playOnDevice(page, 'openLink', 'talverobeta://profile/interests')
  await checkbox(page, 'Mountain huts', true).waitFor()
})

test('a returning guest loses no earlier interest on a new phone', async () => {
  const oldPhone = await phone.openApp()
  await follow(oldPhone, 'explore/login/profile%2Finterests')
  await enterCredentials(oldPhone)
  await Promise.all([
    answerTo(oldPhone, 'SelfDeclarationSetUserDeclarations'),
    checkbox(oldPhone, 'Climbing').click(),
  ])
  // The old phone's storage goes with its context, so Climbing can reach the next page only
  // through the account.
  await oldPhone.context().close()

  const page = await pickInterest('Hiking')
  await press(page, 'CONTINUE (0 SELECTED)')
  await Promise.all([answerTo(page, 'SelfDeclarationSetUserDeclarations'), enterCredentials(page)])

  const saves = await phone.requestsOf('SelfDeclarationSetUserDeclarations')
  // The last save must hold the new pick together with the earlier one. `toEqual` compares arrays
  // by position, so the order counts too.
  expect(saves.at(-1)?.variables).toEqual({ declarationIds: ['hiking', 'climbing'] })
})

test('a sign-up from a heart ends on that list, once the consent is saved', async () => {
  const page = await phone.openApp()
  await press(page, /^Search$/)
  await page.getByRole('textbox').fill('hotel')
  await page.keyboard.press('Enter')
  await checkbox(page, 'Favorite').first().click()
  await signUp(page)

  await phone.planAnswer('AcceptPrivacyPolicy', { status: 500, times: 1 })
  await press(page, 'Agree & continue')
  await page.getByText('something went wrong saving your preferences').waitFor()
  await press(page, 'Agree & continue')

  await checkbox(page, 'Favorite').first().click()
  await checkbox(page, 'Favorite', true).waitFor()
})

test('whoever declines the privacy policy is warned, and left without an account', async () => {
  const page = await phone.openApp({ link: 'talverobeta://profile' })
  await signUp(page)
  await press(page, 'No, I don’t agree')
  await press(page, 'Decline consent')
  await press(page, 'Cancel')
  await press(page, 'No, I don’t agree')
  // Cancelling the warning leads back to the question and must tell the backend nothing. The one
  // rejection counted at the end comes from the second round.
  expect(await phone.requestsOf('RejectPrivacyPolicy')).toEqual([])

  await press(page, 'Decline consent')
  await press(page, 'Delete my account')

  await page.getByRole('tab', { name: 'For you', selected: true }).waitFor()
  await openTab(page, 'Profile')
  await page.getByText('Log in now').waitFor()
  expect(await phone.requestsOf('RejectPrivacyPolicy')).toHaveLength(1)
})

test('a guest stays signed in over a restart, but not over one in the middle of a sign-out', async () => {
  const page = await phone.openApp()
  await signIn(page)
  await page.getByText('Log out').waitFor()
  const authorization = (await phone.requestsOf('UserGetProfile'))[0]?.headers.authorization ?? ''
  // The prefix is taken off because a token stored without 'Bearer ' would otherwise go unnoticed.
  expect(await page.evaluate('JSON.stringify(localStorage)')).not.toContain(
    authorization.replace('Bearer ', ''),
  )
  await page.reload()
  await openTab(page, 'Profile')

  await phone.planAnswer('AuthKavuSignOut', { drop: true })
  const [signOutRequest] = await Promise.all([
    page.waitForEvent('requestfailed', request => request.postData()?.includes('AuthKavuSignOut') === true),
    signOut(page),
  ])
  // Although the guest is being signed out, the request still has to carry their token. It is then
  // lost, and the reload must not bring the session back.
  expect(signOutRequest.headers().authorization).toBe(authorization)
  await page.reload()

  await openTab(page, 'Profile')
  await page.getByText('Log in now').waitFor()
  expect(await page.getByText('your session expired').count()).toBe(0)
})

test('a sign-in that was closed changes nothing for the account that has signed in since', async () => {
  const page = await phone.openApp({ link: 'talverobeta://profile' })
  const slowSignIn = await holdBack(page, 'AuthKavuPasswordSignIn')
  await press(page, 'Log in now')
  await page.getByLabel('E-mail', { exact: true }).fill('guest@talvero.example')
  await page.getByLabel('Password', { exact: true }).fill('mountains')
  await page.keyboard.press('Enter')
  // The request has to be on its way before the dialog closes, or there would be no late answer to
  // release once the other account is in.
  await slowSignIn.sent
  await press(page, 'Close')

  await enterCredentials(page, 'staff@talvero.example')
  await page.getByRole('button', { name: 'Admin Area' }).waitFor()
  await slowSignIn.answer()
  await page.reload()
  await openTab(page, 'Profile')
  await page.getByRole('button', { name: 'Admin Area' }).waitFor()
  const tokens = (await phone.requestsOf('UserGetProfile')).map(({ headers }) => headers.authorization)
  // The profile requests from before and after the reload must all bear one token. A second one in
  // the set would mean that the closed sign-in had taken over.
  expect(new Set(tokens).size).toBe(1)
})

test('a forgotten password ends on the same message whatever the backend knows', async () => {
  const page = await phone.openApp({ link: 'talverobeta://profile' })
  await press(page, 'Log in now')
  await press(page, 'Forgot password?')
  // Two e-mail fields are in the page by now, that of the login and that of the reset; index 1 is
  // the second.
  const email = page.getByLabel('E-mail', { exact: true }).nth(1)
  await email.fill('nobody')
  await press(page, 'Reset password')
  await page.getByText('Please enter a valid email address').waitFor()

  await email.fill('nobody@talvero.example')
  await phone.planAnswer('AuthResetPassword', { status: 500 })
  await press(page, 'Reset password')
  await page.getByText('We cannot tell whether your request got through').waitFor()

  await phone.planAnswer('AuthResetPassword', { data: { authResetPassword: false } })
  await outwaitDoubleTap(page)
  await press(page, 'Reset password')
  await page.getByText('Check your inbox').waitFor()
  // Two requests are due, the failed one and the one answered with `false`. 'nobody' was turned
  // down in the form and sent none.
  expect((await phone.requestsOf('AuthResetPassword')).map(({ variables }) => variables)).toEqual(
    Array(2).fill({ email: 'nobody@talvero.example' }),
  )
})

test('a login that was left open keeps its target, and leads on once the guest has signed in on another tab', async () => {
  const page = await phone.openApp({ link: 'talverobeta://explore/login/live' })
  await page.getByText('Log in now').waitFor()
  await openTab(page, 'Profile')
  await enterCredentials(page)
  await page.getByText('Log out').waitFor()

  // The login with the target `live` was left open on this tab. Coming back to it signed in must
  // lead on to Live without another press.
  await openTab(page, 'For you')

  await page.getByRole('tab', { name: 'Live', selected: true }).waitFor()
})
