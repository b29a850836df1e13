import { navigateToTransportTimetableScreen } from 'common/core/navigation/NavigationService'
import type { TripParams } from '../service/publicTransport'

export const openConnections = (
  { departureId, departureName, arrivalId, arrivalName }: TripParams,
  lateDeparture?: string,
) =>
  navigateToTransportTimetableScreen('TransportTimetableConnections', {
    departureId,
    departureName,
    arrivalId,
    arrivalName,
    lateDeparture,
  })
