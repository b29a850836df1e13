/*
 * Lists membership offers under a header with category chips. Without a chosen category the guest
 * sees an editorial content feed; with at least one, a plain list of the matching offers takes its
 * place. The choice lives in a reactive variable outside the components, so it survives leaving
 * the screen. One shared scroll value links the header to whichever of the two bodies is mounted,
 * and both bodies can carry the same notice when offers are missing.
 */
import { makeVar, useReactiveVar } from '@apollo/client'
import { useMembershipGetOffersAndCategoriesQuery } from 'common/backend/operationHooks.generated'
import type { MembershipOfferFragment } from 'common/backend/operations.generated'
import { toggled } from 'common/base/lists'
import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { CardImage } from 'common/components/images/CardImage'
import { Block, ItemSeparator } from 'common/components/layout'
import { FilterBarSimple } from 'common/components/StandardContentScreen/FilterBarSimple'
import {
  StandardContentScreenWithFilterBarWrapper,
  TOTAL_FILTER_BAR_HEADER_HEIGHT,
} from 'common/components/StandardContentScreen/StandardContentScreenWithFilterBarWrapper'
import { useScrollOffsetHandler } from 'common/components/scrollEffects'
import { TouchableRow } from 'common/components/touchables'
import { useEffectOnce } from 'common/core/hooks/effects'
import { navigate } from 'common/core/navigation/NavigationService'
import { trackGuestCardFeedScreenView } from 'common/features/analytics/membershipTracking'
import { ContentFeed } from 'common/features/explore/feed/ContentFeed'
import { contentWidth } from 'common/theme/screenMetrics'
import { Body, CategoryCaption } from 'common/theme/typography'
import { t } from 'i18next'
import { memo, type ReactElement, useEffect } from 'react'
import Animated, { type SharedValue, useSharedValue } from 'react-native-reanimated'

/** In the order in which they were chosen; kept for the run of the app. */
const membershipOffersFilterBarSelectedCategoryIds = makeVar<string[]>([])

