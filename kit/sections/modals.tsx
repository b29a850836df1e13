/*
 * Lists a button for each modal variant and opens the one whose name is pressed. The variants sit
 * in a table from name to component, and each component has the same two props, so the section can
 * treat them alike. One string of state holds the open name: pressing a button sets it, and the
 * hide callback clears it, which closes the modal again.
 */
import { EmptyScreen } from 'common/components/blocks/EmptyScreen'
import { TextButton } from 'common/components/buttons/TextButton'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { Block, ContentScroller } from 'common/components/layout'
import { CenteredContainerModal } from 'common/components/modals/CenteredContainerModal'
import { FullScreenLoadingOverlay } from 'common/components/modals/FullScreenLoadingOverlay'
import { FullScreenMarkdownModal } from 'common/components/modals/FullScreenMarkdownModal'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { KavuBasicSuccessFailureModal } from 'common/components/modals/KavuBasicSuccessFailureModal'
import { ModalFooter } from 'common/components/modals/ModalFooter'
import { WebViewModal } from 'common/components/modals/WebViewModal'
import { useTimeout } from 'common/core/hooks/effects'
import { servicesUrl } from 'common/platform/services/servicesUrl'
import { screenWidth } from 'common/theme/screenMetrics'
import { Body, Title } from 'common/theme/typography'
import i18next from 'i18next'
import { type ComponentType, useState } from 'react'

export const title = 'Modals'
export const fillsScreen = true

/**
 * The contract between the section and each entry in the table. An entry doesn't own its
 * visibility; it shows what isVisible says and asks to be closed through hide.
 */
interface ModalProps {
  isVisible: boolean
  hide: () => void
}

const texts = {
  en: {
    title: 'Password reset',
    text: 'We have sent you an e-mail. Follow the link in it within an hour to choose a new password.',
    button: 'Back to the sign-in',
  },
  de: {
    title: 'Passwort zurückgesetzt',
    text: 'Wir haben dir eine E-Mail geschickt. Folge innert einer Stunde dem Link darin, um ein neues Passwort zu wählen.',
    button: 'Zurück zur Anmeldung',
  },
}

/**
 * Reads the language on each call, so the modals pick up the right wording when they render. Any
 * language other than 'de' falls back to English.
 */
const text = () => texts[i18next.language === 'de' ? 'de' : 'en']

/**
 * The keys are button labels, React keys and the value that marks a modal as open, so renaming one
 * here is enough. Object order is also the order of the buttons. An empty string must not be used
 * as a key, since that stands for nothing open.
 */
const modals: Record<string, ComponentType<ModalProps>> = {
  // The text is repeated twenty times to give the scroller a long body between the header and the
  // footer.
  FullScreenModal: ({ isVisible, hide }) => (
    <FullScreenModal isVisible={isVisible} onRequestClose={hide}>
      <ModalHeader title={text().title} hideModal={hide} />
      <ContentScroller>
        <Body.std>{`\n${text().text}\n`.repeat(20)}</Body.std>
      </ContentScroller>
      <ModalFooter buttonText={text().button} onPress={hide} />
    </FullScreenModal>
  ),
  'FullScreenModal, busy': ({ isVisible, hide }) => (
    <FullScreenModal isVisible={isVisible} onRequestClose={hide}>
      <ModalHeader title={text().title} hideModal={hide} />
      <Block flex={1} />
      <ModalFooter buttonText={text().button} loading />
    </FullScreenModal>
  ),
  // The block takes 85% of the screen width, so a screen 400 wide gives a block of 340. hide is
  // passed both as onClose and as onRequestClose.
  CenteredContainerModal: ({ isVisible, hide }) => (
    <CenteredContainerModal isVisible={isVisible} onClose={hide} onRequestClose={hide} borderRadius="semi">
      <Block padding="std" width={screenWidth * 0.85}>
        <Title.std>{text().title}</Title.std>
        <Body.std>{text().text}</Body.std>
      </Block>
    </CenteredContainerModal>
  ),
  // Puts the current language straight into the path, so unlike text() it has no fallback to
  // English.
  WebViewModal: ({ isVisible, hide }) => (
    <WebViewModal isVisible={isVisible} onClose={hide} url={`${servicesUrl}/pages/${i18next.language}/faq`} />
  ),
  'WebViewModal, no web page': ({ isVisible, hide }) => (
    <WebViewModal isVisible={isVisible} onClose={hide} url="file:///menu.pdf" />
  ),
  FullScreenMarkdownModal: ({ isVisible, hide }) => (
    <FullScreenMarkdownModal
      isVisible={isVisible}
      hideModal={hide}
      title={text().title}
      markdown={`# ${text().title}\n\n${text().text}\n\n- **${text().button}**`}
    />
  ),
  'KavuBasicSuccessFailureModal, success': ({ isVisible, hide }) => (
    <KavuBasicSuccessFailureModal
      isVisible={isVisible}
      hideModal={hide}
      type="SUCCESS"
      title={text().title}
      subtitle={text().text}
      headerItemsCentered
      ExtraInfo={text().text}
      buttonText={text().button}
      onPress={hide}
    />
  ),
  'KavuBasicSuccessFailureModal, failure': ({ isVisible, hide }) => (
    <KavuBasicSuccessFailureModal isVisible={isVisible} hideModal={hide} type="ERROR" title={text().title} />
  ),
  // Busy is mounted just while visible, so its timer starts on opening and not when the section
  // first renders. When hidden, the entry yields false, which React renders as nothing.
  FullScreenLoadingOverlay: ({ isVisible, hide }) => isVisible && <Busy onEnd={hide} />,
  // EmptyScreen is no modal itself, so it is wrapped in one here. Its refetch action closes the
  // modal in place of loading anything.
  EmptyScreen: ({ isVisible, hide }) => (
    <FullScreenModal isVisible={isVisible} onRequestClose={hide}>
      <EmptyScreen errorMessage={text().text} refetch={hide} />
    </FullScreenModal>
  ),
}

/**
 * The overlay is given no close handler, so this timer ends it: after 3000 ms onEnd clears the
 * opened name and the overlay unmounts.
 */
function Busy({ onEnd }: { onEnd: () => void }) {
  useTimeout(onEnd, 3000)
  return <FullScreenLoadingOverlay message={text().title} />
}

export function Section() {
  // Holds the key of the open modal, or an empty string for none. A single value means that two
  // modals can't be open at once.
  const [opened, setOpened] = useState('')
  return (
    <>
      <ContentScroller>
        {Object.keys(modals).map(name => (
          <TextButton key={name} marginTop="small" onPress={() => setOpened(name)}>
            {name}
          </TextButton>
        ))}
      </ContentScroller>
      {Object.entries(modals).map(([name, Modal]) => (
        <Modal key={name} isVisible={name === opened} hide={() => setOpened('')} />
      ))}
    </>
  )
}
