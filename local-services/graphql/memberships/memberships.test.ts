/*
 * Drives the membership API through a test server as guests and staff would, and checks the
 * redemption rules directly in a table at the end. One server serves all tests, so claimed cards
 * and redemptions stay from one test to the next; each successful activation therefore uses a code
 * of its own. Time is moved by replacing `moment.now`, which reaches the server's code as well.
 */
import moment from 'moment-timezone'
import { localNow, localTime } from '../../localTime'
import { startTestServer } from '../../testClient'
import { nextRedemption } from './redemptionRules'

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.stop())
// Puts the real clock back, or a test that moves time would shift the days of the ones after it.
afterEach(() => jest.restoreAllMocks())

/**
 * Counts from the clock at the time of the call, so after `moment.now` is replaced, `day(0)` is
 * the replaced day.
 */
const day = (days: number) => localNow().add(days, 'days').format('YYYY-MM-DD')
/**
 * Valid by default: a stay from today to three days ahead with one answered question. The tests
 * change only the code or the dates they are about.
 */
const claim = (code: string, startDate = day(0), endDate = day(3)) => ({
  input: {
    membershipDefinitionId: 'gaeste-der-lorvent',
    code,
    dateRange: { startDate, endDate },
    inputData: { dateRangeInputs: [], integerInputs: [{ id: 'children-under-16', value: 2 }] },
  },
})

test('a guest activates a card, shows an offer, and staff redeem it once', async () => {
  const guest = await server.signUp('card@talvero.example')
  const staff = await server.signIn('staff@talvero.example')
  const offerId = 'cable-car'
  const availability = async () =>
    (await server.send('MembershipGetOfferAndAvailability', { id: offerId }, guest)).data.availability
  // A new guest has no card yet, so the offer is neither granted nor available.
  expect(await availability()).toMatchObject({ hasMembership: false, available: false })

  const activated = await server.send('MembershipClaimCode', claim('TLV-1234'), guest)
  expect(activated.data.membershipClaimCode).toMatchObject({
    __typename: 'MembershipUserMembership',
    inputData: [{ id: 'children-under-16', title: 'Children under 16', integerValue: 2 }],
  })
  expect(await availability()).toMatchObject({
    hasMembership: true,
    available: true,
    nextAvailableDate: null,
  })

  // The payload is given out only for the signed-in user's own id, so the test has to fetch that
  // first.
  const { data: profile } = await server.send('UserGetProfile', {}, guest)
  const shown = { offerId, userId: profile.profile.id }
  const { data: payload } = await server.send('MembershipOfferRedemptionQrPayload', { input: shown }, guest)
  const { qrPayload, offerRedemptionId } = payload.qrPayloadData
  const status = async () =>
    (await server.send('MembershipOfferRedemption', { offerRedemptionId }, guest)).data.redemption.status
  expect(await status()).toBe('PENDING')

  // Offer and user are right and only the signature differs, which shows that the signature alone
  // decides here.
  const forged = { input: { onlineInput: { ...shown, signature: 'forged' } } }
  const refused = await server.send('AdminMembershipClaimOfferPreview', forged, staff)
  expect(refused.data.adminMembershipClaimOfferPreview.__typename).toBe('MembershipInvalidQrPayloadError')

  const scanned = { input: { onlineInput: { ...shown, signature: qrPayload.signature } } }
  const preview = await server.send('AdminMembershipClaimOfferPreview', scanned, staff)
  // The preview names the card that the offer can be redeemed with, and the claim needs its id.
  const { eligibleMembershipId } = preview.data.adminMembershipClaimOfferPreview
  const redeem = async () =>
    (await server.send('AdminMembershipClaimOffer', { input: { offerId, eligibleMembershipId } }, staff)).data
      .adminMembershipClaimOffer
  expect(await redeem()).toMatchObject({
    __typename: 'MembershipClaimedOfferExtended',
    userEmail: 'card@talvero.example',
  })
  // The claim carried just the offer and the card, yet the guest's pending redemption has changed:
  // this is how the phone learns of the success.
  expect(await status()).toBe('SUCCESSFUL')
  expect(await redeem()).toMatchObject({ __typename: 'MembershipOfferAlreadyClaimedError', offerId })
  // The card is still valid but `cable-car` is a one-time offer, so no next date is left. The
  // resolver's undefined arrives as null.
  expect(await availability()).toMatchObject({
    hasMembership: true,
    available: false,
    nextAvailableDate: null,
  })
})

