/*
 * Shows guests, date and time as rows that open one shared picker. The picker starts from the
 * current config, and nothing changes outside it until it is saved; then the parent receives a new
 * config, and the rows show it once it comes back as a prop.
 */
import { getDateLabelForPicker } from 'common/base/dateTime/dateLabels'
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { ProductConfigGroup, ProductConfigItem } from 'common/components/forms/ProductConfigGroup'
import { useBoolean } from 'common/core/hooks/state'
import { t } from 'i18next'
import { BookATableModal } from '../BookATableModal'
import type { TableBookingConfig } from '../tableBooking'

interface ReservationDetailsProps {
  config: TableBookingConfig
  setConfig: (config: TableBookingConfig) => void
}

export function ExploreTableBookingReservationDetails({ config, setConfig }: ReservationDetailsProps) {
  // One flag serves all the rows, because the picker saves guests, date and time together.
  const [isPickerVisible, showPicker, hidePicker] = useBoolean(false)
  return (
    <>
      <SectionHeadline
        headline={t('Table Booking - Step 1 - Configure your reservation', '1. Configure your reservation')}
      />
      <ProductConfigGroup marginBottom="semi">
        <ProductConfigItem
          icon="users"
          text={t('Table Booking - Configuration number of guests', 'Number of guests')}
          value={String(config.numGuests)}
          onPress={showPicker}
        />
        <ProductConfigItem
          icon="calendar-date"
          text={t('Table Booking - Configuration date', 'Date')}
          value={getDateLabelForPicker(config.date)}
          onPress={showPicker}
        />
        <ProductConfigItem
          icon="time"
          text={t('Table Booking - Configuration desired time', 'Desired time')}
          value={config.time}
          onPress={showPicker}
        />
      </ProductConfigGroup>
      <BookATableModal
        isVisible={isPickerVisible}
        initialConfig={config}
        onClose={hidePicker}
        onSave={(numGuests, date, time) => {
          // This is a new record even if the values are the same. useFreeTables compares requests
          // by identity, so each save searches again and drops the table selected before.
          setConfig({ numGuests, date, time })
          hidePicker()
        }}
      />
    </>
  )
}
