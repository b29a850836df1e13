/*
 * Shows a parallax header screen with a lake photo in front of a plain coloured background,
 * followed by a title and filler content. The section creates the shared scroll value and hands it
 * to the screen component, and one height constant ties the header, the photo and the background
 * together.
 */
import { WebImage } from 'common/components/images/WebImage'
import { ContentContainer } from 'common/components/layout'
import { ParallaxHeaderScreen } from 'common/components/ParallaxHeaderScreen/ParallaxHeaderScreen'
import { servicesUrl } from 'common/platform/services/servicesUrl'
import { screenWidth, statusBarHeight } from 'common/theme/screenMetrics'
import { Title } from 'common/theme/typography'
import { useThemeColors } from 'common/theme/useTheme'
import { View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { Filler } from '../Filler'

export const title = 'Parallax header screen'
export const fillsScreen = true

/**
 * Used for the header height and the photo, so the two stay equal. The background is twice as
 * tall, 508.
 */
const TOP_HEIGHT = 254
const lake = 'Lago di Talvero'

export function Section() {
  // A shared value, so changes to it don't re-render this component.
  const scrollY = useSharedValue(0)
  const colors = useThemeColors()

  // The title offset grows with the status bar: a bar of 47 gives 47 + 18 = 65.
  return (
    <ParallaxHeaderScreen
      title={lake}
      topHeight={TOP_HEIGHT}
      scrollY={scrollY}
      noHeaderOffset
      titleOpacityOffset={statusBarHeight + 18}
      showBorderButtonHeader
      rightButton={{ icon: 'bookmark', label: 'Bookmark', color: 'primary', onPress: () => {} }}
      renderBackground={() => <View style={{ height: 2 * TOP_HEIGHT, backgroundColor: colors.primary }} />}
      renderForeground={() => (
        <WebImage
          source={{ uri: `${servicesUrl}/images/lai-sura?category=lake` }}
          width={screenWidth}
          height={TOP_HEIGHT}
        />
      )}
    >
      <ContentContainer paddingVertical="std">
        <Title.std>{lake}</Title.std>
      </ContentContainer>
      <Filler />
    </ParallaxHeaderScreen>
  )
}
