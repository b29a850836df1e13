/*
 * Draws the parts of the activation screen in which a guest or the staff fill in a form, with or
 * without a membership code. The caller owns the code and the FormStore; these components show
 * them and report changes. A code can be typed or scanned, and both ways end in the same setCode.
 * A scanned text is parsed first, and the scanner closes only once a code came out of it.
 */
import type { MembershipDefinitionFragment } from 'common/backend/operations.generated'
import { AlertMessageBox } from 'common/components/blocks/AlertMessageBox'
import { IconButton } from 'common/components/buttons/IconButton'
import { StandardTextField } from 'common/components/forms/StandardTextField'
import { WebImage } from 'common/components/images/WebImage'
import { Block, CenteredContainer, ContentContainer, Row } from 'common/components/layout'
import { useEffectOnce } from 'common/core/hooks/effects'
import { useBoolean } from 'common/core/hooks/state'
import {
  trackAdminMembershipActivationScreenViewed,
  trackAdminMembershipQrScannerScreenViewed,
} from 'common/features/analytics/membershipTracking'
import type { FormStore } from 'common/features/forms/FormStore'
import { InputParameterFieldGroup } from 'common/features/forms/InputParameterFieldGroup'
import { Text } from 'common/theme/Text'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { MembershipQrCodeScannerModal, scannerTitle } from './MembershipQrCodeScannerModal'
import { parseMembershipQRCode } from './parseMembershipQRCode'

/**
 * The observer makes the fields render again when the store's observable values change. The
 * parameters are wrapped in a group without a title because InputParameterFieldGroup takes a group
 * and not a bare list.
 */
const FormFields = observer(function FormFields({ formStore }: { formStore: FormStore }) {
  const parameters = formStore.parameters ?? []
  return (
    <InputParameterFieldGroup
      group={{ __typename: 'InputParameterGroup', id: '', title: null, parameters }}
      formStore={formStore}
    />
  )
})

/**
 * An application needs no code, so it shows the form's fields without numbered steps or a scanner.
 */
export function MembershipActivateApplication({ formStore }: { formStore: FormStore }) {
  return (
    <>
      <ContentContainer marginTop="std" marginBottom="small">
        <Title.std>{t('Membership - Activate - Application headline', 'Your application')}</Title.std>
      </ContentContainer>
      <FormFields formStore={formStore} />
    </>
  )
}

interface MembershipActivateCodeProps {
  /**
   * The texts come from the backend and may be missing as a whole or one by one, which is why they
   * are read with optional chaining below.
   */
  codeInputContent: MembershipDefinitionFragment['codeInputContent']
  code: string
  /**
   * Called on each change of the text field and once for an accepted scan, so it has to accept
   * unfinished codes too.
   */
  setCode: (code: string) => void
  formStore: FormStore
  /**
   * True for staff who activate a card on behalf of a guest.
   */
  isOffline: boolean
}

export function MembershipActivateCode({
  codeInputContent: content,
  code,
  setCode,
  formStore,
  isOffline,
}: MembershipActivateCodeProps) {
  // Whether the scanner is open is known only here; the caller sees nothing but the code that
  // results.
  const [isScanning, showScanner, hideScanner] = useBoolean(false)

  useEffectOnce(() => {
    trackAdminMembershipActivationScreenViewed()
  })

  const scan = () => {
    showScanner()
    if (isOffline) trackAdminMembershipQrScannerScreenViewed()
  }

  // The returned value tells the scanner whether it is done: false lets it go on looking, true
  // ends the reading.
  const takeScanned = (scanned: string) => {
    // From a link, what follows the first equals sign is taken, so one that ends in "code=AB=1"
    // gives "AB=1". A link without an equals sign gives an empty text, which counts as no code.
    const scannedCode = parseMembershipQRCode(scanned)
    // Some other link on the same paper: the right one may come into view yet.
    if (!scannedCode) return false
    // Replaces whatever was typed before. The code then stands in the text field, where it can
    // still be corrected before it is sent.
    setCode(scannedCode)
    hideScanner()
    return true
  }

  // Offline, the first step loses its description, as that text is left out for staff. The star
  // beside the label is red while the code is empty and turns black with the first character.
  // Automatic capitals and corrections are off because they would alter a code while it is typed.
  return (
    <>
      <Step
        number={1}
        title={content?.enterCodeTitle}
        description={isOffline ? null : content?.enterCodeDescription}
      />
      <ContentContainer>
        {!!content?.qrCodeScanInfographicImage && (
          <CenteredContainer marginBottom="small">
            <WebImage
              source={{ uri: content.qrCodeScanInfographicImage }}
              width={150}
              height={159}
              backgroundColor="transparent"
            />
          </CenteredContainer>
        )}
        <StandardTextField
          title={
            <Body.small>
              {content?.codeInputFieldLabel}
              <Body.small color={code ? 'black' : 'red1'}>
                <Text> *</Text>
              </Body.small>
            </Body.small>
          }
          aria-label={content?.codeInputFieldLabel ?? undefined}
          placeholder={content?.codeInputFieldPlaceholder || undefined}
          value={code}
          onChangeText={setCode}
          autoCapitalize="none"
          autoCorrect={false}
        >
          <IconButton icon="camera" label={scannerTitle()} onPress={scan} />
        </StandardTextField>
        <AlertMessageBox text={content?.enterCodeHelpText} color="black" />
      </ContentContainer>
      <Step number={2} title={content?.inputFieldsTitle} description={content?.inputFieldsDescription} />
      <FormFields formStore={formStore} />
      <MembershipQrCodeScannerModal isVisible={isScanning} onQrCodeRead={takeScanned} onClose={hideScanner} />
    </>
  )
}

/**
 * The heading of a numbered step. Without a title the number still stands, so the steps keep their
 * count; without a description that line is left out.
 */
function Step({
  number,
  title,
  description,
}: {
  number: number
  title?: string | null
  description?: string | null
}) {
  return (
    <Row marginHorizontal="small" marginTop="std" marginBottom="small">
      <Title.small>
        <Text>{number}.</Text>
      </Title.small>
      <Block flex={1} marginLeft="tiny" style={{ gap: 4 }}>
        <Title.small>{title}</Title.small>
        {!!description && <Body.std>{description}</Body.std>}
      </Block>
    </Row>
  )
}
