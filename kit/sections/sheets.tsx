/*
 * Offers one button for each sheet and, below, samples of the controls that such sheets are made
 * of. A single state names the open sheet, so opening one closes the other, and no name means that
 * all are closed. Choices live in this component and outlast the closing of a sheet. The trail
 * type is shared by both radio groups, its own sheet and the bottom modal, so a change in one
 * shows in the others.
 */
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { SliderMultiValueSelect } from 'common/components/forms/SliderMultiValueSelect'
import { Block } from 'common/components/layout'
import { ActionButton } from 'common/components/sheets/ActionButton'
import { BottomModal } from 'common/components/sheets/BottomModal'
import { MultiOptionSelectSlideInModal } from 'common/components/sheets/MultiOptionSelectSlideInModal'
import { RadioButtonGroup } from 'common/components/sheets/RadioButtonGroup'
import { RadioItem } from 'common/components/sheets/RadioItem'
import { SingleOptionSelectSlideInModal } from 'common/components/sheets/SingleOptionSelectSlideInModal'
import { SlideInSelectModal } from 'common/components/sheets/SlideInSelectModal'
import { Title } from 'common/theme/typography'
import i18next from 'i18next'
import { useState } from 'react'
import { Sample } from '../Sample'

export const title = 'Selection sheets'

const english = {
  sort: 'Sort by',
  orders: ['Distance', 'Name', 'Rating'],
  type: 'Trail type',
  types: ['Hike', 'Bike tour', 'Snowshoe trail', 'Cross-country ski run'],
  length: 'Length',
  villages: 'Villages',
  save: 'Save',
}
/**
 * The type demands the same keys as in English, but not lists of the same length or order. Those
 * must be kept by hand, because an option is known by its position: the third type has to be the
 * snowshoe trail in both languages.
 */
const german: typeof english = {
  sort: 'Sortieren nach',
  orders: ['Entfernung', 'Name', 'Bewertung'],
  type: 'Art der Tour',
  types: ['Wanderung', 'Velotour', 'Schneeschuhwanderung', 'Langlaufloipe'],
  length: 'Länge',
  villages: 'Dörfer',
  save: 'Speichern',
}

/**
 * The names are the same in both languages. New ones inserted in the middle shift the ids of those
 * behind them.
 */
const villages = ['Arvetta', 'Brünas', 'Curtins', 'Lai Sura', 'Pradaval', 'Sorlun', 'Talvero', 'Valdigl']
/**
 * The id is the position as text, so `Bike tour` becomes `{ id: '1', text: 'Bike tour' }`. A
 * selection therefore survives a change of language, but not a reordering of the list.
 */
const asOptions = (texts: string[]) => texts.map((text, index) => ({ id: String(index), text }))

/**
 * `bottom` and `disabled` open the same modal; the second name also disables its two buttons.
 */
type Sheet = 'order' | 'type' | 'villages' | 'length' | 'bottom' | 'disabled'

