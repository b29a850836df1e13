/*
 * Draws a headline and text above a wide picture, on which a further text can stand; the whole is
 * one touchable.
 */
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { CardImage } from 'common/components/images/CardImage'
import { Block, CenteredCoverContainer } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Title } from 'common/theme/typography'
import { useThemeMaxContentWidth } from 'common/theme/useTheme'

interface FullWidthCardProps {
  image: string
  headline: string
  text: string
  /** Stands on the picture. */
  imageText?: string
  onPress: () => void
}

/**
 * The width comes from a hook called within the markup, so that element must not become
 * conditional. The text shares a block with the picture alone, so its cover layer does not reach
 * over the headline.
 */
export const FullWidthCard = ({ image, headline, text, imageText, onPress }: FullWidthCardProps) => (
  <Touchable inDrawer activeOpacity={0.8} onPress={onPress}>
    <SectionHeadline headline={headline} subHeadline={text} />
    <Block>
      <CardImage image={image} width={useThemeMaxContentWidth()} height={200} bottomSpacing={false} />
      {!!imageText && (
        <CenteredCoverContainer>
          <ImageText color="white" textAlign="center" numberOfLines={3}>
            {imageText}
          </ImageText>
        </CenteredCoverContainer>
      )}
    </Block>
  </Touchable>
)

/**
 * The shadow helps the white text stand out from bright pictures.
 */
const ImageText = styled(Title.lrg)(applyTheme({ textShadow: 'std', marginHorizontal: 'small' }))
