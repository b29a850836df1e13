/*
 * Draws the alert boxes of the calendar: the messages meant for one named place, the prompt to
 * choose consecutive days, and a quota notice whose look the caller supplies. Each component
 * decides from its props alone whether there is anything to show and draws nothing otherwise, so a
 * parent can mount them without a check of its own. None of them keeps state.
 */
import { isNonNullable } from 'common/base/guards'
import { AlertMessageBox } from 'common/components/blocks/AlertMessageBox'
import { Block, type SpacingProps } from 'common/components/layout'
import type { ThemeColor } from 'common/theme/Theme'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import type { CalendarMessage, CalendarMessageType } from './DraftOffer'

const messageColors: Record<CalendarMessageType, ThemeColor> = {
  INFO: 'gray1',
  PROBLEM: 'red1',
  WARNING: 'yellow1',
  SUCCESS: 'green1',
}

/**
 * INFO is drawn solid and the other types at a fifth of their colour: PROBLEM gives red1 at 0.2,
 * with black text on it.
 */
const mapMessageTypeToBackgroundColor = (type: CalendarMessageType) => ({
  backgroundColor: messageColors[type],
  backgroundOpacity: type === 'INFO' ? 1 : 0.2,
})

interface ShopMessageInfoBoxProps extends SpacingProps {
  messageName: string
  /** They replace the calendar's, also when there are none among them. */
  draftOffermessages?: CalendarMessage[] | null
  calendarMessages?: CalendarMessage[] | null
}

export function ShopMessageInfoBox({
  messageName,
  draftOffermessages,
  calendarMessages,
  ...spacing
}: ShopMessageInfoBoxProps) {
  // One list is chosen before the filter by name, and the two are not mixed. An offer whose only
  // message is for calendarFooter thus leaves calendarInfoBox empty, even if the calendar has a
  // message for that place.
  const messages = (draftOffermessages ?? calendarMessages)?.filter(({ name }) => name === messageName)
  if (!messages?.length) return null
  return (
    <Block {...spacing}>
      {messages.map(({ text, type }) => (
        <AlertMessageBox
          key={text}
          text={text}
          color="black"
          marginBottom="xSmall"
          {...mapMessageTypeToBackgroundColor(type)}
        />
      ))}
    </Block>
  )
}

interface ConsecutiveDaysProps {
  showConsecutiveDaysAlert: boolean
  maxConsecutiveDays?: number | null
}

export function AlertMessageBoxForConsecutiveDays(props: ConsecutiveDaysProps) {
  if (!props.showConsecutiveDaysAlert) return null
  // The count option takes a number or nothing, hence undefined in place of null.
  const text = t(
    'Calendar Picker Modal - Default calendar prompt',
    'Choose your dates by selecting the first and last date from the calendar below. You can select a maximum period of {{count}} consecutive days.',
    { count: props.maxConsecutiveDays ?? undefined },
  )
  return <AlertMessageBox text={text} color="black" margin="xSmall" />
}

interface QuotasProps<State, Restriction> {
  maxQuotaState: State
  multiDayQuotaRestriction?: Restriction | null
  renderAlertMessageBoxForQuotas?: (maxQuotaState: State, restriction: Restriction) => ReactNode
}

/**
 * Generic in both types, as it hands them on unread. The check on the restriction comes first, so
 * the renderer needs none for null; without a renderer nothing is drawn.
 */
export function AlertMessageBoxForQuotas<State, Restriction>(props: QuotasProps<State, Restriction>) {
  if (!isNonNullable(props.multiDayQuotaRestriction)) return null
  return props.renderAlertMessageBoxForQuotas?.(props.maxQuotaState, props.multiDayQuotaRestriction)
}
