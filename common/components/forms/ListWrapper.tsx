import { Children, cloneElement, type ReactElement, type ReactNode } from 'react'

/** Tells the last of the rows that it is the last, so that it leaves out its bottom line. */
export function ListWrapper({ children }: { children?: ReactNode }) {
  const rows = Children.toArray(children) as ReactElement<{ last?: boolean }>[]
  return rows.map((row, index) => cloneElement(row, { last: index === rows.length - 1 }))
}
