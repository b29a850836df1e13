// In a browser's own forms Space ticks a box. The view library only lets it press buttons.
window.addEventListener('keydown', event => {
  const { key, target, repeat } = event
  if (key !== ' ' || !(target instanceof HTMLElement)) return
  if (!target.matches('[role=checkbox], [role=radio], [role=switch]')) return
  // It would scroll the page.
  event.preventDefault()
  if (!repeat) target.click()
})
