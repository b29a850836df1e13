/*
 * Draws one step of a passwordless sign-in and guards its submission against repeats. The field's
 * text belongs to the caller and comes in through value and setValue; only the busy flag lives
 * here. The button and the return key share one submit function and differ in what happens to the
 * spinner after a success.
 */
import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { LinkButton } from 'common/components/buttons/LinkButton'
import { StandardTextField, type StandardTextFieldProps } from 'common/components/forms/StandardTextField'
import { Block, CenteredContainer } from 'common/components/layout'
import { isLongScreen } from 'common/theme/screenMetrics'
import { Body } from 'common/theme/typography'
import { useThemeTouchableSize } from 'common/theme/useTheme'
import { type ReactNode, useState } from 'react'
import { LoginModalHeading } from '../entry/headings'

interface PasswordlessLoginFormProps {
  title?: string
  /**
   * Called as a plain function and not mounted as a component, so a new arrow function on every
   * render does not remount the heading. It takes precedence over title.
   */
  RenderCustomTitle?: () => ReactNode
  fieldTitle: string
  fieldPlaceholder: string
  submitButtonText: string
  linkText: string
  value: string
  setValue: (value: string) => void
  submitDisabled: boolean
  linkDisabled?: boolean
  /** Checks its own input: the return key calls it whatever the field holds. */
  onSubmit: () => Promise<boolean>
  onPressLink: () => void
  /**
   * Spread before the form's own props, so it cannot replace the value or the handlers.
   */
  textInputProps?: StandardTextFieldProps
  children?: ReactNode
}

/** One step of a sign-in by code: one field, its button and a way round it. */
export function PasswordlessLoginForm(props: PasswordlessLoginFormProps) {
  const { title, RenderCustomTitle, onSubmit } = props
  const height = useThemeTouchableSize('std')
  const [isBusy, setBusy] = useState(false)

  // A call during a running submission is dropped. Afterwards a success by button gives true &&
  // true and leaves the spinner on, a success by return key gives true && false and stops it, and
  // a failure stops it either way.
  async function submit({ spinsOn }: { spinsOn: boolean }) {
    if (isBusy) return
    setBusy(true)
    setBusy((await onSubmit()) && spinsOn)
  }

  return (
    <>
      {RenderCustomTitle ? RenderCustomTitle() : <LoginModalHeading>{title}</LoginModalHeading>}
      <Block marginBottom={isLongScreen ? 'xLrg' : 'semi'}>
        <Body.semi textAlign="center">{props.fieldTitle}</Body.semi>
      </Block>
      <StandardTextField
        {...props.textInputProps}
        title={props.fieldPlaceholder}
        value={props.value}
        onChangeText={props.setValue}
        onSubmitEditing={() => submit({ spinsOn: false })}
      />
      <FullWidthButton
        backgroundColor="gray6"
        height={height}
        marginBottom="small"
        disabled={props.submitDisabled}
        loading={isBusy}
        onPress={() => submit({ spinsOn: true })}
      >
        {props.submitButtonText}
      </FullWidthButton>
      <CenteredContainer marginTop="std">
        <LinkButton
          text={props.linkText}
          color="actionTextColor"
          disabled={props.linkDisabled}
          onPress={props.onPressLink}
        />
      </CenteredContainer>
      {props.children}
    </>
  )
}
