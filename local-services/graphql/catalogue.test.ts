/*
 * Sends every operation of the catalogue to one test server and checks that it is answered without
 * errors and with a value in its fields. Query results then go through the app's Apollo cache and
 * must come back unchanged. The variables are looked up by operation name, and the session is that
 * of the seeded guest unless the operation would end it. Server and cache are shared by all cases,
 * so what one changes the later ones find.
 */
import { addTypenameToDocument } from '@apollo/client/utilities'
import { apolloCache } from 'common/backend/apolloCache'
import { Kind } from 'graphql'
import { catalogue, startTestServer } from '../testClient'
import { GUEST_ID } from './accounts/seedAccounts'

let server: Awaited<ReturnType<typeof startTestServer>>
/**
 * Signed in once and used for nearly all operations, so its session has to last to the end.
 */
let seededGuest: { token: string }
beforeAll(async () => {
  server = await startTestServer()
  seededGuest = await server.signIn('guest@talvero.example')
})
afterAll(() => server.stop())

/**
 * Not a seeded address: sign-up refuses one that has an account already.
 */
const credentials = { email: 'catalogue@talvero.example', password: 'mountains' }
/**
 * Fills the form both when a code is claimed and when an application is submitted.
 */
const form = { dateRangeInputs: [], integerInputs: [{ id: 'children-under-16', value: 1 }] }
/**
 * The range runs from 2020 to 2999, so it contains today whenever the tests run.
 */
const claimCode = {
  input: {
    membershipDefinitionId: 'gaeste-der-lorvent',
    code: 'TLV-0001',
    dateRange: { startDate: '2020-01-01', endDate: '2999-01-01' },
    inputData: form,
  },
}
/**
 * One object for reading, adding and removing.
 */
const favorite = { itemId: 'a-place', contentType: 'POI' }
/**
 * A member of the party. The test below has a `guest` of its own, which hides this one there.
 */
const guest = { firstName: 'Ada', lastName: 'Brun', dateOfBirth: '1990-05-01T00:00:00Z', additionalData: [] }
/**
 * The cart, the product and the offer requests all use this one product, so its `upid` is written
 * once.
 */
const product = {
  upid: { catalogId: 'goods', productId: 'gift-card', subsetId: 'standard' },
  attributes: { category: '50' },
  addons: {},
}
const address = {
  addressLines: ['Via Maistra 12'],
  city: 'Talvero',
  company: '',
  countryCode: 'CH',
  firstName: 'Ada',
  lastName: 'Brun',
  phone: '+41 00 000 00 00',
  postalCode: '7574',
  isDefault: true,
}

/**
 * Keys are the names of operations in the catalogue. An operation that is missing here is sent
 * without variables, so a new one needs an entry only if it takes some.
 */
