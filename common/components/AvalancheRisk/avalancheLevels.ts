import type { ThemeColor } from 'common/theme/Theme'
import { t } from 'i18next'

export const avalancheLevels = [0, 1, 2, 3, 4, 5]

const looks: Record<number, { color: ThemeColor; label: () => string; description: () => string }> = {
  0: {
    color: 'green2',
    label: () => t('Avalanche level - Label - Level 0', 'None'),
    description: () => t('Avalanche level - Description - Level 0', 'No avalanche warning.'),
  },
  1: {
    color: 'green3',
    label: () => t('Avalanche level - Label - Level 1', 'Low'),
    description: () =>
      t(
        'Avalanche level - Description - Level 1',
        'No warning signs present. Avalanches can only be triggered in isolated cases, in particular on extremely steep slopes.',
      ),
  },
  2: {
    color: 'yellow3',
    label: () => t('Avalanche level - Label - Level 2', 'Moderate'),
    description: () =>
      t(
        'Avalanche level - Description - Level 2',
        'Warning signs can occur in isolated cases. Avalanches can be triggered in particular on very steep slopes with the aspect and elevation indicated in the avalanche bulletin. Relatively large natural avalanches are not to be expected.',
      ),
  },
  3: {
    color: 'orange3',
    label: () => t('Avalanche level - Label - Level 3', 'Considerable'),
    description: () =>
      t(
        'Avalanche level - Description - Level 3',
        'Whumpf sounds and shooting cracks are typical. Avalanches can easily be triggered, particularly on steep slopes with the aspect and elevation indicated in the avalanche bulletin. Natural avalanches and remote triggering can occur.',
      ),
  },
  4: {
    color: 'red3',
    label: () => t('Avalanche level - Label - Level 4', 'High'),
    description: () =>
      t(
        'Avalanche level - Description - Level 4',
        'Natural and often very large avalanches are likely. Avalanches can easily be triggered on many steep slopes. Remote triggering is typical. Whumpf sounds and shooting cracks occur frequently.',
      ),
  },
  5: {
    color: 'red3',
    label: () => t('Avalanche level - Label - Level 5', 'Extreme'),
    description: () =>
      t(
        'Avalanche level - Description - Level 5',
        'Numerous very large and extremely large natural avalanches can be expected. These can reach roads and settlements in the valley.',
      ),
  },
}

export const avalancheLevelToText = (level: number) => looks[level]?.label() ?? null
export const avalancheLevelToDescription = (level: number) => looks[level]?.description() ?? null
export const avalancheLevelToColor = (level: number) => looks[level]?.color ?? 'black'
