import { makeVar } from '@apollo/client'
import { userStore } from 'common/features/login/loginStores'

/** The code that is being entered. It outlives the screen, but not the guest's session. */
export const membershipActivateCodeVar = makeVar('')

/** Codes that were sent and got no answer yet. The backend may have activated their cards all the same. */
const codesWithoutAnswer = new Set<string>()
/** What was typed may be scanned the next time. */
const asPrinted = (code: string) => code.trim().toUpperCase()

export const lacksAnswer = (code: string) => codesWithoutAnswer.has(asPrinted(code))

/** Called when a code is sent; what it returns takes the outcome, if one came. */
export function noteTry(code: string) {
  const isRepeated = lacksAnswer(code)
  codesWithoutAnswer.add(asPrinted(code))
  return (outcome?: { __typename: string } | null) => {
    // Claimed already, and maybe by the earlier try, which still lacks its answer.
    const isOpen = !outcome || (isRepeated && outcome.__typename === 'MembershipCodeAlreadyClaimedError')
    if (!isOpen) codesWithoutAnswer.delete(asPrinted(code))
  }
}

userStore.addClearUserDataStore({
  clearUserData() {
    membershipActivateCodeVar('')
    codesWithoutAnswer.clear()
  },
})
