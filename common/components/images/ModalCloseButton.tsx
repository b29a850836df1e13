/*
 * Pins a round close button 14 points below the status bar, so that it stays clear of the bar
 * where a modal draws beneath it.
 */
import { LeaveButton } from 'common/components/buttons/IconButton'
import { applyTheme } from 'common/theme/applyTheme'
import { statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'

interface ModalCloseButtonProps {
  onPress: () => void
  shadow?: boolean
}

/**
 * The shadow depends on a property and so needs a function of its own; left out, it counts as
 * 'none'.
 */
const Circle = styled(LeaveButton)<{ shadow?: boolean }>(
  {
    position: 'absolute',
    left: 2,
    top: statusBarHeight + 14,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
  applyTheme({ marginLeft: 'xSmall', backgroundColor: 'white', borderRadius: 'xLrg' }),
  ({ shadow }) => applyTheme({ shadow: shadow ? 'std' : 'none' }),
)

/** The round cross over the top left corner of a full-screen modal. */
export function ModalCloseButton({ onPress, shadow }: ModalCloseButtonProps) {
  return <Circle way="close" onPress={onPress} shadow={shadow} />
}
