import { readFileSync } from 'node:fs'

const drawings = new Map<string, string>()

/** Cards cut a strip off the longer edges of a picture; the sign stays clear of it. */
const CUT = 16
/** An upright card shows only this much to either side of the middle. */
const NARROWEST_HALF = 40

/** A small white drawing at the lower right of a view 100 high. */
export function drawSign(name: string, width: number) {
  const [x, y] = [Math.min(width - CUT - 4, width / 2 + NARROWEST_HALF - 8), 100 - CUT - 6]
  return `<circle cx="${x}" cy="${y}" r="6" fill="#101A20" opacity=".45"/>
<g transform="translate(${x - 3.6} ${y - 3.6}) scale(.3)" fill="none" stroke="#fff" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round">${drawing(name)}</g>`
}

function drawing(name: string) {
  const known = drawings.get(name)
  if (known) return known
  const svg = readFileSync(require.resolve(`lucide-static/icons/${name}.svg`), 'utf8')
  const elements = [...svg.matchAll(/<(?!svg|!|\/)[^>]+>/g)].join('')
  drawings.set(name, elements)
  return elements
}
