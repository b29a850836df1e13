/*
 * Shows a tour's key figures as a row of four square cards. The exported component turns metres
 * and minutes into short strings with their units; the card component lays them out and joins them
 * into one phrase for screen readers. Only the duration uses the second pair of figure and unit.
 */
import { formatNumber } from 'common/base/numberFormat'
import { Column, Row } from 'common/components/layout'
import { SmallStatCard } from 'common/components/texts/SmallStatCard'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { isSmallScreen } from 'common/theme/screenMetrics'
import { Body, Stats } from 'common/theme/typography'
import { useThemeMaxContentWidth, useThemeSpaceSize } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { ExploreContentTour } from '../../records/ExploreContent'

/** Beyond it the card has no room for minutes. */
const MOST_HOURS_WITH_MINUTES = 9

/**
 * Switches the unit at 1000 metres to keep the figure short: 850 stays 850 m, while 2400 is
 * divided to 2.4 and shown in km with one decimal.
 */
const heightStat = (metres: number) =>
  metres < 1000
    ? { stat: String(Math.round(metres)), statSuffix: 'm' }
    : { stat: formatNumber(metres / 1000, 1), statSuffix: 'km' }

/** How far, how long, how far up and down. */
export function ExploreDetailTourContentTop({ tour }: { tour: ExploreContentTour }) {
  // The duration is in minutes, so 135 gives 2 hours and 15 minutes. From 10 hours on the minutes
  // are dropped, not rounded: 650 shows just 10 h.
  const hours = Math.floor(tour.duration / 60)
  const minutes = Math.floor(tour.duration % 60)
  return (
    <Row justifyContent="space-between">
      <ExploreDetailTourStatCard
        label={t('Trail detail - Distance label', 'Distance')}
        icon={(tour.icon || 'activity') as IconGlyphName}
        stat={formatNumber(tour.distance / 1000, 1)}
        statSuffix="km"
      />
      <ExploreDetailTourStatCard
        label={t('Trail detail - Duration label', 'Duration')}
        icon="time"
        stat={String(hours)}
        statSuffix={t('Trail detail - Duration - Hours abbreviation', 'h')}
        stat2={minutes > 0 && hours <= MOST_HOURS_WITH_MINUTES ? String(minutes) : undefined}
        stat2Suffix={t('Trail detail - Duration - Minutes abbreviation', 'm')}
      />
      <ExploreDetailTourStatCard
        label={t('Trail detail - Ascent label', 'Ascent')}
        icon="arrow-up-right"
        {...heightStat(tour.ascent)}
      />
      <ExploreDetailTourStatCard
        label={t('Trail detail - Descent label', 'Descent')}
        icon="arrow-down-right"
        {...heightStat(tour.descent)}
      />
    </Row>
  )
}

interface StatCardProps {
  /** Tells screen readers what the icon shows. */
  label: string
  icon: IconGlyphName
  stat: string
  statSuffix: string
  /**
   * Undefined for full hours and for long tours. The suffix is still passed then, but the card
   * ignores it.
   */
  stat2?: string
  stat2Suffix?: string
}

/**
 * Chosen once when the module loads, as the screen size is a constant here and not a hook.
 */
const Figure = isSmallScreen ? Body.std : Stats.std

function ExploreDetailTourStatCard({ label, icon, stat, statSuffix, stat2, stat2Suffix }: StatCardProps) {
  const gap = useThemeSpaceSize('tiny')
  // Four cards share the width that three gaps leave: 340 wide with gaps of 4 gives (340 - 12) / 4
  // = 82. A fifth card would need both numbers changed.
  const side = (useThemeMaxContentWidth() - 3 * gap) / 4
  // Replaces the separate texts for screen readers, for example Duration: 2 h 15 m.
  const spoken = `${label}: ${stat} ${statSuffix}${stat2 ? ` ${stat2} ${stat2Suffix}` : ''}`
  // The card's size does not grow with the text, so the system's font scaling is held at 1 and the
  // single line may shrink to fit.
  return (
    <SmallStatCard width={side} height={side}>
      <Column
        accessible
        role="img"
        aria-label={spoken}
        flex={1}
        alignItems="center"
        justifyContent="space-between"
      >
        <Body.small
          numberOfLines={1}
          adjustsFontSizeToFit
          maxFontSizeMultiplier={1}
          textAlign="center"
          style={{ width: side, maxWidth: side, lineHeight: isSmallScreen ? 20 : 28 }}
        >
          <Figure maxFontSizeMultiplier={1} color="titleTextColor" fontWeight="lrg">
            {stat}
          </Figure>
          {stat2 ? `${statSuffix} ` : statSuffix}
          {stat2 && (
            <>
              <Figure maxFontSizeMultiplier={1} color="titleTextColor" fontWeight="lrg">
                {stat2}
              </Figure>
              {stat2Suffix}
            </>
          )}
        </Body.small>
        <KavuIcon name={icon} iconSize="xSmall" />
      </Column>
    </SmallStatCard>
  )
}
