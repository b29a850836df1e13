import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { liveColorFromStatus } from 'common/theme/liveColorFromStatus'
import { memo } from 'react'
import { Path } from 'react-native-svg'
import { liveTrailIconFromType, liveTrailSlopeColorForDifficulty } from '../liftAndTrailLooks'
import type { TrailStatus } from '../SlopeMapStatuses'
import type { SlopeMapConfig, Trail } from '../useSlopeMap'
import {
  type Offsets,
  placeOf,
  SlopeMapAbsoluteSvg,
  SlopeMapCircleIcon,
  SlopeMapDot,
  titleWithStatus,
} from './mapParts'

export const statusOfTrail = (statuses: TrailStatus[], id?: string) =>
  statuses.find(({ trailId }) => trailId === id)

interface TrailProps {
  trail: Trail
  offsets: Offsets
}

export const SlopeMapTrail = memo(function SlopeMapTrail({
  trail: { svg, type, difficulty },
  trailColors,
  offsets,
}: TrailProps & Pick<SlopeMapConfig, 'trailColors'>) {
  if (!svg) return null
  const color =
    trailColors.find(entry => entry.type === type)?.color ?? liveTrailSlopeColorForDifficulty(difficulty)
  return (
    <SlopeMapAbsoluteSvg {...placeOf(svg.x, svg.y, offsets)} width={svg.width} height={svg.height}>
      {/* What has no difficulty is a park, and an area rather than a line. */}
      <Path
        d={svg.path}
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        fill={difficulty ? 'none' : color}
        fillOpacity={0.4}
      />
    </SlopeMapAbsoluteSvg>
  )
})

const statusIcons: Record<string, IconGlyphName> = { OPEN: 'check', CLOSED: 'cancel' }
const liveStatusIconFromStatus = (status?: string | null) => statusIcons[status ?? ''] ?? 'minus'

interface SlopesProps {
  trails: Trail[]
  trailStatuses: TrailStatus[]
  offsets: Offsets
}

/** Slopes are many, and get a dot in place of an icon. */
export const SlopeMapTrailStatusSmall = ({ trails, trailStatuses, offsets }: SlopesProps) =>
  trails.map(({ id, iconX, iconY }) => {
    const status = statusOfTrail(trailStatuses, id)?.status
    return (
      <SlopeMapDot key={id} color={liveColorFromStatus(status)} style={placeOf(iconX, iconY, offsets)}>
        <KavuIcon name={liveStatusIconFromStatus(status)} color="white" style={dotGlyph} />
      </SlopeMapDot>
    )
  })

const dotGlyph = { fontSize: 12, left: 0.3, top: 0.3 }

interface SlopeMapTrailStatusProps extends TrailProps {
  status?: TrailStatus
  onTrailSelected: (id: string) => void
}

export const SlopeMapTrailStatus = ({
  trail,
  status,
  offsets,
  onTrailSelected,
}: SlopeMapTrailStatusProps) => (
  <SlopeMapCircleIcon
    {...placeOf(trail.iconX, trail.iconY, offsets)}
    borderColor={liveColorFromStatus(status?.status)}
    icon={liveTrailIconFromType(trail.type)}
    label={titleWithStatus(trail.title, status?.status)}
    onPress={() => onTrailSelected(trail.id)}
  />
)
