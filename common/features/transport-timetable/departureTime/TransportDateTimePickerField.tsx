/*
 * Shows the departure time as a tappable row and opens the picker for it. The time shown comes
 * from the search below, the store or the clock, in that order. Saving writes the new time to the
 * timetable store of the nearest context and loads connections for it, so the same field works on
 * any screen that provides such a store.
 */
import { momentTz } from 'common/base/dateTime/momentTz'
import { TouchableRow } from 'common/components/touchables'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { useBoolean } from 'common/core/hooks/state'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { useServiceContext } from '../serviceContext'
import { useTransportTimetableContext } from '../transportTimetableContext'
import { DateTimerPickerModal } from './DateTimerPickerModal'
import { hasPassed, transportGetDateTimeString } from './departureTime'

interface PickerFieldProps extends Pick<FieldProps, 'bottomMargin'> {
  /** That of the connections below. */
  searchedDatetime?: string
}

export const TransportDateTimePickerField = observer(function TransportDateTimePickerField({
  searchedDatetime,
  bottomMargin,
}: PickerFieldProps) {
  const { timetableStore } = useTransportTimetableContext()
  const { publicTransportService } = useServiceContext()
  const { timeStore } = useGlobalContext()
  const now = timeStore.minuteIntervalDateTime
  // A chosen time that has passed becomes an empty string, so that the next line falls through to
  // the clock.
  const chosen = hasPassed(timetableStore.datetime, now) ? '' : timetableStore.datetime
  // At 14:07, a search for 14:00 shows 14:00 whatever was chosen. Without a search, a choice of
  // 15:30 shows, but one of 13:50 gives way to 14:07. The operator must be || since an empty
  // string has to fall through as well.
  const datetime = searchedDatetime || chosen || now
  const [isOpen, open, close] = useBoolean(false)
  // The clock must not turn the wheels under the guest's finger.
  const [openedWith, setOpenedWith] = useState(datetime)

  // Takes the time as it is at the tap. Until the next opening the modal keeps this copy, while
  // the row goes on following the clock.
  function openPicker() {
    setOpenedWith(datetime)
    open()
  }

  function save(date: string, time: string) {
    // "2024-03-05" and "09:15" join to a local time without an offset; momentTz reads it in its
    // own zone and format adds the offset.
    timetableStore.setDatetime(momentTz(`${date}T${time}`).format())
    close()
    // The call carries no time, so the store must have the new one before it. The sheet is already
    // closing by then and does not wait for the answer.
    timetableStore.loadConnections(publicTransportService, true)
  }

  return (
    <>
      <TransportFilterField
        icon="time"
        text={transportGetDateTimeString(datetime)}
        bottomMargin={bottomMargin}
        onPress={openPicker}
      />
      <DateTimerPickerModal
        datetime={openedWith}
        headline={t('Transport Timetable - date time picker modal headline', 'Departure date & time')}
        isVisible={isOpen}
        onClose={close}
        onSave={save}
      />
    </>
  )
})

interface FieldProps {
  icon: IconGlyphName
  text: string
  bottomMargin?: boolean
  onPress: () => void
}

/**
 * Presentation only: the field above decides on the text and on what a tap does.
 */
function TransportFilterField({ icon, text, bottomMargin, onPress }: FieldProps) {
  return (
    <TouchableRow
      height={44}
      alignItems="center"
      paddingHorizontal="small"
      marginBottom={bottomMargin ? 'xSmall' : undefined}
      onPress={onPress}
    >
      <KavuIcon name={icon} iconSize="small" color="actionTextColor" style={{ marginRight: 8 }} />
      <Body.std color="actionTextColor" fontWeight="semi">
        {text}
      </Body.std>
    </TouchableRow>
  )
}
