import type { QuickAccessHeaderStore } from 'common/core/global/QuickAccessHeaderStore'
import { useEffect, useState } from 'react'

const COLLAPSE_DELAY = 3000
const TIMES_TO_EXPLAIN = 3

/** The button to the home resort says what it is for a moment, the first few times that the guest sees it. */
export function useHomeButtonCollapse(store: QuickAccessHeaderStore) {
  const { livePageHomeResort: homeResort, livePageHomeAnimationCounter: counter } = store
  const [state, setState] = useState({ isCollapsed: counter >= TIMES_TO_EXPLAIN, triggerAnimation: false })

  useEffect(() => {
    if (!homeResort || state.isCollapsed) return
    const timer = setTimeout(() => {
      setState({ isCollapsed: true, triggerAnimation: true })
      store.setHomeAnimationCounter(counter + 1)
    }, COLLAPSE_DELAY)
    return () => clearTimeout(timer)
  }, [store, homeResort, counter, state.isCollapsed])

  return state
}
