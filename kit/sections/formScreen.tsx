import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { StandardTextField } from 'common/components/forms/StandardTextField'
import { InputFieldScrollViewScreen } from 'common/components/InputFieldScrollScreen/InputFieldScrollViewScreen'
import { ContentContainer, ScreenFooterContainer } from 'common/components/layout'

export const title = 'Form screen'
export const fillsScreen = true

const fields = ['First name', 'Last name', 'Street', 'Zip', 'City', 'E-mail', 'Phone', 'Keycard', 'Comment']

export const Section = () => (
  <InputFieldScrollViewScreen title="Profile" showCloseButton Footer={Footer}>
    <ContentContainer paddingVertical="std">
      {fields.map(field => (
        <StandardTextField key={field} title={field} />
      ))}
    </ContentContainer>
  </InputFieldScrollViewScreen>
)

const save = 'Save'

const Footer = () => (
  <ScreenFooterContainer>
    <FullWidthButton onPress={() => {}}>{save}</FullWidthButton>
  </ScreenFooterContainer>
)
