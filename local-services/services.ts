import { cmsService } from './cms/cmsService'
import { createEventsService } from './events/eventsService'
import { createGraphqlService } from './graphql/graphqlService'
import { pagesService } from './pages/pagesService'
import { Payments } from './pay/Payments'
import { createPayService } from './pay/payService'
import type { Service } from './Service'
import { timetableService } from './timetable/timetableService'
import { versionsService } from './versions/versionsService'

/** By the first part of their path. */
export function createServices(): Record<string, Service> {
  const payments = new Payments()
  return {
    graphql: createGraphqlService(payments),
    cms: cmsService,
    versions: versionsService,
    events: createEventsService(),
    timetable: timetableService,
    pay: createPayService(payments),
    pages: pagesService,
  }
}
