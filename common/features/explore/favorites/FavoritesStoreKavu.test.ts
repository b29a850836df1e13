/*
 * Tests how the favourites store orders its calls, handles failures and forgets a guest. The
 * backend client's query and mutate are replaced by versions that hold each call until the test
 * answers it, so the tests can look at the store between sending and answering.
 */
import { kavuBackendApollo } from 'common/backend/kavuBackendApollo'
import { quietly } from 'common/base/quietly'
import { showToast } from 'common/platform/messages/toast'
import { FavoritesStoreKavu } from './FavoritesStoreKavu'

jest.mock('common/platform/messages/toast')
jest.spyOn(console, 'error').mockReturnValue()

/** Answers when the test says so. */
function holdAnswers(method: 'query' | 'mutate') {
  // Calls in the order they were sent, each with its variables and a function that ends it. An
  // error rejects the call, null resolves it without a list, and ids resolve it as favourites.
  const waiting: { variables?: object; answer: (favorites: string[] | null | Error) => void }[] = []
  jest.spyOn(kavuBackendApollo, method).mockImplementation(
    (options: { variables?: object }) =>
      new Promise((resolve, reject) =>
        waiting.push({
          variables: options.variables,
          answer: favorites =>
            favorites instanceof Error
              ? reject(favorites)
              : resolve({ data: { favorites: favorites?.map(itemId => ({ itemId })) ?? null } } as never),
        }),
      ),
  )
  return waiting
}

/**
 * A timer fires after the promise callbacks already queued, so awaiting this lets the store work
 * through an answer or send its next call.
 */
const settled = () => new Promise(resolve => setTimeout(resolve))
let loads: ReturnType<typeof holdAnswers>
let changes: ReturnType<typeof holdAnswers>
let store: FavoritesStoreKavu

// Each test gets a new store and empty lists of held calls, so index 0 is the first call of that
// test.
beforeEach(() => {
  jest.clearAllMocks()
  loads = holdAnswers('query')
  changes = holdAnswers('mutate')
  store = new FavoritesStoreKavu()
})

test('calls wait for each other, so that the newest list stays', async () => {
  store.loadFavorites()
  store.addFavorite('lake')
  await settled()
  // The load has been sent and the addition waits behind it, but saving is already true.
  expect([loads.length, changes.length, store.saving]).toEqual([1, 0, true])

  loads[0]?.answer(['hut'])
  await settled()
  expect(changes[0]?.variables).toEqual({ itemId: 'lake', contentType: 'POI' })
  // Asked for while the addition is unanswered, so saving stays true after that answer and ends
  // only with the removal's.
  store.removeFavorite('hut')
  changes[0]?.answer(['hut', 'lake'])
  await settled()
  expect(store).toMatchObject({ favorites: ['hut', 'lake'], saving: true })
  changes[1]?.answer(['lake'])
  await settled()
  expect(store).toMatchObject({ favorites: ['lake'], saving: false })
  expect(store.favoritesMap).toEqual({ lake: 'lake' })
})

test('the list stays when a call fails, and only a change that the guest made is reported', async () => {
  store.favorites = ['hut']
  const load = store.loadFavorites()
  await settled()
  // An answer without a list counts as a failure: the question records it, but no message appears.
  loads[0]?.answer(null)
  await load
  expect(showToast).not.toHaveBeenCalled()
  expect(store.question.hasFailed).toBe(true)

  const removal = store.removeFavorite('hut')
  await settled()
  changes[0]?.answer(new Error())
  await removal
  expect(showToast).toHaveBeenCalledWith(
    expect.objectContaining({ text: 'An error occurred removing your favorite' }),
  )
  expect(store).toMatchObject({ favorites: ['hut'], saving: false })

  // Inside quietly even a failed change shows no message, so the count stays at the one from the
  // removal.
  const retry = quietly(() => store.addFavorite('lake'))
  await settled()
  changes[1]?.answer(new Error())
  await retry
  expect(showToast).toHaveBeenCalledTimes(1)
})

test('nothing of a guest who has left arrives or is sent any more', async () => {
  store.loadFavorites()
  store.addFavorite('lake')
  await settled()
  // Leaves one load unanswered and one addition unsent. The next guest's load must go out without
  // waiting for the old one, or awaiting it below would never end.
  store.clearUserData()
  const loadOfNextGuest = store.loadFavorites()
  await settled()
  loads[0]?.answer(['of the first guest'])
  loads[1]?.answer(['of the next guest'])
  await loadOfNextGuest
  await settled()
  // The first guest's addition was never sent, and the late answer to the first load did not reach
  // the list.
  expect(changes).toEqual([])
  expect(store.favorites).toEqual(['of the next guest'])
})
