import type { ProductConfigurationValidationResult } from '../../cart/UniversalShopProductCartStore'
import { failureText } from '../../guests/validationFailures'
import { type ProductConfiguration, plainUpid } from '../ShopProduct'

type Results = ProductConfigurationValidationResult[]

/** The same text for the same content, in whatever order the backend returns its keys. */
const canonical = (value: unknown) =>
  JSON.stringify(value, (_key, part) =>
    part && typeof part === 'object' && !Array.isArray(part)
      ? Object.fromEntries(Object.entries(part).sort(([one], [other]) => (one < other ? -1 : 1)))
      : part,
  )

const identityOf = ({
  upid,
  attributes,
  addons,
}: Pick<ProductConfiguration, 'upid'> & Record<'attributes' | 'addons', unknown>) =>
  canonical([plainUpid(upid), attributes, addons])

/** What the backend has against this item, and not against another one of the same product. */
export const attributeFailuresOf = (line: ProductConfiguration, results: Results) =>
  results.find(result => identityOf(result.productConfiguration) === identityOf(line))
    ?.attributeValidationFailures

/** Why the items were refused, each reason once. One without a card of its own may have no field on screen either. */
export function infoCardsOf(results: Results) {
  const infos = results
    .flatMap(result => [...result.attributeValidationFailures, ...result.addonValidationFailures])
    .flatMap(entry => entry.validationFailures)
    .map(failure =>
      failure.additionalInfo?.type === 'CARD'
        ? failure.additionalInfo
        : { severity: 'WARNING' as const, title: failureText(failure), message: null },
    )
    .map(({ severity, title, message }) => ({
      id: canonical([severity, title, message]),
      severity,
      title,
      message,
    }))
  return [...new Map(infos.map(info => [info.id, info])).values()]
}
