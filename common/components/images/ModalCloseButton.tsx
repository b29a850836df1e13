import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'

interface ModalCloseButtonProps {
  onPress: () => void
  shadow?: boolean
}

const Circle = styled(Touchable)<{ shadow?: boolean }>(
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
  return (
    <Circle onPress={onPress} shadow={shadow}>
      <KavuIcon name="cancel" />
    </Circle>
  )
}
