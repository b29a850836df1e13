/*
 * Checks what a configuration row shows in each of its states, when it can be pressed, and how a
 * group treats its rows and empty children.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { ProductConfigGroup, ProductConfigItem } from './ProductConfigGroup'

/**
 * Shared by both tests and not reset here, so the call counts in the first one rely on no earlier
 * press.
 */
const onPress = jest.fn()

test('a row shows its value, what to do without one, or that it is being worked out', () => {
  renderWithTheme(
    <ProductConfigGroup>
      <ProductConfigItem icon="users" text="Guests" value="2" placeholder="Choose guests" onPress={onPress} />
      {false}
      <ProductConfigItem icon="time" text="Time" value="" placeholder="Choose a time" onPress={onPress} />
      <ProductConfigItem icon="tag" text="Price" value="CHF 20" loading onPress={onPress} />
    </ProductConfigGroup>,
  )
  expect(screen.queryByText('Choose guests')).toBeNull()
  expect(screen.getByText('2')).toBeTruthy()
  expect(screen.getByText('Choose a time')).toBeTruthy()
  expect(screen.queryByText('CHF 20')).toBeNull()

  // The loading row must ignore the press. The single call counted after the next press then
  // belongs to the time row alone.
  fireEvent.press(screen.getByText('Price'))
  expect(onPress).not.toHaveBeenCalled()
  fireEvent.press(screen.getByText('Time'))
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('a group draws lines between its rows only, and nothing without rows', () => {
  const group = (...texts: string[]) => (
    <ProductConfigGroup>
      {texts.map(text => (
        <ProductConfigItem key={text} icon="tag" text={text} onPress={onPress} />
      ))}
      {null}
    </ProductConfigGroup>
  )
  renderWithTheme(group('Guests', 'Date', 'Time'))
  // Three rows have two lines between them. The `null` after the last row must not count as a row,
  // or a third line would appear.
  expect(JSON.stringify(screen.toJSON()).match(/"borderBottomColor"/g)).toHaveLength(2)

  screen.rerender(group())
  expect(screen.toJSON()).toBeNull()
})
