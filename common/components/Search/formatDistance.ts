/** For people on foot: metres below one kilometre, a decimal below ten. */
export function formatDistance(kilometres: number) {
  if (kilometres < 1) return `${Math.round(kilometres * 1000)}m`
  return `${kilometres.toFixed(kilometres < 10 ? 1 : 0)}km`
}
