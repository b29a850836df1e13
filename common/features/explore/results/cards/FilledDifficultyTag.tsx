/*
 * Turns a tour's difficulty into a filled tag whose colour and word come from one table, and draws
 * nothing for a difficulty that the table lacks.
 */
import type { ThemeColor } from 'common/theme/Theme'
import { useIsDarkTheme } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { TourDifficulty } from '../../records/ExploreContent'
import { FilledTag } from './tags'

/**
 * The words are functions so that t runs when a tag is drawn, in the language of that moment, and
 * not once while the module loads.
 */
const looks: Partial<Record<TourDifficulty, { color: ThemeColor; text: () => string }>> = {
  'very-easy': { color: 'tourVeryEasy', text: () => t('Difficulty - Very easy', 'Very easy') },
  easy: { color: 'tourEasy', text: () => t('Difficulty - Easy', 'Easy') },
  intermediate: { color: 'tourIntermediate', text: () => t('Difficulty - Intermediate', 'Intermediate') },
  difficult: { color: 'tourDifficult', text: () => t('Difficulty - Difficult', 'Difficult') },
  'access-trail': { color: 'tourAccessTrail', text: () => t('Difficulty - Access trail', 'Access trail') },
}

export function FilledDifficultyTag({ difficulty }: { difficulty: TourDifficulty }) {
  const isDarkTheme = useIsDarkTheme()
  const look = looks[difficulty]
  if (!look) return null
  return (
    <FilledTag backgroundColor={look.color} textColor={isDarkTheme ? 'black' : 'white'}>
      {look.text()}
    </FilledTag>
  )
}
