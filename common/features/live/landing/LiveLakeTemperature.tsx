/*
 * Turns lakes into a table of their current temperatures. The headline and the items are built
 * anew at each render, so the labels follow the current language.
 */
import type { ContentLiveLakeDataFragment as Lake } from 'common/backend/operations.generated'
import { ContentTableWithHeadline, type TableHeadline, type TableItem } from 'common/components/ContentTable'
import { t } from 'i18next'

export const LiveLakeTemperature = ({ lakes }: { lakes: Lake[] }) => (
  <ContentTableWithHeadline
    headline={lakeTemperatureTableHeadline()}
    items={mapLakeTemperatureToTableDataItems(lakes)}
  />
)

const lakeTemperatureTableHeadline = (): TableHeadline => ({
  title: t('Lake temperature widget - Headline text', 'Lake temperatures'),
  valueLabel: t('Lake temperature widget - lake column header', 'Lake'),
  currentValueLabel: t('Lake temperature widget - lake temp column header', 'Temp. C°'),
})

/**
 * The first entry counts as the current one: 12.5 and 3 show 12.5. The test is on the entry, not
 * on its number, so 0 degrees is kept, while a lake without entries is dropped.
 */
const mapLakeTemperatureToTableDataItems = (lakes: Lake[]) =>
  lakes.flatMap(({ icon, location, entries: [current] }): TableItem[] =>
    current
      ? [{ icon, label: location.title, currentValue: current.temperature, currentValueColor: 'black' }]
      : [],
  )
