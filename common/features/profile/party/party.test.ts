/*
 * Checks the age classes, the typing and checking of a date of birth, and how the group store
 * handles changes. The store tests start from the mock store and use `Object.assign` to replace
 * just the backend calls that have to succeed, so the logic under test is that of the base class.
 * The clock is fake, so waits pass only when a test advances it.
 */
import { showToast } from 'common/platform/messages/toast'
import { formatDateForEditing, formatDateForSaving, isValidDateOfBirth, maskDateOfBirth } from './dateOfBirth'
import type { PartyMember } from './PartyMember'
import { PartyMemberStoreMock } from './PartyMemberStoreMock'
import { getPartyMemberType, standardAdultType, standardPersonTypes } from './partyMemberTypes'

jest.mock('common/platform/messages/toast', () => ({ showToast: jest.fn() }))

beforeEach(() => {
  jest.clearAllMocks()
  // Ages and "today" count from this moment, which makes 15.03.2026 the last valid date of birth
  // below and 16.03.2026 too late.
  jest.useFakeTimers({ now: new Date('2026-03-15T10:00:00+01:00') })
  jest.spyOn(console, 'error').mockImplementation(() => {})
})

// The dates lie one day apart around the bounds. Born on 2013-03-15, somebody turns 13 today and
// is a teen; born a day later, they are still 12. A child of five, born on 2020-03-16, fits no
// class and gets the default.
test.each([
  ['2013-03-15', 'standard-teen'],
  ['2013-03-16', 'standard-child'],
  ['2020-03-15', 'standard-child'],
  ['2020-03-16', 'standard-adult'],
  ['2008-03-16', 'standard-teen'],
  ['2008-03-15', 'standard-adult'],
  [null, 'standard-adult'],
])('somebody born on %s is a %s', (dateOfBirth, id) => {
  expect(getPartyMemberType({ dateOfBirth }, standardPersonTypes(), standardAdultType()).id).toBe(id)
})

// The columns are the text before, the text after the key press and what is shown. Typing the
// second digit adds a dot, while deleting that dot does not bring it back. A single 9 followed by
// a dot is padded to 09.
test.each([
  ['1', '12', '12.'],
  ['12.', '12', '12'],
  ['12.0', '12.', '12'],
  ['12', '120', '12.0'],
  ['12.0', '12.03', '12.03.'],
  ['', '12/03/19855', '12.03.1985'],
  ['9', '9.', '09.'],
  ['09.', '09.3', '09.3'],
  ['09.3', '09.3.', '09.03.'],
  ['12.03.1985', '12.03.19854', '12.03.1985'],
])('a date of birth that goes from "%s" to "%s" shows as "%s"', (previous, text, shown) => {
  expect(maskDateOfBirth(text, previous)).toBe(shown)
})

// The lower bound is itself excluded, so 02.01.1900 is the first valid day. The last check sends
// each valid date through the saved format and back.
test('a date of birth is a whole day of the calendar between 1900 and today', () => {
  const valid = ['02.01.1900', '29.02.2024', '15.03.2026']
  const invalid = ['01.01.1900', '29.02.2023', '31.04.2000', '16.03.2026', '01.02.20', '1.2.2000']
  expect([...valid, ...invalid].filter(isValidDateOfBirth)).toEqual(valid)
  expect(valid.map(text => formatDateForEditing(formatDateForSaving(text)))).toEqual(valid)
})

describe('the group', () => {
  const mia: PartyMember = { id: 'mia', firstName: 'Mia', lastName: null, dateOfBirth: null, keycard: null }

  test('selects a new member, and no longer counts a removed one', async () => {
    const store = Object.assign(new PartyMemberStoreMock(), {
      create: async () => ({ createdPartyMember: mia, partyMembers: [mia] }),
      remove: async () => ({ partyMembers: [] }),
    })
    expect(await store.createPartyMember(mia)).toBe(true)
    expect(store.selectedPartyMembers).toEqual([mia])

    store.removePartyMember(mia, () => {})
    await jest.advanceTimersByTimeAsync(1000)
    expect(store.selectedPartyMembers).toBeNull()
  })

  // The load starts first and answers with an empty list, which must not wipe out the member
  // created meanwhile. It still has to end the loading state.
  test('keeps a new member when an older load answers late', async () => {
    const store = Object.assign(new PartyMemberStoreMock(), {
      load: async () => [],
      create: async () => ({ createdPartyMember: mia, partyMembers: [mia] }),
    })
    const load = store.loadPartyMembers(true)
    await store.createPartyMember(mia)
    await jest.advanceTimersByTimeAsync(1000)
    await load

    expect(store).toMatchObject({ partyMembers: [mia], loading: false })
  })

  // The guest's data is cleared while the creation is under way, so its answer must leave nothing
  // behind to be persisted.
  test('is not that of a guest who left while it changed', async () => {
    const store = Object.assign(new PartyMemberStoreMock(), {
      create: async () => ({ createdPartyMember: mia, partyMembers: [mia] }),
    })
    const save = store.createPartyMember(mia)
    store.clearUserData()
    await save

    expect(store.getPersistedValues()).toEqual({ partyMembers: null, selectedPartyMemberIds: [] })
  })

  test('stays as it is when a change is refused, and frees the row after the shortest wait', async () => {
    const store = new PartyMemberStoreMock()
    store.partyMembers = [mia]
    const setBusy = jest.fn()
    expect(await store.updatePartyMember(mia, mia)).toBe(false)
    store.removePartyMember(mia, setBusy)
    // One millisecond short of the full second the row is still busy, although the refusal came at
    // once.
    await jest.advanceTimersByTimeAsync(999)
    expect(setBusy).toHaveBeenLastCalledWith(true)

    await jest.advanceTimersByTimeAsync(1)
    expect(setBusy).toHaveBeenLastCalledWith(false)
    expect(store.partyMembers).toEqual([mia])
    // One message for the refused update and one for the refused removal.
    expect(showToast).toHaveBeenCalledTimes(2)
  })
})
