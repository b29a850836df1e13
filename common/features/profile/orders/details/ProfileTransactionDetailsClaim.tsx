import { InfoBlock } from 'common/components/blocks/InfoBlock'
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { Barcode } from 'common/components/codes/Barcode'
import { QrCode } from 'common/components/codes/QrCode'
import { Block, ContentContainer, ContentDivider } from 'common/components/layout'
import { BottomModal } from 'common/components/sheets/BottomModal'
import { KeyValueCard } from 'common/features/shop/cards/KeyValueCard'
import { nameWithTitle } from 'common/features/shop/guests/guestOptions'
import { KavuIcon } from 'common/theme/KavuIcon'
import { contentWidth, screenWidth } from 'common/theme/screenMetrics'
import { Title } from 'common/theme/typography'
import { t } from 'i18next'
import { type ReactNode, useState } from 'react'
import type { ShopOrderClaimCode, ShopOrderProduct } from '../ShopOrder'
import { mapProductClaimDetailToStringValue } from './orderTexts'

interface Code {
  key: string
  title: string
  payload: string
  isBarcode: boolean
  info: ShopOrderClaimCode['codeInfo']
}

const codesOf = (products: ShopOrderProduct[], kind: 'collectionCodes' | 'ticketCodes'): Code[] =>
  products.flatMap(({ id, name, claim }) =>
    (claim?.[kind] ?? []).map(({ type, code, guest, codeInfo }, position) => ({
      key: `${id} ${position}`,
      title: guest ? nameWithTitle(guest) : mapProductClaimDetailToStringValue(claim?.claimDetails, name),
      payload: code ?? '',
      isBarcode: type === 'barcode',
      info: codeInfo,
    })),
  )

/** The codes of an order. One at a time shows in a sheet, so that a gate cannot read the wrong one. */
export function ProfileTransactionDetailsClaim({ products }: { products: ShopOrderProduct[] }) {
  const [isVisible, setVisible] = useState(false)
  const [shown, setShown] = useState<Code>()
  const show = (code: Code) => {
    setShown(code)
    setVisible(true)
  }
  const SheetBody = shown?.isBarcode
    ? ProfileTransactionDetailsBarModalBody
    : ProfileTransactionDetailsQrModalBody
  return (
    <>
      <CodeSection codes={codesOf(products, 'collectionCodes')} onPress={show}>
        <CollectionCodeSectionHeader />
      </CodeSection>
      <CodeSection codes={codesOf(products, 'ticketCodes')} onPress={show}>
        <TicketCodeSectionHeader />
      </CodeSection>
      <BottomModal
        modalVisible={isVisible}
        setModalVisible={setVisible}
        leftButtonLabel={t('Transactions - QR modal - share button', 'SHARE')}
        leftButtonDisabled
        onLeftButtonPress={() => {}}
        rightButtonLabel={t('Transactions - QR modal - close button', 'CLOSE')}
        onRightButtonPress={() => setVisible(false)}
      >
        {shown && <SheetBody title={shown.title} payload={shown.payload} info={shown.info} />}
      </BottomModal>
    </>
  )
}

const CollectionCodeSectionHeader = () => (
  <SectionHeadline
    headline={t('Transactions - Collection code section - section headline', 'Collection codes')}
  />
)

const TicketCodeSectionHeader = () => (
  <SectionHeadline
    headline={t('Transactions - your tickets qr code section - section headline', 'Your tickets')}
  />
)

interface CodeSectionProps {
  codes: Code[]
  onPress: (code: Code) => void
  /** The headline. */
  children: ReactNode
}

function CodeSection({ codes, onPress, children }: CodeSectionProps) {
  if (codes.length === 0) return null
  return (
    <>
      <ContentDivider />
      <ContentContainer>
        {children}
        <Block style={{ gap: 12 }}>
          {codes
            .filter(({ payload }) => payload)
            .map(code => (
              <KeyValueCard
                key={code.key}
                label={code.title}
                // One guest may hold several codes.
                subtext={code.info?.title ?? undefined}
                Value={<KavuIcon name={code.isBarcode ? 'bar-code' : 'qr-code'} color="gray4" />}
                onPress={() => onPress(code)}
              />
            ))}
        </Block>
      </ContentContainer>
    </>
  )
}

type SheetBodyProps = Pick<Code, 'title' | 'payload' | 'info'>

const ProfileTransactionDetailsQrModalBody = ({ payload, ...sheet }: SheetBodyProps) => (
  <CodeSheet {...sheet}>
    <QrCode value={payload} size={Math.round(contentWidth / 1.5)} />
  </CodeSheet>
)

const ProfileTransactionDetailsBarModalBody = ({ payload, ...sheet }: SheetBodyProps) => (
  <CodeSheet {...sheet}>
    <Barcode value={payload} height={70} maxWidth={screenWidth - 40} />
  </CodeSheet>
)

const CodeSheet = ({ title, info, children }: Omit<SheetBodyProps, 'payload'> & { children: ReactNode }) => (
  <>
    <Title.small>{title}</Title.small>
    <Block alignItems="center" marginVertical="lrg">
      {children}
    </Block>
    {info && <InfoBlock icon="info" title={info.title ?? undefined} text={info.text || undefined} />}
  </>
)
