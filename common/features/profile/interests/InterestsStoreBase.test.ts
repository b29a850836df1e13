/*
 * Checks when the interests store saves and what it sends, against an account kept in memory. Fake
 * timers drive the second that a save waits for. The tests compare the ids handed to each save
 * with those the store holds afterwards, through failures, slow answers, a restart and a change of
 * guest.
 */
import { delay } from 'common/base/delay'
import { showToast } from 'common/platform/messages/toast'
import { type Interest, InterestsStoreBase } from './InterestsStoreBase'

jest.mock('common/platform/messages/toast', () => ({ showToast: jest.fn() }))

/**
 * An id is enough for an interest here, since the store compares nothing else.
 */
const group = (name: string, ids: string[]) => ({
  id: name,
  title: name,
  name,
  interests: ids.map(id => ({ id }) as Interest),
})

/**
 * "hiking" stands in both groups, yet a save may name it once. Saved ids come in the order of the
 * groups: hiking, skiing, food.
 */
const interestGroups = [group('sport', ['hiking', 'skiing']), group('calm', ['hiking', 'food'])]

/**
 * Each load reads the account anew, so a test can change it as another phone would.
 */
class AccountWithHiking extends InterestsStoreBase {
  account = ['hiking']
  override load = jest.fn(async () => ({ interestGroups, declaredIds: new Set(this.account) }))
  override loadOnlyInterestGroups = async () => interestGroups
  override save = jest.fn(async (selected: Interest[]) => {
    this.account = selected.map(({ id }) => id)
  })

  /**
   * Failed saves are listed too, as the mock records a call before its outcome.
   */
  get saves() {
    return this.save.mock.calls.map(([selected]) => selected.map(({ id }) => id))
  }
}

let store: AccountWithHiking
/**
 * The async variant lets promises settle between timers; a save awaits several before it sends
 * anything.
 */
const wait = (time: number) => jest.advanceTimersByTimeAsync(time)

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'error').mockImplementation(() => {})
  store = new AccountWithHiking()
})

test('changes are saved together, a second after the last one, and not at all when they are undone', async () => {
  await store.loadInterests()
  store.toggleInterest('food')
  store.toggleInterest({ id: 'food' })
  await wait(2000)
  // Each press restarts the second, so after the last 999 ms nothing has gone out, and 1 ms more
  // sends all three changes at once.
  for (const id of ['food', 'hiking', 'skiing']) {
    store.toggleInterest(id)
    await wait(999)
  }
  expect(store.saves).toEqual([])

  await wait(1)
  expect(store.saves).toEqual([['skiing', 'food']])
})

test('picks are added to what the account has, even if that was not loaded yet', async () => {
  await store.loadInterestGroups()
  await store.toggleInterestsFromOnboarding(['food', 'unknown'])

  expect(store.saves).toEqual([['hiking', 'food']])
  // "unknown" is in no group, so it is not sent, but the store keeps it as declared.
  expect([...store.declaredIds]).toEqual(['hiking', 'food', 'unknown'])
})

test('a change leaves alone what another phone has changed since', async () => {
  await store.loadInterests()
  // The save loads the account again: hiking and skiing, less hiking, plus food, gives skiing and
  // food.
  store.account = ['hiking', 'skiing']
  store.toggleInterest('hiking')
  store.toggleInterest('food')
  await wait(1000)
  expect(store.account).toEqual(['skiing', 'food'])
})

test('nothing is saved while the account cannot be read, and the picks wait', async () => {
  store.load.mockRejectedValueOnce(new Error('no network'))
  expect(await store.toggleInterestsFromOnboarding(['food', 'hiking'])).toBe(false)
  expect(store.saves).toEqual([])

  // This load finds hiking in the account and takes it off the pending picks. Otherwise the press
  // below would only cancel the pick instead of removing hiking.
  await store.loadInterests()
  store.toggleInterest('hiking')
  await wait(1000)
  expect(store.saves).toEqual([['food']])
})

test('a save that fails leaves its changes to the next one', async () => {
  await store.loadInterests()
  store.save.mockRejectedValueOnce(new Error('no network'))
  store.toggleInterest('hiking')
  await wait(1000)
  // Rolled back: hiking counts as declared again, with its removal pending.
  expect([[...store.declaredIds], [...store.toRemove]]).toEqual([['hiking'], ['hiking']])

  store.toggleInterest('food')
  await wait(1000)
  expect(store.saves.at(-1)).toEqual(['food'])
})

test('what is picked while a save runs outlasts its failure, and so does what a later save has sent', async () => {
  await store.loadInterests()
  store.save.mockImplementationOnce(async () => {
    await delay(2500)
    throw new Error('no network')
  })
  store.toggleInterest('food')
  await wait(1000)
  // Picked at 1000 ms, while the first save runs until 3500 ms. The save for skiing is due at 2000
  // ms but waits for the first to end, then sends food as well.
  store.toggleInterest('skiing')
  await wait(2500)
  expect([...store.selectedIds].sort()).toEqual(['food', 'hiking', 'skiing'])

  store.toggleInterest('hiking')
  await wait(1000)
  expect(store.saves.at(-1)).toEqual(['skiing', 'food'])
})

test('what was not saved when the app was closed is saved after the next start', async () => {
  await store.loadInterests()
  store.toggleInterest('hiking')
  store.save.mockImplementationOnce(() => delay(20_000))
  store.toggleInterestsFromOnboarding(['food'])
  // Taken before the save has ended, so food and the removal of hiking are still in it. The trip
  // through JSON shows that the record holds arrays, as sets would not survive it.
  const record = JSON.parse(JSON.stringify(store.getPersistedValues()))

  store = Object.assign(new AccountWithHiking(), record)
  store.triggerSave()
  await wait(1000)
  expect(store.saves).toEqual([['food']])
})

test('a slow load does not undo what was saved meanwhile', async () => {
  await store.loadInterests()
  store.load.mockImplementationOnce(async () => {
    await delay(2000)
    return { interestGroups, declaredIds: new Set(['hiking']) }
  })
  store.loadInterests()
  store.toggleInterest('food')
  // The save goes out at 1000 ms, the slow load answers at 2000 ms without food.
  await wait(2000)

  store.toggleInterest('skiing')
  await wait(1000)
  expect(store.saves.at(-1)).toEqual(['hiking', 'skiing', 'food'])
})

test('the next guest gets neither the pending changes nor a late answer', async () => {
  await store.loadInterests()
  store.toggleInterest('food')
  const lateLoad = store.loadInterests()
  // Cancels the waiting save and makes the load under way count for nothing.
  store.clearUserData()
  await lateLoad
  await wait(1000)
  expect([store.saves, store.selectedIds.size]).toEqual([[], 0])

  await store.toggleInterestsFromOnboarding(['skiing'])
  expect(store.saves).toEqual([['hiking', 'skiing']])
})

test('a failed save is told, and made good without another change', async () => {
  // The mock is shared by the whole file, and earlier tests have failing saves too.
  jest.mocked(showToast).mockClear()
  store.save.mockRejectedValueOnce(new Error('Offline'))
  await store.toggleInterestsFromOnboarding(['food'])
  // No interest is toggled here: the rolled back pick is still pending, which is enough to start
  // the timer.
  store.triggerSave()
  await wait(1000)

  expect(showToast).toHaveBeenCalledTimes(1)
  expect([...store.declaredIds]).toEqual(['hiking', 'food'])
})
