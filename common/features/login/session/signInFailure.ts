import { showToastShortCenter } from 'common/core/feedback/toasts'
import { t } from 'i18next'

/** For failures that are not the guest's mistake. */
export const showSignInFailure = () =>
  showToastShortCenter(
    t(
      'Profile - Login - Load profile error',
      'Sorry, something went wrong logging you in. Please try again later',
    ),
  )
