/*
 * Puts together the services that the server chooses from by the first part of the path. Services
 * with records of their own are created per call, so two servers in one process do not share
 * payments or uploads; the others are single objects used by all.
 */
import { cmsService } from './cms/cmsService'
import { createEventsService } from './events/eventsService'
import { createGraphqlService } from './graphql/graphqlService'
import { imagesService } from './imagesService'
import { mapService } from './map/mapService'
import { pagesService } from './pages/pagesService'
import { Payments } from './pay/Payments'
import { createPayService } from './pay/payService'
import type { Service } from './Service'
import { timetableService } from './timetable/timetableService'
import { Uploads } from './uploads/Uploads'
import { createUploadsService } from './uploads/uploadsService'
import { versionsService } from './versions/versionsService'

/** By the first part of their path. */
export function createServices(): Record<string, Service> {
  // The graphql and pay services must get the same instance, or a payment opened through one would
  // be unknown to the other.
  const payments = new Payments()
  const uploads = new Uploads()
  return {
    graphql: createGraphqlService({ payments, uploads }),
    cms: cmsService,
    versions: versionsService,
    events: createEventsService(),
    images: imagesService,
    map: mapService,
    timetable: timetableService,
    pay: createPayService(payments),
    pages: pagesService,
    uploads: createUploadsService(uploads),
  }
}
