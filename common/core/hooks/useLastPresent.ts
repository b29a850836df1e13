import { useState } from 'react'

/** The value, or while it is missing the last one that was there: what a failed poll leaves on the screen. */
export function useLastPresent<Value extends object>(value: Value | null | undefined) {
  const [last, setLast] = useState(value)
  if (value && value !== last) setLast(value)
  return value ?? last
}
