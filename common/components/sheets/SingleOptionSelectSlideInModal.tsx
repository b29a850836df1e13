/*
 * Lets one option be picked in a sheet, by radio rows or by segmented buttons, and hands it over
 * only on Save. Both controls read and write the same pending id.
 */
import { HorizontalButtonSelect } from 'common/components/forms/HorizontalButtonSelect'
import { useEffect, useState } from 'react'
import { RadioButtonGroup } from './RadioButtonGroup'
import { SlideInSelectModal } from './SlideInSelectModal'

export interface SelectOption {
  id: string
  text: string
}

interface SingleOptionSelectSlideInModalProps {
  isVisible: boolean
  headline: string
  options: SelectOption[]
  selectedId?: string
  onClose: () => void
  /**
   * Gets undefined when nothing was saved before and nothing was picked.
   */
  onSave: (id?: string) => void
  onClear?: () => void
  /** Radio rows in place of segmented buttons. */
  useRadioGroup?: boolean
}

export function SingleOptionSelectSlideInModal({
  options,
  selectedId,
  onSave,
  useRadioGroup,
  ...sheet
}: SingleOptionSelectSlideInModalProps) {
  const [pendingId, setPendingId] = useState(selectedId)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each showing starts from the saved choice
  useEffect(() => setPendingId(selectedId), [selectedId, sheet.isVisible])

  // A saved id that is not among the options marks nothing, as findIndex gives -1, yet Save hands
  // it back unchanged until another option is picked.
  return (
    <SlideInSelectModal {...sheet} onSave={() => onSave(pendingId)}>
      {useRadioGroup ? (
        <RadioButtonGroup items={options} selectedId={pendingId} setSelectedId={setPendingId} />
      ) : (
        <HorizontalButtonSelect
          items={options}
          selectedIdx={options.findIndex(({ id }) => id === pendingId)}
          onSelect={index => setPendingId(options[index]?.id)}
        />
      )}
    </SlideInSelectModal>
  )
}
