/*
 * Lays the blocks out on a grid and lets a drag between two tiles open the connections. The
 * measured cell size is kept in state and handed with the blocks to one long-lived BoardDrag, so
 * drawing and hit testing work with the same numbers. While the blocks leave the last row free, it
 * tells how the search for nearby stations stands; the request for the permission covers it until
 * the guest has been asked.
 */
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { useLayoutEffect, useRef, useState } from 'react'
import { type LayoutChangeEvent, View, type ViewStyle } from 'react-native'
import { openConnections } from '../connections/openConnections'
import { BoardDrag } from './BoardDrag'
import { BLOCKS_ABOVE_STATUS, COLUMNS, type Grid, ROWS } from './boardGrid'
import { DragLine } from './DragLine'
import type { AnimatedBlock } from './highlightBlocks'
import {
  LoadingNearbyBlock,
  NearbyErrorBlock,
  TransportTimetableLocationDisabled,
  TransportTimetableLocationRequest,
} from './locationPanels'
import { HorizontalSeparator, TransportBlock, VerticalSeparator } from './TransportBlock'
import { useTilePicking } from './useTilePicking'

interface HighlightBoardProps {
  blocks: AnimatedBlock[]
  loadingNearby: boolean
  nearbyError: boolean
  /**
   * The guest's position could not be found. With nearbyError the stations could not be loaded.
   */
  isLost: boolean
  retryNearby: () => void
  locationPermissionRequested: boolean
  hasLocationPermission: boolean
  requestLocationPermission: () => void
}

// A browser would take the drag for scrolling, or for selecting the names.
const surface = { flex: 1, overflow: 'hidden', touchAction: 'none', userSelect: 'none' } as ViewStyle

const LastRow = styled(View)(
  { position: 'absolute', left: 0, right: 0, bottom: 0, height: `${100 / ROWS}%` },
  applyTheme({ backgroundColor: 'white' }),
)

/** Stations as tiles; a drag from one to another opens the connections between them. */
export function TransportTimetableHighlightBoard(props: HighlightBoardProps) {
  const { blocks, locationPermissionRequested, requestLocationPermission } = props
  // The initialiser keeps one instance for the life of the board. A new one on a later render
  // would have its own animated values and know nothing of a drag under way.
  const [drag] = useState(() => new BoardDrag(openConnections))
  const [cell, setCell] = useState({ blockWidth: 0, blockHeight: 0 })
  const board = useRef<View>(null)

  // The drag finds and fades tiles through this grid. With blocks from an earlier render it would
  // fade opacities that are no longer on the screen.
  useLayoutEffect(() => {
    drag.grid = { blocks, ...cell }
  }, [drag, blocks, cell])

  function setDimensions({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // In a browser, a screen that lies under another has no size.
    if (!layout.width) return
    // A surface of 360 by 640 gives cells of 120 by 160.
    setCell({ blockWidth: layout.width / COLUMNS, blockHeight: layout.height / ROWS })
    // Touches come in page coordinates, while the layout event tells only the place within the
    // parent, so the top has to be measured on its own.
    board.current?.measure((_x, _y, _width, _height, _pageX, pageY) => {
      drag.boardTop = pageY
    })
  }

  // The request lies beside the surface, not in it, so touches on it do not reach the drag's
  // handlers.
  return (
    <View style={{ flex: 1 }}>
      <View
        ref={board}
        testID="highlight-board"
        style={surface}
        onLayout={setDimensions}
        {...drag.panHandlers}
      >
        {cell.blockWidth > 0 && <Cells blocks={blocks} {...cell} />}
        {blocks.length <= BLOCKS_ABOVE_STATUS && (
          <LastRow>
            <NearestStatus {...props} />
          </LastRow>
        )}
        <DragLine drag={drag} />
      </View>
      {!locationPermissionRequested && (
        <LastRow>
          <TransportTimetableLocationRequest requestLocationPermission={requestLocationPermission} />
        </LastRow>
      )}
    </View>
  )
}

/** The separators lie inside the cells, so that what the guest sees is exactly what the finger picks. */
function Cells({ blocks, blockWidth: width, blockHeight: height }: Grid) {
  const asButton = useTilePicking(openConnections)
  return blocks.slice(0, COLUMNS * ROWS).map((block, index) => {
    // Index 7 gives row 2, column 1, the inverse of the lookup in determineBlock. The key is the
    // place and not the id, because the nearest station stands on the board twice.
    const [row, column] = [Math.floor(index / COLUMNS), index % COLUMNS]
    return (
      <View
        key={`${row} ${column}`}
        style={{ position: 'absolute', left: column * width, top: row * height, width, height }}
      >
        <View style={{ flex: 1, flexDirection: 'row' }}>
          <TransportBlock block={block} asButton={asButton} />
          {column < COLUMNS - 1 && <VerticalSeparator />}
        </View>
        {row < ROWS - 1 && <HorizontalSeparator />}
      </View>
    )
  })
}

/**
 * The order matters: a search that is running hides an earlier failure, and a failure comes before
 * the hint on a refused permission. When nothing applies the result is false, which React draws as
 * nothing.
 */
function NearestStatus(status: HighlightBoardProps) {
  if (status.loadingNearby) return <LoadingNearbyBlock />
  if (status.nearbyError || status.isLost)
    return <NearbyErrorBlock isLost={status.isLost} onPress={status.retryNearby} />
  const isRefused = status.locationPermissionRequested && !status.hasLocationPermission
  return isRefused && <TransportTimetableLocationDisabled />
}
