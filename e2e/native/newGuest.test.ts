/*
 * Takes a new guest through the app as a phone would run it, with the outside services mocked but
 * switched on by made-up keys. The app is rendered once for the whole file, so the search starts
 * from the tabs that the onboarding has led to and cannot run alone.
 */
import Braze from '@braze/react-native-sdk'
import { createClient } from '@segment/analytics-react-native'
import { fireEvent, screen } from '@testing-library/react-native/pure'
import { createAccount, find, press, startNativeApp, until } from './nativeApp'

// With keys, so that the files of the outside services run too.
startNativeApp({
  EXPO_PUBLIC_BRANCH_KEY: 'key_test_a1b2c3',
  EXPO_PUBLIC_BRAZE_ANDROID_KEY: 'android-a1b2c3',
  EXPO_PUBLIC_BRAZE_IOS_KEY: 'ios-a1b2c3',
  EXPO_PUBLIC_MAPBOX_TOKEN: 'pk.a1b2c3',
  EXPO_PUBLIC_SEGMENT_KEY: 'a1b2c3',
})

test('a new guest goes through the onboarding to the tabs, and the services hear of it', async () => {
  await press('I am planning my holiday')
  await press('CONTINUE')
  await press("LET'S GO")
  await press('Mountain huts')
  await press('CONTINUE (1/15)')
  await press('CONTINUE (0 SELECTED)')
  await createAccount('new@talvero.example')

  await find('Hiking')
  // The native project does.
  expect(Braze.initialize).not.toHaveBeenCalled()
  await until(() => expect(Braze.setEmail).toHaveBeenCalledWith('new@talvero.example'))
  // The mock gives out one shared client, so this one holds the app's calls.
  expect(createClient({ writeKey: '' }).track).toHaveBeenCalled()
})

test('searches, and finds a place', async () => {
  await press('Search')
  const field = await until(() => screen.getByDisplayValue(''))
  fireEvent.changeText(field, 'hotel')
  fireEvent(field, 'submitEditing')

  // The capital letter and the space tell a result from the typed word.
  await find(/^Hotel /)
})
