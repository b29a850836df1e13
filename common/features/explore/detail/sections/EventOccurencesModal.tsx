/*
 * Shows the occurrences of an event in a full-screen calendar, with a footer that tells the date
 * and time of the chosen one. The occurrences are turned into marks per day for the picker; a
 * pressed day is then looked up in the same list, and the result is kept as state for the footer.
 * Both directions go through daysAhead, so a day that is marked for an occurrence also leads back
 * to one.
 */
import { getTodaysDate, momentTz } from 'common/base/dateTime/momentTz'
import { CalendarListDatePicker } from 'common/components/forms/CalendarListDatePicker'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { CenteredContainer, FilledContainer, ModalFooterContainer } from 'common/components/layout'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { Body } from 'common/theme/typography'
import { useThemeColors, useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useMemo, useState } from 'react'
import type { EventOccurrence } from '../../records/ExploreContent'
import {
  datesOfSeveralDays,
  daysAhead,
  timeFromEventOccurrence,
  validEventOccurrences,
} from '../../records/eventOccurrences'

interface EventOccurencesModalProps {
  isVisible: boolean
  onClose: () => void
  occurrences: EventOccurrence[]
}

/** A dot tells that the day has a time. */
const getMarkedDatesForEventOccurrences = (
  occurrences: EventOccurrence[],
  today: string,
  selectedColor: string,
) => {
  // Read at each call and not once for the module, so that it follows the language in use.
  const accessibilityLabel = t('Event calendar occurences modal - Day of the event - label', 'takes place')
  // The picker below is told to disable days by default, so the marked ones state that they are
  // not disabled.
  const look = { selected: true, disabled: false, selectedColor, accessibilityLabel }
  // An occurrence gives one entry for each day that daysAhead returns. The result has one entry
  // per day: when two occurrences share a day, the later in the list decides about its dot.
  return Object.fromEntries(
    validEventOccurrences(occurrences, today).flatMap(occurrence =>
      daysAhead(occurrence).map(day => [day, { ...look, marked: !!occurrence.startTime }]),
    ),
  )
}

export const EventOccurencesModal = observer(function EventOccurencesModal({
  isVisible,
  onClose,
  occurrences,
}: EventOccurencesModalProps) {
  // Empty until the first press that hits an occurrence. AllOccurrences keeps this component
  // mounted while the modal is hidden, so the choice is still there when it opens again.
  const [chosen, setChosen] = useState<EventOccurrence>()
  const colors = useThemeColors()
  // The theme component names a color, and the palette turns that name into its value.
  const textColor = colors[useThemeComponents().eventCalendarPicker.textColor]
  // Memoized so that the picker gets the same object until the color changes, and not a new one at
  // each press.
  const theme = useMemo(() => ({ selectedDayTextColor: textColor, selectedDotColor: textColor }), [textColor])
  const today = getTodaysDate()
  // Today is a string and compares by its value, so the marks are built anew on a new day but not
  // at each render.
  const markedDates = useMemo(
    () => getMarkedDatesForEventOccurrences(occurrences, today, colors.accentColorDark),
    [occurrences, today, colors],
  )

  // A pressed day picks the first occurrence in the list that covers it: with 10:00 and 15:00 on
  // July 2, the footer tells 10:00. A day without one keeps the former choice. The footer is a
  // polite live region, so screen readers announce the new text, and its minimum height keeps the
  // calendar from moving when one line becomes two.
  return (
    <FullScreenModal isVisible={isVisible} onRequestClose={onClose}>
      <ModalHeader
        title={t('Event calendar occurences modal - Modal title', 'Event occurences')}
        hideModal={onClose}
      />
      <FilledContainer>
        <CalendarListDatePicker
          minDate={today}
          markedDates={markedDates}
          markingType="custom"
          disableByDefault
          additionalTheme={theme}
          onDayPress={day => setChosen(occurrences.find(one => daysAhead(one).includes(day)) ?? chosen)}
        />
      </FilledContainer>
      <ModalFooterContainer>
        <CenteredContainer aria-live="polite" style={{ minHeight: 44 }}>
          {chosen ? (
            <DayAndTime occurrence={chosen} />
          ) : (
            <Body.semi color="gray6" textAlign="center">
              {t('Explore event occurrences modal - footer info text', 'Select event for extra info')}
            </Body.semi>
          )}
        </CenteredContainer>
      </ModalFooterContainer>
    </FullScreenModal>
  )
})

/**
 * An occurrence over several days shows its range; for a single day that text is empty, and the
 * start date is written out instead, such as "July 2, 2024".
 */
function DayAndTime({ occurrence }: { occurrence: EventOccurrence }) {
  // Empty when the occurrence has no time, which turns the second line into a paler notice.
  const time = timeFromEventOccurrence(occurrence)
  return (
    <>
      <Body.semi color="gray6" fontWeight="semi">
        {datesOfSeveralDays(occurrence) || momentTz(occurrence.startDate).format('LL')}
      </Body.semi>
      <Body.small color={time ? 'gray6' : 'gray4'}>
        {time ||
          t('Explore event occurrences modal - no footer info', 'No times available for this occurrence')}
      </Body.small>
    </>
  )
}
