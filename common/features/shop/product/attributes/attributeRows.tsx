/*
 * Holds the rows for choosing an option, a day, a day with a time, and a range of days. The first
 * three work in two stages: the picker puts picks into the store's selectedValues, and saving
 * commits them, which changes the text of the row. The range row skips the pending stage and
 * commits what its calendar hands over. Day and time are two attributes in the store, so their row
 * has to keep the two in step.
 */
import { formatDateWithTimezone, startOfDayText } from 'common/base/dateTime/appDate'
import { Block } from 'common/components/layout'
import { t } from 'i18next'
import { runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { StaticDatePicker } from '../../calendar/month/StaticDatePicker'
import { shortTime, TimePicker } from '../../calendar/month/TimePicker'
import { DynamicCalendarSelectItem } from '../../calendar/range/DynamicCalendarSelectItem'
import { ChoiceSheet, SheetTitle } from '../../cards/ChoiceSheet'
import { RadioGroup } from '../../cards/RadioGroup'
import { useUniversalShopContext } from '../../shopStores'
import { timesOn } from '../configurationRules'
import type { CommonAttributeOf } from '../ShopProduct'
import { ensureIsStringOrNull, SelectItem } from './SelectItem'

type RowProps<Kind extends string> = { attribute: CommonAttributeOf<Kind> }

/** The two stages of a choice: the row shows what is saved, its picker what is picked. */
function useChoice(attributeId?: string) {
  // An observable read in here is tracked for the calling component, so each row that uses this
  // has to be an observer.
  const store = useUniversalShopContext().productConfigStore
  const saved = ensureIsStringOrNull(attributeId, store.commonAttributeStateForCurrentProduct)
  // Without a pending pick the saved value stands in, so the picker opens with it marked.
  const picked = ensureIsStringOrNull(attributeId, store.selectedValues) ?? saved
  // Keeps its identity between renders for as long as the store is the same.
  const pick = useCallback((id: string, value?: string) => store.select(id, value), [store])
  const save = () => {
    // Does nothing without an id or a value. With no new pick it commits the saved value again.
    if (attributeId && picked) store.setCommonAttributeValue(attributeId, picked)
  }
  return { saved, picked, pick, save }
}

const dateTitle = () => t('Product details - Select item - Date title', 'Pick a date')

export const CommonAttributeSelectRow = observer(function CommonAttributeSelectRow({
  attribute,
}: RowProps<'Select2'>) {
  const { productConfigStore } = useUniversalShopContext()
  const { saved, picked, pick, save } = useChoice(attribute.attributeId)
  // Options whose condition does not hold are not offered. A saved one among them then gives the
  // row no text, as its title is looked up in this list.
  const values = attribute.values.filter(value =>
    productConfigStore.areRequiredVariantsSatisfied(value.requiredVariants),
  )
  if (values.length === 0) return null
  // Saving needs a pick from the options on offer: one that was picked or saved earlier but is no
  // longer in the list does not count.
  return (
    <SelectItem attribute={attribute} value={values.find(({ id }) => id === saved)?.title}>
      {(modal, label) => (
        <ChoiceSheet {...modal} title={label} canSave={values.some(({ id }) => id === picked)} onSave={save}>
          <RadioGroup attributeId={attribute.attributeId} values={values} selected={picked} onSelect={pick} />
        </ChoiceSheet>
      )}
    </SelectItem>
  )
})

/**
 * Unlike the option row, it allows saving as soon as there is a day, be it picked or saved before.
 */
export const CommonAttributeDateRow = observer(function CommonAttributeDateRow({
  attribute,
}: RowProps<'Date2'>) {
  const { attributeId, values } = attribute
  const { saved, picked, pick, save } = useChoice(attributeId)
  return (
    <SelectItem attribute={attribute} icon="calendar" value={formatDateWithTimezone(saved)}>
      {modal => (
        <ChoiceSheet {...modal} title={dateTitle()} canSave={!!picked} onSave={save}>
          <StaticDatePicker attributeId={attributeId} values={values} selected={picked} onSelect={pick} />
        </ChoiceSheet>
      )}
    </SelectItem>
  )
})

export const CommonAttributeDateTimeRow = observer(function CommonAttributeDateTimeRow({
  attribute,
}: RowProps<'DateTime2'>) {
  const { attributeId, values } = attribute
  const { timeAttributeId } = useUniversalShopContext().productConfigStore
  const day = useChoice(attributeId)
  const time = useChoice(timeAttributeId)
  // The times belong to the picked day, so without a day there are none and the time picker stays
  // away.
  const times = day.picked ? timesOn(day.picked, values) : []
  // Undefined when the day does not offer the time, which also blocks saving.
  const pickedTime = times.find(option => option === time.picked)

  // One action, so no render falls between the new day and the dropping of a time that does not
  // fit it.
  const pickDay = (id: string, date: string) =>
    runInAction(() => {
      day.pick(id, date)
      // Dropping the pick brings back the saved time, if any. With 10:00 saved and 14:00 picked, a
      // day that offers just 10:00 drops 14:00 and shows 10:00 as chosen; a day without 10:00
      // leaves no time chosen.
      if (timeAttributeId && !timesOn(date, values).includes(time.picked ?? '')) time.pick(timeAttributeId)
    })
  const save = () =>
    runInAction(() => {
      // The day goes first, so the time is settled against the new day and not the old one.
      // time.save uses the time held since the last render, so it is still written if committing
      // the day drops the pending pick.
      day.save()
      time.save()
    })

  const at = t('Product details - Select item - Time separator', 'at')
  // The row stays on its placeholder until both parts are saved; a day alone is not shown.
  return (
    <SelectItem
      attribute={attribute}
      icon="calendar"
      value={
        day.saved && time.saved
          ? `${formatDateWithTimezone(day.saved)} ${at} ${shortTime(time.saved)}`
          : undefined
      }
      placeholder={t('Product details - select - default text no attribute', 'Select')}
    >
      {modal => (
        <ChoiceSheet {...modal} title={dateTitle()} canSave={!!pickedTime} onSave={save}>
          <StaticDatePicker
            attributeId={attributeId}
            values={values}
            selected={day.picked}
            onSelect={pickDay}
          />
          {times.length > 0 && (
            <Block marginTop="tiny">
              <SheetTitle>
                {t('Product details - Select item - Time title', 'Pick an available time')}
              </SheetTitle>
              <TimePicker
                attributeId={timeAttributeId}
                values={times.map(value => ({ value }))}
                selected={pickedTime}
                onSelect={time.pick}
              />
            </Block>
          )}
        </ChoiceSheet>
      )}
    </SelectItem>
  )
})

/**
 * Takes its range straight from the store instead of through useChoice, which deals in single
 * texts.
 */
export const CommonAttributeDynamicCalendarRow = observer(function CommonAttributeDynamicCalendarRow({
  attribute,
}: RowProps<'DynamicCalendar2'>) {
  const { attributeId, values, maxConsecutiveDays } = attribute
  const { productConfigStore } = useUniversalShopContext()
  const saved = productConfigStore.commonAttributeStateForCurrentProduct?.[attributeId]
  // Anything but a list counts as no range, which leaves both ends undefined for the calendar.
  const range = Array.isArray(saved) ? saved : []
  const to = t('Product details - Select item - Date separator', 'to')
  // The set merges equal ends, so a range of one day reads as that day and not as the day 'to'
  // itself. An empty range gives an empty text. On saving, each day is turned into text before it
  // is committed, as first and last day in that order.
  return (
    <SelectItem
      attribute={attribute}
      icon="calendar"
      value={[...new Set(range)].map(formatDateWithTimezone).join(` ${to} `)}
    >
      {modal => (
        <DynamicCalendarSelectItem
          {...modal}
          values={values}
          maxConsecutiveDays={maxConsecutiveDays}
          selected={{ startDate: range[0], endDate: range[1] }}
          onSave={(...days) =>
            productConfigStore.setCommonAttributeValue(attributeId, days.map(startOfDayText))
          }
        />
      )}
    </SelectItem>
  )
})
