/*
 * Draws the search card of a trail by filling BaseSearchResult with a row of tags, the trail's
 * figures and, when given, an opening status. The trail object is split on the way: difficulty and
 * loop feed the tag row, and the remaining figures travel on together to TrailStatTags. The card
 * props pass through to the base card, while renderForCarousel is also read from them to choose
 * the small layout here and in the tags below.
 */
import { Block, Row } from 'common/components/layout'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { OpenStatus } from '../../openingHours/openStatus'
import type { TourDifficulty } from '../../records/ExploreContent'
import { BaseSearchResult, type SearchResultProps } from './BaseSearchResult'
import { FilledDifficultyTag } from './FilledDifficultyTag'
import { OpenStatusTag } from './OpenStatusTag'
import { TrailStatTags } from './TrailStatTags'
import { StandardTag } from './tags'

interface TrailResultProps extends SearchResultProps {
  trail: {
    /** Metres, as are ascent and descent. */
    length: number
    /** Minutes. */
    duration: number
    ascent: number
    descent: number
    difficulty: TourDifficulty
    loop?: boolean | null
  }
  icon: IconGlyphName
  openStatus?: OpenStatus
}

/**
 * Taking category out before the spread keeps it from the base card; it appears in the tag row
 * instead, and only in the list form.
 */
export function TrailResult({ trail, icon, category, openStatus, ...card }: TrailResultProps) {
  const { renderForCarousel } = card
  // What remains is length, duration, ascent and descent, so a field added to trail would be
  // spread into TrailStatTags as well.
  const { difficulty, loop, ...stats } = trail
  return (
    // A trail lies in many places; how far away one of them is says little.
    <BaseSearchResult {...card} distance={undefined}>
      <Row alignItems="center" marginTop={renderForCarousel ? 'micro' : 'none'} marginBottom="micro">
        {!renderForCarousel && (
          <Block marginRight="tiny">
            <Body.std>{category}</Body.std>
          </Block>
        )}
        <FilledDifficultyTag difficulty={difficulty} />
        {loop && <StandardTag color="green1">{t('Trail result - Loop trail tag text', 'Loop')}</StandardTag>}
      </Row>
      <TrailStatTags {...stats} icon={icon} renderForCarousel={renderForCarousel} />
      {openStatus && <OpenStatusTag {...openStatus} renderForCarousel={renderForCarousel} />}
    </BaseSearchResult>
  )
}
