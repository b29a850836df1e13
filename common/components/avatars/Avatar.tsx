/*
 * Shows round pictures of people, with a name above and a pill below if they are given. Avatar
 * does the drawing; AvatarWithRank wraps it and puts a badge on it through the Overlay slot.
 * FindFriendAvatarButton and AvatarContentLoader share its default size, so they fit into the same
 * row. The styled parts at the end take their colours as props and resolve them through the theme.
 */
import { WebImage } from 'common/components/images/WebImage'
import { Block, CenteredContainer, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeIconSize } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { ComponentType } from 'react'
import { View, type ViewStyle } from 'react-native'
import { DashedCircle } from './DashedCircle'

/**
 * Default diameter for the four components here.
 */
const SIZE = 60
const LONGEST_NAME = 13

interface AvatarProps {
  /**
   * Null, undefined and an empty string all show the placeholder icon.
   */
  url?: string | null
  size?: number
  showBorder?: boolean
  /**
   * Has an effect only together with a picture.
   */
  showShadow?: boolean
  borderColor?: ThemeColor
  /** Stands in a pill under the circle. */
  stat?: string
  /**
   * Stands in the pill, so it needs a stat to show.
   */
  statIcon?: IconGlyphName
  placeholderIcon?: IconGlyphName
  /**
   * Rendered beside the circle in a view that wraps just the two, so an absolute position counts
   * from the circle and not from the name or the pill.
   */
  Overlay?: ComponentType
  name?: string
  onPress?: () => void
  /** Says what a press does. */
  'aria-label'?: string
}

/**
 * Thirteen characters stay whole; from fourteen on, the first thirteen are kept and dots added. A
 * space at the cut is removed, so that the dots follow a letter.
 */
const shorten = (name: string) =>
  name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME).trimEnd()}...` : name

/** A person's picture in a circle. */
export function Avatar({
  url,
  size = SIZE,
  showBorder,
  showShadow,
  borderColor = 'accentColorDark',
  stat,
  statIcon,
  placeholderIcon = 'user',
  Overlay,
  name,
  onPress,
  'aria-label': label,
}: AvatarProps) {
  // Built once for both the pressable and the plain form below.
  const content = (
    <>
      {!!name && <Body.small>{shorten(name)}</Body.small>}
      <View>
        <Circle
          width={size}
          height={size}
          outline={showBorder ? borderColor : undefined}
          isRaised={!!url && showShadow}
        >
          {url ? (
            <WebImage
              source={{ uri: url }}
              width="100%"
              height="100%"
              backgroundColor="white"
              style={{ borderRadius: size / 2 }}
            />
          ) : (
            <KavuIcon name={placeholderIcon} iconSize="semi" />
          )}
        </Circle>
        {Overlay && <Overlay />}
      </View>
      {!!stat && (
        <Pill outline={borderColor}>
          {statIcon && <KavuIcon name={statIcon} iconSize="tiny" style={{ marginRight: 2 }} />}
          <Body.small>{stat}</Body.small>
        </Pill>
      )}
    </>
  )
  // The label goes to the touchable alone; without onPress it is not used.
  return onPress ? (
    <Touchable style={column} onPress={onPress} aria-label={label}>
      {content}
    </Touchable>
  ) : (
    <View style={column}>{content}</View>
  )
}

interface AvatarWithRankProps extends AvatarProps {
  /**
   * The badge grows with the avatar but not with this text, so it suits short ranks.
   */
  rank: number | string
  alignSelf?: ViewStyle['alignSelf']
}

/**
 * The defaults for size and border colour are repeated here because the badge needs both values
 * itself. Overlay is set after the spread, so one passed by the caller is replaced.
 */
export function AvatarWithRank({
  rank,
  size = SIZE,
  borderColor = 'accentColorDark',
  alignSelf = 'flex-start',
  ...avatar
}: AvatarWithRankProps) {
  // The badge measures 35 % of the avatar, 21 points at the default 60. Its text takes the larger
  // style only above 80.
  const Rank = size > 80 ? Body.std : Body.tiny
  return (
    <Block alignSelf={alignSelf}>
      <Avatar
        {...avatar}
        size={size}
        borderColor={borderColor}
        Overlay={() => (
          <RankBadge width={size * 0.35} height={size * 0.35} fill={borderColor}>
            <Rank color="white" fontWeight="lrg">
              {rank}
            </Rank>
          </RankBadge>
        )}
      />
    </Block>
  )
}

interface FindFriendAvatarButtonProps extends Pick<AvatarProps, 'size' | 'onPress' | 'borderColor'> {
  icon?: IconGlyphName
  iconSize?: ThemeIconSize
  title?: string
}

/**
 * The default title is evaluated on each call, so it follows the current language. Without a
 * border colour, DashedCircle decides.
 */
export function FindFriendAvatarButton({
  size = SIZE,
  onPress,
  icon = 'user-add',
  iconSize = 'semi',
  borderColor,
  title = t('FindFriendAvatarButton - button text', 'Find a friend'),
}: FindFriendAvatarButtonProps) {
  return (
    <Touchable style={column} onPress={onPress}>
      <Body.small>{title}</Body.small>
      <DashedCircle size={size} borderColor={borderColor}>
        <KavuIcon name={icon} iconSize={iconSize} />
      </DashedCircle>
    </Touchable>
  )
}

export function AvatarContentLoader({ size = SIZE }: { size?: number }) {
  // Has the size and roundness of the finished avatar, so the circle does not shift when the data
  // arrives.
  return <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: '#f3f3f3' }} />
}

/**
 * Keeps the column as narrow as its content, so the touch area does not stretch across the parent.
 */
const column: ViewStyle = { alignItems: 'center', alignSelf: 'flex-start' }

/**
 * Without an outline, the width is undefined as well, so no border is drawn.
 */
const Circle = styled(CenteredContainer)<{ outline?: ThemeColor; isRaised?: boolean }>(
  ({ outline, isRaised }) =>
    applyTheme({
      backgroundColor: 'white',
      borderRadius: 'xLrg',
      borderColor: outline,
      borderWidth: outline && 'lrg',
      shadow: isRaised ? 'semi' : undefined,
    }),
)

/**
 * The negative margin pulls the pill up over the lower edge of the circle.
 */
const Pill = styled(Row)<{ outline: ThemeColor }>(
  { alignItems: 'center', marginTop: -8, paddingHorizontal: 6 },
  ({ outline }) =>
    applyTheme({ backgroundColor: 'white', borderRadius: 'lrg', borderWidth: 'semi', borderColor: outline }),
)

/**
 * Sticks out of the upper right corner by 4 and 2 points. The white border sets it off from the
 * circle's border, which has the same colour as its fill.
 */
const RankBadge = styled(CenteredContainer)<{ fill: ThemeColor }>(
  { position: 'absolute', right: -4, top: -2 },
  ({ fill }) =>
    applyTheme({ backgroundColor: fill, borderRadius: 'xLrg', borderWidth: 'lrg', borderColor: 'white' }),
)
