/*
 * Lists the messages held by notificationsStore as cards and lets the guest delete them or follow
 * their buttons. The list component owns the deletion and passes it down as a callback, so a card
 * knows nothing of the store. When there are no messages, the place of the cards is taken by an
 * answer block that gets the loading question, a failure text and a retry.
 */
import { EmptyAnswer } from 'common/components/blocks/EmptyAnswer'
import { CTAButton } from 'common/components/buttons/CTAButton'
import { IconButton } from 'common/components/buttons/IconButton'
import { QrCode } from 'common/components/codes/QrCode'
import { WebImage } from 'common/components/images/WebImage'
import {
  Block,
  CenteredContainer,
  ContentScroller,
  ListEmptyMessageContainer,
  Row,
} from 'common/components/layout'
import { FLOATING_SEARCH_BAR_HEIGHT } from 'common/components/Search/FloatingSearchBar'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import type { NotificationCard } from 'common/features/analytics/contentCards'
import { animateLinear } from 'common/theme/animateLinear'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { contentWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'

/** The guest's messages, below the search bar. */
export const MessageCenter = observer(function MessageCenter() {
  const { notificationsStore } = useExploreContext()
  // Read while rendering inside observer, so that MobX draws the list again when the store changes
  // it.
  const messages = notificationsStore.notificationsList
  const remove = (id: string) => {
    // Comes before the deletion, so the animation is already requested when the list is drawn
    // without the message.
    animateLinear()
    notificationsStore.deleteNotification(id)
  }
  // The top padding lets the first card start 12 below the height of the floating search bar. The
  // empty answer depends on the length of the list alone: as long as messages are there, they stay
  // visible whatever the state of the question.
  return (
    <ContentScroller contentContainerStyle={{ paddingTop: FLOATING_SEARCH_BAR_HEIGHT + 12 }}>
      {messages.map(message => (
        <Message key={message.id} {...message} onDelete={() => remove(message.id)} />
      ))}
      {messages.length === 0 && (
        <EmptyAnswer
          question={notificationsStore.question}
          failureText={t('Message center - Not loaded', 'Your messages could not be loaded.')}
          onRetry={notificationsStore.loadNotifications}
        >
          <ListEmptyMessageContainer
            content={t('Message center - Empty list message', 'You have no messages.')}
          />
        </EmptyAnswer>
      )}
    </ContentScroller>
  )
})

const QR_CODE_SIZE = 160

/**
 * Draws the parts that a message has and leaves out the others. The double negation turns an empty
 * string or a zero into false; without it React Native would get a bare value outside a text
 * element, which it does not accept.
 */
function Message({
  headerIcon,
  headerText,
  timeAgo,
  image,
  text,
  qrCodeData,
  orderNumber,
  buttons,
  onDelete,
}: NotificationCard & { onDelete: () => void }) {
  // The picture is half as high as the content is wide. The QR code is wrapped as one labelled
  // image, so a screen reader announces its purpose, and its data is made a string first. Buttons
  // have no id, so text and url together form the key and must be unique within a message. A
  // button without a url is still shown, but a press on it does nothing.
  return (
    <Card>
      <Row alignItems="center">
        <KavuIcon name={headerIcon} iconSize="std" color="primary" />
        <Block flex={1} marginHorizontal="xSmall">
          {!!headerText && (
            <Body.std color="titleTextColor" fontWeight="semi">
              {headerText}
            </Body.std>
          )}
          <Body.tiny color="gray4">{timeAgo}</Body.tiny>
        </Block>
        <IconButton
          icon="trash"
          iconSize="xSmall"
          color="gray4"
          label={t('Message center - Delete button - label', 'Delete message')}
          onPress={onDelete}
        />
      </Row>
      {!!image && <Picture source={{ uri: image }} height={contentWidth / 2} />}
      {!!text && <Body.std>{text}</Body.std>}
      {!!qrCodeData && (
        <CenteredContainer
          accessible
          role="img"
          padding="small"
          aria-label={t('Message center - QR code label', 'QR code for the pick-up')}
        >
          <QrCode value={String(qrCodeData)} size={QR_CODE_SIZE} />
        </CenteredContainer>
      )}
      {!!orderNumber && (
        <Body.small color="gray4" textAlign="center">
          {t('Message center - Order number', 'Order number {{orderNumber}}', { orderNumber })}
        </Body.small>
      )}
      {buttons.length > 0 && (
        <Row style={{ flexWrap: 'wrap', gap: 8 }}>
          {buttons.map(({ icon, text, url }) => (
            <CTAButton
              key={`${text} ${url}`}
              flexWrap
              text={text}
              backgroundColor="gray6"
              CustomIcon={!!icon && <KavuIcon name={icon} iconSize="xSmall" color="white" />}
              onPress={() => url && navigateToUrl(url)}
            />
          ))}
        </Row>
      )}
    </Card>
  )
}

/**
 * The gap separates the parts of a message, so one that is left out leaves no empty space behind.
 * The margin below keeps neighbouring cards apart.
 */
const Card = styled(View)(
  { gap: 12 },
  applyTheme({
    padding: 'small',
    marginBottom: 'small',
    borderRadius: 'lrg',
    borderWidth: 'semi',
    borderColor: 'gray2',
  }),
)
/**
 * The height is not set here but by the message that uses it.
 */
const Picture = styled(WebImage)(applyTheme({ borderRadius: 'semi' }))
