/*
 * Draws the two SOS buttons, a small pill and a floating one, and holds the word they share. Both
 * only report the press; what it leads to is up to the caller.
 */
import { QuickAccessFloatingButton } from 'common/components/QuickAccessScreen/QuickAccessFloatingButton'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { isTablet } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeSpace } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { useIsDarkTheme } from 'common/theme/useTheme'

/** The same in every language. */
export const SOS = 'SOS'

/**
 * The pill is 30 high; the hitSlop of 8 on each side makes that 46 for the finger.
 */
export const QuickAccessCollapsedSOSButton = ({ onPress }: { onPress: () => void }) => (
  <Pill inDrawer hitSlop={8} onPress={onPress}>
    <Label Text={Body.std} />
  </Pill>
)

export const QuickAccessExpandedSOSButton = (props: { onPress: () => void; marginRight: ThemeSpace }) => (
  <QuickAccessFloatingButton
    {...props}
    aria-label={SOS}
    backgroundColor="red1"
    buttonComponent={() => <Label Text={isTablet ? Body.std : Body.semi} />}
  />
)

/**
 * A component of its own because it calls a theme hook, which the function passed as
 * buttonComponent can then leave to it.
 */
function Label({ Text }: { Text: typeof Body.std }) {
  return (
    <Text color={useIsDarkTheme() ? 'black' : 'white'} fontWeight="lrg">
      {SOS}
    </Text>
  )
}

const Pill = styled(Touchable)(
  { height: 30, alignItems: 'center', justifyContent: 'center' },
  applyTheme({ borderRadius: 'xLrg', backgroundColor: 'red1', paddingHorizontal: 'xSmall' }),
)
