/*
 * Checks which routes profileMenu yields for different guests and editions. Each case is compared
 * with a usual guest, so the expected lists name just the routes that the case adds.
 */
import { profileMenu } from './profileMenu'

/**
 * The defaults describe a guest with a name, no rights and each optional feature off. isOn
 * switches four features together, which is why its case expects four routes.
 */
function routesOf(sections: string[], { fullName = 'Mia', right = '', isOn = false } = {}) {
  const stores = {
    profileStore: { fullName, checkRights: (_module: string, action: string) => action === right },
    attributeStore: { isDeveloper: isOn },
    partyMemberStore: { enabled: isOn },
    primaryKeycardStore: { keycardEnabled: isOn },
    tokenStore: { enabled: isOn },
  } as Parameters<typeof profileMenu>[1]
  return profileMenu(sections, stores).flatMap(({ rows }) => rows.map(row => row.route))
}

test.each([
  [{ isOn: true }, ['ProfileParty', 'ProfilePrimaryKeycard', 'ProfileTokens', 'ProfileDeveloperTools']],
  [{ right: 'redeem' }, ['MembershipAdmin']],
  [{ right: 'activateOffline' }, ['MembershipAdmin']],
  [{ fullName: '' }, ['ProfileEdit']],
])('only with %j does the menu lead to %j', (guest, routes) => {
  // The staff section is not listed here, yet MembershipAdmin is expected, because a section
  // without names belongs to every edition.
  const sections = ['settings', 'support']
  const usual = routesOf(sections)
  expect(routesOf(sections, guest).filter(route => !usual.includes(route))).toEqual(routes)
})

test('an edition gets only the sections that it names', () => {
  expect(routesOf(['support', 'community'])).toEqual(['ProfileFeedback', 'ProfileDangerArea'])
})
