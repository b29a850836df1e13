import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { View } from 'react-native'
import type { OpenStatus } from '../../openingHours/openStatus'

/** The colours of states are made for signs; words have darker ones, on a ground of their own. */
const looks: Partial<Record<ThemeColor, { text: ThemeColor; ground: ThemeColor }>> = {
  green2: { text: 'green1', ground: 'green3' },
  orange2: { text: 'orange1', ground: 'orange3' },
  red2: { text: 'red1', ground: 'red3' },
}

interface OpenStatusTagProps extends OpenStatus {
  capitalize?: boolean
  textSize?: keyof typeof Body
  /** The cards over a map are all of one height, which large words would burst. */
  renderForCarousel?: boolean
}

/** "Open · Closes 22:00" */
export function OpenStatusTag({
  statusText,
  statusColor,
  text,
  capitalize,
  textSize = 'small',
  renderForCarousel,
}: OpenStatusTagProps) {
  const content = [statusText, text].filter(Boolean).join(' · ')
  if (!content) return null
  const look = looks[statusColor] ?? { text: statusColor, ground: 'gray0' }
  const Line = Body[textSize]
  return (
    <Ground color={look.ground}>
      <Line
        maxFontSizeMultiplier={renderForCarousel ? 1 : undefined}
        color={look.text}
        fontWeight="semi"
        style={capitalize && { textTransform: 'uppercase' }}
      >
        {content}
      </Line>
    </Ground>
  )
}

const Ground = styled(View)<{ color: ThemeColor }>(
  { alignSelf: 'flex-start', maxWidth: '100%', paddingHorizontal: 6, paddingVertical: 2 },
  applyTheme({ borderRadius: 'small' }),
  ({ color }) => applyTheme({ backgroundColor: color }),
)
