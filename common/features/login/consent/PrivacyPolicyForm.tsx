/*
 * Asks for consent to the privacy policy and handles declining or withdrawing it, which deletes
 * the account. The form switches between two pages: one with the policy itself, and one with a
 * warning that is reached by declining. Both read their texts and busy flags from the shared
 * privacyPolicyStore, send the decision through the userStore, and are laid out by the same Page.
 * The callbacks tell the owner the outcome.
 */
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { LinkButton } from 'common/components/buttons/LinkButton'
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import {
  Block,
  CenteredContainer,
  ContentContainer,
  FilledContainer,
  ModalFooterContainer,
  ScreenFooterContainer,
} from 'common/components/layout'
import { DelayedHeaderScreen } from 'common/components/StandardContentScreen/DelayedHeaderScreen'
import { MarkdownBodyText } from 'common/components/texts/MarkdownText'
import { useLoginContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { areYouSureAlert } from 'common/core/feedback/alerts'
import { useAnimatedBoolean } from 'common/core/hooks/state'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useContext } from 'react'
import { LoginModalHeading } from '../entry/headings'

/**
 * onAccepted runs only after the acceptance has succeeded, and onRejected only once the store no
 * longer holds a consent.
 */
export interface PrivacyPolicyCallbacks {
  onAccepted?: () => void
  onRejected?: () => void
  /** Replaces the step back from the warning to the policy. */
  onCancel?: () => void
}

interface PrivacyPolicyFormProps extends PrivacyPolicyCallbacks {
  noBackButton?: boolean
}

/** Asks for the consent, or lets the guest take it back. An account cannot be had without it. */
export function PrivacyPolicyForm({
  noBackButton = true,
  onAccepted,
  onRejected,
  onCancel,
}: PrivacyPolicyFormProps) {
  // Starts on the policy. Declining only turns to the warning and changes nothing in the account
  // yet.
  const [isDeleting, showDeletion, showDataUsage] = useAnimatedBoolean(false)
  return isDeleting ? (
    <DeletionPage noBackButton={noBackButton} onRejected={onRejected} onCancel={onCancel ?? showDataUsage} />
  ) : (
    <DataUsagePage noBackButton={noBackButton} onAccepted={onAccepted} onDecline={showDeletion} />
  )
}

/**
 * Used for the button on both pages, so that the guest meets the same words twice.
 */
const withdrawText = () =>
  t('Profile - Privacy policy - Withdraw consent - Withdraw consent button text', 'Withdraw consent')

const emphasized = {
  backgroundColor: 'actionTextColor',
  borderColor: 'actionTextColor',
  textColor: 'white',
} as const

/**
 * With consent still required it offers to agree or decline; otherwise the only button leads to
 * withdrawal. Both ways out go through onDecline.
 */
const DataUsagePage = observer(function DataUsagePage({
  noBackButton,
  onAccepted,
  onDecline,
}: PrivacyPolicyFormProps & { onDecline: () => void }) {
  const { userStore } = useLoginContext()
  const { content, requiresConsent, saving, accepting } = useProfileContext().privacyPolicyStore
  // A result that is not truthy leaves the guest on this page, where the button can be pressed
  // again.
  const accept = async () => {
    if (await userStore.acceptPrivacyPolicy()) onAccepted?.()
  }

  return (
    <Page title={content.dataUsageTitle} text={content.dataUsage} noBackButton={noBackButton}>
      {requiresConsent ? (
        <>
          <CenteredContainer marginTop="micro" marginBottom="small">
            <LinkButton
              text={t('Profile - Privacy policy - Reject button text', 'No, I don’t agree')}
              disabled={saving}
              onPress={onDecline}
            />
          </CenteredContainer>
          <StandardButton
            {...emphasized}
            text={t('Profile - Privacy policy - Accept button text', 'Agree & continue')}
            disabled={saving}
            loading={accepting}
            loadingColor="white"
            onPress={accept}
          />
        </>
      ) : (
        <StandardButton text={withdrawText()} disabled={saving} onPress={onDecline} />
      )}
    </Page>
  )
})

/**
 * The same page serves a guest who declines a consent still required and one who withdraws a
 * consent given earlier. Title, button text and button order depend on which it is.
 */
