import { useIsFocused } from '@react-navigation/native'

/** The list lies under the map, and both have the sheets: only those of the screen in front open. */
export function useSheet(isAskedFor: boolean, setAskedFor: (isAskedFor: boolean) => void) {
  const isFocused = useIsFocused()
  const onClose = () => setAskedFor(false)
  return {
    sheet: { isVisible: isAskedFor && isFocused, onClose },
    /** Hides the sheet after the action. */
    closing:
      <Values extends unknown[]>(action: (...values: Values) => void) =>
      (...values: Values) => {
        action(...values)
        onClose()
      },
  }
}
