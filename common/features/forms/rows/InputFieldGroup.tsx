/*
 * Puts form rows into one block with a top border and the app's background, and passes spacing and
 * flex props on to that block.
 */
import { ListWrapper } from 'common/components/forms/ListWrapper'
import { applyFlex, applySpacing, BorderTopContainer, type BoxProps } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Children, type ReactNode } from 'react'

const Group = styled(BorderTopContainer)<BoxProps>(
  applyTheme({ backgroundColor: 'appBackgroundColor' }),
  applySpacing,
  applyFlex,
)

/** The rows bring their own side gutters. */
export function InputFieldGroup({ children, ...layout }: BoxProps & { children?: ReactNode }) {
  // toArray drops null and booleans, so a group whose conditional rows are all off leaves no stray
  // border.
  if (Children.toArray(children).length === 0) return null
  return (
    <Group {...layout}>
      <ListWrapper>{children}</ListWrapper>
    </Group>
  )
}
