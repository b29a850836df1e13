/*
 * Shows sorting and all filters as one form and reports the choices together on saving.
 * `FilterForm` copies the saved choices into local state, one `useChoices` for each group, and
 * `Choices` draws a group from that state. Nothing reaches the owner before `onSave`, so closing
 * the sheet discards the changes.
 */
import { toggled } from 'common/base/lists'
import { TextButton } from 'common/components/buttons/TextButton'
import { CheckboxListItem } from 'common/components/forms/CheckboxListItem'
import { HorizontalButtonSelect } from 'common/components/forms/HorizontalButtonSelect'
import { InputListGroup } from 'common/components/forms/InputListGroup'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { ToggleListItem } from 'common/components/forms/ToggleListItem'
import { Block, ContentScroller } from 'common/components/layout'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { ModalFooter } from 'common/components/modals/ModalFooter'
import type { SelectOption } from 'common/components/sheets/SingleOptionSelectSlideInModal'
import { useBoolean } from 'common/core/hooks/state'
import { t } from 'i18next'
import { useState } from 'react'
import { type FilterOptionWithCount, withCountInText } from '../exploreFilters'

interface SearchFilterModalProps {
  isVisible: boolean
  sortOptions: { id: string; name: string }[]
  selectedSort: string
  /**
   * Whether the "Open now" switch is on the page at all. `onlyOpen` is its saved value, and is
   * passed back on saving even while the switch is hidden.
   */
  showOnlyOpen: boolean
  onlyOpen: boolean
  categories: FilterOptionWithCount[]
  selectedCategories: string[]
  /** Tags. */
  additionalFilters: FilterOptionWithCount[]
  selectedFilters: string[]
  /**
   * Ready-made texts, shown in the order given. Options that come with a count are sorted and
   * labelled by this form.
   */
  tourDifficulties: SelectOption[]
  selectedTourDifficulties: string[]
  tourOpenStatuses: SelectOption[]
  selectedTourStatuses: string[]
  tourCommunes: FilterOptionWithCount[]
  selectedTourCommunes: string[]
  onClose: () => void
  /**
   * The five lists share one type, so the compiler would not notice two of them swapped. Their
   * order must match the call in `save`.
   */
  onSave: (
    sort: string,
    onlyOpen: boolean,
    categories: string[],
    tags: string[],
    difficulties: string[],
    statuses: string[],
    communes: string[],
  ) => void
}

/** All filters on one page. */
export const SearchFilterModal = (props: SearchFilterModalProps) => (
  <FullScreenModal isVisible={props.isVisible} onRequestClose={props.onClose}>
    <FilterForm {...props} />
  </FullScreenModal>
)

/**
 * Copies before sorting, because `sort` works in place and would reorder the caller's array.
 * Options with equal counts keep their order: counts of 2, 5, 2 become 5, 2, 2 with the first 2
 * still ahead.
 */
const mostFrequentFirst = (options: FilterOptionWithCount[]) =>
  [...options].sort((a, b) => b.count - a.count).map(withCountInText)

/** Lives as long as the sheet shows, so every opening starts from the saved choices. */
function FilterForm({ sortOptions, ...props }: SearchFilterModalProps) {
  // The props only give the starting value; later changes to them do not reach an open form.
  const [sort, setSort] = useState(props.selectedSort)
  const [onlyOpen, setOnlyOpen] = useState(props.onlyOpen)
  const categories = useChoices(mostFrequentFirst(props.categories), props.selectedCategories)
  const tags = useChoices(mostFrequentFirst(props.additionalFilters), props.selectedFilters)
  const difficulties = useChoices(props.tourDifficulties, props.selectedTourDifficulties)
  const statuses = useChoices(props.tourOpenStatuses, props.selectedTourStatuses)
  const communes = useChoices(mostFrequentFirst(props.tourCommunes), props.selectedTourCommunes)

  // Empties the form alone; the guest still has to press the button to apply it. The sort order
  // stays, as it hides no results.
  const clear = () => {
    setOnlyOpen(false)
    for (const { setIds } of [categories, tags, difficulties, statuses, communes]) setIds([])
  }
  const save = () =>
    props.onSave(sort, onlyOpen, categories.ids, tags.ids, difficulties.ids, statuses.ids, communes.ids)

  // The sort buttons work by position, so ids are translated to an index and back. An index
  // without an option leaves the sort order as it was.
  return (
    <>
      <ModalHeader
        title={t('Search filter modal - Title', 'Filter')}
        hideModal={props.onClose}
        onClear={clear}
      />
      <ContentScroller>
        <Block marginTop="std" />
        <InputListGroup headline={t('POI filter action - Sort by', 'Sort by')}>
          <HorizontalButtonSelect
            items={sortOptions.map(({ name }) => ({ text: name }))}
            selectedIdx={sortOptions.findIndex(({ id }) => id === sort)}
            onSelect={index => setSort(sortOptions[index]?.id ?? sort)}
          />
        </InputListGroup>
        {props.showOnlyOpen && (
          <InputListGroup>
            <ToggleListItem
              text={t('POI filter action - Open now label', 'Open now')}
              selected={onlyOpen}
              onValueChange={setOnlyOpen}
            />
          </InputListGroup>
        )}
        <Choices headline={t('POI filter action - Tour difficulty', 'Trail Difficulty')} {...difficulties} />
        <Choices headline={t('POI filter action - Tour status', 'Trail status')} {...statuses} />
        <Choices headline={t('POI filter action - Tour communes', 'Trail region')} {...communes} />
        <Choices headline={t('Search filter modal - Categories headline', 'Categories')} {...categories} />
        <Choices headline={t('Search filter modal - Tags headline', 'Features')} {...tags} />
      </ContentScroller>
      <ModalFooter buttonText={t('Search filter modal - Save button', 'Show results')} onPress={save} />
    </>
  )
}

/** A choice that is not on offer could not be taken back, so it is not kept. */
function useChoices(options: SelectOption[], savedIds: string[]) {
  // Runs once, when the form mounts. With "a" and "b" saved but only "a" on offer, the form starts
  // with "a", and saving then drops "b" for good.
  const [ids, setIds] = useState(() => savedIds.filter(id => options.some(option => option.id === id)))
  return { options, ids, setIds }
}

/**
 * How many options a group shows before it has to be expanded.
 */
const SHORT_LIST = 6

function Choices({ headline, options, ids, setIds }: ReturnType<typeof useChoices> & { headline: string }) {
  // A choice further down must not be overlooked. With nine options and the eighth chosen, the
  // group starts expanded.
  const isHiddenChosen = options.slice(SHORT_LIST).some(({ id }) => ids.includes(id))
  // The value counts at the first render only, so unticking the hidden choice later does not fold
  // the group again.
  const [showsAll, showAll] = useBoolean(isHiddenChosen)
  // Has to come after the hook, since React needs the same hooks on every render.
  if (options.length === 0) return null
  // With six options or fewer the slice is the whole list, and the button below does not show.
  const shown = showsAll ? options : options.slice(0, SHORT_LIST)
  return (
    <InputListGroup headline={headline}>
      {shown.map(({ id, text }) => (
        <CheckboxListItem
          key={id}
          text={text}
          selected={ids.includes(id)}
          onPress={() => setIds(toggled(ids, id))}
        />
      ))}
      {shown.length < options.length && (
        <TextButton marginTop="xSmall" onPress={showAll}>
          {t('Search filter modal - Show all button', 'Show all {{number}}', { number: options.length })}
        </TextButton>
      )}
    </InputListGroup>
  )
}
