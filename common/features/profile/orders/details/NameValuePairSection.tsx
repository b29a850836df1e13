import { Block, Row } from 'common/components/layout'
import type { ThemeColor, ThemeSpace } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'

interface NameValuePairSectionProps {
  name: string
  value: string
  valueColor?: ThemeColor
  additionalLines?: string[]
}

export function NameValuePairSection({
  name,
  value,
  valueColor = 'black',
  additionalLines = [],
}: NameValuePairSectionProps) {
  return (
    <Row alignItems="baseline">
      <Block flex={1} marginRight="small">
        <Body.std>{name}</Body.std>
        {additionalLines.length > 0 && (
          <Block marginTop="micro">
            <Body.tiny color="gray4">{additionalLines.join('\n')}</Body.tiny>
          </Block>
        )}
      </Block>
      <Body.small color={valueColor}>{value}</Body.small>
    </Row>
  )
}

export const Spacer = ({ size = 'small' }: { size?: ThemeSpace }) => <Block marginBottom={size} />
