import { BorderBottomContainer } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { isIOS } from 'common/theme/screenMetrics'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { ScrollView } from 'react-native'
import { StatusBlock } from '../connections/statusBlocks'
import type { PublicTransportStation } from '../service/publicTransport'

/** Lets the last rows be scrolled clear of the keyboard. */
const END_SPACE = isIOS ? 220 : 0

interface SearchListProps {
  stationSearchText: string
  stationsLoading: boolean
  stationsError: boolean
  stations: PublicTransportStation[]
  handleStationChange: (station: PublicTransportStation) => void
}

export function TransportStationSearchList(props: SearchListProps) {
  const { stationSearchText, stationsLoading, stations, handleStationChange } = props
  if (stationSearchText && stationsLoading) return <StatusBlock loading />
  const message = messageInPlaceOfRows(props)
  if (message) return <StatusBlock message={message} />

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingBottom: END_SPACE }}>
      {stations.map(station => (
        <BorderBottomContainer key={station.id || station.name}>
          <TouchableRow
            flex={1}
            paddingHorizontal="small"
            paddingVertical="xSmall"
            onPress={() => handleStationChange(station)}
          >
            <Body.semi color="gray5">{station.name}</Body.semi>
          </TouchableRow>
        </BorderBottomContainer>
      ))}
    </ScrollView>
  )
}

function messageInPlaceOfRows({ stationSearchText, stationsError, stations }: SearchListProps) {
  if (!stationSearchText)
    return t('Station search - empty message prompt', 'Start typing to search for a station...')
  if (stationsError) {
    return t(
      'Station search - error message',
      'The search did not work. Check your internet connection and try again.',
    )
  }
  if (stations.length > 0) return undefined
  return t('Station search - no results message', 'No results for "{{stationSearchText}}"', {
    stationSearchText,
  })
}
