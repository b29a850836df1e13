/*
 * Draws the button that marks an item as a favourite and shows a spinner while a change is under
 * way. It keeps no favourite state of its own: the icon follows the favorite prop, so the caller
 * has to pass the new value once the change is done.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { applySpacing, type SpacingProps } from 'common/components/layout'
import { TapDetector, Touchable } from 'common/components/touchables'
import { useSetter } from 'common/core/hooks/async'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import type { ThemeSpace } from 'common/theme/Theme'
import { useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { RefObject } from 'react'
import { Gesture, type GestureType } from 'react-native-gesture-handler'

interface FavoriteButtonProps {
  /**
   * The promise should last as long as the change does, since the busy state follows it.
   */
  onPress: () => Promise<void>
  favorite?: boolean
  /** Recognises taps on the button, so that what lies under it can leave them alone. */
  buttonRef: RefObject<GestureType | undefined>
  horizontalPadding?: ThemeSpace
  verticalPadding?: ThemeSpace
}

export function FavoriteButton({
  onPress,
  favorite,
  buttonRef,
  horizontalPadding = 'small',
  verticalPadding = 'xSmall',
}: FavoriteButtonProps) {
  // Icons and colours for both states come from the theme, so they are changed there and not here.
  const look = useThemeComponents().favoriteButton
  // While busy, the touchable gets no handler, so a second tap cannot start another change before
  // the first has ended. The spinner takes the icon's place inside the same padding.
  const [isBusy, press] = useSetter(onPress)
  return (
    <TapDetector gesture={Gesture.Tap().withRef(buttonRef)}>
      <PaddedTouchable
        inDrawer
        accessibilityRole="checkbox"
        aria-checked={!!favorite}
        aria-label={t('Explore - Favorite button - label', 'Favorite')}
        onPress={isBusy ? undefined : press}
        paddingHorizontal={horizontalPadding}
        paddingVertical={verticalPadding}
      >
        {isBusy ? (
          <Spinner />
        ) : (
          <KavuIcon
            name={favorite ? look.selectedIcon : look.notSelectedIcon}
            color={favorite ? look.selectedIconColor : look.notSelectedIconColor}
          />
        )}
      </PaddedTouchable>
    </TapDetector>
  )
}

/**
 * Created once at module level; a styled component made during rendering would be a new type each
 * time and remount its content.
 */
const PaddedTouchable = styled(Touchable)<SpacingProps>(applySpacing)
