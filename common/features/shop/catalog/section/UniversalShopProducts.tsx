import type { GetShopSectionsResponseFragment } from 'common/backend/operations.generated'
import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { GenericErrorBlock } from 'common/components/blocks/GenericErrorBlock'
import { useLoadOnVisit } from 'common/core/hooks/focus'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { useCartButton } from '../../cart/useCartButton'
import { useUniversalShopContext } from '../../shopStores'
import { ShopLoadFailure } from '../ShopLoadFailure'
import { toProductEntries } from './productEntries'
import { ShopLayoutItemCategoriesWithProducts } from './ShopLayoutItemCategoriesWithProducts'
import { ShopLayoutItemProducts } from './ShopLayoutItemProducts'
import { StandardContentScreenHeavyTitleWithFilterBar } from './StandardContentScreenHeavyTitleWithFilterBar'

type Section = GetShopSectionsResponseFragment

interface SectionParams {
  sectionId: string
  /** Empty for the whole section. */
  categoryId?: string | null
  sectionTitle?: string
}

export const UniversalShopProducts = ({ route: { params } }: { route: { params: SectionParams } }) => (
  <SectionScreen key={`${params.sectionId}/${params.categoryId}`} {...params} />
)

const SectionScreen = observer(function SectionScreen({
  sectionId,
  categoryId,
  sectionTitle,
}: SectionParams) {
  const { contentStore } = useUniversalShopContext()
  const cartButton = useCartButton()
  const [section, setSection] = useState(() => contentStore.getKnownSection(sectionId, categoryId ?? ''))
  const [hasFailed, setFailed] = useState(false)

  const load = async () => {
    setFailed(false)
    const answer = await contentStore.loadShopDataGql(sectionId, categoryId ?? '')
    if (answer !== undefined) setSection(answer)
    setFailed(answer === undefined)
  }
  useLoadOnVisit(load)

  const layouts = section?.layouts ?? []
  const withCategories = layouts.find(layout => layout.__typename === 'ShopCategoriesWithProductsLayout')
  return (
    <StandardContentScreenHeavyTitleWithFilterBar
      title={sectionTitle ?? section?.title ?? ''}
      categories={withCategories?.categories ?? []}
      rightButtons={[cartButton]}
    >
      {section === undefined &&
        (hasFailed ? <ShopLoadFailure onRetry={load} /> : <FullScreenLoadingIndicator />)}
      {section !== undefined && !layouts.some(hasProducts) && (
        <GenericErrorBlock
          backgroundColor="appBackgroundColor"
          text={t('Shop - Section - No products', 'There is nothing to buy here at the moment.')}
        />
      )}
      {layouts.map((layout, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: blocks have no ids and never change their order
        <ShopLayout key={position} layout={layout} />
      ))}
    </StandardContentScreenHeavyTitleWithFilterBar>
  )
})

const hasProducts = (layout: Section['layouts'][number]) =>
  'products' in layout && toProductEntries(layout.products).length > 0

function ShopLayout({ layout }: { layout: Section['layouts'][number] }) {
  if (layout.__typename === 'ShopProductsLayout') return <ShopLayoutItemProducts {...layout} />
  return layout.__typename === 'ShopCategoriesWithProductsLayout' ? (
    <ShopLayoutItemCategoriesWithProducts layout={layout} />
  ) : null
}
