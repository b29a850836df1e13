/*
 * Draws a checkbox row with a label, an optional note and an optional Markdown text that opens in
 * full in a bottom sheet. The owner holds the tick: a press only calls onPress, and the new value
 * has to come back as checked. The one piece of local state, whether the sheet is open, sits in
 * MoreDetails, so opening it does not render the row again.
 */
import { Block } from 'common/components/layout'
import { BottomModal } from 'common/components/sheets/BottomModal'
import { MarkdownBodyText } from 'common/components/texts/MarkdownText'
import { OptionRow, Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { textGrowth } from 'common/theme/scales'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { useState } from 'react'
import { View } from 'react-native'

interface CheckboxItemProps {
  /**
   * Goes to the row as its testID and is not shown.
   */
  id: string
  label: string
  /** At the right end, such as a price. */
  text?: string
  /** Markdown; its first line shows, the rest behind "More details". */
  subtext?: string | null
  /**
   * Left out, it counts as unticked, and screen readers are told so too.
   */
  checked?: boolean
  onPress: () => void
  /**
   * Colours both the border and the fill of a ticked box, while unselectedColor colours only the
   * border, around a white fill.
   */
  selectedColor?: ThemeColor
  unselectedColor?: ThemeColor
}

const BOX_SIZE = 24
/**
 * Also part of the indent of the link under the row: 24 + 20 = 44, the distance from the left edge
 * of the box to the label.
 */
const GAP = 20

const Box = styled(View)<{ borderColor: ThemeColor; backgroundColor: ThemeColor }>(
  {
    width: BOX_SIZE,
    height: BOX_SIZE,
    marginRight: GAP,
    borderRadius: 5,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ({ borderColor, backgroundColor }) => applyTheme({ borderColor, backgroundColor }),
)

export function CheckboxItem(props: CheckboxItemProps) {
  const { id, label, text, subtext, checked, onPress } = props
  const { selectedColor = 'accentColorDark', unselectedColor = 'gray2' } = props
  // Built once and placed in one of two spots below, under the label or at the right end. Without
  // text it is false, which React draws as nothing.
  const note = !!text && <Body.small color="gray4">{text}</Body.small>
  // Beside large letters it would break the label inside a word.
  const isNoteBelow = textGrowth > 1
  // onPress is wrapped so that the press event does not reach the owner's callback. The preview
  // line drops the signs for emphasis and headings, so **Large** reads Large; the sheet gets the
  // Markdown untouched.
  return (
    <View>
      <OptionRow testID={id} accessibilityRole="checkbox" aria-checked={!!checked} onPress={() => onPress()}>
        <Box
          borderColor={checked ? selectedColor : unselectedColor}
          backgroundColor={checked ? selectedColor : 'white'}
        >
          {checked && <KavuIcon name="check" iconSize="tiny" color="white" />}
        </Box>
        <Block flex={1} marginRight={text ? 'tiny' : 'none'}>
          <Body.std>{label}</Body.std>
          {isNoteBelow && note}
          {!!subtext && (
            <Body.tiny color="gray4" numberOfLines={1}>
              {subtext.replace(/[*_#]/g, '')}
            </Body.tiny>
          )}
        </Block>
        {!isNoteBelow && note}
      </OptionRow>
      {!!subtext && <MoreDetails label={label} details={subtext} />}
    </View>
  )
}

/**
 * Starting at the left keeps the link as wide as its text, so a tap on the empty space beside it
 * does not open the sheet. The negative margin draws it up to the row it belongs to.
 */
const Link = styled(Touchable)({
  alignSelf: 'flex-start',
  marginLeft: BOX_SIZE + GAP,
  marginTop: -6,
  marginBottom: 8,
})

// Beside the row and not in it: screen readers reach nothing inside a checkbox.
function MoreDetails({ label, details }: { label: string; details: string }) {
  // Each row has its own, so the sheet of one item opens without the others knowing.
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <Link hitSlop={8} onPress={() => setOpen(true)}>
        <Body.tiny color="gray4" style={{ textDecorationLine: 'underline' }}>
          {t('Universal Shop - product addon - addon more details button', 'More details')}
        </Body.tiny>
      </Link>
      <BottomModal
        modalVisible={isOpen}
        setModalVisible={setOpen}
        rightButtonLabel={t('Universal Shop - product addon detail modal - got it button text', 'GOT IT')}
        onRightButtonPress={() => setOpen(false)}
      >
        <Title.small accessibilityRole="header">{label}</Title.small>
        <MarkdownBodyText>{details}</MarkdownBodyText>
      </BottomModal>
    </>
  )
}
