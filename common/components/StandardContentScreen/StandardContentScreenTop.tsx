/*
 * Draws the top of a content screen: a column with the title and the category line, a button
 * beside it if there is one, a picture if there is one, and a closing hairline. The title element
 * is built once and placed above or below the category line, so it appears in one of the two
 * places. The button and the picture are components of their own, which are mounted only when
 * their data is there. They hold no state; what they show follows from their props and the theme.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import type { HeaderProps } from 'common/components/header/Header'
import { WebImage } from 'common/components/images/WebImage'
import { Block, ContentContainer, Hairline, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { KavuIcon } from 'common/theme/KavuIcon'
import { screenHeight, screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { useThemeComponents, useThemeSpaceSize } from 'common/theme/useTheme'
import type { ReactNode } from 'react'

export interface StandardContentScreenTopProps {
  title: string
  category?: string
  /**
   * Stands after the category in capitals, even when lowercaseCategory is set.
   */
  subcategory?: string
  /** Puts the category above the title. */
  categoryOnTop?: boolean
  /**
   * Leaves the category as it is written; nothing is turned into small letters.
   */
  lowercaseCategory?: boolean
  /**
   * An empty string counts as no picture.
   */
  image?: string
  /**
   * Left out, it becomes 15 % of the screen's height.
   */
  imageHeight?: number
  rightButton?: HeaderProps['rightButton']
  /**
   * Comes last in the text column, so with categoryOnTop it stands under the title.
   */
  renderUnderCategory?: () => ReactNode
}

export function StandardContentScreenTop({
  title,
  category,
  subcategory,
  categoryOnTop,
  lowercaseCategory,
  image,
  imageHeight,
  rightButton,
  renderUnderCategory,
}: StandardContentScreenTopProps) {
  const { fontWeight } = useThemeComponents().contentScreenTitle
  const heading = <Title.semi fontWeight={fontWeight}>{title}</Title.semi>
  // "news" becomes " · NEWS". The dot belongs to this part, so that it goes away together with the
  // subcategory.
  const addition = subcategory && ` · ${subcategory.toUpperCase()}`

  return (
    <ContentContainer>
      <Row paddingVertical="std">
        <Block flex={1} marginRight="std">
          {!categoryOnTop && <Block marginBottom="tiny">{heading}</Block>}
          <Body.std color="gray4">
            {lowercaseCategory ? category : category?.toUpperCase()}
            <Body.std color="gray6">{addition}</Body.std>
          </Body.std>
          {categoryOnTop && (
            <Block marginTop="tiny" marginRight="std">
              {heading}
            </Block>
          )}
          {renderUnderCategory?.()}
        </Block>
        {rightButton && <StandardContentScreenTopButton rightButton={rightButton} />}
      </Row>
      {!!image && <StandardContentScreenImage url={image} imageHeight={imageHeight} />}
      <Hairline />
    </ContentContainer>
  )
}

interface StandardContentScreenTopButtonProps {
  /**
   * The parent checks for a button first, which lets this component destructure it without a
   * guard.
   */
  rightButton: NonNullable<HeaderProps['rightButton']>
}

export function StandardContentScreenTopButton({
  rightButton: { onPress, icon, label, text, color, saving },
}: StandardContentScreenTopButtonProps) {
  // While saving, the icon stays in the layout at opacity 0, so that the button keeps its size and
  // the text below does not jump. The press is disabled for that time.
  return (
    <TopButton aria-label={label} onPress={onPress} disabled={saving}>
      {icon && <KavuIcon name={icon} iconSize="semi" color={color} style={{ opacity: saving ? 0 : 1 }} />}
      {!!text && (
        <Block marginTop="tiny">
          <Body.small color={color}>{text}</Body.small>
        </Block>
      )}
      {saving && <GlyphSpinner color="gray4" />}
    </TopButton>
  )
}

const TopButton = styled(Touchable)({ alignItems: 'center' })
/**
 * Taken out of the flow, it lies over the hidden icon instead of pushing the text down.
 */
const GlyphSpinner = styled(Spinner)({ position: 'absolute', top: 7.5 })

interface StandardContentScreenImageProps {
  url: string
  imageHeight?: number
}

/** Runs from edge to edge, although it stands between the gutters. */
export function StandardContentScreenImage({
  url,
  imageHeight = screenHeight * 0.15,
}: StandardContentScreenImageProps) {
  // The negative margin has to match the side padding of the container around the picture. If one
  // changes without the other, the picture no longer meets the edges of the screen.
  const gutter = useThemeSpaceSize('small')
  return (
    <WebImage
      source={{ uri: url }}
      width={screenWidth}
      height={imageHeight}
      style={{ marginHorizontal: -gutter }}
    />
  )
}
