/*
 * Takes one question through silence, failure, retry, drop and a renewed ask, and checks after
 * each step whether the text for an empty list shows. The test holds the resolvers, so it decides
 * when each request ends and with what.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Question } from 'common/core/stores/Question'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { Text } from 'common/theme/Text'
import { EmptyAnswer } from './EmptyAnswer'

type Settle = (answer: string[] | null) => void

test('only an answer says that there is nothing: not silence, a failure, or an answer that came too late', async () => {
  // Resolvers in the order of asking: 0 is the component's own first ask, 1 the pressed retry, 2
  // its ask after the drop, 3 the explicit one. Null stands for a failure, an empty list for an
  // answer.
  const settle: Settle[] = []
  const question = new Question<string[]>(
    () => new Promise(resolve => settle.push(resolve)),
    () => {},
  )
  const ask = () => act(() => void question.ask())
  const isAskedByItself = () => waitFor(() => expect(question.isAsking).toBe(true))
  const answer = (position: number, items: string[] | null) => act(async () => settle[position]?.(items))
  const isEmpty = () => screen.queryByText('No tickets') !== null
  renderWithTheme(
    <EmptyAnswer question={question} failureText="Not loaded" onRetry={() => question.ask()}>
      <Text>No tickets</Text>
    </EmptyAnswer>,
  )
  expect(isEmpty()).toBe(false)
  await isAskedByItself()
  await answer(0, null)
  expect(screen.queryByText('Not loaded')).not.toBeNull()
  fireEvent.press(screen.getByText('Try again'))
  expect(screen.queryByText('Not loaded')).toBeNull()

  // Request 1 is still open when the question is dropped, so its empty list must not count; the
  // component has to ask again.
  act(() => question.drop())
  await answer(1, [])
  expect(isEmpty()).toBe(false)
  await isAskedByItself()
  await answer(2, [])
  expect(isEmpty()).toBe(true)
  // Asking again keeps the earlier answer on screen until the new request fails.
  ask()
  expect(isEmpty()).toBe(true)
  await answer(3, null)
  expect(isEmpty()).toBe(false)
})
