/*
 * Shows a profile form with a column of titled text fields and a save button in a footer. The
 * screen body and the footer each look up the wording for the current language while rendering, so
 * they need no props to agree on it.
 */
import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { StandardTextField } from 'common/components/forms/StandardTextField'
import { InputFieldScrollViewScreen } from 'common/components/InputFieldScrollScreen/InputFieldScrollViewScreen'
import { ContentContainer, ScreenFooterContainer } from 'common/components/layout'
import i18next from 'i18next'

export const title = 'Form screen'
export const fillsScreen = true

const english = {
  profile: 'Profile',
  save: 'Save',
  fields: ['First name', 'Last name', 'Street', 'Zip', 'City', 'E-mail', 'Phone', 'Keycard', 'Comment'],
}
/**
 * Typed after the English object, so a missing or misspelt key fails to compile. The number of
 * fields isn't checked, as the type is just string[].
 */
const german: typeof english = {
  profile: 'Profil',
  save: 'Speichern',
  fields: ['Vorname', 'Nachname', 'Strasse', 'PLZ', 'Ort', 'E-Mail', 'Telefon', 'Keycard', 'Bemerkung'],
}

/**
 * A function rather than a constant, so the language is read at render and not once at import.
 */
const texts = () => (i18next.language === 'de' ? german : english)

export const Section = () => (
  <InputFieldScrollViewScreen title={texts().profile} showCloseButton Footer={Footer}>
    <ContentContainer paddingVertical="std">
      {texts().fields.map(field => (
        <StandardTextField key={field} title={field} />
      ))}
    </ContentContainer>
  </InputFieldScrollViewScreen>
)

const Footer = () => (
  <ScreenFooterContainer>
    <FullWidthButton onPress={() => {}}>{texts().save}</FullWidthButton>
  </ScreenFooterContainer>
)
