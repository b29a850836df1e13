/*
 * Draws a full-screen result: an icon chosen by `type`, a title, an optional subtitle, extra
 * content and an optional button that stays below the scrolling part. The caller owns the
 * visibility, so it is up to `hideModal` and `onPress` to change it. A string in `ExtraInfo` is
 * drawn as markdown inside a padded container, while any other node goes below that container and
 * has to bring its own spacing.
 */
import { FullScreenScrollView } from 'common/components/basicScreens/FullScreenScrollView'
import { CTAButton } from 'common/components/buttons/CTAButton'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { Block, ContentContainer, ContentDivider, ModalFooterContainer, Row } from 'common/components/layout'
import { MarkdownBodyText } from 'common/components/texts/MarkdownText'
import { Body, Title } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'
import type { ReactNode } from 'react'
import { FullScreenModal } from './FullScreenModal'

export type ModalInstanceType = 'SUCCESS' | 'ERROR'

interface KavuBasicSuccessFailureModalProps {
  isVisible: boolean
  hideModal: () => void
  title?: string
  subtitle?: string
  /**
   * Centres the title and the subtitle; `ExtraInfo` keeps its own alignment.
   */
  headerItemsCentered?: boolean
  type?: ModalInstanceType
  /** A markdown text or something ready to draw. */
  ExtraInfo?: ReactNode
  /**
   * The button appears only when this and a non-empty `buttonText` are both given.
   */
  onPress?: () => void
  buttonText?: string
}

/** Tells on a screen of its own how something ended. */
export function KavuBasicSuccessFailureModal({
  isVisible,
  hideModal,
  title,
  subtitle,
  headerItemsCentered,
  type,
  ExtraInfo,
  onPress,
  buttonText,
}: KavuBasicSuccessFailureModalProps) {
  const textAlign = headerItemsCentered ? 'center' : 'left'
  return (
    <FullScreenModal isVisible={isVisible}>
      <ModalHeader hideModal={hideModal} noShadow />
      <FullScreenScrollView>
        <GetThemedIconForModalInstanceType type={type} />
        <ContentContainer justifyContent={headerItemsCentered ? 'center' : 'flex-start'}>
          <Title.std textAlign={textAlign}>{title}</Title.std>
          {!!subtitle && (
            <Block marginTop="std">
              <Body.std textAlign={textAlign}>{subtitle}</Body.std>
            </Block>
          )}
        </ContentContainer>
        <ContentDivider />
        <ContentContainer paddingBottom="small">
          {typeof ExtraInfo === 'string' && <MarkdownBodyText>{ExtraInfo}</MarkdownBodyText>}
        </ContentContainer>
        {typeof ExtraInfo !== 'string' && ExtraInfo}
      </FullScreenScrollView>
      {onPress && !!buttonText && (
        <ModalFooterContainer>
          <Row justifyContent="center">
            <CTAButton text={buttonText} flexWrap onPress={onPress} />
          </Row>
        </ModalFooterContainer>
      )}
    </FullScreenModal>
  )
}

export function GetThemedIconForModalInstanceType({ type }: { type?: ModalInstanceType }) {
  // Both are returned as they stand, so the theme has to hold elements that are ready to draw, not
  // component types.
  const { SuccessIcon, FailureIcon } = useThemeComponents().kavuBasicSuccessFailureModal
  if (type === 'SUCCESS') return SuccessIcon
  if (type === 'ERROR') return FailureIcon
  // A result without a `type` begins with its title.
  return null
}
