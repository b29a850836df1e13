/*
 * Draws a search bar that is a button at rest and a text field while focused. The caller owns both
 * the text and the mode: a press calls onPress, the caller sets focused, the input mounts, and an
 * effect then gives it the focus. The left button shares the ref to the input so that going back
 * can blur it. Raised and flat looks lie on top of each other and cross-fade by shadowOpacity.
 */
import { type ScrollEffect, valueAt } from 'common/components/scrollEffects'
import { useDidMount } from 'common/core/hooks/state'
import { isAndroid } from 'common/theme/screenMetrics'
import { useIsDarkTheme } from 'common/theme/useTheme'
import { type ComponentType, useEffect, useRef } from 'react'
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { SearchBarLeftButton, type SearchBarLeftButtonProps } from './SearchBarLeftButton'
import {
  AndroidSearchBarShadowContainer,
  SearchBarBackground,
  SearchBarClearButton,
  SearchBarFlatContainer,
  SearchBarLoading,
  SearchBarMiddle,
  SearchBarSearchContainer,
  SearchBarShadowContainer,
  SearchBarStyledInput,
  SearchBarStyledTouchableHighlight,
  SearchBarText,
  type SearchInput,
} from './searchBarParts'

/**
 * The bar creates textInputRef itself, so callers pass the other props of the left button only.
 */
interface SearchBarProps extends Omit<SearchBarLeftButtonProps, 'textInputRef'> {
  searchText: string
  placeholderText?: string
  onPress: () => void
  onSearchTextChange: (searchText: string) => void
  onFocus?: () => void
  onBlur?: () => void
  onSubmit?: () => void
  canClear?: boolean
  onClear?: () => void
  /** Stands in place of the clear button. */
  RightComponent?: ComponentType
  /** 1 draws the bar raised, 0 flat. */
  shadowOpacity: SharedValue<number>
  setInputRef?: (input: SearchInput) => void
}

/**
 * The opposite of shadowOpacity: at 0.25 the raised layer has an opacity of 0.25 and the flat one
 * 0.75.
 */
const flatFade: ScrollEffect = { offsets: [0, 1], values: [1, 0] }

/** Shows the search text; while the guest types, it holds the input. */
export function SearchBar({
  searchText,
  placeholderText = 'Search...',
  onPress,
  onSearchTextChange,
  onFocus,
  onBlur,
  onSubmit,
  canClear = false,
  onClear,
  RightComponent,
  shadowOpacity,
  setInputRef,
  ...left
}: SearchBarProps) {
  // Read from the rest object and not taken out of it, because the left button needs both as well.
  const { focused, loading } = left
  const isDarkTheme = useIsDarkTheme()
  const input = useRef<SearchInput>(null)
  const didMount = useDidMount()
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the mode hands the focus over
  useEffect(() => {
    // When focused turns off, the input has unmounted and its ref is null, so nothing is handed
    // over.
    if (!didMount || !input.current) return
    // Comes before focus(), so the caller already holds the input when onFocus fires.
    setInputRef?.(input.current)
    input.current.focus()
  }, [focused])

  // On the first press there is no input yet and the optional call does nothing; the effect
  // focuses it once focused has changed. On later presses focused stays the same and the effect
  // does not run, so the focus has to be set here.
  const press = () => {
    onPress()
    // The input may have lost the focus, while the bar still holds it.
    input.current?.focus()
  }

  const raisedStyle = useAnimatedStyle(() => ({ opacity: shadowOpacity.value }))
  const flatStyle = useAnimatedStyle(() => ({ opacity: valueAt(shadowOpacity.value, flatFade) }))

  // While focused, the bar stops being one accessible element, since it would hide the input
  // within it from screen readers. Loading blocks the press and takes the right-hand place ahead
  // of RightComponent and the clear button.
  return (
    <SearchBarStyledTouchableHighlight
      accessibilityRole="search"
      accessible={!focused}
      onPress={loading ? undefined : press}
      activeOpacity={0.95}
    >
      <SearchBarSearchContainer>
        <SearchBarBackground />
        {isAndroid ? (
          <AndroidSearchBarShadowContainer style={raisedStyle} />
        ) : (
          <SearchBarShadowContainer style={raisedStyle} isDarkTheme={isDarkTheme} />
        )}
        <SearchBarFlatContainer style={flatStyle} />
        <SearchBarLeftButton {...left} textInputRef={input} />
        <SearchBarMiddle>
          {!(focused && searchText) && (
            <SearchBarText emptySearch={!searchText} numberOfLines={1}>
              {searchText || placeholderText}
            </SearchBarText>
          )}
          {focused && (
            <SearchBarStyledInput
              ref={input}
              aria-label={placeholderText}
              value={searchText}
              onChangeText={onSearchTextChange}
              onFocus={onFocus}
              onBlur={onBlur}
              onSubmitEditing={onSubmit}
              autoCorrect={false}
            />
          )}
        </SearchBarMiddle>
        {loading ? (
          <SearchBarLoading />
        ) : RightComponent ? (
          <RightComponent />
        ) : (
          <SearchBarClearButton hidden={!canClear} onPress={onClear} />
        )}
      </SearchBarSearchContainer>
    </SearchBarStyledTouchableHighlight>
  )
}
