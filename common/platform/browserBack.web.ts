import type { OnBrowserBack } from './browserBack'

// The page has one address, so going back would leave it. While somebody waits for the button, an extra entry
// of the same address lies on top of the history and takes the press.
const handlers: (() => boolean)[] = []
let hasExtraEntry = false
let isRemovingEntry = false

export const onBrowserBack: OnBrowserBack = handler => {
  handlers.push(handler)
  updateHistory()
  return () => {
    handlers.splice(handlers.indexOf(handler), 1)
    updateHistory()
  }
}

function updateHistory() {
  if (isRemovingEntry || hasExtraEntry === handlers.length > 0) return
  if (hasExtraEntry) {
    isRemovingEntry = true
    window.history.back()
  } else {
    window.history.pushState(null, '')
    hasExtraEntry = true
  }
}

window.addEventListener('popstate', () => {
  const wasPressed = !isRemovingEntry
  hasExtraEntry = false
  isRemovingEntry = false
  if (wasPressed && !handlers.at(-1)?.()) window.history.back()
  else updateHistory()
})
