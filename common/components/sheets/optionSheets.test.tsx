import 'react-native-gesture-handler/jestSetup'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { defaultTheme } from 'common/theme/defaultTheme'
import type { Theme } from 'common/theme/Theme'
import { ThemeProvider } from 'common/theme/useTheme'
import i18next from 'i18next'
import type { ComponentProps } from 'react'
import { MultiOptionSelectSlideInModal } from './MultiOptionSelectSlideInModal'
import { SingleOptionSelectSlideInModal } from './SingleOptionSelectSlideInModal'

jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))
jest.useFakeTimers()

const theme: Theme = { ...defaultTheme, colors: {} as Theme['colors'] }
const villages = ['Arvetta', 'Sorlun', 'Talvero']
const onSave = jest.fn()
const sheet = {
  headline: 'Villages',
  options: villages.map(text => ({ id: text.toLowerCase(), text })),
  onClose: () => {},
  onSave,
}
i18next.init({ initImmediate: false })
beforeEach(() => onSave.mockClear())

const multi = (
  props: Pick<ComponentProps<typeof MultiOptionSelectSlideInModal>, 'isVisible' | 'selectedIds'>,
) => (
  <ThemeProvider theme={theme}>
    <MultiOptionSelectSlideInModal {...sheet} {...props} />
  </ThemeProvider>
)
const single = (props: Partial<ComponentProps<typeof SingleOptionSelectSlideInModal>>) => (
  <ThemeProvider theme={theme}>
    <SingleOptionSelectSlideInModal {...sheet} isVisible {...props} />
  </ThemeProvider>
)

const press = (text: string) => fireEvent.press(screen.getByText(text))
const finishSliding = () => act(() => jest.advanceTimersByTime(1000))
const chosen = (role: 'checkbox' | 'radio') =>
  villages.filter(name => screen.queryByRole(role, { name, checked: true }))

test('several options are only saved by Save, and a cancelled choice is forgotten', () => {
  const selectedIds = ['sorlun']
  render(multi({ isVisible: true, selectedIds }))
  press('Arvetta')
  press('Sorlun')
  expect(chosen('checkbox')).toEqual(['Arvetta'])
  expect(onSave).not.toHaveBeenCalled()

  press('Cancel')
  screen.rerender(multi({ isVisible: false, selectedIds }))
  finishSliding()
  screen.rerender(multi({ isVisible: true, selectedIds }))
  expect(chosen('checkbox')).toEqual(['Sorlun'])

  press('Talvero')
  press('Sorlun')
  finishSliding()
  press('Sorlun')
  press('Save')
  expect(onSave).toHaveBeenCalledWith(['talvero', 'sorlun'])
})

test.each([true, false])('one option is only saved by Save (useRadioGroup %s)', useRadioGroup => {
  render(single({ useRadioGroup, selectedId: 'gone' }))
  expect(chosen('radio')).toEqual([])
  press('Save')
  expect(onSave).toHaveBeenLastCalledWith('gone')

  press('Arvetta')
  expect(chosen('radio')).toEqual(['Arvetta'])
  screen.rerender(single({ useRadioGroup, selectedId: 'gone', isVisible: false }))
  screen.rerender(single({ useRadioGroup, selectedId: 'gone' }))
  expect(chosen('radio')).toEqual([])

  finishSliding()
  press('Talvero')
  press('Save')
  expect(onSave).toHaveBeenLastCalledWith('talvero')
})
