/*
 * Renders the guest's contact fields and the special request as controlled inputs. No text is held
 * here: a field shows the value passed in and reports an edit through its setter, and the parent
 * has to hand the new text back as a prop. Nothing is validated here either; TableBookingForm does
 * that on submit.
 */
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { MultiLineTextField } from 'common/components/forms/MultiLineTextField'
import { PhoneNumberTextField } from 'common/components/forms/PhoneNumberTextField'
import { StandardTextField } from 'common/components/forms/StandardTextField'
import { Block } from 'common/components/layout'
import { t } from 'i18next'

type SetText = (text: string) => void

interface ContactInformationInputsProps {
  firstName: string
  lastName: string
  phoneNumber: string
  setFirstName: SetText
  setLastName: SetText
  setPhoneNumber: SetText
}

interface ContactInformationProps extends ContactInformationInputsProps {
  specialRequest: string
  setSpecialRequest: SetText
}

/**
 * The rest pattern passes on whatever else the caller spreads in. TableBookingForm spreads its
 * whole contact, so the email arrives here as well and travels on to ContactInformationInputs,
 * which shows no field for it.
 */
export const ExploreTableBookingContactInformation = ({
  specialRequest,
  setSpecialRequest,
  ...inputs
}: ContactInformationProps) => (
  <>
    <SectionHeadline
      headline={t('Table Booking - Step 3 - Enter your contact information', '3. Enter your contact info')}
    />
    <ContactInformationInputs {...inputs} />
    <Block marginTop="xSmall">
      <MultiLineTextField
        title={t('Table Booking - Special requests label', 'Special requests')}
        placeholder={t('Table Booking - Special requests placeholder', 'Enter any special requests...')}
        numberOfLines={4}
        style={{ height: 80 }}
        value={specialRequest}
        onChangeText={setSpecialRequest}
      />
    </Block>
  </>
)

/**
 * The autoComplete hints tell the system's autofill which part of a name belongs in which field.
 */
const ContactInformationInputs = (props: ContactInformationInputsProps) => (
  <>
    <StandardTextField
      title={t('Contact input - First name label', 'First name')}
      placeholder={t('Contact input - First name placeholder', 'Enter your first name')}
      autoComplete="given-name"
      value={props.firstName}
      onChangeText={props.setFirstName}
    />
    <StandardTextField
      title={t('Contact input - Last name label', 'Last name')}
      placeholder={t('Contact input - Last name placeholder', 'Enter your last name')}
      autoComplete="family-name"
      value={props.lastName}
      onChangeText={props.setLastName}
    />
    <PhoneNumberTextField phoneNumber={props.phoneNumber} setPhoneNumber={props.setPhoneNumber} />
  </>
)
