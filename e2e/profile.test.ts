/*
 * Plays what guests do in their profile: editing, language, feedback, payments, consent and the
 * end of a session. Each test signs in through openProfile, which opens a browser context of its
 * own and so stands for a separate phone with empty storage. Two calls in one test give two phones
 * on the same account. Failures are planned per operation and lifted again by an empty answer, and
 * a page reload stands for a restart that keeps the storage.
 */
import type { Page } from 'playwright-core'
import { createPhone, enterCredentials, leaveAndReturn, openTab, playOnDevice } from './phone'

const phone = createPhone()

/**
 * Without last(), unlike the helper in phone.ts, so an action fails when two buttons of that name
 * are on the page.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const openScreen = (page: Page, path: string) =>
  playOnDevice(page, 'openLink', `talverobeta://profile/${path}`)

/**
 * Without an email, enterCredentials falls back to its own default guest. The button to log out
 * shows that the sign-in has come through.
 */
async function openProfile(email?: string) {
  const page = await phone.openApp()
  await page.getByRole('tab', { name: 'Profile' }).waitFor()
  await playOnDevice(page, 'openLink', 'talverobeta://explore/login/profile')
  await enterCredentials(page, email)
  await button(page, 'Log out').waitFor()
  return page
}

async function choosePhoto(page: Page) {
  await button(page, 'Choose profile photo').click()
  // The wait must begin before the click, or the file chooser could open unnoticed.
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByText('Choose from library...').click(),
  ])
  // The path is relative to the directory that the tests are started from.
  await chooser.setFiles('common/app/images/iphone-appicon.png')
  await button(page, 'Choose profile photo').locator('img').waitFor()
}

test('a new name, picture and language outlast the restart and are kept with the account', async () => {
  const page = await openProfile()
  await button(page, 'Edit profile').click()
  await choosePhoto(page)
  await page.getByLabel('First Name').fill('Ladina')
  // With no last name, the profile can later be searched for exactly "Ladina".
  await page.getByLabel('Last Name').fill('')
  const phoneNumber = page.getByLabel('Phone number')
  await phoneNumber.fill('')
  await phoneNumber.pressSequentially('0041790001122')
  // Back over the blank, too.
  for (const key of ['ArrowLeft', 'ArrowLeft', 'Backspace', 'Backspace', '3']) await page.keyboard.press(key)
  // The field first reads +41 79 000 11 22. Two steps left put the cursor before the last 22, the
  // first Backspace only crosses the blank, the second takes a 1, and the 3 fills its place: 11
  // becomes 13.
  expect(await phoneNumber.inputValue()).toBe('+41 79 000 13 22')
  await phoneNumber.press('Enter')
  await page.getByText('Your profile has been updated.').waitFor()
  // Once saved, the form counts as unchanged.
  expect(await button(page, 'Save').isDisabled()).toBe(true)

  await button(page, 'Back').click()
  await button(page, 'Language').click()
  // Choosing a language loads the page anew, and the wait for that has to be in place before the
  // click.
  await Promise.all([page.waitForEvent('load'), button(page, 'Deutsch').click()])
  await openTab(page, 'Profil')
  await page.getByText('Ladina', { exact: true }).waitFor()
  await button(page, 'Profil bearbeiten').locator('img').waitFor()
  expect((await phone.requestsOf('UserUpdateLanguage')).at(-1)?.variables).toEqual({ languageCode: 'de' })
  // The storage goes with the context, so the second phone can have name and picture only from the
  // account.
  await page.context().close()

  const secondPhone = await openProfile()
  await secondPhone.getByText('Ladina', { exact: true }).waitFor()
  await button(secondPhone, 'Edit profile').locator('img').waitFor()
})

