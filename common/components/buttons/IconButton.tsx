import { Spinner } from 'common/components/blocks/Spinner'
import { Touchable, type TouchableProps } from 'common/components/touchables'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import type { ThemeColor, ThemeIconSize } from 'common/theme/Theme'
import { t } from 'i18next'

interface IconButtonProps extends TouchableProps {
  icon: IconGlyphName
  /** What a screen reader says in place of the icon. */
  label: string
  color?: ThemeColor
  iconSize?: ThemeIconSize
  loading?: boolean
}

/** A glyph alone is small for a finger. */
const HIT_SLOP = 12

/** Children lie behind the icon. */
export function IconButton({ icon, label, color, iconSize, loading, children, ...props }: IconButtonProps) {
  return (
    <Touchable hitSlop={HIT_SLOP} aria-label={label} {...props}>
      {children}
      {loading ? <Spinner /> : <KavuIcon name={icon} color={color} iconSize={iconSize} />}
    </Touchable>
  )
}

const waysOut = {
  back: { icon: 'caret-left', label: () => t('Header - Back button - label', 'Back') },
  close: { icon: 'cancel', label: () => t('Header - Close button - button text', 'Close') },
  menu: { icon: 'menu', label: () => t('Header - Menu button - label', 'Menu') },
} as const

interface LeaveButtonProps extends Omit<IconButtonProps, 'icon' | 'label'> {
  way?: keyof typeof waysOut
}

/** The way out of a screen or modal. */
export function LeaveButton({ way = 'back', color = 'primary', ...props }: LeaveButtonProps) {
  return <IconButton icon={waysOut[way].icon} label={waysOut[way].label()} color={color} {...props} />
}
