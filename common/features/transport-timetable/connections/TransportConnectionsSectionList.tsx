import { momentTz } from 'common/base/dateTime/momentTz'
import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { Block, Hairline } from 'common/components/layout'
import { navigateToTransportTimetableScreen } from 'common/core/navigation/NavigationService'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { memo } from 'react'
import { SectionList, View } from 'react-native'
import type { PublicTransportConnection } from '../service/publicTransport'
import { publicTransportConnectionsToSections } from './connectionFacts'
import { EmptyBlock, ErrorBlock, LoadingBlock, StatusBlock } from './statusBlocks'
import { TransportConnectionRow } from './TransportConnectionRow'

interface ListProps {
  connections: PublicTransportConnection[]
  error: boolean
  loading: boolean
  pageNumber: number
  maxNumberPages: number
  isRefreshing: boolean
  refreshConnections: () => void
  loadConnections: () => void
  searchedDatetime: string
  /** Told of the first connection in sight. */
  onPlaceChange: (place: PublicTransportConnection) => void
}

const wholeRows = { itemVisiblePercentThreshold: 100 }

const DayBand = styled(View)(
  applyTheme({
    backgroundColor: 'white',
    paddingVertical: 'xSmall',
    borderBottomWidth: 'std',
    borderBottomColor: 'gray2',
  }),
)

export function TransportConnectionsSectionList(props: ListProps) {
  const { connections, error, loading, pageNumber, maxNumberPages, refreshConnections } = props
  if (connections.length === 0) {
    if (error) return <ErrorBlock onPress={refreshConnections} />
    return loading ? <LoadingBlock /> : <EmptyBlock />
  }

  return (
    <SectionList
      // A new search begins at its top.
      key={props.searchedDatetime}
      sections={publicTransportConnectionsToSections(connections)}
      keyExtractor={connection => connection.id}
      renderSectionHeader={({ section }) => <DayHeader day={section.key} />}
      renderItem={({ item }) => <Item connection={item} />}
      ItemSeparatorComponent={Hairline}
      ListFooterComponent={<Footer {...props} />}
      stickySectionHeadersEnabled
      onEndReachedThreshold={0.1}
      onEndReached={() => {
        if (pageNumber < maxNumberPages && !loading && !error) props.loadConnections()
      }}
      refreshing={loading && props.isRefreshing}
      onRefresh={refreshConnections}
      viewabilityConfig={wholeRows}
      onViewableItemsChanged={({ viewableItems }) => {
        // Those without an index are the days. Under another screen nothing is in sight.
        const first = viewableItems.find(({ index }) => index !== null)
        if (first) props.onPlaceChange(first.item)
      }}
    />
  )
}

const Item = memo(function Item({ connection }: { connection: PublicTransportConnection }) {
  const openDetail = () =>
    navigateToTransportTimetableScreen('TransportTimetableConnectionDetail', { connection })
  return <TransportConnectionRow connection={connection} onPress={openDetail} />
})

function DayHeader({ day }: { day: string }) {
  return (
    <DayBand>
      <Body.std role="heading" color="titleTextColor" fontWeight="lrg" textAlign="center">
        {momentTz(day).format(t('Transport Timetable - Day header format', 'dddd, MMMM Do'))}
      </Body.std>
    </DayBand>
  )
}

function Footer({ error, loading, pageNumber, maxNumberPages, loadConnections }: ListProps) {
  if (loading) {
    const message = t('Transport Timetable - Loading more connections message', 'Loading more connections...')
    return <StatusBlock isFooter loading message={message} />
  }
  if (error) {
    const text = t('Transport Timetable - More connections error message', 'Unable to load more connections.')
    return (
      <Block marginBottom="std">
        <RetryNotice text={text} onRetry={loadConnections} />
      </Block>
    )
  }
  return (
    pageNumber >= maxNumberPages && (
      <StatusBlock
        isFooter
        headline={t('Transport Timetable - End of list headline', 'The list ends here')}
        message={t('Transport Timetable - End of list body', 'To see more, select a later departure time.')}
      />
    )
  )
}
