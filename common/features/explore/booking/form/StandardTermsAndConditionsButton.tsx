/*
 * Renders the notice about the terms as one pressable text with an underlined second half; without
 * onPress the text still shows, but a press has no handler to run.
 */
import { Touchable } from 'common/components/touchables'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'

export const StandardTermsAndConditionsButton = ({ onPress }: { onPress?: () => void }) => (
  <Touchable hitSlop={12} onPress={onPress}>
    <Body.small>
      {t('Table Booking - terms text part 1/2', 'By continuing, you agree to our ')}
      <Body.small style={{ textDecorationLine: 'underline' }}>
        {t('Table Booking - terms text part 2/2 underlined', 'terms and conditions.')}
      </Body.small>
    </Body.small>
  </Touchable>
)
