import { Spinner } from 'common/components/blocks/Spinner'
import { TextButton } from 'common/components/buttons/TextButton'
import { Block, CenteredContainer } from 'common/components/layout'
import { openAppSystemSettings } from 'common/core/global/permissionFunctions'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'

const Panel = styled(CenteredContainer)({ flex: 1 }, applyTheme({ paddingHorizontal: 'small' }))

export function LoadingNearbyBlock() {
  return (
    <Panel>
      <Block marginBottom="xSmall">
        <Spinner />
      </Block>
      <Body.semi color="gray5" textAlign="center">
        {t('Retreiving stations loading message', 'Retrieving stations near you...')}
      </Body.semi>
    </Panel>
  )
}

export function NearbyErrorBlock() {
  return (
    <Panel>
      <Body.semi color="gray5" textAlign="center">
        {t(
          'Retreiving stations error message',
          'Unable to retrieve stations near your. Please make sure your location services are on.',
        )}
      </Body.semi>
    </Panel>
  )
}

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

function LocationPanel({ buttonText, onPress }: { buttonText: string; onPress: () => void }) {
  return (
    <Panel>
      <Body.semi textAlign="center">
        {t(
          'Transport timetable - location services request headline',
          "Enable your location services and we'll find stations near you.",
        )}
      </Body.semi>
      <TextButton marginTop="tiny" onPress={() => onPress()}>
        {buttonText}
      </TextButton>
    </Panel>
  )
}
