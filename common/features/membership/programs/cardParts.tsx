import { settings } from 'common/base/settings/settings'
import { CTAButton } from 'common/components/buttons/CTAButton'
import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { WebImage } from 'common/components/images/WebImage'
import { Block, ContentContainer, Row } from 'common/components/layout'
import { MarkdownBodyText } from 'common/components/texts/MarkdownText'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Title } from 'common/theme/typography'
import { useThemeTouchableSize } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { legibleShade } from '../results/legibleShade'
import type { MembershipStateOverlay } from './membershipStates'

const HEIGHT_BY_WIDTH = 269 / 412

export const cardHeightFor = (width: number) => width * HEIGHT_BY_WIDTH

const Frame = styled(View)(
  applyTheme({ borderRadius: 'lrg', shadow: 'std', backgroundColor: 'appBackgroundColor' }),
)
const Picture = styled(WebImage)(applyTheme({ borderRadius: 'lrg' }))

/** Children lie over the picture. */
export function CardPicture({
  image,
  width,
  children,
}: {
  image?: string | null
  width: number
  children?: ReactNode
}) {
  return (
    <Frame>
      <Picture
        source={{ uri: image ?? '' }}
        width={width}
        height={cardHeightFor(width)}
        resizeMode="stretch"
        backgroundColor="transparent"
      />
      {children}
    </Frame>
  )
}

export const StateGround = styled(Row)<{ overlay: MembershipStateOverlay }>(
  { alignItems: 'center' },
  ({ overlay }) =>
    applyTheme({ backgroundColor: legibleShade(overlay.color ?? 'gray5'), borderRadius: 'lrg' }),
)

export function MembershipToOffersCtaButton() {
  const height = useThemeTouchableSize('std')
  const button = {
    height,
    marginTop: 'small',
    onPress: () => navigateToExploreScreen('MembershipOffersList'),
  } as const

  return settings.app.projectId === 'lorvent' ? (
    <FullWidthButton {...button}>
      {t('Membership - Landing - Offers button text', 'Guest card offers')}
    </FullWidthButton>
  ) : (
    <CTAButton
      {...button}
      flexWrap
      text={t('Membership - Landing - go to offers button text', 'TO THE OFFERS')}
    />
  )
}

export function MembershipDetailStateDescriptionText({
  title,
  description,
}: {
  title?: string | null
  description?: string | null
}) {
  return (
    <ContentContainer>
      <Block marginBottom="tiny">
        <Title.std>{title}</Title.std>
      </Block>
      <MarkdownBodyText>{description ?? ''}</MarkdownBodyText>
      <MembershipToOffersCtaButton />
    </ContentContainer>
  )
}
