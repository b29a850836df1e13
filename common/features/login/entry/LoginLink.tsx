/*
 * Sets a question above a link that answers it, centred as one block. Props beyond the question,
 * text and handler go to the outer container, so callers can place the block with margins.
 */
import { LinkButton } from 'common/components/buttons/LinkButton'
import { Block, CenteredContainer, type SpacingProps } from 'common/components/layout'
import { Body } from 'common/theme/typography'

interface LoginLinkProps extends SpacingProps {
  question: string
  text: string
  onPress: () => void
}

/** The short cut for guests who have an account. */
export const LoginLink = ({ question, text, onPress, ...spacing }: LoginLinkProps) => (
  <CenteredContainer {...spacing}>
    <Block marginBottom="tiny">
      <Body.std color="gray5" textAlign="center">
        {question}
      </Body.std>
    </Block>
    <LinkButton text={text} onPress={onPress} />
  </CenteredContainer>
)
