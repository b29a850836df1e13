import { screen } from '@testing-library/react-native/pure'
import { Linking } from 'react-native'
import { fill, press, startNativeApp, until } from './nativeApp'

const link = 'talverobeta://profile/membership/activate/gaeste-der-lorvent?activationCode=TLV-7001'
jest.mocked(Linking.getInitialURL).mockResolvedValue(link)
startNativeApp()

test('the code of the printed card that starts the app waits in the form behind the sign-up', async () => {
  await press('CREATE ACCOUNT')
  await fill('E-mail', 'new@talvero.example')
  await fill('Password', 'mountains')
  await fill('Verify password', 'mountains')
  await press('CONTINUE')
  await press('Agree & continue')

  await until(() => screen.getByDisplayValue('TLV-7001'))
})
