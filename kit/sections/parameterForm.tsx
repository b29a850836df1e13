/*
 * Shows a form built from sample parameters and, on request, the JSON of what it would submit.
 * Module-level code first prepares a family of three and a mock store that serves it, then builds
 * the providers that the form is rendered under. Inside, a form store receives the parameters and
 * is shared by the field group and the footer, whose button switches between the form and its
 * output.
 */
import { MessageHost } from 'common/app/MessageHost'
import { momentTz } from 'common/base/dateTime/momentTz'
import { Block, ContentScroller } from 'common/components/layout'
import { ModalFooter } from 'common/components/modals/ModalFooter'
import {
  createGlobalProvider,
  createProfileProvider,
  type GlobalStores,
  type ProfileStores,
} from 'common/core/contexts/featureContexts'
import { globalStores } from 'common/core/global/globalStores'
import { FormStore } from 'common/features/forms/FormStore'
import { InputParameterFieldGroup } from 'common/features/forms/InputParameterFieldGroup'
import { PartyMemberStoreMock } from 'common/features/profile/party/PartyMemberStoreMock'
import { Body } from 'common/theme/typography'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { sampleForm } from '../sampleForm'

export const title = 'Form with every kind of field'
export const fillsScreen = true

/**
 * Birth dates are counted back from today, so Mia is nine whenever the module loads. The id is the
 * lower-cased first name, 'Ladina' giving 'ladina', so first names must differ within the family.
 */
const member = (firstName: string, age: number) => ({
  id: firstName.toLowerCase(),
  firstName,
  lastName: 'Caduff',
  dateOfBirth: momentTz().subtract(age, 'years').format('YYYY-MM-DD'),
  keycard: null,
})

const family = [member('Ladina', 41), member('Gian', 43), member('Mia', 9)]
/**
 * Replaces load on this instance to resolve to the family. The list is also assigned directly on
 * the next line, so it is there before anyone calls load.
 */
const partyMemberStore = Object.assign(new PartyMemberStoreMock(), { load: async () => family })
partyMemberStore.partyMembers = family

/**
 * The double cast lets one store stand for the full set, so the compiler won't report another
 * profile store that a field comes to need.
 */
const ProfileProvider = createProfileProvider({ partyMemberStore } as unknown as ProfileStores)
const GlobalProvider = createGlobalProvider(globalStores as GlobalStores)

export const Section = () => (
  <ProfileProvider>
    <GlobalProvider>
      <Form />
      <MessageHost />
    </GlobalProvider>
  </ProfileProvider>
)

/**
 * Wrapped in observer so that the footer follows MobX changes to the form store values read during
 * render.
 */
const Form = observer(function Form() {
  const [parameters] = useState(sampleForm)
  // The initialiser function runs once, so one store lasts as long as the component. Returning
  // from the output goes back to that same store.
  const [formStore] = useState(() => new FormStore(parameters))
  // Undefined shows the form; a JSON string shows the output. The string is a snapshot taken at
  // the press.
  const [sent, setSent] = useState<string>()
  return (
    <>
      {sent ? (
        <ContentScroller>
          <Body.small testID="sent">{sent}</Body.small>
        </ContentScroller>
      ) : (
        <ContentScroller hasHorizontalPadding={false} keyboardShouldPersistTaps="handled">
          <Block paddingTop="std">
            <InputParameterFieldGroup
              group={{ __typename: 'InputParameterGroup', id: '', title: 'Ski & Snowboard', parameters }}
              formStore={formStore}
            />
          </Block>
        </ContentScroller>
      )}
      <ModalFooter
        buttonText={sent ? 'Back to the form' : 'Show what is sent'}
        disabled={!formStore.valuesOk}
        onPress={() => setSent(sent ? undefined : JSON.stringify(formStore.formInputs, null, 2))}
      />
    </>
  )
})
