/*
 * Puts the children of a basic screen into a scroll view under its header; the layout callback
 * goes to the scroll view and the remaining props to the header.
 */
import type { ScrollViewProps } from 'react-native'
import { BasicScreen, type BasicScreenProps } from './BasicScreen'
import { FullScreenScrollView } from './FullScreenScrollView'

interface BasicScrollViewScreenProps extends BasicScreenProps {
  onLayout?: ScrollViewProps['onLayout']
}

export function BasicScrollViewScreen({ children, onLayout, ...header }: BasicScrollViewScreenProps) {
  // With "handled", a button inside answers the first tap even while the keyboard is open.
  return (
    <BasicScreen {...header}>
      <FullScreenScrollView onLayout={onLayout} keyboardShouldPersistTaps="handled">
        {children}
      </FullScreenScrollView>
    </BasicScreen>
  )
}
