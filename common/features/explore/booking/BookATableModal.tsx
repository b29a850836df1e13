/*
 * Shows a full-screen sheet with three wheels for the number of guests, the day and the time. The
 * choice is held in `BookATableModal` and not in `Wheels`, so it outlives the wheels, which exist
 * only while the sheet is open. Each time they mount, and whenever the day changes, the choice
 * passes through `upcomingRequest`. It reaches the caller only through `onSave`.
 */
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import {
  getDatePickerItemsForNumDays,
  getTimePickerItemsWithHalfHourInterval,
} from 'common/base/dateTime/pickerItems'
import { MultiPickerSingleRow } from 'common/components/forms/MultiPickerSingleRow'
import { Header } from 'common/components/header/Header'
import { ContentContainer, FilledContainer } from 'common/components/layout'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { ModalFooter } from 'common/components/modals/ModalFooter'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { type Dispatch, type SetStateAction, useEffect, useMemo, useState } from 'react'
import { type TableBookingConfig, upcomingRequest } from './tableBooking'

/**
 * The wheel offers 1 to 8.
 */
const MOST_GUESTS = 8
const DAYS_AHEAD = 100

interface BookATableModalProps {
  isVisible: boolean
  /** Counts once; from then on the wheels stay where the guest has left them. */
  initialConfig: TableBookingConfig
  /**
   * The sheet does not hide itself: after `onClose` or `onSave` the caller has to change
   * `isVisible`.
   */
  onClose: () => void
  onClear?: () => void
  onSave: (numGuests: number, date: string, time: string) => void
}

/** Asks for how many, on which day and when. */
export function BookATableModal({
  isVisible,
  initialConfig,
  onClose,
  onClear,
  onSave,
}: BookATableModalProps) {
  // `useState` reads its argument on the first render only, so a later `initialConfig` is ignored
  // until the component is mounted anew.
  const [picked, setPicked] = useState(initialConfig)
  return (
    <FullScreenModal isVisible={isVisible}>
      <Header
        title={t('Table booking - Book a table label', 'Book a table')}
        showCloseButton
        onBackPress={onClose}
        onClear={onClear}
      />
      <FilledContainer marginTop="std">
        <Wheels picked={picked} setPicked={setPicked} />
        <ContentContainer marginTop="std">
          <Body.small color="gray5">
            {t(
              'Table booking - Message about limited restaurants and calling for availability',
              '*Not all restaurants are bookable in the app. You can always call for availability.',
            )}
          </Body.small>
        </ContentContainer>
      </FilledContainer>
      <ModalFooter
        buttonText={t('Book a table modal - Save button text', 'Find a table')}
        onPress={() => onSave(picked.numGuests, picked.date, picked.time)}
      />
    </FullScreenModal>
  )
}

interface WheelsProps {
  picked: TableBookingConfig
  setPicked: Dispatch<SetStateAction<TableBookingConfig>>
}

/** Apart from the sheet, so that the days are listed only while it is open. */
const Wheels = observer(function Wheels({ picked, setPicked }: WheelsProps) {
  // The initializer runs once per mount, so turning a wheel does not rebuild these lists. The
  // labels keep the language they were made in until the next opening.
  const [{ guests, times }] = useState(() => ({
    guests: Array.from({ length: MOST_GUESTS }, (_, index) => ({
      value: index + 1,
      label: guestsText(index + 1),
    })),
    times: getTimePickerItemsWithHalfHourInterval(),
  }))
  // Both the list of days and the effect below depend on this value: when it changes, the list is
  // built again and the choice is checked again.
  const today = getTodaysDate()
  const days = useMemo(() => getDatePickerItemsForNumDays(DAYS_AHEAD, today), [today])
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was left may have passed by the next opening or day
  useEffect(() => setPicked(upcomingRequest), [today])
  // Merges into the latest config instead of the rendered one, so two wheels that settle in quick
  // succession do not undo each other's change.
  const pick = (change: Partial<TableBookingConfig>) => setPicked(config => ({ ...config, ...change }))
  return (
    <MultiPickerSingleRow<[number, string, string]>
      pickers={[
        { items: guests, selectedValue: picked.numGuests, onValueChange: numGuests => pick({ numGuests }) },
        { items: days, selectedValue: picked.date, onValueChange: date => pick({ date }) },
        { items: times, selectedValue: picked.time, onValueChange: time => pick({ time }) },
      ]}
    />
  )
})

/**
 * i18next chooses the form by `count`: 1 gives "1 Guest" and 2 gives "2 Guests" where the defaults
 * apply.
 */
const guestsText = (count: number) =>
  t('Table booking - number of guests label', {
    defaultValue: '{{count}} Guest',
    defaultValue_plural: '{{count}} Guests',
    count,
  })
