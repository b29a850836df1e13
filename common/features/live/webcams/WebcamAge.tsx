import { getTimeWithDay } from 'common/base/dateTime/dateLabels'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'

/** Stands over the picture of a webcam that could not be renewed, so that nobody takes the noon sun for the evening. */
export const WebcamAge = observer(function WebcamAge({ time }: { time: string }) {
  return (
    <Ground>
      <Body.tiny color="gray6" maxFontSizeMultiplier={1.1}>
        {t('Explore - Live - Last updated timestamp', 'Last updated {{time}}', {
          time: getTimeWithDay(time),
        })}
      </Body.tiny>
    </Ground>
  )
})

const Ground = styled(View)(
  { position: 'absolute', bottom: 4, left: 4, maxWidth: '94%', pointerEvents: 'none' },
  applyTheme({ backgroundColor: 'white', borderRadius: 'std', paddingHorizontal: 'tiny' }),
)
