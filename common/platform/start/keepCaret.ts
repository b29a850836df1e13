// A browser puts the caret at the end of a text that the app rewrites while it is typed. On phones it stays in place.

/** The dots and blanks that the app sets do not count. */
const signsBehind = (text: string, caret: number) => text.slice(caret).replace(/[^\w+]/g, '').length

let typed: { text: string; caret: number } | undefined

// On its way to the app …
document.addEventListener(
  'input',
  ({ target }) => {
    // A field for an e-mail address tells nothing of its caret.
    const caret = target instanceof HTMLInputElement ? target.selectionStart : null
    typed = caret === null ? undefined : { text: (target as HTMLInputElement).value, caret }
  },
  true,
)

// … and on its way back, when the field shows what the app has made of it.
document.addEventListener('input', event => {
  const input = event.target as HTMLInputElement
  if (!typed || input.value === typed.text) return
  const { text, caret } = typed
  const signs = signsBehind(text, caret)
  let place = Math.max(0, input.value.length - (text.length - caret))
  while (signsBehind(input.value, place) > signs) place++
  while (place > 0 && signsBehind(input.value, place) < signs) place--
  // Back over what the app sets, or it would set it again and again.
  const isBackspace = (event as InputEvent).inputType === 'deleteContentBackward'
  while (isBackspace && place > 0 && signsBehind(input.value, place - 1) === signs) place--
  input.setSelectionRange(place, place)
})
