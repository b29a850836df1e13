/*
 * Composes the weather pictures out of a few shapes: sun, moon, cloud, drop, flake, bolt and fog.
 * The shapes are centred on the origin, and a helper moves and scales them to their place on the
 * square. skies builds the nineteen skies from a light and a pair of cloud colours, and it runs
 * once for day and once for night when the module loads. weatherPicture then just looks up the
 * finished elements, together with a few chart signs.
 */
import type { ReactNode } from 'react'
import { Circle, G, Path } from 'react-native-svg'

// Drawn for this app and under its licence. All stand on a square of 48.

const SUN = '#F7B733'
const MOON = '#E3C56B'
const RAIN = '#2F7FC1'
const SNOW = '#5FA8D0'
const FOG = '#9DB4BD'
/**
 * Both palettes need the same two keys, since skies takes its type from this one.
 */
const dayClouds = { light: '#C9D6DD', dark: '#93A6B1' }
const nightClouds = { light: '#A5B4C4', dark: '#718498' }

/**
 * Outlines without a fill, with round ends.
 */
const stroke = (d: string, color: string, width = 2.5) => (
  <Path d={d} fill="none" stroke={color} strokeWidth={width} strokeLinecap="round" strokeLinejoin="round" />
)

/** Shapes are drawn around the origin. */
const at = (x: number, y: number, scale: number, shape: ReactNode) => (
  <G key={`${x} ${y} ${scale}`} transform={`translate(${x} ${y}) scale(${scale})`}>
    {shape}
  </G>
)

/**
 * Its rays reach 20 units from the centre. The moon is drawn to a similar size, so either can
 * stand in the same place.
 */
const sun = (
  <>
    <Circle r={10} fill={SUN} />
    {stroke(
      'M0-20v5M0 15v5M-20 0h5M15 0h5M-14-14l3.4 3.4M14 14l-3.4-3.4M14-14l-3.4 3.4M-14 14l3.4-3.4',
      SUN,
      3,
    )}
  </>
)
const moon = <Path d="M-2-16A16 16 0 1 0 16 3 13.5 13.5 0 0 1-2-16Z" fill={MOON} />
/**
 * Takes its colour as an argument, because one sky may hold a light and a dark cloud.
 */
const cloud = (color: string) => (
  <Path d="M-12 12a8.5 8.5 0 0 1-1.2-16.9A12 12 0 0 1 10-6.5 9.3 9.3 0 0 1 11.5 12Z" fill={color} />
)
const drop = stroke('M1.5-3.5l-3 7', RAIN, 3)
const flake = stroke('M0-4.5v9M-3.9-2.25l7.8 4.5M-3.9 2.25l7.8-4.5', SNOW, 1.7)
const bolt = <Path d="M0-10-6 2h5l-2 8L6-3H1l3-7Z" fill={SUN} />
const fog = stroke('M-16-3h32M-11 4h22', FOG, 3)

/** Side by side under a cloud. */
const falling = (shapes: ReactNode[]) =>
  shapes.map((shape, index) => at(24 + (index - (shapes.length - 1) / 2) * 11, 40, 1, shape))

/**
 * What falls is spaced 11 apart around the middle: two shapes stand at x 18.5 and 29.5, three at
 * 13, 24 and 35.
 */
function skies(light: ReactNode, clouds: typeof dayClouds): Record<number, ReactNode[]> {
  // SVG paints in order, so the cloud has to follow the light that it partly covers.
  const showers = (...shapes: ReactNode[]) => [
    at(33, 14, 0.62, light),
    at(22, 21, 0.9, cloud(clouds.light)),
    ...falling(shapes),
  ]
  // No light here; three shapes get the dark cloud, two the light one.
  const steady = (...shapes: ReactNode[]) => [
    at(24, 19, 1, cloud(shapes.length > 2 ? clouds.dark : clouds.light)),
    ...falling(shapes),
  ]
  // The keys are the numbers that weatherCodes hands out by day. Within a sky no two shapes may
  // share both place and scale, since these form their React key.
  return {
    1: [at(24, 24, 1, light)],
    2: [at(26, 22, 0.92, light), at(15, 34, 0.56, cloud(clouds.light))],
    3: [at(30, 18, 0.78, light), at(20, 30, 0.86, cloud(clouds.light))],
    4: [at(34, 15, 0.58, light), at(23, 27, 1.04, cloud(clouds.light))],
    5: [at(24, 17, 0.72, light), at(24, 39, 1, fog)],
    6: showers(drop, drop),
    7: showers(flake, flake),
    8: showers(drop, drop, drop),
    9: showers(flake, flake, flake),
    10: showers(drop, flake, drop),
    11: showers(drop, bolt, drop),
    12: steady(drop, drop),
    13: steady(flake, flake),
    14: steady(drop, drop, drop),
    15: steady(flake, flake, flake),
    16: [at(31, 19, 0.72, cloud(clouds.dark)), at(22, 27, 0.96, cloud(clouds.light))],
    17: [at(24, 18, 1, cloud(clouds.light)), at(24, 39, 1, fog)],
    18: steady(drop, flake, drop),
    19: steady(drop, bolt, drop),
  }
}

/**
 * Distance between a day picture and its night twin: 23 is looked up as 23 - 20 = 3.
 */
const NIGHT = 20

/**
 * The signs start above 39, so neither lookup of the skies finds them first: 41 - 20 = 21 is no
 * sky.
 */
export const PRECIPITATION_PICTURE = 41
export const SNOWFALL_PICTURE = 42
export const FREEZING_LEVEL_PICTURE = 45

/**
 * Drawn straight onto the square of 48, not around the origin. The snowflake is one line through
 * the centre, turned by 0, 60 and 120 degrees, which gives six arms.
 */
const signs: Record<number, ReactNode> = {
  [PRECIPITATION_PICTURE]: (
    <Path d="M24 6c7 9 12 15.5 12 23a12 12 0 0 1-24 0c0-7.5 5-14 12-23Z" fill={RAIN} />
  ),
  [SNOWFALL_PICTURE]: [0, 60, 120].map(angle => (
    <G key={angle} transform={`translate(24 24) rotate(${angle})`}>
      {stroke('M0-18v36M-5-15l5 5 5-5M-5 15l5-5 5 5', SNOW, 2.8)}
    </G>
  )),
  [FREEZING_LEVEL_PICTURE]: (
    <>
      {stroke('M10 20a8 8 0 0 1 16 0v8a8 8 0 0 1-16 0Z', RAIN, 3.5)}
      <Circle cx={36} cy={16} r={4} fill="none" stroke={RAIN} strokeWidth={3} />
    </>
  ),
}

/**
 * Built once and shared by all icons, so drawing one only reads from these tables.
 */
const byDay = skies(sun, dayClouds)
const byNight = skies(moon, nightClouds)

/** 1 to 19 are skies by day, 21 to 39 the same skies by night; above them stand the signs of the charts. */
export const weatherPicture = (number: number) => byDay[number] ?? byNight[number - NIGHT] ?? signs[number]
