/*
 * Draws the panorama and stacks trails, lifts, webcams and labels over it, each layer shown or
 * hidden by the map's state. Positions stay in pixels of the original picture, and one transform
 * on the overlay fits them all to the given height. A press on a lift or trail goes up as an id to
 * a selection kept here, which opens the matching status modal with the current status.
 */
import { WebImage } from 'common/components/images/WebImage'
import { observer } from 'mobx-react-lite'
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SlopeMapLiftStatusModal, SlopeMapTrailStatusModal } from '../controls/statusModals'
import { getSlopeMapState } from '../slopeMapState'
import type { SlopeMapContent } from '../useSlopeMap'
import { SlopeMapLiftIcons, SlopeMapLifts, statusOfLift } from './liftLayers'
import { SlopeMapLabels } from './SlopeMapLabels'
import { SlopeMapWebcamThumbnails } from './SlopeMapWebcamThumbnails'
import { SlopeMapTrail, SlopeMapTrailStatus, SlopeMapTrailStatusSmall, statusOfTrail } from './trailLayers'

interface SlopeMapGraphicProps extends SlopeMapContent {
  height: number
  fullscreen?: boolean
  /**
   * Tied to the panorama alone; the trail pictures over it may still be loading.
   */
  onImageLoadEnd: () => void
}

/** The panorama at the given height, and over it one overlay in the panorama's own pixels that is scaled to fit. */
export const SlopeMapGraphic = observer(function SlopeMapGraphic(props: SlopeMapGraphicProps) {
  const { slopeMapId, config, height, lifts, liftStatuses, trails, trailStatuses, webcams } = props
  // A static state takes precedence, so a map that has one does not follow the toggle bar.
  // Otherwise the observer redraws when the stored state changes.
  const state = props.staticState ?? getSlopeMapState(slopeMapId)
  // Only the id is kept. The modals look up lift, trail and status on each render and in the full
  // lists, so an open one stays filled even if its layer is hidden.
  const selectedLift = useSelection()
  const selectedTrail = useSelection()

  const { imageWidth, imageHeight } = config
  const scale = height / imageHeight
  const width = imageWidth * scale
  // React Native scales around the centre, so the full-size box is first shifted until its centre
  // meets that of the panorama. For a picture of 4000 by 1000 at height 250, the scale is 0.25 and
  // the width 1000; left is -1500 and top -375. The centre is then at 500, and the scaled left
  // edge at 500 - 500 = 0.
  const overlay = {
    width: imageWidth,
    height: imageHeight,
    left: -(imageWidth - width) / 2,
    top: -(imageHeight - height) / 2,
    transform: [{ scale }],
  }

  // Serves trails and trail pictures alike, so a picture appears together with the trails of its
  // type.
  const isVisible = ({ type }: { type: string }) => state.visibleTrailTypes.includes(type)
  const visibleTrails = trails.filter(isVisible)
  const liftLayer = { lifts, liftStatuses, offsets: config, onLiftPress: selectedLift.select }

  // Later layers cover earlier ones: lift icons lie above the lift lines, and labels above
  // everything else in the overlay. Slopes share one layer of small status marks without a press
  // handler; each trail of another type gets a mark of its own that opens the trail modal.
  return (
    <View style={[styles.graphic, { width, height }]}>
      <WebImage
        source={{ uri: config.image }}
        width={width}
        height={height}
        onLoadEnd={props.onImageLoadEnd}
      />
      <View style={[styles.floating, overlay]}>
        {config.trailImages.filter(isVisible).map(({ id, image }) => (
          <WebImage
            key={id}
            source={{ uri: image }}
            width={imageWidth}
            height={imageHeight}
            backgroundColor="transparent"
            style={styles.floating}
          />
        ))}
        {visibleTrails.map(trail => (
          <SlopeMapTrail key={trail.id} trail={trail} trailColors={config.trailColors} offsets={config} />
        ))}
        <SlopeMapTrailStatusSmall
          trails={visibleTrails.filter(({ type }) => type === 'SLOPE')}
          trailStatuses={trailStatuses}
          offsets={config}
        />
        {state.liftsVisible && <SlopeMapLifts {...liftLayer} />}
        {state.liftsVisible && <SlopeMapLiftIcons {...liftLayer} />}
        <SlopeMapWebcamThumbnails
          webcams={webcams.filter(({ categoryId }) =>
            state.visibleWebcamCategories.some(id => id === categoryId),
          )}
          slopeMapConfigId={config.id}
        />
        {visibleTrails
          .filter(({ type }) => type !== 'SLOPE')
          .map(trail => (
            <SlopeMapTrailStatus
              key={trail.id}
              trail={trail}
              status={statusOfTrail(trailStatuses, trail.id)}
              offsets={config}
              onTrailSelected={selectedTrail.select}
            />
          ))}
        {state.labelsVisible && (
          <SlopeMapLabels labels={config.labels} offsets={config} fullscreen={props.fullscreen} />
        )}
      </View>
      {/* Mounted here, they open above the full-screen map that this graphic may be in. */}
      <SlopeMapLiftStatusModal
        {...selectedLift.modal}
        isOutdated={props.isOutdated}
        lift={lifts.find(({ id }) => id === selectedLift.id)}
        status={statusOfLift(liftStatuses, selectedLift.id)}
      />
      <SlopeMapTrailStatusModal
        {...selectedTrail.modal}
        isOutdated={props.isOutdated}
        trail={trails.find(({ id }) => id === selectedTrail.id)}
        status={statusOfTrail(trailStatuses, selectedTrail.id)}
      />
    </View>
  )
})

/** The id outlasts its modal, which would otherwise be empty while it fades. */
function useSelection() {
  // There is no id before the first press, so the lookups for the modals find no lift or trail.
  const [{ id, isVisible }, setSelection] = useState<{ id?: string; isVisible: boolean }>({
    isVisible: false,
  })
  // Keeps its identity between renders, so the layers do not get a new handler each time.
  const select = useCallback((id: string) => setSelection({ id, isVisible: true }), [])
  return { id, select, modal: { isVisible, onClose: () => setSelection({ id, isVisible: false }) } }
}

/**
 * `hidden` cuts off what reaches past the panorama, such as a label at its edge.
 */
const styles = StyleSheet.create({ graphic: { overflow: 'hidden' }, floating: { position: 'absolute' } })
