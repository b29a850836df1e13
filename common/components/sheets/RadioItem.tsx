/*
 * Draws one option as a ring with a label and an optional line below it, the whole row being
 * pressable. It keeps no state: checked comes from the owner, and a press is only reported.
 */
import { Block } from 'common/components/layout'
import { OptionRow } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { View } from 'react-native'

interface RadioItemProps {
  id: string
  label: string
  checked?: boolean
  onPress: () => void
  selectedColor?: ThemeColor
  unselectedColor?: ThemeColor
  subtext?: string
  disabled?: boolean
}

/**
 * Half of 24 as radius makes a full circle. The border leaves 24 - 2 * 1.5 = 21 inside, so the dot
 * of 10 has 5.5 around it.
 */
const Ring = styled(View)<{ color: ThemeColor }>(
  {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: 20,
  },
  ({ color }) => applyTheme({ borderColor: color }),
)

const Dot = styled(View)(
  { width: 10, height: 10, borderRadius: 5 },
  applyTheme({ backgroundColor: 'accentColorDark' }),
)

export function RadioItem({
  id,
  label,
  checked,
  onPress,
  selectedColor = 'accentColorDark',
  unselectedColor = 'gray2',
  subtext,
  disabled,
}: RadioItemProps) {
  // The double negation before the subtext matters for an empty string, which would otherwise be
  // put bare into a view, where React Native allows no text.
  return (
    <OptionRow
      testID={id}
      accessibilityRole="radio"
      aria-checked={!!checked}
      disabled={disabled}
      onPress={onPress}
    >
      <Ring color={checked ? selectedColor : unselectedColor}>{checked && <Dot />}</Ring>
      <Block flex={1}>
        <Body.std>{label}</Body.std>
        {!!subtext && (
          <Body.tiny color="gray4" style={{ marginTop: 2 }}>
            {subtext}
          </Body.tiny>
        )}
      </Block>
    </OptionRow>
  )
}
