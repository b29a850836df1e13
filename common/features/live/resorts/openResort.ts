/*
 * Takes the guest to the detail screen of the given landing in the Live tab.
 */
import { navigateToLiveScreen } from 'common/core/navigation/NavigationService'

export const openResort = (landingId: string) => navigateToLiveScreen('LiveLandingDetail', { id: landingId })
