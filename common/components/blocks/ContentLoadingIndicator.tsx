import { Block, type BoxProps } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { Spinner } from './Spinner'

const SpacedSpinner = styled(Spinner)(applyTheme({ marginBottom: 'tiny' }))

export function ContentLoadingIndicator({
  text = t('Default text for the content loading indicator', 'Loading...'),
  ...props
}: BoxProps & { text?: string }) {
  return (
    <Block alignItems="center" {...props}>
      <SpacedSpinner />
      <Body.semi>{text}</Body.semi>
    </Block>
  )
}
