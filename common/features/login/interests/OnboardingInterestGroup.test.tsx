/*
 * Tests when a group of chips offers its show more link and when the limit on picks disables
 * chips. Each test renders the group with a fresh onboarding store, handed in through the mocked
 * context, and then sends layout events or changes the store.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { OnboardingStore } from '../onboardingStore'
import { OnboardingInterestGroup } from './OnboardingInterestGroup'

jest.mock('common/core/contexts/featureContexts', () => ({ useGlobalContext: jest.fn() }))

function showGroup(startExpanded = false) {
  const onboardingStore = new OnboardingStore()
  jest.mocked(useGlobalContext).mockReturnValue({ onboardingStore } as never)
  const items = ['Hiking', 'Biking'].map(id => ({ id, title: id }))
  renderWithTheme(
    <OnboardingInterestGroup
      interestGroup={{ category: { title: 'Summer' }, items }}
      startExpanded={startExpanded}
      selectedIds={['Hiking']}
      onPress={jest.fn()}
    />,
  )
  return onboardingStore
}

const chip = (name: string) => screen.getByRole('checkbox', { name })
/**
 * The event starts at a chip and climbs to the nearest layout handler, which is that of the row
 * around the chips.
 */
const layOut = (height: number) =>
  fireEvent(chip('Hiking'), 'layout', { nativeEvent: { layout: { height } } })

// 96.9 is rounded down to 96 and still fits the collapsed height of 96; 97 does not.
test.each([
  [96.9, false, undefined],
  [97, false, 'Show more'],
  [144, true, 'Show less'],
])('chips that first need a height of %d (expanded: %s) get the link %s', (height, startExpanded, link) => {
  showGroup(startExpanded)
  layOut(height)
  // The second height must change nothing: 103.1 after 96.9 would add a link, and 56 after 144
  // would remove it.
  layOut(200 - height)
  expect(screen.queryByText(/^Show/)?.props.children).toBe(link)
})

test('with fifteen picks, only what is picked can be pressed', () => {
  const onboardingStore = showGroup()
  const pick = (id: number) => act(() => onboardingStore.toggleSelectedInterestId(`${id}`))
  for (let id = 1; id <= 15; id++) pick(id)
  expect(chip('Biking')).toBeDisabled()
  expect(chip('Hiking')).toBeEnabled()

  // A second pick of 7 takes it out again, which leaves 14 and frees the other chips.
  pick(7)
  expect(chip('Biking')).toBeEnabled()
})
