/*
 * Stacks a header and the given children in one container. All props but the children go to the
 * header, whose background colour also fills the container, or white if it has none.
 */
import { Header, type HeaderProps } from 'common/components/header/Header'
import { BackgroundContainer } from 'common/components/layout'
import type { ReactNode } from 'react'

export interface BasicScreenProps extends HeaderProps {
  children?: ReactNode
}

/** A header over the screen's own content. */
export function BasicScreen({ children, ...header }: BasicScreenProps) {
  return (
    <BackgroundContainer backgroundColor={header.backgroundColor ?? 'white'}>
      <Header {...header} />
      {children}
    </BackgroundContainer>
  )
}
