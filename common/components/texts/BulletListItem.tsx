/*
 * Renders a text behind a small round bullet. The text takes the remaining width of the row and
 * wraps there, and the bullet is centered on its full height, not on its first line.
 */
import { Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body, LightTextWeight } from 'common/theme/typography'
import { View } from 'react-native'

const Bullet = styled(View)(
  { width: 6, height: 6, top: 0.5 },
  applyTheme({ backgroundColor: 'primary', borderRadius: 'xLrg', marginRight: 'xSmall' }),
)

export function BulletListItem({ children }: { children: string }) {
  return (
    <Row alignItems="center" marginBottom="micro">
      <Bullet />
      <Body.semi style={{ flex: 1 }}>
        <LightTextWeight>{children}</LightTextWeight>
      </Body.semi>
    </Row>
  )
}
