/*
 * Draws a guest's form data as a few lines of text instead of inputs. The collapsed and the
 * read-only form share nameOf for the name and KeycardLine for the number, and show the latter
 * just for keycard products. Nothing is kept here: values and failures come in with guestFormData,
 * and a press on the edit button goes to onEditPress.
 */
import { IconButton } from 'common/components/buttons/IconButton'
import { Block, Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { GuestFormData } from './guestFormData'
import { nameWithTitle } from './guestOptions'

interface SummaryProps {
  guestFormData: GuestFormData
  isKeycardProduct: boolean
}

/**
 * Takes the bare values out of their form entries, since nameWithTitle expects plain texts.
 */
const nameOf = ({ title, firstName, lastName }: GuestFormData) =>
  nameWithTitle({ title: title.value, firstName: firstName.value, lastName: lastName.value })

/**
 * Turns red as soon as the keycard entry holds one failure; failures of other fields leave it
 * grey. An empty number counts as none, so the line then reads 'Keycard: New keycard'.
 */
function KeycardLine({ keycard }: GuestFormData) {
  const label = t('Product Variant Card - Keycard label - keycard', 'Keycard')
  const number = keycard.value || t('Product Variant Card - Keycard placeholder - new keycard', 'New keycard')
  return (
    <Body.small color={keycard.validationFailures.length > 0 ? 'red1' : 'gray4'}>
      {[label, number].join(': ')}
    </Body.small>
  )
}

/**
 * The !! before the date matters: an empty string would otherwise reach React Native as bare text
 * outside a text component, while false draws nothing.
 */
export function CollapsedGuestForm({ guestFormData, isKeycardProduct }: SummaryProps) {
  const { dateOfBirth } = guestFormData
  return (
    <Block marginBottom="small">
      <Body.small color="black">{nameOf(guestFormData)}</Body.small>
      {!!dateOfBirth.value && <Body.small color="gray4">{dateOfBirth.value}</Body.small>}
      {isKeycardProduct && <KeycardLine {...guestFormData} />}
    </Block>
  )
}

export const CollapsedGuestFormWithMissingDetails = ({ text }: { text: string }) => (
  <Row alignItems="center" justifyContent="center" marginBottom="small" style={{ gap: 8 }}>
    <KavuIcon name="info" iconSize="small" color="red1" />
    <Body.std color="red1">{text}</Body.std>
  </Row>
)

const Panel = styled(Row)(
  { alignItems: 'flex-start' },
  applyTheme({ backgroundColor: 'gray1', borderRadius: 'semi', padding: 'small', marginBottom: 'small' }),
)

/**
 * Unlike the collapsed form, it keeps the line for the date of birth even when there is no date.
 */
export function ReadonlyGuestForm({
  guestFormData,
  isKeycardProduct,
  onEditPress,
}: SummaryProps & { onEditPress: () => void }) {
  return (
    <Panel>
      <Block flex={1} style={{ gap: 4 }}>
        <Body.std color="gray4" fontWeight="lrg">
          {nameOf(guestFormData)}
        </Body.std>
        <Body.small color="gray4">{guestFormData.dateOfBirth.value}</Body.small>
        {isKeycardProduct && <KeycardLine {...guestFormData} />}
      </Block>
      <IconButton
        icon="edit"
        label={t('Product Variant Card - Guest - Edit button label', 'Edit guest')}
        iconSize="small"
        color="gray4"
        onPress={onEditPress}
      />
    </Panel>
  )
}
