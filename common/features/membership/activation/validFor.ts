/*
 * Reads from a redeemed card's inputs how many adults and children it is valid for, and puts this
 * into translated texts. The ids here are also the ones by which the activation form finds its
 * fields.
 */
import type { MembershipRedeemedCardQuery } from 'common/backend/operations.generated'
import { t } from 'i18next'

type Inputs = NonNullable<MembershipRedeemedCardQuery['redemption']>['inputData'] | undefined

export const ADULTS = 'adults'
export const CHILDREN = 'children-under-16'

export function countOf(id: string, inputs: Inputs) {
  const integers = inputs?.filter(input => input.__typename === 'IntegerUserInput')
  return integers?.find(input => input.id === id)?.integerValue ?? null
}

/**
 * i18next picks the plural form by count, while the text itself shows validForAdults, so both are
 * passed.
 */
export const adultsText = (count: number) =>
  t('Membership Admin - Success Modal - Adults', '{{validForAdults}} adult', { validForAdults: count, count })

export const childrenText = (count: number) =>
  t('Membership Admin - Success Modal - Children', '{{validForChildren}} child', {
    validForChildren: count,
    count,
  })

export function getValidForList(inputs: Inputs) {
  // A missing or zero number counts as one adult. Children are named only above zero: no adults
  // given and 2 children yields texts for 1 adult and 2 children.
  const adults = adultsText(countOf(ADULTS, inputs) || 1)
  const children = countOf(CHILDREN, inputs)
  return children ? [adults, childrenText(children)] : [adults]
}
