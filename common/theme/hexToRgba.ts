export function hexToRgbObj(hex: string) {
  const channel = (start: number) => Number.parseInt(hex.slice(start, start + 2), 16)
  return { r: channel(1), g: channel(3), b: channel(5) }
}

/** A translucent variant of a palette colour; what is no hex colour stays as it is. */
export function hexToRgba(hex: string, alpha: number) {
  if (!/^#[\da-f]{6}$/i.test(hex)) return hex
  const { r, g, b } = hexToRgbObj(hex)
  return `rgba(${r}, ${g}, ${b}, ${alpha})`
}
