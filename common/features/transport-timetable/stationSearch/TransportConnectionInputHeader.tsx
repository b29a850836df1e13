/*
 * Shows the two station inputs of a search with one round button, which swaps the ends or, while
 * an input has the focus, cancels the edit. The station names belong to the parent; typed text
 * covers them in local state until a name changes, the edit is cancelled or the parent calls
 * resetStationNames. Focus, text, submit and swap are reported through the handlers, and a chosen
 * station comes back as a new name.
 */
import { IconButton } from 'common/components/buttons/IconButton'
import { Block, CenteredContainer, Hairline, Row } from 'common/components/layout'
import { useTimeout } from 'common/core/hooks/effects'
import { keepsInputFocused } from 'common/platform/keepsInputFocused'
import { keyboardDelay } from 'common/platform/keyboardDelay'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { TextInput, type TextInputHandle } from 'common/theme/Text'
import { Body } from 'common/theme/typography'
import { useTheme } from 'common/theme/useTheme'
import { t } from 'i18next'
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import type { StationInput } from '../timetableStore'

const FOCUS_DELAY = keyboardDelay(500)

export interface InputHeaderHandle {
  /** Drops what the guest has typed. */
  resetStationNames(): void
}

interface InputHeaderProps {
  ref?: Ref<InputHeaderHandle>
  fromStationName?: string
  toStationName?: string
  onFocus: (input: StationInput) => void
  onTextChange: (text: string, input: StationInput) => void
  /** The return key, after something was typed. */
  onSubmit: (text: string) => void
  onSwitch: () => void
  onCancel: () => void
}

/**
 * Functions and not plain texts, so that the translation is looked up at each render and not once
 * when the module loads.
 */
const wording = {
  FROM: {
    label: () => t('Connection input - From label', 'From'),
    placeholder: () => t('Connection input - Departure station label', 'Departure station'),
  },
  TO: {
    label: () => t('Connection input - To label', 'To'),
    placeholder: () => t('Connection input - End station label', 'End station'),
  },
}

const Input = styled(TextInput)(
  { flex: 1, minWidth: 0, height: 40, padding: 0, outlineWidth: 0, outlineStyle: 'solid' },
  ({ theme }) => ({ fontSize: theme.textStyles.semi.fontSize, fontFamily: theme.textStyles.semi.fontFamily }),
  applyTheme({ color: 'black' }),
)
const roundButton = applyTheme({
  backgroundColor: 'white',
  borderRadius: 'xLrg',
  borderWidth: 'semi',
  borderColor: 'gray2',
})

export function TransportConnectionInputHeader({
  ref,
  fromStationName = '',
  toStationName = '',
  ...handlers
}: InputHeaderProps) {
  const theme = useTheme()
  const names = { FROM: fromStationName, TO: toStationName }
  /** Stands in an input in place of its station's name. */
  const [typed, setTyped] = useState<Partial<Record<StationInput, string>>>({})
  const [focused, setFocused] = useState<StationInput>()
  const inputs = { FROM: useRef<TextInputHandle>(null), TO: useRef<TextInputHandle>(null) }
  // Typed text wins even when it is empty. A guest can therefore clear an input without the
  // station's name springing back.
  const texts = { ...names, ...typed }
  // The focus timeout may hold a callback from an earlier render; through the ref it sees the
  // texts as they are when it fires.
  const latestTexts = useRef(texts)
  latestTexts.current = texts

  useImperativeHandle(ref, () => ({ resetStationNames: () => setTyped({}) }), [])

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new station ends the edit
  useEffect(() => {
    // Picking the station that already stood there changes no name and does not lead here;
    // resetStationNames can drop the text in that case.
    setTyped({})
    setFocused(undefined)
  }, [fromStationName, toStationName])

  useTimeout(() => {
    // With both ends open the departure comes first; with both filled, nothing takes the focus.
    const openEnd = (['FROM', 'TO'] as const).find(input => !latestTexts.current[input])
    if (openEnd) inputs[openEnd].current?.focus()
  }, FOCUS_DELAY)

  function focus(input: StationInput) {
    // Returning to the input under edit keeps its text, while moving to the other drops it. After
    // typing in FROM, a focus on TO brings the old FROM name back.
    setTyped(old => (input in old ? old : {}))
    setFocused(input)
    handlers.onFocus(input)
  }

  function cancel() {
    setTyped({})
    setFocused(undefined)
    // The variable still has this render's value, so the right input is blurred although the state
    // was cleared just above.
    if (focused) inputs[focused].current?.blur()
    handlers.onCancel()
  }

  // Called as a function and not used as a component: a component defined in here would be a new
  // type at each render, and its input would be mounted anew and lose the focus. Its onBlur clears
  // the focus only if that input still holds it, so moving between the inputs works whichever
  // event comes first. The return key on an input without typed text cancels.
  const field = (input: StationInput) => (
    <Row alignItems="center">
      <Body.std color="gray4" maxFontSizeMultiplier={1.2} style={{ minWidth: 50 }}>
        {wording[input].label()}
      </Body.std>
      <Input
        ref={inputs[input]}
        aria-label={wording[input].label()}
        value={texts[input]}
        placeholder={wording[input].placeholder()}
        placeholderTextColor={theme.colors.placeholderTextColor}
        autoCorrect={false}
        selectTextOnFocus
        underlineColorAndroid="transparent"
        onFocus={() => focus(input)}
        onBlur={() => setFocused(current => (current === input ? undefined : current))}
        onSubmitEditing={() => (typed[input] ? handlers.onSubmit(typed[input]) : cancel())}
        onChangeText={text => {
          // Replaces the whole record, so at most one input has typed text at a time.
          setTyped({ [input]: text })
          handlers.onTextChange(text, input)
        }}
      />
    </Row>
  )

  // The button follows the focus. If a press blurred the input first, cancel would turn into swap
  // before it took effect, hence keepsInputFocused around it.
  return (
    <Row paddingLeft="small" marginBottom="micro">
      <Block flex={1}>
        {field('FROM')}
        <Hairline />
        {field('TO')}
      </Block>
      <CenteredContainer width={80} {...keepsInputFocused}>
        <IconButton
          icon={focused ? 'cancel' : 'trip-reverse'}
          label={
            focused
              ? t('Connection input - Cancel button label', 'Cancel')
              : t('Connection input - Swap button label', 'Swap stations')
          }
          iconSize="small"
          color="gray5"
          style={[
            roundButton({ theme }),
            { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
          ]}
          onPress={focused ? cancel : handlers.onSwitch}
        />
      </CenteredContainer>
    </Row>
  )
}
