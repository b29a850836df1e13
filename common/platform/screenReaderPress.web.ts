// A click that comes from a screen reader or the keyboard counts no presses of the mouse.
export const screenReaderPress = (onPress: () => void) => ({
  onClick: ({ detail }: MouseEvent) => detail === 0 && onPress(),
})
