import { drawForeground } from './drawForeground'
import type { Light } from './light'
import type { Place } from './motifs'
import { path } from './path'
import type { Random } from './randomFor'

interface Ridge {
  line: string
  shades: string
}

/** Fills a view 100 high: sky, two ranges of mountains, hills, and in front the place itself. */
export function drawLandscape(random: Random, light: Light, place: Place, width: number) {
  const summit = random.between(16, 32)
  const far = drawRidge(random, width, summit, 58, random.between(55, 85))
  const near = drawRidge(random, width, summit + random.between(16, 24), 70, random.between(60, 100))
  const hills = drawRidge(random, width, 62, 76, random.between(70, 120))
  const foreground = drawForeground(random, light, place, width)
  const summerSnow = summit + random.between(2, 18)
  const snowLine = light.season === 'winter' ? 90 : summerSnow
  return `<defs>
<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${light.top}"/><stop offset=".7" stop-color="${light.horizon}"/></linearGradient>
<linearGradient id="far" gradientUnits="userSpaceOnUse" x2="0" y1="${snowLine - 1}" y2="${snowLine + 5}"><stop stop-color="${light.snow}"/><stop offset="1" stop-color="${light.far}"/></linearGradient>
</defs>
<path fill="url(#sky)" d="M0 0h${width}v100H0z"/>
${drawSky(random, light, width)}
<path fill="url(#far)" d="${far.line}"/><path fill="${light.rock}" opacity=".3" d="${far.shades}"/>
<path fill="${light.rock}" d="${near.line}"/><path fill="${light.forest}" opacity=".15" d="${near.shades}"/>
<path fill="${light.hill}" d="${hills.line}"/>
${foreground}`
}

function drawSky(random: Random, light: Light, width: number) {
  const night = light.daytime === 'night'
  const low = light.daytime === 'morning' || light.daytime === 'evening'
  const [x, y] = [random.between(0.12, 0.88) * width, random.between(10, 22) + (low ? 12 : 0)]
  const sun = path`<circle cx="${x}" cy="${y}" r="${night ? 4 : 6}" fill="${light.sun}" opacity=".9"/>`
  return sun + (night ? drawStars(random, width) : drawClouds(random, width))
}

function drawStars(random: Random, width: number) {
  const stars = Array.from(
    { length: 24 },
    () => path`M${random.between(0, width)} ${random.between(2, 45)}h0`,
  )
  return `<path stroke="#fff" stroke-width=".6" stroke-linecap="round" opacity=".7" d="${stars.join('')}"/>`
}

function drawClouds(random: Random, width: number) {
  const clouds = Array.from({ length: random.pick([0, 1, 2, 3]) }, () => {
    const [x, y, long] = [random.between(0, 0.9) * width, random.between(6, 30), random.between(14, 40)]
    return path`M${x} ${y}h${long}M${x + long * random.between(0.2, 0.6)} ${y - 2}h${long * 0.5}`
  })
  return `<path stroke="#fff" stroke-width="2.6" stroke-linecap="round" opacity=".3" d="${clouds.join('')}"/>`
}

/** A line of summits and saddles with soft turns, and the side of each summit that lies in the shade. */
function drawRidge(random: Random, width: number, top: number, bottom: number, spacing: number): Ridge {
  const depth = bottom - top
  const points: { x: number; y: number; hold: number }[] = []
  for (let x = -random.between(0.2, 1) * spacing, high = false; x < width + spacing; high = !high) {
    const y = high ? top + random.between(0, 0.45) * depth : bottom - random.between(0, 0.3) * depth
    points.push({ x, y, hold: high ? 0.12 : 0.45 })
    x += spacing * random.between(0.35, 0.65)
  }
  let line = ''
  let shades = ''
  points.forEach((point, index) => {
    const before = points[index - 1]
    if (!before) {
      line = path`M${point.x} 100V${point.y}`
      return
    }
    const step = point.x - before.x
    const slope = path`C${before.x + step * before.hold} ${before.y} ${point.x - step * point.hold} ${point.y} ${point.x} ${point.y}`
    line += slope
    if (before.y < point.y) {
      const fall = point.y - before.y
      shades += path`M${before.x} ${before.y}${slope}C${point.x - step * 0.4} ${point.y} ${before.x + step * 0.1} ${before.y + fall * 0.8} ${before.x} ${before.y}`
    }
  })
  return { line: `${line}V100z`, shades }
}
