import type { ContentLiveWebcamCategoryGroupFragment } from 'common/backend/operations.generated'
import { ButtonCarousel } from 'common/components/carousels/ButtonCarousel'
import { CategoryButton } from 'common/components/carousels/CategoryButton'
import { LinkHeadline } from 'common/components/carousels/LinkHeadline'
import { ContentContainer } from 'common/components/layout'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { navigateToLiveScreen } from 'common/core/navigation/NavigationService'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { Fragment } from 'react'
import { useWebcamGallery } from './gallery/useWebcamGallery'
import { breakTitle, webcamAltitude, webcamImageAt } from './Webcam'

interface GroupProps {
  group: ContentLiveWebcamCategoryGroupFragment
}

export const LiveFeaturedWebcams = ({ group }: GroupProps) =>
  group.webcams.length > 0 && <LiveFeaturedWebcamCarousel key={group.id} group={group} />

const LiveFeaturedWebcamCarousel = observer(function LiveFeaturedWebcamCarousel({ group }: GroupProps) {
  const { exploreConfig, timeStore } = useGlobalContext()
  const webcams = group.webcams.filter(({ featured }) => featured)
  const { gallery, openAt } = useWebcamGallery(group.title, webcams)

  return (
    <>
      <ContentContainer marginBottom="small">
        <LinkHeadline
          useButton
          headline={t('Explore - Live summary - Webcams section title', 'Webcams')}
          subHeadline={group.description ?? undefined}
          linkText={t('Explore - Live summary - Webcams see all button text', 'See all')}
          onPress={() => navigateToLiveScreen('Webcams', { id: group.id })}
        />
      </ContentContainer>
      <ButtonCarousel>
        {webcams.map((webcam, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: editors may list a webcam twice
          <Fragment key={`${webcam.id}-${position}`}>
            {exploreConfig.renderFeaturedWebcamHighlightCarouselItem?.(webcam, () => openAt(position)) ?? (
              <CategoryButton
                showBackground
                image={webcamImageAt(webcam.image.thumbnail, timeStore.referenceDateTime)}
                text={`${breakTitle(webcam.title)}\n${webcamAltitude(webcam.location.alt)}`}
                onPress={() => openAt(position)}
              />
            )}
          </Fragment>
        ))}
      </ButtonCarousel>
      {gallery}
    </>
  )
})
