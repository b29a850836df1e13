/*
 * Pairs each kind of landing block, told apart by its `__typename`, with a function that draws it.
 * Whoever renders a landing finds the row for a block and calls it with the block and the
 * landing's options. The row picks out the one field that holds its content and passes it to the
 * widget concerned, so the widgets need not know the shape of the blocks.
 */
import type { ContentLiveLandingLayoutDataFragment } from 'common/backend/operations.generated'
import { screenHeight } from 'common/theme/screenMetrics'
import type { ReactNode } from 'react'
import { LiveResortSummaryList } from '../resorts/LiveResortSummaryList'
import { SlopeMap } from '../slopeMap/SlopeMap'
import { SlopeMapCarousel } from '../slopeMap/SlopeMapCarousel'
import { SnowReportWidget } from '../snow/SnowReportWidget'
import { LiveSummary } from '../summary/LiveSummary'
import { LiveEntryCountCarousel } from '../visitors/LiveEntryCountWidget'
import { WeatherForecastsWidget } from '../weather/WeatherForecastsWidget'
import { LiveFeaturedWebcams } from '../webcams/LiveFeaturedWebcams'
import { LiveLakeTemperature } from './LiveLakeTemperature'

/**
 * The union of all kinds of block in the generated fragment. A kind added to the query joins it
 * once the types are generated again.
 */
export type LandingBlock = ContentLiveLandingLayoutDataFragment['data'][number]

export interface LandingOptions {
  /**
   * Reaches the slope map as `requeryOnResume`; the other rows take no notice of the options.
   */
  requerySlopeMapOnResume?: boolean
}

export type LandingWidget<Block = LandingBlock> = (block: Block, options: LandingOptions) => ReactNode

/** What draws each kind of block; a kind without a row is left out of the landing. */
export const landingWidgets: { [Block in LandingBlock as Block['__typename']]?: LandingWidget<Block> } = {
  ContentLiveLandingLayoutLiveSummary: ({ summary }) => <LiveSummary summary={summary} />,
  ContentLiveLandingLayoutLiveResortSummary: ({ resortSummaries }) => (
    <LiveResortSummaryList resortSummaries={resortSummaries} />
  ),
  ContentLiveLandingLayoutWeatherForecast: ({ weatherForecast }) => (
    <WeatherForecastsWidget forecasts={weatherForecast} />
  ),
  ContentLiveLandingLayoutSnowReport: ({ snowReport }) => <SnowReportWidget snowReport={snowReport} />,
  ContentLiveLandingLayoutLakeData: ({ lakes }) => <LiveLakeTemperature lakes={lakes} />,
  ContentLiveLandingLayoutWebcamCategoryGroup: ({ webcamGroup }) => (
    <LiveFeaturedWebcams group={webcamGroup} />
  ),
  // The id is also the key, so a block that changes to another map mounts a new one instead of
  // carrying over the state of the former. The map takes 55% of the screen's height: 440 on a
  // screen 800 high.
  ContentLiveLandingLayoutSlopeMapId: ({ slopeMap: id }, { requerySlopeMapOnResume }) => (
    <SlopeMap key={id} id={id} height={0.55 * screenHeight} requeryOnResume={requerySlopeMapOnResume} />
  ),
  ContentLiveLandingLayoutSlopeMapCarousel: ({ carouselData }) => <SlopeMapCarousel {...carouselData} />,
  ContentLiveLandingLayoutEntryCountConfig: ({ entryCount }) => (
    <LiveEntryCountCarousel entryCountConfig={entryCount} />
  ),
}
