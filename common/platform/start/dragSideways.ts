// What scrolls sideways follows a finger by itself; here the mouse moves it, too. Things that follow the finger by
// gestures of their own (maps, sliders, pictures to zoom) say so in their `touch-action`, and are left alone.

/** Less is a click that trembled. */
const LEAST_DRAG = 5
/** Where nothing scrolls, a hand in a hurry still means to press. */
const LEAST_SWEEP = 20
/** A thrown list comes as far as it would have in this time, in milliseconds. */
const THROW = 250
const ROLL = 300
/** Whoever holds still for this long does not throw. */
const PAUSE = 60

interface Drag {
  /** None where nothing scrolls: that is still no press on what lies under the mouse. */
  scroller?: HTMLElement
  offset: number
  start: MouseEvent
  last: MouseEvent
  isMoving: boolean
  /** Of the list, in points per millisecond. */
  speed: number
}

let drag: Drag | undefined
let dropsClick = false
let letGo = () => {}

function findDragged(target: Element) {
  if (target.closest('input, textarea, select')) return undefined
  for (let element: Element | null = target; element; element = element.parentElement) {
    const { touchAction, overflowX } = getComputedStyle(element)
    if (!/auto|manipulation|pan-x/.test(touchAction)) return undefined
    const canScroll = /auto|scroll/.test(overflowX) && element.scrollWidth > element.clientWidth
    if (canScroll) return { scroller: element as HTMLElement, offset: element.scrollLeft }
  }
  return { offset: 0 }
}

function press(event: MouseEvent) {
  letGo()
  dropsClick = false
  const dragged = event.button === 0 && findDragged(event.target as Element)
  drag = dragged ? { ...dragged, start: event, last: event, isMoving: false, speed: 0 } : undefined
}

function move(event: MouseEvent) {
  if (!drag) return
  if (!event.buttons) return release(event)
  const { scroller, offset, start, last } = drag
  const x = event.clientX - start.clientX
  const y = event.clientY - start.clientY
  if (!drag.isMoving) {
    if (Math.hypot(x, y) < (scroller ? LEAST_DRAG : LEAST_SWEEP)) return
    // Up and down selects text.
    if (Math.abs(y) > Math.abs(x)) {
      drag = undefined
      return
    }
    drag.isMoving = true
    if (scroller) letGo = hold(scroller)
  }
  if (!scroller) return
  scroller.scrollLeft = offset - x
  const speed = (last.clientX - event.clientX) / Math.max(1, event.timeStamp - last.timeStamp)
  // Single steps of a mouse are uneven.
  drag.speed = (drag.speed + speed) / 2
  drag.last = event
}

function release(event: MouseEvent) {
  if (drag?.isMoving) {
    const { scroller, speed, last } = drag
    dropsClick = true
    if (scroller) roll(scroller, event.timeStamp - last.timeStamp < PAUSE ? speed * THROW : 0)
  }
  drag = undefined
}

/** Keeps the browser from selecting text and from jumping to a card, until the returned function is called. */
function hold({ style }: HTMLElement) {
  const { scrollSnapType, webkitUserSelect } = style
  getSelection()?.removeAllRanges()
  Object.assign(style, { scrollSnapType: 'none', webkitUserSelect: 'none' })
  return () => {
    Object.assign(style, { scrollSnapType, webkitUserSelect })
    letGo = () => {}
  }
}

/** Comes to rest where the browser would let a thrown list rest. */
function roll(scroller: HTMLElement, distance: number) {
  const from = scroller.scrollLeft
  letGo()
  scroller.scrollLeft = from + distance
  const rest = scroller.scrollLeft
  const restoreStyles = hold(scroller)

  const start = performance.now()
  let frame = 0
  const draw = (now: number) => {
    const wayLeft = Math.max(0, 1 - (now - start) / ROLL) ** 3
    scroller.scrollLeft = rest + (from - rest) * wayLeft
    if (wayLeft) frame = requestAnimationFrame(draw)
    else letGo()
  }
  letGo = () => {
    cancelAnimationFrame(frame)
    restoreStyles()
  }
  draw(start)
}

window.addEventListener('mousedown', press, true)
window.addEventListener('mousemove', move, true)
window.addEventListener('mouseup', release, true)
// Pictures and links could otherwise be dragged out of the page.
window.addEventListener('dragstart', event => drag && event.preventDefault(), true)
window.addEventListener(
  'click',
  event => {
    // Only a mouse counts its clicks; a key presses what it means to.
    if (!dropsClick || !event.detail) return
    dropsClick = false
    event.preventDefault()
    event.stopPropagation()
  },
  true,
)
