/*
 * Checks which of content, spinner, error or nothing appears for each state of a query. Every case
 * renders the container with the same two render functions, lets the timers run out and then looks
 * for all three visible outcomes.
 */
import { act, render, screen } from '@testing-library/react-native'
import { defaultTheme } from 'common/theme/defaultTheme'
import { Text } from 'common/theme/Text'
import type { Theme } from 'common/theme/Theme'
import { ThemeProvider } from 'common/theme/useTheme'
import { ActivityIndicator } from 'react-native'
import { ApolloStandardContentScreenContainer } from './ApolloStandardContentScreenContainer'

// The native half of the worklets does not exist under Jest.
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))
jest.useFakeTimers()

const theme: Theme = { ...defaultTheme, colors: {} as Theme['colors'] }
const data = 'Forecast'
const error = new Error('Offline')

test.each([
  ['the content', { data, loading: false }],
  ['the content', { data, loading: true }],
  ['the content', { data, error, loading: false }],
  ['a spinner', { loading: true }],
  ['a spinner', { error, loading: true }],
  ['the error', { error, loading: false }],
  ['nothing', { loading: false }],
])('shows %s for %j', (expected, queryResult) => {
  render(
    <ThemeProvider theme={theme}>
      <ApolloStandardContentScreenContainer
        title="Weather"
        queryResult={queryResult}
        renderContent={forecast => <Text>{forecast}</Text>}
        renderError={({ message }) => <Text>{message}</Text>}
      />
    </ThemeProvider>,
  )
  // Drawing may wait for a timer; act also applies the state that timers set before anything is
  // looked up.
  act(() => jest.runAllTimers())

  const shown = {
    'the content': screen.queryByText(data),
    'the error': screen.queryByText(error.message),
    'a spinner': screen.UNSAFE_queryByType(ActivityIndicator),
  }
  // Compares the full list, so a case also fails when two outcomes show together, such as old data
  // next to the error.
  expect(Object.entries(shown).flatMap(([name, found]) => (found ? name : []))).toEqual(
    expected === 'nothing' ? [] : [expected],
  )
})
