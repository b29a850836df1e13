import { screen } from '@testing-library/react-native'
import type { ContentLiveSnowReportFragment } from 'common/backend/operations.generated'
import { GlobalContext, type GlobalStores } from 'common/core/contexts/featureContexts'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { SnowReportWidget } from './SnowReportWidget'

function show(avalancheRisk: number | null, newSnow: number | null, now = '2026-01-06T07:55:00Z') {
  const snowReport = {
    summary: { avalancheRisk, lastSnowFall: '2026-01-02T23:30:00Z', _updatedAt: '2026-01-05T08:00:00Z' },
    reports: [{ icon: null, baseDepth: 142, newSnow, location: { title: 'Summit' } }],
  } as ContentLiveSnowReportFragment
  const stores = { timeStore: { referenceDateTime: now } } as GlobalStores
  renderWithTheme(
    <GlobalContext value={stores}>
      <SnowReportWidget snowReport={snowReport} />
    </GlobalContext>,
  )
}

test('no new snow and no danger are figures too, and dates are those of the destination', () => {
  show(0, 0)

  for (const text of ['Last snowfall 03.01', 'New (cm)', '142', '0', 'None', 'Last updated 05.01']) {
    expect(screen.getByText(text)).toBeTruthy()
  }
})

test.each([null, 6])('what was not measured is left out, also with the danger level %s', level => {
  show(level, null)

  expect(screen.getByText('142')).toBeTruthy()
  expect(screen.queryByText('New (cm)')).toBeNull()
  expect(screen.queryByText('Avalanche Risk')).toBeNull()
})

test('a level that is older than a day says so first, and still what it means', () => {
  const date = /^This was the level on 5 Jan/
  show(1, 0)
  expect(screen.queryByText(date)).toBeNull()
  show(4, 0, '2026-01-06T08:00:00Z')
  expect(screen.getByText(date)).toHaveTextContent(/Natural and often very large avalanches are likely/)
})
