/*
 * Supplies the parts from which the screens with a title build their headers: measures,
 * containers, right buttons in a fixed and a floating form, and a complete header row. Both button
 * forms take the same HeavyTitleRightButton data and share the spoken name and the sign, so they
 * read and look alike wherever they stand. HeaderTitle puts the row together from a back button,
 * the title and the right buttons. It leaves fading to its caller, who passes in an animated
 * style.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { BackButton } from 'common/components/header/BackButton'
import { HEADER_COLUMN_WIDTH } from 'common/components/header/Header'
import { HeaderTitleText } from 'common/components/header/HeaderTitleText'
import { NotificationCircle } from 'common/components/layout'
import { QuickAccessFloatingButton } from 'common/components/QuickAccessScreen/QuickAccessFloatingButton'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { isAndroid, statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'

/** Height of the header row below the status bar. */
export const HEADER_HEIGHT = 48

export interface HeavyTitleRightButton {
  /**
   * Typed by the generated glyph map, so an unknown name fails at compile time.
   */
  icon: IconGlyphName
  /** What a screen reader says in place of the icon. */
  label: string
  onPress: () => void
  /**
   * With 0 or nothing, the circle is not drawn and the spoken name is the label alone. With 3, a
   * label "Cart" is read as "Cart, 3".
   */
  numberOfNotifications?: number
  /**
   * Swaps the icon for a spinner; onPress stays connected.
   */
  loading?: boolean
}

/** The number that stands on the sign is part of what the button says. */
const nameOfRightButton = ({ label, numberOfNotifications }: HeavyTitleRightButton) =>
  numberOfNotifications ? `${label}, ${numberOfNotifications}` : label

/**
 * Shared by the header's buttons and the floating ones, so loading looks the same in both.
 */
const RightButtonSign = ({ icon, loading }: Pick<HeavyTitleRightButton, 'icon' | 'loading'>) =>
  loading ? <Spinner /> : <KavuIcon name={icon} />

// Android draws by elevation first: one more than the "small" shadow of what the header lies on.
export const HeaderWrapper = styled(View)({ zIndex: 2, ...(isAndroid && { elevation: 9 }) })

/**
 * Takes the width that the side columns leave over and centres the title in it.
 */
export const TitleContainer = styled(Animated.View)(
  {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  applyTheme({ paddingHorizontal: 'tiny' }),
)

/**
 * Holds the distance to the screen's edge, which is why the last button has no margin of its own.
 */
export const HeaderButtonsContainer = styled(View)(
  { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end' },
  applyTheme({ marginRight: 'small' }),
)
/**
 * isLast has to be passed by whoever maps the buttons, since a button does not know its position.
 */
export const RightButtonHeader = styled(Touchable)<{ isLast: boolean }>(({ isLast }) =>
  applyTheme({ marginRight: isLast ? 'none' : 'xSmall' }),
)

export const FloatingButtonsContainer = styled(View)(
  { flexDirection: 'row' },
  applyTheme({ paddingRight: 'small' }),
)
/**
 * The floating form hands its count on to QuickAccessFloatingButton, whereas the header row draws
 * the circle itself.
 */
export const FloatingButton = ({ isLast, ...button }: HeavyTitleRightButton & { isLast: boolean }) => (
  <QuickAccessFloatingButton
    marginRight={isLast ? 'none' : 'tiny'}
    aria-label={nameOfRightButton(button)}
    buttonComponent={() => <RightButtonSign {...button} />}
    onPress={button.onPress}
    numberOfNotifications={button.numberOfNotifications}
  />
)

/**
 * An animated scroll view, so that it can take Reanimated's scroll handlers and styles.
 */
export const Scroller = styled(Animated.ScrollView)({ flex: 1 })

/**
 * The height includes the status bar and the padding takes it off again, which leaves
 * HEADER_HEIGHT for the content. The background thus reaches up behind the status bar.
 */
const Row = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  height: statusBarHeight + HEADER_HEIGHT,
  paddingTop: statusBarHeight,
  zIndex: 10,
})
/**
 * Both sides get the same minimum width, even without buttons, to keep the title in the middle of
 * the screen. A side that needs more room grows and pushes the title off centre.
 */
const sideColumn = { minWidth: HEADER_COLUMN_WIDTH, height: HEADER_HEIGHT } as const

interface HeaderTitleProps {
  title: string
  noBackButton?: boolean
  onBackPress?: () => void
  /**
   * The order of the list is the order from left to right, and the position serves as key.
   */
  rightButtons?: HeavyTitleRightButton[]
  /** Animated style of the title and the right buttons. */
  titleOpacity?: ComponentProps<typeof Animated.View>['style']
}

export function HeaderTitle({
  title,
  noBackButton,
  onBackPress,
  rightButtons = [],
  titleOpacity,
}: HeaderTitleProps) {
  // titleOpacity goes to the title and to the right column but not to the back button, which stays
  // visible while the rest fades.
  return (
    <Row>
      <View style={sideColumn}>
        <BackButton noBackButton={noBackButton} onBackPress={onBackPress} />
      </View>
      <TitleContainer style={titleOpacity}>
        <HeaderTitleText title={title} />
      </TitleContainer>
      <Animated.View style={[sideColumn, { justifyContent: 'center', alignItems: 'flex-end' }, titleOpacity]}>
        {rightButtons.length > 0 && (
          <HeaderButtonsContainer>
            {rightButtons.map((button, position) => (
              <RightButtonHeader
                // biome-ignore lint/suspicious/noArrayIndexKey: a button stays the same when its icon changes
                key={`button-${position}`}
                aria-label={nameOfRightButton(button)}
                onPress={button.onPress}
                isLast={position === rightButtons.length - 1}
              >
                <RightButtonSign {...button} />
                {!!button.numberOfNotifications && (
                  <NotificationCircle numberOfNotifications={button.numberOfNotifications} />
                )}
              </RightButtonHeader>
            ))}
          </HeaderButtonsContainer>
        )}
      </Animated.View>
    </Row>
  )
}
