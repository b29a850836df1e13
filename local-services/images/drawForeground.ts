import type { Light } from './light'
import type { Place } from './motifs'
import { path } from './path'
import type { Random } from './randomFor'

interface Scene {
  random: Random
  light: Light
  width: number
  /** The curve on which everything in front stands. */
  ground: { line: string; heightAt(x: number): number }
}

const scenes: Record<Place, (scene: Scene) => string> = {
  meadow: scene => drawTrees(scene, 0.5) + drawGround(scene, 'ground'),
  forest: scene => drawTrees(scene, 1) + drawGround(scene, 'forest'),
  trail: scene => drawTrees(scene, 0.5) + drawGround(scene, 'ground') + drawTrail(scene),
  slope: scene => drawTrees(scene, 0.4) + drawGround(scene, 'ground') + drawLift(scene),
  village: scene => {
    const view = scene.random.pick([drawVillage, drawVillage, drawStreet, drawHut])
    const water = scene.random.chance(0.4) ? drawWater(scene, 91) : ''
    return drawTrees(scene, 0.3) + drawGround(scene, 'ground') + view(scene) + water
  },
  hut: scene => drawTrees(scene, 0.4) + drawGround(scene, 'ground') + drawHut(scene),
  lake: scene => drawTrees(scene, 0.6) + drawGround(scene, 'forest') + drawWater(scene, 85),
}

export function drawForeground(random: Random, light: Light, place: Place, width: number) {
  const [left, middle, right] = [random.between(80, 86), random.between(77, 87), random.between(80, 86)]
  const ground = {
    line: path`M0 ${left}Q${width / 2} ${middle} ${width} ${right}V100H0z`,
    heightAt: (x: number) => {
      const t = x / width
      return left * (1 - t) ** 2 + 2 * middle * t * (1 - t) + right * t ** 2
    },
  }
  return scenes[place]({ random, light, width, ground })
}

function drawGround({ light, ground }: Scene, color: 'ground' | 'forest') {
  return `<path fill="${light[color]}" d="${ground.line}"/>`
}

function drawTrees({ random, light, width, ground }: Scene, density: number) {
  let trees = ''
  for (let x = random.between(0, 6); x < width; x += random.between(2.5, 5) / density) {
    const height = random.between(6, 11)
    trees += path`M${x} ${ground.heightAt(x) + 1 - height}l${height * 0.24} ${height}h${height * -0.48}z`
  }
  return `<path fill="${light.forest}" stroke="${light.forest}" stroke-linejoin="round" d="${trees}"/>`
}

function drawVillage(scene: Scene) {
  const { random, light, width, ground } = scene
  const start = random.between(0.08, 0.4) * width
  const [x, y] = [start + random.between(14, 42), ground.heightAt(start) + 1]
  const tower = path`<path fill="${light.lit('#F1EADD')}" d="M${x} ${y}v-18h4.6v18z"/><path fill="${light.lit('#7A4A3C')}" d="M${x - 0.6} ${y - 18}l2.9 -9 2.9 9z"/>`
  const houses = Array.from({ length: 8 }, (_, index) =>
    drawHouse(scene, start + index * random.between(6, 7.5), random.between(8, 11), random.between(4, 8.5)),
  )
  return `${tower}<g ${roofLine}>${houses.join('')}</g>`
}

/** Close to a row of houses, with the mountains over their roofs. */
function drawStreet(scene: Scene) {
  const { random, width } = scene
  const houses = []
  for (
    let x = random.between(0, 0.3) * width;
    x < 0.8 * width && houses.length < 6;
    x += random.between(19, 26)
  ) {
    houses.push(drawHouse(scene, x, random.between(19, 25), random.between(13, 22)))
  }
  return `<g ${roofLine}>${houses.join('')}</g>`
}

const roofLine = 'stroke-width="1.2" stroke-linecap="round"'

function drawHouse({ random, light, ground }: Scene, x: number, wide: number, high: number) {
  const eaves = ground.heightAt(x + wide / 2) + 1.5 - high
  const [half, gable] = [wide / 2, wide * 0.36]
  const wall = light.lit(random.pick(['#F4EDE0', '#EBDCC6', '#E6DED6', '#DDC3A5']))
  const tiles = light.lit(random.pick(['#6B5750', '#7A5A4C', '#5A5A60']))
  const pane = path`h${wide * 0.13}v${wide * 0.16}h${wide * -0.13}z`
  let windows = ''
  for (let y = eaves + 0.4; y < eaves + high - wide * 0.25; y += wide * 0.36) {
    windows += path`M${x + wide * 0.25} ${y}${pane}M${x + wide * 0.6} ${y}${pane}`
  }
  return [
    path`<path fill="${wall}" d="M${x} ${eaves + high}v${-high}l${half} ${-gable} ${half} ${gable}v${high}z"/>`,
    path`<path fill="none" stroke="${light.season === 'winter' ? light.snow : tiles}" d="M${x - 0.3} ${eaves}l${half + 0.3} ${-gable - 0.2} ${half + 0.3} ${gable + 0.2}"/>`,
    path`<path fill="${light.window}" d="${windows}"/>`,
  ].join('')
}

function drawHut(scene: Scene) {
  const { random, light, width, ground } = scene
  const x = random.between(0.25, 0.6) * width
  const y = ground.heightAt(x)
  const parasols = [27, 35].map(
    away =>
      path`<path fill="${light.lit('#E2571E')}" d="M${x + away - 3.4} ${y - 5}q3.4 -3.4 6.8 0z"/><path stroke="${light.lit('#5B4A45')}" stroke-width=".5" d="M${x + away} ${y - 5}v7"/>`,
  )
  return `<g ${roofLine}>${drawHouse(scene, x, 21, 9)}</g>${parasols.join('')}`
}

function drawTrail({ random, light, width, ground }: Scene) {
  const [start, end] = [random.between(0.2, 0.8) * width, random.between(0.2, 0.8) * width]
  return path`<path fill="${light.lit('#EFE6D2')}" d="M${start - 5} 100C${start} 92 ${end + 14} 92 ${end} ${ground.heightAt(end) + 0.3}C${end + 20} 92 ${start + 8} 93 ${start + 5} 100z"/>`
}

function drawLift({ random, light, width, ground }: Scene) {
  const [low, high] = [random.between(58, 68), random.between(36, 48)]
  const [start, end] = random.chance(0.5) ? [low, high] : [high, low]
  const cableAt = (share: number) => start + (end - start) * share
  const chairs = [0.18, 0.42, 0.66, 0.9].map(
    share => path`M${share * width} ${cableAt(share)}v3.500h-2v3h4v-3h-2`,
  )
  const mast = path`M${width * 0.3} ${cableAt(0.3)}V${ground.heightAt(width * 0.3) + 1}`
  return `<path fill="none" stroke="${light.lit('#37474F')}" stroke-width=".7" stroke-linejoin="round" d="${path`M0 ${start}L${width} ${end}`}${mast}${chairs.join('')}"/>`
}

function drawWater({ random, light, width }: Scene, shore: number) {
  const glints = Array.from({ length: 7 }, () => {
    return path`M${random.between(0, width)} ${random.between(shore + 4, 98)}h${random.between(4, 22)}`
  })
  const bend = random.between(-5, 5)
  return path`<path fill="${light.water}" d="M0 ${shore + bend / 2}Q${width * 0.3} ${shore + bend} ${width * 0.6} ${shore}T${width} ${shore - bend / 2}V100H0z"/><path stroke="${light.horizon}" stroke-width=".7" stroke-linecap="round" opacity=".6" d="${glints.join('')}"/>`
}
