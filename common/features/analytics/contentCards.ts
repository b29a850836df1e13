import { momentTz } from 'common/base/dateTime/momentTz'
import { delay } from 'common/base/delay'
import { type ContentCard, engagement } from 'common/platform/services/engagement'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'

export const KavuContentCardTypes = { standard: 'STANDARD', keycardPickup: 'KEYCARD_PICKUP' } as const

interface NotificationButton {
  icon?: IconGlyphName
  text: string
  url: string
}

/** What editors write beside the card, for this app alone. */
interface KavuContentCardData {
  type: (typeof KavuContentCardTypes)[keyof typeof KavuContentCardTypes]
  categoryIcon?: IconGlyphName
  categoryName?: string
  buttonIcon?: IconGlyphName
  button2?: NotificationButton
  qrCodeData?: string
  orderNumber?: string
}

export interface KavuContentCard extends Omit<ContentCard, 'extras'> {
  extras: { data: KavuContentCardData }
}

export interface NotificationCard {
  id: string
  headerIcon: IconGlyphName
  headerText?: string
  timeAgo: string
  buttons: NotificationButton[]
  text?: string
  image?: string
  /** For picking up a keycard. */
  qrCodeData?: string
  orderNumber?: string
}

/** How long the service gets to fetch new cards; it does not say when it has them. */
const REFRESH_TIME = 1000

/** The guest's messages that this app can show, in the service's order. Rejects when the service does not answer. */
export async function getKavuContentCardsFromBraze(): Promise<Record<string, KavuContentCard>> {
  engagement.refreshContentCards()
  await delay(REFRESH_TIME)
  const cards = (await engagement.getContentCards()).flatMap(toKavuContentCard)
  return Object.fromEntries(cards.map(card => [card.id, card]))
}

function toKavuContentCard(card: ContentCard): KavuContentCard[] {
  try {
    const data = JSON.parse(card.extras.data ?? '')
    return Object.values(KavuContentCardTypes).includes(data.type) ? [{ ...card, extras: { data } }] : []
  } catch {
    return []
  }
}

/** Editors type the data by hand, and one message must not keep the guest from all others. */
const isText = (value: unknown) => typeof value === 'string'

export function mapKavuContentCardToNotificationCard(card: KavuContentCard): NotificationCard {
  const { id, created, url, domain, cardDescription, image } = card
  const { type, categoryIcon, categoryName, buttonIcon, button2, qrCodeData, orderNumber } = card.extras.data
  const buttons: NotificationButton[] = []
  if (url && domain) buttons.push({ icon: buttonIcon, text: domain, url })
  if (isText(button2?.text) && isText(button2?.url)) buttons.push(button2)

  return {
    id,
    headerIcon: categoryIcon || 'compass-direction',
    headerText: isText(categoryName) ? categoryName : undefined,
    timeAgo: momentTz(created * 1000).fromNow(),
    buttons,
    text: cardDescription,
    image,
    ...(type === KavuContentCardTypes.keycardPickup && { qrCodeData, orderNumber }),
  }
}
