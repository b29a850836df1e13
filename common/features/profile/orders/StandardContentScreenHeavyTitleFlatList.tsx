import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { BackgroundContainer, Block } from 'common/components/layout'
import type { HeavyTitleRightButton } from 'common/components/StandardContentScreen/headerParts'
import {
  AnimatedContentTitle,
  AnimatedHeaderTitle,
} from 'common/components/StandardContentScreen/StandardContentScreenHeavyTitle'
import { useScrollOffsetHandler } from 'common/components/scrollEffects'
import type { ThemeColor, ThemeSpace } from 'common/theme/Theme'
import type { ReactElement } from 'react'
import Animated, { type FlatListPropsWithLayout, useSharedValue } from 'react-native-reanimated'

interface HeavyTitleFlatListProps<Item> extends Omit<FlatListPropsWithLayout<Item>, 'ListHeaderComponent'> {
  title: string
  onBackPress?: () => void
  rightButtons?: HeavyTitleRightButton[]
  backgroundColor?: ThemeColor
  paddingBottom?: ThemeSpace
  ListHeaderComponent?: ReactElement
  loading?: boolean
}

/** A list under a large title, which scrolls away with the rows and shows in the header instead. */
export function StandardContentScreenHeavyTitleFlatList<Item>({
  title,
  onBackPress,
  rightButtons,
  backgroundColor,
  paddingBottom = 'std',
  ListHeaderComponent,
  loading,
  ...list
}: HeavyTitleFlatListProps<Item>) {
  const scrollY = useSharedValue(0)
  const onScroll = useScrollOffsetHandler(scrollY)
  const titleProps = { title, scrollY, rightButtons }
  return (
    <BackgroundContainer backgroundColor={backgroundColor}>
      <AnimatedHeaderTitle {...titleProps} onBackPress={onBackPress} />
      {loading ? (
        <>
          <AnimatedContentTitle {...titleProps} />
          <FullScreenLoadingIndicator />
        </>
      ) : (
        <Animated.FlatList
          style={{ flex: 1 }}
          contentContainerStyle={{ flexGrow: 1 }}
          {...list}
          onScroll={onScroll}
          scrollEventThrottle={1}
          ListHeaderComponent={
            <>
              <AnimatedContentTitle {...titleProps} />
              {ListHeaderComponent}
            </>
          }
        />
      )}
      <Block paddingBottom={paddingBottom} />
    </BackgroundContainer>
  )
}
