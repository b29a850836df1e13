import { formatNumber } from 'common/base/numberFormat'

/** Lengths of trails and differences in height. */
export const formatMetersDistance = (metres: number) =>
  metres < 1000 ? `${Math.round(metres)}m` : `${formatNumber(metres / 1000, 1)}km`
