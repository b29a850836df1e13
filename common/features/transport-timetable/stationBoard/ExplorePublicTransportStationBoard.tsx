import { useOnReturn } from 'common/backend/useOnReturn'
import { ContentLoadingIndicator } from 'common/components/blocks/ContentLoadingIndicator'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { useLoader } from 'common/core/hooks/async'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { openConnections } from '../connections/openConnections'
import type { PublicTransportStationBoardItem } from '../service/publicTransport'
import { useServiceContext } from '../serviceContext'
import { PublicTransportStationBoardRow } from './PublicTransportStationBoardRow'

/** The next departures of the station that a place is named after; nothing where they cannot be had. */
export const ExplorePublicTransportStationBoard = observer(function ExplorePublicTransportStationBoard({
  item,
}: {
  item: { title?: string | null }
}) {
  const { timeStore } = useGlobalContext()
  const { publicTransportService } = useServiceContext()
  const [departures, setDepartures] = useState<PublicTransportStationBoardItem[]>([])
  const load = async () => setDepartures(await publicTransportService.getStationBoardByName(item.title ?? ''))
  const { loading } = useLoader(load)
  useOnReturn({ ask: load })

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
      // These departures are the next ones, whichever time an earlier search was for.
      onPress={() => openConnections(departure, true)}
    />
  ))
})
