/*
 * Draws a framed white box of setting rows, each with an icon, a text and either a value, a
 * placeholder or a spinner. Neither the group nor its rows keep state: the owner passes the value
 * in and hears of a press through the row's handler. The owner also says which row is the last,
 * since a row does not know its neighbours.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { Block, BorderBottomContainer, type BoxProps, Column } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { Children, type ReactElement, type ReactNode } from 'react'
import { ListWrapper } from './ListWrapper'

const Box = styled(Block)(
  applyTheme({
    borderWidth: 'semi',
    borderColor: 'gray2',
    borderRadius: 'semi',
    backgroundColor: 'white',
  }),
)

export function ProductConfigGroup({ children, ...box }: BoxProps & { children?: ReactNode }) {
  // Children.toArray drops null, undefined and booleans, so a group whose rows are all switched
  // off by conditions leaves no empty frame behind. A component that renders nothing itself still
  // counts as a child.
  if (Children.toArray(children).length === 0) return null
  return (
    <Box {...box}>
      <ListWrapper>{children}</ListWrapper>
    </Box>
  )
}

interface ProductConfigItemProps {
  icon: IconGlyphName
  text: string
  underText?: ReactNode
  /**
   * An element is drawn as it is and has to place itself, because the margin that pushes a value
   * to the right edge belongs to ValueText.
   */
  value?: string | ReactElement
  placeholder?: string
  /** Opens the editor of the value. */
  onPress: () => void
  /** The value is being worked out. */
  loading?: boolean
  last?: boolean
}

export function ProductConfigItem({
  icon,
  text,
  underText,
  value,
  placeholder,
  onPress,
  loading,
  last,
}: ProductConfigItemProps) {
  // An empty string counts as no value: with value '' and a placeholder, the first expression
  // yields false, which draws nothing, and the placeholder appears. Without the !! a bare string
  // would land outside a text element, which React Native does not allow.
  return (
    <BorderBottomContainer hideBorder={last}>
      <TouchableRow flex={1} padding="xSmall" alignItems="center" disabled={loading} onPress={onPress}>
        <KavuIcon name={icon} iconSize="small" color="gray5" />
        <Label>
          <Body.semi color="gray6">{text}</Body.semi>
          {underText}
        </Label>
        {loading ? (
          <Spinner style={{ marginLeft: 'auto' }} />
        ) : (
          <>
            {typeof value === 'string'
              ? !!value && <ValueText color="actionTextColor" text={value} />
              : value}
            {!!placeholder && !value && <ValueText color="gray4" text={placeholder} />}
          </>
        )}
      </TouchableRow>
    </BorderBottomContainer>
  )
}

const Label = styled(Column)({ flexShrink: 1 }, applyTheme({ marginHorizontal: 'xSmall' }))

/**
 * At most half the row wide and never squeezed, so a long label on the left wraps instead of
 * pushing the value out.
 */
function ValueText({ text, color }: { text: string; color: ThemeColor }) {
  return (
    <Body.semi
      color={color}
      textAlign="right"
      numberOfLines={2}
      style={{ marginLeft: 'auto', maxWidth: '50%', flexShrink: 0 }}
    >
      {text}
    </Body.semi>
  )
}
