import { NavigationContext } from '@react-navigation/native'
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import { logError } from 'common/base/logger'
import { quietly } from 'common/base/quietly'
import { AppStateService } from 'common/platform/AppStateService'
import { reachability } from 'common/platform/reachability'
import { reaction } from 'mobx'
import { useContext, useEffect, useRef } from 'react'

interface Question {
  /** Whether it worked shows on the screen, so a rejection is only logged. */
  ask: () => unknown
  /** Whether the last answer has come, if that is known; looked at when it matters. */
  isAnswered?: () => boolean
  /** An answer that does not age: only a failure is asked for anew. */
  isLasting?: boolean
}

/**
 * Asks anew when the guest comes back to the screen, be it from another screen or from another app, when a new day
 * begins, and after a failure as soon as the network is back. What lies behind other screens waits for its next visit.
 */
export function useOnReturn(question: Question) {
  // Outside of any screen everything is always in front.
  const navigation = useContext(NavigationContext)
  const latest = useRef(question)
  latest.current = question

  useEffect(() => {
    const isInFront = () => navigation?.isFocused() ?? true
    const askUnlessAnswered = async (isAnswerEnough: boolean) => {
      const { ask, isAnswered } = latest.current
      if (isInFront() && !(isAnswerEnough && isAnswered?.())) await quietly(ask)
    }
    let dayOfAnswer = getTodaysDate()
    const onReturn = () => {
      dayOfAnswer = getTodaysDate()
      askUnlessAnswered(latest.current.isLasting ?? false).catch(logError)
    }

    // What was drawn behind another screen may be old by the first visit.
    let wasLeft = !isInFront()
    const stopFocus = navigation?.addListener('focus', () => {
      if (wasLeft) onReturn()
      wasLeft = false
    })
    const stopBlur = navigation?.addListener('blur', () => {
      wasLeft = true
    })
    AppStateService.addOnResumeListener(onReturn)
    // After a night in the pocket the return has asked already.
    const stopDays = reaction(getTodaysDate, today => today !== dayOfAnswer && onReturn())

    let wasOffline = false
    const stopReachability = reachability.subscribe(({ isInternetReachable }) => {
      if (wasOffline && isInternetReachable) askUnlessAnswered(true).catch(logError)
      // Between "no" and "yes" a phone says for a while that it doesn't know.
      wasOffline = isInternetReachable === false || (wasOffline && !isInternetReachable)
    })
    return () => {
      stopFocus?.()
      stopBlur?.()
      AppStateService.removeOnResumeListener(onReturn)
      stopDays()
      stopReachability()
    }
  }, [navigation])
}
