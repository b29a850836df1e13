/*
 * Small building blocks for results and details: a title with its information beside or below it,
 * and the moment at which something happened. Layout props are spread after the default padding,
 * so callers can replace it.
 */
import { momentTz } from 'common/base/dateTime/momentTz'
import { Block, type BoxProps, Row } from 'common/components/layout'
import { Text } from 'common/theme/Text'
import type { ThemeColor, ThemeFontWeight } from 'common/theme/Theme'
import { Body, Title } from 'common/theme/typography'

interface HorizontalInfoItemProps extends BoxProps {
  title: string
  info: string | string[]
  titleWeight?: ThemeFontWeight
  infoColor?: ThemeColor
}

export function HorizontalInfoItem({
  title,
  info,
  titleWeight = 'lrg',
  infoColor,
  ...layout
}: HorizontalInfoItemProps) {
  // A single text and a list take the same path: 'A' becomes ['A'], and ['A', 'B'] is shown on two
  // lines.
  return (
    <Row paddingVertical="tiny" {...layout}>
      <Body.semi fontWeight={titleWeight} style={{ maxWidth: '55%' }}>
        {title}
      </Body.semi>
      <Block flex={1} marginLeft="small">
        <Body.semi color={infoColor} textAlign="right">
          {[info].flat().join('\n')}
        </Body.semi>
      </Block>
    </Row>
  )
}

export function HorizontalInfoItemLeftAlignment({
  title,
  info,
  ...layout
}: BoxProps & { title: string; info: string[] }) {
  return (
    <Block paddingVertical="tiny" {...layout}>
      <Body.semi fontWeight="lrg">{title}</Body.semi>
      <Body.semi>{info.join('\n')}</Body.semi>
    </Block>
  )
}

/**
 * In English, 1 July 2025 reads 'Tuesday, 01.07.2025'.
 */
export const LONG_DAY_FORMAT = 'dddd, DD.MM.YYYY'

interface MomentOfResultProps {
  title: string
  at: string
  timeFormat?: string
}

/** Large, because staff tell a fresh result from an old screenshot by it. */
export function MomentOfResult({ title, at, timeFormat = 'HH:mm:ss' }: MomentOfResultProps) {
  // Date and time both go through momentTz, so they agree on the time zone and cannot name
  // different days around midnight.
  return (
    <Block marginBottom="small">
      <Body.semi fontWeight="lrg">
        <Text>{title}:</Text>
      </Body.semi>
      <Title.std>{momentTz(at).format(LONG_DAY_FORMAT)}</Title.std>
      <Title.std>{momentTz(at).format(timeFormat)}</Title.std>
    </Block>
  )
}
