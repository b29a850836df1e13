/*
 * Checks where a shortcut leads and when its click is reported, with navigation mocked and a mock
 * function as the reporter.
 */
import { navigateToExploreScreen, navigateToUrl } from 'common/core/navigation/NavigationService'
import { openShortcut, setShortcutClickReporter } from './quickAccessShortcuts'

jest.mock('common/core/navigation/NavigationService')
const reportClick = jest.fn()
setShortcutClickReporter(reportClick)
// Clears the recorded calls but leaves the reporter registered, so setting it once is enough.
beforeEach(() => jest.clearAllMocks())

const card = {
  text: 'Guest card',
  icon: 'guest-card',
  deeplinkUrl: 'profile/membership/memberships',
  analyticsId: 'guest-card',
  requiresLogin: true,
} as const

test('a shortcut for members asks others to sign in, and leads them on afterwards', () => {
  openShortcut(card, 'explore', false)
  expect(navigateToExploreScreen).toHaveBeenCalledWith('ExploreLogin', {
    redirectAfterLogin: { url: card.deeplinkUrl },
  })
  expect(navigateToUrl).not.toHaveBeenCalled()
  expect(reportClick).not.toHaveBeenCalled()
})

// An expected report of undefined means that there was no call at all. The second row lacks an
// analyticsId, the third has a tab without a buttonId; both must still open the link.
test.each([
  ['live', card, [{ buttonId: 'live_quick_access', cmsId: 'guest-card' }]],
  ['live', { ...card, analyticsId: null }, undefined],
  ['resort-zermarin', card, undefined],
])('on "%s" a shortcut opens its link, and reports what the tracking plan knows', (tabId, button, report) => {
  openShortcut(button, tabId, true)
  expect(navigateToUrl).toHaveBeenCalledWith(card.deeplinkUrl)
  expect(reportClick.mock.calls[0]).toEqual(report)
})
