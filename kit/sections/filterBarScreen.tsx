/*
 * Shows a scrollable list under a bar of category filters, in German or English. A single shared
 * value, scrollY, goes both to the scroll handler and to the surrounding wrapper, so the two work
 * from the same offset. Category choices live in a toggled set inside the section and don't change
 * the content of the list.
 */
import { FilterBarSimple } from 'common/components/StandardContentScreen/FilterBarSimple'
import {
  StandardContentScreenWithFilterBarWrapper,
  TOTAL_FILTER_BAR_HEADER_HEIGHT,
} from 'common/components/StandardContentScreen/StandardContentScreenWithFilterBarWrapper'
import { useScrollOffsetHandler } from 'common/components/scrollEffects'
import { useToggleSet } from 'common/core/hooks/state'
import i18next from 'i18next'
import Animated, { useSharedValue } from 'react-native-reanimated'
import { Filler } from '../Filler'

export const title = 'List with filter bar'
export const fillsScreen = true

const categories = {
  en: ['Food', 'Culture', 'Sport', 'Wellness', 'Shopping'],
  de: ['Essen', 'Kultur', 'Sport', 'Wohlbefinden', 'Einkaufen'],
}

export function Section() {
  const scrollY = useSharedValue(0)
  const onScroll = useScrollOffsetHandler(scrollY)
  // Holds category names, because each item uses its name as its id. A chosen 'Food' matches no
  // item once the labels are German, whereas 'Sport' matches in both languages.
  const [selected, toggle] = useToggleSet<string>()
  const isGerman = i18next.language === 'de'
  return (
    <StandardContentScreenWithFilterBarWrapper
      title={isGerman ? 'Gästekartenangebote' : 'Guest card offers'}
      scrollY={scrollY}
      filterBar={
        <FilterBarSimple
          items={categories[isGerman ? 'de' : 'en'].map(name => ({ id: name, title: name }))}
          selectedIds={[...selected]}
          onCategoryPress={toggle}
          onFilterPress={() => {}}
        />
      }
    >
      <Animated.ScrollView
        onScroll={onScroll}
        contentContainerStyle={{ paddingTop: TOTAL_FILTER_BAR_HEADER_HEIGHT }}
      >
        <Filler />
      </Animated.ScrollView>
    </StandardContentScreenWithFilterBarWrapper>
  )
}
