/*
 * Hands the phone number to `callPOI` on a press. The button has the highlight colours unless
 * `notHighlighted` is set: spreading `false` adds no props, which leaves the defaults of
 * `ActionButton`.
 */
import { callPOI } from 'common/core/navigation/outsideLinks'
import { t } from 'i18next'
import { ActionButton, highlighted } from './ActionButton'

interface CallActionButtonProps {
  phoneNumber: string
  notHighlighted?: boolean
}

export const CallActionButton = ({ phoneNumber, notHighlighted }: CallActionButtonProps) => (
  <ActionButton
    {...(!notHighlighted && highlighted)}
    icon="phone"
    text={t('Explore - Detail screen - Action button - Call button text', 'Call')}
    onPress={() => callPOI(phoneNumber)}
  />
)
