/*
 * Sets a group of form rows apart from the next one, with an optional headline above and a line
 * below. Without the line the margin below is the small one, while the padding is chosen on its
 * own.
 */
import { Block } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Title } from 'common/theme/typography'
import type { ReactNode } from 'react'

interface InputListGroupProps {
  headline?: string
  children?: ReactNode
  hideBorder?: boolean
  noBottomPadding?: boolean
}

const Group = styled(Block)<{ hideBorder?: boolean }>(({ hideBorder }) =>
  hideBorder ? {} : applyTheme({ borderBottomWidth: 'std', borderBottomColor: 'gray2' }),
)

export function InputListGroup({ headline, children, hideBorder, noBottomPadding }: InputListGroupProps) {
  // `!!headline` keeps an empty string from being rendered as bare text, which React Native does
  // not allow outside a text component.
  return (
    <Group
      hideBorder={hideBorder}
      marginBottom={hideBorder ? 'small' : 'std'}
      paddingBottom={noBottomPadding ? 'none' : 'std'}
    >
      {!!headline && (
        <Block marginBottom="small">
          <Title.small>{headline}</Title.small>
        </Block>
      )}
      {children}
    </Group>
  )
}
