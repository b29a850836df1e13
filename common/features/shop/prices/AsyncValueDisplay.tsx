/*
 * Chooses by _type which of the caller's functions draws an AsyncValue. Each gets the whole entry,
 * not the bare value, so that those for a missing value can still show prevValue. Without a
 * function for delayed, such a value is drawn like a pending one.
 */
import type { ReactNode } from 'react'
import type { AsyncValue, OnItsWay, Present, Unavailable } from './AsyncValue'

interface AsyncValueDisplayProps<Value> {
  asyncValue: AsyncValue<Value>
  unavailable: (value: Unavailable<Value>) => ReactNode
  pending: (value: OnItsWay<Value>) => ReactNode
  delayed?: (value: OnItsWay<Value>) => ReactNode
  children: (value: Present<Value>) => ReactNode
}

export function AsyncValueDisplay<Value>({
  asyncValue,
  unavailable,
  pending,
  delayed = pending,
  children,
}: AsyncValueDisplayProps<Value>) {
  switch (asyncValue._type) {
    case 'present':
      return children(asyncValue)
    case 'pending':
      return pending(asyncValue)
    case 'delayed':
      return delayed(asyncValue)
    case 'unavailable':
      return unavailable(asyncValue)
    default:
      return null
  }
}

/** Stands for a price that is not known yet. */
export const NO_PRICE_YET = '…'
