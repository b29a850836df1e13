/*
 * Builds the membership data that the server starts with: one guest's past and current stay, a
 * rejected application and one claim, next to the offers, definitions and programs. The dates are
 * relative to the time of seeding, so the data fits whatever day the server starts on. The current
 * stay goes further and recomputes its dates whenever they are read, which keeps a card active on
 * a server that runs for weeks.
 */
import { randomUUID } from 'node:crypto'
import type { Moment } from 'moment-timezone'
import { localNow } from '../../localTime'
import { GUEST_ID } from '../accounts/seedAccounts'
import type { Localized } from '../Localized'
import type { UserInput } from './answersOfForm'
import { definitions, programs } from './definitions'
import { seedOffers } from './offers'

export interface Membership {
  id: string
  membershipNumber: string
  /** Nobody for a card that staff activated for a guest without the app. */
  userId: string | null
  source: 'CODE' | 'APPLICATION' | 'EVENT' | 'OFFLINE'
  definitionId: string
  activationCode: string | null
  startDate: string
  endDate: string | null
  inputData: UserInput[]
}

interface Review {
  id: string
  status: 'UNDER_REVIEW' | 'APPROVED' | 'REJECTED'
  reason: Localized | null
  reviewedBy: string
  createdAt: string
}

export interface Application {
  id: string
  userId: string
  definitionId: string
  status: 'SUBMITTED' | Review['status']
  applicationNumber: string
  createdAt: string
  applicationData: UserInput[]
  reviews: Review[]
}

/** What a guest shows to the staff, from the moment the code is on the screen. */
export interface Redemption {
  id: string
  offerId: string
  userId: string
  signature: string
  status: 'PENDING' | 'SUCCESSFUL' | 'ERROR'
  /**
   * Staff redeeming the offer set this together with the status and the input data.
   */
  createdAt: string | null
  inputData: UserInput[] | null
}

/** An offer that was redeemed. */
export interface Claim {
  id: string
  offerId: string
  membershipId: string
  userId: string | null
  createdAt: string
}

export function seedMemberships() {
  const now = localNow()

  // The id and both dates are getters, so they follow whatever start returns at that moment.
  // Copying such a card with a spread would freeze them.
  const stay = (membershipNumber: string, start: () => Moment, nights: number): Membership => ({
    get id() {
      return `${membershipNumber} ${this.startDate}`
    },
    membershipNumber,
    userId: GUEST_ID,
    source: 'CODE',
    definitionId: 'gaeste-der-lorvent',
    activationCode: `TLV-${membershipNumber.slice(-4)}`,
    get startDate() {
      return start().startOf('day').format()
    },
    get endDate() {
      // With 7 nights, a stay from 1 June ends on 8 June at the last moment of the day, so the day
      // of departure still counts.
      return start().add(nights, 'days').endOf('day').format()
    },
    inputData: [
      {
        __typename: 'IntegerUserInput',
        id: 'children-under-16',
        title: { en: 'Children under 16', de: 'Kinder unter 16' },
        value: 2,
      },
    ],
  })
  // The day after the last stay has ended the next one begins, for as long as the server runs.
  const nights = 7
  // A stay of 7 nights covers 8 days, so the cycle is 8 days long. Ten days after the first
  // arrival, 10 % 8 is 2, and the latest arrival is day 8, two days ago. On the day of seeding the
  // difference is 2, which gives the first arrival itself.
  const latestArrival = () => {
    // The clone keeps now intact, which the other seed dates are still derived from.
    const first = now.clone().subtract(2, 'days').startOf('day')
    const days = localNow().startOf('day').diff(first, 'days')
    return first.add(days - (days % (nights + 1)), 'days')
  }
  const current = stay('100482', latestArrival, nights)
  const memberships = [stay('100127', () => now.clone().subtract(1, 'year'), 5), current]

  const reviewed = now.clone().subtract(10, 'weeks')
  const applications: Application[] = [
    {
      id: 'application-2041',
      userId: GUEST_ID,
      definitionId: 'second-home',
      status: 'REJECTED',
      applicationNumber: '2041',
      createdAt: reviewed.clone().subtract(1, 'day').format(),
      applicationData: [
        {
          __typename: 'StringUserInput',
          id: 'street',
          title: { en: 'Street and number of the flat', de: 'Strasse und Nummer der Wohnung' },
          value: 'Via Maistra 12',
        },
      ],
      reviews: [
        {
          id: randomUUID(),
          status: 'REJECTED',
          reason: {
            en: 'The municipality knows this address as a holiday rental. For your stay there the guest card is the right one.',
            de: 'Die Gemeinde führt diese Adresse als Ferienwohnung. Für deinen Aufenthalt dort ist die Gästekarte die richtige.',
          },
          reviewedBy: 'Talvero',
          createdAt: reviewed.format(),
        },
      ],
    },
  ]
  // The id of the current card is read once here, so this claim stays with the stay of the seeding
  // day. When the next stay begins, the card's id changes with its start date, and the earlier
  // claim no longer counts against it. Yesterday lies within the stay, which began two days ago.
  const claims: Claim[] = [
    {
      id: randomUUID(),
      offerId: 'museum-day',
      membershipId: current.id,
      userId: GUEST_ID,
      createdAt: now.clone().subtract(1, 'day').format(),
    },
  ]

  // The definitions and programs are the imported objects themselves, shared by each call, while
  // the arrays built above are new every time.
  return {
    definitions,
    programs,
    ...seedOffers(),
    memberships,
    applications,
    claims,
    redemptions: [] as Redemption[],
  }
}
