/*
 * Draws a titled table whose rows carry a picture, a label and one or two numbers.
 * ContentTableWithHeadline decides once, from the items together, whether the second number column
 * exists, and hands that decision to the headline and to the rows so that both keep or leave out
 * the same column. Labels and values line up because both sit in blocks of one fixed width, while
 * the text on the left takes the remaining space.
 */
import { isTablet } from 'common/theme/screenMetrics'
import type { ThemeColor } from 'common/theme/Theme'
import { Body, Title } from 'common/theme/typography'
import { Fragment } from 'react'
import { SectionHeadline } from './carousels/SectionHeadline'
import { WebImage } from './images/WebImage'
import { Block, ContentContainer, Row, SmallContentDividerWithoutMargin } from './layout'

/**
 * Shared by the column labels and the values; giving one of them another width would shift the
 * numbers out from under their label.
 */
const CONTENT_TABLE_COL_WIDTH = isTablet ? 100 : 80
const CONTENT_TABLE_ROW_HEIGHT = 60
const PICTURE_SIZE = 34

export interface TableHeadline {
  title: string
  /** Above the places. */
  valueLabel: string
  currentValueLabel: string
  /**
   * Passed on only when at least one item has a numeric new value, so a label alone opens no
   * column.
   */
  newValueLabel?: string
}

export interface TableItem {
  /** Address of a picture of the place. */
  icon?: string | null
  label: string
  currentValue: number
  currentValueColor?: ThemeColor
  /**
   * Null or absent leaves the cell blank, whereas 0 is printed.
   */
  newValue?: number | null
  newValueColor?: ThemeColor
}

interface ContentTableProps {
  headline: TableHeadline
  items: TableItem[]
  useContentDivider?: boolean
}

/** Places with one or two measured values. */
export function ContentTableWithHeadline({ headline, items, useContentDivider }: ContentTableProps) {
  // The check is for a number, not for truthiness: new values of null and 0 still give two
  // columns, null and undefined give one.
  const hasNewValues = items.some(item => typeof item.newValue === 'number')
  return (
    <ContentContainer>
      <ContentTableHeadline {...headline} newValueLabel={hasNewValues ? headline.newValueLabel : undefined} />
      {items.map((item, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: places have no id, and two may share a name
        <Fragment key={position}>
          {useContentDivider && position > 0 && (
            <SmallContentDividerWithoutMargin marginTop="micro" marginBottom="micro" />
          )}
          <ContentTableItem {...item} keepsNewColumn={hasNewValues} />
        </Fragment>
      ))}
    </ContentContainer>
  )
}

function ContentTableHeadline({ title, valueLabel, currentValueLabel, newValueLabel }: TableHeadline) {
  return (
    <>
      <SectionHeadline headline={title} />
      <Row marginBottom="xSmall">
        <Block flex={1}>
          <Body.small color="gray4">{valueLabel}</Body.small>
        </Block>
        <ColumnLabel text={currentValueLabel} />
        {!!newValueLabel && <ColumnLabel text={newValueLabel} />}
      </Row>
    </>
  )
}

const ColumnLabel = ({ text }: { text: string }) => (
  <Block width={CONTENT_TABLE_COL_WIDTH}>
    <Body.small color="gray4" textAlign="center">
      {text}
    </Body.small>
  </Block>
)

function ContentTableItem(item: TableItem & { keepsNewColumn: boolean }) {
  // Without colours of their own, the current value is gray and the new one black, which sets the
  // two numbers apart.
  const { icon, label, currentValue, currentValueColor = 'gray4', newValue, newValueColor = 'black' } = item
  return (
    <Row height={CONTENT_TABLE_ROW_HEIGHT} alignItems="center">
      <WebImage
        source={{ uri: icon ?? undefined }}
        width={PICTURE_SIZE}
        height={PICTURE_SIZE}
        backgroundColor="transparent"
        style={{ borderRadius: PICTURE_SIZE / 2 }}
      />
      <Block flex={1} marginLeft="small">
        <Body.std>{label}</Body.std>
      </Block>
      <Value value={currentValue} color={currentValueColor} />
      {item.keepsNewColumn && <Value value={newValue} color={newValueColor} />}
    </Row>
  )
}

/** Without a value it only keeps its neighbour under the right label. */
const Value = ({ value, color }: { value?: number | null; color: ThemeColor }) => (
  <Block width={CONTENT_TABLE_COL_WIDTH}>
    {typeof value === 'number' && (
      <Title.xLrg color={color} fontWeight="small" textAlign="center" numberOfLines={1} adjustsFontSizeToFit>
        {String(value)}
      </Title.xLrg>
    )}
  </Block>
)
