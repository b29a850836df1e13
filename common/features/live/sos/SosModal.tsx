/*
 * Leads the guest from opening the modal to a confirmed call, with a map of where they are.
 * Opening runs in steps: the modal reports that it is shown, then the map mounts, then the user's
 * location is switched on. Each position from the map goes into a ref and frees the call button,
 * which a timer also does if no position comes. The button opens an alert, and only its
 * confirmation hands position and area check to onCall. Closing resets what belongs to one
 * opening, so that the next does not start with an old position.
 */
import { logError } from 'common/base/logger'
import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { TextButton } from 'common/components/buttons/TextButton'
import { Header } from 'common/components/header/Header'
import { Block, CenteredCoverContainer, FilledContainer } from 'common/components/layout'
import {
  type GPSLocationPicker,
  GPSLocationPickerMapboxMap,
} from 'common/components/MapboxMap/GPSLocationPickerMapboxMap'
import { MapBoxProps } from 'common/components/MapboxMap/MapBoxProps'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { ModalFooter } from 'common/components/modals/ModalFooter'
import { areYouSureAlert } from 'common/core/feedback/alerts'
import { openAppSystemSettings } from 'common/core/global/permissionFunctions'
import { FailureBoundary } from 'common/core/navigation/FailureBoundary'
import type { Position } from 'common/platform/geolocation'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { SOS } from './sosButtons'

const MAP_DELAY = 250
/**
 * Counted from the moment the map appears: 250 + 400 puts the location on the map 650 ms after the
 * modal has opened.
 */
const USER_LOCATION_DELAY = 400
/** A guest in need waits no longer than this for a position. */
const POSITION_PATIENCE = 10_000

interface SosModalProps {
  isVisible: boolean
  onClose: () => void
  rescueArea: GeoJSON.FeatureCollection | null
  hasLocationPermission: boolean
  locationPermissionRequested: boolean
  requestLocationPermission: () => unknown
  /**
   * Gets undefined if no position came in, and null if nobody can tell whether the guest is inside
   * the area.
   */
  onCall: (position: Position | undefined, isInside: boolean | null) => void
}

/** Shows the guest where they are before they call for help. */
export function SosModal({
  isVisible,
  onClose,
  rescueArea,
  hasLocationPermission,
  onCall,
  ...permission
}: SosModalProps) {
  const map = useRef<GPSLocationPicker>(null)
  // A ref and not state: positions may come often, and none of them has to draw the modal again.
  const lastLocation = useRef<Position>(undefined)
  // Set by onModalShow and not by isVisible, so the delays below count from when the modal is
  // really on screen.
  const [isOpen, setOpen] = useState(false)
  // Stays true after close; only the location display is switched off again.
  const [isMapShown, setMapShown] = useState(false)
  const [isUserShown, setUserShown] = useState(false)
  // Holds the button back only while there is permission: without it no position is to be
  // expected.
  const [isWaiting, setWaiting] = useState(true)

  // An effect event reads the latest permission without being a dependency. Otherwise the guest's
  // answer would run the effect below again and start the ten seconds anew.
  const askOnce = useEffectEvent(() => {
    if (!permission.locationPermissionRequested) permission.requestLocationPermission()
  })
  useEffect(() => {
    if (!isVisible) return
    askOnce()
    const timer = setTimeout(() => setWaiting(false), POSITION_PATIENCE)
    // Closing early stops the timer, which could otherwise free the button too soon in the next
    // opening.
    return () => clearTimeout(timer)
  }, [isVisible])

  // One after the other, so that neither the map nor its camera makes the opening stutter.
  useEffect(() => {
    if (!isOpen) return
    const timers = [
      setTimeout(() => setMapShown(true), MAP_DELAY),
      setTimeout(() => setUserShown(true), MAP_DELAY + USER_LOCATION_DELAY),
    ]
    // A modal closed within the 650 ms must not switch on map or location afterwards.
    return () => timers.forEach(clearTimeout)
  }, [isOpen])

  const close = () => {
    onClose()
    setOpen(false)
    setUserShown(false)
    // The next opening waits for a position of its own, again for ten seconds at most.
    setWaiting(true)
    lastLocation.current = undefined
  }

  // Reads the ref when the guest confirms, not when the alert opens, so a position that arrives in
  // between is still used.
  const call = () => onCall(lastLocation.current, isInside())
  /** The area comes from editors. Whatever is wrong with it, somebody is called. */
  function isInside() {
    try {
      // Null as long as the map is not mounted, for example in the first 250 ms or after it has
      // failed.
      return map.current?.isUserInsideArea() ?? null
    } catch (error) {
      logError(error)
      return null
    }
  }

  return (
    <FullScreenModal isVisible={isVisible} onModalShow={() => setOpen(true)}>
      <Header title={SOS} showCloseButton onBackPress={close} />
      <Block padding="small">
        <Body.std textAlign="center">
          {t(
            'SOS - modal description',
            'Tap the button below if you need help. Your information and location will be sent to the SOS team and a call will be initiated.',
          )}
        </Body.std>
      </Block>
      <FilledContainer>
        {isMapShown ? (
          <FailureBoundary>
            <GPSLocationPickerMapboxMap
              ref={map}
              zoomLevel={MapBoxProps.zoomLevel.building}
              shape={rescueArea}
              polygonId="sos-polygon-marker"
              showUserLocation={hasLocationPermission && isUserShown}
              onLocationUpdate={position => {
                // Stored before the button is freed, so a button freed by a position has that
                // position to send.
                lastLocation.current = position
                setWaiting(false)
              }}
            />
          </FailureBoundary>
        ) : (
          <FullScreenLoadingIndicator />
        )}
        {!hasLocationPermission && <NoLocationCard />}
      </FilledContainer>
      <ModalFooter
        buttonText={t('SOS - action button text', 'Call for help')}
        loading={hasLocationPermission && isWaiting}
        onPress={() => showCallAlert(call)}
      />
    </FullScreenModal>
  )
}

/**
 * Nothing is sent or dialled before onConfirm; cancelling leaves the modal open as it was.
 */
const showCallAlert = (onConfirm: () => void) =>
  areYouSureAlert({
    title: t('SOS - modal alert title', 'Call for help'),
    message: t(
      'SOS - modal alert message',
      'Tapping "Call now" will send your location to our SOS team and initiate a phone call.',
    ),
    cancelLabel: t('SOS - modal alert cancel button text', 'Cancel'),
    okLabel: t('SOS - modal alert call now button text', 'Call now'),
    okIsDestructive: true,
    onConfirm,
  })

/**
 * Lies over the map as long as permission is missing. The call button stays outside it and can be
 * pressed, as the position is a help and no condition.
 */
const NoLocationCard = () => (
  <CenteredCoverContainer>
    <Card marginHorizontal="small" padding="std">
      <Title.small textAlign="center">
        {t('SOS - modal no location headline', "We don't have access to your location")}
      </Title.small>
      <Block marginVertical="small">
        <Body.std textAlign="center">
          {t(
            'SOS - modal no location description',
            'Providing your location allows our SOS team to locate you quickly. If possible, please enable location in your app settings.',
          )}
        </Body.std>
      </Block>
      <TextButton centerText onPress={openAppSystemSettings}>
        {t('SOS - modal open app settings button text', 'Open app settings')}
      </TextButton>
    </Card>
  </CenteredCoverContainer>
)

const Card = styled(Block)(applyTheme({ backgroundColor: 'white', borderRadius: 'std', shadow: 'small' }))
