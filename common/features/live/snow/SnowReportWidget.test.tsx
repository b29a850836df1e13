import { screen } from '@testing-library/react-native'
import type { ContentLiveSnowReportFragment } from 'common/backend/operations.generated'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { SnowReportWidget } from './SnowReportWidget'

function show(avalancheRisk: number | null, newSnow: number | null) {
  const snowReport = {
    summary: { avalancheRisk, lastSnowFall: '2026-01-02T23:30:00Z', _updatedAt: '2026-01-05T08:00:00Z' },
    reports: [{ icon: null, baseDepth: 142, newSnow, location: { title: 'Summit' } }],
  } as ContentLiveSnowReportFragment
  renderWithTheme(<SnowReportWidget snowReport={snowReport} />)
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
