/** For what has faded out. Screen readers of phones pass over it by themselves. */
export const reachable = { pointerEvents: 'auto' } as const
export const unreachable = { pointerEvents: 'none' } as const
