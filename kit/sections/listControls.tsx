/*
 * Shows the list-style form controls: switches, check boxes, a row of choice buttons and product
 * settings. Words come from one of two language tables picked at render. Some controls are wired
 * to local state and respond to taps, while others have fixed props and an empty handler, so they
 * hold one particular look.
 */
import { CheckboxListItem } from 'common/components/forms/CheckboxListItem'
import { HorizontalButtonSelect } from 'common/components/forms/HorizontalButtonSelect'
import { InputListGroup } from 'common/components/forms/InputListGroup'
import { InputListItem } from 'common/components/forms/InputListItem'
import { ProductConfigGroup, ProductConfigItem } from 'common/components/forms/ProductConfigGroup'
import { ToggleListItem } from 'common/components/forms/ToggleListItem'
import { Body } from 'common/theme/typography'
import i18next from 'i18next'
import { useState } from 'react'
import { Sample } from '../Sample'

export const title = 'List controls'

const english = {
  filter: 'Filter',
  open: 'Open now',
  openHint: 'Places that open within the next half hour count as well',
  accessible: 'Step-free access from the car park',
  long: 'Mountain restaurant with step-free access, sun terrace and playground',
  units: ['Easy', 'Medium', 'Difficult'],
  guests: 'Guests',
  date: 'Date',
  time: 'Time',
  table: 'Table on the terrace',
  party: '2 adults, 1 child',
  choose: 'Choose',
  price: 'Price',
  ages: 'Children under six ride for free',
}

/**
 * Typed after the English table, so both must have the same keys. The units are plain string
 * arrays, and their order has to match by hand, because the chosen level is kept as an index.
 */
const german: typeof english = {
  filter: 'Filter',
  open: 'Jetzt geöffnet',
  openHint: 'Auch Orte, die in der nächsten halben Stunde öffnen, zählen dazu',
  accessible: 'Stufenloser Zugang vom Parkplatz',
  long: 'Rollstuhlgängiges Bergrestaurant mit Sonnenterrasse und Kinderspielplatz',
  units: ['Leicht', 'Mittelschwer', 'Schwierig'],
  guests: 'Gäste',
  date: 'Datum',
  time: 'Uhrzeit',
  table: 'Tisch auf der Terrasse',
  party: '2 Erwachsene, 1 Kind',
  choose: 'Wählen',
  price: 'Preis',
  ages: 'Kinder unter sechs Jahren fahren gratis',
}

/**
 * Shared by the controls whose state is fixed. It takes no parameters and can still be passed
 * where a handler receives a value, as with onSelect.
 */
const press = () => {}

export function Section() {
  const words = i18next.language === 'de' ? german : english
  // Drives two switches in opposite directions: the second shows !isOpen and stores the negated
  // value. Turning the second on calls setOpen(false), which turns the first off, so exactly one
  // of them is on.
  const [isOpen, setOpen] = useState(true)
  const [isAccessible, setAccessible] = useState(false)
  // A zero-based index into words.units, so the initial 1 selects 'Medium' or 'Mittelschwer'.
  // Being an index, it keeps its meaning when the language changes.
  const [level, setLevel] = useState(1)
  // Of the four check boxes and rows after the switches, just the first check box changes on a
  // tap. The next two are fixed as selected, one with a border and one disabled, and the last row
  // has no handler. In the icon sample, selectedIdx is -1, which is no valid index, so neither
  // button counts as chosen. The product items cover a value, a placeholder with text underneath,
  // a loading state and a long text with a long value.
  return (
    <>
      <Sample caption="InputListGroup with switches and check boxes">
        <InputListGroup headline={words.filter}>
          <ToggleListItem
            text={words.open}
            subText={words.openHint}
            selected={isOpen}
            onValueChange={setOpen}
          />
          <ToggleListItem text={words.long} selected={!isOpen} onValueChange={on => setOpen(!on)} />
          <CheckboxListItem
            text={words.accessible}
            selected={isAccessible}
            onPress={() => setAccessible(!isAccessible)}
          />
          <CheckboxListItem text={words.long} selected onPress={press} showBorder />
          <CheckboxListItem text={words.open} selected disabled onPress={press} />
          <InputListItem text={words.accessible} subText={words.openHint} />
        </InputListGroup>
      </Sample>
      <Sample caption="HorizontalButtonSelect">
        <HorizontalButtonSelect
          items={words.units.map(text => ({ text }))}
          selectedIdx={level}
          onSelect={setLevel}
        />
      </Sample>
      <Sample caption="HorizontalButtonSelect with icons, nothing chosen">
        <HorizontalButtonSelect
          items={[
            { text: words.time, icon: { name: 'time', color: 'primary' } },
            { text: words.price, icon: { name: 'arrow-down', color: 'primary', afterText: true } },
          ]}
          selectedIdx={-1}
          onSelect={press}
        />
      </Sample>
      <Sample caption="ProductConfigGroup: chosen, not chosen, busy, long">
        <ProductConfigGroup>
          <ProductConfigItem icon="users" text={words.guests} value="2" onPress={press} />
          <ProductConfigItem
            icon="calendar-date"
            text={words.date}
            placeholder={words.choose}
            underText={<Body.small>{words.ages}</Body.small>}
            onPress={press}
          />
          <ProductConfigItem icon="time" text={words.time} loading onPress={press} />
          <ProductConfigItem icon="table-reserve" text={words.table} value={words.party} onPress={press} />
        </ProductConfigGroup>
      </Sample>
    </>
  )
}
