/*
 * Collects the number of a keycard of one system and, where its configuration asks for them, a
 * postal code and the acceptance of terms. The configuration decides which inputs appear, whether
 * scanning is offered and how the number is checked and normalized. Typed and scanned numbers end
 * up in the same state, so both pass the same check before the confirm button is enabled.
 * Confirming builds a Keycard from that state and hands it to onSave.
 */
import { logError } from 'common/base/logger'
import { Block, Row } from 'common/components/layout'
import { FullScreenMarkdownModal } from 'common/components/modals/FullScreenMarkdownModal'
import { KeycardQrCodeScanner, SCANNER_BUTTON_WIDTH } from 'common/components/scanner/KeycardQrCodeScanner'
import { Touchable } from 'common/components/touchables'
import { useModalProps } from 'common/core/hooks/state'
import { links } from 'common/platform/links/links'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { getSize } from 'common/theme/scales'
import { styled } from 'common/theme/styled'
import { TextInput } from 'common/theme/Text'
import { Body } from 'common/theme/typography'
import { useThemeColors } from 'common/theme/useTheme'
import { t } from 'i18next'
import { useState } from 'react'
import type { Keycard } from '../Keycard'
import type { KeycardConfig, KeycardTerms } from '../systems/keycardConfig'
import { KeycardPickerRow, type KeycardPickerRowState } from './KeycardPickerRow'

interface KeycardPickerTypeRowProps extends KeycardPickerRowState {
  config: KeycardConfig
  onSave: (keycard: Keycard) => void
}

/**
 * A field that can be scanned into overrides the right padding, to leave room for the scan button.
 */
const Input = styled(TextInput)(
  { height: 40, paddingVertical: 0, paddingLeft: 12, paddingRight: 12 },
  applyTheme({ textStyle: 'std', color: 'primary', backgroundColor: 'white', borderRadius: 'std' }),
)

/** Asks for a card of one system. What is typed outlasts closing and opening the row. */
export function KeycardPickerTypeRow({ config, onSave, ...row }: KeycardPickerTypeRowProps) {
  const { type, collectZip, terms, parseQrCodeValue } = config
  const { placeholderTextColor } = useThemeColors()
  // Kept exactly as typed; normalizing waits until the save, so the text does not change under the
  // guest's fingers.
  const [number, setNumber] = useState('')
  const [zip, setZip] = useState('')
  const [termsAccepted, setTermsAccepted] = useState(false)

  // A requirement that the configuration leaves out counts as met. For SWISS_PASS, “123456789012”
  // with postal code “7574” is still incomplete until the terms are ticked, and a postal code of
  // blanks does not count.
  const isComplete =
    (config.isValidKeycardNumber?.(number) ?? true) &&
    (!collectZip || !!zip.trim()) &&
    (!terms || termsAccepted)
  // Does not check isComplete itself but relies on the disabled button. An AXESS number typed as
  // “7k4t2m9q3xa-5bc” leaves as “7K4T2M9Q-3XA-5BC”; without a normalizer it leaves as typed. The
  // zip key is added just for systems that collect it, as spreading a false or undefined value
  // adds nothing.
  const save = () =>
    onSave({
      type,
      displayNumber: config.normalizeKeycardNumber?.(number) ?? number,
      ...(collectZip && { zip }),
    })

  const zipLabel = t('Keycard Picker - Postal code placeholder text', 'Postal code')
  // The confirm button appears once: beside the number, or beside the checkbox when there are
  // terms, so that it follows the last thing to fill in.
  return (
    <KeycardPickerRow
      {...row}
      title={config.text}
      description={config.expandedText}
      KeycardImage={config.KeycardImage}
      KeycardInputImage={config.KeycardInputImage}
      disabled={!isComplete}
      onSave={save}
    >
      {saveButton => (
        <Block alignSelf="stretch" style={{ gap: 8 }}>
          <Row style={{ gap: 8 }}>
            <Block flex={1}>
              <Input
                aria-label={config.text}
                autoFocus
                autoCorrect={false}
                autoCapitalize="characters"
                placeholder={config.placeholderText ?? ''}
                placeholderTextColor={placeholderTextColor}
                value={number}
                onChangeText={setNumber}
                style={parseQrCodeValue && { paddingRight: SCANNER_BUTTON_WIDTH }}
              />
              {parseQrCodeValue && (
                <KeycardQrCodeScanner
                  parseValue={parseQrCodeValue}
                  onScan={setNumber}
                  overlayImage={config.scannerOverlayImage}
                />
              )}
            </Block>
            {!terms && saveButton}
          </Row>
          {collectZip && (
            <Input
              aria-label={zipLabel}
              autoCorrect={false}
              placeholder={zipLabel}
              placeholderTextColor={placeholderTextColor}
              value={zip}
              onChangeText={setZip}
            />
          )}
          {terms && (
            <Row alignItems="center">
              <KeycardTypeTerms
                terms={terms}
                termsAccepted={termsAccepted}
                setTermsAccepted={setTermsAccepted}
              />
              {saveButton}
            </Row>
          )}
        </Block>
      )}
    </KeycardPickerRow>
  )
}

/**
 * The tick is owned by the row above, which needs it to decide whether the card is complete.
 */
interface KeycardTypeTermsProps {
  terms: KeycardTerms
  termsAccepted: boolean
  setTermsAccepted: (isAccepted: boolean) => void
}

/**
 * With a hitSlop of 8 on each side, the 30-point box reacts to presses over 46 points.
 */
const Box = styled(Touchable)(
  { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  applyTheme({ borderWidth: 'semi', borderColor: 'gray4', borderRadius: 'std' }),
)

function KeycardTypeTerms({
  terms: { linkText, url, markdown },
  termsAccepted,
  setTermsAccepted,
}: KeycardTypeTermsProps) {
  const [showModal, modal] = useModalProps()
  // An address takes precedence over the markdown text, and with neither a press does nothing. A
  // link that fails to open is logged. Reading is a separate press from ticking, so opening the
  // terms does not accept them.
  const read = () => {
    if (url) links.open(url).catch(logError)
    else if (markdown) showModal()
  }
  return (
    <Row flex={1} alignItems="center">
      <Box
        accessibilityRole="checkbox"
        aria-label={linkText}
        aria-checked={termsAccepted}
        hitSlop={8}
        onPress={() => setTermsAccepted(!termsAccepted)}
      >
        {termsAccepted && <KavuIcon name="check" color="gray5" />}
      </Box>
      <Touchable accessibilityRole="link" style={{ flex: 1, marginHorizontal: 8 }} onPress={read}>
        <Body.small color="actionTextColor" style={{ lineHeight: getSize(15, 'text') }}>
          {linkText}
        </Body.small>
      </Touchable>
      {markdown && (
        <FullScreenMarkdownModal
          {...modal}
          title={t('Keycard input - terms modal headline', 'Terms of agreement')}
          markdown={markdown}
        />
      )}
    </Row>
  )
}
