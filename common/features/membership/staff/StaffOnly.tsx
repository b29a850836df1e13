import { EmptyScreen } from 'common/components/blocks/EmptyScreen'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'

/** For observers: the rights are those of the profile as it is now. */
export const useStaffRight = (right: 'redeem' | 'activateOffline') =>
  useProfileContext().profileStore.checkRights('memberships', right)

interface StaffOnlyProps {
  right: Parameters<typeof useStaffRight>[0]
  children: ReactNode
}

/** A link reaches a staff screen without the menu that hides it. */
export const StaffOnly = observer(function StaffOnly({ right, children }: StaffOnlyProps) {
  if (useStaffRight(right)) return children
  return (
    <EmptyScreen
      errorMessage={t('Membership - Admin Area - Missing right', 'Your account has no permission for this.')}
    />
  )
})
