/*
 * Lets the user pick a day or a range in a full-screen calendar and tells the parent about every
 * change at once. useCalendarSelection holds the selection and turns it, with the available days,
 * prices and offer, into one map of marks for the list. A press goes through it to onSave; the
 * parent may then pass a new draftOffer, which changes the marks, messages and footer. The footer
 * button reports the selection once more and closes the modal.
 */
import { getFutureScrollRange } from 'common/base/dateTime/calendarDays'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { CalendarListDatePicker, type MonthScroller } from 'common/components/forms/CalendarListDatePicker'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { Block, FilledContainer } from 'common/components/layout'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { ModalFooter } from 'common/components/modals/ModalFooter'
import { useCleanupEffect, useOnResumeListenerEffect } from 'common/core/hooks/effects'
import { useThemeColors } from 'common/theme/useTheme'
import { t } from 'i18next'
import { type ComponentProps, useMemo, useRef, useState } from 'react'
import {
  type DateSelection,
  getSelectionFromAvailableDatesOnPress,
  hasConsecutiveDaysAlert,
} from '../dateSelection'
import {
  getDisabledMarkedDates,
  getSelectedMarkedDates,
  getUpsellMarkedDates,
  type MarkedDates,
  mergeMarkedDates,
} from '../markedDates'
import { CalendarPickerFooter } from './CalendarPickerFooter'
import { CalendarPickerHeaderWithPartySelectAndDate } from './CalendarPickerHeader'
import { AlertMessageBoxForConsecutiveDays, ShopMessageInfoBox } from './calendarMessageBoxes'
import { CalendarPickerModalBottomOverlay, CalendarPickerQuotaLegendaOverlay } from './calendarOverlays'
import type { CalendarMessage, DraftOffer, DraftOfferLoading } from './DraftOffer'

/**
 * Taken from the list's own props, so that a change of their types there reaches the callers of
 * the modal too.
 */
export type CalendarLook = Pick<
  ComponentProps<typeof CalendarListDatePicker>,
  'dayComponent' | 'additionalTheme' | 'calendarHeight'
>

/** What every calendar of the shop is given. */
export interface ShopCalendarProps {
  isVisible: boolean
  hideModal: () => void
  /** Read once: from then on the modal holds its own selection. */
  initialStartDate?: string | null
  initialEndDate?: string | null
  /**
   * With maxDate it limits the list and the stretch in which days missing from availableDates are
   * disabled.
   */
  minDate: string
  maxDate: string
  availableDates: string[]
  /** Without it a range may be of any length. */
  maxConsecutiveDays?: number | null
  /** Prices and quotas. */
  calendarDatesMarking?: MarkedDates
}

export interface CalendarPickerModalProps extends ShopCalendarProps, CalendarLook {
  /** Called at every press, not only by the button. */
  onSave: (start: string, end?: string | null) => void
  /**
   * Called by the clear button and also when a press would make the range too long.
   */
  onClearDatesPress: () => void
  dateSummary?: string | null
  /**
   * Swaps the footer for a plain one that gets neither the offer nor the calendar's messages.
   */
  useFooterWithoutPrice?: boolean
  /** Also called when the app returns to the foreground. */
  onCalendarOpen?: () => void
  isPartyMemberProduct?: boolean
  partyMemberSummary?: string | null
  onPartyMemberModalHide?: () => void
  draftOffer?: DraftOffer | null
  /**
   * While stale, the offer's price and proposed days are withheld and the selected days are marked
   * as loading. A timeout merely greys the price.
   */
  draftOfferLoading?: DraftOfferLoading
  /**
   * Called when a press sets a different start and leaves the end open.
   */
  clearDraftOffer?: () => void
  calendarMessages?: CalendarMessage[] | null
}

/**
 * Milliseconds from the opening of the modal to the scroll to the selected month.
 */
const SCROLL_DELAY = 200

const TopSpace = () => <Block marginTop="xSmall" />

