/*
 * Shows text fields in several states, from required and empty to invalid, locked and masked. The
 * fields that can be edited each have a state of their own here, which their change handler
 * writes. The invalid and the locked one get a fixed value and no handler, so their text stays as
 * given.
 */
import { PhoneNumberTextField } from 'common/components/forms/PhoneNumberTextField'
import { StandardTextField } from 'common/components/forms/StandardTextField'
import { Touchable } from 'common/components/touchables'
import { KavuIcon } from 'common/theme/KavuIcon'
import i18next from 'i18next'
import { useState } from 'react'
import { Sample } from '../Sample'

export const title = 'Text fields'

export function Section() {
  // Chooses the titles, subtitles and placeholder; the captions stay English in either language.
  const isGerman = i18next.language === 'de'
  const [phoneNumber, setPhoneNumber] = useState('')
  // Filled from the start. The button inside the field empties it through the same setter as
  // typing does, so the field stays controlled by this one state.
  const [name, setName] = useState('Ladina')
  // May come to hold line breaks, since its field is multiline.
  const [wishes, setWishes] = useState('')
  // Has 11 characters, more than the 8 that the subtitle asks for; the length is not checked here.
  const [password, setPassword] = useState('Schneeschuh')
  return (
    <>
      <Sample caption="Required, with a button of its own">
        <StandardTextField
          title={isGerman ? 'Vorname' : 'First name'}
          required
          value={name}
          onChangeText={setName}
        >
          <Touchable accessibilityRole="button" onPress={() => setName('')}>
            <KavuIcon name="cancel-circle" iconSize="xSmall" color="gray3" />
          </Touchable>
        </StandardTextField>
      </Sample>
      <Sample caption="Empty, several lines">
        <StandardTextField
          title={isGerman ? 'Besondere Wünsche' : 'Special requests'}
          subtitle={
            isGerman
              ? 'Nahrungsmittelunverträglichkeiten, Kinderstuhl, Hund'
              : 'Food allergies, a high chair, a dog'
          }
          placeholder={isGerman ? 'Was sollen wir wissen?' : 'What should we know?'}
          multiline
          value={wishes}
          onChangeText={setWishes}
        />
      </Sample>
      <Sample caption="Not valid">
        <StandardTextField title="E-Mail" required invalid value="ladina@talvero" />
      </Sample>
      <Sample caption="Cannot be changed">
        <StandardTextField title="E-Mail" editable={false} value="guest@talvero.example" />
      </Sample>
      <Sample caption="Masked, with an eye">
        <StandardTextField
          title={isGerman ? 'Passwort' : 'Password'}
          subtitle={isGerman ? 'Mindestens 8 Zeichen' : 'At least 8 characters'}
          maskedEntryMode="maskedWithToggle"
          value={password}
          onChangeText={setPassword}
        />
      </Sample>
      <Sample caption="PhoneNumberTextField">
        <PhoneNumberTextField phoneNumber={phoneNumber} setPhoneNumber={setPhoneNumber} />
      </Sample>
    </>
  )
}
