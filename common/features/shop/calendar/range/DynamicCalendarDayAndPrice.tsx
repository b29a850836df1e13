/*
 * Lets the user pick a start and an end day on a full screen and hands both to onSave. A press
 * goes with the current selection and the available days to getSelectionFromAvailableDatesOnPress;
 * its result replaces the local state, from which the marks of the list are built again.
 * Cancelling only hides the modal, so the owner keeps its old dates. The initial dates are read at
 * mount and not again: to start from other dates, the component has to be mounted anew.
 */
import { formatMonthTitle } from 'common/base/dateTime/appDate'
import { getFutureScrollRange } from 'common/base/dateTime/calendarDays'
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import { delay } from 'common/base/delay'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { CTAButton } from 'common/components/buttons/CTAButton'
import { CalendarListDatePicker, type MonthScroller } from 'common/components/forms/CalendarListDatePicker'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { FilledContainer, ModalFooterContainer, Row } from 'common/components/layout'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { Touchable } from 'common/components/touchables'
import { contentWidth } from 'common/theme/screenMetrics'
import { Body, Title } from 'common/theme/typography'
import { useThemeColors, useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import { type ComponentProps, useMemo, useRef, useState } from 'react'
import { type DateSelection, getSelectionFromAvailableDatesOnPress } from '../dateSelection'
import { getDisabledMarkedDates, getSelectedMarkedDates, mergeMarkedDates } from '../markedDates'
import type { ShopCalendarProps } from '../picker/CalendarPickerModal'

/**
 * These end up in the rest object of the component and are spread onto the month list, so a prop
 * added here needs no further wiring.
 */
type MonthListProps = Pick<
  ComponentProps<typeof CalendarListDatePicker>,
  | 'additionalTheme'
  | 'dayComponent'
  | 'calendarHeight'
  | 'markingType'
  | 'listHeaderComponent'
  | 'calendarContentContainerStyle'
>

export interface DynamicCalendarDayAndPriceProps extends ShopCalendarProps, MonthListProps {
  /**
   * Called with both ends of the range; where the maximum is one day, they are the same day.
   */
  onSave: (startDate: string, endDate: string) => void
}

const SCROLL_DELAY = 200
const SAVE_DELAY = 200
/**
 * Two buttons share the content width with 8 left between them: a width of 343 gives 167.5 each.
 * The cap on font scaling keeps the text within the fixed height.
 */
const BUTTON = { maxFontSizeMultiplier: 1.15, width: (contentWidth - 8) / 2, height: 48 }

/**
 * Defined outside the component so that its identity stays the same; a new function at each render
 * would make React mount every month title again.
 */
const MonthTitle = ({ firstDay }: { firstDay: string }) => (
  <Title.small color="primary">{formatMonthTitle(firstDay)}</Title.small>
)

/** Picks a range of days on the whole screen; its owner hears of it only when it is saved. */
export function DynamicCalendarDayAndPrice({
  isVisible,
  hideModal,
  initialStartDate,
  initialEndDate,
  availableDates,
  maxConsecutiveDays,
  calendarDatesMarking,
  onSave,
  ...monthList
}: DynamicCalendarDayAndPriceProps) {
  const { borderRadius, textColor } = useThemeComponents().universalShop.actionButton
  const { gray6, white } = useThemeColors()
  // The first ten characters of an ISO date are its day. A time behind it would keep the value
  // from matching the plain days it is compared with.
  const [{ startDate, endDate }, setSelection] = useState<DateSelection>({
    startDate: initialStartDate?.slice(0, 10),
    endDate: initialEndDate?.slice(0, 10),
  })
  // Read from the rest object and not taken out of it above, as the month list needs them too.
  const { minDate, maxDate } = monthList
  // In the evening today is no longer sold.
  const disabledMarks = useMemo(
    () => getDisabledMarkedDates(minDate, maxDate, availableDates),
    [minDate, maxDate, availableDates],
  )
  // The disabled marks come from a memo of their own because they do not depend on the selection:
  // a press rebuilds only the selected marks and the merge.
  const markedDates = useMemo(
    () =>
      mergeMarkedDates(
        disabledMarks,
        getSelectedMarkedDates(startDate, endDate, gray6, white),
        calendarDatesMarking,
      ),
    [disabledMarks, startDate, endDate, gray6, white, calendarDatesMarking],
  )

  const scroller = useRef<MonthScroller>(null)
  const scrollToFirstDay = async () => {
    // Without a selection it opens at the first available day from today on. ISO days compare
    // correctly as strings, and find takes the first match in the order given, so availableDates
    // should run from early to late.
    const day = startDate ?? availableDates.find(day => day >= getTodaysDate())
    // The ref is read after the wait, since the list sits in a delayed wrapper and may mount later
    // than the modal. If it is still not there, the optional call does nothing.
    await delay(SCROLL_DELAY)
    if (day) scroller.current?.scrollToMonth(day.slice(0, 7))
  }

  // With a maximum of one day there is no second press to wait for, so the start counts as the
  // end. Otherwise this stays empty until the range has an end, and the save button stays
  // disabled.
  const lastDay = maxConsecutiveDays === 1 ? startDate : endDate
  // Hides first and reports after the delay. The dates are those of the render in which the button
  // was pressed, so the report still goes out if hiding has unmounted this component.
  const save = async () => {
    hideModal()
    await delay(SAVE_DELAY)
    if (startDate && lastDay) onSave(startDate, lastDay)
  }

  // Kept in state so that the header gets the same component type at each render and does not
  // mount the button again. The outer arrow is needed because useState calls a function it is
  // given. The button may use setSelection, which React keeps stable; a prop or state value read
  // in here would stay at that of the first render.
  const [ClearButton] = useState(() => () => (
    <Touchable
      style={{ flex: 1, justifyContent: 'center', alignItems: 'flex-end', paddingHorizontal: 16 }}
      onPress={() => setSelection({})}
    >
      <Body.std color="primary" style={{ textDecorationLine: 'underline' }}>
        {t('Universal Shop - Full screen calendar clear button - Label', 'Clear')}
      </Body.std>
    </Touchable>
  ))

  // The caller's list props are spread first, so those set after them, such as markedDates, win
  // over any of the same name.
  return (
    <FullScreenModal isVisible={isVisible} onRequestClose={hideModal} onModalShow={scrollToFirstDay}>
      <ModalHeader
        title={t('Universal Shop - Full screen calendar clear button - header text', 'Choose dates')}
        hideModal={hideModal}
        RightComponent={ClearButton}
      />
      <FilledContainer paddingTop="tiny">
        <DelayedRenderWrapper timeout={0}>
          <CalendarListDatePicker
            {...monthList}
            scrollerRef={scroller}
            futureScrollRange={getFutureScrollRange(minDate, maxDate)}
            markedDates={markedDates}
            MonthHeader={MonthTitle}
            onDayPress={day =>
              setSelection(
                getSelectionFromAvailableDatesOnPress(
                  day,
                  startDate,
                  endDate,
                  availableDates,
                  maxConsecutiveDays,
                ),
              )
            }
          />
        </DelayedRenderWrapper>
      </FilledContainer>
      <ModalFooterContainer>
        <Row justifyContent="space-between">
          <CTAButton
            {...BUTTON}
            text={t('Universal shop - payment method selection - cancel button', 'CANCEL')}
            backgroundColor="accentColorLight"
            textColor="black"
            borderRadius={borderRadius}
            onPress={hideModal}
          />
          <CTAButton
            {...BUTTON}
            text={t('Universal shop - payment method selection - save button', 'SAVE')}
            textColor={textColor}
            borderRadius={borderRadius}
            disabled={!lastDay}
            onPress={save}
          />
        </Row>
      </ModalFooterContainer>
    </FullScreenModal>
  )
}
