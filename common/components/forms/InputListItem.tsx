/*
 * Lays out one row of a form: something on the left, a text of up to two lines, a control, and a
 * smaller text below. Whether `onPress` is given decides between a pressable frame and a plain
 * one; the content and the spacing are the same in both. The row keeps no state, so a control
 * shows what its owner passes in.
 */
import { applySpacing, Block, type SpacingProps } from 'common/components/layout'
import { Touchable, type TouchableProps } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeSpace } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import type { ReactNode } from 'react'
import { View } from 'react-native'

export interface InputListItemProps extends Pick<TouchableProps, 'accessibilityRole' | 'aria-checked'> {
  text: string
  subText?: string
  /** Makes the whole row pressable. */
  onPress?: () => void
  /**
   * Has an effect only together with `onPress`; it does not change how the content is drawn here.
   */
  disabled?: boolean
  showBorder?: boolean
  horizontalPadding?: ThemeSpace
  verticalPadding?: ThemeSpace
  verticalMargin?: ThemeSpace
  left?: ReactNode
  /** The control of the row. */
  children?: ReactNode
  /**
   * Moves the control between `left` and the text; otherwise it stands after the text, at the far
   * end.
   */
  childrenOnLeft?: boolean
}

interface FrameProps extends SpacingProps {
  showBorder?: boolean
}

/**
 * Shared by both frames, so that a row looks the same with and without a press handler.
 */
const frame = [
  applySpacing,
  ({ showBorder }: FrameProps) =>
    showBorder ? applyTheme({ borderBottomWidth: 'std', borderBottomColor: 'gray2' }) : {},
]
const PressableFrame = styled(Touchable)<FrameProps>(...frame)
const PlainFrame = styled(View)<FrameProps>(...frame)

const ControlRow = styled(View)(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.space.xSmall,
}))

export function InputListItem({
  text,
  subText,
  onPress,
  disabled,
  showBorder,
  horizontalPadding = 'none',
  verticalPadding = 'micro',
  verticalMargin = 'micro',
  left,
  children,
  childrenOnLeft,
  ...accessibility
}: InputListItemProps) {
  const frameProps = {
    showBorder,
    paddingHorizontal: horizontalPadding,
    paddingVertical: verticalPadding,
    marginVertical: verticalMargin,
  }
  const content = (
    <>
      <ControlRow>
        {left}
        {childrenOnLeft && children}
        <Block flex={1}>
          <Body.semi numberOfLines={2}>{text}</Body.semi>
        </Block>
        {!childrenOnLeft && children}
      </ControlRow>
      {!!subText && (
        <Block marginTop="micro" marginRight="xLrg">
          <Body.small>{subText}</Body.small>
        </Block>
      )}
    </>
  )
  // A plain row gets no role and no checked state, as these would announce a control that cannot
  // be operated.
  if (!onPress) return <PlainFrame {...frameProps}>{content}</PlainFrame>
  return (
    <PressableFrame
      {...frameProps}
      {...accessibility}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={onPress}
    >
      {content}
    </PressableFrame>
  )
}
