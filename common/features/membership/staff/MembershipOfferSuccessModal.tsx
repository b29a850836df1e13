/*
 * Shows staff that an offer has been redeemed: for how many people, with which code and for which
 * guest. The claimed offer comes in as a whole, and the head counts are picked out of its input
 * data by id and turned into lines of text. The modal keeps no state, so its caller decides when
 * it shows and what both ways out of it do.
 */
import type { MembershipClaimedOfferExtendedFragment } from 'common/backend/operations.generated'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { t } from 'i18next'
import { ADULTS, CHILDREN } from '../activation/validFor'
import { HorizontalInfoItem } from '../results/infoItems'
import { RedeemedView } from '../results/ResultView'

type Inputs = MembershipClaimedOfferExtendedFragment['inputData'] | undefined

/**
 * Looks only at integer inputs, so an input of another kind with the same id is passed over and
 * the value is a number. A missing list, input or value gives null, whereas a stored 0 stays 0.
 */
const countOf = (id: string) => (inputs: Inputs) =>
  inputs?.filter(input => input.__typename === 'IntegerUserInput').find(input => input.id === id)?.value ??
  null

export const getMembershipAdults = countOf(ADULTS)
export const getMembershipChildren = countOf(CHILDREN)

/**
 * Nobody redeems for zero adults, so both null and 0 become 1, while null or 0 children leave out
 * the second line. Two adults and 0 children give one line for 2 adults, and no inputs at all give
 * one line for 1. The number is passed twice: i18next picks the plural form by count, and the
 * named value fills the text.
 */
export function getValidForList(inputs: Inputs) {
  const adults = getMembershipAdults(inputs) || 1
  const children = getMembershipChildren(inputs)
  const lines = [
    t('Membership Admin - Success Modal - Adults', '{{validForAdults}} adults', {
      validForAdults: adults,
      count: adults,
    }),
  ]
  if (!children) return lines
  return [
    ...lines,
    t('Membership Admin - Success Modal - Children', '{{validForChildren}} children', {
      validForChildren: children,
      count: children,
    }),
  ]
}

interface MembershipOfferSuccessModalProps {
  isVisible?: boolean
  hideModal: () => void
  onPress: () => void
  MembershipClaimedOfferExtended: MembershipClaimedOfferExtendedFragment
}

/**
 * Visible by default, so a caller may simply mount it when there is something to show. A guest
 * without an e-mail address, be it null or empty, is shown as an offline membership.
 */
export function MembershipOfferSuccessModal({
  isVisible = true,
  hideModal,
  onPress,
  MembershipClaimedOfferExtended: { offer, createdAt, inputData, activationCode, userEmail },
}: MembershipOfferSuccessModalProps) {
  return (
    <FullScreenModal isVisible={isVisible}>
      <RedeemedView
        offerName={offer?.title}
        redeemedAt={createdAt}
        onClose={hideModal}
        buttonText={t('Membership Admin - Redeem Offer - Redeem Another Offer', 'Redeem Another Offer')}
        onPress={onPress}
      >
        <HorizontalInfoItem
          title={`${t('Membership Admin - Redeem Offer Modal - Valid for', 'Valid for')}:`}
          info={getValidForList(inputData)}
        />
        <HorizontalInfoItem
          title={`${t('Membership Admin - Redeem Offer Modal - Code', 'Code')}:`}
          info={activationCode ?? ''}
        />
        <HorizontalInfoItem
          title={`${t('Membership Admin - Redeem Offer Modal - Guest', 'Guest')}:`}
          info={
            userEmail || t('Membership Admin - Redeem Offer Modal - Offline membership', 'Offline membership')
          }
        />
      </RedeemedView>
    </FullScreenModal>
  )
}
