/*
 * Shows one chart of guest numbers per config, on the entry count screen or in a carousel. The
 * widget adds headline and time of update, and Chart chooses between two forms: a share of a
 * total, or a sum with a legend. The lock is only handed down; the charts themselves hide the
 * figures.
 */
import type { ContentLiveEntryCountFragment as EntryCountConfig } from 'common/backend/operations.generated'
import { getTimeWithDay } from 'common/base/dateTime/dateLabels'
import { ButtonCarousel } from 'common/components/carousels/ButtonCarousel'
import { LinkHeadline } from 'common/components/carousels/LinkHeadline'
import { Block, ContentContainer } from 'common/components/layout'
import { contentWidth } from 'common/theme/screenMetrics'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import {
  type EntryCountStat,
  StatBlockPieGraphPercentage,
  StatBlockPieGraphWithLegend,
} from './entryCountCharts'

export const LiveEntryCountCarousel = ({ entryCountConfig }: { entryCountConfig: EntryCountConfig[] }) => (
  <ButtonCarousel leftSpacing="none" rightSpacing="none">
    <LiveEntryCountWidget configs={entryCountConfig} inCarousel />
  </ButtonCarousel>
)

interface LiveEntryCountWidgetProps {
  configs: EntryCountConfig[]
  locked?: boolean
  inCarousel?: boolean
}

/**
 * Several configs give several containers side by side, without a wrapper, each as wide as the
 * content.
 */
export const LiveEntryCountWidget = observer(function LiveEntryCountWidget({
  configs,
  locked,
  inCarousel,
}: LiveEntryCountWidgetProps) {
  return configs.map(({ id, title, description, chartConfig }) => {
    // The first entry also gives the time of update for the whole chart.
    const [first] = chartConfig.chartEntries
    // A config without entries shows nothing, not even its title.
    if (!first) return null
    return (
      <ContentContainer key={id} width={contentWidth} marginBottom={inCarousel ? 'none' : 'std'}>
        <LinkHeadline headline={title} subHeadline={description ?? undefined} />
        <Block marginVertical="tiny">
          <Body.small color="gray5" textAlign="right">
            {t('Entry count summary - last updated text', 'Last updated {{lastUpdatedTime}}', {
              lastUpdatedTime: getTimeWithDay(first.entryCount._updatedAt),
            })}
          </Body.small>
        </Block>
        <Chart {...chartConfig} locked={locked} />
      </ContentContainer>
    )
  })
})

type ChartProps = EntryCountConfig['chartConfig'] & { locked?: boolean }

function Chart({ chartCalculation, chartCalculationTotalValue: total, chartEntries, locked }: ChartProps) {
  // Charts take three stats at most; further entries are dropped.
  const [stat1, stat2, stat3] = chartEntries.map(
    ({ label, color, entryCount }): EntryCountStat => ({
      label,
      count: entryCount.value,
      color: color as ThemeColor,
    }),
  )
  if (!stat1) return null
  // A total of 0 or null has no share to show and falls through to the legend, as does any other
  // calculation, even with a total. The rest may be negative: 120 guests with a total of 100 give
  // -20, and the chart has to cope with that.
  if (total && (chartCalculation === 'PERCENTAGE' || chartCalculation === 'SUBTRACT')) {
    return (
      <StatBlockPieGraphPercentage
        currentValue={stat1}
        total={total}
        leftOverValue={total - stat1.count}
        locked={locked}
      />
    )
  }
  // Here the total from the backend is not passed on; stat2 and stat3 may be undefined.
  return (
    <StatBlockPieGraphWithLegend
      totalLabel={t('Entry count summary - total label', 'Guests')}
      stat1={stat1}
      stat2={stat2}
      stat3={stat3}
      locked={locked}
    />
  )
}