test('what one phone changes in the profile outlasts a change on another phone that does not know of it', async () => {
  // This phone signs in before the other one changes the name, so it holds the old profile.
  const secondPhone = await openProfile()
  const page = await openProfile()
  const save = async (on: Page, label: string, text: string) => {
    await on.getByLabel(label).fill(text)
    await button(on, 'Save').click()
    await on.getByText('Your profile has been updated.').waitFor()
  }
  await button(page, 'Edit profile').click()
  await save(page, 'First Name', 'Ladina')

  // From here on no phone can read the profile afresh, and the second one keeps showing the old
  // first name.
  await phone.planAnswer('UserGetProfile', { times: 1000, status: 500 })
  await button(secondPhone, 'Edit profile').click()
  expect(await secondPhone.getByLabel('First Name').inputValue()).not.toBe('Ladina')
  await save(secondPhone, 'Phone number', '+41790001122')
  // Reading the profile still fails, so the name can only have come with the answer to the save.
  // It also shows that saving the phone number did not put the old name back.
  await secondPhone.locator('input[value="Ladina"]').waitFor()

  await phone.planAnswer('UserGetProfile', {})
  await button(page, 'Back').click()
  await button(page, 'Edit profile').click()
  await page.locator('input[value="+41 79 000 11 22"]').waitFor()
})

test('feedback that could not be sent is still there after a restart', async () => {
  const page = await openProfile()
  await phone.planAnswer('SendUserFeedbackEmail', { times: 1, status: 500 })
  await button(page, 'Feedback').click()
  await page.getByLabel('Email address').fill('mira@work.example')
  await page.getByLabel('Subject').fill('Night sledding')
  await page.getByLabel('Message').fill('More of it, please')
  await button(page, 'Submit').click()
  await page.getByText('An error occurred submitting your feedback').waitFor()

  // The fields are not filled in again after this, so what the second Submit sends must come from
  // the kept draft.
  await page.reload()
  await openTab(page, 'Profile')
  await button(page, 'Feedback').click()
  await button(page, 'Submit').click()
  await page.getByText('Thanks for the feedback!').waitFor()
  await page.getByLabel('Subject').waitFor({ state: 'detached' })
  // The last request is the one after the restart. The address from the form travels at the end of
  // the body.
  expect((await phone.requestsOf('SendUserFeedbackEmail')).at(-1)?.variables).toEqual({
    input: { subject: 'Night sledding', body: 'More of it, please\n\nReply to: mira@work.example' },
  })
})

// Each row has the button in the profile, the operation behind its screen, and a text that appears
// only once that has loaded. For the last two, this text is the very claim that there is nothing.
test.each([
  ['Interests', 'SelfDeclarationGetDeclarations', 'Summer outside'],
  ['Privacy policy', 'settingsPrivacyPolicy', 'What we keep'],
  ['Transactions', 'GetTransactions', 'No transactions yet'],
  ['Payment methods', 'ShopGetSavedCreditCards', "You don't have any saved payment methods"],
])('"%s" says that it did not load, and not that there is nothing', async (row, operation, content) => {
  await phone.planAnswer(operation, { status: 500 })
  // Whoever works here has bought nothing.
  const page = await openProfile('staff@talvero.example')
  await button(page, row).click()
  const retry = button(page, 'Try again')
  await retry.waitFor()
  // The retry button is already there, so the screen has made up its mind and a count without
  // waiting will do.
  expect(await page.getByText(content).count()).toBe(0)

  await phone.planAnswer(operation, {})
  await retry.click()
  await page.getByText(content).waitFor()
  await retry.waitFor({ state: 'detached' })
})

test('an interest that is still being saved when the guest returns is there after a new start', async () => {
  const page = await openProfile()
  await openScreen(page, 'interests')
  const interest = page.getByRole('checkbox', { name: 'Climbing', exact: true })
  // The delay keeps the save unanswered while the guest leaves and returns, when a reload of older
  // declarations could undo the choice.
  await phone.planAnswer('SelfDeclarationSetUserDeclarations', { delay: 2000, times: 1 })
  const [save] = await Promise.all([
    page.waitForRequest(request => request.postData()?.includes('SetUserDeclarations') === true),
    interest.click(),
  ])
  await leaveAndReturn(page)
  // Reloading earlier could cut the save off, and the test would then fail for a reason of its
  // own.
  await (await save.response())?.finished()

  await page.reload()
  await openScreen(page, 'interests')
  // Both locators must match the same element: the checkbox called Climbing, in its checked state.
  await interest.and(page.getByRole('checkbox', { checked: true })).waitFor()
})

