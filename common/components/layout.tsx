/*
 * Builds the layout parts that screens share: boxes, gutters, footers, separators, an empty-list
 * message and a badge. `applySpacing` turns properties such as `marginTop` into theme spaces,
 * `applyFlex` passes flex and size values on as they are, and `box` puts both behind a part's own
 * styles. Parts that need other properties are styled directly and compute their style from them.
 */
import { applyTheme, type Style, type ThemedStyle } from 'common/theme/applyTheme'
import { iPhoneXBottomOffset } from 'common/theme/screenMetrics'
import { flexNames, styled } from 'common/theme/styled'
import type { ThemeColor, ThemeSpace } from 'common/theme/Theme'
import { Body, SemiboldTextWeight, Title } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'
import { ScrollView, View, type ViewStyle } from 'react-native'
import {
  QUICK_ACCESS_NOTIFICATION_CIRCLE_PADDING,
  QUICK_ACCESS_NOTIFICATION_CIRCLE_SIZE,
} from './QuickAccessScreen/quickAccessSizes'

// The general ones first: a later one wins.
const spacingNames = [
  'margin',
  'marginHorizontal',
  'marginVertical',
  'marginTop',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'padding',
  'paddingHorizontal',
  'paddingVertical',
  'paddingTop',
  'paddingBottom',
  'paddingLeft',
  'paddingRight',
] as const

export type SpacingProps = Partial<Record<(typeof spacingNames)[number], ThemeSpace>>
type FlexProps = Pick<ViewStyle, (typeof flexNames)[number]>
/**
 * Spacing is given by the names of theme spaces, flex and size by the plain values of a View.
 */
export type BoxProps = SpacingProps & FlexProps

/** Takes the spacing out of a component's properties. */
export const applySpacing = (props: SpacingProps) => applyTheme(pick(props, spacingNames))

/** Takes flex, alignment and size out of a component's properties. */
export const applyFlex = (props: FlexProps): Style => pick(props, flexNames)

/**
 * Copies the named properties in the order of `names`, not in the order the caller wrote them,
 * which is what puts `marginTop` behind `margin`. Only undefined is skipped, so 0 is kept, and an
 * optional property passed on without a value adds no key.
 */
function pick<Props extends object>(props: Props, names: readonly (keyof Props)[]) {
  const picked: Partial<Props> = {}
  for (const name of names) {
    if (props[name] !== undefined) picked[name] = props[name]
  }
  return picked
}

/**
 * The part's own styles come first and the caller's properties after them, so a default can be
 * replaced: ContentContainer with `marginHorizontal="std"` gets wider or narrower gutters than its
 * 'small' ones.
 */
const box = (...parts: (Style | ReturnType<typeof applyTheme>)[]) =>
  styled(View)<BoxProps>(...parts, applySpacing, applyFlex)

export const Block = box()
export const Row = box({ flexDirection: 'row' })
export const Column = box({ flexDirection: 'column' })
/** Content between the side gutters. */
export const ContentContainer = box(applyTheme({ marginHorizontal: 'small' }))
/**
 * Made just like Block, with no style of its own.
 */
export const Container = box()
export const FilledContainer = box({ flex: 1 })
/**
 * Centres on both axes but does not grow by itself; where it should fill its parent, the caller
 * has to give it flex or a size.
 */
export const CenteredContainer = box({ alignItems: 'center', justifyContent: 'center' })

export const BackgroundContainer = styled(View)<{ backgroundColor?: ThemeColor }>(
  { flex: 1 },
  ({ backgroundColor = 'appBackgroundColor' }) => applyTheme({ backgroundColor }),
)

/**
 * The gutters are padding on the scroll view itself, not on its content container, and are there
 * unless `hasHorizontalPadding` is false. Unlike BackgroundContainer, it has no default colour.
 */
export const ContentScroller = styled(ScrollView)<{
  backgroundColor?: ThemeColor
  hasHorizontalPadding?: boolean
}>({ flex: 1 }, ({ backgroundColor, hasHorizontalPadding = true }) =>
  applyTheme({ backgroundColor, paddingHorizontal: hasHorizontalPadding ? 'small' : undefined }),
)

/**
 * Sets no height, so it reaches down only as far as its content; CenteredCoverContainer is held at
 * all four sides instead.
 */
export const CoverContainer = styled(View)({ position: 'absolute', top: 0, left: 0, width: '100%' })
export const CenteredCoverContainer = styled(View)({
  position: 'absolute',
  inset: 0,
  alignItems: 'center',
  justifyContent: 'center',
})

type Edges = Partial<Record<'top' | 'right' | 'bottom' | 'left', number>>

/**
 * The edges are plain numbers, not theme spaces. One that is left out stays undefined and does not
 * hold that side.
 */
export const FloatingContainer = styled(View)<Edges>(
  { position: 'absolute' },
  ({ top, right, bottom, left }) => ({ top, right, bottom, left }),
)

export const ShadowContainerRounded = styled(View)(
  applyTheme({ backgroundColor: 'white', borderRadius: 'semi', shadow: 'tiny' }),
)

/**
 * No property decides these lines, so they are constants; `topLine` serves the plain container as
 * well as the screen and modal footers.
 */
const bottomLine = applyTheme({ borderBottomColor: 'gray1', borderBottomWidth: 'semi' })
const topLine = applyTheme({ borderTopColor: 'gray1', borderTopWidth: 'semi' })

/**
 * Hiding the line takes its width away too, so a row without a fixed height gets lower by that
 * much.
 */
export const BorderBottomContainer = styled(View)<{ hideBorder?: boolean }>(
  { flexDirection: 'row', alignItems: 'center' },
  ({ hideBorder }) => (hideBorder ? {} : bottomLine),
)
export const BorderTopContainer = styled(View)(topLine)

