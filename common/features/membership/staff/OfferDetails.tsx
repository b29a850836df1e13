/*
 * Loads one offer by its id and shows staff its conditions in a section that folds. Until there is
 * an offer, a spinner or a notice with a retry takes the whole place. After that, the header row
 * toggles a local flag, and the rows below it turn each part of the answer into plain text.
 */
import { useMembershipGetOfferQuery } from 'common/backend/operationHooks.generated'
import type { MembershipGetOfferQuery } from 'common/backend/operations.generated'
import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { Spinner } from 'common/components/blocks/Spinner'
import { Block, ContentContainer, ItemSeparator } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { KavuIcon } from 'common/theme/KavuIcon'
import type { ThemeSpace } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { useState } from 'react'
import { LayoutAnimation } from 'react-native'
import {
  membershipOfferClaimFrequencyToString,
  offerLoadingErrorText,
  periodLines,
} from '../offers/offerTexts'

/**
 * Takes the whole answer, which may still be missing; periodLines then gets undefined for the
 * availability. The date pattern is itself a translation, so each language can order day, month
 * and year its own way.
 */
export const getOfferAvailabilityFormatted = (answer?: MembershipGetOfferQuery) =>
  periodLines(
    answer?.offer?.availability,
    t('Membership Admin - Redeem Offer - Availability - date format', 'DD MMMM YYYY'),
  )

export function OfferDetails({ offerId }: { offerId: string }) {
  // With notifyOnNetworkStatusChange, loading becomes true again during a refetch. Without it the
  // retry notice would stay on the screen after a tap, as if nothing had happened.
  const { data, loading, refetch } = useMembershipGetOfferQuery({
    variables: { id: offerId },
    notifyOnNetworkStatusChange: true,
  })
  const [isCollapsed, setCollapsed] = useState(false)
  const offer = data?.offer

  // Comes before the spinner, because a missing offer means failure only once loading is over. An
  // answer that arrives without an offer ends here too. An offer that is already there stays
  // visible while it is loaded again.
  if (!offer && !loading) return <RetryNotice text={offerLoadingErrorText()} onRetry={refetch} />
  if (!offer) {
    return (
      <Block marginTop="lrg">
        <Spinner />
      </Block>
    )
  }

  // The animation has to be configured before the state changes, since it applies to the next
  // layout only. Called afterwards, it could miss this change and animate a later one.
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    setCollapsed(!isCollapsed)
  }

  // The details start unfolded, and the caret points to what a tap will do: up to fold, down to
  // unfold. Values that are missing become empty text, so their titles remain.
  return (
    <>
      <ItemSeparator fullWidth color="gray0" />
      <TouchableRow
        alignItems="center"
        justifyContent="space-between"
        padding="small"
        aria-expanded={!isCollapsed}
        onPress={toggle}
      >
        <Body.semi color="primary" fontWeight="lrg">
          {t('Membership Admin - Redeem Offer - Details', 'Details')}
        </Body.semi>
        <KavuIcon name={isCollapsed ? 'caret-down' : 'caret-up'} />
      </TouchableRow>
      {!isCollapsed && (
        <>
          <OfferDetailsRow
            title={t('Membership Admin - Redeem Offer - Redeemable by', 'Redeemable by')}
            subtitle={offer.supportedMemberships?.map(({ title }) => title) ?? ''}
          />
          <OfferDetailsRow
            title={t('Membership Admin - Redeem Offer - Offer information', 'Information about the offer')}
            subtitle={offer.summary ?? ''}
          />
          <OfferDetailsRow
            title={t('Membership Admin - Redeem Offer - Frequency', 'How often can the offer be redeemed?')}
            subtitle={membershipOfferClaimFrequencyToString(offer.claimFrequency) ?? ''}
          />
          <OfferDetailsRow
            title={t('Membership Admin - Redeem Offer - Availability', 'Availability')}
            subtitle={getOfferAvailabilityFormatted(data)}
          />
          <ItemSeparator fullWidth color="gray0" />
        </>
      )}
    </>
  )
}

/**
 * Takes one text or a list of them: wrapping and flattening makes a list of both, and each entry
 * gets its own line. 'Gold' stays 'Gold', ['Gold', 'Silver'] becomes two lines, and an empty list
 * becomes empty text.
 */
function OfferDetailsRow({
  title,
  subtitle,
  spacing = 'std',
}: {
  title: string
  subtitle: string | string[]
  spacing?: ThemeSpace
}) {
  return (
    <ContentContainer marginBottom={spacing} style={{ gap: 4 }}>
      <Body.std>{title}</Body.std>
      <Body.semi color="primary" fontWeight="lrg">
        {[subtitle].flat().join('\n')}
      </Body.semi>
    </ContentContainer>
  )
}
