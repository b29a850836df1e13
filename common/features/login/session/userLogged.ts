import { makeVar, useReactiveVar } from '@apollo/client'
import { useEffect, useRef } from 'react'

/** How the last sign-in or sign-out of this run ended; null before the first. */
export const userLogged = makeVar<{ logged: boolean | null }>({ logged: null })

/** Calls back when a guest has signed in or out, also when that was before the screen was first drawn. */
export function useLoginStateChangeHook(callback: () => void) {
  const { logged } = useReactiveVar(userLogged)
  const seen = useRef<boolean | null>(null)
  useEffect(() => {
    if (seen.current === logged) return
    seen.current = logged
    callback()
  })
}
