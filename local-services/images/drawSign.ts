import { readFileSync } from 'node:fs'

const drawings = new Map<string, string>()

/** A small white drawing in the lower right corner of a view 100 high. */
export function drawSign(name: string, width: number) {
  return `<circle cx="${width - 11}" cy="89" r="7" fill="#101A20" opacity=".45"/>
<g transform="translate(${width - 15.2} 84.8) scale(.35)" fill="none" stroke="#fff" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round">${drawing(name)}</g>`
}

function drawing(name: string) {
  const known = drawings.get(name)
  if (known) return known
  const svg = readFileSync(require.resolve(`lucide-static/icons/${name}.svg`), 'utf8')
  const elements = [...svg.matchAll(/<(?!svg|!|\/)[^>]+>/g)].join('')
  drawings.set(name, elements)
  return elements
}
