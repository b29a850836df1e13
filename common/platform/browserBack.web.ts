import type { OnBrowserBack } from './browserBack'

// The page has one address, so going back would leave it. An extra entry of the same address lies on top of the
// history and takes the press, after which the page goes forward to it again.
// Within the picture of a phone, it is an entry of the page around the app: a frame's own are lost by a reload.
const page = window.frameElement ? window.parent : window
const { history } = page
const handlers: (() => boolean)[] = []

/** How many entries of this page lie below the extra one, which bears the number, also after a reload. */
let entriesBelow: number = history.state ?? 0
let length = history.length

export const onBrowserBack: OnBrowserBack = handler => {
  handlers.push(handler)
  return () => {
    handlers.splice(handlers.indexOf(handler), 1)
  }
}

function addEntry() {
  history.pushState(null, '')
  // What lay ahead is gone, so that the length tells how far up the new entry is.
  entriesBelow = entriesBelow ? entriesBelow + history.length - length : 1
  length = history.length
  history.replaceState(entriesBelow, '')
}

const isOnTop = () => entriesBelow > 0 && history.state === entriesBelow

// The button passes over entries that a page has made before it was touched.
for (const touch of ['click', 'keydown']) {
  window.addEventListener(
    touch,
    () => {
      if (navigator.userActivation.hasBeenActive && !isOnTop()) addEntry()
    },
    true,
  )
}

/** Frames leave an entry for each of their pages, and going back to one would do nothing or start the app anew. */
export function coverEntriesOfFrame() {
  if (history.length > length) addEntry()
}

// Assigned, so that an app that starts anew in the frame takes the place of the last one.
page.onpopstate = () => {
  if (isOnTop()) return
  if (handlers.at(-1)?.()) history.forward()
  else history.go(-entriesBelow)
}
