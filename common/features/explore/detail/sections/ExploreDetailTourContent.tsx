/*
 * Lays out the body of a tour's details: key figures, texts, essential facts, height profile and
 * tags. Optional parts are left out when the tour lacks them, some by checks in the main
 * component, others because the shared sections and Rating return null themselves. The starting
 * point is the one row that can be pressed, and it leads to the tour's map.
 */
import { getValidatedExploreLocationObject } from 'common/base/guards'
import { Block, ContentContainer, SmallContentDivider } from 'common/components/layout'
import { IconArrowLinkListItem } from 'common/components/texts/IconArrowLinkListItem'
import { RatingTag } from 'common/components/texts/RatingTag'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { ElevationProfileGraph } from '../../map/ElevationProfileGraph'
import type { ExploreContentTour } from '../../records/ExploreContent'
import { getCoordinatesFromLocationAsString } from '../../records/placeTexts'
import { ExploreDetailContentHeadline } from '../ExploreDetailContentHeadline'
import {
  EssentialInformation,
  ExploreDetailAdditionalInformation,
  ExploreDetailDescription,
} from './commonSections'
import { ExploreDetailTourContentTop } from './ExploreDetailTourContentTop'

export function ExploreDetailTourContent({ tour }: { tour: ExploreContentTour }) {
  // The configuration comes from the context, so what renderAfterTourTop puts between the figures
  // and the description is decided outside this component.
  const { exploreConfig } = useGlobalContext()
  const { id, location, gettingThere, startDescription, loop, parking } = tour
  // Read without a guard, so a tour handed in has to carry a line. Its list of coordinates may be
  // empty; the height profile and its divider are then left out.
  const route = tour.feature.line.geometry.coordinates
  // Decides what stands under the starting point: the coordinates of a valid location, otherwise
  // the start description. An empty description becomes undefined, so that the row gets no subtext
  // at all. The press works in either case, as it hands over only the id.
  const { isValidLocation } = getValidatedExploreLocationObject(location)
  return (
    <ContentContainer paddingBottom="semi">
      <ExploreDetailTourContentTop tour={tour} />
      <SmallContentDivider />
      {exploreConfig.renderAfterTourTop(tour)}
      <ExploreDetailDescription item={tour} />
      {!!gettingThere && (
        <>
          <ExploreDetailContentHeadline headline={t('POI Tour detail - directions header', 'Directions')} />
          <Body.semi color="primary">{gettingThere}</Body.semi>
          <SmallContentDivider />
        </>
      )}
      <EssentialInformation>
        <IconArrowLinkListItem
          icon="map-location"
          text={t('Tour detail - Starting point label', 'Starting point')}
          subText={
            isValidLocation ? getCoordinatesFromLocationAsString(location) : startDescription || undefined
          }
          onPress={() => navigateToExploreScreen('ExploreTourMap', { id })}
        />
        {loop && (
          <IconArrowLinkListItem
            icon="recycle"
            text={t('Tour detail - Loop tour message', 'Loop tour')}
            subText={t(
              'Tour detail - Loop tour description',
              'This tour starts and ends at the same location.',
            )}
          />
        )}
        <Rating
          icon="stocks-up"
          text={t('Tour detail - Stamina label', 'Stamina rating')}
          rating={tour.stamina}
        />
        <Rating
          icon="mountains"
          text={t('Tour detail - Landscape label', 'Landscape rating')}
          rating={tour.landscape}
        />
        <Rating
          icon="magic-wand"
          text={t('Tour detail - Overall experience label', 'Overall experience')}
          rating={tour.qualityOfExperience}
        />
        {!!parking && (
          <IconArrowLinkListItem
            icon="parking"
            text={t('Tour detail - Parking label', 'Parking')}
            subText={parking}
          />
        )}
      </EssentialInformation>
      {route.length > 0 && (
        <Block marginBottom="small">
          <SmallContentDivider marginTop="tiny" />
          <ElevationProfileGraph data={route} />
        </Block>
      )}
      <ExploreDetailAdditionalInformation item={tour} />
    </ContentContainer>
  )
}

/**
 * Upper end of the scale that RatingTag gets for each of the three ratings.
 */
const BEST_RATING = 6

/**
 * Returns null for a rating that is missing, 0 or negative, so the rows above can be placed
 * without checks. A rating of 4 is shown against a maximum of 6; a value above 6 would be passed
 * on unchanged.
 */
function Rating({ icon, text, rating }: { icon: IconGlyphName; text: string; rating?: number | null }) {
  if (!rating || rating < 0) return null
  return (
    <IconArrowLinkListItem
      icon={icon}
      text={text}
      subComponent={
        <Block marginTop="micro">
          <RatingTag rating={rating} maxRating={BEST_RATING} />
        </Block>
      }
    />
  )
}
