/** How often each value comes. */
export function amounts(values: (string | number | boolean | null | undefined)[]) {
  const counts: Record<string, number> = {}
  for (const value of values) counts[`${value}`] = (counts[`${value}`] ?? 0) + 1
  return counts
}
