/*
 * Draws one stat of a summary as a card with a picture on the left and two lines of words on the
 * right. The exported block picks a component by the stat's type; each of these only chooses its
 * picture and passes the words on to one generic block. That block alone decides on padding, text
 * sizes, frame and link. Spacing and inResortNFC travel through all the layers untouched.
 */
import { WebImage } from 'common/components/images/WebImage'
import { Block, Row, type SpacingProps } from 'common/components/layout'
import { StatusCircle } from 'common/components/StatusCircle'
import { Touchable } from 'common/components/touchables'
import { WeatherImage } from 'common/components/Weather/WeatherIcon'
import { SNOWFALL_PICTURE } from 'common/components/Weather/weatherPictures'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { isSmallScreen, isTablet } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { useIsDarkTheme, useThemeComponents } from 'common/theme/useTheme'
import type { ReactNode } from 'react'
import { Image } from 'react-native'
import { CurrentWeatherIcon } from '../weather/CurrentWeatherIcon'
import type { StatOf, SummaryStat } from './summaryStats'

const ICON_SIZE = isTablet ? 50 : 40
const iconSize = { width: ICON_SIZE, height: ICON_SIZE }
// On a narrow phone the words need the room.
const PADDING = isSmallScreen ? 'tiny' : 'xSmall'
/**
 * The tablet is asked first, so a small screen only counts among phones.
 */
const ICON_GAP = isTablet ? 'small' : isSmallScreen ? 'micro' : 'xSmall'
/**
 * Twice this is the width of the picture column: 50 on a tablet, as wide as an icon, and 46 on a
 * phone, where an icon of 40 is centred with 3 to spare on each side. So the words line up under
 * rings and icons alike.
 */
const RING_RADIUS = isTablet ? 25 : 23

interface CardProps extends SpacingProps {
  /** Flat and without a link: the card of the resort around it takes the press. */
  inResortNFC?: boolean
}

type StatProps<Stat> = CardProps & { stat: Stat }

/**
 * The switch on __typename narrows the stat, so each block gets the fields of its own kind.
 */
export function LiveSummaryStatBlock({ stat, ...card }: StatProps<SummaryStat>) {
  switch (stat.__typename) {
    case 'ContentLiveSummaryStatOpenStatus':
      return <LiveSummaryStatOpenStatusBlock stat={stat} {...card} />
    case 'ContentLiveSummaryStatSnowDepth':
      return <LiveSummaryStatSnowDepthBlock stat={stat} {...card} />
    case 'ContentLiveSummaryStatSnowFall':
      return <LiveSummaryStatSnowFallBlock stat={stat} {...card} />
    case 'ContentLiveSummaryStatWeather':
      return <LiveSummaryStatWeatherBlock stat={stat} {...card} />
    default:
      // A kind this app does not know draws nothing. It still has its place in the pair, and its
      // neighbour then fills the row.
      return null
  }
}

/**
 * Picks the shared fields by name, so that spreading them does not carry id or the fields of one
 * kind into the spacing props.
 */
const wordsOf = ({ title, subtitle, deepLinkUrl }: SummaryStat) => ({ title, subtitle, deepLinkUrl })

function LiveSummaryStatOpenStatusBlock({ stat, ...card }: StatProps<StatOf<'OpenStatus'>>) {
  // The icon name comes as a plain string from the backend; the cast does not check that the glyph
  // exists. Null becomes undefined.
  const icon = (
    <StatusCircle
      open={stat.open}
      preparing={stat.pending}
      closed={stat.closed}
      nonOperational={stat.nonOperational}
      radius={RING_RADIUS}
      donutWidth={6}
      iconName={(stat.icon as IconGlyphName | null) ?? undefined}
      iconSize="xSmall"
      iconColor="black"
    />
  )
  return <LiveSummaryGenericBlock icon={icon} {...wordsOf(stat)} {...card} />
}

function LiveSummaryStatSnowDepthBlock({ stat, ...card }: StatProps<StatOf<'SnowDepth'>>) {
  const { snowDepthStat } = useThemeComponents().liveSummary
  // A picture from the content goes before that of the theme; a missing or empty address falls
  // back to the theme.
  const icon = stat.snowDepthIconUrl ? (
    <WebImage source={{ uri: stat.snowDepthIconUrl }} backgroundColor="transparent" {...iconSize} />
  ) : (
    <Image source={snowDepthStat.icon} style={iconSize} />
  )
  return <LiveSummaryGenericBlock icon={icon} {...wordsOf(stat)} {...card} />
}

function LiveSummaryStatSnowFallBlock({ stat, ...card }: StatProps<StatOf<'SnowFall'>>) {
  const icon = <WeatherImage picture={SNOWFALL_PICTURE} {...iconSize} />
  return <LiveSummaryGenericBlock icon={icon} {...wordsOf(stat)} {...card} />
}

function LiveSummaryStatWeatherBlock({ stat, ...card }: StatProps<StatOf<'Weather'>>) {
  const icon = <CurrentWeatherIcon code={stat.weatherCode} {...iconSize} />
  return <LiveSummaryGenericBlock icon={icon} {...wordsOf(stat)} {...card} />
}

/**
 * Derived from wordsOf, so a field added there becomes a prop here as well.
 */
interface GenericBlockProps extends CardProps, ReturnType<typeof wordsOf> {
  icon: ReactNode
}

function LiveSummaryGenericBlock({
  icon,
  title,
  subtitle,
  deepLinkUrl,
  inResortNFC,
  ...spacing
}: GenericBlockProps) {
  const isDarkTheme = useIsDarkTheme()
  const { canDeepLinkSummaryElements } = useThemeComponents().liveSummary
  // Picks components, not styles: where the theme lets summary elements link, both lines are one
  // size smaller.
  const [Figure, Caption] = canDeepLinkSummaryElements ? [Body.small, Body.tiny] : [Body.std, Body.small]
  // Inside a resort's card the padding is that card's own.
  const padding = inResortNFC ? 'none' : PADDING
  // Built once and used in all three forms below: flat, framed with a link, and framed without.
  const content = (
    <Row alignItems="center" paddingVertical={padding} paddingLeft={padding}>
      <Block width={2 * RING_RADIUS} alignItems="center">
        {icon}
      </Block>
      <Block flex={1} marginLeft={ICON_GAP}>
        <Figure fontWeight="lrg" color="titleTextColor">
          {title}
        </Figure>
        <Caption maxFontSizeMultiplier={isSmallScreen ? 1 : 1.2} color={isDarkTheme ? 'gray5' : 'gray4'}>
          {subtitle}
        </Caption>
      </Block>
    </Row>
  )

  // Returns before deepLinkUrl is looked at: a Touchable in here would catch the press meant for
  // the card around it.
  if (inResortNFC) {
    return (
      <Block flex={1} {...spacing}>
        {content}
      </Block>
    )
  }
  // The frame stays the same with or without a link. Inside it the Touchable grows to the full
  // height, so the whole card can be pressed even if its neighbour is taller.
  return (
    <Tile flex={1} justifyContent="center" {...spacing}>
      {deepLinkUrl ? (
        <Touchable
          style={{ flexGrow: 1, justifyContent: 'center' }}
          onPress={() => navigateToUrl(deepLinkUrl)}
        >
          {content}
        </Touchable>
      ) : (
        content
      )}
    </Tile>
  )
}

const Tile = styled(Block)(
  applyTheme({ backgroundColor: 'white', borderWidth: 'semi', borderColor: 'gray2', borderRadius: 'semi' }),
)
