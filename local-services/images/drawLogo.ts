import type { Random } from './randomFor'

const colors = ['#0F4C5C', '#E2571E', '#2F7FC1', '#1E7B4A', '#9A3F24', '#37474F']

const marks = [
  '<path d="M22 70 44 30l12 20 8-12 16 32z"/>',
  '<path d="M50 24a26 26 0 1 0 26 26H50z"/><circle cx="64" cy="36" r="10"/>',
  '<path d="M24 42q13-16 26 0t26 0v10q-13 16-26 0t-26 0zM24 62q13-16 26 0t26 0v8q-13 16-26 0t-26 0z"/>',
  '<path d="M50 22 74 46H62l14 16H56v14H44V62H24l14-16H26z"/>',
  '<path d="M28 74V46l22-20 22 20v28H58V56H42v18z"/>',
  '<path d="M50 24c4 16 10 22 26 26-16 4-22 10-26 26-4-16-10-22-26-26 16-4 22-10 26-26z"/>',
]

/** The mark of a business, in a view 100 high. */
export function drawLogo(random: Random, width: number) {
  const [color, mark] = [random.pick(colors), random.pick(marks)]
  const inverted = random.chance(0.5)
  return `<path fill="${inverted ? color : '#FFFFFF'}" d="M0 0h${width}v100H0z"/>
<g transform="translate(${width / 2 - 50})" fill="${inverted ? '#FFFFFF' : color}">${mark}</g>`
}
