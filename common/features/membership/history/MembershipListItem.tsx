/*
 * Draws one entry in a list of the guest's records, with an optional heading, title, dates and
 * icon. Texts that are missing or empty take no line, except for the status, whose label is shown
 * in any case. The entry reacts to touch only if the caller passes onPress.
 */
import { Block, Row } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Text } from 'common/theme/Text'
import type { ThemeColor } from 'common/theme/Theme'
import { Body, StrongText } from 'common/theme/typography'
import { t } from 'i18next'
import { legibleShade } from '../results/legibleShade'

interface MembershipListItemProps {
  topText?: string
  title?: string
  /**
   * Shown as it stands, so the caller passes the whole sentence, including any label.
   */
  validUntil?: string
  /**
   * Only the date: the label "Application from" is put in front of it below.
   */
  validFrom?: string
  status?: string
  /**
   * The plain theme colour. It goes through legibleShade here, so callers need not adapt it first.
   */
  statusColor?: ThemeColor
  /**
   * Independent of onPress: an entry that can be pressed shows no caret unless this is set.
   */
  rightIconName?: 'caret-right'
  onPress?: () => void
}

export function MembershipListItem({
  topText,
  title,
  validUntil,
  validFrom,
  status,
  statusColor,
  rightIconName,
  onPress,
}: MembershipListItemProps) {
  // Without onPress a plain Row is used, so the entry does not look or act like something to
  // press.
  const Frame = onPress ? TouchableRow : Row

  return (
    <Frame alignItems="center" padding="small" onPress={onPress}>
      <Block flex={1} style={{ gap: 4 }}>
        {!!topText && (
          <Body.small numberOfLines={1}>
            <StrongText>{topText}</StrongText>
          </Body.small>
        )}
        {!!title && (
          <Body.lrg color="primary" fontWeight="small" numberOfLines={2}>
            {title}
          </Body.lrg>
        )}
        {!!validUntil && <Body.std numberOfLines={1}>{validUntil}</Body.std>}
        {!!validFrom && (
          <Body.std numberOfLines={1}>
            <Text>{t('Membership - List item - Application from', 'Application from')}: </Text>
            <StrongText>{validFrom}</StrongText>
          </Body.std>
        )}
        <Body.std numberOfLines={1}>
          <Text>{t('Membership - Redeemed Offer Status - Status', 'Status')}: </Text>
          <Body.std color={legibleShade(statusColor)} fontWeight="lrg">
            {status}
          </Body.std>
        </Body.std>
      </Block>
      {rightIconName && <KavuIcon name={rightIconName} />}
    </Frame>
  )
}
