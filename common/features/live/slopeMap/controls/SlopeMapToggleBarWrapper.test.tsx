/*
 * Presses the buttons of the real toggle bar and checks both what the switches announce and what
 * the stored state holds for a map. Only navigation is mocked. The tests use different map ids,
 * because the state is kept by map and not by component.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { getSlopeMapState } from '../slopeMapState'
import { SlopeMapToggleBarWrapper } from './SlopeMapToggleBarWrapper'
import type { ToggleBarButton } from './toggleButtons'

jest.mock('common/core/navigation/NavigationService', () => ({ navigateToUrl: jest.fn() }))

/**
 * The keys become the ids. `slopes` and `winter` share the type SLOPE on purpose, to show how
 * overlapping buttons affect each other.
 */
const buttons = Object.entries({
  slopes: { kind: 'TrailType', trailTypes: ['SLOPE'] },
  winter: { kind: 'TrailType', trailTypes: ['SLOPE', 'CROSS_COUNTRY'] },
  lifts: { kind: 'Lifts' },
  link: { kind: 'DeepLink', deepLinkUrl: 'live/info/lifts' },
}).map(([id, { kind, ...action }]) => ({
  id,
  icon: 'info',
  action: { __typename: `ContentLiveSlopeMapToggleBarButton${kind}Action`, ...action },
})) as ToggleBarButton[]

/**
 * Presses all labels without a pause, then lets 150 ms pass, the bar's toggle delay, so that every
 * press has taken effect on return.
 */
async function press(...labels: string[]) {
  for (const label of labels) fireEvent.press(screen.getByLabelText(label))
  await act(() => jest.advanceTimersByTimeAsync(150))
}

const switchedOn = () =>
  screen.queryAllByRole('switch', { checked: true }).map(({ props }) => props.accessibilityLabel)

beforeEach(() => jest.useFakeTimers())

test('quick presses all count, but once for each button, and only on their own map', async () => {
  renderWithTheme(<SlopeMapToggleBarWrapper buttons={buttons} slopeMapId="north" />)
  expect(switchedOn()).toEqual(['Lifts'])

  // The second press on 'Slopes' comes while the first is pending and is dropped; otherwise it
  // could undo or double the first.
  await press('Slopes', 'Lifts', 'Slopes')
  expect(switchedOn()).toEqual(['Slopes'])
  expect(getSlopeMapState('north').visibleTrailTypes).toEqual(['SLOPE'])
  expect(getSlopeMapState('south')).toMatchObject({ visibleTrailTypes: [], liftsVisible: true })

  // SLOPE is visible already, but the button needs both its types, so it was still off and this
  // press switches it on.
  await press('Slopes, Cross-country tracks')
  expect(switchedOn()).toEqual(['Slopes', 'Slopes, Cross-country tracks'])

  // The list held SLOPE twice by now, once from each button. Both copies have to go, which also
  // switches off the button that shares the type.
  await press('Slopes')
  expect(switchedOn()).toEqual([])
  expect(getSlopeMapState('north').visibleTrailTypes).toEqual(['CROSS_COUNTRY'])
})

test('a link is opened, and the map is told to make way for it', async () => {
  const onFollowLink = jest.fn()
  renderWithTheme(
    <SlopeMapToggleBarWrapper buttons={buttons} slopeMapId="east" onFollowLink={onFollowLink} />,
  )

  // 'Lifts' is pressed as well, to show that a switch does not call `onFollowLink`.
  await press('Lifts', 'More information')

  expect(navigateToUrl).toHaveBeenCalledWith('live/info/lifts')
  expect(onFollowLink).toHaveBeenCalledTimes(1)
})
