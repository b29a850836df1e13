/*
 * Lays out a screen whose content scrolls as a sheet over a picture. One shared scroll offset
 * drives everything that moves: the scroller writes it, and the animated styles derive from it the
 * zoom of the picture, the fading of the round buttons and the appearance of the header bar. The
 * picture and the bar are positioned absolutely, while the button row, the scroller and the footer
 * share the height of the screen from top to bottom.
 */
import { WebImage } from 'common/components/images/WebImage'
import { BackgroundContainer, Row } from 'common/components/layout'
import { QUICK_ACCESS_FLOATING_BUTTON_HEIGHT } from 'common/components/QuickAccessScreen/quickAccessSizes'
import {
  FloatingButton,
  HEADER_HEIGHT,
  HeaderTitle,
  type HeavyTitleRightButton,
  Scroller,
} from 'common/components/StandardContentScreen/headerParts'
import { getExtraPaddingTop } from 'common/components/StandardContentScreen/StandardContentScreenHeavyTitle'
import { fadeStyle, useScrollOffsetHandler, valueAt } from 'common/components/scrollEffects'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { applyTheme } from 'common/theme/applyTheme'
import { screenHeight, statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { t } from 'i18next'
import type { ReactNode, Ref } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'

interface StandardContentScreenProductDetailsProps {
  title: string
  image?: string | null
  size?: 'large' | 'small'
  rightButtons?: HeavyTitleRightButton[]
  /** Stands under the scrolling content: what it covered could hide the field that is being edited. */
  footer?: ReactNode
  backgroundColor?: ThemeColor
  onBackPress?: () => void
  scrollerRef?: Ref<Animated.ScrollView>
  children?: ReactNode
}

const BAR_HEIGHT = 60
/**
 * `contentOffset` is the empty space above the sheet inside the scroller, through which the
 * picture shows. The height of the status bar is added to `imageHeight` when the picture is drawn.
 */
const sizes = {
  large: { imageHeight: 320, contentOffset: 200 },
  small: { imageHeight: 200, contentOffset: 60 },
}
const CONTENT_OFFSET_WITHOUT_IMAGE = 30
/**
 * Offsets below zero occur when the content is pulled down past its top. At rest the scale is 1,
 * and it would reach 4 after a pull as long as the screen is high.
 */
const pullZoom = { offsets: [-screenHeight, 0], values: [4, 1] }

const Picture = styled(Animated.View)({ position: 'absolute', top: 0, left: 0, right: 0 })

/**
 * Takes part in the normal layout, so the scroller begins below it. The `zIndex` lifts it above
 * the picture and the sheet, yet leaves it under the bar.
 */
const FloatingRow = styled(Animated.View)(
  {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: QUICK_ACCESS_FLOATING_BUTTON_HEIGHT,
    marginTop: statusBarHeight + 7,
    zIndex: 1,
  },
  applyTheme({ paddingHorizontal: 'small' }),
)

/**
 * Grows together with the content container, so a short content still fills the screen down to its
 * end and no picture shows beneath it.
 */
const Sheet = styled(View)(
  { flexGrow: 1 },
  applyTheme({
    backgroundColor: 'appBackgroundColor',
    borderTopLeftRadius: 'semi',
    borderTopRightRadius: 'semi',
  }),
)

/**
 * Lies over the other parts instead of pushing them down, so its appearance does not shift the
 * content. The padding shares evenly what `HEADER_HEIGHT` leaves of the 60.
 */
const Bar = styled(Animated.View)(
  {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingVertical: (BAR_HEIGHT - HEADER_HEIGHT) / 2,
    zIndex: 2,
  },
  applyTheme({ backgroundColor: 'white', shadow: 'small' }),
)

/** A sheet that scrolls over a large picture, whose round buttons give way to a header bar. */
export function StandardContentScreenProductDetails({
  image,
  size = 'large',
  footer,
  backgroundColor,
  scrollerRef,
  children,
  ...header
}: StandardContentScreenProductDetailsProps) {
  // These defaults serve the round buttons only. `HeaderTitle` gets `header` just as the caller
  // passed it.
  const { rightButtons = [], onBackPress = navigateBack } = header
  // A shared value changes without a render, so scrolling moves the styles but does not draw the
  // children again.
  const scrollY = useSharedValue(0)
  const onScroll = useScrollOffsetHandler(scrollY)

  const contentOffset = image ? sizes[size].contentOffset : CONTENT_OFFSET_WITHOUT_IMAGE
  // The end lies at least 1 after the start, because a range of no length could not be
  // interpolated. With an offset of 200 and no extra padding the title gets [180, 181] and the
  // buttons get [170, 171].
  const rangeFrom = (start: number) => [start, start + Math.max(1, getExtraPaddingTop(rightButtons))]
  const titleRange = rangeFrom(contentOffset - 20)
  // Begins 10 before the title's range, so the buttons start to go before the bar starts to come.
  const buttonRange = rangeFrom(contentOffset - 30)

  const barStyle = useAnimatedStyle(() => fadeStyle(scrollY.value, { offsets: titleRange, values: [0, 1] }))
  const buttonsStyle = useAnimatedStyle(() =>
    fadeStyle(scrollY.value, { offsets: buttonRange, values: [1, 0] }),
  )
  // Over the same stretch in which the row fades, the back button also slides 10 to the left.
  const backStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: valueAt(scrollY.value, { offsets: buttonRange, values: [0, -10] }) }],
  }))
  const pictureStyle = useAnimatedStyle(() => ({ transform: [{ scale: valueAt(scrollY.value, pullZoom) }] }))

  return (
    <BackgroundContainer backgroundColor={backgroundColor}>
      {!!image && (
        <Picture style={pictureStyle}>
          <WebImage source={{ uri: image }} width="100%" height={sizes[size].imageHeight + statusBarHeight} />
        </Picture>
      )}
      <FloatingRow style={buttonsStyle}>
        <Animated.View style={backStyle}>
          <FloatingButton
            icon="caret-left"
            label={t('Header - Back button - label', 'Back')}
            onPress={() => onBackPress()}
            isLast
          />
        </Animated.View>
        <Row>
          {rightButtons.map((button, position) => (
            <FloatingButton key={button.icon} {...button} isLast={position === rightButtons.length - 1} />
          ))}
        </Row>
      </FloatingRow>
      <Scroller
        ref={scrollerRef}
        onScroll={onScroll}
        scrollEventThrottle={1}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={{ flexGrow: 1, paddingTop: contentOffset }}
      >
        <Sheet>{children}</Sheet>
      </Scroller>
      <Bar style={barStyle}>
        <HeaderTitle {...header} />
      </Bar>
      {footer}
    </BackgroundContainer>
  )
}
