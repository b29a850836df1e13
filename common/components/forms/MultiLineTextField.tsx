/*
 * A titled text box of fixed height for longer entries. The title also serves as its spoken label,
 * and all other input props go through to the field, where they win over the ones set here.
 */
import { Block } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { TextInput } from 'common/theme/Text'
import { Body } from 'common/theme/typography'
import { useThemeColors } from 'common/theme/useTheme'
import type { ComponentProps } from 'react'

interface MultiLineTextFieldProps extends ComponentProps<typeof TextInput> {
  title: string
}

/**
 * Android would centre the text vertically without `textAlignVertical`. The colour depends on
 * `editable`, so leaving it undefined would grey out a field that can be edited; hence the default
 * of true below.
 */
const Entry = styled(TextInput)(
  { height: 150, textAlignVertical: 'top', outlineStyle: 'solid', outlineWidth: 0 },
  applyTheme({
    textStyle: 'semi',
    marginTop: 'tiny',
    padding: 'tiny',
    borderWidth: 'std',
    borderColor: 'gray2',
    borderRadius: 'small',
  }),
  ({ editable }) => applyTheme({ color: editable ? 'primary' : 'placeholderTextColor' }),
)

export function MultiLineTextField({ title, editable = true, ...entry }: MultiLineTextFieldProps) {
  const { placeholderTextColor } = useThemeColors()
  return (
    <Block marginBottom="std">
      <Body.small>{title}</Body.small>
      <Entry
        multiline
        aria-label={title}
        placeholderTextColor={placeholderTextColor}
        editable={editable}
        {...entry}
      />
    </Block>
  )
}