const DeletionPage = observer(function DeletionPage({
  noBackButton,
  onRejected,
  onCancel,
}: PrivacyPolicyFormProps) {
  const { userStore } = useLoginContext()
  // The store itself is kept besides the values taken from it, because the confirmation below has
  // to read it afresh.
  const { privacyPolicyStore } = useProfileContext()
  const { content, requiresConsent, hasConsented, saving, rejecting } = privacyPolicyStore
  // Nothing is deleted before the guest confirms this alert. Cancelling it does the same as the
  // button for a change of mind: it leaves the warning page.
  const askToDelete = () =>
    areYouSureAlert({
      message: t(
        'Profile - Privacy policy - Delete account description',
        'This will delete your account permanently!',
      ),
      okLabel: t('Profile - Privacy policy - Delete account button text', 'Delete my account'),
      okIsDestructive: true,
      onCancel,
      // Reads hasConsented from the store after the wait. The constant taken at render time would
      // still hold the value from before the rejection.
      onConfirm: async () => {
        await userStore.rejectPrivacyPolicy()
        // Where it has failed, the guest can try again.
        if (!privacyPolicyStore.hasConsented) onRejected?.()
      },
    })

  const title = requiresConsent
    ? t('Profile - Privacy policy - Decline consent', 'Decline consent')
    : t('Profile - Privacy policy - Withdraw consent', 'Withdraw consent')
  // Carries the emphasized colours wherever it stands, while the refusal stays grey.
  const keep = (
    <StandardButton
      {...emphasized}
      text={t('Profile - Privacy policy - Decline consent - Cancel button text', 'I’ve changed my mind')}
      disabled={saving}
      onPress={() => onCancel?.()}
    />
  )
  // Opens the alert and does not reject by itself. Its spinner runs while the rejection is under
  // way, and both buttons are disabled during any saving.
  const refuse = (
    <StandardButton
      text={
        requiresConsent
          ? t('Profile - Privacy policy - Decline consent button text', 'Decline consent')
          : withdrawText()
      }
      textColor="gray5"
      borderColor="gray5"
      disabled={saving}
      loading={rejecting}
      onPress={askToDelete}
    />
  )

  // A guest who has consented came here to withdraw, so the refusal stands first. For one who has
  // not, keeping on comes first.
  return (
    <Page title={title} text={content.accountDeletionWarning} noBackButton={noBackButton}>
      <ConfirmationButtonGroup first={hasConsented ? refuse : keep} second={hasConsented ? keep : refuse} />
    </Page>
  )
})

const ConfirmationButtonGroup = ({ first, second }: Record<'first' | 'second', ReactNode>) => (
  <>
    {first}
    <Block marginTop="xSmall">{second}</Block>
  </>
)

interface PageProps {
  title: string
  /** Markdown. */
  text: string
  noBackButton?: boolean
  /** The buttons at the bottom. */
  children: ReactNode
}

/**
 * Lays out heading, text and buttons for both pages. The retry notice appears only when loading
 * failed and there is no text to show, so a text already loaded is not disturbed by a later
 * failure. An observer of its own, it follows loadFailed without help from its parent.
 */
const Page = observer(function Page({ title, text, noBackButton, children }: PageProps) {
  const { loadFailed, loadContent } = useProfileContext().privacyPolicyStore
  // The tab bar clears the phone's lower edge already; the onboarding has none.
  const Footer =
    useContext(BottomTabBarHeightContext) === undefined ? ModalFooterContainer : ScreenFooterContainer
  // The footer stands outside the header screen, so the buttons are not part of its content.
  return (
    <FilledContainer>
      <DelayedHeaderScreen title={title} noBackButton={noBackButton}>
        <ContentContainer paddingBottom="std">
          <LoginModalHeading>{title}</LoginModalHeading>
          <MarkdownBodyText>{text}</MarkdownBodyText>
          {loadFailed && text === '' && (
            <RetryNotice
              text={t('Profile - Privacy policy - Load error', 'The privacy policy could not be loaded.')}
              onRetry={loadContent}
            />
          )}
        </ContentContainer>
      </DelayedHeaderScreen>
      <Footer>{children}</Footer>
    </FilledContainer>
  )
})
