/*
 * Draws the messages for the last row of the board: the search is running, it failed, the
 * permission has yet to be asked for, or it was refused. The panels keep no state; the board
 * decides which one is shown and passes in what the buttons do, except for the way to the system
 * settings.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { TextButton } from 'common/components/buttons/TextButton'
import { Block, CenteredContainer } from 'common/components/layout'
import { openAppSystemSettings } from 'common/core/global/permissionFunctions'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { ComponentProps } from 'react'

const Panel = styled(CenteredContainer)({ flex: 1 }, applyTheme({ paddingHorizontal: 'small' }))

/** A panel is one row of the board high, whatever the font scale. */
const Message = (props: ComponentProps<typeof Body.semi>) => (
  <Body.semi textAlign="center" maxFontSizeMultiplier={1.1} {...props} />
)

/**
 * No button here, as there is nothing to try again while the search still runs.
 */
export function LoadingNearbyBlock() {
  return (
    <Panel>
      <Block marginBottom="xSmall">
        <Spinner />
      </Block>
      <Message color="gray5">
        {t('Retreiving stations loading message', 'Retrieving stations near you...')}
      </Message>
    </Panel>
  )
}

/**
 * Both failures offer the same retry and differ in their words: only a guest whose position was
 * not found is told to look at the location services. The arrow around onPress keeps the press
 * event from a callback that is typed to take no argument.
 */
export function NearbyErrorBlock({ isLost, onPress }: { isLost: boolean; onPress: () => void }) {
  return (
    <Panel>
      <Message color="gray5">
        {isLost
          ? t(
              'Retreiving stations error message',
              'Unable to retrieve stations near your. Please make sure your location services are on.',
            )
          : t('Retreiving stations failed message', 'Unable to retrieve stations near you.')}
      </Message>
      <TextButton marginTop="tiny" onPress={() => onPress()}>
        {t('Generic error block - try again button - button text', 'Try again')}
      </TextButton>
    </Panel>
  )
}

/**
 * Stands on the board only until locationPermissionRequested turns true, whatever the guest
 * answers.
 */
export function TransportTimetableLocationRequest(props: { requestLocationPermission: () => void }) {
  return (
    <LocationPanel
      buttonText={t(
        'Transport timetable - location services disabled - enable location button text',
        'Enable location services',
      )}
      onPress={props.requestLocationPermission}
    />
  )
}

/**
 * iOS shows its permission dialog for an app only once, so after a refusal the way leads through
 * the system settings.
 */
export function TransportTimetableLocationDisabled() {
  return (
    <LocationPanel
      buttonText={t(
        'Transport timetable - location services disabled - system settings button text',
        'Open system settings',
      )}
      onPress={openAppSystemSettings}
    />
  )
}

/**
 * Shared by the request and the refusal, which have the same headline and differ in the button.
 */
function LocationPanel({ buttonText, onPress }: { buttonText: string; onPress: () => void }) {
  return (
    <Panel>
      <Message>
        {t(
          'Transport timetable - location services request headline',
          "Enable your location services and we'll find stations near you.",
        )}
      </Message>
      <TextButton marginTop="tiny" onPress={() => onPress()}>
        {buttonText}
      </TextButton>
    </Panel>
  )
}
