/*
 * Draws the parts that surround a webcam picture in the gallery: the strip with its moving window,
 * the footer with caption and step buttons, an error text and a swipe hint. The parts keep no
 * state of their own. Sizes arrive as a WebcamPageState worked out in webcamPages, the scroll
 * position as a shared value, and the current index as a prop, while button presses go back out
 * through callbacks. The footer and the hint take their heights from the constants of webcamPages,
 * so the layout and the picture height computed there stay in step.
 */
import { twoDigits } from 'common/base/texts'
import { IconButton } from 'common/components/buttons/IconButton'
import { WebImage } from 'common/components/images/WebImage'
import { Block, CenteredContainer, Row } from 'common/components/layout'
import { SwipeHint } from 'common/components/panorama/SwipeHint'
import { valueAt } from 'common/components/scrollEffects'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body, Title } from 'common/theme/typography'
import { useIsDarkTheme } from 'common/theme/useTheme'
import { t } from 'i18next'
import { StyleSheet, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { breakTitle } from '../Webcam'
import {
  WEBCAM_GALLERY_BOTTOM_INSET,
  WEBCAM_GALLERY_FOOTER_HEIGHT,
  WEBCAM_GALLERY_IMAGE_HEIGHT,
  type WebcamGalleryCaption,
  type WebcamPageState,
} from './webcamPages'

/** The gallery is dark in every theme; in a dark one it takes other names to get there. */
export const useGalleryColors = (): Record<'ground' | 'header' | 'words', ThemeColor> =>
  useIsDarkTheme()
    ? { ground: 'tourDifficult', header: 'gray0', words: 'black' }
    : { ground: 'black', header: 'black', words: 'white' }

/**
 * scrollX is measured on the scale of page.image, the large picture, and not on that of the strip.
 */
interface IndicatorSliderProps {
  image: string
  page: WebcamPageState
  scrollX: SharedValue<number>
}

/** The whole picture in small, with a window over the part that is in view. */
export function WebcamGalleryImageIndicatorSlider({ image, page, scrollX }: IndicatorSliderProps) {
  // Pairs both ends of the large picture with both ends of the strip. With a picture 2400 wide and
  // a strip 152 wide, offset 0 belongs to 0 and offset 2400 to 152, the same ratio that gives the
  // window its width.
  const travel = { offsets: [0, page.image.width], values: [0, page.indicatorImage.width] }
  // Reading the shared value inside the animated style lets the window follow the scrolling
  // without a React render for each step.
  const position = useAnimatedStyle(() => ({ transform: [{ translateX: valueAt(scrollX.value, travel) }] }))
  return (
    <Block alignSelf="center" marginVertical="small" style={styles.strip}>
      <WebImage
        source={{ uri: image }}
        resizeMode="stretch"
        {...page.indicatorImage}
        onAge={leaveToPicture}
      />
      <View style={styles.cover} />
      <Animated.View testID="webcam-window" style={[styles.window, page.indicatorImageSlider, position]} />
    </Block>
  )
}

/** The large one says it. */
const leaveToPicture = () => {}

/**
 * The cover is drawn after the small picture and darkens it, then the window is drawn over the
 * cover and brightens the part in view. Both are positioned absolutely, so the picture alone gives
 * the strip its size, and what would stick out is cut off.
 */
const styles = StyleSheet.create({
  strip: { overflow: 'hidden' },
  cover: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  window: { position: 'absolute', backgroundColor: 'rgba(255, 255, 255, 0.4)' },
})

/**
 * The index counts from 0 and also picks the caption, so captions must stand in the same order as
 * the pictures.
 */
interface WebcamGalleryFooterProps {
  length: number
  index: number
  captions: WebcamGalleryCaption[]
  onNextPress: () => void
  onPreviousPress: () => void
}

export function WebcamGalleryFooter({ length, index, captions, ...steps }: WebcamGalleryFooterProps) {
  const { header, words } = useGalleryColors()
  // An index without a caption, as with an empty list, gives empty texts instead of an error.
  const { title = '', altitude = '' } = captions[index] ?? {}
  // The leading space belongs to the string because JSX drops the line break between the inner
  // number and this text.
  const count = ` | ${twoDigits(length)}`
  return (
    <Footer>
      <StepButton
        icon="caret-left"
        label={t('Webcam gallery - Previous button - label', 'Previous webcam')}
        color={header}
        backgroundColor={words}
        onPress={steps.onPreviousPress}
      />
      <CenteredContainer flex={1} paddingHorizontal="tiny">
        <Body.small maxFontSizeMultiplier={1.1} color="gray3">
          <Body.small maxFontSizeMultiplier={1.1} color={words}>
            {twoDigits(index + 1)}
          </Body.small>
          {count}
        </Body.small>
        <Title.small maxFontSizeMultiplier={1.1} color={words} numberOfLines={1}>
          {breakTitle(title, ' ')}
        </Title.small>
        <Body.small maxFontSizeMultiplier={1.1} color="gray3">
          {altitude}
        </Body.small>
      </CenteredContainer>
      <StepButton
        icon="caret-right"
        label={t('Webcam gallery - Next button - label', 'Next webcam')}
        color={header}
        backgroundColor={words}
        onPress={steps.onNextPress}
      />
    </Footer>
  )
}

const Footer = styled(Row)(
  { height: WEBCAM_GALLERY_FOOTER_HEIGHT, marginBottom: WEBCAM_GALLERY_BOTTOM_INSET, alignItems: 'center' },
  applyTheme({ paddingHorizontal: 'small', marginTop: 'tiny' }),
)

/**
 * The background is a theme colour name that applyTheme resolves. The footer passes its two
 * colours swapped, so the icon stands out from the button as the words do from the ground.
 */
const StepButton = styled(IconButton)<{ backgroundColor: ThemeColor }>(
  { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  ({ backgroundColor }) => applyTheme({ backgroundColor, borderRadius: 'xLrg' }),
)

export const WebcamGalleryErrorComponent = () => (
  <CenteredContainer flex={1}>
    <Body.std color="white" fontWeight="lrg">
      {t('Webcam Gallery Modal  - Error text', 'Something went wrong here...')}
    </Body.std>
  </CenteredContainer>
)

export const WebcamGalleryOnboardingOverylay = () => (
  <SwipeHint
    dimming={0.6}
    height={WEBCAM_GALLERY_IMAGE_HEIGHT}
    renderText={color => (
      <Body.std color={color} fontWeight="lrg" textAlign="center">
        {t(
          'Webcam gallery - Onboarding overlay - Onboarding text',
          'Swipe left or right to navigate through the webcam image',
        )}
      </Body.std>
    )}
  />
)
