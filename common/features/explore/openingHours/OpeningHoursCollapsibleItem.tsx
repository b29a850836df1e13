/*
 * Draws one section of opening hours as a card: a title that is always visible and, while
 * unfolded, a row for each listed day and the comment. The fold state lives in the card itself, so
 * cards do not affect each other. Whether a day is open and whether it is today has been worked
 * out beforehand in the rows; here this is turned into names, colours and weights.
 */
import { momentTz } from 'common/base/dateTime/momentTz'
import { Block, CenteredContainer, Column, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { hideOpenStatusTextForDefaultAllDayTime } from 'common/core/openingHours/openingHours'
import { animateLinear } from 'common/theme/animateLinear'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { useState } from 'react'
import { Pressable } from 'react-native'
import type { OpenHoursRow } from './openHoursSections'

/**
 * Marks today's row. It is a character in a text element, so it takes its colour from the status.
 */
const DOT = '●'

interface OpeningHoursCollapsibleItemProps {
  title: string
  comment: string | null
  section: OpenHoursRow[]
  initiallyExpanded?: boolean
}

/** The standard week or a season; a tap folds it. */
export function OpeningHoursCollapsibleItem({
  title,
  comment,
  section,
  initiallyExpanded = false,
}: OpeningHoursCollapsibleItemProps) {
  // The prop counts at the first render only; later changes to it do not fold or unfold the card.
  const [expanded, setExpanded] = useState(initiallyExpanded)
  const toggle = () => {
    // Requested before the state changes, so that the fold itself is animated.
    animateLinear()
    setExpanded(!expanded)
  }
  // The whole card is the touch target. Its body is removed when folded, not just hidden, so its
  // texts are gone for screen readers and tests too. A comment of nothing but white space is
  // dropped. Trimming before saidOnce also removes the empty lines left by days without a comment
  // at either end.
  return (
    <Card aria-expanded={expanded} activeOpacity={0.85} onPress={toggle}>
      <Row alignItems="center">
        <Title.small style={{ flex: 1 }}>{title}</Title.small>
        <CaretBox>
          <KavuIcon name={expanded ? 'caret-up' : 'caret-down'} iconSize="xSmall" />
        </CaretBox>
      </Row>
      {expanded && (
        <Block marginTop="std">
          {section.map((row, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a weekday may be listed twice
            <OpenHoursSectionListItem key={position} item={row} />
          ))}
          {!!comment?.trim() && <OpeningHoursCommentBlock comment={saidOnce(comment.trim())} />}
        </Block>
      )}
    </Card>
  )
}

/** The comment of a week has a line for each day, often the same one. */
function saidOnce(comment: string) {
  // 'Ring the bell' followed by three empty lines arrives here trimmed to a single line and is
  // shown once. Two equal lines shrink to one as well, but a single differing line, even an empty
  // one in the middle, keeps the whole text.
  const [first = '', ...others] = comment.split('\n')
  return others.every(line => line === first) ? first : comment
}

const Card = styled(Touchable)(
  applyTheme({ paddingVertical: 'small', paddingHorizontal: 'xSmall', marginBottom: 'semi' }),
  ({ theme }) => {
    // These values come from the theme, so they need a function. The border gets a width only if
    // the theme names a colour for it.
    const look = theme.components.collapsibleContainer
    return applyTheme({
      borderRadius: look.borderRadius,
      backgroundColor: look.containerBackgroundColor,
      shadow: look.shadow,
      borderColor: look.containerBorderColor,
      borderWidth: look.containerBorderColor && 'semi',
    })
  },
)

const CaretBox = styled(CenteredContainer)({ width: 28, height: 28 }, ({ theme }) =>
  applyTheme({
    borderRadius: 'xLrg',
    backgroundColor: theme.components.collapsibleContainer.caretBackgroundColor,
  }),
)

/**
 * Status is set for today's row alone, so its presence decides both the heavier font and the dot.
 * In a section that does not hold today, the rows all look alike.
 */
function OpenHoursSectionListItem({ item: { ISOWeekday, status, open, times } }: { item: OpenHoursRow }) {
  const fontWeight = status ? 'semi' : undefined
  // The name comes from moving the current date to the weekday in question, with 1 for Monday and
  // 7 for Sunday, and formatting it. A day without a number leaves the name blank, but its hours
  // are still listed. Several slots are stacked at the right edge, and a day that is not open
  // shows the closed text whatever slots it has.
  return (
    <Row paddingVertical="tiny">
      <Body.std fontWeight={fontWeight} style={{ flex: 1 }}>
        {ISOWeekday ? momentTz().isoWeekday(ISOWeekday).format('dddd') : ''}
      </Body.std>
      {status && (
        <Block marginRight="tiny">
          <Body.std aria-hidden color={status.color}>
            {DOT}
          </Body.std>
        </Block>
      )}
      <Column alignItems="flex-end" style={{ gap: 2 }}>
        {open ? (
          times?.map(({ from, to }, position) => {
            // A slot recognised as lasting all day reads as Open in green. Otherwise a missing end
            // stays blank beside the dash.
            const isAllDay = hideOpenStatusTextForDefaultAllDayTime(from, to)
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: and so may a slot
              <Body.std key={position} color={isAllDay ? 'green1' : undefined} fontWeight={fontWeight}>
                {isAllDay ? t('Open hours list - open', 'Open') : `${from ?? ''} – ${to ?? ''}`}
              </Body.std>
            )
          })
        ) : (
          <Body.std color="red1" fontWeight={fontWeight}>
            {t('Open hours list - closed', 'Closed')}
          </Body.std>
        )}
      </Column>
    </Row>
  )
}

/**
 * Pressable would be one focusable element by default. The box has no action to offer, so both
 * settings keep it out of the focus order.
 */
const OpeningHoursCommentBlock = ({ comment }: { comment: string }) => (
  <CommentBox accessible={false} tabIndex={-1}>
    <Row alignItems="center" marginBottom="tiny" style={{ gap: 8 }}>
      <KavuIcon name="info" iconSize="xSmall" color="gray5" />
      <Body.small color="gray5" fontWeight="lrg">
        {t('Opening hours - comment sections - Comment', 'Comment')}
      </Body.small>
    </Row>
    <Body.small color="gray5">{comment}</Body.small>
  </CommentBox>
)

// Takes the taps that land on it, so that the card stays open while the guest reads.
const CommentBox = styled(Pressable)(
  applyTheme({ backgroundColor: 'gray1', padding: 'small', marginTop: 'std' }),
  ({ theme }) => applyTheme({ borderRadius: theme.components.collapsibleContainer.borderRadius }),
)
