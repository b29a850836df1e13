/*
 * Checks that `deepLinks` holds back the question for the first link until the service has made
 * its first report.
 */
import branch from 'react-native-branch'
import { deepLinks } from './deepLinks'

jest.mock('common/platform/services/hasServiceKey', () => ({ hasServiceKey: () => true }))
jest.mock('react-native-branch', () => ({ subscribe: jest.fn(), getFirstReferringParams: jest.fn() }))

jest.useFakeTimers()

test('the link that led to the installation is asked for once the service has looked it up', async () => {
  let known = {}
  jest.mocked(branch.getFirstReferringParams).mockImplementation(async () => known as never)
  deepLinks.subscribe(() => {})
  const params = deepLinks.getFirstReferringParams()

  // The mock reads `known` at the moment it is called, so a question that did not wait for the
  // report would get the empty object and fail the comparison.
  known = { $deeplink_path: 'live' }
  const [report] = jest.mocked(branch.subscribe).mock.lastCall as unknown as [(report: object) => void]
  report({ params: known })

  expect(await params).toEqual(known)
})
