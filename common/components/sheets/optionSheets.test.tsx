/*
 * Opens the two option sheets as a guest would and checks what they show as chosen and what they
 * save. The tests play the owner: they pass the saved choice and hide or show the sheet by
 * rendering it again. The save mock is shared and emptied before each test.
 */
import 'react-native-gesture-handler/jestSetup'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import type { ComponentProps } from 'react'
import { MultiOptionSelectSlideInModal } from './MultiOptionSelectSlideInModal'
import { SingleOptionSelectSlideInModal } from './SingleOptionSelectSlideInModal'

jest.useFakeTimers()

const villages = ['Arvetta', 'Sorlun', 'Talvero']
const onSave = jest.fn()
/**
 * Ids are the names in lower case, so 'Arvetta' has the id 'arvetta'. All renderings share the one
 * options array.
 */
const sheet = {
  headline: 'Villages',
  options: villages.map(text => ({ id: text.toLowerCase(), text })),
  onClose: () => {},
  onSave,
}
beforeEach(() => onSave.mockClear())

const multi = (
  props: Pick<ComponentProps<typeof MultiOptionSelectSlideInModal>, 'isVisible' | 'selectedIds'>,
) => <MultiOptionSelectSlideInModal {...sheet} {...props} />
const single = (props: Partial<ComponentProps<typeof SingleOptionSelectSlideInModal>>) => (
  <SingleOptionSelectSlideInModal {...sheet} isVisible {...props} />
)

const press = (text: string) => fireEvent.press(screen.getByText(text))
const finishSliding = () => act(() => jest.advanceTimersByTime(1000))
/**
 * Returns names in the order of villages, not in the order of the presses.
 */
const chosen = (role: 'checkbox' | 'radio') =>
  villages.filter(name => screen.queryByRole(role, { name, checked: true }))

test('several options are only saved by Save, and a cancelled choice is forgotten', () => {
  // Kept in a constant, because a new array on a later rendering would itself reset the pending
  // ticks.
  const selectedIds = ['sorlun']
  renderWithTheme(multi({ isVisible: true, selectedIds }))
  press('Arvetta')
  press('Sorlun')
  expect(chosen('checkbox')).toEqual(['Arvetta'])
  expect(onSave).not.toHaveBeenCalled()

  press('Cancel')
  screen.rerender(multi({ isVisible: false, selectedIds }))
  // The multiple choice starts again when the modal reports that it is hidden, so the sliding has
  // to end first.
  finishSliding()
  screen.rerender(multi({ isVisible: true, selectedIds }))
  expect(chosen('checkbox')).toEqual(['Sorlun'])

  press('Talvero')
  press('Sorlun')
  finishSliding()
  press('Sorlun')
  press('Save')
  // Pressing Sorlun twice takes it out and adds it again at the end, which puts it behind
  // 'talvero'.
  expect(onSave).toHaveBeenCalledWith(['talvero', 'sorlun'])
})

test.each([true, false])('one option is only saved by Save (useRadioGroup %s)', useRadioGroup => {
  renderWithTheme(single({ useRadioGroup, selectedId: 'gone' }))
  expect(chosen('radio')).toEqual([])
  press('Save')
  expect(onSave).toHaveBeenLastCalledWith('gone')

  press('Arvetta')
  expect(chosen('radio')).toEqual(['Arvetta'])
  // Hidden and shown without waiting: the single choice is reset by the change of isVisible, not
  // by the end of the sliding.
  screen.rerender(single({ useRadioGroup, selectedId: 'gone', isVisible: false }))
  screen.rerender(single({ useRadioGroup, selectedId: 'gone' }))
  expect(chosen('radio')).toEqual([])

  finishSliding()
  press('Talvero')
  press('Save')
  expect(onSave).toHaveBeenLastCalledWith('talvero')
})

test('a saved choice that is no longer on offer is dropped with the next save', () => {
  renderWithTheme(multi({ isVisible: true, selectedIds: ['gone', 'sorlun'] }))
  press('Save')
  expect(onSave).toHaveBeenCalledWith(['sorlun'])
})
