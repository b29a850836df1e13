/*
 * Draws the fields of one group below its optional headline, all wired to the same store.
 */
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import type { InputParameterGroup } from './FormParameter'
import type { FormStore } from './FormStore'
import { InputParameterField } from './InputParameterField'
import { InputFieldGroup } from './rows/InputFieldGroup'

interface InputParameterFieldGroupProps {
  group: InputParameterGroup
  formStore: FormStore
}

/** Spans the screen. A scroll view around it needs `keyboardShouldPersistTaps` for the sake of the editors. */
export function InputParameterFieldGroup({ group, formStore }: InputParameterFieldGroupProps) {
  // The double negation matters for an empty title: a bare empty string would be rendered itself,
  // and React Native accepts strings only inside a text element. Parameter ids serve as keys and
  // must differ within a group.
  return (
    <>
      {!!group.title && <SectionHeadline headline={group.title} contentMargin />}
      <InputFieldGroup>
        {group.parameters.map(parameter => (
          <InputParameterField key={parameter.id} parameter={parameter} formStore={formStore} />
        ))}
      </InputFieldGroup>
    </>
  )
}
