/*
 * Puts a headline, with an optional line below it, at the left of a row and an optional link and
 * caret at the right. Two exported variants choose the type sizes and fill the shared `LinkRow`,
 * which decides whether the row takes presses. The link is only drawn as one: it has no handler,
 * and a press on it counts as a press on the row.
 */
import { Block, Row } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { useTheme } from 'common/theme/useTheme'
import type { ReactNode } from 'react'

interface SmallLinkHeadlineProps {
  headline: string
  subHeadline?: string
  onPress?: () => void
  showCaret?: boolean
}

/**
 * The link exists only in the large variant; the small one has just the caret.
 */
interface LinkHeadlineProps extends SmallLinkHeadlineProps {
  linkText?: string
  /** Draws the link as a button. */
  useButton?: boolean
}

/**
 * `link` gathers `onPress` and `showCaret` for the row. The `!!` turns an empty text into `false`,
 * which draws nothing, so no bare string is left among the row's children.
 */
export function LinkHeadline({ headline, subHeadline, linkText, useButton, ...link }: LinkHeadlineProps) {
  // Both choices are constants of the module, so a new render does not remount the link.
  const Link = useButton ? ButtonLink : TextLink
  return (
    <LinkRow {...link} link={!!linkText && <Link>{linkText}</Link>}>
      <Title.std numberOfLines={2}>{headline}</Title.std>
      {!!subHeadline && <Body.std>{subHeadline}</Body.std>}
    </LinkRow>
  )
}

export function SmallLinkHeadline({ headline, subHeadline, ...link }: SmallLinkHeadlineProps) {
  return (
    <LinkRow {...link}>
      <Title.small numberOfLines={2}>{headline}</Title.small>
      {!!subHeadline && <Body.small>{subHeadline}</Body.small>}
    </LinkRow>
  )
}

/**
 * `link` is a finished element: the row need not know in which of the two forms it comes.
 */
interface LinkRowProps extends Pick<SmallLinkHeadlineProps, 'onPress' | 'showCaret'> {
  link?: ReactNode
  children: ReactNode
}

/** The whole row takes the press: the link alone is small for a finger. */
function LinkRow({ onPress, showCaret, link, children }: LinkRowProps) {
  const content = (
    <>
      <Block flex={1} marginRight="small">
        {children}
      </Block>
      {link}
      {showCaret && <KavuIcon name="caret-right" iconSize="xSmall" color="primary" />}
    </>
  )
  // Without a handler the row is a plain one and gives no feedback to touches. The caret does not
  // depend on this: it follows `showCaret` alone.
  if (!onPress) return <Row alignItems="center">{content}</Row>
  return (
    <TouchableRow alignItems="center" onPress={onPress}>
      {content}
    </TouchableRow>
  )
}

const TextLink = ({ children }: { children: string }) => (
  <Body.std color="actionTextColor">{children}</Body.std>
)

/**
 * The theme names the radius by key. A plain style needs the value, hence the lookup in `radii`.
 */
function ButtonLink({ children }: { children: string }) {
  const { components, radii } = useTheme()
  const { buttonTextColor, buttonBorderRadius, buttonTextTransform } = components.linkHeadline
  return (
    <ButtonFace style={{ borderRadius: radii[buttonBorderRadius] }}>
      <Body.std color={buttonTextColor} style={{ textTransform: buttonTextTransform }}>
        {children}
      </Body.std>
    </ButtonFace>
  )
}

const ButtonFace = styled(Block)(
  applyTheme({ backgroundColor: 'primary', paddingHorizontal: 'small', paddingVertical: 'tiny' }),
)
