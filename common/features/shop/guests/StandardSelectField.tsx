import { Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { useModalProps } from 'common/core/hooks/state'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { type ReactNode, useState } from 'react'
import { ChoiceSheet } from '../cards/ChoiceSheet'
import { type RadioEntry, RadioGroup } from '../cards/RadioGroup'
import { RequiredMark } from '../cards/RequiredMark'

interface StandardSelectFieldProps {
  attributeId: string
  title: string
  modalTitle: string
  placeholder: string
  options: readonly RadioEntry[]
  value?: string
  subtitle?: ReactNode
  required?: boolean
  disabled?: boolean
  onSave: (attributeId: string, optionId: string) => void
}

export const FieldTitle = ({ title, required }: { title: string; required?: boolean }) => (
  <Body.small>
    {title}
    {required && <RequiredMark />}
  </Body.small>
)

const Field = styled(Touchable)(
  applyTheme({ marginBottom: 'std', borderBottomWidth: 'std', borderBottomColor: 'gray2' }),
)

/** Looks like a text field and opens a sheet of options. */
export function StandardSelectField(props: StandardSelectFieldProps) {
  const { attributeId, options, value } = props
  const [show, modal] = useModalProps()
  const [selection, setSelection] = useState(value)
  const chosen = options.find(({ id }) => id === value)
  const selected = options.find(({ id }) => id === selection)
  const open = () => {
    setSelection(value)
    show()
  }
  return (
    <>
      <Field disabled={props.disabled} onPress={open}>
        <FieldTitle title={props.title} required={props.required} />
        {props.subtitle}
        <Row alignItems="center" paddingTop="tiny" paddingBottom="small">
          <Body.semi
            color={chosen ? 'primary' : 'placeholderTextColor'}
            numberOfLines={1}
            style={{ flex: 1 }}
          >
            {chosen?.title ?? props.placeholder}
          </Body.semi>
          <KavuIcon name="caret-up-down" iconSize="xSmall" color="gray4" />
        </Row>
      </Field>
      <ChoiceSheet
        {...modal}
        title={props.modalTitle}
        canSave={!!selected}
        onSave={() => selected && props.onSave(attributeId, selected.id)}
      >
        <RadioGroup
          attributeId={attributeId}
          values={options}
          selected={selection}
          onSelect={(_, id) => setSelection(id)}
        />
      </ChoiceSheet>
    </>
  )
}
