/** For people on foot: metres below one kilometre, a decimal below ten. */
export function formatDistance(kilometres: number) {
  if (kilometres < 1) return `${Math.round(kilometres * 1000)}m`
  // By itself, `toFixed` would round 1.45 down.
  return kilometres < 10
    ? `${(Math.round(kilometres * 10) / 10).toFixed(1)}km`
    : `${Math.round(kilometres)}km`
}
