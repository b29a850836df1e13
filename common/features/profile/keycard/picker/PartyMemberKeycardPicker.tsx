/*
 * Lets the user choose a keycard for a member of the party, or state that there is none. While the
 * parent keeps the picker closed, a summary of the current card is shown, and pressing it asks the
 * parent to open. The open picker lists a row for “no keycard” and one per supported system. The
 * parent owns whether the picker is open and the saving itself; this component owns which row is
 * expanded.
 */
import { Block } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { useState } from 'react'
import type { Keycard, KeycardSystem } from '../Keycard'
import { NoKeycardImage } from '../systems/keycardPictures'
import { animateKeycardPicker, KeycardPickerRow, type KeycardPickerRowState } from './KeycardPickerRow'
import { KeycardPickerTypeRow } from './KeycardPickerTypeRow'

interface PartyMemberKeycardPickerProps {
  keycard: Keycard | null
  isPickerOpen: boolean
  openPicker: () => void
  closePicker: () => void
  savingKeycard?: boolean
  /** Gets null when the member has no keycard. */
  onSaveKeycard: (keycard: Keycard | null) => unknown
}

/**
 * “NONE” is the row for having no keycard, so that a single value can name any row.
 */
type RowKey = KeycardSystem | 'NONE'

/**
 * The configuration comes from the party members' store, not from the one for the guest's own
 * keycard.
 */
const usePickerConfig = () => useProfileContext().partyMemberStore.config

export function PartyMemberKeycardPicker(props: PartyMemberKeycardPickerProps) {
  const { supportedKeycardTypes, keycardConfig } = usePickerConfig()
  // One value for the whole list means that opening a row closes the one before; undefined means
  // that all are closed.
  const [openRow, setOpenRow] = useState<RowKey>()

  if (!props.isPickerOpen) {
    const open = () => {
      animateKeycardPicker()
      props.openPicker()
    }
    return <PartyMemberSavedKeycard keycard={props.keycard} onPress={open} />
  }

  // Each row gets the saving flag, but it shows just in the expanded one, which alone has a
  // confirm button.
  const stateOf = (row: RowKey): KeycardPickerRowState => ({
    expanded: openRow === row,
    saving: props.savingKeycard,
    onFocus: () => {
      animateKeycardPicker()
      setOpenRow(row)
    },
  })

  // Waits for the parent's save before closing; if that rejects, the picker and the row stay open.
  // Resetting openRow makes the next opening start with all rows closed.
  const save = async (keycard: Keycard | null) => {
    await props.onSaveKeycard(keycard)
    animateKeycardPicker()
    props.closePicker()
    setOpenRow(undefined)
  }

  return (
    <Block>
      <Block marginBottom="xSmall">
        <Title.small>{t('Keycard Picker - Add your keycard headline text', 'Add your keycard')}</Title.small>
      </Block>
      <KeycardPickerNoKeycardRow {...stateOf('NONE')} onSave={() => save(null)} />
      {supportedKeycardTypes.map(type => (
        <KeycardPickerTypeRow key={type} {...stateOf(type)} config={keycardConfig[type]} onSave={save} />
      ))}
    </Block>
  )
}

/**
 * The configuration's fields are named like the row's props and can be spread. Without children or
 * a disabled flag, the row shows its plain confirm button, ready to press.
 */
function KeycardPickerNoKeycardRow(row: KeycardPickerRowState & { onSave: () => void }) {
  return <KeycardPickerRow {...row} {...usePickerConfig().noKeycardConfig} />
}

function PartyMemberSavedKeycard({ keycard, onPress }: { keycard: Keycard | null; onPress: () => void }) {
  const { keycardConfig } = usePickerConfig()
  // Null without a keycard, which selects the placeholder picture below, just as the missing
  // number selects the “New keycard” text.
  const KeycardImage = keycard && keycardConfig[keycard.type].KeycardImage
  return (
    <TouchableRow alignItems="center" style={{ minHeight: 46 }} onPress={onPress}>
      <Block flex={1}>
        <Body.small>{t('Keycard Picker - Keycard label text', 'Keycard')}</Body.small>
        <Body.semi fontWeight="semi" color="primary">
          {keycard?.displayNumber ?? t('Keycard Picker - New keycard + cost', 'New keycard – 3 CHF')}
        </Body.semi>
      </Block>
      {KeycardImage ? <KeycardImage /> : <NoKeycardImage backgroundColor="gray1" />}
    </TouchableRow>
  )
}
