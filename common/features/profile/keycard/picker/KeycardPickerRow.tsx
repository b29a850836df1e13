/*
 * Draws one row of the keycard picker, either closed as a pressable title with a picture or open
 * with a description and a confirm button. Whether it is open is the caller's decision: a press on
 * the closed row just reports onFocus. The row builds the confirm button itself and hands it to
 * children, so a caller can place it among its own inputs without knowing about the disabled and
 * saving states.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { Block, Row } from 'common/components/layout'
import { Touchable, TouchableRow } from 'common/components/touchables'
import { animateLinear } from 'common/theme/animateLinear'
import { applyTheme } from 'common/theme/applyTheme'
import { getSize } from 'common/theme/scales'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { ComponentType, ReactElement, ReactNode } from 'react'
import { View } from 'react-native'

/**
 * Callers run this right before the state change that opens or closes something.
 */
export const animateKeycardPicker = () => animateLinear(150)

export interface KeycardPickerRowState {
  expanded: boolean
  saving?: boolean
  /** A press on the closed row. */
  onFocus: () => void
}

interface KeycardPickerRowProps extends KeycardPickerRowState {
  title: string
  description: string
  KeycardImage: ComponentType
  /**
   * Left out for a choice that has no number to look for.
   */
  KeycardInputImage?: ComponentType
  disabled?: boolean
  onSave: () => void
  /** What the open row shows below its text, with the confirm button somewhere in it. */
  children?: (saveButton: ReactElement) => ReactNode
}

/**
 * Shared by both forms, so a row keeps its colour, corners and spacing when it opens.
 */
const ground = applyTheme({ backgroundColor: 'gray1', borderRadius: 'semi', marginBottom: 'tiny' })
const Closed = styled(TouchableRow)(
  { minHeight: 64, alignItems: 'center' },
  ground,
  applyTheme({ paddingHorizontal: 'small' }),
)
const Open = styled(View)(ground, applyTheme({ padding: 'small' }))

export function KeycardPickerRow(props: KeycardPickerRowProps) {
  const { title, description, KeycardImage, KeycardInputImage, children } = props
  // A closed row does not render children, so inputs in them are unmounted. Whatever must survive
  // closing belongs in the caller's state.
  if (!props.expanded) {
    return (
      <Closed aria-expanded={false} onPress={props.onFocus}>
        <Body.std fontWeight="semi" color="gray6" style={{ flex: 1 }}>
          {title}
        </Body.std>
        <KeycardImage />
      </Closed>
    )
  }

  const saveButton = (
    <KeycardPickerSaveButton disabled={props.disabled} saving={props.saving} onPress={props.onSave} />
  )
  return (
    <Open>
      <Row marginBottom="small">
        <Block flex={1} marginRight="xSmall">
          <Body.semi fontWeight="small" color="gray6">
            {title}
          </Body.semi>
          <Body.std fontWeight="small" style={{ marginTop: 4, lineHeight: getSize(20, 'text') }}>
            {description}
          </Body.std>
        </Block>
        {KeycardInputImage && <KeycardInputImage />}
      </Row>
      <Block alignItems="flex-end">{children ? children(saveButton) : saveButton}</Block>
    </Open>
  )
}

/**
 * The minimum width keeps the button from shrinking when the spinner takes the place of the text.
 */
const SaveButton = styled(Touchable)(
  { minWidth: 100, height: 40, alignItems: 'center', justifyContent: 'center' },
  applyTheme({ backgroundColor: 'accentColorDark', borderRadius: 'xLrg', paddingHorizontal: 'xSmall' }),
)

function KeycardPickerSaveButton({
  disabled,
  saving,
  onPress,
}: {
  disabled?: boolean
  saving?: boolean
  onPress: () => void
}) {
  const label = t('Keycard Picker - Save button text', 'Confirm')
  // While saving there is no press handler, so a second press cannot start another save. The label
  // is set on the button itself because the spinner replaces the visible text. The arrow function
  // keeps the press event from reaching onSave.
  return (
    <SaveButton aria-label={label} disabled={disabled} onPress={saving ? undefined : () => onPress()}>
      {saving ? (
        <Spinner color="white" />
      ) : (
        <Body.std color="white" fontWeight="semi">
          {label}
        </Body.std>
      )}
    </SaveButton>
  )
}
