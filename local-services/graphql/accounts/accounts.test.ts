/*
 * Runs the account operations against a started test server: keeping guests apart, ending
 * sessions, refusing credentials and storing a picture. All tests share the one server and its
 * data, so each signs up under addresses of its own, and the refusals lean on the seeded guest.
 */
import { startTestServer } from '../../testClient'

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.stop())

/**
 * Serves as the variables of the request and as the source of the expected item.
 */
const FAVORITE = { itemId: 'a-place', contentType: 'POI' }

test('a guest signs up, keeps a profile, and the next guest sees nothing of it', async () => {
  const first = await server.signUp('first@talvero.example')
  const second = await server.signUp('second@talvero.example')
  // Two updates with one field each: the second must not wipe the first name that the first one
  // set.
  await server.send('UserUpdateProfile', { input: { firstName: 'Ada' } }, first)
  await server.send('UserUpdateProfile', { input: { lastName: 'Brun' } }, first)
  await server.send('AcceptPrivacyPolicy', {}, first)
  await server.send('FavoriteAddFavorite', FAVORITE, first)
  await server.send('SelfDeclarationSetUserDeclarations', { declarationIds: ['hiking'] }, first)

  // Reads all three domains with the given guest's token, so both guests are compared by the same
  // questions.
  const seenBy = async (guest: { token: string }) => {
    const [{ profile }, { favorites }, { declarations }] = await Promise.all(
      [
        server.send('UserGetProfile', {}, guest),
        server.send('FavoriteGetFavorites', { contentType: 'POI' }, guest),
        server.send('SelfDeclarationGetDeclarations', {}, guest),
      ].map(answer => answer.then(({ data }) => data)),
    )
    return { profile, favorites, declarations }
  }
  expect(await seenBy(first)).toEqual({
    profile: expect.objectContaining({
      email: 'first@talvero.example',
      firstName: 'Ada',
      lastName: 'Brun',
      privacyPolicyConsentStatus: 'ACCEPTED',
    }),
    favorites: [expect.objectContaining({ itemId: FAVORITE.itemId })],
    declarations: ['hiking'],
  })
  // The second guest signed up before the first one changed anything, so shared state would show
  // here.
  expect(await seenBy(second)).toEqual({
    profile: expect.objectContaining({
      email: 'second@talvero.example',
      firstName: null,
      privacyPolicyConsentStatus: 'PENDING',
    }),
    favorites: [],
    declarations: [],
  })
})

test.each(['AuthKavuSignOut', 'RejectPrivacyPolicy', 'ForgetAccount'])(
  '%s ends the session',
  async operation => {
    // An account for each operation, as two of the three delete theirs.
    const guest = await server.signUp(`${operation}@talvero.example`)
    // ForgetAccount is the one that takes this input; the same variables go with all three to keep
    // the table plain.
    await server.send(operation, { input: { regulatoryCompliance: 'GDPR' } }, guest)
    // Sends the old token again. It no longer leads to a user, so the field is null and the error
    // carries the code.
    const { data, errors } = await server.send('UserGetProfile', {}, guest)
    expect(data.profile).toBeNull()
    expect(errors?.[0]?.extensions?.code).toBe('UNAUTHENTICATED')
  },
)

// The second row uses the seeded guest's password, so the address alone is at fault. The third
// differs from the seeded address only in its capital letter, and 'seven77' is one character short
// of the eight required.
test.each([
  [
    'AuthKavuPasswordSignIn',
    'guest@talvero.example',
    'wrong-password',
    'E-Mail-Adresse oder Passwort falsch',
  ],
  ['AuthKavuPasswordSignIn', 'nobody@talvero.example', 'mountains', 'E-Mail-Adresse oder Passwort falsch'],
  [
    'AuthKavuPasswordSignUp',
    'Guest@talvero.example',
    'mountains',
    'Zu dieser E-Mail-Adresse gibt es schon ein Konto',
  ],
  ['AuthKavuPasswordSignUp', 'new@talvero.example', 'seven77', 'Das Passwort ist zu kurz'],
])('%s refuses %s with %s in words, not as a lost session', async (operation, email, password, message) => {
  // The language is sent along because the expected messages are the German ones.
  const { errors } = await server.send(operation, { email, password }, { language: 'de' })
  expect(errors).toEqual([expect.objectContaining({ message })])
  expect(errors?.[0]?.extensions?.code).not.toBe('UNAUTHENTICATED')
})

test('an uploaded picture is found under the address of the profile', async () => {
  const guest = await server.signUp('picture@talvero.example')
  const { data } = await server.send(
    'UserUpdateAvatar',
    { data: Buffer.from('a picture').toString('base64') },
    guest,
  )
  // Fetched from the address just as the profile gives it, so that address must be complete and
  // reachable.
  const picture = await fetch(data.profile.avatarUrl)
  expect(await picture.text()).toBe('a picture')
})
