/*
 * Checks how `useModalTurn` hands out turns, with plain views in place of native modals. A
 * `Window` wants to stand while its name is in `open`, and windows nested in it queue up with it
 * through `PresenterContext`. Tests rerender with other names to open and close windows, then play
 * the end of a dismissal by `dismiss` or by running the timers.
 */
import { NavigationContext } from '@react-navigation/native'
import { act, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { ModalTurns, PresenterContext, useModalTurn } from './modalTurns'

/**
 * Kept outside the tree, so a test can still report the dismissal of a window that draws nothing
 * any more.
 */
const dismissals: Record<string, () => void> = {}

function Window({ name, open, children }: { name: string; open: string[]; children?: ReactNode }) {
  const { isPresented, presenter, onDismiss } = useModalTurn(open.includes(name))
  dismissals[name] = onDismiss
  if (!isPresented) return null
  return (
    <View testID={name}>
      <PresenterContext value={presenter}>{children}</PresenterContext>
    </View>
  )
}

const app = (...open: string[]) => (
  <ModalTurns>
    <Window name="form" open={open}>
      <Window name="picker" open={open} />
    </Window>
    <Window name="result" open={open} />
  </ModalTurns>
)
const presented = () => screen.queryAllByTestId(/./).map(view => view.props.testID)
const dismiss = (name: string) => act(() => dismissals[name]?.())
const afterLongestDismissal = () => act(() => jest.runOnlyPendingTimers())

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('on iOS modals leave from the top down, and the next one comes when they have gone', () => {
  render(app('form', 'picker', 'result'))
  expect(presented()).toEqual(['form', 'picker'])

  // `form` is no longer wanted, but has to stand until `picker` inside it has gone.
  screen.rerender(app('picker', 'result'))
  expect(presented()).toEqual(['form'])
  dismiss('picker')
  expect(presented()).toEqual([])
  dismiss('form')
  expect(presented()).toEqual(['result'])
})

test('a modal of a covered screen holds nobody up', () => {
  // Never focused and never telling of a focus, so `below` doesn't even queue up.
  const covered = { isFocused: () => false, addListener: () => () => {} }
  render(
    <ModalTurns>
      <NavigationContext value={covered as never}>
        <Window name="below" open={['below']} />
      </NavigationContext>
      <Window name="above" open={['above']} />
    </ModalTurns>,
  )
  expect(presented()).toEqual(['above'])
})

test('a modal that gave up waiting holds nobody up', () => {
  render(app('form', 'result'))
  screen.rerender(app())
  // `form` now waits behind its own former entry, which only the timer removes.
  screen.rerender(app('form'))
  afterLongestDismissal()
  expect(presented()).toEqual(['form'])
})
