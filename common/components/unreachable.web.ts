// Browsers give the focus to what is transparent, but not to what is hidden.
export const reachable = { pointerEvents: 'auto', visibility: 'visible' } as const
export const unreachable = { pointerEvents: 'none', visibility: 'hidden' } as const
