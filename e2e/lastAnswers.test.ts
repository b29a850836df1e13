import { createPhone, follow, leaveAndReturn, openTab, press, shown, signIn } from './phone'

const phone = createPhone()

const warning = {
  id: 'ice',
  _updatedAt: '2026-12-27T08:00:00+01:00',
  active: true,
  global: true,
  title: null,
  description: 'The ice is too thin',
}

test('warnings and the avalanche danger outlast a sign-in and a sign-out while the backend fails', async () => {
  await phone.planAnswer('LiveGetAlertMessage', { data: { message: { alertMessage: [warning] } } })
  const page = await phone.openApp()
  await shown(page, warning.description).waitFor()
  await follow(page, 'live/snow-report/corn-fura')
  const danger = shown(page, 'Avalanche danger levels explained')
  await danger.waitFor()

  const keepsWarnings = async () => {
    await leaveAndReturn(page)
    for (const tab of ['For you', 'Live']) {
      await openTab(page, tab)
      await shown(page, warning.description).waitFor()
    }
  }
  await phone.planAnswer('GetSnowReportFromLanding', { status: 503 })
  // One tab hears of the failure in the answer, the other of none.
  await phone.planAnswer('LiveGetAlertMessage', { data: { message: null }, errors: [{ message: 'No' }] })
  await signIn(page)
  await openTab(page, 'Live')
  await leaveAndReturn(page)
  await danger.waitFor()
  await press(page, 'Back')
  await keepsWarnings()

  await phone.planAnswer('LiveGetAlertMessage', { status: 503 })
  await openTab(page, 'Profile')
  await press(page, 'Log out')
  await page.getByRole('alertdialog').getByText('Log out').click()
  await shown(page, 'Log in now').waitFor()
  await keepsWarnings()
  await follow(page, 'live/snow-report/corn-fura')
  await danger.waitFor()
})

test('whoever creates an account at an offer comes back to it', async () => {
  const page = await phone.openApp({ link: 'talverobeta://explore/membership/offer/cable-car' })
  await press(page, 'Log in to redeem')
  await press(page, 'Create your account')
  await page.getByLabel('E-mail', { exact: true }).fill('new@talvero.example')
  await page.getByLabel('Password', { exact: true }).fill('mountains')
  await page.getByLabel('Verify password').fill('mountains')
  await page.getByRole('dialog').getByRole('button', { name: 'CONTINUE' }).click()
  await press(page, 'Agree & continue')
  await shown(page, 'Activate your membership').waitFor()
})

test('a list that could not be loaded does not say that there is nothing, and comes on another try', async () => {
  const lists = [
    ['explore/favorites', 'FavoriteGetFavorites', /No favorites/, /No favorites/],
    ['explore/user-search', 'content-cards', 'You have no messages.', 'Tip of the day'],
    [
      'explore/detail/no-such-place',
      'GetUpdatedExploreContent',
      /no longer available/,
      /no longer available/,
    ],
    ['shop/cart', 'GetShopCart', /empty/, 'Item Total'],
    ['shop/checkout', 'ShopGetAddresses', 'No address set', /Mira Sundal/],
    ['profile/shop-transactions', 'GetTransactions', /No transactions/, /^#/],
    ['profile/payment-methods', 'ShopGetSavedCreditCards', /You don't have any saved/, /4242$/],
    ['profile/interests', 'SelfDeclarationGetDeclarations', /No interests/, 'Hiking'],
  ] as const
  for (const [, operation] of lists) await phone.planAnswer(operation, { status: 503 })
  const page = await phone.openApp()
  await signIn(page)
  for (const [link, operation, nothing, something] of lists) {
    await follow(page, link)
    if (link === 'explore/user-search') await press(page, /^Message center/)
    await shown(page, 'Try again').waitFor()
    expect(await shown(page, nothing).count()).toBe(0)
    await phone.planAnswer(operation, {})
    await press(page, 'Try again')
    await shown(page, something).waitFor()
  }
})
