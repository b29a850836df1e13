import { isAndroid, statusBarHeight } from 'common/theme/screenMetrics'
import type { ScrollEffect } from '../scrollEffects'
import {
  QUICK_ACCESS_GO_BACK_ICON_PADDING,
  QUICK_ACCESS_GO_BACK_ICON_SIZE,
  QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP,
} from './quickAccessSizes'

const FADE = 12

const fadeOutFrom = (offset: number): ScrollEffect => ({ offsets: [offset, offset + FADE], values: [1, 0] })

const rowTravel = statusBarHeight + QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP

export const floatingRowFade = fadeOutFrom(QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP - (isAndroid ? 2 : 0))
export const floatingRowShift: ScrollEffect = { offsets: [0, rowTravel], values: [0, -rowTravel] }
export const floatingBackFade = fadeOutFrom(
  QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP -
    QUICK_ACCESS_GO_BACK_ICON_SIZE -
    QUICK_ACCESS_GO_BACK_ICON_PADDING,
)
