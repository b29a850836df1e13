import { BasicScrollViewScreen } from 'common/components/basicScreens/BasicScrollViewScreen'
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { ToggleListItem } from 'common/components/forms/ToggleListItem'
import { Block } from 'common/components/layout'
import { useLiveContext } from 'common/core/contexts/featureContexts'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { seasonOverwriteStore } from './SeasonOverwriteStore'

export function DeveloperToolsScreen() {
  return (
    <BasicScrollViewScreen title={t('Profile - Developer tools - Title', 'Developer tools')}>
      <Block justifyContent="center" padding="lrg">
        <DeveloperHiddenListingsButton />
      </Block>
    </BasicScrollViewScreen>
  )
}

const DeveloperHiddenListingsButton = observer(function DeveloperHiddenListingsButton() {
  const store = useLiveContext().liveFeedStore ?? seasonOverwriteStore
  return (
    <>
      <StandardButton
        text={
          store.overwriteCurrentSeason
            ? t('Developer tools - Disable season overwrite', 'Disable live season overwrite')
            : t('Developer tools - Enable season overwrite', 'Enable live season overwrite')
        }
        onPress={store.toggleToggleSeasonOverwriteFlag}
      />
      {store.overwriteCurrentSeason && (
        <ToggleListItem
          text={t('Developer tools - Is winter', 'is winter')}
          verticalMargin="small"
          selected={store.overwrittenSeasonIsWinter}
          onValueChange={store.setToggleSeasonOverwriteIsWinterFlag}
        />
      )}
    </>
  )
})
