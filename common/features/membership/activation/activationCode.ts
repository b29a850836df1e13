import { makeVar } from '@apollo/client'
import { userStore } from 'common/features/login/loginStores'

/** The code that is being entered. It outlives the screen, but not the guest's session. */
export const membershipActivateCodeVar = makeVar('')

/** The backend may have activated their cards all the same. */
const codesWithoutAnswer = new Set<string>()
/** What was typed may be scanned the next time. */
const asPrinted = (code: string) => code.trim().toUpperCase()

export const noteMissingAnswer = (code: string) => void codesWithoutAnswer.add(asPrinted(code))
export const lacksAnswer = (code: string) => codesWithoutAnswer.has(asPrinted(code))

userStore.addClearUserDataStore({
  clearUserData() {
    membershipActivateCodeVar('')
    codesWithoutAnswer.clear()
  },
})