const variables: Record<string, object> = {
  AuthKavuPasswordSignIn: { email: 'guest@talvero.example', password: 'mountains' },
  AuthKavuPasswordSignUp: credentials,
  AuthResetPassword: credentials,
  AuthUserStatus: credentials,
  AuthUserVerified: credentials,
  UserUpdateProfile: { input: { firstName: 'Ada' } },
  UserUpdateAvatar: { data: 'aGVsbG8=' },
  UserUpdateLanguage: { languageCode: 'de' },
  ForgetAccount: { input: { regulatoryCompliance: 'GDPR' } },
  SendUserFeedbackEmail: { input: { subject: 'Buses', body: 'More of them, please' } },
  SelfDeclarationSetUserDeclarations: { declarationIds: ['hiking'] },
  FavoriteGetFavorites: favorite,
  FavoriteAddFavorite: favorite,
  FavoriteRemoveFavorite: favorite,
  GetUpdatedExploreContent: { lastSyncTimestamp: '2025-01-01T00:00:00Z' },
  ContentGetFeed: { feedId: 'explore' },
  GetOnboardingPoiDefinitions: { input: { poiDeclarationValues: ['museums'] } },
  MembershipProgramById: { id: 'memberships' },
  MembershipGetDefinition: { id: 'gaeste-der-lorvent' },
  MembershipClaimCode: claimCode,
  MembershipClaimCodeOffline: claimCode,
  MembershipSubmitApplication: {
    input: { membershipDefinitionId: 'second-home', applicationData: form },
  },
  MembershipGetApplicationDetails: { id: 'application-2041' },
  MembershipGetOffer: { id: 'free-bus' },
  MembershipGetOfferAndAvailability: { id: 'free-bus' },
  MembershipOfferRedemptionQrPayload: { input: { offerId: 'free-bus', userId: GUEST_ID } },
  MembershipOfferRedemption: { offerRedemptionId: 'a-redemption' },
  MembershipRedeemedCard: { offerRedemptionId: 'a-redemption' },
  AdminMembershipClaimOfferPreview: { input: { offlineInput: { activationCode: 'TLV-0482' } } },
  AdminMembershipClaimOffer: { input: { offerId: 'free-bus', eligibleMembershipId: 'a-membership' } },
  GetLiveLandingById: { id: 'talvero' },
  SlopeMapGetStaticData: { id: 'corn-fura', pixelDensity: 2 },
  GetWeatherForecastFromLanding: { id: 'talvero' },
  ContentLiveGetWebcamGroupById: { groupId: 'talvero' },
  GetSnowReportFromLanding: { id: 'talvero' },
  AddToParty: { input: guest },
  UpdateParty: { input: { ...guest, id: 'lio' } },
  ValidateParty: { input: guest },
  ShopAddToCart: { input: [product] },
  ShopUpdateCart: { input: [product] },
  ShopRemoveFromCart: { input: { upid: product.upid, cartItemId: 'a-line' } },
  ShopApplyPromoCode: { input: { code: 'SUMMER' } },
  ShopRemovePromoCode: { input: { code: 'SUMMER' } },
  ShopValidateProductConfigurations: { input: [product] },
  ShopHasCompletedWebviewPurchase: {
    supplierVerificationData: { supplierVerificationData: 'a-payment' },
  },
  ShopRemoveSavedCreditCard: { cardId: 'a-card' },
  ShopCreateAddress: { input: address },
  ShopUpdateAddress: { input: { ...address, id: 'home' } },
  ShopRemoveAddress: { id: 'an-address' },
  ShopInitializeWebviewPayment: { input: { paymentMethodTypeId: 'card', addressId: 'home' } },
  GetOrderDetails: { input: { orderId: '20431' } },
  ShopGetGiftcard: { giftcardCode: 'TALV 2042 QM8D' },
  ShopGetUserAccountCreditTransactions: { limit: 10, page: 1 },
  GetShopSections: { input: { sectionId: 'tickets', categoryId: '', showHiddenProducts: false } },
  GetShopProduct2: { input: { upid: product.upid, showHiddenProducts: false } },
  GetShopProductOffer3: { input: { productConfigOfInterest: product, allProductConfigs: [product] } },
  getShopSignUrl0: { input: { unsignedUrl: 'https://shop.example' } },
}

/** These end the session that they are sent with. */
const lastOperations = ['AuthKavuSignOut', 'RejectPrivacyPolicy', 'ForgetAccount']
/** Nobody has shown a code or paid yet. */
const undecided = ['redemption', 'shopHasCompletedWebviewPurchase0']

test.each(Object.entries(catalogue))(
  '%s is answered, and comes out of the cache as it went in',
  async (name, document) => {
    // With the seeded guest, ForgetAccount would delete the account and every later case would
    // fail as signed out. Each of these operations gets a fresh account, named after it so that no
    // address is used twice.
    const guest = lastOperations.includes(name) ? await server.signUp(`${name}@talvero.example`) : seededGuest
    const { data, errors } = await server.send(name, variables[name], guest)
    // Checked first, because a failed field would otherwise show up below as a mere missing value.
    expect(errors).toBeUndefined()

    // A document can hold fragments beside its operation, so the operation is picked by its kind.
    const operation = document.definitions.find(definition => definition.kind === Kind.OPERATION_DEFINITION)
    for (const field of operation?.selectionSet.selections ?? []) {
      // Fragments at the top level have no name to look up. `undecided` is compared with the
      // schema's name of the field, not its alias.
      if (field.kind !== Kind.FIELD || undecided.includes(field.name.value)) continue
      // The answer uses the alias where there is one. `expect.anything()` accepts false, 0 and
      // empty lists but neither null nor undefined, so an address that is not signed up still
      // passes with false.
      expect(data).toHaveProperty((field.alias ?? field.name).value, expect.anything())
    }

    // Mutations are done here; only the results of queries are written to the cache and read back.
    if (operation?.operation !== 'query') return
    // The cache tells objects apart by their type name and id, so the query asks for `__typename`
    // as well. Writing and reading share this query and its variables; with others the cache would
    // look under a different key.
    const query = { query: addTypenameToDocument(document), variables: variables[name] }
    apolloCache.writeQuery({ ...query, data })
    // Fails if two objects in the answer share an identity but differ in content, as the cache
    // merges them, or if a field is lost on the way.
    expect(apolloCache.readQuery(query)).toEqual(data)
  },
)
