/*
 * Draws the staff menu for memberships and lays the QR scanner over it. Two rights decide on the
 * rows for redeeming and for offline activation, while the row for one's own permissions is there
 * for everybody. The scanner opens by a tap or by a route parameter, and both ways run through the
 * same callback. What it reads goes to the handler from readQRCode, which opens the redemption or
 * complains, and closes the scanner through hideScanner unless it waits for another code.
 */
import { ListWrapper } from 'common/components/forms/ListWrapper'
import { InputFieldScrollViewScreen } from 'common/components/InputFieldScrollScreen/InputFieldScrollViewScreen'
import { useEffectOnce } from 'common/core/hooks/effects'
import { useBoolean } from 'common/core/hooks/state'
import { navigate } from 'common/core/navigation/NavigationService'
import {
  trackAdminAreaScreenViewed,
  trackAdminOfferQrScannerScreenViewed,
} from 'common/features/analytics/membershipTracking'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect } from 'react'
import { MembershipQrCodeScannerModal } from '../activation/MembershipQrCodeScannerModal'
import { IconListItem } from './listItems'
import { readQRCode } from './readQRCode'
import { StaffOnly, useStaffRight } from './StaffOnly'

/** The card that staff activate for guests without the app. */
const GUEST_CARD_ID = 'gaeste-der-lorvent'

interface MembershipAdminScreenProps {
  route: { params?: { triggerQRScanner?: boolean } }
  navigation: { setParams: (params: { triggerQRScanner: boolean }) => void }
}

/**
 * A function, so that the title is translated at each render and not once when the module loads.
 */
const adminAreaTitle = () => t('Membership - Admin Area - Title', 'Admin Area')

export const MembershipAdminScreen = observer(function MembershipAdminScreen({
  route,
  navigation,
}: MembershipAdminScreenProps) {
  const mayRedeem = useStaffRight('redeem')
  const mayActivate = useStaffRight('activateOffline')
  const [isScanning, showScanner, hideScanner] = useBoolean(false)
  const triggerQRScanner = route.params?.triggerQRScanner

  // Opening the scanner counts as a screen view of its own, whichever way it was opened. The
  // effect below depends on this callback, so useCallback keeps it the same for as long as
  // showScanner is.
  const scan = useCallback(() => {
    showScanner()
    trackAdminOfferQrScannerScreenViewed()
  }, [showScanner])

  useEffectOnce(() => {
    trackAdminAreaScreenViewed()
  })

  // The flag is taken back before anything else, so that a later navigation with true is a change
  // again and opens the scanner once more. With true the effect resets it and scans, and the run
  // that follows with false returns at once. Without the right to redeem the flag is used up all
  // the same, so a right that arrives later opens nothing.
  useEffect(() => {
    if (!triggerQRScanner) return
    navigation.setParams({ triggerQRScanner: false })
    if (mayRedeem) scan()
  }, [triggerQRScanner, navigation, mayRedeem, scan])

  return (
    <InputFieldScrollViewScreen title={adminAreaTitle()}>
      <ListWrapper>
        {mayRedeem && (
          <IconListItem
            icon="caret-right"
            text={t('Membership - Admin Area - Redeem an offer', 'Redeem an offer')}
            onPress={scan}
          />
        )}
        <IconListItem
          icon="caret-right"
          text={t('Membership - Admin Area - My permissions', 'My permissions')}
          onPress={() => navigate('MembershipAdminMyPermissionList')}
        />
        {mayActivate && (
          <IconListItem
            icon="caret-right"
            text={t('Membership - Admin Area - Offline activation', 'Offline activation')}
            onPress={() =>
              navigate('MembershipAdminOfflineActivation', { id: GUEST_CARD_ID, isOffline: true })
            }
          />
        )}
      </ListWrapper>
      <MembershipQrCodeScannerModal
        isVisible={isScanning}
        onQrCodeRead={readQRCode(hideScanner)}
        onClose={hideScanner}
      />
    </InputFieldScrollViewScreen>
  )
})

/** Holds the place of a list that does not exist yet; no menu leads here. */
export const MembershipAdminRedeemedOfferListScreen = () => (
  <StaffOnly right="redeem">
    <InputFieldScrollViewScreen title={adminAreaTitle()}>
      <IconListItem text="test" />
    </InputFieldScrollViewScreen>
  </StaffOnly>
)
