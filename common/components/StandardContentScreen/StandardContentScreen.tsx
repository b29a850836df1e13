/*
 * Builds a detail screen inside DelayedHeaderScreen. The top part and renderBeforeContent are
 * drawn at once, while the text and the children wait until the delay is over and loading has
 * ended; an indicator takes their place meanwhile. Title and right button go both to the header
 * and to the top of the content. Footer and Overlay stand outside the scrolling part and show
 * during loading too.
 */
import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { BackgroundContainer, Block } from 'common/components/layout'
import { ExpandableTextView } from 'common/components/texts/ExpandableTextView'
import { useTimeout } from 'common/core/hooks/effects'
import { type ComponentType, type ReactNode, startTransition, useState } from 'react'
import { DelayedHeaderScreen } from './DelayedHeaderScreen'
import { StandardContentScreenTop, type StandardContentScreenTopProps } from './StandardContentScreenTop'

const RENDER_DELAY = 220

interface StandardContentScreenProps extends Omit<StandardContentScreenTopProps, 'renderUnderCategory'> {
  /** For the header, where it differs from the title of the content. */
  headerTitle?: string
  summary?: string
  description?: string
  startExpanded?: boolean
  noBackButton?: boolean
  onBackPress?: () => void
  /** Opens the screen first and draws its body a moment later. */
  delayRender?: boolean
  /**
   * Takes the children off the screen, so their state is lost if it turns true again.
   */
  loading?: boolean
  noContentPadding?: boolean
  noGutter?: boolean
  /**
   * Called as a plain function, not mounted as a component, so hooks in it would count as this
   * screen's own.
   */
  renderBeforeContent?: () => ReactNode
  children?: ReactNode
  /**
   * Pass a component defined once: one created anew on each render would be mounted afresh every
   * time.
   */
  Footer?: ComponentType
  Overlay?: ComponentType
}

/** A detail screen of texts: title and category, a picture, an expandable text and the screen's own body. */
export function StandardContentScreen({
  headerTitle,
  summary,
  description,
  startExpanded,
  noBackButton,
  onBackPress,
  delayRender = false,
  loading,
  noContentPadding,
  noGutter,
  renderBeforeContent,
  children,
  Footer,
  Overlay,
  ...top
}: StandardContentScreenProps) {
  // delayRender counts on the first render alone; changing it later does nothing.
  const [isReady, setReady] = useState(!delayRender)
  // Without delayRender the state is true already, and setting it again changes nothing. As a
  // transition, drawing the body can be interrupted by more urgent updates.
  useTimeout(() => startTransition(() => setReady(true)), RENDER_DELAY)

  return (
    <BackgroundContainer>
      <DelayedHeaderScreen
        title={top.title}
        headerTitle={headerTitle}
        rightButton={top.rightButton}
        noBackButton={noBackButton}
        onBackPress={onBackPress}
      >
        <StandardContentScreenTop {...top} />
        {renderBeforeContent?.()}
        {isReady && !loading ? (
          <Block
            paddingTop={noContentPadding ? 'none' : 'std'}
            paddingHorizontal={noGutter ? 'none' : 'small'}
            paddingBottom="std"
          >
            {!!(summary || description) && (
              <Block paddingBottom="std">
                <ExpandableTextView headline={summary} text={description} startExpanded={startExpanded} />
              </Block>
            )}
            {children}
          </Block>
        ) : (
          <FullScreenLoadingIndicator />
        )}
      </DelayedHeaderScreen>
      {Footer && <Footer />}
      {Overlay && <Overlay />}
    </BackgroundContainer>
  )
}
