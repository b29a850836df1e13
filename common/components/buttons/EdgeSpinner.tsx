import { Spinner } from 'common/components/blocks/Spinner'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeSpace } from 'common/theme/Theme'

/** At the right end of a busy button, halfway up however many lines its text has. */
export const EdgeSpinner = styled(Spinner)<{ right?: ThemeSpace }>(
  { position: 'absolute' },
  ({ right = 'tiny' }) => applyTheme({ right }),
)
