/*
 * Frames the top of a detail screen: title, then children, then the action buttons. The buttons
 * sit outside the content container, so its gap of 8 does not apply to them.
 */
import { readableTitle } from 'common/base/texts'
import { ButtonCarousel } from 'common/components/carousels/ButtonCarousel'
import { Block, ContentContainer } from 'common/components/layout'
import { Title } from 'common/theme/typography'
import type { ReactNode } from 'react'

interface ExploreDetailTopWrapperProps {
  title: string
  /**
   * ExploreTourTop passes none, and the carousel with its margin is then left out.
   */
  actionButtons?: ReactNode
  children?: ReactNode
}

export const ExploreDetailTopWrapper = ({ title, actionButtons, children }: ExploreDetailTopWrapperProps) => (
  <Block paddingVertical="std">
    <ContentContainer style={{ gap: 8 }}>
      <Title.std role="heading" numberOfLines={4}>
        {readableTitle(title)}
      </Title.std>
      {children}
    </ContentContainer>
    {actionButtons && <ButtonCarousel marginTop="small">{actionButtons}</ButtonCarousel>}
  </Block>
)
