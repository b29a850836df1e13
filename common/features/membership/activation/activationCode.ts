import { makeVar } from '@apollo/client'
import { userStore } from 'common/features/login/loginStores'

/** The code that is being entered. It outlives the screen, but not the guest's session. */
export const membershipActivateCodeVar = makeVar('')

userStore.addClearUserDataStore({
  clearUserData() {
    membershipActivateCodeVar('')
  },
})
