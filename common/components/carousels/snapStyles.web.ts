import type { SnapStyles } from './snapStyles'

// Browsers know nothing of the list's interval, but have styles of their own for it.
export const snapStyles = (leftSpacing: number) =>
  ({
    list: { scrollSnapType: 'x mandatory', scrollPaddingLeft: leftSpacing },
    card: { scrollSnapAlign: 'start' },
  }) as SnapStyles
