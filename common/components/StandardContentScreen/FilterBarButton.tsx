/*
 * Draws the pills of a filter bar. Two components share one base: FilterBarButton has a fixed icon
 * and label, while FilterBarCategoryButton takes its content from the caller and acts as a switch
 * that reports whether it is selected. Both get the colour of their content from contentColor, and
 * Pill chooses ground, border, margin and shadow. The selection comes from the caller; a press
 * just calls onPress.
 */
import { Row } from 'common/components/layout'
import { TouchableWithHighlight } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { isIOS } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { useThemeColors } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import type { ViewProps } from 'react-native'

export const FILTER_BAR_BUTTON_HEIGHT = 44

/**
 * Names of theme colours. Each has its own default, so setting selectedColor alone leaves the
 * border of a selected pill at 'gray6'.
 */
export interface FilterBarColors {
  selectedColor?: ThemeColor
  selectedTextColor?: ThemeColor
  selectedBorderColor?: ThemeColor
  inactiveColor?: ThemeColor
  inactiveBorderColor?: ThemeColor
}

interface FilterBarButtonProps extends FilterBarColors {
  onPress?: () => void
  disabled?: boolean
  selected?: boolean
  /** Lies over a map instead of on the screen's ground. */
  floating?: boolean
}

/** Opens the filters; the first pill of a filter bar. */
export function FilterBarButton(props: FilterBarButtonProps) {
  const color = contentColor(props)
  return (
    <Pill {...props}>
      <KavuIcon name="filter" iconSize="small" color={color} />
      <Body.std color={color} style={{ marginLeft: 8 }}>
        {t('Filter bar - Filter button - label', 'Filter')}
      </Body.std>
    </Pill>
  )
}

interface FilterBarCategoryButtonProps extends FilterBarButtonProps, Pick<ViewProps, 'onLayout'> {
  /**
   * A string gets the colour that fits the selection; an element has to bring its own.
   */
  children: ReactNode
  icon?: IconGlyphName
  /**
   * Decides size and gap too: 'xSmall' and 8 on the left, 'tiny' and 4 on the right. Without an
   * icon it has no effect.
   */
  iconOnLeft?: boolean
  noMargin?: boolean
}

/** One filter or category; what it shows is a text or a ready-made element. */
export function FilterBarCategoryButton({
  children,
  icon,
  iconOnLeft,
  ...props
}: FilterBarCategoryButtonProps) {
  const color = contentColor(props)
  return (
    <Pill {...props} isSwitch>
      {icon && iconOnLeft && (
        <KavuIcon name={icon} iconSize="xSmall" color={color} style={{ marginRight: 8 }} />
      )}
      {typeof children === 'string' ? <Body.std color={color}>{children}</Body.std> : children}
      {icon && !iconOnLeft && (
        <KavuIcon name={icon} iconSize="tiny" color={color} style={{ marginLeft: 4, top: 2 }} />
      )}
    </Pill>
  )
}

/**
 * Inactive content has no colour prop and stays 'black', so an inactiveColor must go with that.
 */
const contentColor = ({ selected, selectedTextColor = 'white' }: FilterBarButtonProps) =>
  selected ? selectedTextColor : 'black'

/**
 * A floating pill with nothing else set gets a 'white' ground and a 'gray1' border, plus a 'tiny'
 * shadow on iOS; once selected, its ground and border are both 'gray6'.
 */
function Pill({
  selected,
  floating,
  selectedColor = 'gray6',
  selectedBorderColor = 'gray6',
  inactiveColor = 'white',
  inactiveBorderColor = floating ? 'gray1' : 'gray3',
  onPress,
  disabled,
  onLayout,
  noMargin,
  isSwitch,
  children,
}: FilterBarButtonProps &
  Pick<FilterBarCategoryButtonProps, 'noMargin' | 'onLayout' | 'children'> & { isSwitch?: boolean }) {
  // applyTheme takes colour names, but underlayColor needs the colour itself. It is the selected
  // one, so an inactive pill shows its coming ground while pressed.
  const colors = useThemeColors()
  return (
    <PillFace
      // Phones read the one and browsers the other.
      accessibilityState={isSwitch ? { selected } : undefined}
      aria-pressed={isSwitch && selected}
      onPress={onPress}
      disabled={disabled}
      onLayout={onLayout}
      underlayColor={colors[selectedColor]}
      look={{
        backgroundColor: selected ? selectedColor : inactiveColor,
        borderColor: selected ? selectedBorderColor : inactiveBorderColor,
        marginRight: noMargin ? 'none' : 'tiny',
        shadow: floating && isIOS ? 'tiny' : 'none',
      }}
    >
      <Row alignItems="center">{children}</Row>
    </PillFace>
  )
}

const PillFace = styled(TouchableWithHighlight)<{ look: Parameters<typeof applyTheme>[0] }>(
  { height: FILTER_BAR_BUTTON_HEIGHT, alignSelf: 'flex-start', justifyContent: 'center' },
  applyTheme({ borderRadius: 'xLrg', borderWidth: 'semi', paddingHorizontal: 'small' }),
  ({ look }) => applyTheme(look),
)
