import type { MembershipUserMembershipFragment } from 'common/backend/operations.generated'
import { momentTz } from 'common/base/dateTime/momentTz'
import { Block, ContentContainer, FullWidthSeparator, Row } from 'common/components/layout'
import { Text } from 'common/theme/Text'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'

type Membership = MembershipUserMembershipFragment

/** Nothing for the kinds of answer that get no cell. */
function answerText(input: NonNullable<Membership['inputData']>[number]) {
  switch (input.__typename) {
    case 'StringUserInput':
      return input.stringValue ?? ''
    case 'IntegerUserInput':
      return String(input.integerValue ?? '')
    case 'FloatUserInput':
      return String(input.floatValue ?? '')
    case 'BooleanUserInput':
      if (input.booleanValue === null) return ''
      return input.booleanValue
        ? t('Membership detail screen - answer - yes', 'Yes')
        : t('Membership detail screen - answer - no', 'No')
    default:
      return undefined
  }
}

/** When the card is valid, and what the guest entered for it. */
export function MembershipDetailLandingCardInputDataItem({ membership }: { membership: Membership }) {
  return (
    <ContentContainer marginTop="std">
      <MembershipDetailCardFromToText startDate={membership.startDate} endDate={membership.endDate} />
      <Row style={{ flexWrap: 'wrap' }}>
        {membership.inputData?.map(input => {
          const text = answerText(input)
          if (text === undefined) return null
          return (
            <Block key={`${input.title} ${text}`} width="50%" marginTop="small" paddingRight="tiny">
              <Title.lrg>{text}</Title.lrg>
              <Body.semi color="gray5">{input.title}</Body.semi>
            </Block>
          )
        })}
      </Row>
    </ContentContainer>
  )
}

function MembershipDetailCardFromToText({ startDate, endDate }: Pick<Membership, 'startDate' | 'endDate'>) {
  return (
    <>
      <Block marginBottom="small">
        <Body.semi color="gray4">
          <Text>{t('Membership detail screen - valid from headline - text', 'Valid from')} </Text>
          <Title.small>{momentTz(startDate).format('DD.MM.YY')}</Title.small>
          {endDate && ` ${t('Membership detail screen - valid to headline - text suffix', 'to')}`}
        </Body.semi>
        {!!endDate && <Title.std>{momentTz(endDate).format('DD.MM.YY')}</Title.std>}
      </Block>
      <FullWidthSeparator />
    </>
  )
}