test('the tickets of an order appear by themselves, however long their codes take to be issued', async () => {
  const page = await openProfile()
  let isIssued = false
  await page.route('**/graphql', async route => {
    // Other operations pass untouched, and so does this one as soon as isIssued is set.
    if (isIssued || !route.request().postData()?.includes('GetOrderDetails')) return route.fallback()
    const response = await route.fetch()
    const { data } = await response.json()
    // The real order is kept except for the codes, so to the app it is paid but has no tickets
    // yet.
    for (const { claim } of data.shopOrderDetails0.products) Object.assign(claim, { collectionCodes: [] })
    await route.fulfill({ response, json: { data } })
  })
  // Goes straight to the checkout, with the cart that the services hold from the start.
  await playOnDevice(page, 'openLink', 'talverobeta://shop/checkout')
  await page.getByRole('checkbox').check()
  await page.getByRole('button', { name: /^CONFIRM & PAY/ }).click()
  await page.getByText('Buy now').click()
  // As soon as it takes presses.
  await page.locator('iframe').hover()
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay now' }).click()
  await page.getByText('Paid', { exact: true }).waitFor()
  await page.getByText('We are fetching your tickets').waitFor()

  // Nothing is pressed after this, so the codes appear only if the app asks again by itself.
  isIssued = true
  await page.getByText('Collection codes').waitFor()
  await page.getByText('We are fetching your tickets').waitFor({ state: 'detached' })
})

test('a slow click submits a token code, although the field loses the focus first', async () => {
  const page = await openProfile()
  await openScreen(page, 'tokens')
  await button(page, 'Add token').click()
  await page.getByLabel('Token code').fill('SNOW')
  // The field loses the focus when the mouse goes down, 400 ms before it comes up. If the layout
  // moved in between, the click would miss the button.
  await button(page, 'Submit').click({ delay: 400 })

  await page.getByText('Not implemented').waitFor()
})

test('a question that a modal asks stands above it', async () => {
  const page = await openProfile()
  await openScreen(page, 'keycard')
  await button(page, 'Change keycard').click()
  await button(page, 'Remove keycard').click()
  // A click waits until nothing covers its target, so it would time out if the modal lay above the
  // question.
  await page.getByRole('alertdialog').getByText('Remove', { exact: true }).click()

  await button(page, 'Remove keycard').waitFor({ state: 'detached' })
  await page.getByText('Keycards cannot be added').waitFor()
})

test('a double tap leaves the question open that it asks, and a tap beside it closes it', async () => {
  const page = await openProfile()
  const question = page.getByRole('alertdialog')
  // The second tap may already land on the question or beside it, and must not close it.
  await button(page, 'Log out').dblclick()
  // As soon as it takes presses.
  await question.getByText('Log out').hover()

  // A point near the corner of the page, outside the question.
  await page.mouse.click(20, 20)
  await question.waitFor({ state: 'detached' })
})

test('a guest leaves for good, and stays signed in until the account is deleted', async () => {
  const page = await openProfile()
  // The plan stays for the whole test, so the deletion that succeeds at the end takes another way
  // than this operation.
  await phone.planAnswer('RejectPrivacyPolicy', { status: 500 })
  await openScreen(page, 'privacy-policy')
  await button(page, 'Withdraw consent').click()
  await button(page, 'Withdraw consent').click()
  await page.getByRole('alertdialog').getByText('Delete my account').click()
  await page.getByText('Your account may not have been deleted').waitFor()

  await button(page, 'I’ve changed my mind').click()
  await button(page, 'Delete account').click()
  await button(page, 'Delete account').click()
  await page.getByRole('alertdialog').getByText('Delete account', { exact: true }).click()

  await page.getByText('successfully deleted your account').waitFor()
  await button(page, 'Log in now').waitFor()
})

test('a session that expires under the screens of the profile ends on the sign-in entry', async () => {
  const page = await openProfile()
  const crashes: Error[] = []
  // Exceptions that nobody catches do not fail the test by themselves, so they are collected and
  // compared at the end.
  page.on('pageerror', error => crashes.push(error))
  // They stay in the stack, so each of them sees the profile go.
  const screens = ['edit-profile', 'digital-identity', 'privacy-policy', 'feedback', 'party-members']
  for (const path of screens) await openScreen(page, path)
  await button(page, 'Add someone new').waitFor()
  // The 401 on this one query is what ends the session, while the five screens before it are still
  // mounted.
  await phone.planAnswer('SelfDeclarationGetDeclarations', { status: 401 })
  await openScreen(page, 'interests')

  await button(page, 'Log in now').waitFor()
  expect(crashes).toEqual([])
})
