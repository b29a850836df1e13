/*
 * Lets staff choose as which provider they redeem, and then one of that provider's offers. Both
 * lists are derived from the preview at each render. The chosen provider is kept here, while the
 * chosen offer belongs to the parent, which hands it in and is told of each change.
 */
import type { MembershipClaimOfferPreviewFragment } from 'common/backend/operations.generated'
import { useEffectOnce } from 'common/core/hooks/effects'
import { trackAdminOfferRedemptionScreenViewed } from 'common/features/analytics/membershipTracking'
import { SingleChoiceField } from 'common/features/forms/choices/SingleChoiceField'
import type { SingleChoiceValue } from 'common/features/forms/FormParameter'
import { InputFieldGroup } from 'common/features/forms/rows/InputFieldGroup'
import { t } from 'i18next'
import { useState } from 'react'

type Preview = MembershipClaimOfferPreviewFragment

/**
 * The title serves as both id and label, so titles are what tells providers apart from here on.
 * Entries without a provider drop out, and without a preview the list is empty.
 */
export const getProviderList = (preview?: Preview): SingleChoiceValue[] =>
  preview?.providersWithOffers?.flatMap(({ provider }) =>
    provider ? [{ id: provider.title, label: provider.title }] : [],
  ) ?? []

/**
 * Finds the provider again by its title and takes the first match. An offer without a title shows
 * its id, so { id: 'o1', title: null } becomes the choice 'o1' with the label 'o1'.
 */
export const getOfferListFromProvider = (preview: Preview, chosen?: SingleChoiceValue): SingleChoiceValue[] =>
  preview.providersWithOffers
    ?.find(({ provider }) => provider?.title === chosen?.label)
    ?.offers?.map(({ id, title }) => ({ id, label: title ?? id })) ?? []

/** A scanned offer may be another provider's, or one that the preview does not name. */
export const getOfferTitle = (preview?: Preview, offerId = '') =>
  preview?.providersWithOffers?.flatMap(({ offers }) => offers ?? []).find(({ id }) => id === offerId)
    ?.title ?? offerId

const choice = (name: string, values: SingleChoiceValue[]) =>
  ({ __typename: 'SingleChoiceParameter', id: 'name', name, required: true, values }) as const

interface OfferInputFieldsProps {
  membershipClaimOfferPreview: Preview
  offerId?: string
  setOfferId: (id?: string) => void
}

export function OfferInputFields({
  membershipClaimOfferPreview: preview,
  offerId,
  setOfferId,
}: OfferInputFieldsProps) {
  const [providerId, setProviderId] = useState<string>()
  const providers = getProviderList(preview)
  // The state holds only what staff picked themselves. Before that, or when a newer preview no
  // longer has the picked provider, the first one counts as chosen.
  const provider = providers.find(({ id }) => id === providerId) ?? providers[0]

  useEffectOnce(() => {
    trackAdminOfferRedemptionScreenViewed()
  })

  // The value of the offer field is built from offerId alone and not looked up among the options,
  // which cover just the chosen provider.
  return (
    <InputFieldGroup>
      <SingleChoiceField
        parameter={choice(t('Membership Admin - Redeem Offer - Redeem as', 'Redeem as'), providers)}
        value={provider ?? null}
        onSave={({ id }) => {
          setProviderId(id)
          // The offer chosen so far may belong to the provider just left, so it is cleared and has
          // to be chosen again.
          setOfferId(undefined)
        }}
      />
      <SingleChoiceField
        parameter={choice(
          t('Membership Admin - Redeem Offer - Choose an offer', 'Choose an offer'),
          getOfferListFromProvider(preview, provider),
        )}
        value={offerId ? { id: offerId, label: getOfferTitle(preview, offerId) } : null}
        onSave={({ id }) => setOfferId(id)}
      />
    </InputFieldGroup>
  )
}
