/** Properties for a view whose buttons leave the focus in the input being edited. On a phone they do anyway. */
export const keepsInputFocused: object = {}
