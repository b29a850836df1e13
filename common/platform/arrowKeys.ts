/** Calls back with -1 for the left key and 1 for the right one. Returns what ends that. */
export type OnArrowKeys = (turn: (step: -1 | 1) => void) => () => void

/** Phones turn pages by swipes. */
export const onArrowKeys: OnArrowKeys = () => () => {}
