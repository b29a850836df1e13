/*
 * Lets the guest narrow the tours to a range of lengths with a two-ended slider. The ends of the
 * slider come from the tours at hand, the handles from the saved filter until the guest moves
 * them. The label counts the matches for the current handles, while the store changes only on
 * saving or clearing.
 */
import { SliderMultiValueSelect } from 'common/components/forms/SliderMultiValueSelect'
import { CenteredContainer } from 'common/components/layout'
import { SlideInSelectModal } from 'common/components/sheets/SlideInSelectModal'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { formatMetersDistance } from '../../records/formatMetersDistance'
import { createTourLengthFilter } from '../resultFilters'
import { useSheet } from './useSheet'

/**
 * In the unit of a tour's `distance`.
 */
interface Range {
  min: number
  max: number
}

/** A range that was saved for another type of trail may reach beyond the slider, or miss it. */
function within(bounds: Range, saved: Range | null) {
  // With bounds of 2000 to 9000, a saved 10000 to 15000 misses the slider and gives the full
  // bounds. A saved 1000 to 5000 overlaps and is cut to 2000 to 5000.
  if (!saved || saved.min > bounds.max || saved.max < bounds.min) return bounds
  return { min: Math.max(saved.min, bounds.min), max: Math.min(saved.max, bounds.max) }
}

/** Needs at least one tour. */
export const ExploreTourLengthModal = observer(function ExploreTourLengthModal() {
  const { filterStore, filteredResultsAsCurrentTourType: tours } = useExploreContext().exploreStore
  const { sheet, closing } = useSheet(
    filterStore.searchTourLengthModalVisible,
    filterStore.setSearchTourLengthModalVisible,
  )
  // For an empty list `Math.min` gives Infinity and `Math.max` gives -Infinity, which is why a
  // tour is required.
  const lengths = tours.map(({ distance }) => distance)
  // Rounded outwards so that the shortest and the longest tour stay inside: 2400.6 and 8100.2
  // become 2400 and 8101.
  const bounds = { min: Math.floor(Math.min(...lengths)), max: Math.ceil(Math.max(...lengths)) }
  // Undefined until the guest moves a handle, and again after the sheet has gone, so an unsaved
  // range is forgotten.
  const [moved, setMoved] = useState<Range>()
  // Worked out on each render, so an untouched slider follows changes in the tours or in the saved
  // filter.
  const range = moved ?? within(bounds, filterStore.filterTourLength)
  // Uses the same test as the results filter, with both ends included.
  const count = tours.filter(createTourLengthFilter(range)).length

  // Saving without moving anything still stores the range on show, even if that is the whole
  // slider.
  return (
    <SlideInSelectModal
      {...sheet}
      headline={t('POI filter action - Trail length', 'Trail length')}
      onSave={closing(() => filterStore.setFilterTourLength(range.min, range.max))}
      onClear={closing(filterStore.clearFilterTourLength)}
      onModalHide={() => setMoved(undefined)}
    >
      <CenteredContainer marginTop="xSmall">
        <SliderMultiValueSelect
          minVal={bounds.min}
          maxVal={bounds.max}
          initialMin={range.min}
          initialMax={range.max}
          onValuesChange={(min, max) => setMoved({ min, max })}
          leftLabel={formatMetersDistance(range.min)}
          rightLabel={formatMetersDistance(range.max)}
          centerLabel={t('Explore tour length modal - num matching trails label', {
            count,
            numTrails: count,
            defaultValue: '{{numTrails}} trail',
            defaultValue_plural: '{{numTrails}} trails',
          })}
        />
      </CenteredContainer>
    </SlideInSelectModal>
  )
})
