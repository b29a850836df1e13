/*
 * Converts an SVG icon into closed loops of points in the drawing's own coordinates. Elements are
 * read into shapes of straight segments, and `traceEdge` divides the square into ever smaller
 * ones, following only those that the edge may cross. In the smallest cells it links crossings,
 * which are then joined into loops and thinned out. The shapes keep their order in the SVG
 * throughout, since a white one cuts only what was painted before it.
 */
import svgpath from 'svgpath'

// A font knows areas only, while drawings are made of lines with a width. So a drawing is taken as a field of
// distances to its edge and that edge is traced: lines that touch become one area, whatever their shapes.

type Point = [x: number, y: number]
type Segment = [Point, Point]

interface Shape {
  segments: Segment[]
  filled: boolean
  halfWidth: number
  cutsOut: boolean
}

const SIZE = 24
/**
 * Eight halvings of 24 give exactly 0.09375, which floating point holds without rounding.
 * Neighbouring cells therefore compute identical corners, on which the keys of their shared sides
 * depend.
 */
const CELL = SIZE / 256
const TOLERANCE = 0.015

/** The closed outlines of a drawing of 24 × 24. What it paints white is cut out of what lies underneath. */
export function outlineDrawing(svg: string) {
  // Ellipses and polygons are matched too, so that `toPath` rejects them with an error instead of
  // their being left out silently.
  const shapes = [...svg.matchAll(/<(path|rect|circle|line|ellipse|poly\w+)\s([^>]*)>/g)].map(
    ([, name, text]) => readShape(name ?? '', text ?? ''),
  )
  return traceEdge(shapes).map(simplifyLoop)
}

