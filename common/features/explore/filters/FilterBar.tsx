/*
 * Renders a horizontally scrolling row of chips from a list of items. A press runs the item's own
 * action if it has one, and otherwise hands the item's id to the bar's owner. The bar keeps no
 * state: the selected ids come in as props and presses go out through callbacks. An item with a
 * table booking request is drawn by a separate chip, which builds its own content from the request
 * and then renders the same button as the others.
 */
import { dayAndMonth, getDateLabelForPicker } from 'common/base/dateTime/dateLabels'
import { Block } from 'common/components/layout'
import {
  FilterBarButton,
  FilterBarCategoryButton,
  type FilterBarColors,
} from 'common/components/StandardContentScreen/FilterBarButton'
import { FilterBarScroller, TinySpacer } from 'common/components/StandardContentScreen/FilterBarSimple'
import { KavuIcon } from 'common/theme/KavuIcon'
import type { ThemeSpace } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { ComponentProps, Ref } from 'react'
import type { LayoutChangeEvent, ScrollView } from 'react-native'
import type { TableBookingConfig } from '../booking/tableBooking'
import type { FilterBarItem } from './exploreFilters'

interface FilterBarProps extends FilterBarColors {
  items: FilterBarItem[]
  selectedIds: string[]
  onFilterPress?: () => void
  /** For the items that have no action of their own. */
  onCategoryPress: (id: string) => void
  /**
   * Not picked out by name in the component, so it stays in `look` and reaches the buttons as well
   * as the scroller.
   */
  floating?: boolean
  hideFilterButton?: boolean
  scrollerRef?: Ref<ScrollView>
  /**
   * The index is the position in `items`. The leading filter button is not counted and does not
   * report its layout.
   */
  onButtonLayout?: (index: number, x: number, width: number) => void
  startSpacing?: ThemeSpace
}

/** A row of chips to swipe through, led by the one that opens all filters. */
export function FilterBar({
  items,
  selectedIds,
  onFilterPress,
  onCategoryPress,
  hideFilterButton,
  scrollerRef,
  onButtonLayout,
  startSpacing = 'small',
  ...look
}: FilterBarProps) {
  return (
    <FilterBarScroller
      {...{ ref: scrollerRef }}
      floating={look.floating}
      horizontal
      showsHorizontalScrollIndicator={false}
    >
      <Block marginLeft={startSpacing} />
      {!hideFilterButton && <FilterBarButton {...look} selected onPress={onFilterPress} />}
      {items.map(({ id, text, element, icon, iconOnLeft, onPress, tableBookingConfig }, index) => {
        // What both kinds of chip share. Without `onButtonLayout` the `onLayout` stays undefined,
        // so no layout handler is attached.
        const chip = {
          ...look,
          selected: selectedIds.includes(id),
          onPress: onPress ?? (() => onCategoryPress(id)),
          onLayout:
            onButtonLayout &&
            (({ nativeEvent: { layout } }: LayoutChangeEvent) =>
              onButtonLayout(index, layout.x, layout.width)),
        }
        // The booking chip ignores the item's text, element and icon. The request is spread after
        // the shared props, so its fields would win over a shared prop of the same name.
        return tableBookingConfig ? (
          <FilterBarTableReservationButton key={id} {...chip} {...tableBookingConfig} />
        ) : (
          <FilterBarCategoryButton key={id} {...chip} icon={icon} iconOnLeft={iconOnLeft}>
            {element ?? text}
          </FilterBarCategoryButton>
        )
      })}
      <TinySpacer />
    </FilterBarScroller>
  )
}

/**
 * Children are left out because the chip fills in its own.
 */
type ReservationButtonProps = TableBookingConfig &
  Omit<ComponentProps<typeof FilterBarCategoryButton>, 'children'>

/** Sums up the table that the guest looks for. */
function FilterBarTableReservationButton({ numGuests, date, time, ...chip }: ReservationButtonProps) {
  // Day and time go into one translated phrase, so that a language can order them in its own way.
  const when = t('Filter bar - Table reservation - Day and time', '{{day}} at {{time}}', {
    day: getDateLabelForPicker(date, dayAndMonth()),
    time,
  })
  // Stands apart from the number of guests because the icon is drawn between the two: "4", the
  // icon, then a comma with day and time.
  const afterIcon = `, ${when}`
  return (
    <FilterBarCategoryButton {...chip}>
      <Body.std color="white">{numGuests}</Body.std>
      <KavuIcon name="users" iconSize="tiny" color="white" style={{ top: 1, marginLeft: 4 }} />
      <Body.std color="white">{afterIcon}</Body.std>
    </FilterBarCategoryButton>
  )
}
