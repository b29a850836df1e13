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
import { useEffect, useState } from 'react'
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
  onTurn: (turned: { date: string } | { time: string }) => void
}

/** Exists only while the picker is open, so its days begin with the day of opening. */
function Wheels({ date, time, onTurn, onSave }: WheelsProps) {
  const [days] = useState(() => getDatePickerItemsForNumDays(DAYS_AHEAD))
  const [times] = useState(getTimePickerItemsWith15MinuteInterval)
  const firstDay = days[0]?.value ?? date
  const day = date < firstDay ? firstDay : date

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
}