function readShape(name: string, text: string): Shape {
  const attributes = Object.fromEntries(
    [...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(match => match.slice(1)),
  )
  const { fill = 'none', stroke = 'currentColor', 'stroke-width': width = 2 } = attributes
  return {
    segments: flatten(toPath(name, attributes), attributes.transform),
    filled: fill !== 'none',
    halfWidth: stroke === 'none' ? 0 : Number(width) / 2,
    cutsOut: fill === 'white' || stroke === 'white',
  }
}

function toPath(name: string, attributes: Record<string, string>) {
  if (name === 'path') return attributes.d ?? ''
  const [x, y, width, height, cx, cy, r] = ['x', 'y', 'width', 'height', 'cx', 'cy', 'r'].map(key =>
    Number(attributes[key] ?? 0),
  ) as [number, number, number, number, number, number, number]
  if (name === 'line') return `M${attributes.x1} ${attributes.y1}L${attributes.x2} ${attributes.y2}`
  // A circle is a box whose corners use up its sides: with r = 10 the straight runs are 20 − 2 ×
  // 10 = 0 long.
  if (name === 'circle') return roundedBox(cx - r, cy - r, 2 * r, 2 * r, r)
  if (name === 'rect') return roundedBox(x, y, width, height, Number(attributes.rx ?? 0))
  throw new Error(`Cannot outline <${name}>; draw it as a path`)
}

function roundedBox(x: number, y: number, width: number, height: number, r: number) {
  const arc = `a${r} ${r} 0 0 1`
  return (
    `M${x + r} ${y}h${width - 2 * r}${arc} ${r} ${r}v${height - 2 * r}${arc} ${-r} ${r}` +
    `h${2 * r - width}${arc} ${-r} ${-r}v${2 * r - height}${arc} ${r} ${-r}z`
  )
}

function flatten(path: string, transform = ''): Segment[] {
  const lines: Point[][] = []
  // After these steps only absolute M, L, H, V, C, Q and Z remain, so every other command can be
  // treated as a line or a Bézier curve.
  svgpath(path)
    .transform(transform)
    .abs()
    .unshort()
    .unarc()
    .iterate(([command, ...numbers], _index, x, y) => {
      const line = lines.at(-1) ?? []
      if (command === 'M') lines.push([numbers as Point])
      else if (command === 'H') line.push([Number(numbers[0]), y])
      else if (command === 'V') line.push([x, Number(numbers[0])])
      else if (command === 'Z' || command === 'z') line.push(line[0] ?? [x, y])
      else line.push(...curvePoints([[x, y], ...pairs(numbers as number[])]))
    })
  // Pairs each point with the one before it; three points give two segments, and a lone M gives
  // none.
  return lines.flatMap(line => line.slice(1).map((point, index): Segment => [line[index] as Point, point]))
}

function pairs(numbers: number[]) {
  return numbers.flatMap((x, index) => (index % 2 ? [] : [[x, numbers[index + 1]] as Point]))
}

function curvePoints(controls: Point[]) {
  const [start, end] = [controls[0] as Point, controls.at(-1) as Point]
  // The steps grow with the root of the distance between the ends: 4 apart gives 12. A straight
  // line needs one. The start is left out, as it already ends the line so far.
  const steps =
    controls.length > 2 ? Math.ceil(6 * Math.sqrt(Math.hypot(end[0] - start[0], end[1] - start[1]))) : 1
  return Array.from({ length: steps }, (_, step) => pointOnCurve(controls, (step + 1) / steps))
}

/**
 * De Casteljau's algorithm: each round replaces neighbouring controls by a point between them,
 * until one is left. It serves quadratic and cubic curves alike.
 */
function pointOnCurve(controls: Point[], t: number): Point {
  const [first = [0, 0], ...rest] = controls
  if (!rest.length) return first
  return pointOnCurve(
    rest.map((point, index) => between(controls[index] ?? first, point, t)),
    t,
  )
}

function between(a: Point, b: Point, t: number): Point {
  return [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t]
}

/** Negative inside. */
function distanceToEdge(shapes: Shape[], point: Point) {
  // Starts infinitely far from any edge. A point 1 deep in the drawing (−1) and 0.5 deep in a
  // white shape gets max(−1, 0.5) = 0.5 and so lies outside.
  return shapes.reduce((edge, shape) => {
    const shapeEdge = distanceToShape(shape, point)
    return shape.cutsOut ? Math.max(edge, -shapeEdge) : Math.min(edge, shapeEdge)
  }, Infinity)
}

function distanceToShape({ segments, filled, halfWidth }: Shape, point: Point) {
  const distance = distanceToNearest(segments, point)
  // An odd number of segments to the right means inside, so an inner ring makes a hole whichever
  // way it is drawn.
  const inside = filled && segments.filter(segment => isLeftOf(point, segment)).length % 2 === 1
  return (inside ? -distance : distance) - halfWidth
}

function distanceToNearest(segments: Segment[], point: Point) {
  return segments.reduce((nearest, segment) => Math.min(nearest, distanceToSegment(point, segment)), Infinity)
}

function isLeftOf([x, y]: Point, [a, b]: Segment) {
  // A corner shared by two segments counts once, as one end is tested like the other. Level
  // segments fail the first test, so the division never meets a zero.
  return a[1] > y !== b[1] > y && x < a[0] + ((y - a[1]) / (b[1] - a[1])) * (b[0] - a[0])
}

/** Leaves out what does not reach into a square, and of the rest the lines that are nowhere in it the nearest. */
function keepNear(shapes: Shape[], centre: Point, size: number) {
  return shapes
    .filter(shape => distanceToShape(shape, centre) <= size * Math.SQRT1_2)
    .map(shape => {
      // Counting the crossings needs all segments, however far away.
      if (shape.filled) return shape
      // No point of the square is more than half a diagonal from the centre. The segment nearest
      // to such a point can thus be at most two halves, a whole diagonal, farther from the centre
      // than the nearest one there.
      const reach = distanceToNearest(shape.segments, centre) + size * Math.SQRT2
      return {
        ...shape,
        segments: shape.segments.filter(segment => distanceToSegment(centre, segment) <= reach),
      }
    })
}

function distanceToSegment([x, y]: Point, [a, b]: Segment) {
  const [dx, dy] = [b[0] - a[0], b[1] - a[1]]
  // A segment without length would divide by zero; with 1 instead, the distance is that to its
  // start.
  const along = ((x - a[0]) * dx + (y - a[1]) * dy) / (dx * dx + dy * dy || 1)
  const t = Math.max(0, Math.min(1, along))
  const [awayX, awayY] = [x - a[0] - t * dx, y - a[1] - t * dy]
  return Math.sqrt(awayX * awayX + awayY * awayY)
}

function traceEdge(drawing: Shape[]) {
  const next = new Map<string, string>()
  const crossings = new Map<string, Point>()

  const visit = (shapes: Shape[], x: number, y: number, size: number) => {
    const half = size / 2
    const centre: Point = [x + half, y + half]
    // The distance changes by at most 1 per unit moved, so an edge farther from the centre than
    // half the diagonal cannot enter the square.
    if (Math.abs(distanceToEdge(shapes, centre)) > size * Math.SQRT1_2) return
    if (size <= CELL) return linkCrossings(shapes, x, y)
    const near = keepNear(shapes, centre, size)
    visit(near, x, y, half)
    visit(near, x + half, y, half)
    visit(near, x, y + half, half)
    visit(near, x + half, y + half, half)
  }

  // Walking round a cell, each step out of the drawing is linked to the following step into it. The neighbour
  // walks the shared side the other way, so the links of all cells join into loops.
  const linkCrossings = (shapes: Shape[], x: number, y: number) => {
    const corners: Point[] = [
      [x, y],
      [x + CELL, y],
      [x + CELL, y + CELL],
      [x, y + CELL],
    ]
    const values = corners.map(corner => distanceToEdge(shapes, corner))
    const steps = corners.flatMap((corner, index) => {
      const other = (index + 1) % 4
      const [from, to] = [values[index] as number, values[other] as number]
      if (from < 0 === to < 0) return []
      // The signs differ, so the divisor is not zero: from −0.02 to 0.06 the edge lies a quarter
      // of the way along.
      const point = between(corner, corners[other] as Point, from / (from - to))
      // Sorted, because the neighbouring cell meets the same two corners in the opposite order.
      const key = [corner, corners[other]].sort().join()
      crossings.set(key, point)
      return [{ key, leaves: from < 0 }]
    })
    steps.forEach((step, index) => {
      const following = steps[(index + 1) % steps.length]
      if (step.leaves && following) next.set(step.key, following.key)
    })
  }

  visit(drawing, 0, 0, SIZE)

  const loops: Point[][] = []
  for (const start of next.keys()) {
    const loop: Point[] = []
    for (let key: string | undefined = start; key && next.has(key); ) {
      loop.push(crossings.get(key) as Point)
      const following = next.get(key)
      // Removing each link as it is followed ends the walk back at the start, and keeps the outer
      // loop from beginning there again.
      next.delete(key)
      key = following
    }
    loops.push(loop)
  }
  return loops
}

function simplifyLoop(loop: Point[]) {
  // A loop has no ends for `simplify` to hold on to, so it is cut into two halves. Each drops its
  // last point, which is the first of the other.
  const middle = Math.floor(loop.length / 2)
  const [start, opposite] = [loop[0] as Point, loop[middle] as Point]
  return [
    ...simplify(loop.slice(0, middle + 1)).slice(0, -1),
    ...simplify([opposite, ...loop.slice(middle + 1), start]).slice(0, -1),
  ]
}

/** Leaves out the points that lie on the way between others. */
function simplify(line: Point[]): Point[] {
  const [first, last] = [line[0] as Point, line.at(-1) as Point]
  let farthest = 0
  let distance = TOLERANCE
  line.forEach((point, index) => {
    const away = distanceToSegment(point, [first, last])
    if (away > distance) [farthest, distance] = [index, away]
  })
  if (!farthest) return [first, last]
  // The farthest point ends one part and begins the other, so it is dropped once.
  return [...simplify(line.slice(0, farthest + 1)).slice(0, -1), ...simplify(line.slice(farthest))]
}