export function Section() {
  const words = i18next.language === 'de' ? german : english
  const [openSheet, setOpenSheet] = useState<Sheet>()
  // Positions as text again: `'0'` is the distance, and the `'2'` of the next state is the
  // snowshoe trail.
  const [order, setOrder] = useState<string | undefined>('0')
  const [type, setType] = useState<string | undefined>('2')
  // Stands for Brünas and Pradaval, counted from zero.
  const [villageIds, setVillageIds] = useState(['1', '4'])
  // Lower and upper bound in kilometres, within the 1 to 24 of the slider. Each move of the slider
  // writes both at once, so saving and clearing have nothing left to commit and merely close the
  // sheet.
  const [lengths, setLengths] = useState([3, 20])
  const close = () => setOpenSheet(undefined)
  // Wraps a setter so that saving also closes the sheet: `save(setType)('1')` stores the bike tour
  // and then leaves no sheet open. The comma in `<Value,>` is needed in a TSX file, where
  // `<Value>` alone would be read as the start of an element.
  const save =
    <Value,>(commit: (value: Value) => void) =>
    (value: Value) => {
      commit(value)
      close()
    }
  // Built once per render and handed to four places, so that an id means the same trail type in
  // each.
  const types = asOptions(words.types)
  // The record type makes the compiler ask for a caption whenever a sheet name is added. The order
  // of the keys is the order of the buttons; `Object.entries` widens the keys to plain strings,
  // hence the cast where they are pressed.
  const sheets: Record<Sheet, string> = {
    order: 'SingleOptionSelectSlideInModal',
    type: 'SingleOptionSelectSlideInModal, useRadioGroup',
    villages: 'MultiOptionSelectSlideInModal',
    length: 'SlideInSelectModal, onClear',
    bottom: 'BottomModal',
    disabled: 'BottomModal, disabled',
  }
  return (
    <>
      <Sample caption="Sheets">
        <Block style={{ gap: 8 }}>
          {Object.entries(sheets).map(([sheet, name]) => (
            <StandardButton key={sheet} text={name} onPress={() => setOpenSheet(sheet as Sheet)} />
          ))}
        </Block>
      </Sample>
      <Sample caption="RadioButtonGroup">
        <RadioButtonGroup items={types} selectedId={type} setSelectedId={setType} />
      </Sample>
      <Sample caption="RadioButtonGroup, buttonsOnLeft, small">
        <RadioButtonGroup items={types} selectedId={type} setSelectedId={setType} buttonsOnLeft size={22} />
      </Sample>
      <Sample caption="RadioItem">
        <RadioItem id="a" label="Ladina Caduff" subtext="12.04.1989" checked onPress={() => {}} />
        <RadioItem id="b" label="Gian-Andrea Caduff" subtext="03.11.2017" onPress={() => {}} />
      </Sample>
      <Sample caption="ActionButton">
        <Block style={{ gap: 8, alignItems: 'flex-start' }}>
          <ActionButton label={words.save} onPress={() => {}} />
          <ActionButton label={words.save} disabled onPress={() => {}} />
        </Block>
      </Sample>

      <SingleOptionSelectSlideInModal
        isVisible={openSheet === 'order'}
        headline={words.sort}
        options={asOptions(words.orders)}
        selectedId={order}
        onClose={close}
        onSave={save(setOrder)}
      />
      <SingleOptionSelectSlideInModal
        isVisible={openSheet === 'type'}
        headline={words.type}
        options={types}
        selectedId={type}
        onClose={close}
        onSave={save(setType)}
        useRadioGroup
      />
      <MultiOptionSelectSlideInModal
        isVisible={openSheet === 'villages'}
        headline={words.villages}
        options={asOptions(villages)}
        selectedIds={villageIds}
        onClose={close}
        onSave={save(setVillageIds)}
      />
      <SlideInSelectModal
        isVisible={openSheet === 'length'}
        headline={words.length}
        onClose={close}
        onSave={close}
        onClear={close}
      >
        <Block alignItems="center">
          <SliderMultiValueSelect
            minVal={1}
            maxVal={24}
            initialMin={lengths[0]}
            initialMax={lengths[1]}
            onValuesChange={(lower, upper) => setLengths([lower, upper])}
            leftLabel={`${lengths[0]} km`}
            rightLabel={`${lengths[1]} km`}
          />
        </Block>
      </SlideInSelectModal>
      <BottomModal
        modalVisible={openSheet === 'bottom' || openSheet === 'disabled'}
        setModalVisible={close}
        onLeftButtonPress={close}
        leftButtonDisabled={openSheet === 'disabled'}
        onRightButtonPress={close}
        rightButtonDisabled={openSheet === 'disabled'}
      >
        <Title.small>{words.type}</Title.small>
        {types.map(({ id, text }) => (
          <RadioItem key={id} id={id} label={text} checked={id === type} onPress={() => setType(id)} />
        ))}
      </BottomModal>
    </>
  )
}
