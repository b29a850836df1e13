/*
 * Turns a snow report into a table with one row per reported place, and puts the avalanche risk
 * below it. The two mappers only reshape data: one reads the reports, the other the summary, so a
 * report without a summary still gets its full table. The widget keeps no state.
 */
import type { ContentLiveSnowReportFragment as SnowReport } from 'common/backend/operations.generated'
import { momentTz } from 'common/base/dateTime/momentTz'
import { AvalancheRiskWidget } from 'common/components/AvalancheRisk/AvalancheRiskWidget'
import { ContentTableWithHeadline, type TableHeadline, type TableItem } from 'common/components/ContentTable'
import { Block } from 'common/components/layout'
import { t } from 'i18next'

export function SnowReportWidget({ snowReport }: { snowReport: SnowReport }) {
  // A risk of 0 is a number and gets its widget, where a plain truth test would drop it; null and
  // undefined leave the block out.
  const { summary } = snowReport
  return (
    <>
      <ContentTableWithHeadline
        headline={mapSnowReportToTableHeadline(snowReport)}
        items={mapSnowReportToTableDataItems(snowReport)}
        useContentDivider
      />
      {typeof summary?.avalancheRisk === 'number' && (
        <Block marginTop="std">
          <AvalancheRiskWidget level={summary.avalancheRisk} lastUpdated={summary._updatedAt} />
        </Block>
      )}
    </>
  )
}

const mapSnowReportToTableDataItems = ({ reports }: SnowReport): TableItem[] =>
  reports.map(({ icon, baseDepth, newSnow, location }) => ({
    icon,
    label: location.title,
    currentValue: baseDepth,
    newValue: newSnow,
  }))

/**
 * Without a last snowfall the label is an empty string. The date has no year: a snowfall on 5
 * January reads 05.01.
 */
const mapSnowReportToTableHeadline = ({ summary }: SnowReport): TableHeadline => ({
  title: t('Snow height widget - Headline text', 'Snow height'),
  valueLabel: summary?.lastSnowFall
    ? t('Snow report widget - Last snowfall date', 'Last snowfall {{date}}', {
        date: momentTz(summary.lastSnowFall).format('DD.MM'),
      })
    : '',
  currentValueLabel: t('Snow report widget - Snow depth column header - V2', 'Base (cm)'),
  newValueLabel: t('Snow report widget - New snow column header - V2', 'New (cm)'),
})
