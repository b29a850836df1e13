import { mixColors } from './mixColors'
import { path } from './path'
import type { Random } from './randomFor'

const skins = ['#F3CFB3', '#E8B48F', '#D09A72', '#A8704B', '#7B4E33']
const hairs = ['#2B211D', '#5A3A26', '#8C5A2E', '#C99A54', '#B7B4AE', '#9A3F24']
const jackets = ['#0F4C5C', '#E2571E', '#2F7FC1', '#1E7B4A', '#F2C230', '#51606A']
const backgrounds = ['#CFE3EC', '#FBE3D6', '#D6EFE0', '#FBF0C4', '#E9EEF0']

const haircuts = [
  // Short, long, tied up, and a woollen hat.
  'M30 44c-2-20 8-28 20-28s22 8 20 28c-3-8-8-12-20-12s-17 4-20 12z',
  'M28 72c-4-36 0-56 22-56s26 20 22 56c-8 2-10-2-8-12 2-16-2-26-14-28-12 2-16 12-14 28 2 10 0 14-8 12z',
  'M30 44c-2-18 6-26 14-28a8 8 0 1 1 12 0c8 2 16 10 14 28-4-8-10-11-20-11s-16 3-20 11z',
  'M28 40c0-18 9-26 22-26s22 8 22 26c-14-4-30-4-44 0z',
]

/** A guest from the front, in a view 100 high. */
export function drawPortrait(random: Random, width: number) {
  const [skin, hair, jacket] = [random.pick(skins), random.pick(hairs), random.pick(jackets)]
  const haircut = random.pick(haircuts)
  const hat = haircut === haircuts.at(-1)
  return `<path fill="${random.pick(backgrounds)}" d="M0 0h${width}v100H0z"/>
<g transform="translate(${path`${width / 2 - 50}`} 4)">
<path fill="${jacket}" d="M12 100c0-22 16-32 38-32s38 10 38 32z"/>
<path fill="${mixColors(skin, '#5A3A26', 0.18)}" d="M42 58h16v12a8 8 0 0 1-16 0z"/>
<ellipse cx="50" cy="45" rx="17" ry="20" fill="${skin}"/>
<path fill="${hat ? random.pick(jackets) : hair}" d="${haircut}"/>
</g>`
}
