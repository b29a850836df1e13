/*
 * Makes up visitor numbers for the baths and the first three areas, all from one curve over the
 * time of day multiplied by a peak for each entry.
 */
import type { Moment } from 'moment-timezone'
import type { Localized } from '../Localized'
import { areas } from './areas'

/**
 * One for each of the three areas shown below, matched by index.
 */
const colors = ['green2', 'orange2', 'snowColor']

/** How many guests are where right now: more towards two in the afternoon, nobody at night. */
export function visitorCounts(now: Moment) {
  const hour = now.hour() + now.minute() / 60
  // Half a sine wave from 07:30 to 20:30 with its top at 14:00. At 11:00 it is about 0.75, so a
  // peak of 265 gives 198. Outside these hours the sine is negative and is cut to 0.
  const share = Math.max(0, Math.sin(((hour - 7.5) / 13) * Math.PI))
  // The most is the count at the top of the curve; for the areas it is 2400, 1200 and 800.
  const entry = (label: string | Localized, color: string | undefined, most: number) => ({
    label,
    color,
    entryCount: { value: Math.round(most * share), _updatedAt: now.clone().startOf('minute').format() },
  })
  return [
    {
      id: 'bath',
      title: { en: 'Mineral baths Talvero', de: 'Mineralbad Talvero' },
      description: { en: 'Guests in the water and in the sauna', de: 'Gäste im Wasser und in der Sauna' },
      chartConfig: {
        chartCalculation: 'PERCENTAGE',
        chartCalculationTotalValue: 280,
        chartEntries: [entry({ en: 'Guests', de: 'Gäste' }, 'actionTextColor', 265)],
      },
    },
    {
      id: 'mountains',
      title: { en: 'On the mountains', de: 'Auf den Bergen' },
      description: { en: 'Guests since this morning', de: 'Gäste seit heute Morgen' },
      chartConfig: {
        chartCalculation: 'SUM',
        chartCalculationTotalValue: null,
        chartEntries: areas
          .slice(0, 3)
          .map(({ title }, index) => entry(title, colors[index], 2400 / (index + 1))),
      },
    },
  ]
}
