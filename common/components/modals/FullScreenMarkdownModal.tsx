/*
 * Shows a markdown text on a full screen that slides up, with a header fixed above the scrolling
 * text. It keeps no state: the caller owns `isVisible` and must turn it false in `hideModal`, or
 * the modal stays.
 */
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { Block, ContentScroller } from 'common/components/layout'
import { MarkdownBodyText } from 'common/components/texts/MarkdownText'
import { FullScreenModal } from './FullScreenModal'

interface FullScreenMarkdownModalProps {
  isVisible: boolean
  hideModal: () => void
  title?: string
  markdown: string
}

export function FullScreenMarkdownModal({
  isVisible,
  hideModal,
  title,
  markdown,
}: FullScreenMarkdownModalProps) {
  return (
    <FullScreenModal isVisible={isVisible}>
      <ModalHeader title={title} hideModal={hideModal} />
      <ContentScroller>
        <Block marginTop="std" marginBottom="lrg">
          <MarkdownBodyText>{markdown}</MarkdownBodyText>
        </Block>
      </ContentScroller>
    </FullScreenModal>
  )
}
