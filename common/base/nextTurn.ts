import { delay } from './delay'

/** Lets everything run that has been waiting. */
export const nextTurn = () => delay(0)
