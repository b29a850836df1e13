/*
 * Draws the parts that accompany the months in the picker: a bottom container that measures itself
 * and a row of chips that explains the quota colours. The height is kept by the parent, which
 * hands down both the value and its setter. The legend keeps no state either and shows only while
 * nothing more pressing takes its place.
 */
import { BottomOverlayContainer, CenteredContainer, Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { hexToRgba } from 'common/theme/hexToRgba'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import { getBackgroundColorOpacity } from '../priceQuotaDayLook'

interface BottomOverlayProps {
  bottomOverlayHeight: number
  setBottomOverlayHeight: (height: number) => void
  children?: ReactNode
}

/** Reports its height only when it grows, so that the months behind it do not jump when a message goes. */
export function CalendarPickerModalBottomOverlay(props: BottomOverlayProps) {
  return (
    <BottomOverlayContainer
      onLayout={({ nativeEvent: { layout } }) => {
        // With 80 stored, a layout of 60 is ignored and one of 95 is reported. The strict
        // comparison also keeps an equal height from setting state again.
        if (layout.height > props.bottomOverlayHeight) props.setBottomOverlayHeight(layout.height)
      }}
    >
      {props.children}
    </BottomOverlayContainer>
  )
}

/**
 * Only the theme goes into the opacity rule, so a chip gets the strength of an unselected day that
 * has no day price.
 */
const Chip = styled(CenteredContainer)<{ tint: ThemeColor }>(
  { minHeight: 28 },
  applyTheme({ borderRadius: 'lrg', paddingHorizontal: 'tiny', marginRight: 'micro' }),
  ({ tint, theme }) => ({
    backgroundColor: hexToRgba(
      theme.colors[tint],
      getBackgroundColorOpacity({ isDarkTheme: theme.darkTheme }),
    ),
  }),
)

/**
 * The labels are functions because this list is built once, at import: t then runs at each render,
 * in the language set by that time. The tint is also the React key, so each entry needs its own.
 */
const quotas: { tint: ThemeColor; label: () => string }[] = [
  { tint: 'green1', label: () => t('Shop - Quota legenda - Available label', 'Available') },
  { tint: 'yellow1', label: () => t('Shop - Quota legenda - Limited label', 'Limited') },
  { tint: 'red1', label: () => t('Shop - Quota legenda - Sold out label', 'Sold out') },
]

interface QuotaLegendProps {
  showConsecutiveDaysAlert: boolean
  hasQuotaAndPriceMarking: boolean
  hasSelectedDays: boolean
}

export function CalendarPickerQuotaLegendaOverlay(props: QuotaLegendProps) {
  // Once a first day is selected the legend goes, even with quota marking on.
  if (props.hasSelectedDays || props.showConsecutiveDaysAlert || !props.hasQuotaAndPriceMarking) return null
  return (
    <Row marginHorizontal="small" marginVertical="tiny">
      {quotas.map(({ tint, label }) => (
        <Chip key={tint} tint={tint}>
          <Body.tiny textAlign="center">{label()}</Body.tiny>
        </Chip>
      ))}
    </Row>
  )
}
