/*
 * Draws a keycard from its props alone, without a store. The upper part carries the picture with a
 * label and logo over it, the lower part the number, ticket, holder and validity. Lines without a
 * value are left out, so the same card serves with a number only or with a full ticket.
 */
import { fullName } from 'common/base/texts'
import { WebImage } from 'common/components/images/WebImage'
import { Block, Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { StyleSheet, View } from 'react-native'

interface DigitalKeycardProps {
  keycardNumber?: string
  ticketName?: string
  ticketNumber?: string
  firstName?: string | null
  lastName?: string | null
  /**
   * Has three states: true gives a green check, false a red cross, and undefined no icon. The icon
   * stands beside the ticket name, so without a name it is not shown.
   */
  valid?: boolean
  validUntil?: string
  /**
   * Switches the picture, the color behind it and the color of label and logo together.
   */
  locked?: boolean
  keycardImage?: string
  lockedKeyCardImage?: string
  keycardLogo: IconGlyphName
}

/**
 * On a screen 400 wide the card is 248 wide and at least 372 high.
 */
const WIDTH = 0.62 * screenWidth
const RADIUS = 16

/** A keycard as a picture; it shows what it is given. */
export function DigitalKeycard(props: DigitalKeycardProps) {
  const { keycardNumber, ticketName, ticketNumber, valid, validUntil, locked } = props
  // The names are picked out of the props; when the result is empty, the holder's line is left
  // out.
  const holder = fullName(props)
  const labelColor = locked ? 'gray3' : 'white'

  return (
    <Card>
      <Top>
        <WebImage
          source={{ uri: locked ? props.lockedKeyCardImage : props.keycardImage }}
          backgroundColor={locked ? 'gray5' : 'actionTextColor'}
          style={StyleSheet.absoluteFill}
        />
        <Row alignItems="center" justifyContent="space-between">
          <Label color={labelColor}>{t('Digital Keycard - Digital keycard', 'Digital keycard')}</Label>
          <KavuIcon name={props.keycardLogo} color={labelColor} style={{ fontSize: 30 }} />
        </Row>
      </Top>
      <Block padding="xSmall" justifyContent="flex-end">
        {!!keycardNumber && <Body.small>{keycardNumber}</Body.small>}
        {!!ticketName && (
          <Row alignItems="center">
            <Body.lrg style={{ flexShrink: 1 }}>{ticketName}</Body.lrg>
            {valid !== undefined && (
              <Validity name={valid ? 'check-circle' : 'cancel-circle'} color={valid ? 'green1' : 'red1'} />
            )}
          </Row>
        )}
        {!!holder && <Body.semi fontWeight="semi">{holder}</Body.semi>}
        <Row>
          <Block flex={1}>{!!validUntil && <Body.small>{validUntil}</Body.small>}</Block>
          {!!ticketNumber && <Body.small>{ticketNumber}</Body.small>}
        </Row>
      </Block>
    </Card>
  )
}

/**
 * Only the minimum height is set, so a long ticket name makes the card grow instead of being cut
 * off.
 */
const Card = styled(View)(
  { width: WIDTH, minHeight: 1.5 * WIDTH, borderRadius: RADIUS },
  applyTheme({ backgroundColor: 'white', shadow: 'std' }),
)
/**
 * Takes the height that the texts leave free. The picture fills it edge to edge, so the upper
 * corners are rounded and clipped here. On the card itself, clipping would cut off the shadow on
 * iOS.
 */
const Top = styled(View)({
  flexGrow: 1,
  justifyContent: 'flex-end',
  paddingHorizontal: 12,
  paddingBottom: 16,
  borderTopLeftRadius: RADIUS,
  borderTopRightRadius: RADIUS,
  overflow: 'hidden',
})
const Label = styled(Body.tiny)({ fontSize: 10, letterSpacing: 1, textTransform: 'uppercase' })
const Validity = styled(KavuIcon)({ fontSize: 24 }, applyTheme({ marginLeft: 'tiny' }))
