/*
 * Shows one page of the info content, looked up by the id of the route. MissingRecord takes its
 * place while the store has no such page, and because the component observes the store, the page
 * can still appear when a sync brings it.
 */
import { StandardContentScreen } from 'common/components/StandardContentScreen/StandardContentScreen'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { trackStaticContentPageDetailScreenView } from 'common/features/analytics/exploreTracking'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { MissingRecord } from './MissingRecord'

const IMAGE_HEIGHT = 200

interface ExploreInfoScreenProps {
  route: { params?: { id?: string } }
}

/** A page of the editors. */
export const ExploreInfoScreen = observer(function ExploreInfoScreen({ route }: ExploreInfoScreenProps) {
  const { infoContent } = useExploreContext().exploreContentStore
  const page = infoContent.get(route.params?.id ?? '')
  // Waits for the page, so a visit that starts on MissingRecord counts when the page arrives, and
  // one that never finds it does not count.
  useEffect(() => {
    if (page) trackStaticContentPageDetailScreenView(page.id)
  }, [page])

  // A page that is there stays while the records are refreshed.
  if (!page) return <MissingRecord />
  return (
    <StandardContentScreen
      title={page.title}
      category={t('Explore Info Screen - Category name', 'Information')}
      description={page.description}
      startExpanded
      image={page.images?.[0]?.image ?? undefined}
      imageHeight={IMAGE_HEIGHT}
      delayRender
    />
  )
})
