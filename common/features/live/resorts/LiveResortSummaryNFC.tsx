/*
 * Draws a resort's summary as a card with a header, a row of webcam pictures and the figures of
 * the day. The theme's `type` decides the behaviour: an always expanded card opens the resort on a
 * press and has a "More" button in its header, while the other types fold and unfold and show a
 * button to the resort below the figures. The fold state lives in the card and is passed to the
 * header, which only turns its arrow by it. Both ways to the resort end in `openResort`.
 */
import type { ContentLiveResortSummaryDataFragment as ResortSummary } from 'common/backend/operations.generated'
import { CTAButton } from 'common/components/buttons/CTAButton'
import { WebImage } from 'common/components/images/WebImage'
import { Block, CenteredContainer, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { animateLinear } from 'common/theme/animateLinear'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { isTablet } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { useThemeComponents, useThemeTouchableSize } from 'common/theme/useTheme'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { SummaryStatRows } from '../summary/SummaryStatRows'
import {
  getInitialContainerCollapsedState,
  getSummaryWeatherStat,
  statsOfToday,
} from '../summary/summaryStats'
import { CurrentWeatherIcon } from '../weather/CurrentWeatherIcon'
import { webcamImageAt } from '../webcams/Webcam'
import { openResort } from './openResort'

/** The card of one resort. The theme says whether a press on it opens the resort or folds the card. */
export const LiveResortSummaryNFC = observer(function LiveResortSummaryNFC({
  summary,
  livePageReference,
  webcams,
}: ResortSummary) {
  const { type, ctaButtonTextTransform } = useThemeComponents().liveResortSummary
  const buttonHeight = useThemeTouchableSize('small')
  // Read from the theme on the first render only; after that the guest's presses decide. Without a
  // preset from the theme the card starts open.
  const [collapsed, setCollapsed] = useState(getInitialContainerCollapsedState(type) ?? false)
  const isCollapsible = type !== 'always-expanded'
  // Undefined when the day has no weather figure; the header then leaves out the icon and the
  // subtitle.
  const weather = getSummaryWeatherStat(statsOfToday(summary))

  const open = () => openResort(livePageReference)
  const toggle = () => {
    animateLinear()
    setCollapsed(!collapsed)
  }

  // While folded, the card is a single element to a screen reader. Unfolded it must not be,
  // because grouping would make the button inside unreachable.
  return (
    // No button itself, since it holds one.
    <Card inDrawer accessibilityRole="none" accessible={collapsed} onPress={isCollapsible ? toggle : open}>
      <LiveResortSummaryNFCHeader
        livePageReference={livePageReference}
        title={summary.title}
        subtitle={weather?.subtitle}
        weatherCode={weather?.weatherCode}
        collapsed={collapsed}
        type={type}
      />
      {!collapsed && (
        <Block marginTop="xSmall">
          {webcams.length > 0 && <WebcamRow webcams={webcams} />}
          <SummaryStatRows summary={summary} inResortNFC />
          {isCollapsible && (
            <Row justifyContent="flex-end" marginTop="std" marginRight="small">
              <CTAButton
                text={t('Live - Resort summary - See overview button', 'See overview')}
                textTransform={ctaButtonTextTransform}
                height={buttonHeight}
                flexWrap
                inDrawer
                onPress={open}
              />
            </Row>
          )}
        </Block>
      )}
    </Card>
  )
})

/**
 * A styled component made once at module level. Made inside the card it would be a new type on
 * each render, and the content would remount.
 */
const Card = styled(Touchable)(({ theme }) => applyTheme(theme.components.liveResortSummary.containerProps))

interface HeaderProps {
  livePageReference: string
  title: string
  subtitle?: string
  /**
   * Compared with undefined in the header, not tested for truth, so that the code 0 still gets its
   * icon.
   */
  weatherCode?: number
  collapsed: boolean
  type: string
}

const WEATHER_SIZE = isTablet ? 40 : 32

function LiveResortSummaryNFCHeader({
  livePageReference,
  title,
  subtitle,
  weatherCode,
  collapsed,
  type,
}: HeaderProps) {
  const buttonHeight = useThemeTouchableSize('small')
  // The same test as in the card. The two have to agree, or a card would show an arrow that does
  // not fold it, or a "More" button beside one that does.
  const isCollapsible = type !== 'always-expanded'
  // Serves as the visible text and as the start of the spoken label, as in "More: North". The
  // title is added there because the cards' buttons would otherwise all sound the same.
  const more = t('Live - Resort summary - More button', 'More')
  return (
    <Row alignItems="center" marginHorizontal="small">
      {isCollapsible && weatherCode !== undefined && (
        <CurrentWeatherIcon code={weatherCode} width={WEATHER_SIZE} height={WEATHER_SIZE} />
      )}
      <Block flex={1} marginLeft={isCollapsible ? 'small' : 'none'}>
        <Title.small>{title}</Title.small>
        {!!subtitle && <Body.small color="gray4">{subtitle}</Body.small>}
      </Block>
      {isCollapsible ? (
        <Badge width={28} height={28}>
          <KavuIcon name={collapsed ? 'caret-down' : 'caret-up'} iconSize="xSmall" color="white" />
        </Badge>
      ) : (
        <Block>
          <CTAButton
            text={more}
            aria-label={`${more}: ${title}`}
            height={buttonHeight}
            flexWrap
            onPress={() => openResort(livePageReference)}
          />
        </Block>
      )}
    </Row>
  )
}

const Badge = styled(CenteredContainer)(
  applyTheme({ backgroundColor: 'accentColorDark', borderRadius: 'xLrg' }),
)

/**
 * Of six webcams the first four are shown. Two webcams get half of the width each, since the
 * pictures stretch evenly.
 */
const THUMBNAILS = 4

/** Up to four pictures share the card's width. Their addresses, and so the pictures, change every five minutes. */
const WebcamRow = observer(function WebcamRow({ webcams }: Pick<ResortSummary, 'webcams'>) {
  // Reading the time from the store inside an observer is what redraws the row when that time
  // moves on, and each redraw works out the addresses anew.
  const { referenceDateTime } = useGlobalContext().timeStore
  return (
    <Row marginBottom="small" style={{ gap: 1 }}>
      {webcams.slice(0, THUMBNAILS).map(({ id, image }) => (
        <WebImage
          key={id}
          source={{ uri: webcamImageAt(image.thumbnail, referenceDateTime) }}
          height={70}
          backgroundColor="gray1"
          style={{ flex: 1 }}
        />
      ))}
    </Row>
  )
})
