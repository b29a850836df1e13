/*
 * Screen with the opening hours of one place, found in the content store by the id in the route.
 * It passes the stored hours and the reference time of timeStore to OpenHoursSectionList, which
 * does the rest.
 */
import { readableTitle } from 'common/base/texts'
import { BasicScrollViewScreen } from 'common/components/basicScreens/BasicScrollViewScreen'
import { useExploreContext, useGlobalContext } from 'common/core/contexts/featureContexts'
import { observer } from 'mobx-react-lite'
import { MissingRecord } from '../detail/MissingRecord'
import { OpenHoursSectionList } from './OpenHoursSectionList'

interface ExplorePOIOpeningHoursProps {
  route: { params?: { id?: string } }
}

export const ExplorePOIOpeningHours = observer(function ExplorePOIOpeningHours({
  route,
}: ExplorePOIOpeningHoursProps) {
  const { content } = useExploreContext().exploreContentStore
  const { timeStore } = useGlobalContext()
  const item = content.get(route.params?.id ?? '')
  // Covers a route whose id matches nothing in the store.
  if (!item) return <MissingRecord />
  // The key remounts the screen when another item is shown, so cards folded or unfolded for one
  // place do not carry over to the next. A place without opening times gets the title alone.
  return (
    <BasicScrollViewScreen
      key={item.id}
      title={readableTitle(item.title)}
      backgroundColor="appBackgroundColor"
    >
      {item.openTimes && (
        <OpenHoursSectionList openTimes={item.openTimes} timestamp={timeStore.referenceDateTimeAsMoment} />
      )}
    </BasicScrollViewScreen>
  )
})
