import { StandardContentScreenHeavyTitle } from 'common/components/StandardContentScreen/StandardContentScreenHeavyTitle'
import { t } from 'i18next'

/** Only links lead here; a line of the cart is changed by removing it and adding it anew. */
export const UniversalShopEditProduct = () => (
  <StandardContentScreenHeavyTitle
    title={t('Universal Shop - Edit product screen - screen title', 'Modify')}
  />
)
