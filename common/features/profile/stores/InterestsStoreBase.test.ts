/*
 * Runs the store on a subclass that plays an account with one declared interest, hiking, out of
 * three on offer. One test adds picks and looks at what is saved; the other lets the save fail and
 * checks that both sets return.
 */
import { type Interest, InterestsStoreBase } from './InterestsStoreBase'

const interest = (id: string): Interest => ({
  id,
  name: id,
  shortDescription: '',
  image: { id: '', url: '' },
})

class AccountWithHiking extends InterestsStoreBase {
  override save = jest.fn(async (_selected: Interest[]) => {})

  override async load() {
    const interests = ['hiking', 'skiing', 'food'].map(interest)
    return { interestGroups: [{ id: 'all', name: 'All', interests }], declaredIds: new Set(['hiking']) }
  }
}

test('picks are added to what the account has', async () => {
  const store = new AccountWithHiking()
  await store.loadInterests()
  await store.toggleInterestsFromOnboarding(['food', 'unknown'])

  // The unknown id matches no loaded interest and so is not sent, yet it stays in declaredIds.
  expect(store.save.mock.calls[0]?.[0].map(({ id }) => id)).toEqual(['hiking', 'food'])
  expect([...store.declaredIds]).toEqual(['hiking', 'food', 'unknown'])
})

test('a save that fails puts the former selection back', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const store = new AccountWithHiking()
  await store.loadInterests()
  store.save.mockRejectedValueOnce(new Error('no network'))
  store.toDeclare = new Set(['food'])
  await store.saveInterests()

  expect([...store.declaredIds]).toEqual(['hiking'])
  expect([...store.toDeclare]).toEqual(['food'])
})
