/*
 * Starts the app from a link with an activation code; the link has to be set before the app
 * renders, and the code must outlast the sign-up.
 */
import { screen } from '@testing-library/react-native/pure'
import { Linking } from 'react-native'
import { createAccount, startNativeApp, until } from './nativeApp'

const link = 'talverobeta://profile/membership/activate/gaeste-der-lorvent?activationCode=TLV-7001'
jest.mocked(Linking.getInitialURL).mockResolvedValue(link)
startNativeApp()

test('the code of the printed card that starts the app waits in the form behind the sign-up', async () => {
  await createAccount('new@talvero.example')

  await until(() => screen.getByDisplayValue('TLV-7001'))
})
