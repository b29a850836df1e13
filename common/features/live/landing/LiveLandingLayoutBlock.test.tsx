/*
 * Renders a landing twice, as a poll would, and checks what is shown and how many blocks are drawn
 * again.
 */
import { act, screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { LiveLandingLayoutBlock } from './LiveLandingLayoutBlock'
import { type LandingBlock, landingWidgets } from './landingWidgets'

/**
 * A lake given no temperatures has no entries and so must not appear.
 */
const lake = (title: string, ...temperatures: number[]) => ({
  location: { title },
  entries: temperatures.map(temperature => ({ temperature })),
})
const lakes = (...lakes: object[]) => ({ __typename: 'ContentLiveLandingLayoutLakeData', lakes })

const landing = (temperature: number) => ({
  data: [
    lakes(lake('Upper lake', temperature, 3), lake('Dry lake')),
    { __typename: 'ContentLiveLandingLayoutOfTomorrow' },
    lakes(lake('Lower lake', 18)),
  ] as LandingBlock[],
})

test('unknown blocks are skipped, and a poll draws only the blocks whose figures have changed', () => {
  jest.useFakeTimers()
  // The spy works because the layout looks the widget up in this object at each drawing.
  const draw = jest.spyOn(landingWidgets, 'ContentLiveLandingLayoutLakeData')
  renderWithTheme(<LiveLandingLayoutBlock landing={landing(12.5)} />)
  act(() => jest.advanceTimersByTime(250))
  expect(screen.getByText('12.5')).toBeTruthy()
  expect(screen.getByText('Lower lake')).toBeTruthy()
  expect(screen.queryByText('Dry lake')).toBeNull()
  // Forgets the first drawings, so that the count below covers the second landing alone.
  draw.mockClear()

  screen.rerender(<LiveLandingLayoutBlock landing={landing(13)} />)

  expect(screen.getByText('13')).toBeTruthy()
  // Only the block with the upper lake went from 12.5 to 13. The other is a new object with equal
  // content, so it is skipped.
  expect(draw).toHaveBeenCalledTimes(1)
})
