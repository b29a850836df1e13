import { EmptyScreen } from 'common/components/blocks/EmptyScreen'
import { FullScreenImageCarouselWithGallery } from 'common/components/images/FullScreenImageCarouselWithGallery'
import { ContentContainer } from 'common/components/layout'
import { ParallaxHeaderScreen } from 'common/components/ParallaxHeaderScreen/ParallaxHeaderScreen'
import { formatDistance } from 'common/components/Search/formatDistance'
import { MarkdownBodyText } from 'common/components/texts/MarkdownText'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { trackExploreDetailScreen } from 'common/features/analytics/exploreTracking'
import { borderButtonHeaderHeight, statusBarHeight } from 'common/theme/screenMetrics'
import { Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useSharedValue } from 'react-native-reanimated'
import { useToggleFavorite } from '../favorites/useToggleFavorite'
import { openStatusFromStatusDetails } from '../openingHours/openStatus'
import type { ExploreContentItem } from '../records/ExploreContent'
import { EXPLORE_POI_DETAIL_IMAGE_HEIGHT } from '../records/exploreImageSizes'
import { OpenStatusTag } from '../results/cards/OpenStatusTag'
import { CategoryTags } from '../results/cards/tags'

interface ExplorePOIDetailScreenProps {
  route: { params?: { id?: string } }
}

export const ExplorePOIDetailScreen = observer(function ExplorePOIDetailScreen({
  route,
}: ExplorePOIDetailScreenProps) {
  const { content, loadingContent } = useExploreContext().exploreContentStore
  const item = content.get(route.params?.id ?? '')
  return item ? <Detail item={item} /> : <EmptyScreen loading={loadingContent} />
})

const Detail = observer(function Detail({ item }: { item: ExploreContentItem }) {
  const { id, title, images, primaryCategory, description } = item
  const { exploreContentStore, exploreSearchStore, favoritesStore } = useExploreContext()
  const toggleFavorite = useToggleFavorite()
  const scrollY = useSharedValue(0)
  useEffectOnce(() => trackExploreDetailScreen(item))

  const distance = exploreContentStore.getDistanceForEntry(id)
  const status = exploreContentStore.contentStatus.get(id)
  const leave = () => {
    // Without a search, the text in the search field is the title of this record.
    if (!exploreSearchStore.hasSubmittedSearch) exploreSearchStore.clearSearchText()
    navigateBack()
  }

  return (
    <ParallaxHeaderScreen
      title={title}
      topHeight={EXPLORE_POI_DETAIL_IMAGE_HEIGHT}
      headerHeight={borderButtonHeaderHeight}
      noHeaderOffset
      titleOpacityOffset={statusBarHeight + 18}
      showBorderButtonHeader
      scrollY={scrollY}
      onBackPress={leave}
      rightButton={{
        icon: 'bookmark',
        label: t('Explore - Favorite button - label', 'Favorite'),
        color: id in favoritesStore.favoritesMap ? 'accentColorDark' : 'primary',
        saving: favoritesStore.loading,
        onPress: () => toggleFavorite(id),
      }}
      renderForeground={() => (
        <FullScreenImageCarouselWithGallery
          imageHeight={EXPLORE_POI_DETAIL_IMAGE_HEIGHT}
          images={(images ?? []).map(({ medium, image, ...caption }) => ({
            ...caption,
            medium: medium ?? '',
            image: image ?? '',
          }))}
        />
      )}
    >
      <ContentContainer paddingVertical="std" style={{ gap: 8 }}>
        <Title.std numberOfLines={4}>{title.replace('\\n', ' ')}</Title.std>
        <CategoryTags
          tags={[{ text: primaryCategory.name }, ...(distance ? [{ text: formatDistance(distance) }] : [])]}
        />
        {status && status.status !== 'unknown' && <OpenStatusTag {...openStatusFromStatusDetails(status)} />}
        <MarkdownBodyText>{description}</MarkdownBodyText>
      </ContentContainer>
    </ParallaxHeaderScreen>
  )
})
