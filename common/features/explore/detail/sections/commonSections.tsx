/*
 * Provides headed sections for the details of an explore item. The description and the additional
 * information return null, headline and dividers included, when the item has no text or tags, so
 * callers need no check. The essential information shows its headline whatever its children are,
 * so the caller has to see to it that there are rows.
 */
import { SmallContentDivider, SmallContentDividerWithoutMargin } from 'common/components/layout'
import { BulletListItem } from 'common/components/texts/BulletListItem'
import { ExpandableTextView } from 'common/components/texts/ExpandableTextView'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import type { ExploreContentItem } from '../../records/ExploreContent'
import { ExploreDetailContentHeadline } from '../ExploreDetailContentHeadline'

export function ExploreDetailDescription({ item: { description } }: { item: ExploreContentItem }) {
  // Trimmed for the check only: blanks alone count as no description, but the text itself is
  // passed on as it is.
  if (!description.trim()) return null
  return (
    <>
      <ExploreDetailContentHeadline headline={t('POI detail - Description headline', 'Description')} />
      <ExpandableTextView text={description} startExpanded />
      {/* The last paragraph brings a gap of its own. */}
      <SmallContentDividerWithoutMargin marginTop="xSmall" marginBottom="std" />
    </>
  )
}

/** Heads rows of the kind `IconArrowLinkListItem`. */
export const EssentialInformation = ({ children }: { children: ReactNode }) => (
  <>
    <ExploreDetailContentHeadline
      headline={t('POI detail - essential information header', 'Essential information')}
      marginBottom="micro"
    />
    {/* No row knows that it is the last one; the line below it is cut off instead. */}
    <View style={{ overflow: 'hidden' }}>
      <View style={{ marginBottom: -1 }}>{children}</View>
    </View>
  </>
)

/**
 * Tags serve as React keys, so duplicates have to go first: lake, hut, lake gives two bullets, in
 * the order of first appearance. Empty tags are dropped as well.
 */
export function ExploreDetailAdditionalInformation({ item: { tags } }: { item: ExploreContentItem }) {
  if (!tags?.length) return null
  return (
    <>
      <SmallContentDivider marginTop="tiny" />
      <ExploreDetailContentHeadline
        headline={t('POI detail - additional information header', 'Additional information')}
      />
      {[...new Set(tags)].filter(Boolean).map(tag => (
        <BulletListItem key={tag}>{tag}</BulletListItem>
      ))}
    </>
  )
}
