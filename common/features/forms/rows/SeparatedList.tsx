/*
 * Stacks its children with a separator between them and, in the mode 'around', also above the
 * first and below the last. Three children get four separators that way, and two with 'between'.
 */
import { Block, type BoxProps, FullWidthSeparator } from 'common/components/layout'
import { Children, type ComponentType, Fragment, type ReactElement, type ReactNode } from 'react'

interface SeparatedListProps extends BoxProps {
  Separator?: ComponentType
  mode?: 'around' | 'between'
  children?: ReactNode
}

export function SeparatedList({
  Separator = FullWidthSeparator,
  mode = 'around',
  children,
  ...layout
}: SeparatedListProps) {
  // toArray drops empty children and gives each element a key, which the fragments below use.
  const items = Children.toArray(children) as ReactElement[]
  if (items.length === 0) return null
  return (
    <Block {...layout}>
      {items.map((item, index) => (
        <Fragment key={item.key}>
          {(index > 0 || mode === 'around') && <Separator />}
          {item}
        </Fragment>
      ))}
      {mode === 'around' && <Separator />}
    </Block>
  )
}
