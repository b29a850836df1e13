/*
 * Shows one membership offer with its redeem button, contact actions and details. The offer itself
 * and its availability come from one query but are treated differently: the offer is kept in state
 * and outlives a failed refetch, while the availability is valid only on the day of its time
 * stamp. After a redemption the query runs again, and the screen keeps the old offer meanwhile.
 * Only when there is no offer at all does the whole screen give way to a loading or error view.
 */
import { isNetworkRequestSettled } from '@apollo/client'
import { useMembershipGetOfferAndAvailabilityQuery } from 'common/backend/operationHooks.generated'
import type { MembershipOfferFragment } from 'common/backend/operations.generated'
import { isToday } from 'common/base/dateTime/dateLabels'
import { getValidatedExploreLocationObject } from 'common/base/guards'
import { logError } from 'common/base/logger'
import { EmptyScreen } from 'common/components/blocks/EmptyScreen'
import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { CallActionButton } from 'common/components/buttons/actions/CallActionButton'
import { DirectionsActionButton } from 'common/components/buttons/actions/DirectionsActionButton'
import { ButtonCarousel } from 'common/components/carousels/ButtonCarousel'
import { Block } from 'common/components/layout'
import { StandardContentScreen } from 'common/components/StandardContentScreen/StandardContentScreen'
import { IconArrowLinkListItem } from 'common/components/texts/IconArrowLinkListItem'
import { MarkdownBodyText } from 'common/components/texts/MarkdownText'
import { useLoginContext } from 'common/core/contexts/featureContexts'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { callPOI, openMapDirectionsLink, openWebsite } from 'common/core/navigation/outsideLinks'
import { trackMembershipOfferDetailScreenView } from 'common/features/analytics/membershipTracking'
import { screenHeight } from 'common/theme/screenMetrics'
import { Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { MembershipRedeemActionButton, type OfferAndAvailability } from './MembershipRedeemActionButton'
import { membershipOfferClaimFrequencyToString, offerLoadingErrorText, periodLines } from './offerTexts'

/**
 * The key makes React mount a fresh component for another id. The offer and the time held in state
 * below would otherwise carry over from the previous offer.
 */
export function MembershipOfferDetailScreen({ route }: { route: { params: { id: string } } }) {
  const { id } = route.params
  // A link may put another offer in the place of the open one.
  return <OfferDetail key={id} id={id} />
}

const OfferDetail = observer(function OfferDetail({ id }: { id: string }) {
  // Rendering on each network status change is needed for the retry notice, which has to vanish
  // when a refetch starts and may come back when it fails.
  const { data, errors, times, loading, networkStatus, refetch } = useMembershipGetOfferAndAvailabilityQuery({
    variables: { id },
    notifyOnNetworkStatusChange: true,
    momentary: 'availability',
  })

  // The next guest asks anew, and goes on reading meanwhile.
  const [offer, setOffer] = useState(data?.offer)
  // Decides whether an answer says anything about the offer. No offer together with errors means
  // it could not be read, so the old one stays; no offer without errors means it is really gone,
  // and the state is cleared.
  const isTold = data && (data.offer || !errors)
  // Setting state while rendering makes React start over at once, before the children see the old
  // offer. The comparison is what ends this: in the next pass both sides are the same object.
  if (isTold && data.offer !== offer) setOffer(data.offer)

  // Only `data` is new with each answer: a part that is as it was stays the same.
  const [answered, setAnswered] = useState({ data, time: times.availability })
  // Stores the time only together with new data, so a later change of the time alone does not make
  // old data look fresh. If the stored time is 23:50 and the screen renders at 00:05, the day
  // check below fails and the availability is treated as unknown.
  if (answered.data !== data) setAnswered({ data, time: times.availability })
  // What can be redeemed on one day says nothing about the next.
  const availability = isToday(answered.time) ? data?.availability : undefined

  const shownId = offer?.id
  // Depends on the id and not on the offer object, so a refetch that brings a new object for the
  // same offer is not tracked as another view. Nothing is tracked until an offer is there to be
  // seen.
  useEffect(() => {
    if (shownId) trackMembershipOfferDetailScreenView({ id: shownId })
  }, [shownId])

  // Looks at the kept offer and not at the latest data, so a refetch that fails does not replace a
  // readable screen with an error.
  if (!offer) {
    return <EmptyScreen loading={loading} errorMessage={offerLoadingErrorText()} refetch={refetch} />
  }

  // The refetch after a redemption has nobody waiting for it, so its failure is caught and logged
  // here. The retry function is withheld while a request is running, which hides the notice and
  // prevents a second request from being started through it.
  return (
    <StandardContentScreen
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
        <MembershipOfferDetailActionButtons
          offer={offer}
          availability={availability ?? undefined}
          onUsed={() => refetch().catch(logError)}
          onRetry={isNetworkRequestSettled(networkStatus) ? refetch : undefined}
        />
      )}
    >
      <MembershipOfferDetailListItems offer={offer} />
    </StandardContentScreen>
  )
})

