import type { ReactNode } from 'react'
import { View } from 'react-native'

/** Takes no entries while it is sent: they would be neither sent nor kept, and the outcome is not theirs. */
export const SentForm = ({ isSending, children }: { isSending: boolean; children: ReactNode }) => (
  <View
    pointerEvents={isSending ? 'none' : 'auto'}
    aria-busy={isSending}
    style={{ opacity: isSending ? 0.5 : 1 }}
  >
    {children}
  </View>
)
