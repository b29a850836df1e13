/*
 * Builds and starts a second plan with a single event, the submitted membership application, which
 * reaches the services through the same logAvoEvent as the events of AvoKavu.
 */
import { logAvoEvent, planOptions, whenEnabled } from './avoForwarding'
import { createTrackingPlan, type PlannedEvents } from './plan/createTrackingPlan'
import ids from './plan/lorventPlanIds.json'

interface Values {
  membershipId: string
  membershipType: string
}

const events = {
  userMembershipApplicationSubmitted: { properties: ['membershipId', 'membershipType'] },
} as const satisfies PlannedEvents<Values>

/** The plan of the guest-card programme, which another edition shares. */
export const AvoLorvent = createTrackingPlan<Values, typeof events>(events, ids)

// The event sets no user properties, so there is no handler for them.
AvoLorvent.initAvo(planOptions, {}, { logEvent: whenEnabled(logAvoEvent) })
