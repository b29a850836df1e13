interface Position {
  slopeMapX: number
  slopeMapY: number
}

interface PlacedWebcam extends Position {
  slopeMapPositions?: (Position & { slopeMapConfigId?: string | null })[] | null
}

/** Where the webcam stands on the picture of a slope map; (0, 0) when it is not on it. */
export function getWebcamCoordinates(webcam: PlacedWebcam, slopeMapId: string) {
  const positions = webcam.slopeMapPositions ?? []
  const isForEveryMap = positions.length === 1 && !positions[0]?.slopeMapConfigId
  const position =
    positions.length === 0
      ? webcam
      : positions.find(({ slopeMapConfigId }) => isForEveryMap || slopeMapConfigId === slopeMapId)
  return { x: position?.slopeMapX ?? 0, y: position?.slopeMapY ?? 0 }
}
