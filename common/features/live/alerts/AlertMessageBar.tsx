/*
 * Draws one alert as a red bar with an info icon, the time, an optional heading and the
 * description. The role lets screen readers treat it as an alert.
 */
import { momentTz } from 'common/base/dateTime/momentTz'
import { Block, Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'

interface AlertMessageBarProps {
  title?: string | null
  description: string
  timestamp: string
}

export function AlertMessageBar({ title, description, timestamp }: AlertMessageBarProps) {
  // The title "Storm" becomes "Storm:". A missing or empty title stays falsy, so neither a lone
  // colon nor an empty line appears.
  const heading = title && `${title}:`
  return (
    <Bar role="alert" padding="xSmall" marginHorizontal="small" marginTop="small">
      <Block marginRight="small">
        <KavuIcon name="info" iconSize="small" color="white" />
      </Block>
      <Block flex={1}>
        <Block marginBottom="small">
          <Body.small color="white">{momentTz(timestamp).format('L - HH:mm')}</Body.small>
        </Block>
        {!!heading && (
          <Body.std color="white" fontWeight="lrg">
            {heading}
          </Body.std>
        )}
        <Body.std color="white">{description}</Body.std>
      </Block>
    </Bar>
  )
}

/**
 * Declared below its user, which works because the component reads it only when it renders.
 */
const Bar = styled(Row)(applyTheme({ backgroundColor: 'red1', borderRadius: 'lrg' }))
