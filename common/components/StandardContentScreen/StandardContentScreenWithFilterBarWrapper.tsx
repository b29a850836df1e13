/*
 * Lays a header, a large title and a filter bar over a list and moves them by the list's scroll
 * offset. The caller's list writes scrollY; four animated styles read it and turn it into
 * opacities and one shared upward shift through filterBarScreenEffects. The strips are positioned
 * absolutely and take no room, so the list has to reserve TOTAL_FILTER_BAR_HEADER_HEIGHT itself.
 * Their stacking order decides what slides under what: panel, title, header, filter bar, from
 * bottom to top.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { BackgroundContainer, Block, CenteredContainer, ContentContainer } from 'common/components/layout'
import { type ScrollEffect, valueAt } from 'common/components/scrollEffects'
import { useLingeringFlag } from 'common/core/hooks/state'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { applyTheme } from 'common/theme/applyTheme'
import { isIOS, statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Title } from 'common/theme/typography'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { FILTER_BAR_BUTTON_HEIGHT } from './FilterBarButton'
import { HEADER_HEIGHT, HeaderTitle } from './headerParts'

/**
 * Together with FILTER_BAR_PADDING this is the distance of the shift, 44 + 8 = 52. The numbers in
 * the shift effect have to change along with them.
 */
const TITLE_HEIGHT = 44
/**
 * Counts in the space that lists reserve and also sets where the header title is fully visible, at
 * 28 + 1 = 29.
 */
const TITLE_SEMI = 28
/**
 * The open filter strip ends 44 + 8 = 52 points plus the button height below the header. Lists
 * reserve 28 + 32 = 60 plus the same height, which leaves a gap of 8.
 */
const FILTER_BAR_PADDING = 8

/** What a list keeps free at its top, so that its first row starts below the open title and filter bar. */
export const TOTAL_FILTER_BAR_HEADER_HEIGHT =
  statusBarHeight + HEADER_HEIGHT + FILTER_BAR_BUTTON_HEIGHT + TITLE_SEMI + 32

/**
 * Offsets are scroll positions, values what they map to; outside the range the end values hold.
 * The large title is gone at 19, just where the header title begins to appear, so the two are
 * never visible together. The panel starts at 44 and is at (52 - 44) / 20 = 0.4 when the strips
 * come to rest.
 */
export const filterBarScreenEffects = {
  headerTitleFade: { offsets: [19, TITLE_SEMI + 1], values: [0, 1] },
  largeTitleFade: { offsets: [0, 19], values: [1, 0] },
  panelFade: { offsets: [44, 64], values: [0, 1] },
  shift: { offsets: [0, 52], values: [0, -52] },
} satisfies Record<string, ScrollEffect>

interface StandardContentScreenWithFilterBarWrapperProps {
  title: string
  filterBar?: ReactNode
  /** The caller's list writes its offset into it; set to 0, it opens the top again. */
  scrollY: SharedValue<number>
  /**
   * Shows a spinner instead of the children and makes the back button do nothing.
   */
  loading?: boolean
  onBackPress?: () => void
  children?: ReactNode
}

/** A list under a title that moves into the header, and a filter bar that follows it up. */
export function StandardContentScreenWithFilterBarWrapper({
  title,
  filterBar,
  scrollY,
  loading = false,
  onBackPress = navigateBack,
  children,
}: StandardContentScreenWithFilterBarWrapperProps) {
  // Chooses between spinner and children, while the back button follows loading itself. The
  // children are unmounted as long as the spinner stands.
  const showsSpinner = useLingeringFlag(loading)
  const { headerTitleFade, largeTitleFade, panelFade, shift } = filterBarScreenEffects
  // The animated styles read scrollY on the UI thread, so scrolling does not render this component
  // again.
  const headerTitleStyle = useAnimatedStyle(() => ({ opacity: valueAt(scrollY.value, headerTitleFade) }))
  const largeTitleStyle = useAnimatedStyle(() => ({ opacity: valueAt(scrollY.value, largeTitleFade) }))
  const panelStyle = useAnimatedStyle(() => ({ opacity: valueAt(scrollY.value, panelFade) }))
  // Both strips get this one style, so the filter bar stays right below the title. At -52 the
  // title strip, 44 high, lies wholly behind the header.
  const shiftStyle = useAnimatedStyle(() => ({ transform: [{ translateY: valueAt(scrollY.value, shift) }] }))

  return (
    <BackgroundContainer>
      <Panel style={panelStyle} />
      <HeaderStrip>
        <HeaderTitle
          title={title}
          titleOpacity={headerTitleStyle}
          onBackPress={loading ? () => {} : onBackPress}
        />
      </HeaderStrip>
      <TitleStrip style={shiftStyle}>
        <ContentContainer>
          <Animated.View style={largeTitleStyle}>
            <Title.semi numberOfLines={1} maxFontSizeMultiplier={1.2}>
              {title}
            </Title.semi>
          </Animated.View>
        </ContentContainer>
      </TitleStrip>
      <FilterStrip style={shiftStyle}>{filterBar}</FilterStrip>
      {showsSpinner ? (
        <CenteredContainer flex={1}>
          <Spinner size="large" />
        </CenteredContainer>
      ) : (
        <Block flex={1}>{children}</Block>
      )}
    </BackgroundContainer>
  )
}

/**
 * Without "as const" the position would widen to a plain string, which the style types refuse.
 */
const strip = { position: 'absolute', left: 0, right: 0 } as const
const white = applyTheme({ backgroundColor: 'white' })

/**
 * Its lower edge meets that of the filter strip once that is up: the strip then starts 8 points
 * above the header's end and is 8 points taller than a button. Android gets 2 points more, with a
 * border in place of the shadow.
 */
const Panel = styled(Animated.View)(
  {
    ...strip,
    top: 0,
    height: statusBarHeight + HEADER_HEIGHT + FILTER_BAR_BUTTON_HEIGHT + (isIOS ? 0 : 2),
    zIndex: 1,
  },
  white,
  applyTheme(isIOS ? { shadow: 'small' } : { borderBottomWidth: 'std', borderBottomColor: 'gray3' }),
)

/**
 * It has no height of its own. The row inside HeaderTitle gives it statusBarHeight +
 * HEADER_HEIGHT, the line at which the title strip starts.
 */
const HeaderStrip = styled(View)({ ...strip, top: 0, zIndex: 9 }, white)

// Lower than the header, under which it disappears.
const TitleStrip = styled(Animated.View)(
  { ...strip, top: statusBarHeight + HEADER_HEIGHT, height: TITLE_HEIGHT, zIndex: 8 },
  white,
)

// Higher than the header, whose last points it covers once it is up.
const FilterStrip = styled(Animated.View)(
  {
    ...strip,
    top: statusBarHeight + HEADER_HEIGHT + TITLE_HEIGHT,
    height: FILTER_BAR_BUTTON_HEIGHT + FILTER_BAR_PADDING,
    zIndex: 10,
  },
  white,
)
