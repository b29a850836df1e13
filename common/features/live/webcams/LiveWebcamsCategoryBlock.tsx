import { ButtonCarousel } from 'common/components/carousels/ButtonCarousel'
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { WebImage } from 'common/components/images/WebImage'
import { Block, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import type { ThemeSpace } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { useThemeComponents, useThemeMaxContentWidth, useThemeSpaceSize } from 'common/theme/useTheme'
import { observer } from 'mobx-react-lite'
import { Fragment } from 'react'
import { useWebcamGallery } from './gallery/useWebcamGallery'
import { breakTitle, type Webcam, webcamAltitude, webcamImageAt } from './Webcam'

interface LiveWebcamsCategoryBlockProps {
  category: { id: string; title: string }
  webcams: Webcam[]
  marginTop: ThemeSpace
}

/** The webcams of one location. */
export const LiveWebcamsCategoryBlock = observer(function LiveWebcamsCategoryBlock({
  category,
  webcams,
  marginTop,
}: LiveWebcamsCategoryBlockProps) {
  const { exploreConfig, timeStore } = useGlobalContext()
  const { layout } = useThemeComponents().liveWebcamScreen
  const { gallery, openAt } = useWebcamGallery(category.title, webcams)

  const tiles = webcams.map((webcam, position) => (
    <Fragment key={webcam.id}>
      {exploreConfig.renderWebcamScreenBlockItem?.(webcam, () => openAt(position)) ?? (
        <WebcamColumnImage
          url={webcamImageAt(webcam.image.thumbnail, timeStore.referenceDateTime)}
          text={webcam.title}
          altitude={webcam.location.alt}
          right={position % 2 === 1}
          onPress={() => openAt(position)}
        />
      )}
    </Fragment>
  ))

  return (
    <Block marginTop={marginTop}>
      <SectionHeadline headline={category.title} contentMargin />
      {layout === 'horizontal' ? (
        <ButtonCarousel rightSpacing="small">{tiles}</ButtonCarousel>
      ) : (
        <Row flexWrap="wrap" marginLeft="small">
          {tiles}
        </Row>
      )}
      {gallery}
    </Block>
  )
})

interface WebcamColumnImageProps {
  url: string
  text: string
  altitude: number | null
  /** The right one of a pair. */
  right: boolean
  onPress: () => void
}

function WebcamColumnImage({ url, text, altitude, right, onPress }: WebcamColumnImageProps) {
  const width = Math.floor((useThemeMaxContentWidth() - useThemeSpaceSize('tiny')) / 2)
  return (
    <Block width={width} marginRight={right ? 'none' : 'tiny'} marginBottom="small">
      <Touchable aria-label={breakTitle(text, ' ')} onPress={onPress}>
        <WebImage source={{ uri: url }} width={width} height={0.75 * width} />
      </Touchable>
      <Row marginTop="tiny" marginRight="micro">
        <Block flex={1} marginRight="xSmall">
          <Body.std color="gray6">{breakTitle(text)}</Body.std>
        </Block>
        <Body.std color="gray6">{webcamAltitude(altitude)}</Body.std>
      </Row>
    </Block>
  )
}
