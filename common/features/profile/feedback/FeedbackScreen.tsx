import { useNavigation } from '@react-navigation/native'
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { MultiLineTextField } from 'common/components/forms/MultiLineTextField'
import { StandardTextField } from 'common/components/forms/StandardTextField'
import { InputFieldScrollViewScreen } from 'common/components/InputFieldScrollScreen/InputFieldScrollViewScreen'
import { ContentContainer, FooterContainer } from 'common/components/layout'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { trackFeedbackScreenView } from 'common/features/analytics/profileTracking'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'

export const FeedbackScreen = observer(function FeedbackScreen() {
  const { feedbackStore, profileStore } = useProfileContext()
  const { subject, message, submitting } = feedbackStore
  const email = feedbackStore.email ?? profileStore.email ?? ''
  const navigation = useNavigation()
  useEffectOnce(trackFeedbackScreenView)

  async function submit() {
    // The guest may have gone elsewhere while it was sent.
    if ((await feedbackStore.submitFeedback(email)) && navigation.isFocused()) navigateBack()
  }

  return (
    <InputFieldScrollViewScreen
      title={t('Feedback screen - Page title', 'Feedback')}
      Footer={
        <FooterContainer>
          <StandardButton
            text={t('Feedback screen - Submit button text', 'Submit')}
            disabled={!email || !subject || !message}
            loading={submitting}
            onPress={submit}
          />
        </FooterContainer>
      }
    >
      <ContentContainer marginTop="semi">
        <StandardTextField
          title={t('Feedback screen - Email address field label', 'Email address')}
          placeholder={t('Feedback screen - Email address placeholder text', 'Enter your email address')}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          value={email}
          onChangeText={feedbackStore.setEmail}
          // Once it is sent the fields are emptied, also of what was typed meanwhile.
          editable={!submitting}
        />
        <StandardTextField
          title={t('Feedback screen - Subject field label', 'Subject')}
          placeholder={t('Feedback screen - Subject placeholder text', 'What is your feedback about?')}
          value={subject}
          onChangeText={feedbackStore.setSubject}
          editable={!submitting}
        />
        <MultiLineTextField
          title={t('Feedback screen - Message field label', 'Message')}
          value={message}
          onChangeText={feedbackStore.setMessage}
          editable={!submitting}
        />
      </ContentContainer>
    </InputFieldScrollViewScreen>
  )
})
