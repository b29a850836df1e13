/*
 * Picks what stands at the left of the search bar: a back button, else an avatar, else an icon.
 */
import { LeaveButton } from 'common/components/buttons/IconButton'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import type { RefObject } from 'react'
import { SearchBarAvatar, SearchBarIcon, type SearchInput, searchBarButtonArea } from './searchBarParts'

export interface SearchBarLeftButtonProps {
  canGoBack?: boolean
  onBack?: () => void
  focused?: boolean
  loading?: boolean
  textInputRef: RefObject<SearchInput | null>
  showAvatar?: boolean
  avatar?: string
  avatarActive?: boolean
  searchIcon?: IconGlyphName
}

export function SearchBarLeftButton({
  canGoBack,
  onBack,
  focused,
  loading,
  textInputRef,
  showAvatar,
  avatar,
  avatarActive,
  searchIcon = 'search',
}: SearchBarLeftButtonProps) {
  // Going back wins over the avatar when both are asked for.
  if (canGoBack) {
    const goBack = () => {
      // Runs before the blur, so the caller hears of leaving before the input's onBlur fires. The
      // focused tested next is the value from the last render, whatever onBack changes.
      onBack?.()
      if (focused) textInputRef.current?.blur()
    }
    return <LeaveButton style={searchBarButtonArea} hitSlop={0} disabled={loading} onPress={goBack} />
  }
  if (showAvatar) return <SearchBarAvatar active={avatarActive} url={avatar} />
  return <SearchBarIcon name={searchIcon} />
}
