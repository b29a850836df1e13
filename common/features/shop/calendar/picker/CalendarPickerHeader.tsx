/*
 * Draws what stands above the calendar: for products with guests a pill that opens the choice of
 * guests, and below it the summary of the dates with a button to clear them. Both summaries arrive
 * as finished text and clearing is left to a callback. The only state kept here is that of the
 * guests modal.
 */
import { Block, ContentContainer, Row } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { useModalProps } from 'common/core/hooks/state'
import { PartySelectModal } from 'common/features/profile/party/PartySelectModal'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'

interface CalendarPickerHeaderProps {
  /**
   * Without it neither the pill nor its modal is mounted.
   */
  isPartyMemberProduct?: boolean
  partyMemberSummary?: string | null
  /**
   * Also decides whether the dates can be cleared: while it is empty or missing, the button is
   * disabled.
   */
  dateSummary?: string | null
  onClearSelectedDays: () => void
  /** When the choice of guests has closed. */
  onModalHide?: () => void
}

export function CalendarPickerHeaderWithPartySelectAndDate(props: CalendarPickerHeaderProps) {
  // The first entry opens the modal, the second is spread onto it. onModalHide stands after the
  // spread, so the caller's value replaces one that the spread may hold, even when it is
  // undefined.
  const [showParty, partyModal] = useModalProps()
  return (
    <ContentContainer>
      {props.isPartyMemberProduct && (
        <>
          <CalendarPickerPartyMemberButton
            partySummary={props.partyMemberSummary}
            onPartyMemberSelectPress={showParty}
          />
          <PartySelectModal {...partyModal} onModalHide={props.onModalHide} />
        </>
      )}
      <CalendarDateAndResetButton dateSummary={props.dateSummary} onClearPress={props.onClearSelectedDays} />
    </ContentContainer>
  )
}

/**
 * Common base of both pills; each adds its own height and colours.
 */
const Pill = styled(TouchableRow)({ alignItems: 'center' }, applyTheme({ borderRadius: 'xLrg' }))

/**
 * Aligned to the start so that it is as wide as its content and does not stretch over the row.
 */
const PartyPill = styled(Pill)(
  { minHeight: 44, alignSelf: 'flex-start' },
  applyTheme({
    backgroundColor: 'white',
    borderColor: 'black',
    borderWidth: 'std',
    paddingHorizontal: 'std',
    marginBottom: 'xSmall',
  }),
)

interface PartyMemberButtonProps {
  partySummary?: string | null
  onPartyMemberSelectPress: () => void
}

/**
 * An empty summary falls back to the invitation as well, not just a missing one.
 */
function CalendarPickerPartyMemberButton({ partySummary, onPartyMemberSelectPress }: PartyMemberButtonProps) {
  return (
    <PartyPill onPress={onPartyMemberSelectPress}>
      <KavuIcon name="users" iconSize="small" />
      <Block marginLeft="xSmall">
        <Body.std>
          {partySummary ||
            t('Shop calendar - party member select button - no party members text', 'Select guests')}
        </Body.std>
      </Block>
    </PartyPill>
  )
}

/**
 * With the hitSlop of 8 above and below, the minimum height of 28 gives a touch area of 44, the
 * height that PartyPill has by itself.
 */
const ClearPill = styled(Pill)(
  { minHeight: 28 },
  applyTheme({ backgroundColor: 'gray6', paddingHorizontal: 'xSmall' }),
)

interface DateAndResetButtonProps {
  dateSummary?: string | null
  onClearPress: () => void
}

/**
 * The summary takes all the free width, which keeps the button at the end of the row however short
 * the text is.
 */
function CalendarDateAndResetButton({ dateSummary, onClearPress }: DateAndResetButtonProps) {
  return (
    <Row alignItems="center" marginBottom="xSmall">
      <Block flex={1}>
        <Body.semi color={dateSummary ? 'gray4' : 'placeholderTextColor'}>
          {dateSummary ||
            t('Shop calendar - no startdate selected header - placeholder text', 'Select start date')}
        </Body.semi>
      </Block>
      <ClearPill hitSlop={8} disabled={!dateSummary} onPress={onClearPress}>
        <Body.small color="white">{t('Shop calendar - date clear button - button text', 'Clear')}</Body.small>
      </ClearPill>
    </Row>
  )
}
