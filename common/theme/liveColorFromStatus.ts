import type { ThemeColor } from './Theme'

const colors: Record<string, ThemeColor> = { OPEN: 'green2', CLOSED: 'red1', PENDING: 'yellow1' }

/** The colour of a lift or trail; gray for a status that says nothing. */
export function liveColorFromStatus(status?: string | null): ThemeColor {
  return colors[status ?? ''] ?? 'gray3'
}
