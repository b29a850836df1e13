import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'

/** The title in the bar at the top, of whatever kind the screen is. */
export function HeaderTitleText({ title, color = 'primary' }: { title?: string; color?: ThemeColor }) {
  return (
    <Body.semi
      color={color}
      fontWeight="semi"
      numberOfLines={1}
      maxFontSizeMultiplier={1.2}
      style={{ flexShrink: 1 }}
    >
      {title}
    </Body.semi>
  )
}
