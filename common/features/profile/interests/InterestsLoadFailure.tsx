import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'

/** Without it the groups that the device has kept would read as "you have picked nothing". */
export const InterestsLoadFailure = observer(function InterestsLoadFailure() {
  const { loadFailed, loadInterests } = useProfileContext().interestsStore
  if (!loadFailed) return null
  return (
    <RetryNotice
      text={t('Profile - Interests - Load error', 'Your interests could not be loaded.')}
      onRetry={loadInterests}
    />
  )
})
