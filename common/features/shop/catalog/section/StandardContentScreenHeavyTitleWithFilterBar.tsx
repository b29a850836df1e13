import { BackgroundContainer, FilledContainer } from 'common/components/layout'
import {
  HEADER_HEIGHT,
  HeaderTitle,
  HeaderWrapper,
  type HeavyTitleRightButton,
} from 'common/components/StandardContentScreen/headerParts'
import {
  AnimatedContentTitle,
  defaultTitleOpacityInputRange,
  getExtraPaddingTop,
} from 'common/components/StandardContentScreen/StandardContentScreenHeavyTitle'
import { fadeStyle, useScrollOffsetHandler } from 'common/components/scrollEffects'
import { applyTheme } from 'common/theme/applyTheme'
import { statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { observer } from 'mobx-react-lite'
import { type ComponentProps, type ReactNode, useState } from 'react'
import Animated, { useAnimatedRef, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { useUniversalShopContext } from '../../shopStores'
import { CategoryFilterBar } from './CategoryFilterBar'

export const HEADER_WITH_FILTER_HEIGHT = 110

/** Brings the title of a section right below the header's bar. */
const SCROLL_TARGET_OFFSET = 70

interface StandardContentScreenHeavyTitleWithFilterBarProps {
  title: string
  categories: ComponentProps<typeof CategoryFilterBar>['categories']
  rightButtons?: HeavyTitleRightButton[]
  onBackPress?: () => void
  backgroundColor?: ThemeColor
  children?: ReactNode
}

const Band = styled(Animated.View)(
  { position: 'absolute', top: 0, left: 0, right: 0, paddingTop: statusBarHeight + HEADER_HEIGHT, zIndex: 1 },
  applyTheme({ backgroundColor: 'white', shadow: 'small' }),
)

/** For content in sections: a bar of their names stands under the large title, and in the header once that is gone. */
export const StandardContentScreenHeavyTitleWithFilterBar = observer(
  function StandardContentScreenHeavyTitleWithFilterBar({
    categories,
    backgroundColor,
    children,
    ...header
  }: StandardContentScreenHeavyTitleWithFilterBarProps) {
    const positions = useUniversalShopContext().contentStore.categoryItemsCords
    const scroller = useAnimatedRef<Animated.ScrollView>()
    const scrollY = useSharedValue(0)
    const onScroll = useScrollOffsetHandler(scrollY)
    const [viewHeight, setViewHeight] = useState(0)

    const headerFade = { offsets: defaultTitleOpacityInputRange(header.rightButtons), values: [0, 1] }
    const contentRange: [number, number] = [20, 30 + getExtraPaddingTop(header.rightButtons)]
    const headerStyle = useAnimatedStyle(() => fadeStyle(scrollY.value, headerFade))
    const contentStyle = useAnimatedStyle(() =>
      fadeStyle(scrollY.value, { offsets: contentRange, values: [1, 0] }),
    )

    const targetOf = (index: number) => (index > 0 ? (positions[index] ?? 0) + SCROLL_TARGET_OFFSET : 0)
    const scrollToSection = (index: number) => {
      if (index < positions.length) scroller.current?.scrollTo({ y: targetOf(index), animated: true })
    }
    const bar = categories.length > 0 && (
      <CategoryFilterBar
        categories={categories}
        positions={positions}
        scrollY={scrollY}
        onSelect={scrollToSection}
      />
    )

    return (
      <BackgroundContainer backgroundColor={backgroundColor}>
        <Band style={[bar && { height: statusBarHeight + HEADER_WITH_FILTER_HEIGHT }, headerStyle]}>
          {bar}
        </Band>
        <HeaderWrapper>
          <HeaderTitle {...header} titleOpacity={headerStyle} />
        </HeaderWrapper>
        <Animated.ScrollView
          ref={scroller}
          onScroll={onScroll}
          scrollEventThrottle={1}
          keyboardShouldPersistTaps="handled"
          onLayout={({ nativeEvent: { layout } }) => {
            // A browser reports none for a covered screen, which would lose its place with its room.
            if (layout.height) setViewHeight(layout.height)
          }}
          // A short last section needs room below it to be reached.
          contentContainerStyle={{ flexGrow: 1, minHeight: viewHeight + targetOf(categories.length - 1) }}
        >
          <AnimatedContentTitle
            title={header.title}
            rightButtons={header.rightButtons}
            scrollY={scrollY}
            contentTitleOpacityInputRange={contentRange}
          />
          {bar && <Animated.View style={[{ marginTop: 16 }, contentStyle]}>{bar}</Animated.View>}
          <FilledContainer>{children}</FilledContainer>
        </Animated.ScrollView>
      </BackgroundContainer>
    )
  },
)
