/*
 * Holds the controls that float over the map: the full-screen button, the warning about an
 * outdated map with its explanation, and the swipe hint for newcomers. Their parent decides when
 * each may appear and where the button and the warning go. The warning and the hint keep a little
 * state of their own, for the open explanation and for the delay.
 */
import { IconButton } from 'common/components/buttons/IconButton'
import { Block } from 'common/components/layout'
import { SwipeHint } from 'common/components/panorama/SwipeHint'
import { useTimeout } from 'common/core/hooks/effects'
import { useBoolean } from 'common/core/hooks/state'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { LayoutAnimation } from 'react-native'
import { SlopeMapStatusModal, syncWarning } from './statusModals'

/**
 * `SlopeMapComponent` works out the bottom right place from this size too, so another `buttonSize`
 * alone would shift the button's distance from the edges.
 */
export const MAP_FULLSCREEN_DEFAULT_BUTTON_SIZE = 44
/**
 * Counts from mounting, and the map mounts the hint only once its picture has loaded.
 */
const HINT_DELAY = 2000

interface SlopeMapFullScreenButtonProps {
  top: number
  left: number
  buttonSize?: number
  /**
   * Left out while the live states load: the button keeps its place, but a press has no handler.
   */
  onPress?: () => void
}

export const SlopeMapFullScreenButton = ({
  buttonSize = MAP_FULLSCREEN_DEFAULT_BUTTON_SIZE,
  onPress,
  ...place
}: SlopeMapFullScreenButtonProps) => (
  <GlassButton
    icon="zoom-in"
    label={t('Slope map - Full screen button - label', 'Open the map in full screen')}
    style={{ ...place, width: buttonSize, height: buttonSize }}
    onPress={onPress}
  />
)

const GlassButton = styled(IconButton)(
  { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  applyTheme({ marginLeft: 'xSmall', borderRadius: 'semi' }),
  ({ theme }) => ({ backgroundColor: theme.darkTheme ? 'rgba(0, 0, 0, 0.6)' : 'rgba(255, 255, 255, 0.6)' }),
)

/** Yellow alone is lost against sky and snow. */
const WarningButton = styled(IconButton)(
  { position: 'absolute', right: 12, padding: 6, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  applyTheme({ borderRadius: 'semi' }),
)

interface SyncWarningProps {
  /**
   * Governs only the icon; an explanation that is open stays open when this turns false.
   */
  isVisible: boolean
  top: number
}

/** Shows that the map may be out of date. It keeps its distance from `top`. */
export function SlopeMapFloatingErrorComponent({ isVisible, top }: SyncWarningProps) {
  // Starts closed; `explain` opens it and `close` shuts it.
  const [isExplained, explain, close] = useBoolean(false)
  return (
    <>
      {isVisible && (
        <WarningButton
          icon="warning"
          label={syncWarning()}
          iconSize="small"
          color="yellow1"
          style={{ top: top + 12 }}
          onPress={explain}
        />
      )}
      {/* Stays for who is reading it when the map is asked for anew. */}
      <SlopeMapStatusModal isVisible={isExplained} onClose={close} />
    </>
  )
}

export function SlopeMapOnboardingOverlay({ height }: { height: number }) {
  const [isVisible, show] = useBoolean(false)
  // `configureNext` animates the next layout change, so it has to come before `show()`; the other
  // way round the hint could jump in.
  useTimeout(() => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    show()
  }, HINT_DELAY)
  // Nothing is drawn before the delay is over, so a guest who drags the map in that time never
  // sees the hint, as the parent then takes it away.
  if (!isVisible) return null
  return (
    <SwipeHint
      dimming={0.5}
      height={height}
      renderText={color => (
        // Leaves the toggle bar its room.
        <Block marginHorizontal="semi">
          <Body.semi color={color} fontWeight="semi" textAlign="center">
            {t(
              'Live - Slope map - Onboarding overlay - Onboarding text',
              'Swipe left or right to navigate through the map',
            )}
          </Body.semi>
        </Block>
      )}
    />
  )
}
