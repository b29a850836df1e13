/*
 * Lets the guest pick a departure day and a quarter of an hour on two wheels in a full-screen
 * sheet. The sheet holds the selection and the wheels report each turn to it; the caller learns of
 * it through onSave, as separate date and time strings. Closing calls onClose and passes no
 * selection on.
 */
import { laterDay } from 'common/base/dateTime/calendarDays'
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import {
  getDatePickerItemsForNumDays,
  getTimePickerItemsWith15MinuteInterval,
} from 'common/base/dateTime/pickerItems'
import { MultiPickerSingleRow } from 'common/components/forms/MultiPickerSingleRow'
import { Header } from 'common/components/header/Header'
import { FilledContainer } from 'common/components/layout'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { ModalFooter } from 'common/components/modals/ModalFooter'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useState } from 'react'
import { wheelPositionsFor } from './departureTime'

const DAYS_AHEAD = 100

interface DateTimerPickerModalProps {
  datetime: string
  headline: string
  isVisible: boolean
  onClose: () => void
  onSave: (date: string, time: string) => void
}

export function DateTimerPickerModal({
  datetime,
  headline,
  isVisible,
  onClose,
  onSave,
}: DateTimerPickerModalProps) {
  const [selection, select] = useState(() => wheelPositionsFor(datetime))
  // A new datetime replaces whatever has been turned so far, so the caller has to keep it
  // unchanged while the sheet is open.
  useEffect(() => select(wheelPositionsFor(datetime)), [datetime])

  return (
    <FullScreenModal isVisible={isVisible}>
      <Header title={headline} showCloseButton onBackPress={onClose} />
      <Wheels {...selection} onTurn={turned => select(old => ({ ...old, ...turned }))} onSave={onSave} />
    </FullScreenModal>
  )
}

interface WheelsProps extends Pick<DateTimerPickerModalProps, 'onSave'> {
  date: string
  time: string
  /**
   * A turn names one wheel only. The sheet merges it into the old selection, so turning the day
   * leaves the time alone.
   */
  onTurn: (turned: { date: string } | { time: string }) => void
}

/** Apart from the sheet, so that the days are listed only while it is open. */
const Wheels = observer(function Wheels({ date, time, onTurn, onSave }: WheelsProps) {
  const today = getTodaysDate()
  // The list depends on today alone and is rebuilt when the date changes, not on each turn.
  const days = useMemo(() => getDatePickerItemsForNumDays(DAYS_AHEAD, today), [today])
  // The function itself is passed as initializer, so the times are listed once per opening; they
  // are the same for every day.
  const [times] = useState(getTimePickerItemsWith15MinuteInterval)
  // The days start with today, so an earlier date would have no entry on the wheel. With 4 March
  // selected on 5 March, this gives 5 March, and saving passes on this day instead of the stale
  // one.
  const day = laterDay(date, today)

  return (
    <>
      <FilledContainer justifyContent="center">
        <MultiPickerSingleRow
          pickers={[
            { items: days, selectedValue: day, onValueChange: (date: string) => onTurn({ date }) },
            { items: times, selectedValue: time, onValueChange: (time: string) => onTurn({ time }) },
          ]}
        />
      </FilledContainer>
      <ModalFooter
        buttonText={t('Date time picker modal - Save button text', 'Save')}
        onPress={() => onSave(day, time)}
      />
    </>
  )
})
