import { curveNatural, line } from 'd3-shape'
import type { Precipitation } from './forecast'

type Temperatures = { temp: number }[]

/** Multiples of five, with 0 °C in the middle. */
export function getMinAndMaxTemp(points: Temperatures) {
  const temperatures = points.map(({ temp }) => temp)
  const min = Math.floor(Math.min(100, ...temperatures) / 5) * 5
  const max = Math.ceil(Math.max(-100, ...temperatures) / 5) * 5
  return Math.abs(min) > max ? { min, max: Math.abs(min) } : { min: -max, max }
}

const INSET_TOP = 2
const INSET_BOTTOM = 1

/** The path of the temperatures from the first hour's left edge to the last one's right edge; null without any. */
export function temperatureLine(points: Temperatures, hourWidth: number, height: number) {
  const { min, max } = getMinAndMaxTemp(points)
  const step = (points.length * hourWidth) / Math.max(1, points.length - 1)
  const shareFromTop = (temp: number) => (max === min ? 0.5 : (max - temp) / (max - min))
  return line<Temperatures[number]>()
    .x((_, index) => index * step)
    .y(({ temp }) => INSET_TOP + shareFromTop(temp) * (height - INSET_TOP - INSET_BOTTOM))
    .curve(curveNatural)(points)
}

/** Millimetres of rain or centimetres of snow in an hour that fill the graph's height. */
export const PRECIPITATION_SCALE = 5

/** From the ground up; the more falls, the stronger the colour. */
const steps = [
  { from: 0, to: 1, opacity: 0.45 },
  { from: 1, to: 2, opacity: 0.65 },
  { from: 2, to: 4, opacity: 0.8 },
  { from: 4, to: PRECIPITATION_SCALE, opacity: 1 },
]

export function precipitationSegments({ precipInMm, snowFallInCm }: Precipitation, height: number) {
  const amount = snowFallInCm > 0 ? snowFallInCm : precipInMm
  const unit = height / PRECIPITATION_SCALE
  return steps
    .filter(({ from }) => amount > from)
    .map(({ from, to, opacity }) => {
      const top = Math.min(amount, to)
      return { y: height - top * unit, height: (top - from) * unit, opacity }
    })
}

/** How far today has come, on a graph that begins at midnight and has a column for three hours. */
export const elapsedWidth = (hour: number, minute: number, columnWidth: number) =>
  ((hour + minute / 60) * columnWidth) / 3
