import { Animated, type GestureResponderEvent, PanResponder } from 'react-native'
import type { TripParams } from '../service/publicTransport'
import { determineBlock, type Grid, getRouteParams, type Point } from './boardGrid'
import type { Tile } from './highlightBlocks'

const DIMMED = 0.65
const FADE_TIME = 300
/** A finger that taps a button on the board trembles by less. */
const TAP_TOLERANCE = 3

const fade = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: FADE_TIME, useNativeDriver: false }).start()

/** The drag from one tile to another. All that it shows goes through animated values, so it redraws nothing. */
export class BoardDrag {
  grid: Grid = { blocks: [], blockWidth: 0, blockHeight: 0 }
  /** How far below the top of the screen the board begins. */
  boardTop = 0

  /** Where the drag began on the board, and the way of the finger from there. */
  readonly origin = new Animated.ValueXY()
  readonly pan = new Animated.ValueXY()
  /** Degrees, clockwise from straight up. */
  readonly angle = new Animated.Value(0)
  readonly length = new Animated.Value(0)
  readonly markerOpacity = new Animated.Value(0)

  private startPoint: Point = { x: 0, y: 0 }
  private startTile: Tile | undefined = undefined
  private endTile: Tile | undefined = undefined

  constructor(private onTrip: (trip: TripParams) => void) {}

  readonly panHandlers = PanResponder.create({
    // At the grant a quick finger is on the next tile already, so the start is where it came down.
    onStartShouldSetPanResponderCapture: (event, { numberActiveTouches }) => {
      if (numberActiveTouches <= 1) this.startPoint = this.pointOf(event)
      return false
    },
    onMoveShouldSetPanResponderCapture: event => {
      const { x, y } = this.wayTo(this.pointOf(event))
      return Math.hypot(x, y) > TAP_TOLERANCE
    },
    onPanResponderGrant: () => this.selectionStart(),
    onPanResponderMove: event => this.moveTo(this.pointOf(event)),
    onPanResponderRelease: event => {
      const trip = getRouteParams(this.startTile, determineBlock(this.grid, this.pointOf(event)))
      this.rest()
      if (trip) this.onTrip(trip)
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderTerminate: () => this.rest(),
  }).panHandlers

  private pointOf({ nativeEvent }: GestureResponderEvent): Point {
    return { x: nativeEvent.pageX, y: nativeEvent.pageY - this.boardTop }
  }

  private wayTo({ x, y }: Point): Point {
    return { x: x - this.startPoint.x, y: y - this.startPoint.y }
  }

  private get tiles() {
    return this.grid.blocks.flatMap(block => block.children ?? [block])
  }

  private selectionStart() {
    this.origin.setValue(this.startPoint)
    this.drawLine({ x: 0, y: 0 })
    this.startTile = determineBlock(this.grid, this.startPoint)
    this.endTile = undefined
    fade(this.markerOpacity, 1)
    for (const tile of this.tiles) {
      if (tile !== this.startTile) fade(tile.opacity, DIMMED)
    }
  }

  private moveTo(finger: Point) {
    this.drawLine(this.wayTo(finger))
    const hovered = determineBlock(this.grid, finger)
    if (hovered === this.endTile) return
    if (hovered) fade(hovered.opacity, 1)
    if (this.endTile && this.endTile !== this.startTile) fade(this.endTile.opacity, DIMMED)
    this.endTile = hovered
  }

  private drawLine(way: Point) {
    this.pan.setValue(way)
    this.angle.setValue((Math.atan2(-way.y, -way.x) * 180) / Math.PI - 90)
    this.length.setValue(Math.hypot(way.x, way.y))
  }

  private rest() {
    fade(this.markerOpacity, 0)
    this.startTile = undefined
    this.endTile = undefined
    for (const tile of this.tiles) tile.opacity.setValue(1)
  }
}
