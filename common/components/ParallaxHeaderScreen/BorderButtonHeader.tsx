/*
 * Lays out a header row with a leave button, a title and an optional action button, each button on
 * a round disc. The caller passes two animated styles: opacity drives the title and shadowOpacity
 * the discs, so the two can fade at different times. ButtonDisc picks the disc for the platform, a
 * themed view with a real shadow or, on Android, a picture with the shadow drawn in. The bar adds
 * the status bar's height itself, so it must sit at the very top of the screen.
 */
import { IconButton, LeaveButton } from 'common/components/buttons/IconButton'
import { HEADER_COLUMN_WIDTH, type HeaderProps } from 'common/components/header/Header'
import { HeaderTitleText } from 'common/components/header/HeaderTitleText'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { applyTheme } from 'common/theme/applyTheme'
import {
  borderButtonHeaderHeight,
  headerHeight,
  isAndroid,
  statusBarHeight,
} from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { useIsDarkTheme } from 'common/theme/useTheme'
import { Image, View } from 'react-native'
import Animated from 'react-native-reanimated'

/**
 * Picked from HeaderProps, so that a screen can pass the same props to this header or to the
 * standard one.
 */
interface BorderButtonHeaderProps
  extends Pick<
    HeaderProps,
    | 'title'
    | 'opacity'
    | 'backgroundColor'
    | 'rightButton'
    | 'showCloseButton'
    | 'noBackButton'
    | 'onBackPress'
    | 'renderBottom'
  > {
  /** Animated style of the discs behind the buttons. */
  shadowOpacity?: HeaderProps['opacity']
}

/** A header whose round buttons stand out from a picture. */
export function BorderButtonHeader({
  title,
  opacity,
  backgroundColor = 'white',
  rightButton,
  showCloseButton,
  noBackButton,
  onBackPress = navigateBack,
  renderBottom,
  shadowOpacity,
}: BorderButtonHeaderProps) {
  // With box-none on the containers, touches between the buttons reach the picture below, while
  // the buttons still take theirs. The right button appears only if it has both an icon and a
  // handler.
  return (
    <Bar backgroundColor={backgroundColor} pointerEvents="box-none">
      <BarRow pointerEvents="box-none">
        <SideColumn pointerEvents="box-none">
          {!noBackButton && (
            <LeaveButton way={showCloseButton ? 'close' : 'back'} style={roundArea} onPress={onBackPress}>
              <ButtonDisc style={shadowOpacity} />
            </LeaveButton>
          )}
        </SideColumn>
        <Middle style={opacity}>
          <HeaderTitleText title={title} />
        </Middle>
        <SideColumn pointerEvents="box-none" style={{ alignItems: 'flex-end' }}>
          {rightButton?.onPress && rightButton.icon && (
            <IconButton
              icon={rightButton.icon}
              label={rightButton.label}
              color={rightButton.color}
              loading={rightButton.saving}
              style={roundArea}
              onPress={rightButton.onPress}
            >
              <ButtonDisc style={shadowOpacity} />
            </IconButton>
          )}
        </SideColumn>
      </BarRow>
      {renderBottom?.()}
    </Bar>
  )
}

/**
 * Shared by the touch area and the discs, which must stay the same size to cover each other.
 */
const BUTTON_SIZE = 40
/**
 * Applied to buttons and title alike, to keep them on one line.
 */
const BUTTON_TOP = 6

const Bar = styled(View)<{ backgroundColor: ThemeColor }>({ zIndex: 10 }, ({ backgroundColor }) =>
  applyTheme({ backgroundColor }),
)
/**
 * The padding takes up the status bar's share of the height: with a status bar of 47, the row is
 * 47 taller and its content starts 47 down.
 */
const BarRow = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  height: borderButtonHeaderHeight + statusBarHeight,
  paddingTop: statusBarHeight,
})
/**
 * Both columns are rendered even when empty, and their equal minimum width keeps the title in the
 * middle of the screen.
 */
const SideColumn = styled(View)({
  minWidth: HEADER_COLUMN_WIDTH,
  height: headerHeight,
  alignItems: 'flex-start',
})
const Middle = styled(Animated.View)({ flex: 1, alignItems: 'center', marginTop: BUTTON_TOP })

/**
 * Lies inside the button but is positioned absolutely, so it takes no room from the icon and can
 * fade without moving it.
 */
function ButtonDisc({ style }: { style: HeaderProps['opacity'] }) {
  const isDarkTheme = useIsDarkTheme()
  if (isAndroid) return <AndroidBorderButtonShadowContainer style={style} />
  return <Disc backgroundColor={isDarkTheme ? 'gray0' : 'white'} style={style} />
}

const roundArea = {
  width: BUTTON_SIZE,
  height: BUTTON_SIZE,
  marginTop: BUTTON_TOP,
  marginHorizontal: 12,
  alignItems: 'center',
  justifyContent: 'center',
} as const

/**
 * Needs a background color to cast its shadow; the fade comes in through the style prop and
 * affects both together.
 */
const Disc = styled(Animated.View)<{ backgroundColor: ThemeColor }>(
  { position: 'absolute', width: BUTTON_SIZE, height: BUTTON_SIZE },
  ({ backgroundColor }) => applyTheme({ backgroundColor, borderRadius: 'xLrg', shadow: 'std' }),
)

/** The disc with its shadow as a picture: Android's own shadows show through a view that fades. */
export function AndroidBorderButtonShadowContainer({ style }: { style: HeaderProps['opacity'] }) {
  const isDarkTheme = useIsDarkTheme()
  return (
    <PictureDisc style={style}>
      <Image
        source={
          isDarkTheme
            ? require('./assets/android-dark-border-button-header-shadow.png')
            : require('./assets/android-border-button-header-shadow.png')
        }
      />
    </PictureDisc>
  )
}

/**
 * Starts 4 points left of the button, since the picture holds the shadow around the disc as well
 * as the disc. The box does not clip, so the picture may be larger than the button.
 */
const PictureDisc = styled(Animated.View)({
  position: 'absolute',
  top: 0,
  left: -4,
  width: BUTTON_SIZE,
  height: BUTTON_SIZE,
})
