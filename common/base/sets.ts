export const union = <T>(a: ReadonlySet<T>, b: ReadonlySet<T>) => new Set([...a, ...b])
export const difference = <T>(a: ReadonlySet<T>, b: ReadonlySet<T>) =>
  new Set([...a].filter(member => !b.has(member)))
export const intersection = <T>(a: ReadonlySet<T>, b: ReadonlySet<T>) =>
  new Set([...a].filter(member => b.has(member)))
