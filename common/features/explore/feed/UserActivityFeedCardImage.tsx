/*
 * Lays an activity's picture over the whole card, with the children and the time passed since then
 * above it.
 */
import { momentTz } from 'common/base/dateTime/momentTz'
import { WebImage } from 'common/components/images/WebImage'
import { contentWidth } from 'common/theme/screenMetrics'
import { Body } from 'common/theme/typography'
import { useTheme } from 'common/theme/useTheme'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { USER_ACTIVITY_FEED_CARD_IMAGE_HEIGHT } from '../records/exploreImageSizes'

interface UserActivityFeedCardImageProps {
  url: string
  /** When the activity took place. */
  timestamp: string
  /**
   * Drawn after the picture and therefore on top of it, centred vertically by the card's style.
   */
  children?: ReactNode
}

/** The picture of an activity, such as a bike-park trail's route, with what the feed says about it on top. */
export function UserActivityFeedCardImage({ url, timestamp, children }: UserActivityFeedCardImageProps) {
  const borderRadius = useTheme().radii.semi
  return (
    <View style={styles.card}>
      <WebImage source={{ uri: url }} style={[StyleSheet.absoluteFill, { borderRadius }]} />
      {children}
      <UserActivityFeedCardTimestamp timestamp={timestamp} />
    </View>
  )
}

/**
 * Sits in the top right corner of whatever parent it is given. The relative text is worked out at
 * each render, and nothing here renders it again as time goes by.
 */
export const UserActivityFeedCardTimestamp = ({ timestamp }: { timestamp: string }) => (
  <View style={styles.timestamp}>
    <Body.std>{momentTz(timestamp).fromNow()}</Body.std>
  </View>
)

/**
 * The timestamp is positioned absolutely, so it takes no room and does not push the children off
 * centre.
 */
const styles = StyleSheet.create({
  card: { width: contentWidth, height: USER_ACTIVITY_FEED_CARD_IMAGE_HEIGHT, justifyContent: 'center' },
  timestamp: { position: 'absolute', top: 12, right: 12 },
})
