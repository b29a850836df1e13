import { statusBarHeight } from 'common/theme/screenMetrics'

export const QUICK_ACCESS_FLOATING_BUTTON_WIDTH = 46
export const QUICK_ACCESS_FLOATING_BUTTON_HEIGHT = 46
export const QUICK_ACCESS_HOME_BUTTON_HEIGHT = 46
/** From the status bar down to the landing's title and to the floating buttons over it. */
export const QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP = 50
export const QUICK_ACCESS_HEADER_COLLAPSED_HEADER_HEIGHT = 52
export const QUICK_ACCESS_HEADER_COLLAPSED_BODY_HEIGHT = 42
export const QUICK_ACCESS_NOTIFICATION_CIRCLE_SIZE = 18
/** Negative, since the circle sticks out of its button. */
export const QUICK_ACCESS_NOTIFICATION_CIRCLE_PADDING = -6
export const QUICK_ACCESS_GO_BACK_ICON_SIZE = 24
export const QUICK_ACCESS_GO_BACK_ICON_PADDING = 12

const ROW_GAP = 8

export const quickAccessHeaderSizes = () => ({
  COLLAPSED: {
    HEADER_SIZE: statusBarHeight + QUICK_ACCESS_HEADER_COLLAPSED_HEADER_HEIGHT,
    BODY_SIZE: QUICK_ACCESS_HEADER_COLLAPSED_BODY_HEIGHT,
  },
  EXPANDED: {
    HEADER_SIZE:
      statusBarHeight +
      QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP +
      QUICK_ACCESS_FLOATING_BUTTON_HEIGHT +
      QUICK_ACCESS_GO_BACK_ICON_SIZE,
    BODY_SIZE: 0,
  },
})

export const totalHeightQuickAcessButtons = (buttonHeight: number, rows: number) =>
  rows * buttonHeight + (rows - 1) * ROW_GAP
