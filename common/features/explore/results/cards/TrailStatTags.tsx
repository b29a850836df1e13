import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { isSmallScreen } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import { formatMetersDistance } from '../../records/formatMetersDistance'
import { StatTags } from './tags'

interface TrailStatTagsProps {
  /** Metres, as are ascent and descent. */
  length: number
  /** Minutes. */
  duration: number
  ascent: number
  descent: number
  icon: IconGlyphName
  renderForCarousel?: boolean
}

/** How far, how high and how long a trail is; the small card has no room for the time. */
export function TrailStatTags({
  length,
  duration,
  ascent,
  descent,
  icon,
  renderForCarousel,
}: TrailStatTagsProps) {
  const tags = [
    { text: formatMetersDistance(length), icon },
    { text: formatMetersDistance(ascent), icon: 'arrow-up-right' },
    { text: formatMetersDistance(descent), icon: 'arrow-down-right' },
    {
      text: t('Trail result - trail duration', '{{hours}}h {{minutes}}m', {
        hours: Math.floor(duration / 60),
        minutes: Math.floor(duration % 60),
      }),
      icon: 'time',
    },
  ] as const
  return renderForCarousel ? (
    <StatTags tags={tags} maxTags={isSmallScreen ? 2 : 3} marginBottom="none" textSize="small" />
  ) : (
    <StatTags tags={tags} maxTags={4} />
  )
}
