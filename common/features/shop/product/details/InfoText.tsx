/*
 * Shows a text in full or, from five lines on, cut off under a gradient with a link that toggles
 * the rest. The text is first laid out uncut, its height gives the number of lines, and that
 * number decides whether the cut and the link appear.
 */
import { Touchable } from 'common/components/touchables'
import { hexToRgba } from 'common/theme/hexToRgba'
import { Body } from 'common/theme/typography'
import { useTheme } from 'common/theme/useTheme'
import { LinearGradient } from 'expo-linear-gradient'
import { t } from 'i18next'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

const LINES_OF_A_LONG_TEXT = 5
const CUT_HEIGHT = 150
/** Counted in lines from the top. */
const FADE = { start: 3.6, end: 6 }

/** A description that fades out when it is long, until the guest asks for the rest. */
export function InfoText({ text }: { text: string }) {
  const { colors, textStyles } = useTheme()
  // Set explicitly on the text, because the line count comes from dividing the measured height by
  // this same number.
  const lineHeight = Math.round(1.5 * textStyles.std.fontSize)
  // Zero means not measured yet. Only the first layout that yields a count is used.
  const [lines, setLines] = useState(0)
  const [isExpanded, setExpanded] = useState(false)
  const isLong = lines >= LINES_OF_A_LONG_TEXT
  // With a font size of 16 a line is 24 high: ten lines are cut at min(150, 6 × 24) = 144, and the
  // fade begins at 3.6 × 24 = 86.4.
  const isCut = isLong && !isExpanded
  // The gradient ends in the page's own colour, so the text seems to dissolve into the page.
  const ground = colors.appBackgroundColor

  return (
    <>
      <View
        style={
          isCut && {
            height: Math.min(CUT_HEIGHT, Math.min(lines, FADE.end) * lineHeight),
            overflow: 'hidden',
          }
        }
      >
        {/* Lines are counted by their height, since browsers do not report them. */}
        <Body.std
          style={{ lineHeight }}
          onLayout={({ nativeEvent }) =>
            lines === 0 && setLines(Math.round(nativeEvent.layout.height / lineHeight))
          }
        >
          {text}
        </Body.std>
        {isCut && (
          <LinearGradient
            colors={[hexToRgba(ground, 0), ground]}
            style={[StyleSheet.absoluteFill, { top: FADE.start * lineHeight, pointerEvents: 'none' }]}
          />
        )}
      </View>
      {isLong && (
        <Touchable
          aria-expanded={isExpanded}
          style={{ alignSelf: 'center', padding: 10 }}
          onPress={() => setExpanded(!isExpanded)}
        >
          <Body.std color="actionTextColor" style={{ textDecorationLine: 'underline' }}>
            {isExpanded
              ? t('Product details - Description - Show less', 'Show Less')
              : t('Product details - Description - Show more', 'Show More')}
          </Body.std>
        </Touchable>
      )}
    </>
  )
}
