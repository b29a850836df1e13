import { localTime } from '../../localTime'
import type { Season } from '../live/areas'
import { seasonAt } from '../live/statuses'
import { valuesOf } from './attributes'
import type { Product } from './products'

const withLifts: Season[] = ['winter', 'summer']
const withSnow: Season[] = ['winter']

/** For products that are not offered on every day of the year. */
const seasonsOf: Record<string, Season[] | undefined> = {
  'day-pass': withLifts,
  'mountain-pass': withLifts,
  'crew-pass': withLifts,
  sunrise: withLifts,
  'glacier-walk': ['summer'],
  'track-pass': withSnow,
  sledging: withSnow,
  school: withSnow,
}

/** Leaves the days of its seasons to choose from. */
export function keptToSeasons(product: Product): Product {
  const seasons = seasonsOf[product.id]
  if (!seasons) return product
  const common = product.common.map(attribute => {
    const { values } = attribute
    if (typeof values !== 'function') return attribute
    return {
      ...attribute,
      values: () => values().filter(({ date }) => seasons.includes(seasonAt(localTime(date)))),
    }
  })
  return { ...product, common }
}

/** Not where all the days that one could choose lie out of season. */
export const isOffered = ({ common }: Product) =>
  common.every(attribute => !attribute.values || valuesOf(attribute).length > 0)