/** Picks a day or a range of days on the whole screen. */
export function CalendarPickerModal(props: CalendarPickerModalProps) {
  const { hideModal, minDate, maxDate, maxConsecutiveDays, draftOffer, draftOfferLoading } = props
  const { startDate, endDate, markedDates, isTooLong, pressDay, clear } = useCalendarSelection(props)
  // The overlay reports its height here and the list gets it as bottom padding, so that its last
  // weeks can be scrolled out from under the overlay.
  const [overlayHeight, setOverlayHeight] = useState(0)
  useOnResumeListenerEffect(() => props.onCalendarOpen?.())

  const scroller = useRef<MonthScroller>(null)
  const scrollTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // The modal may go away within the delay; the timer must not fire after that.
  useCleanupEffect(() => clearTimeout(scrollTimer.current))
  // The month is the first seven characters: "2025-03-10" scrolls to "2025-03". Without a start
  // the list stays where it is. onCalendarOpen does not wait for the delay.
  const onOpened = () => {
    scrollTimer.current = setTimeout(() => {
      if (startDate) scroller.current?.scrollToMonth(startDate.slice(0, 7))
    }, SCROLL_DELAY)
    props.onCalendarOpen?.()
  }

  // The presses have already reported these days, so onSave gets the same selection a second time.
  // Without a start the modal would just close.
  const saveAndClose = () => {
    if (startDate) props.onSave(startDate, endDate)
    hideModal()
  }

  return (
    <FullScreenModal isVisible={props.isVisible} onRequestClose={hideModal} onModalShow={onOpened}>
      <ModalHeader
        title=""
        hideModal={hideModal}
        renderBottom={() => (
          <CalendarPickerHeaderWithPartySelectAndDate
            isPartyMemberProduct={props.isPartyMemberProduct}
            partyMemberSummary={props.partyMemberSummary}
            dateSummary={props.dateSummary}
            onClearSelectedDays={clear}
            onModalHide={props.onPartyMemberModalHide}
          />
        )}
      />
      <FilledContainer>
        <DelayedRenderWrapper timeout={0}>
          <CalendarListDatePicker
            scrollerRef={scroller}
            minDate={minDate}
            maxDate={maxDate}
            futureScrollRange={getFutureScrollRange(minDate, maxDate)}
            markedDates={markedDates}
            onDayPress={pressDay}
            listHeaderComponent={TopSpace}
            calendarContentContainerStyle={{ paddingBottom: overlayHeight }}
            additionalTheme={props.additionalTheme}
            dayComponent={props.dayComponent}
            calendarHeight={props.calendarHeight}
          />
        </DelayedRenderWrapper>
        <CalendarPickerModalBottomOverlay
          bottomOverlayHeight={overlayHeight}
          setBottomOverlayHeight={setOverlayHeight}
        >
          <ShopMessageInfoBox
            messageName="calendarInfoBox"
            draftOffermessages={draftOffer?.messages}
            calendarMessages={props.calendarMessages}
            marginHorizontal="xSmall"
            marginTop="xSmall"
          />
          <AlertMessageBoxForConsecutiveDays
            showConsecutiveDaysAlert={isTooLong}
            maxConsecutiveDays={maxConsecutiveDays}
          />
          <CalendarPickerQuotaLegendaOverlay
            showConsecutiveDaysAlert={isTooLong}
            hasQuotaAndPriceMarking={!!props.calendarDatesMarking}
            hasSelectedDays={!!(startDate || endDate)}
          />
        </CalendarPickerModalBottomOverlay>
      </FilledContainer>
      {props.useFooterWithoutPrice ? (
        <ModalFooter
          buttonText={
            maxConsecutiveDays === 1
              ? t('Shop calendar modal - Save day', 'Select date')
              : t('Shop calendar modal - Save dates', 'Save your dates')
          }
          disabled={!startDate}
          onPress={saveAndClose}
        />
      ) : (
        <CalendarPickerFooter
          draftOffer={draftOfferLoading?.stale ? null : draftOffer}
          buttonDisabled={!startDate}
          priceDisabled={draftOfferLoading?.timeout || draftOfferLoading?.stale}
          calendarMessages={props.calendarMessages}
          onDatesSelectPress={saveAndClose}
        />
      )}
    </FullScreenModal>
  )
}

/** The days held, their marks, and what a press does to them. */
function useCalendarSelection(props: CalendarPickerModalProps) {
  const { minDate, maxDate, availableDates, maxConsecutiveDays, calendarDatesMarking } = props
  const upsaleDates = props.draftOffer?.upsaleDates
  const stale = props.draftOfferLoading?.stale
  // Start and end share one state, so that no render sees a new start beside an old end.
  const [{ startDate, endDate }, setSelection] = useState<DateSelection>({
    startDate: props.initialStartDate,
    endDate: props.initialEndDate,
  })
  // Set by a press beyond the limit; it lasts until the next accepted press or until the selection
  // is cleared.
  const [isTooLong, setTooLong] = useState(false)

  const { gray6, white } = useThemeColors()
  // The marks are built in separate steps so that a press does not walk through all the disabled
  // days again. This works as long as the parent keeps the same availableDates array between
  // renders.
  const disabledMarks = useMemo(
    () => getDisabledMarkedDates(minDate, maxDate, availableDates),
    [minDate, maxDate, availableDates],
  )
  const selectedMarks = useMemo(
    () => getSelectedMarkedDates(startDate, endDate, gray6, white, stale),
    [startDate, endDate, gray6, white, stale],
  )
  const upsellMarks = useMemo(
    () => getUpsellMarkedDates(startDate, endDate, upsaleDates, stale),
    [startDate, endDate, upsaleDates, stale],
  )
  // The order decides which field wins. The prices add to a selected day without removing its
  // shape, unless they carry that field themselves. The offer comes last: a proposed day outside
  // the range sets its own shape, one inside it adds just its date and dayPrice.
  const markedDates = useMemo(
    () => mergeMarkedDates(disabledMarks, selectedMarks, calendarDatesMarking, upsellMarks),
    [disabledMarks, selectedMarks, calendarDatesMarking, upsellMarks],
  )

  const clear = () => {
    setSelection({})
    setTooLong(false)
    props.onClearDatesPress()
  }

  // With a limit of 7 and a start on the 10th, a press on the 20th would make eleven days. The
  // selection is then emptied and the pressed day does not become a new start.
  const pressDay = (day: string) => {
    if (hasConsecutiveDaysAlert(startDate, day, maxConsecutiveDays)) {
      clear()
      // Has to follow clear, which switches the alert off: the last update wins, so in the other
      // order the message would never appear.
      setTooLong(true)
      return
    }
    // The next selection depends on more than the two days held: the available and the proposed
    // days and the present marks go in as well.
    const next = getSelectionFromAvailableDatesOnPress(
      day,
      startDate,
      endDate,
      availableDates,
      maxConsecutiveDays,
      upsaleDates?.map(({ date }) => date),
      selectedMarks,
    )
    setSelection(next)
    setTooLong(false)
    // A result without a start is kept as the selection but not reported, as onSave needs a start.
    if (!next.startDate) return
    // The offer belongs to the former start, so it is dropped before the new one is reported.
    // Pressing the 10th and then the 12th drops it at the 10th alone.
    if (!next.endDate && next.startDate !== startDate) props.clearDraftOffer?.()
    // Reads from next, since startDate and endDate still hold the old days until the next render.
    props.onSave(next.startDate, next.endDate)
  }

  return { startDate, endDate, markedDates, isTooLong, pressDay, clear }
}
