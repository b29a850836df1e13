/*
 * Fills the top of a tour's detail screen with category, distance, difficulty and open status,
 * inside the frame of ExploreDetailTopWrapper. Difficulty and status each get a labelled line,
 * which disappears together with its label when the value is unknown. No action buttons are
 * passed.
 */
import { Row } from 'common/components/layout'
import { formatDistance } from 'common/components/Search/formatDistance'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import type { ExploreContentTour } from '../../records/ExploreContent'
import { getExploreTourOpenStatus } from '../../records/tourLooks'
import { FilledDifficultyTag } from '../../results/cards/FilledDifficultyTag'
import { OpenStatusTag } from '../../results/cards/OpenStatusTag'
import { CategoryTags } from '../../results/cards/tags'
import { ExploreDetailTopWrapper } from './ExploreDetailTopWrapper'

interface ExploreTourTopProps {
  tour: ExploreContentTour
  /** Kilometres from the guest. */
  distance?: number
  status: string
}

export function ExploreTourTop({ tour, distance, status }: ExploreTourTopProps) {
  // Turns the raw status into the props of OpenStatusTag. A status that yields nothing here leaves
  // out the whole line.
  const openStatus = getExploreTourOpenStatus(status)
  const tags = [{ text: tour.primaryCategory.name }]
  // The category comes first and the distance is appended. A distance of 0 is treated like a
  // missing one and adds no tag.
  if (distance) {
    tags.push({
      text: t('Result detail tour top - Distance away from me', '{{distanceAway}} away', {
        distanceAway: formatDistance(distance),
      }),
    })
  }
  return (
    <ExploreDetailTopWrapper title={tour.title}>
      <CategoryTags tags={tags} />
      {tour.difficulty !== 'unknown' && (
        <Labelled label={t('Result detail tour top - Difficulty label', 'Level of difficulty')}>
          <FilledDifficultyTag difficulty={tour.difficulty} />
        </Labelled>
      )}
      {openStatus && (
        <Labelled label={t('Result detail tour top - open status label', 'Status')}>
          <OpenStatusTag {...openStatus} />
        </Labelled>
      )}
    </ExploreDetailTopWrapper>
  )
}

/**
 * Adds the colon after translation, so the translated labels must not bring one of their own.
 */
const withColon = (label: string) => `${label}:`

const Labelled = ({ label, children }: { label: string; children: ReactNode }) => (
  <Row alignItems="center" style={{ gap: 8 }}>
    <Body.std>{withColon(label)}</Body.std>
    {children}
  </Row>
)
