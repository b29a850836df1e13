/*
 * Lets the guest mark a range of days in a full-screen calendar and hands it on when saved. The
 * marked range is local state, seeded from the props; each press on a day passes through
 * `getValidDateRangeForEventSelection`, which returns the next range. The props change only if the
 * owner reacts to `onSave`.
 */
import { getCalendarFormattedDates } from 'common/base/dateTime/getCalendarFormattedDates'
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { CalendarListDatePicker } from 'common/components/forms/CalendarListDatePicker'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { FilledContainer } from 'common/components/layout'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { ModalFooter } from 'common/components/modals/ModalFooter'
import { useAnimatedBoolean } from 'common/core/hooks/state'
import { useTheme } from 'common/theme/useTheme'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { type DayRange, getValidDateRangeForEventSelection } from './getValidDateRangeForEventSelection'

interface EventCalendarModalProps {
  isVisible: boolean
  /** "YYYY-MM-DD", or empty. */
  startDate: string
  endDate: string
  onClose: () => void
  /**
   * Gets two filled days: if only 2027-03-10 is marked, it is passed as both start and end.
   */
  onSave: (start: string, end: string) => void
}

/** Picks up to a week. Days that were marked and not saved are still there at the next opening. */
export const EventCalendarModal = observer(function EventCalendarModal({
  isVisible,
  startDate,
  endDate,
  onClose,
  onSave,
}: EventCalendarModalProps) {
  const { colors, components } = useTheme()
  // These are names of theme colours, looked up in `colors` below.
  const { selectionColor, textColor } = components.eventCalendarPicker
  // Drawing the months would make the sheet stutter on its way in.
  const [hasArrived, setArrived, setGone] = useAnimatedBoolean(false)
  const [{ start, end }, setRange] = useState<DayRange>({ start: startDate, end: endDate })
  // Runs when the saved days change, not when the sheet opens or closes. That is why unsaved marks
  // survive closing, and why a change from outside replaces them.
  useEffect(() => setRange({ start: startDate, end: endDate }), [startDate, endDate])

  // The calendar is mounted once the modal reports that it is shown and dropped once it is hidden,
  // so every opening starts with the loading indicator. Saving needs at least a start day.
  return (
    <FullScreenModal
      isVisible={isVisible}
      onRequestClose={onClose}
      onModalShow={setArrived}
      onModalHide={setGone}
    >
      <ModalHeader title={t('Event calendar modal - Modal title', 'Event calendar')} hideModal={onClose} />
      <FilledContainer>
        {hasArrived ? (
          <CalendarListDatePicker
            minDate={getTodaysDate()}
            {...getCalendarFormattedDates([start, end], colors[selectionColor], colors[textColor])}
            onDayPress={day => setRange(getValidDateRangeForEventSelection(day, start, end))}
          />
        ) : (
          <FullScreenLoadingIndicator />
        )}
      </FilledContainer>
      <ModalFooter
        buttonText={t('Event calendar modal - Set dates', 'Set your dates')}
        disabled={!start}
        onPress={() => onSave(start, end || start)}
      />
    </FullScreenModal>
  )
})
