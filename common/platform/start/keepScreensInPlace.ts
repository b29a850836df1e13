// A browser scrolls to a field that gets the focus, also while its screen is still sliding in, and WebKit leaves the
// screen there. What hides its overflow goes back at once.
window.addEventListener(
  'scroll',
  ({ target }) => {
    const field = document.activeElement
    if (!field?.matches('input, textarea') || !(target instanceof Element) || target === field) return
    const isDisplaced = target.scrollLeft && target.contains(field)
    if (isDisplaced && getComputedStyle(target).overflowX === 'hidden') target.scrollLeft = 0
  },
  { capture: true, passive: true },
)
