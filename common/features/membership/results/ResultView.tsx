/*
 * Lays out the result of an operation: a header with an icon, scrollable content and an optional
 * button below it. ResultView is the common frame, and RedeemedView fills it for a redeemed offer,
 * with the moment of redemption above any further content. Success is the default, so a failure
 * has to be passed explicitly.
 */
import { FullScreenScrollView } from 'common/components/basicScreens/FullScreenScrollView'
import { CircleIcon } from 'common/components/blocks/CircleIcon'
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import {
  Block,
  CenteredContainer,
  ContentContainer,
  ContentDivider,
  ModalFooterContainer,
} from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { hexToRgba } from 'common/theme/hexToRgba'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { useThemeColors } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { ComponentProps, ReactNode } from 'react'
import { MomentOfResult } from './infoItems'

interface MembershipSuccessHeaderProps {
  title: string
  subTitle: string
  isSuccess?: boolean
}

/**
 * The icon of size 64 sits centred in this box of 100, which leaves a rim of 18 on each side.
 */
const Halo = styled(CenteredContainer)(
  { width: 100, height: 100 },
  applyTheme({ borderRadius: 'xLrg', marginBottom: 'small' }),
)

export function MembershipSuccessHeader({ title, subTitle, isSuccess = true }: MembershipSuccessHeaderProps) {
  // Not the accent: at a counter a warm one is taken for red.
  const color = isSuccess ? 'green1' : 'red3'
  // The colours are needed as values here, because the background is a plain style and hexToRgba
  // computes with the hex code. The icon takes theme names instead.
  const colors = useThemeColors()

  return (
    <ContentContainer alignItems="center" role="alert">
      <Halo style={{ backgroundColor: isSuccess ? colors.green3 : hexToRgba(colors.red3, 0.5) }}>
        <CircleIcon
          name={isSuccess ? 'check' : 'cancel'}
          size={64}
          iconSize="lrg"
          color={color}
          iconColor={isSuccess ? 'white' : 'red1'}
          borderColor=""
        />
      </Halo>
      <Title.lrg>{title}</Title.lrg>
      <Block marginTop="tiny">
        <Body.semi textAlign="center">{subTitle}</Body.semi>
      </Block>
    </ContentContainer>
  )
}

/**
 * The props are spread last, so a caller can override the colours too.
 */
export const GreenButton = (props: ComponentProps<typeof StandardButton>) => (
  <StandardButton
    backgroundColor="green1"
    borderColor="green1"
    textColor="white"
    loadingColor="white"
    {...props}
  />
)

interface ResultViewProps extends MembershipSuccessHeaderProps {
  onClose: () => void
  /** Without a press there is no button. */
  onPress?: () => void
  buttonText?: string
  children: ReactNode
}

/** Fills a modal with how an activation or a redemption ended. */
export function ResultView({ onClose, onPress, buttonText = '', children, ...header }: ResultViewProps) {
  // What remains in header is the title, the subtitle and isSuccess. The footer stands outside the
  // scroll view, so the button stays in place however long the content is.
  return (
    <>
      <ModalHeader hideModal={onClose} noShadow />
      <FullScreenScrollView>
        <MembershipSuccessHeader {...header} />
        <ContentDivider />
        <ContentContainer paddingBottom="std">{children}</ContentContainer>
      </FullScreenScrollView>
      {onPress && (
        <ModalFooterContainer>
          <GreenButton text={buttonText} onPress={onPress} />
        </ModalFooterContainer>
      )}
    </>
  )
}

/**
 * A missing name is replaced by an empty one, so the sentence still reads without it. The text
 * serves the success view as well as messages shown outside it.
 */
export const redeemedText = (offerName?: string | null) =>
  t(
    'Membership Admin - Redeem Offer - Success Subtitle',
    'The offer {{offerName}} has been successfully redeemed',
    { offerName: offerName ?? '' },
  )

/**
 * Title, subtitle and isSuccess are left out on purpose: RedeemedView sets the first two itself
 * and relies on the default for the third.
 */
interface RedeemedViewProps extends Pick<ResultViewProps, 'onClose' | 'onPress' | 'buttonText' | 'children'> {
  offerName?: string | null
  redeemedAt: string | null
  timeFormat?: string
}

/** What guest and staff both see once an offer is redeemed. */
export function RedeemedView({ offerName, redeemedAt, timeFormat, children, ...view }: RedeemedViewProps) {
  // Without a time of redemption the moment is dropped and the rest still shows. An undefined
  // timeFormat lets MomentOfResult use its own default.
  return (
    <ResultView
      {...view}
      title={t('Membership Admin - Redeem Offer - Success Title', 'Done!')}
      subTitle={redeemedText(offerName)}
    >
      {!!redeemedAt && (
        <MomentOfResult
          title={t('Membership Admin - Redeem Offer Modal - Redeemed', 'Redeemed')}
          at={redeemedAt}
          timeFormat={timeFormat}
        />
      )}
      {children}
    </ResultView>
  )
}