// The code in small letters with a trailing space must be recognised as TLV-0482, or the outcome
// would be "not found" instead of "already claimed". TLV-2001 can stand in two rows because
// neither activates it.
test.each([
  ['an unknown code', claim('nonsense'), 'MembershipCodeNotFoundError'],
  ['a code of another guest, as a phone writes it,', claim('tlv-0482 '), 'MembershipCodeAlreadyClaimedError'],
  ['no last day', claim('TLV-2001', day(0), ''), 'MembershipCodeEndDateMissingError'],
  ['days gone by', claim('TLV-2001', day(-4), day(-1)), 'MembershipCodeInvalidDateError'],
])('%s does not activate a card', async (_case, input, outcome) => {
  const guest = await server.signIn('guest@talvero.example')
  const { data } = await server.send('MembershipClaimCode', input, guest)
  expect(data.membershipClaimCode.__typename).toBe(outcome)
})

test('a stay begins today, also when the services have run over midnight', async () => {
  // The server was started on the real day, so dates worked out once at the start would now be a
  // day behind.
  jest.spyOn(moment, 'now').mockReturnValue(localNow().add(1, 'day').valueOf())
  const { data } = await server.send('MembershipGetDefinition', { id: 'gaeste-der-lorvent' })
  expect(data.membershipDefinition.dateRange).toMatchObject({ minimumDate: day(0), initialStartDate: day(0) })
})

test('an offer waits for the first day of a card, and is not promised for after its last', async () => {
  const guest = await server.signUp('stay@talvero.example')
  const staff = await server.signIn('staff@talvero.example')
  const availability = async (id: string) =>
    (await server.send('MembershipGetOfferAndAvailability', { id }, guest)).data.availability
  await server.send('MembershipClaimCode', claim('TLV-5001', day(1), day(2)), guest)
  // Midnight at the start of tomorrow in local time, the first moment of the card claimed above.
  const firstDay = localTime(day(1)).format()
  expect(await availability('cable-car')).toMatchObject({
    hasMembership: true,
    available: false,
    nextAvailableDate: firstDay,
  })

  // On the day on which one card ends and the next begins, the offer of the first is used up, and the other's not.
  await server.send('MembershipClaimCode', claim('TLV-5002', day(2), day(3)), guest)
  // Goes the whole way from the guest's code through the preview to the claim. The preview picks
  // the card, so the result tells which one was used.
  const redeem = async (offerId: string) => {
    const { data: profile } = await server.send('UserGetProfile', {}, guest)
    const shown = { offerId, userId: profile.profile.id }
    const { data } = await server.send('MembershipOfferRedemptionQrPayload', { input: shown }, guest)
    const onlineInput = { ...shown, signature: data.qrPayloadData.qrPayload.signature }
    const preview = await server.send('AdminMembershipClaimOfferPreview', { input: { onlineInput } }, staff)
    const { eligibleMembershipId } = preview.data.adminMembershipClaimOfferPreview
    const input = { offerId, eligibleMembershipId }
    return (await server.send('AdminMembershipClaimOffer', { input }, staff)).data.adminMembershipClaimOffer
  }
  // Noon of the day that is the last of TLV-5001 and the first of TLV-5002. It is computed before
  // the clock is replaced, since `day` would count from the new time afterwards.
  const changeover = moment(day(2)).add(12, 'hours').valueOf()
  jest.spyOn(moment, 'now').mockReturnValue(changeover)
  // The order matters: the card that began first is used up first, and the offer stays available
  // until the second is used too.
  for (const activationCode of ['TLV-5001', 'TLV-5002']) {
    expect(await availability('cable-car')).toMatchObject({ available: true })
    expect(await redeem('cable-car')).toMatchObject({ activationCode })
  }
  expect(await availability('cable-car')).toMatchObject({ hasMembership: true, nextAvailableDate: null })

  // A day later it is the last day of TLV-5002. `museum-day` is a daily offer, so its next
  // redemption would come tomorrow at the earliest, when the card has ended; hence no date is
  // given.
  jest.spyOn(moment, 'now').mockReturnValue(changeover + 24 * 3600_000)
  await redeem('museum-day')
  expect(await availability('museum-day')).toMatchObject({
    hasMembership: true,
    available: false,
    nextAvailableDate: null,
  })
})

