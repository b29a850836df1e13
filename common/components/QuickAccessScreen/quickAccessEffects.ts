/*
 * Turns the landing's sizes into scroll effects, plain pairs of offsets and values that valueAt
 * interpolates. They follow on one another: the back button fades first, then the row, then the
 * compact header comes in, and the icon bar has a start of its own.
 */
import type { ScrollEffect } from 'common/components/scrollEffects'
import { isAndroid, statusBarHeight } from 'common/theme/screenMetrics'
import {
  QUICK_ACCESS_GO_BACK_ICON_PADDING,
  QUICK_ACCESS_GO_BACK_ICON_SIZE,
  QUICK_ACCESS_HEADER_COLLAPSED_BODY_HEIGHT,
  QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP,
  quickAccessHeaderSizes,
  totalHeightQuickAcessButtons,
} from './quickAccessSizes'

const FADE = 12
const BUTTONS_IN_ROW = 2

const fadeOutFrom = (offset: number): ScrollEffect => ({ offsets: [offset, offset + FADE], values: [1, 0] })

const rowTravel = statusBarHeight + QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP

/**
 * The row moves up with the offset, so at 50 its top touches the status bar. It is gone at 62, or
 * at 60 on Android, before the header begins.
 */
export const floatingRowFade = fadeOutFrom(QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP - (isAndroid ? 2 : 0))
export const floatingRowShift: ScrollEffect = { offsets: [0, rowTravel], values: [0, -rowTravel] }
export const floatingBackFade = fadeOutFrom(
  QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP -
    QUICK_ACCESS_GO_BACK_ICON_SIZE -
    QUICK_ACCESS_GO_BACK_ICON_PADDING,
)

export const compactHeaderFade: ScrollEffect = {
  offsets: [
    QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP + FADE,
    QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP + 2 * FADE,
  ],
  values: [0, 1],
}

/** The icons slide out once the last of their buttons has left under the compact header. */
export function iconBarEffects(buttonCount: number, buttonHeight: number) {
  const { EXPANDED, COLLAPSED } = quickAccessHeaderSizes()
  // Five buttons of 52 make three rows: 3 * 52 + 2 * 8 = 172. The status bar cancels out below, so
  // the start is 120 + 172 - 52 = 240.
  const grid = totalHeightQuickAcessButtons(buttonHeight, Math.ceil(buttonCount / BUTTONS_IN_ROW))
  const start = EXPANDED.HEADER_SIZE + grid - COLLAPSED.HEADER_SIZE
  const travel = QUICK_ACCESS_HEADER_COLLAPSED_BODY_HEIGHT
  const offsets = [start, start + travel]
  return { fade: { offsets, values: [0, 1] }, shift: { offsets, values: [0, travel] } }
}
