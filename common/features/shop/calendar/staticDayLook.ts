/*
 * Maps the state of a day to its colours and corner radii with pure functions. The cells of a
 * range join into one band: start is round on the left, end on the right, single on both sides and
 * between on neither.
 */
import type { ThemeColor, ThemeRadius } from 'common/theme/Theme'

type SelectedState = 'start' | 'end' | 'single' | 'between'
/** What a day in the calendar of a single month can be. */
export type DayState = SelectedState | 'previous' | 'next' | 'active' | 'inactive' | 'past'

const isOneOf = (state: DayState, ...states: DayState[]) => states.includes(state)

export function getDayContainerBackgroundColor(state: DayState): ThemeColor {
  if (isOneOf(state, 'start', 'end', 'single', 'between')) return 'accentColorDark'
  return isOneOf(state, 'previous', 'next', 'active') ? 'accentColorLight' : 'transparent'
}

export const getDayNumberColor = (state: DayState): ThemeColor =>
  isOneOf(state, 'inactive', 'past') ? 'gray2' : 'black'

/**
 * next is square here and previous is square on the right, like the end and the start of a range.
 */
export const getLeftRadius = (state: DayState): ThemeRadius =>
  isOneOf(state, 'end', 'next', 'between') ? 'none' : 'std'

export const getRightRadius = (state: DayState): ThemeRadius =>
  isOneOf(state, 'start', 'previous', 'between') ? 'none' : 'std'