test('the sample guest has a card, and something to redeem with it, in any month', async () => {
  const guest = await server.signIn('guest@talvero.example')
  const start = Date.now()
  // 200 days lie beyond a season that ends with the fourth month from now, so the last round
  // passes only if both the season and the sample card move along with the clock.
  for (const days of [0, 5, 6, 200]) {
    // `start` comes from `Date.now`, which is not replaced, so the offsets do not add up from
    // round to round.
    jest.spyOn(moment, 'now').mockReturnValue(start + days * 24 * 3600_000)
    const { data } = await server.send('MembershipGetOfferAndAvailability', { id: 'cable-car' }, guest)
    expect(data.availability).toMatchObject({ hasMembership: true, available: true })
  }
})

// Both calls come from a signed-in guest. Being signed in is not enough for either: each answers
// with an error type of its own.
test('only staff act on the cards of others', async () => {
  const guest = await server.signIn('guest@talvero.example')
  const offline = await server.send('MembershipClaimCodeOffline', claim('TLV-3001'), guest)
  expect(offline.data.adminMembershipClaimCodeOffline.__typename).toBe('MembershipCodeOfflineForbiddenError')
  const preview = { input: { offlineInput: { activationCode: 'TLV-0482' } } }
  const { data } = await server.send('AdminMembershipClaimOfferPreview', preview, guest)
  expect(data.adminMembershipClaimOfferPreview.__typename).toBe('MembershipUnauthorizedOfferRedemptionError')
})

test('a claim by somebody who is not staff leaves the shown code pending', async () => {
  const guest = await server.signIn('guest@talvero.example')
  const { data: landing } = await server.send('MembershipLanding', {}, guest)
  const { id: eligibleMembershipId, userId } = landing.activeOrUpcoming[0]
  const offerId = 'cable-car'
  const shown = await server.send('MembershipOfferRedemptionQrPayload', { input: { offerId, userId } }, guest)

  const stranger = await server.signUp('stranger@talvero.example')
  const claimed = await server.send(
    'AdminMembershipClaimOffer',
    { input: { offerId, eligibleMembershipId } },
    stranger,
  )

  // The first test shows that a successful claim turns the shown code to SUCCESSFUL. A refused one
  // must stop before that step, or the guest's phone would report a redemption that never took
  // place.
  expect(claimed.data.adminMembershipClaimOffer.__typename).toBe('MembershipOfferUnavailableError')
  const { offerRedemptionId } = shown.data.qrPayloadData
  const { data } = await server.send('MembershipOfferRedemption', { offerRedemptionId }, guest)
  expect(data.redemption.status).toBe('PENDING')
})

describe('an offer for workdays of June', () => {
  // 2 June 2025 is a Monday and 30 June is a Monday too, so the window opens and closes on a
  // workday.
  const offer = {
    availability: [
      { dateFrom: localTime('2025-06-02').format(), dateTo: localTime('2025-06-30T23:59').format() },
    ],
    availabilityWeekDays: [1, 2, 3, 4, 5],
  }
  // Waiting times count in calendar days, not hours: a weekly offer redeemed on the 4th at 10:00
  // is free again on the 11th at 8:00, two hours short of a full week. Redeemed on Friday the 6th,
  // a daily offer skips the weekend to Monday the 9th. A weekly one redeemed on the 27th would be
  // due on 4 July, after the window, so nothing is left.
  test.each([
    ['UNLIMITED', '2025-06-04T10:00', '2025-06-04T11:00', '2025-06-04T11:00'],
    ['DAILY', '2025-06-04T10:00', '2025-06-04T11:00', '2025-06-05T00:00'],
    ['DAILY', '2025-06-06T10:00', '2025-06-06T11:00', '2025-06-09T00:00'],
    ['WEEKLY', '2025-06-04T10:00', '2025-06-11T08:00', '2025-06-11T08:00'],
    ['WEEKLY', '2025-06-27T10:00', '2025-06-28T08:00', undefined],
    ['ONE_TIME', '2025-06-04T10:00', '2025-06-11T08:00', undefined],
    ['ONE_TIME', undefined, '2025-06-01T08:00', '2025-06-02T00:00'],
  ] as const)('that is %s and was redeemed %s is at %s next redeemed %s', (frequency, last, now, next) => {
    // The current time is passed in, so these cases need no replaced clock.
    const found = nextRedemption(
      { ...offer, claimFrequency: frequency },
      last && localTime(last).format(),
      localTime(now),
    )
    // Where no redemption is expected, both sides are undefined; otherwise the formatted times are
    // compared.
    expect(found?.format()).toBe(next && localTime(next).format())
  })
})
