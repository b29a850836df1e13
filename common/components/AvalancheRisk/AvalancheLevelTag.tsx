import { Block } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { avalancheLevelToColor } from './avalancheLevels'

/** The ground of a level's name: words in these colours could not be read on white. All are pale. */
export const AvalancheLevelTag = styled(Block)<{ level: number }>(({ level }) =>
  applyTheme({
    backgroundColor: level === 0 ? 'green3' : avalancheLevelToColor(level),
    borderRadius: 'std',
    paddingHorizontal: 'tiny',
    paddingVertical: 'micro',
  }),
)
