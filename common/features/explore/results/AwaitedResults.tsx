import { Spinner } from 'common/components/blocks/Spinner'
import { Block } from 'common/components/layout'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'

/** Stands where results will be as soon as the app has heard of them; it goes on asking by itself. */
export const AwaitedResults = observer(function AwaitedResults() {
  const { contentStore } = useExploreContext().exploreStore
  return (
    <>
      <Spinner />
      {contentStore.syncState === 'failed' && (
        <Block marginTop="xSmall">
          <Body.std role="alert" textAlign="center">
            {t(
              'Explore - Results - Not loaded yet',
              'The latest entries could not be loaded yet. They will appear here by themselves.',
            )}
          </Body.std>
        </Block>
      )}
    </>
  )
})
