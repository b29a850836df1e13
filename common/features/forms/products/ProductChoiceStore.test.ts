/*
 * Checks how a product choice is restored from saved selections and when it counts as complete.
 * Both pickers offer the same single option and ask for one integer, so the tests differ in the
 * saved selections alone.
 */
import { testParameter } from '../testParameter'
import { ProductChoiceStore } from './ProductChoiceStore'

const skis = { id: 'skis', name: 'Skis' }
const picker = (id: string) => ({
  id,
  title: id,
  noSelectionLabel: 'None',
  options: [skis],
  parameters: [testParameter('Integer')],
})
const pickers = [picker('morning'), picker('afternoon')] as const
const parameter = testParameter('ProductChoice', { pickers })
const inputs = { integerInputs: [{ id: 'Integer', value: 42 }] }

test('a saved option that is gone leaves its picker on none, with the answers kept for the next option', () => {
  const afternoon = { pickerId: 'afternoon', optionId: 'skis', inputs: {} }
  // The saved order is the reverse of the pickers' order, and "sledge" is not among the options.
  const store = new ProductChoiceStore(parameter, [
    afternoon,
    { pickerId: 'morning', optionId: 'sledge', inputs },
  ])
  expect(store.selections).toEqual([afternoon])

  // Selecting an option brings back the saved 42, and the morning comes first again, following the
  // pickers.
  store.getPickerStore(pickers[0]).selectOption(skis)
  expect(store.selections).toEqual([{ pickerId: 'morning', optionId: 'skis', inputs }, afternoon])
})

test('a choice is complete only while its options have the answers that they need', () => {
  // The afternoon has no selection and does not stand in the way of completeness.
  const store = new ProductChoiceStore(parameter, [{ pickerId: 'morning', optionId: 'skis', inputs }])
  expect(store.isComplete).toBe(true)
  const { formStore } = store.getPickerStore(pickers[0])
  formStore.setValue('Integer', null)
  expect(store.isComplete).toBe(false)
  store.getPickerStore(pickers[0]).deselectOption()
  expect(store.isComplete).toBe(true)
})
