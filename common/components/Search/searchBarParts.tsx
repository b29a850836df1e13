/*
 * Supplies the pieces from which search bars are put together: grounds, text, input, side buttons
 * and icons. The grounds are absolute layers that fill their parent, so that content can lie over
 * them in a row of SEARCH_BAR_HEIGHT. In such a row the middle part takes the width that the sides
 * leave. The pieces hold no search text themselves; whether the search is empty, a button hidden
 * or an avatar active comes in as a prop.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { WebImage } from 'common/components/images/WebImage'
import { Touchable, TouchableWithHighlight } from 'common/components/touchables'
import { keepsInputFocused } from 'common/platform/keepsInputFocused'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { contentWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Text, TextInput } from 'common/theme/Text'
import { useIsDarkTheme } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { ComponentProps, ReactNode, Ref } from 'react'
import { Image, View } from 'react-native'
import Animated from 'react-native-reanimated'

export const SEARCH_BAR_HEIGHT = 48

const layer = { position: 'absolute', inset: 0 } as const
const rounded = applyTheme({ borderRadius: 'semi' })

export const SearchBarStyledTouchableHighlight = styled(TouchableWithHighlight)(rounded)
export const SearchBarSearchContainer = styled(View)({
  height: SEARCH_BAR_HEIGHT,
  flexDirection: 'row',
  alignItems: 'center',
})
export const SearchBarBackground = styled(View)(layer, rounded, applyTheme({ backgroundColor: 'white' }))

export const SearchBarShadowContainer = styled(Animated.View)<{ isDarkTheme: boolean }>(
  layer,
  rounded,
  ({ isDarkTheme }) => applyTheme({ backgroundColor: isDarkTheme ? 'gray1' : 'white', shadow: 'std' }),
)
/**
 * Fills the same box as SearchBarShadowContainer, with a border in place of the shadow, so one can
 * be faded into the other without anything moving.
 */
export const SearchBarFlatContainer = styled(Animated.View)(
  layer,
  rounded,
  applyTheme({ backgroundColor: 'white', borderWidth: 'semi', borderColor: 'gray2' }),
)

/**
 * Three pictures per theme let the shadow follow the width of the bar: the ends keep their size
 * and the center is stretched.
 */
const shadowPictures = {
  light: {
    left: require('./assets/android-search-bar-shadow-left.png'),
    center: require('./assets/android-search-bar-shadow-center.png'),
    right: require('./assets/android-search-bar-shadow-right.png'),
  },
  dark: {
    left: require('./assets/android-dark-search-bar-shadow-left.png'),
    center: require('./assets/android-dark-search-bar-shadow-center.png'),
    right: require('./assets/android-dark-search-bar-shadow-right.png'),
  },
}

/** Android's own shadows show through a view that fades, so this one is drawn. */
export function AndroidSearchBarShadowContainer({
  style,
}: Pick<ComponentProps<typeof Animated.View>, 'style'>) {
  const { left, center, right } = shadowPictures[useIsDarkTheme() ? 'dark' : 'light']
  return (
    <ShadowRow style={style}>
      <Image source={left} />
      <Image source={center} resizeMode="stretch" style={{ width: contentWidth - 9 }} />
      <Image source={right} />
    </ShadowRow>
  )
}
/**
 * The pictures reach past the bar, so the row starts this far above and to the left of its corner.
 * With no right or bottom set, the pictures decide its size.
 */
const SHADOW = 7
const ShadowRow = styled(Animated.View)({
  position: 'absolute',
  top: -SHADOW,
  left: -SHADOW,
  flexDirection: 'row',
})

/**
 * A child such as SearchBarText, absolute but without a top, still takes its vertical place from
 * justifyContent here.
 */
export const SearchBarMiddle = styled(View)({ flex: 1, height: '100%', justifyContent: 'center' })
// Lies under the input, which shows it while it is empty.
export const SearchBarText = styled(Text)<{ emptySearch: boolean }>(
  { position: 'absolute', left: 0, right: 0 },
  applyTheme({ textStyle: 'semi' }),
  ({ emptySearch }) => applyTheme({ color: emptySearch ? 'placeholderTextColor' : 'black' }),
)
/** The text input, as far as others steer it. */
export interface SearchInput {
  focus(): void
  blur(): void
}

/**
 * Has the text style of SearchBarText and no padding, so that typed text appears where the text
 * beneath it stood. The ref type offers just focus and blur.
 */
export const SearchBarStyledInput = styled(TextInput)<{ ref: Ref<SearchInput> }>(
  // Browsers draw what has no position below what has one, and ignore the width of their own focus ring.
  { position: 'relative', height: '100%', padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
  applyTheme({ textStyle: 'semi', color: 'black' }),
)

/**
 * Shared by the spinner, the buttons and the left icon, so that one can take another's place
 * without moving the text beside it.
 */
const SIDE_WIDTH = 44

export const SearchBarLoading = styled(Spinner)({ width: SIDE_WIDTH })

/**
 * Other props are spread after those of keepsInputFocused and win over them; style comes after
 * searchBarButtonArea and can override single values of it.
 */
interface SearchBarButtonProps extends ComponentProps<typeof Touchable> {
  hidden?: boolean
  children: ReactNode
}

/** Hidden, it keeps its place. */
export const SearchBarButton = ({ hidden, style, ...props }: SearchBarButtonProps) =>
  hidden ? (
    <View style={searchBarButtonArea} />
  ) : (
    <Touchable {...keepsInputFocused} {...props} style={[searchBarButtonArea, style]} />
  )

export const searchBarButtonArea = {
  width: SIDE_WIDTH,
  height: '100%',
  alignItems: 'center',
  justifyContent: 'center',
} as const

export const SearchBarRightIcon = ({ name }: { name: IconGlyphName }) => (
  <KavuIcon name={name} iconSize="xSmall" color="gray4" />
)

export const SearchBarClearButton = (props: Omit<SearchBarButtonProps, 'children'>) => (
  <SearchBarButton aria-label={t('Search bar - Clear button - label', 'Clear search')} {...props}>
    <SearchBarRightIcon name="cancel" />
  </SearchBarButton>
)

export const SearchBarIcon = ({ name }: { name: IconGlyphName }) => <LeftGlyph name={name} color="gray4" />
const LeftGlyph = styled(KavuIcon)({ width: SIDE_WIDTH, textAlign: 'center' })

export const SearchBarAvatar = ({ active, url }: { active?: boolean; url?: string }) => (
  <AvatarRing active={active}>
    <AvatarPicture source={{ uri: url }} />
  </AvatarRing>
)
/**
 * The border is there even when inactive, merely transparent, so the avatar keeps its size when it
 * becomes active.
 */
const AvatarRing = styled(View)<{ active?: boolean }>(
  { marginHorizontal: 6 },
  applyTheme({ borderRadius: 'xLrg', borderWidth: 'lrg' }),
  ({ active }) => applyTheme({ borderColor: active ? 'accentColorDark' : 'transparent' }),
)
const AvatarPicture = styled(WebImage)({ width: 28, height: 28 }, applyTheme({ borderRadius: 'xLrg' }))
