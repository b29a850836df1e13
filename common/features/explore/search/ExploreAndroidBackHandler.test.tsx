/*
 * Checks the handler for Android's back button against the real Explore stores, without a device.
 * The spy on BackHandler captures the registered listener, and the test calls it by hand.
 */
import { render } from '@testing-library/react-native'
import { ExploreContext } from 'common/core/contexts/featureContexts'
import type { ContextType } from 'react'
import { BackHandler } from 'react-native'
import { exploreStore } from '../exploreStores'
import { ExploreAndroidBackHandler } from './ExploreAndroidBackHandler'

// As on a screen that has the focus.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: require('react').useEffect,
}))

test('the back button first undoes the search, and then leaves', () => {
  const { searchStore } = exploreStore
  const stores = { exploreStore, exploreSearchStore: searchStore } as ContextType<typeof ExploreContext>
  // Has to be in place before the render, because the component registers its listener in an
  // effect.
  const listen = jest.spyOn(BackHandler, 'addEventListener')
  render(
    <ExploreContext.Provider value={stores}>
      <ExploreAndroidBackHandler />
    </ExploreContext.Provider>,
  )
  const pressBack = () => listen.mock.calls[0]?.[1]()
  // The false asks for no suggestions, so no delayed search is left running.
  searchStore.setSearchText('lake', false)

  // True tells React Native that the press is dealt with; false lets the default action follow.
  expect(pressBack()).toBe(true)
  expect(searchStore.searchText).toBe('')
  expect(pressBack()).toBe(false)
})
