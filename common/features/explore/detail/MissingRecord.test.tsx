/*
 * Checks that a failed load keeps its retry button when the store reports success later, and that
 * pressing it leads on to the search.
 */
import 'react-native-gesture-handler/jestSetup'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { observable, runInAction } from 'mobx'
import { MissingRecord } from './MissingRecord'

/**
 * The sync leaves syncState alone, so the first request ends in "failed". Jest lets the mock
 * factory below use this variable because its name starts with "mock".
 */
const mockStore = observable({ syncState: 'failed', syncContent: async () => {} })
jest.mock('common/core/contexts/featureContexts', () => ({
  useExploreContext: () => ({ exploreContentStore: mockStore }),
}))

test('"Try again" stays until it is pressed, also when the app has heard by itself that the page is gone', async () => {
  renderWithTheme(<MissingRecord />)
  await screen.findByText('Try again')
  act(() => runInAction(() => Object.assign(mockStore, { syncState: 'done' })))

  fireEvent.press(screen.getByText('Try again'))
  await screen.findByText('Search for something else')
})
