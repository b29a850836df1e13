import { renderHook } from '@testing-library/react-native'
import {
  createExploreProvider,
  createGlobalProvider,
  createLoginProvider,
  createProfileProvider,
} from 'common/core/contexts/featureContexts'
import { createElement, type ReactNode } from 'react'
import { useSync } from './useSync'

const works = () => jest.fn(async () => {})
const syncsTo = (isChanged: boolean) => jest.fn(async () => isChanged)
const fails = () => jest.fn(() => Promise.reject(new Error('no network')))

function startSync({ isLoggedIn = false, hasFailed = false, syncContent = syncsTo(true) } = {}) {
  const stores = {
    settingsStore: { incrementSessionCount: jest.fn(), checkPermissions: fails() },
    timeStore: { setCurrentDateTime: jest.fn() },
    appUpdateStore: { checkVersion: fails() },
    locationStore: { updateLocationSilently: fails() },
    quickAccessHeaderStore: { loadHeaders: works(), loadFailed: hasFailed },
    staticContentStore: { loadFAQUrl: works() },
    searchTermFeatureStore: { loadFeatures: works() },
    languageStore: { language: 'de' },
    interestsStore: { triggerSave: jest.fn() },
    userStore: { isLoggedIn },
    exploreStore: {
      contentStore: {
        syncContent,
        needsSync: hasFailed,
        setTermsAndConditionsUrl: works(),
      },
      searchTermMapStore: { loadSearchTermMap: fails(), loadFailed: hasFailed, map: [] },
      notificationsStore: { loadNotifications: fails() },
      loadFavorites: works(),
      refreshResults: jest.fn(),
    },
  }
  const providers = [
    createGlobalProvider,
    createExploreProvider,
    createProfileProvider,
    createLoginProvider,
  ].map(createProvider => createProvider(stores as never))
  const wrapper = ({ children }: { children: ReactNode }) =>
    providers.reduce((inside, Provider) => createElement(Provider, null, inside), children)
  renderHook(useSync, { wrapper }).result.current()
  return stores
}

const settled = () => new Promise(resolve => setTimeout(resolve))
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
})

test('a step that fails stops no other, but the content chain ends where it fails', async () => {
  const stores = startSync({ syncContent: fails() })
  await settled()
  expect(stores.quickAccessHeaderStore.loadHeaders).toHaveBeenCalledWith('de')
  expect(stores.staticContentStore.loadFAQUrl).not.toHaveBeenCalled()
  expect(stores.exploreStore.loadFavorites).not.toHaveBeenCalled()
})

test.each([
  [true, 1],
  [false, 0],
])('results follow records that have changed (%s)', async (isChanged, times) => {
  const { exploreStore } = startSync({ syncContent: syncsTo(isChanged) })
  await settled()
  expect(exploreStore.refreshResults).toHaveBeenCalledTimes(times)
})

test('records, terms and shortcuts are asked for again until they have come', async () => {
  jest.useFakeTimers()
  const { exploreStore, quickAccessHeaderStore } = startSync({ hasFailed: true })
  const { contentStore, searchTermMapStore } = exploreStore
  const calls = () =>
    [contentStore.syncContent, searchTermMapStore.loadSearchTermMap, quickAccessHeaderStore.loadHeaders].map(
      ({ mock }) => mock.calls.length,
    )
  await jest.advanceTimersByTimeAsync(20_000)
  expect(calls()).toEqual([3, 3, 3])

  contentStore.needsSync = false
  searchTermMapStore.loadFailed = false
  quickAccessHeaderStore.loadFailed = false
  await jest.advanceTimersByTimeAsync(120_000)
  expect(calls()).toEqual([3, 3, 3])
  jest.useRealTimers()
})

test('interests that are not saved yet get another try', () => {
  expect(startSync().interestsStore.triggerSave).toHaveBeenCalled()
})
