import { useOnReturn } from 'common/backend/useOnReturn'
import { ContentLoadingIndicator } from 'common/components/blocks/ContentLoadingIndicator'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { useLoader } from 'common/core/hooks/async'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { openConnections } from '../connections/openConnections'
import { expectedTime, hasPassed } from '../departureTime/departureTime'
import type { PublicTransportStationBoardItem } from '../service/publicTransport'
import { useServiceContext } from '../serviceContext'
import { useTransportTimetableContext } from '../transportTimetableContext'
import { PublicTransportStationBoardRow } from './PublicTransportStationBoardRow'

/** The next departures of the station that a place is named after; nothing where they cannot be had. */
export const ExplorePublicTransportStationBoard = observer(function ExplorePublicTransportStationBoard({
  item,
}: {
  item: { title?: string | null }
}) {
  const { timeStore } = useGlobalContext()
  const { publicTransportService } = useServiceContext()
  const { timetableStore } = useTransportTimetableContext()
  const [departures, setDepartures] = useState<PublicTransportStationBoardItem[]>([])
  const load = async () => setDepartures(await publicTransportService.getStationBoardByName(item.title ?? ''))
  const { loading } = useLoader(load)
  useOnReturn({ ask: load })

  function showConnections(departure: PublicTransportStationBoardItem) {
    // These departures are the next ones, whichever time an earlier search was for.
    timetableStore.leaveNow()
    const { departure: time, delay } = departure
    const isLate = hasPassed(time) && !hasPassed(expectedTime({ time, delay }))
    openConnections(departure, isLate ? time : undefined)
  }

  if (loading) {
    const text = t('Public transport station board loading message', 'Loading connections...')
    return <ContentLoadingIndicator marginTop="std" text={text} />
  }
  return departures.map((departure, index) => (
    <PublicTransportStationBoardRow
      // biome-ignore lint/suspicious/noArrayIndexKey: a newer board takes the place of the whole list
      key={index}
      {...departure}
      nowTimestamp={timeStore.minuteIntervalDateTime}
      onPress={() => showConnections(departure)}
    />
  ))
})
