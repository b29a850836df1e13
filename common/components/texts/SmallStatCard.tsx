/*
 * Draws a rounded card of a given width and height around its children, in a gray that depends on
 * whether the theme is dark. Box props go to the card, while the inner padding is fixed.
 */
import { Block, type BoxProps, FilledContainer } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ReactNode } from 'react'

const Card = styled(Block)(applyTheme({ borderRadius: 'semi' }), ({ theme }) =>
  applyTheme({ backgroundColor: theme.darkTheme ? 'gray0' : 'gray1' }),
)

interface SmallStatCardProps extends BoxProps {
  width: number
  height: number
  children?: ReactNode
}

export function SmallStatCard({ children, ...box }: SmallStatCardProps) {
  return (
    <Card {...box}>
      <FilledContainer paddingHorizontal="tiny" paddingVertical="xSmall">
        {children}
      </FilledContainer>
    </Card>
  )
}
