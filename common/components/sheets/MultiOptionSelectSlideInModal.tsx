/*
 * Lets several options be ticked in a sheet and hands them over only on Save. Ticks change a
 * pending copy of selectedIds, which is set back when the saved ids change and when the sheet has
 * finished hiding.
 */
import { toggled } from 'common/base/lists'
import { CheckboxListItem } from 'common/components/forms/CheckboxListItem'
import { useEffect, useState } from 'react'
import type { SelectOption } from './SingleOptionSelectSlideInModal'
import { SlideInSelectModal } from './SlideInSelectModal'

interface MultiOptionSelectSlideInModalProps {
  isVisible: boolean
  headline: string
  options: SelectOption[]
  selectedIds: string[]
  onClose: () => void
  onSave: (ids: string[]) => void
}

export function MultiOptionSelectSlideInModal({
  options,
  selectedIds,
  onSave,
  ...sheet
}: MultiOptionSelectSlideInModalProps) {
  const [pendingIds, setPendingIds] = useState(selectedIds)
  // The effect below compares selectedIds by identity, so the owner must keep the same array
  // between renderings; a new one with equal ids would discard the pending ticks.
  const startAgain = () => setPendingIds(selectedIds)
  useEffect(startAgain, [selectedIds])

  const toggle = (id: string) => setPendingIds(ids => toggled(ids, id))

  // A choice that is no longer on offer has no row to take it back with.
  const save = () => onSave(pendingIds.filter(id => options.some(option => option.id === id)))

  return (
    <SlideInSelectModal {...sheet} onModalHide={startAgain} onSave={save}>
      {options.map(({ id, text }) => (
        <CheckboxListItem
          key={id}
          text={text}
          selected={pendingIds.includes(id)}
          onPress={() => toggle(id)}
        />
      ))}
    </SlideInSelectModal>
  )
}