export function MembershipOfferListScreen() {
  const { data, loading, refetch } = useMembershipGetOffersAndCategoriesQuery()
  // Empty until the first answer, and also after a failed one, in which case no chosen id survives
  // the filter below and the screen falls back to the feed.
  const categories = data?.categories ?? []
  // A category may have gone since it was chosen, and without its chip nobody could take it back.
  const selectedIds = useReactiveVar(membershipOffersFilterBarSelectedCategoryIds).filter(
    selectedId => loading || categories.some(({ id }) => id === selectedId),
  )
  // Based on the ids that passed the filter. If 'a' and 'b' were chosen and only 'b' is still a
  // category, the list stays filtered by 'b'; if neither is, the feed returns. While loading, the
  // choice is taken as it is, so the screen does not jump to the feed and back.
  const isFiltered = selectedIds.length > 0
  // Written by the scroll handler of the mounted body and passed to the wrapper with the header.
  // As a shared value it changes without rendering React again.
  const scrollY = useSharedValue(0)

  useEffectOnce(() => {
    trackGuestCardFeedScreenView()
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: feed and list each start at their top, and the header must follow
  useEffect(() => {
    // Only a switch between feed and list resets the position. Adding a second category keeps the
    // same list mounted, and its offset with it.
    scrollY.value = 0
  }, [isFiltered, scrollY])

  // Stays undefined while loading and whenever an offers array has arrived. An empty array counts
  // as arrived, so having no offers is not reported as a failure.
  const notice =
    data?.offers || loading ? undefined : (
      <Block marginBottom="std">
        <RetryNotice
          text={t('Explore - Membership offers screen - Not loaded', 'The offers could not be loaded.')}
          onRetry={refetch}
        />
      </Block>
    )

  return (
    <StandardContentScreenWithFilterBarWrapper
      title={t('Explore - Membership offers screen - screen title', 'Your offers')}
      scrollY={scrollY}
      filterBar={<MembershipOfferFilterBar categories={categories} selectedIds={selectedIds} />}
    >
      {isFiltered ? (
        <MembershipOfferSearchResults
          scrollY={scrollY}
          offers={data?.offers ?? []}
          selectedIds={selectedIds}
          notice={notice}
        />
      ) : (
        <MembershipOfferContentFeed scrollY={scrollY} notice={notice} />
      )}
    </StandardContentScreenWithFilterBarWrapper>
  )
}

interface MembershipOfferFilterBarProps {
  categories: { id: string; title: string }[]
  selectedIds: string[]
}

function MembershipOfferFilterBar({ categories, selectedIds }: MembershipOfferFilterBarProps) {
  // Works from the cleaned ids and not from the stored ones, so the next press also removes
  // vanished categories from the variable. Calling the variable with a value stores it and renders
  // the screen that reads it.
  const toggle = (id: string) => membershipOffersFilterBarSelectedCategoryIds(toggled(selectedIds, id))

  return <FilterBarSimple items={categories} selectedIds={selectedIds} onCategoryPress={toggle} />
}

/**
 * Contains a hook, so it has to be called on each render and never behind a condition. The top
 * padding keeps the first content clear of the header, which lies over the scroll view, and the
 * low throttle lets the header follow the finger closely on iOS.
 */
const useScrollingUnderHeader = (scrollY: SharedValue<number>) => ({
  onScroll: useScrollOffsetHandler(scrollY),
  scrollEventThrottle: 1,
  contentContainerStyle: { paddingTop: TOTAL_FILTER_BAR_HEADER_HEIGHT },
})

interface BodyProps {
  scrollY: SharedValue<number>
  /** Says that categories and offers are missing. */
  notice?: ReactElement
}

/**
 * The notice scrolls along above the feed, which loads by its own id and does not depend on the
 * offers query.
 */
function MembershipOfferContentFeed({ scrollY, notice }: BodyProps) {
  return (
    <Animated.ScrollView {...useScrollingUnderHeader(scrollY)}>
      {notice}
      <ContentFeed feedId="membership-feed" />
    </Animated.ScrollView>
  )
}

function MembershipOfferSearchResults({
  scrollY,
  notice,
  offers,
  selectedIds,
}: BodyProps & { offers: MembershipOfferFragment[]; selectedIds: string[] }) {
  // An offer matches when at least one of its categories is chosen. With 'a' and 'b' chosen, an
  // offer in 'b' and 'c' is shown and one in 'c' alone is not; an offer without categories never
  // matches. The backend's order is kept. The notice takes the place of an empty list, and an
  // empty summary falls back to the description just as a null one does.
  return (
    <Animated.FlatList
      {...useScrollingUnderHeader(scrollY)}
      data={offers.filter(({ categories }) => categories?.some(({ id }) => selectedIds.includes(id)))}
      keyExtractor={({ id }) => id}
      ListEmptyComponent={notice}
      renderItem={({ item: { id, images, title, categories, summary, description } }) => (
        <SearchResultListItem
          id={id}
          image={images?.[0]?.image ?? ''}
          headline={title ?? ''}
          category={categories?.[0]?.title ?? ''}
          text={summary || description}
          onPress={() => navigate('MembershipOffer', { id })}
        />
      )}
    />
  )
}

interface SearchResultListItemProps {
  id: string
  image: string
  headline: string
  category: string
  text: string | null
  onPress: () => void
}

/**
 * A third of the content width, rounded down: a width of 300 gives an image 99 wide and, at the
 * ratio used below, 59.4 high.
 */
const IMAGE_WIDTH = 0.33 * contentWidth

/**
 * The list creates a new onPress for each row on each render, which would defeat the default
 * comparison of props. Comparing the id alone avoids that, and an older onPress still works
 * because it depends on nothing but the id.
 */
const SearchResultListItem = memo(
  function SearchResultListItem({ image, headline, category, text, onPress }: SearchResultListItemProps) {
    return (
      <>
        <TouchableRow padding="small" activeOpacity={0.8} onPress={onPress}>
          <CardImage image={image} width={IMAGE_WIDTH} height={0.6 * IMAGE_WIDTH} bottomSpacing={false} />
          <Block flex={1} marginLeft="small" style={{ gap: 2 }}>
            <CategoryCaption>{category}</CategoryCaption>
            <Body.lrg color="primary" fontWeight="small">
              {headline}
            </Body.lrg>
            <Body.small numberOfLines={2}>{text}</Body.small>
          </Block>
        </TouchableRow>
        <ItemSeparator />
      </>
    )
  },
  (before, now) => before.id === now.id,
)
