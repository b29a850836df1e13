import { BackgroundContainer, Block, ContentContainer } from 'common/components/layout'
import {
  QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP,
  QUICK_ACCESS_NOTIFICATION_CIRCLE_PADDING,
  QUICK_ACCESS_NOTIFICATION_CIRCLE_SIZE,
} from 'common/components/QuickAccessScreen/quickAccessSizes'
import { fadeStyle, type ScrollEffect, useScrollOffsetHandler } from 'common/components/scrollEffects'
import { applyTheme } from 'common/theme/applyTheme'
import { textGrowth } from 'common/theme/scales'
import { isSmallScreen, statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeSpace } from 'common/theme/Theme'
import { Title } from 'common/theme/typography'
import type { ComponentProps, ReactNode } from 'react'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import {
  FloatingButton,
  FloatingButtonsContainer,
  HEADER_HEIGHT,
  HeaderTitle,
  HeaderWrapper,
  type HeavyTitleRightButton,
  Scroller,
} from './headerParts'

interface AnimatedHeaderTitleProps extends Omit<ComponentProps<typeof HeaderTitle>, 'titleOpacity'> {
  scrollY: SharedValue<number>
}

interface StandardContentScreenHeavyTitleProps extends Omit<AnimatedHeaderTitleProps, 'scrollY'> {
  backgroundColor?: ThemeColor
  /** Stands under the scrolling content: what it covered could hide the field that is being edited. */
  footer?: ReactNode
  paddingBottom?: ThemeSpace
  children?: ReactNode
}

/** A large title and round buttons at the top of the content, which shrink into the header on scroll. */
export function StandardContentScreenHeavyTitle({
  backgroundColor,
  footer,
  paddingBottom,
  children,
  ...header
}: StandardContentScreenHeavyTitleProps) {
  const { title, rightButtons, noBackButton: isLanding } = header
  const scrollY = useSharedValue(0)
  const onScroll = useScrollOffsetHandler(scrollY)

  return (
    <BackgroundContainer backgroundColor={backgroundColor}>
      <AnimatedHeaderTitle {...header} scrollY={scrollY} />
      <Scroller
        onScroll={onScroll}
        scrollEventThrottle={1}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        style={isLanding && { marginTop: landingShift(rightButtons) }}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <AnimatedContentTitle
          title={title}
          scrollY={scrollY}
          rightButtons={rightButtons}
          isLanding={isLanding}
        />
        <Block flex={1} paddingTop="small" paddingBottom={paddingBottom}>
          {children}
        </Block>
      </Scroller>
      {footer}
    </BackgroundContainer>
  )
}

/** Room for the notification circles that stick out of the floating buttons. */
export const getExtraPaddingTop = (rightButtons: HeavyTitleRightButton[] = []) =>
  rightButtons.length > 0
    ? QUICK_ACCESS_NOTIFICATION_CIRCLE_SIZE + QUICK_ACCESS_NOTIFICATION_CIRCLE_PADDING
    : 0

/** Brings the title of a tab's first screen to the height of the other tabs' titles. */
const landingShift = (rightButtons?: HeavyTitleRightButton[]) =>
  QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP - HEADER_HEIGHT - getExtraPaddingTop(rightButtons)

/** The offsets between which the large title gives way to that of the header. */
export const defaultTitleOpacityInputRange = (rightButtons?: HeavyTitleRightButton[]) => [
  10,
  20 + getExtraPaddingTop(rightButtons),
]

/** The header bar; its ground, title and buttons fade in as those of the content leave. */
export function AnimatedHeaderTitle({ scrollY, ...header }: AnimatedHeaderTitleProps) {
  const fade: ScrollEffect = { offsets: defaultTitleOpacityInputRange(header.rightButtons), values: [0, 1] }
  const style = useAnimatedStyle(() => fadeStyle(scrollY.value, fade))
  return (
    <>
      <Panel style={style} />
      <HeaderWrapper>
        <HeaderTitle {...header} titleOpacity={style} />
      </HeaderWrapper>
    </>
  )
}

const Panel = styled(Animated.View)(
  { position: 'absolute', top: 0, left: 0, right: 0, height: statusBarHeight + HEADER_HEIGHT, zIndex: 1 },
  applyTheme({ backgroundColor: 'white', shadow: 'small' }),
)

interface AnimatedContentTitleProps {
  scrollY: SharedValue<number>
  title: string
  rightButtons?: HeavyTitleRightButton[]
  contentTitleOpacityInputRange?: [number, number]
  /** The first screen of a tab has the largest title. */
  isLanding?: boolean
}

/** The large title with its floating buttons; it is the first thing in the scrolling content. */
export function AnimatedContentTitle({
  scrollY,
  title,
  rightButtons = [],
  contentTitleOpacityInputRange,
  isLanding,
}: AnimatedContentTitleProps) {
  const fade: ScrollEffect = {
    offsets: contentTitleOpacityInputRange ?? defaultTitleOpacityInputRange(rightButtons),
    values: [1, 0],
  }
  const style = useAnimatedStyle(() => fadeStyle(scrollY.value, fade))
  const isCramped = isSmallScreen && rightButtons.length > 0
  const Heading = isLanding ? Title.lrg : isCramped ? Title.std : Title.semi

  return (
    <TitleRow style={[{ paddingTop: getExtraPaddingTop(rightButtons) }, style]}>
      <ContentContainer flex={1}>
        <Heading
          numberOfLines={textGrowth > 1 ? 2 : 1}
          adjustsFontSizeToFit
          maxFontSizeMultiplier={isLanding ? undefined : 1.15}
        >
          {title}
        </Heading>
      </ContentContainer>
      {rightButtons.length > 0 && (
        <FloatingButtonsContainer>
          {rightButtons.map((button, position) => (
            <FloatingButton
              // biome-ignore lint/suspicious/noArrayIndexKey: a button stays the same when its icon changes
              key={`qa-button-${position}`}
              {...button}
              isLast={position === rightButtons.length - 1}
            />
          ))}
        </FloatingButtonsContainer>
      )}
    </TitleRow>
  )
}

const TitleRow = styled(Animated.View)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
})
