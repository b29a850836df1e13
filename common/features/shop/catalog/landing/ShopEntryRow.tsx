import { Block, ItemSeparator } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { KavuIcon } from 'common/theme/KavuIcon'
import type { ReactNode } from 'react'

interface ShopEntryRowProps {
  picture?: ReactNode
  children: ReactNode
  isLast: boolean
  onPress: () => void
}

/** Leads to a category, from the landing or the catalog. */
export function ShopEntryRow({ picture, children, isLast, onPress }: ShopEntryRowProps) {
  return (
    <>
      <TouchableRow
        activeOpacity={0.8}
        padding="small"
        alignItems="center"
        style={{ gap: 12 }}
        onPress={onPress}
      >
        {picture}
        <Block flex={1} style={{ gap: 4 }}>
          {children}
        </Block>
        <KavuIcon name="caret-right" iconSize="small" />
      </TouchableRow>
      {!isLast && <ItemSeparator />}
    </>
  )
}
