import type { ReactNode } from 'react'
import { FullWindowOverlay } from 'react-native-screens'

/** Draws above everything, open modals included. */
export const TopLayer = ({ children }: { children: ReactNode }) => (
  <FullWindowOverlay>{children}</FullWindowOverlay>
)
