/*
 * Chooses the message for an empty list: when a table booking is configured but its service is not
 * connected, that is given as the reason instead of the search criteria.
 */
import { t } from 'i18next'
import type { TableBookingStoreBase } from '../booking/TableBookingStoreBase'
import { noBookingServiceText } from '../booking/tableBooking'

export const noResultsText = ({ config, service }: TableBookingStoreBase) =>
  config && !service.isConnected
    ? noBookingServiceText()
    : t('Bottom Drawer - empty list message', "We couldn't find any results for your search/filter criteria.")