/**
 * Missing or invalid coordinates give undefined. The directions button is then left out, and the
 * address row stays visible but cannot be pressed.
 */
function placeOf({ poi }: MembershipOfferFragment) {
  const { lat, lon, isValidLocation } = getValidatedExploreLocationObject({
    lat: poi?.location?.lat,
    lon: poi?.location?.lng,
  })
  return isValidLocation ? { lat, lon } : undefined
}

interface MembershipOfferDetailActionButtonsProps extends OfferAndAvailability {
  /** Once the backend has answered or failed. */
  onRetry?: () => void
}

const MembershipOfferDetailActionButtons = observer(function MembershipOfferDetailActionButtons({
  offer,
  availability,
  onUsed,
  onRetry,
}: MembershipOfferDetailActionButtonsProps) {
  // Read inside an observer, so logging in or out renders the buttons again without a change of
  // props.
  const { isLoggedIn } = useLoginContext().userStore
  const phoneNumber = offer.provider?.phone1
  const place = placeOf(offer)

  // The notice needs three things at once: a logged-in guest, no usable availability and no
  // request under way. It therefore also appears when the availability is from an earlier day, and
  // not just after a failed request.
  return (
    <Block paddingVertical="small">
      <ButtonCarousel>
        <MembershipRedeemActionButton offer={offer} availability={availability} onUsed={onUsed} />
        {!!phoneNumber && <CallActionButton phoneNumber={phoneNumber} notHighlighted />}
        {place && <DirectionsActionButton {...place} />}
      </ButtonCarousel>
      {isLoggedIn && !availability && onRetry && (
        <RetryNotice
          text={t(
            'Membership - Offer detail - Availability not loaded',
            'We could not check whether you can redeem this offer.',
          )}
          onRetry={onRetry}
        />
      )}
    </Block>
  )
})

function MembershipOfferDetailListItems({ offer }: { offer: MembershipOfferFragment }) {
  const { poi, provider, termsAndConditions } = offer
  // An offer without a provider gives three undefined values here, so the rows for phone, mail and
  // website drop out without checks of their own.
  const { phone1, email, website } = provider ?? {}
  const place = placeOf(offer)
  // Two periods become two lines of the same row. An empty array removes the row, since a zero
  // length would otherwise leave an empty one.
  const periods = periodLines(offer.availability, 'D. MMM YYYY')
  const frequency = membershipOfferClaimFrequencyToString(offer.claimFrequency)

  // Rows appear only for values that exist. The double negation matters for strings: an empty one
  // would otherwise be handed to React Native as bare text outside a Text element, which it does
  // not accept.
  return (
    <>
      <Title.small>
        {t('Membership - Detail screen - essential information header', 'Essential information')}
      </Title.small>
      {!!frequency && (
        <IconArrowLinkListItem
          icon="information"
          text={t('Membership - Detail screen - Frequency label', 'How often can this be redeemed?')}
          subText={frequency}
        />
      )}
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
        <IconArrowLinkListItem
          icon="world"
          text={t('Membership - Detail screen - Website label', 'Website')}
          subText={website}
          onPress={() => openWebsite(website)}
        />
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
