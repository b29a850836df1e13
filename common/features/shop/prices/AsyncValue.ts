export interface Present<Value> {
  readonly _type: 'present'
  readonly value: Value
  readonly expiresAt: number
}

export interface OnItsWay<Value> {
  /** Delayed is what has been pending for longer than a guest likes to wait. */
  readonly _type: 'pending' | 'delayed'
  readonly prevValue?: Value
}

export interface Unavailable<Value> {
  readonly _type: 'unavailable'
  readonly error?: unknown
  readonly prevValue?: Value
}

/** Something that is fetched in the background. While it is missing it remembers what was there last. */
export type AsyncValue<Value> = Present<Value> | OnItsWay<Value> | Unavailable<Value>

const lastValueOf = <Value>(previous?: AsyncValue<Value>) =>
  previous?._type === 'present' ? previous.value : previous?.prevValue

export const present = <Value>(value: Value, expiresAt = Number.MAX_SAFE_INTEGER): Present<Value> => ({
  _type: 'present',
  value,
  expiresAt,
})

/** A new try after a failure starts without the old value. */
export const pending = <Value>(previous?: AsyncValue<Value>): OnItsWay<Value> => ({
  _type: 'pending',
  prevValue: previous?._type === 'unavailable' ? undefined : lastValueOf(previous),
})

export const delayed = <Value>(previous?: AsyncValue<Value>): OnItsWay<Value> => ({
  _type: 'delayed',
  prevValue: lastValueOf(previous),
})

export const unavailable = <Value>(previous?: AsyncValue<Value>, error?: unknown): Unavailable<Value> => ({
  _type: 'unavailable',
  error,
  prevValue: lastValueOf(previous),
})
