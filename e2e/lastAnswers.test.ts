import { createPhone, enterCredentials, follow, leaveAndReturn, openTab, press, shown, signIn } from './phone'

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

test('the avalanche danger stays, with its day, when the backend fails to tell just that', async () => {
  const page = await phone.openApp()
  const openReport = () => follow(page, 'live/snow-report/corn-fura')
  let told: object = { avalancheRisk: 3, _updatedAt: '2026-12-20T08:00:00Z' }
  let errors: object[] | undefined
  await page.route('**/graphql', async route => {
    if (!route.request().postData()?.includes('GetSnowReportFromLanding')) return route.fallback()
    const response = await route.fetch()
    const { data } = await response.json()
    Object.assign(data.snowReport[0].summary, told)
    await route.fulfill({ response, json: { data, errors } })
  })
  await openReport()
  await shown(page, 'Last updated 20.12').waitFor()
  await press(page, 'Back')

  told = { avalancheRisk: null, _updatedAt: '2026-12-21T08:00:00Z' }
  errors = [{ message: 'No', path: ['snowReport', 0, 'summary', 'avalancheRisk'] }]
  const answered = page.waitForResponse(
    response => response.request().postData()?.includes('GetSnowReportFromLanding') ?? false,
  )
  await openReport()
  await (await answered).finished()
  await shown(page, 'Last updated 20.12').waitFor()
  // In the report, and in what explains the levels.
  expect(await page.getByText('Considerable', { exact: true }).filter({ visible: true }).count()).toBe(2)
})

test('a guest card that was looked at is there without a network, but not for the next guest', async () => {
  const page = await phone.openApp()
  const openCards = () => follow(page, 'profile/membership/list')
  await signIn(page)
  await openCards()
  await shown(page, 'Active').waitFor()
  await press(page, 'Back')
  for (const operation of ['MembershipGetUserMemberships', 'MembershipProgramById']) {
    await phone.planAnswer(operation, { status: 503 })
  }
  await openCards()
  await shown(page, 'Active').waitFor()

  await press(page, 'Back')
  await press(page, 'Log out')
  await page.getByRole('alertdialog').getByText('Log out').click()
  await enterCredentials(page, 'staff@talvero.example')
  await openCards()
  await shown(page, /^Something went wrong/).waitFor()
  expect(await shown(page, 'Active').count()).toBe(0)
})

test('a card that was just activated shows on the screens that were open, although no answer comes any more', async () => {
  const page = await phone.openApp()
  await openTab(page, 'Profile')
  // The one account that holds no card yet.
  await enterCredentials(page, 'staff@talvero.example')
  await shown(page, 'Guest cards').waitFor()
  await follow(page, 'profile/membership/memberships')
  const codeForm = shown(page, 'Enter the code of a printed card')
  await codeForm.waitFor()
  await follow(page, 'profile/membership/detail/gaeste-der-lorvent')
  await shown(page, 'Activate your guest card').waitFor()
  await follow(page, 'profile/membership/activate/gaeste-der-lorvent')
  await page.getByLabel('Activation code').fill('TLV-7777')
  await press(page, 'Number of nights: more')
  for (const operation of ['MembershipGetDefinition', 'MembershipProgramById']) {
    await phone.planAnswer(operation, { status: 503 })
  }
  await press(page, 'Activate')
  await shown(page, /TLV-7777 is now activated/).waitFor()
  await press(page, 'Close')
  await shown(page, 'Your guest card is active').waitFor()
  await press(page, 'Back')
  await codeForm.waitFor({ state: 'detached' })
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
