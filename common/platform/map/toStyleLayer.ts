import type { MapLayer } from './mapTypes'

// Whatever places a thing is layout; what colours it is paint.
const LAYOUT = /^(symbol-|icon-(?!opacity|color|halo|translate)|line-(cap|join))/

/** A layer as map styles write it. */
export function toStyleLayer({ id, type, filter, style }: MapLayer, source: string) {
  const paint: Record<string, unknown> = {}
  const layout: Record<string, unknown> = {}
  for (const [key, value] of Object.entries(style)) {
    const name = key.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)
    const group = LAYOUT.test(name) ? layout : paint
    group[name] = value
  }
  return { id, type, source, paint, layout, ...(filter && { filter }) }
}
