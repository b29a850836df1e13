import type {
  MembershipClaimCodeOfflineMutation,
  MembershipUserMembershipFragment,
} from 'common/backend/operations.generated'
import { dayOf } from 'common/base/dateTime/appDate'
import { daysBetween } from 'common/base/dateTime/calendarDays'
import { commonDateFormat } from 'common/base/dateTime/dateFormats'
import { getNowMoment, momentTz } from 'common/base/dateTime/momentTz'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { t } from 'i18next'
import { HorizontalInfoItem, LONG_DAY_FORMAT, MomentOfResult } from '../results/infoItems'
import { ResultView } from '../results/ResultView'
import { getValidForList } from './validFor'

export const activatedText = (activationCode: string, isOffline: boolean) =>
  isOffline
    ? t(
        'Membership Admin - Activate Success Modal - Subtitle',
        'The activation code {{activationCode}} is now activated as an offline guest card.',
        { activationCode },
      )
    : t(
        'Membership Admin - Activate Success Modal - Online Subtitle',
        'The activation code {{activationCode}} is now activated.',
        { activationCode },
      )

interface MembershipActivateSuccessModalProps {
  isVisible?: boolean
  hideModal: () => void
  /** Staff go on to the next guest. */
  onPress: () => void
  activationCode: string
  codeClaimResponse?: MembershipClaimCodeOfflineMutation['adminMembershipClaimCodeOffline']
  isOffline: boolean
}

export function MembershipActivateSuccessModal({
  isVisible = true,
  hideModal,
  onPress,
  activationCode,
  codeClaimResponse,
  isOffline,
}: MembershipActivateSuccessModalProps) {
  if (codeClaimResponse?.__typename !== 'MembershipUserMembership') return null

  return (
    <FullScreenModal isVisible={isVisible}>
      <ResultView
        title={t('Membership Admin - Activate Success Modal - Title', 'Done!')}
        subTitle={activatedText(activationCode, isOffline)}
        onClose={hideModal}
        buttonText={t(
          'Membership Admin - Activate Success Modal - Activate another guest card',
          'Activate another guest card',
        )}
        onPress={isOffline ? onPress : undefined}
      >
        <GuestCardSuccessModalBody membership={codeClaimResponse} />
      </ResultView>
    </FullScreenModal>
  )
}

function GuestCardSuccessModalBody({
  membership: { startDate, endDate, inputData },
}: {
  membership: MembershipUserMembershipFragment
}) {
  const nights = endDate ? daysBetween(dayOf(startDate), dayOf(endDate)) : 0

  return (
    <>
      <MomentOfResult
        title={t('Membership Admin - Activate Success Modal - Activated Title', 'Activated')}
        at={getNowMoment().format()}
      />
      <HorizontalInfoItem
        title={`${t('Membership Admin - Activate Success Modal - Valid for', 'Valid for')}:`}
        info={getValidForList(inputData)}
      />
      <HorizontalInfoItem
        title={t('Membership Admin - Activate Success Modal - Valid From', 'Valid from')}
        info={momentTz(startDate).format(LONG_DAY_FORMAT)}
      />
      {!!endDate && (
        <HorizontalInfoItem
          title={`${t('Membership Admin - Activate Success Modal - Nights', 'Nights')}:`}
          info={t(
            'Membership Admin - Activate Success Modal - Number of Nights',
            '{{nights}} nights {{validTo}}',
            { nights, count: nights, validTo: momentTz(endDate).format(commonDateFormat) },
          )}
        />
      )}
    </>
  )
}