/**
 * Holds what the footers have in common; each adds its own vertical padding.
 */
const footer: ThemedStyle = { backgroundColor: 'appBackgroundColor', paddingHorizontal: 'small' }
/** A modal reaches to the edge of the screen, where some phones have a line to swipe. */
const modalBottom = { paddingBottom: Math.max(24, iPhoneXBottomOffset + 8) }

/**
 * In a modal `modalBottom` follows the 'xSmall' bottom padding and takes its place. With a bottom
 * offset of 34 it is max(24, 42) = 42, with 0 it is 24.
 */
export const FooterContainer = styled(View)<{ inModal?: boolean }>(
  applyTheme({ ...footer, paddingTop: 'xSmall', paddingBottom: 'xSmall' }),
  ({ inModal }) => (inModal ? modalBottom : {}),
)
export const ScreenFooterContainer = styled(View)(
  applyTheme({ ...footer, paddingTop: 'xSmall', paddingBottom: 'xSmall' }),
  topLine,
)
/**
 * Has the modal's bottom padding and the top line built in, where FooterContainer has no line and
 * needs `inModal` for the padding.
 */
export const ModalFooterContainer = styled(View)(
  applyTheme({ ...footer, paddingTop: 'xSmall' }),
  modalBottom,
  topLine,
)
export const ModalContentContainer = styled(View)(applyTheme({ padding: 'small' }))
/** As high as what it holds, so that it does not show while it is empty. */
export const BottomOverlayContainer = styled(View)(
  { position: 'absolute', left: 0, right: 0, bottom: 0 },
  applyTheme({ backgroundColor: 'appBackgroundColor' }),
)
export const LoadingContainer = styled(CenteredContainer)(applyTheme({ padding: 'lrg' }))

/**
 * Heights in points: LINE for separators and small dividers, DIVIDER for the broad ones.
 */
const LINE = 1
const DIVIDER = 8

/**
 * The side margins are those of ContentContainer, so the line begins and ends with the content;
 * `fullWidth` drops them.
 */
export const ItemSeparator = styled(View)<{ fullWidth?: boolean; color?: ThemeColor }>(
  { height: LINE },
  ({ fullWidth, color = 'gray1' }) =>
    applyTheme({ backgroundColor: color, marginHorizontal: fullWidth ? undefined : 'small' }),
)
export const FullWidthSeparator = styled(View)({ height: LINE }, applyTheme({ backgroundColor: 'gray1' }))
/** Thinner and darker than the separators. */
export const Hairline = styled(View)({ height: 0.5 }, applyTheme({ backgroundColor: 'gray2' }))
export const StandardSeparator = ItemSeparator

type DividerMargins = Pick<SpacingProps, 'marginTop' | 'marginBottom'>

/**
 * The type lets only top and bottom margins through, for places where the even margins of
 * ContentDivider do not fit.
 */
export const ContentDividerWithoutMargin = styled(View)<DividerMargins>(
  { height: DIVIDER },
  applyTheme({ backgroundColor: 'borderColor' }),
  applySpacing,
)
export const ContentDivider = styled(ContentDividerWithoutMargin)(applyTheme({ marginVertical: 'std' }))
export const SmallContentDividerWithoutMargin = styled(View)<DividerMargins>(
  { height: LINE },
  applyTheme({ backgroundColor: 'borderColor' }),
  applySpacing,
)
export const SmallContentDivider = styled(SmallContentDividerWithoutMargin)(
  applyTheme({ marginVertical: 'std' }),
)

/** Stands where a list would be that has nothing to show. */
export function ListEmptyMessageContainer({ headline, content }: { headline?: string; content: string }) {
  // `!!` turns an empty headline into false; the bare string would otherwise become a child of the
  // column, and React Native wants strings inside a Text.
  return (
    <Column paddingTop="lrg" paddingLeft="std" paddingRight="std">
      {!!headline && (
        <Title.std textAlign="center">
          <SemiboldTextWeight>{headline}</SemiboldTextWeight>
        </Title.std>
      )}
      <Body.std textAlign="center">{content}</Body.std>
    </Column>
  )
}

/**
 * The sizes are minimums and the padding is at the sides only, so one digit sits in a circle and a
 * longer number stretches it into a pill.
 */
const Circle = styled(View)<{ backgroundColor: ThemeColor }>(
  {
    position: 'absolute',
    top: QUICK_ACCESS_NOTIFICATION_CIRCLE_PADDING,
    right: QUICK_ACCESS_NOTIFICATION_CIRCLE_PADDING,
    minWidth: QUICK_ACCESS_NOTIFICATION_CIRCLE_SIZE,
    minHeight: QUICK_ACCESS_NOTIFICATION_CIRCLE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ({ backgroundColor }) => applyTheme({ backgroundColor, borderRadius: 'xLrg', paddingHorizontal: 'micro' }),
)

/** The count at the corner of the button that it is the last child of. */
export function NotificationCircle({ numberOfNotifications }: { numberOfNotifications: number }) {
  // The colours belong to the theme's button, not to the caller. The multiplier of 1 below keeps
  // the number from growing with the phone's text size, which the small circle has no room for.
  // Zero is drawn like any other count, so a caller that wants no badge then must leave it out.
  const { backgroundColor, notificationTextColor } = useThemeComponents().quickAccessNotificationButton
  return (
    <Circle backgroundColor={backgroundColor}>
      <Body.tiny color={notificationTextColor} fontWeight="lrg" maxFontSizeMultiplier={1}>
        {String(numberOfNotifications)}
      </Body.tiny>
    </Circle>
  )
}
