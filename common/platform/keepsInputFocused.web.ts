// A browser moves the focus when the mouse goes down, which is before the press.
export const keepsInputFocused: object = { onMouseDown: (event: Event) => event.preventDefault() }
