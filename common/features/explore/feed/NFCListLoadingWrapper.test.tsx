/*
 * Checks on fake timers when the wrapper swaps its content, given a fade-out of 750 ms.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'common/theme/Text'
import { NFCListLoadingWrapper } from './NFCListLoadingWrapper'

jest.useFakeTimers()

const list = (...titles: string[]) => (
  <NFCListLoadingWrapper
    cards={titles.map(title => ({ title }))}
    placeholder={() => <Text testID="shown">skeleton</Text>}
  >
    <Text testID="shown">{titles.join()}</Text>
  </NFCListLoadingWrapper>
)
const shown = () => screen.getByTestId('shown').props.children
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

test('the first cards come at once, later ones after a fade that equal cards do not disturb', async () => {
  render(list())
  expect(shown()).toBe('skeleton')
  screen.rerender(list('lake'))
  expect(shown()).toBe('lake')

  screen.rerender(list('peak'))
  await wait(600)
  expect(shown()).toBe('lake')
  // Equal cards in a new array at 600 ms must not restart the fade: the swap is due at 750, so
  // 'peak' shows at 900. A restart would delay it to 1350.
  screen.rerender(list('peak'))
  await wait(300)
  expect(shown()).toBe('peak')
})

test('cards that are overtaken never show, and a running fade cannot wipe newer ones', async () => {
  render(list('lake'))
  screen.rerender(list('peak'))
  await wait(600)
  screen.rerender(list())
  await wait(300)
  expect(shown()).toBe('lake')

  // The empty list came last, so 'hut' counts as first cards and shows at once; the wait outlasts
  // the fade it cancelled.
  screen.rerender(list('hut'))
  expect(shown()).toBe('hut')
  await wait(2000)
  expect(shown()).toBe('hut')
})
