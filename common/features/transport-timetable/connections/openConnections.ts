/*
 * Opens the connections screen with just the four trip fields, so that further properties of the
 * caller's object stay out of the route params.
 */
import { navigateToTransportTimetableScreen } from 'common/core/navigation/NavigationService'
import type { TripParams } from '../service/publicTransport'

export const openConnections = (
  { departureId, departureName, arrivalId, arrivalName }: TripParams,
  leavesNow = false,
) =>
  navigateToTransportTimetableScreen('TransportTimetableConnections', {
    departureId,
    departureName,
    arrivalId,
    arrivalName,
    leavesNow,
  })
