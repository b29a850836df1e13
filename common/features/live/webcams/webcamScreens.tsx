/*
 * Shows webcams on two screens, one for a single group split by location and one that lists every
 * group returned by its query. Both hand their query result to LiveQueryScreen, which gets a
 * title, an error text and a function that renders the loaded data. The group screen also keeps
 * the chosen location ids, which the modal changes and the list of categories is filtered by.
 */
import {
  useContentLiveGetWebcamGroupByIdQuery,
  useContentLiveWebcamGroupsQuery,
} from 'common/backend/operationHooks.generated'
import { Block, ContentDivider } from 'common/components/layout'
import { useEffectOnce } from 'common/core/hooks/effects'
import { useBoolean } from 'common/core/hooks/state'
import { trackWebcamsPageView } from 'common/features/analytics/liveTracking'
import { useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import { Fragment, useState } from 'react'
import { LiveQueryScreen } from '../landing/LiveQueryScreen'
import { LiveFeaturedWebcams } from './LiveFeaturedWebcams'
import { LiveWebcamsCategoryBlock } from './LiveWebcamsCategoryBlock'
import { RadioButtonModal, webcamLocationsTitle } from './RadioButtonModal'

/**
 * A function and not a constant, so that the text is looked up at render time, in the language
 * then set.
 */
const errorText = () =>
  t(
    'Live - Webcam group overview screen - error text',
    'Something went wrong retrieving the webcams, please try again later.',
  )

/** All webcams of one group, by location. */
export function LiveWebcamsScreen({ route }: { route: { params: { id: string } } }) {
  // A link to another group gives this route another id; the chosen locations are not among its own.
  return <WebcamGroup key={route.params.id} groupId={route.params.id} />
}

function WebcamGroup({ groupId }: { groupId: string }) {
  // Cached data can be shown at once while a request still goes out to bring it up to date.
  const queryResult = useContentLiveGetWebcamGroupByIdQuery({
    variables: { groupId },
    fetchPolicy: 'cache-and-network',
  })
  const { canFilterCategories } = useThemeComponents().liveWebcamScreen
  // An empty selection means no filter, so every location is shown.
  const [selectedIds, setSelectedIds] = useState<string[]>([])
  const [isSheetVisible, showSheet, hideSheet] = useBoolean(false)
  // Counts one page view for each mount. Since the key above remounts this component for another
  // group, that group is counted as well.
  useEffectOnce(() => {
    trackWebcamsPageView()
  })

  // There is no data before the first answer, and the group itself can be absent. The empty
  // defaults let the lines below run in both cases.
  const { title, categories = [], webcams = [] } = queryResult.data?.group ?? {}
  // Filtering the categories, not the selection, keeps their order from the query: with A, B and
  // C, choosing C and then A still shows A before C.
  const shown = categories.filter(({ id }) => selectedIds.length === 0 || selectedIds.includes(id))
  // The button opens the modal and carries the number of chosen locations. It is offered only
  // where the theme allows filtering and there is more than one category to choose from.
  const filterButton = {
    icon: 'filter',
    label: webcamLocationsTitle(),
    numberOfNotifications: selectedIds.length,
    onPress: showSheet,
  } as const

  return (
    <LiveQueryScreen
      title={title || t('Live -  Webcams screen - screen title ', 'Webcams')}
      errorText={errorText()}
      rightButton={canFilterCategories && categories.length > 1 ? filterButton : undefined}
      queryResult={queryResult}
      renderContent={({ group }) =>
        group && (
          <Block marginBottom="std">
            {shown.map((category, position) => (
              <Fragment key={category.id}>
                {position > 0 && <ContentDivider />}
                <LiveWebcamsCategoryBlock
                  category={category}
                  webcams={webcams.filter(({ categoryId }) => categoryId === category.id)}
                  marginTop={position === 0 ? 'small' : 'none'}
                />
              </Fragment>
            ))}
            <RadioButtonModal
              values={categories}
              selected={selectedIds}
              isModalVisible={isSheetVisible}
              onHideModal={hideSheet}
              onChangeSelectedIds={setSelectedIds}
            />
          </Block>
        )
      }
    />
  )
}

/**
 * Each group becomes its own block, with a divider before every one but the first. This screen has
 * no filter.
 */
export function LiveAllWebcamGroupsScreen() {
  const queryResult = useContentLiveWebcamGroupsQuery({ fetchPolicy: 'cache-and-network' })
  return (
    <LiveQueryScreen
      title={t('Live - all webcams groups screen - screen title', 'All webcams')}
      errorText={errorText()}
      queryResult={queryResult}
      renderContent={({ groups }) =>
        groups && (
          <Block marginTop="std">
            {groups.map((group, position) => (
              <Fragment key={group.id}>
                {position > 0 && <ContentDivider />}
                <LiveFeaturedWebcams group={group} />
              </Fragment>
            ))}
          </Block>
        )
      }
    />
  )
}
