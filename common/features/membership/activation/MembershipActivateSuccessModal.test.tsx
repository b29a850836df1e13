import 'react-native-gesture-handler/jestSetup'
import { screen } from '@testing-library/react-native'
import type { MembershipUserMembershipFragment } from 'common/backend/operations.generated'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { MembershipActivateSuccessModal } from './MembershipActivateSuccessModal'

test.each([
  ['2025-03-31T23:59:59+02:00', '3 nights 31.03.2025'],
  // Earlier in the day than it began.
  ['2025-03-31T10:00:00+02:00', '3 nights 31.03.2025'],
  [null, undefined],
])('a card from 28 March until %s has the nights %s', (endDate, nights) => {
  const membership = {
    __typename: 'MembershipUserMembership',
    startDate: '2025-03-28T15:00:00+01:00',
    endDate,
  } as MembershipUserMembershipFragment
  renderWithTheme(
    <MembershipActivateSuccessModal
      codeClaimResponse={membership}
      activationCode="A"
      isOffline={false}
      hideModal={jest.fn()}
      onPress={jest.fn()}
    />,
  )

  expect(screen.getByText('Friday, 28.03.2025')).toBeTruthy()
  expect(screen.queryByText(/nights /)?.props.children).toBe(nights)
})
