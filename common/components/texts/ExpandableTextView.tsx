/*
 * Shows a headline and a Markdown text, cut off under a fade with a button below if they are too
 * high. The text is first laid out in full, its height then decides about folding, and a press on
 * the button shows it all again.
 */
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { Block } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { hexToRgba } from 'common/theme/hexToRgba'
import { isAndroid, screenWidth, windowHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { useThemeColors } from 'common/theme/useTheme'
import { LinearGradient } from 'expo-linear-gradient'
import { t } from 'i18next'
import { useState } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import { MarkdownBodyText, MarkdownHeadlineText } from './MarkdownText'

/**
 * In a window 800 high, texts below 240 stay whole and others are cut to 200. The gap between the
 * two means that folding hides at least 40.
 */
const SHORT_TEXT = 0.3 * windowHeight
const FOLDED_HEIGHT = 0.25 * windowHeight
const FADE_HEIGHT = 0.1 * windowHeight

interface ExpandableTextViewProps {
  headline?: string
  text?: string
  startExpanded?: boolean
}

/** Folds a long text once, when it knows how long it is; the guest unfolds it for good. */
export function ExpandableTextView({ headline, text, startExpanded }: ExpandableTextViewProps) {
  // Starts unfolded, so that the text is on show until its first layout has been measured.
  const [expanded, setExpanded] = useState(true)
  const [measured, setMeasured] = useState(false)

  function foldWhenLong({ nativeEvent }: LayoutChangeEvent) {
    // Only the first layout decides; a later one, as after a rotation, must not fold what the
    // guest has unfolded.
    if (measured) return
    setExpanded(startExpanded || nativeEvent.layout.height < SHORT_TEXT)
    setMeasured(true)
  }

  return (
    <>
      <View style={{ overflow: 'hidden', height: expanded ? undefined : FOLDED_HEIGHT }}>
        <View onLayout={foldWhenLong}>
          {!!headline && <MarkdownHeadlineText>{headline}</MarkdownHeadlineText>}
          {!!text && <MarkdownBodyText>{text}</MarkdownBodyText>}
        </View>
        {!expanded && <Fade />}
      </View>
      {!expanded && (
        <MoreBar>
          <StandardButton
            text={t('Expandable Text View - More button text', 'MORE')}
            onPress={() => setExpanded(true)}
          />
        </MoreBar>
      )}
    </>
  )
}

const MoreBar = styled(Block)(
  // Android rounds a line of the fade into view.
  { top: isAndroid ? 0.5 : 0 },
  applyTheme({ backgroundColor: 'white', paddingTop: 'tiny', paddingBottom: 'std' }),
)

function Fade() {
  // Fades from a white of zero opacity, as plain 'transparent' is a black one and could tint the
  // gradient gray. Touches pass through to the text beneath.
  const { white } = useThemeColors()
  return (
    <LinearGradient
      pointerEvents="none"
      colors={[hexToRgba(white, 0), hexToRgba(white, 0.75), white]}
      style={{ position: 'absolute', bottom: 0, width: screenWidth, height: FADE_HEIGHT }}
    />
  )
}
