/*
 * Draws a centred band with an emoji or icon, a title, an optional description and up to two
 * buttons. Each part shows only if its data is there, and a button needs both a text and a
 * handler.
 */
import { CTAButton } from 'common/components/buttons/CTAButton'
import { WebImage } from 'common/components/images/WebImage'
import { Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { View } from 'react-native'

interface DividerCardProps {
  title: string | null
  description?: string | null
  /** Shows only without an emoji. */
  iconUrl?: string | null
  /**
   * Wins over the icon; an empty string counts as no emoji and lets the icon show.
   */
  emoji?: string | null
  buttonText?: string | null
  onButtonPress?: () => void
  button2Text?: string | null
  onButton2Press?: () => void
}

const ICON_SIZE = 40

/** A band from edge to edge that asks the guest to do something. */
export function DividerCard({
  title,
  description,
  iconUrl,
  emoji,
  buttonText,
  onButtonPress,
  button2Text,
  onButton2Press,
}: DividerCardProps) {
  // Two buttons side by side get equal fixed widths: on a screen 400 wide, 160 each plus the gap
  // of 12 make 332. Without a complete second button no width is set for the first.
  const width = button2Text && onButton2Press ? screenWidth * 0.4 : undefined
  // The double negations below matter: an empty string left over from `&&` would be rendered as
  // bare text, which React Native does not allow outside a text component.
  return (
    <Band>
      {emoji ? (
        <Title.semi>{emoji}</Title.semi>
      ) : (
        !!iconUrl && (
          <WebImage
            source={{ uri: iconUrl }}
            width={ICON_SIZE}
            height={ICON_SIZE}
            backgroundColor="transparent"
          />
        )
      )}
      <Body.semi fontWeight="lrg" textAlign="center">
        {title}
      </Body.semi>
      {!!description && (
        <Body.std color="gray5" textAlign="center">
          {description}
        </Body.std>
      )}
      <Row marginTop="tiny" style={{ gap: 12 }}>
        {!!buttonText && onButtonPress && (
          <CTAButton text={buttonText} width={width} onPress={onButtonPress} />
        )}
        {!!button2Text && onButton2Press && (
          <CTAButton text={button2Text} width={width} onPress={onButton2Press} />
        )}
      </Row>
    </Band>
  )
}

const Band = styled(View)(
  { alignItems: 'center', gap: 8 },
  applyTheme({ backgroundColor: 'borderColor', paddingVertical: 'std', paddingHorizontal: 'small' }),
)
