import { useMembershipGetOfferAndAvailabilityQuery } from 'common/backend/operationHooks.generated'
import type { MembershipOfferFragment } from 'common/backend/operations.generated'
import { getValidatedExploreLocationObject } from 'common/base/guards'
import { EmptyScreen } from 'common/components/blocks/EmptyScreen'
import { CallActionButton } from 'common/components/buttons/actions/CallActionButton'
import { DirectionsActionButton } from 'common/components/buttons/actions/DirectionsActionButton'
import { ButtonCarousel } from 'common/components/carousels/ButtonCarousel'
import { Block } from 'common/components/layout'
import { WebViewModal } from 'common/components/modals/WebViewModal'
import { StandardContentScreen } from 'common/components/StandardContentScreen/StandardContentScreen'
import { IconArrowLinkListItem } from 'common/components/texts/IconArrowLinkListItem'
import { MarkdownBodyText } from 'common/components/texts/MarkdownText'
import { useGlobalContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { useBoolean } from 'common/core/hooks/state'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { callPOI, openMapDirectionsLink } from 'common/core/navigation/outsideLinks'
import { trackMembershipOfferDetailScreenView } from 'common/features/analytics/membershipTracking'
import { screenHeight } from 'common/theme/screenMetrics'
import { Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { MembershipRedeemActionButton, type OfferAndAvailability } from './MembershipRedeemActionButton'
import {
  type MembershipOfferAvailability,
  membershipOfferClaimFrequencyToString,
  offerLoadingErrorText,
  periodLines,
} from './offerTexts'

const notAvailable: MembershipOfferAvailability = {
  offerId: '',
  hasMembership: false,
  available: false,
  nextAvailableDate: null,
}

export const MembershipOfferDetailScreen = observer(function MembershipOfferDetailScreen({
  route,
}: {
  route: { params: { id: string } }
}) {
  const { dateToday } = useGlobalContext().timeStore
  // Left open overnight, it would still know only what could be redeemed the day before.
  return <OfferOfToday key={dateToday} id={route.params.id} />
})

const OfferOfToday = observer(function OfferOfToday({ id }: { id: string }) {
  const { data, previousData, loading, refetch } = useMembershipGetOfferAndAvailabilityQuery({
    variables: { id },
    notifyOnNetworkStatusChange: true,
  })
  // The offer stays while its availability is asked for again, also when that fails.
  const offer = [data, previousData].find(answer => answer?.offer?.id === id)?.offer
  const availability = data?.availability ?? notAvailable

  // A guest who comes back from signing in or from activating a card must not be sent there again.
  const { userId } = useProfileContext().profileStore
  const askedFor = useRef(userId)
  useEffect(() => {
    if (askedFor.current !== userId) refetch()
    askedFor.current = userId
  }, [userId, refetch])
  useOnFocusTrueOnce(() => {
    if (offer && userId && !availability.hasMembership) refetch()
  })

  const shownId = offer?.id
  useEffect(() => {
    if (shownId) trackMembershipOfferDetailScreenView({ id: shownId })
  }, [shownId])

  if (!offer) {
    return <EmptyScreen loading={loading} errorMessage={offerLoadingErrorText()} refetch={refetch} />
  }

  return (
    <StandardContentScreen
      key={offer.id}
      title={offer.title ?? ''}
      category={t('Membership - Detail screen - Primary category name', 'Membership offer')}
      subcategory={offer.categories?.[0]?.title ?? ''}
      image={offer.images?.[0]?.image ?? undefined}
      imageHeight={screenHeight * 0.275}
      summary={offer.summary ?? ''}
      description={offer.description ?? ''}
      delayRender
      noContentPadding
      renderBeforeContent={() => (
        <MembershipOfferDetailActionButtons offer={offer} availability={availability} />
      )}
    >
      <MembershipOfferDetailListItems offer={offer} />
    </StandardContentScreen>
  )
})

function placeOf({ poi }: MembershipOfferFragment) {
  const { lat, lon, isValidLocation } = getValidatedExploreLocationObject({
    lat: poi?.location?.lat,
    lon: poi?.location?.lng,
  })
  return isValidLocation ? { lat, lon } : undefined
}

function MembershipOfferDetailActionButtons({ offer, availability }: OfferAndAvailability) {
  const phoneNumber = offer.provider?.phone1
  const place = placeOf(offer)

  return (
    <Block paddingVertical="small">
      <ButtonCarousel>
        <MembershipRedeemActionButton offer={offer} availability={availability} />
        {!!phoneNumber && <CallActionButton phoneNumber={phoneNumber} notHighlighted />}
        {place && <DirectionsActionButton {...place} />}
      </ButtonCarousel>
    </Block>
  )
}

function MembershipOfferDetailListItems({ offer }: { offer: MembershipOfferFragment }) {
  const [isWebsiteVisible, showWebsite, hideWebsite] = useBoolean(false)
  const { poi, provider, termsAndConditions } = offer
  const { phone1, email, website } = provider ?? {}
  const place = placeOf(offer)
  const periods = periodLines(offer.availability, 'D. MMM YYYY')

  return (
    <>
      <Title.small>
        {t('Membership - Detail screen - essential information header', 'Essential information')}
      </Title.small>
      <IconArrowLinkListItem
        icon="information"
        text={t('Membership - Detail screen - Frequency label', 'How often can this be redeemed?')}
        subText={membershipOfferClaimFrequencyToString(offer.claimFrequency)}
      />
      {poi?.address && (
        <IconArrowLinkListItem
          icon="map-location"
          text={poi.title ?? ''}
          subText={`${poi.address.street ?? ''}\n${poi.address.zip ?? ''} ${poi.address.city ?? ''}`}
          onPress={place && (() => openMapDirectionsLink(place.lat, place.lon))}
        />
      )}
      {!!phone1 && (
        <IconArrowLinkListItem
          icon="phone"
          text={t('Membership - Detail screen - Phone number label', 'Phone number')}
          subText={phone1}
          onPress={() => callPOI(phone1)}
        />
      )}
      {!!email && (
        <IconArrowLinkListItem
          icon="mail"
          text={t('Membership - Detail screen - Email address label', 'Email address')}
          subText={email}
          onPress={() => navigateToUrl(`mailto:${email}`)}
        />
      )}
      {!!website && (
        <>
          <IconArrowLinkListItem
            icon="world"
            text={t('Membership - Detail screen - Website label', 'Website')}
            subText={website}
            onPress={showWebsite}
          />
          <WebViewModal isVisible={isWebsiteVisible} url={website} onClose={hideWebsite} />
        </>
      )}
      {periods.length > 0 && (
        <IconArrowLinkListItem
          icon="calendar-date"
          text={t('Membership - Detail screen - Availability label', 'Availability')}
          subText={periods.join('\n')}
          last
        />
      )}
      {!!termsAndConditions && (
        <Block marginTop="small" style={{ gap: 8 }}>
          <Title.small>
            {t('Membership - Detail screen - terms and conditions header', 'Terms & Conditions')}
          </Title.small>
          <MarkdownBodyText>{termsAndConditions}</MarkdownBodyText>
        </Block>
      )}
    </>
  )
}
