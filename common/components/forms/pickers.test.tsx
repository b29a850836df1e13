/*
 * Renders the calendar list and the range slider and uses them as a guest would, by pressing days
 * and by sending screen reader actions to the thumbs. What the owner's callbacks receive is the
 * measure in both tests.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { initMomentLocalization } from 'common/base/dateTime/momentTz'
import { defaultTheme } from 'common/theme/defaultTheme'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { screenWidth } from 'common/theme/screenMetrics'
import { CalendarListDatePicker } from './CalendarListDatePicker'
import { SliderMultiValueSelect } from './SliderMultiValueSelect'
import 'react-native-gesture-handler/jestSetup'

test('only days from the first to the last can be chosen, in the language of the guest', () => {
  initMomentLocalization('de')
  const onDayPress = jest.fn()
  renderWithTheme(
    <CalendarListDatePicker minDate="2025-03-20" maxDate="2025-04-10" onDayPress={onDayPress} />,
  )
  // The order is part of the check: the month comes first, then Monday ahead of Sunday, so the
  // week has to begin on Monday.
  const titles = screen.getAllByText(/^(März 25|Mo|So)$/, { includeHiddenElements: true })
  expect(titles.slice(0, 3).map(title => title.props.children)).toEqual(['März 25', 'Mo', 'So'])

  // Both months have a 19th: the first match lies a day before the range, the second nine days
  // after its end. The 20th of March is the first day itself and has to count.
  const [march19, april19] = screen.getAllByText('19')
  const [march20] = screen.getAllByText('20')
  for (const day of [march19, april19, march20]) fireEvent.press(day as NonNullable<typeof day>)
  expect(onDayPress.mock.calls).toEqual([['2025-03-20']])
})

test('the thumbs of a slider give whole values and keep apart', async () => {
  const onValuesChange = jest.fn()
  // The slider's track is the screen less three std spaces, so this distance is half of it, or 10
  // of the 20 values. An initialMin of 0 counts as absent, which puts the lower thumb at 5.
  renderWithTheme(
    <SliderMultiValueSelect
      minVal={5}
      maxVal={25}
      initialMin={0}
      initialMax={20}
      onValuesChange={onValuesChange}
      minMarkerOverlapDistance={0.5 * (screenWidth - 3 * defaultTheme.space.std)}
      leftLabel="5 km"
      rightLabel="20 km"
    />,
  )
  const [lower, upper] = screen.getAllByRole('slider')
  const move = (thumb: typeof lower, actionName: string) =>
    act(async () => {
      fireEvent(thumb as NonNullable<typeof thumb>, 'accessibilityAction', { nativeEvent: { actionName } })
    })

  // The thumb already stands at the start, so clamping leaves the pair at 5 and 20 and nothing is
  // reported.
  await move(lower, 'decrement')
  expect(onValuesChange).not.toHaveBeenCalled()
  await move(lower, 'increment')
  expect(onValuesChange).toHaveBeenLastCalledWith(6, 20)
  // Eight steps down from 20 would reach 12, but the thumb stops ten values above the lower one,
  // at 16.
  for (let step = 0; step < 8; step++) await move(upper, 'decrement')
  expect(onValuesChange).toHaveBeenLastCalledWith(6, 16)
})
