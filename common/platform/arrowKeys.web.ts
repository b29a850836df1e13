/*
 * Maps keydown events that reach the window to steps until the returned function removes the
 * listener.
 */
import type { OnArrowKeys } from './arrowKeys'

export const onArrowKeys: OnArrowKeys = turn => {
  const listen = ({ key }: KeyboardEvent) => {
    if (key === 'ArrowLeft') turn(-1)
    if (key === 'ArrowRight') turn(1)
  }
  window.addEventListener('keydown', listen)
  return () => window.removeEventListener('keydown', listen)
}
