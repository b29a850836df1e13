import type { ImageSourcePropType } from 'react-native'

const eventVisitors = require('./assets/event-visitors.png')
const softExplorers = require('./assets/soft-explorers.png')

// The keys are those of the CMS, however they are spelt.
const gradients = new Map<string, ImageSourcePropType>([
  ['culture-enthusiasts', require('./assets/culture-enthusiasts.png')],
  ['event-visistor', eventVisitors],
  ['health-balancers', require('./assets/health-balancers.png')],
  ['modern-foodies', require('./assets/modern-foodie.png')],
  ['savvy-adventurers', require('./assets/savvy-adventurers.png')],
  ['soft-explorers', softExplorers],
  ['sportivity', require('./assets/sportivity.png')],
  ['dumeno-insiders', require('./assets/dumeno-isiders.png')],
])

/** The ground of an item, by the group of visitors that it speaks to. All of them carry white words. */
export const getTalveroGradientForDriver = (driver?: string | null): ImageSourcePropType =>
  driver ? (gradients.get(driver) ?? softExplorers) : eventVisitors
