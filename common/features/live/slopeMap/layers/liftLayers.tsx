import { liveColorFromStatus } from 'common/theme/liveColorFromStatus'
import { useTheme } from 'common/theme/useTheme'
import { memo, useId } from 'react'
import { Defs, G, Path } from 'react-native-svg'
import { liveLiftIconForType } from '../liftAndTrailLooks'
import type { LiftStatus } from '../SlopeMapStatuses'
import type { Lift } from '../useSlopeMap'
import { type Offsets, placeOf, SlopeMapAbsoluteSvg, SlopeMapCircleIcon, titleWithStatus } from './mapParts'

interface LiftLayerProps {
  lifts: Lift[]
  liftStatuses: LiftStatus[]
  offsets: Offsets
  onLiftPress: (id: string) => void
}

export const statusOfLift = (statuses: LiftStatus[], id?: string) =>
  statuses.find(({ liftId }) => liftId === id)

export const SlopeMapLifts = ({ lifts, liftStatuses, ...props }: LiftLayerProps) =>
  lifts.map(lift => (
    <LiftPath key={lift.id} lift={lift} status={statusOfLift(liftStatuses, lift.id)?.status} {...props} />
  ))

const addSpaceForMarker = (
  { x, y, width, height }: Lift['svg'],
  marker: { width: number; height: number },
) => ({
  x: x - marker.width / 2,
  y: y - marker.height / 2,
  width: width + marker.width + 1,
  height: height + marker.height + 1,
})

interface LiftPathProps extends Pick<LiftLayerProps, 'offsets' | 'onLiftPress'> {
  lift: Lift
  status?: LiftStatus['status']
}

const LiftPath = memo(function LiftPath({ lift, status, offsets, onLiftPress }: LiftPathProps) {
  const { colors, components } = useTheme()
  const { liftPathColor, liftStrokeWidth, liftMarker } = components.slopeMap
  // A browser knows ids across the whole page: with a shared one, all stations would take the first lift's colour.
  const markerId = `marker${useId().replace(/\W/g, '')}`
  const color = colors[typeof liftPathColor === 'function' ? liftPathColor(status) : liftPathColor]
  const { x, y, width, height } = liftMarker ? addSpaceForMarker(lift.svg, liftMarker) : lift.svg
  const marker = liftMarker && `url(#${markerId})`

  return (
    <SlopeMapAbsoluteSvg {...placeOf(x, y, offsets)} width={width} height={height}>
      {liftMarker && (
        <Defs>
          <liftMarker.marker id={markerId} fill={color} />
        </Defs>
      )}
      <G transform={`translate(${lift.svg.x - x} ${lift.svg.y - y})`}>
        <Path
          testID={lift.id}
          d={lift.svg.path}
          stroke={color}
          strokeWidth={liftStrokeWidth}
          strokeLinecap="round"
          fill="none"
          markerStart={marker}
          markerEnd={marker}
          onPress={() => onLiftPress(lift.id)}
        />
      </G>
    </SlopeMapAbsoluteSvg>
  )
})

export const SlopeMapLiftIcons = ({ lifts, liftStatuses, offsets, onLiftPress }: LiftLayerProps) =>
  lifts.map(({ id, title, type, iconX, iconY }) => {
    const { status, message } = statusOfLift(liftStatuses, id) ?? {}
    return (
      <SlopeMapCircleIcon
        key={id}
        {...placeOf(iconX, iconY, offsets)}
        borderColor={liveColorFromStatus(status)}
        icon={liveLiftIconForType(type)}
        label={titleWithStatus(title, status)}
        hasAlert={!!message}
        onPress={() => onLiftPress(id)}
      />
    )
  })
