/*
 * Turns the reasons for which items were refused into coloured blocks, one for each different
 * reason. Without failures it gives an empty list, so nothing is drawn.
 */
import type { ShopAdditionalInfoSeverity } from 'common/backend/operations.generated'
import { InfoBlock } from 'common/components/blocks/InfoBlock'
import type { InfoBlockType } from 'common/theme/themeComponents'
import type { ProductConfigurationValidationResult } from '../../cart/UniversalShopProductCartStore'
import { infoCardsOf } from './itemFailures'

/**
 * As a `Record` it has to name a block type for every severity, or it does not compile.
 */
const blockTypes: Record<ShopAdditionalInfoSeverity, InfoBlockType> = {
  ERROR: 'error',
  INFO: 'primary',
  SUCCESS: 'success',
  WARNING: 'warning',
}

/**
 * A card without a severity is drawn as `INFO`, thus `primary`.
 */
export const ValidationFailuresWithAdditionalInfoCards = ({
  validationFailures,
}: {
  validationFailures: ProductConfigurationValidationResult[]
}) =>
  infoCardsOf(validationFailures).map(({ id, severity, title, message }) => (
    <InfoBlock
      key={id}
      type={blockTypes[severity ?? 'INFO']}
      title={title ?? undefined}
      text={message ?? undefined}
    />
  ))
