/*
 * Provides the pieces of text and icon from which result cards build their lines. CategoryTags and
 * StatTags both set tags in a row with a dot between neighbours, but the first puts the dot before
 * each later tag, while the second lets StatTag put it after each tag except the last. FilledTag
 * and StandardTag are boxes of one shared height that hold a single string, the one filled with a
 * theme colour and the other outlined in the colour of its text.
 */
import { Block, Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeSpace } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { useThemeColors, useThemeComponents } from 'common/theme/useTheme'
import { Fragment } from 'react'
import { View } from 'react-native'

/**
 * Either half may be missing. The rows build their React keys from these values, so tags within
 * one row should differ in their text.
 */
export interface Tag {
  text?: string
  icon?: IconGlyphName
}

type TextSize = keyof typeof Body

const DOT = '·'
/**
 * React Native does not shrink children of a row by default; with this, a long text is cut short
 * instead of pushing its neighbours out.
 */
const shrinking = { flexShrink: 1 }

/** What a record is and how far away: "Restaurant · 850m". */
export function CategoryTags({ tags, textSize = 'semi' }: { tags: Tag[]; textSize?: TextSize }) {
  // The size is the name of a member of Body, so the lookup yields the component to render, and
  // the dots take the same size as the text.
  const Line = Body[textSize]
  return (
    <Row alignItems="center">
      {tags.map(({ text, icon }, position) => (
        <Fragment key={text}>
          {position > 0 && (
            <Block marginHorizontal="micro">
              <Line color="primary">{DOT}</Line>
            </Block>
          )}
          {icon && <KavuIcon name={icon} iconSize="small" style={{ marginRight: 4 }} />}
          {!!text && (
            <Line numberOfLines={1} style={shrinking}>
              {text}
            </Line>
          )}
        </Fragment>
      ))}
    </Row>
  )
}

interface StatTagsProps {
  tags: readonly Tag[]
  maxTags?: number
  marginBottom?: ThemeSpace
  textSize?: TextSize
}

/** Facts in a smaller type; those after the first few are left out. */
export function StatTags({ tags, maxTags = 2, marginBottom = 'micro', textSize }: StatTagsProps) {
  // The caller's order decides what is dropped: of five tags, the default keeps the first two. The
  // last tag is worked out from this shortened list, since otherwise a cut row would end in a dot.
  const shown = tags.slice(0, maxTags)
  return (
    <Row alignItems="center" marginBottom={marginBottom}>
      {shown.map((tag, position) => (
        <StatTag
          key={`${tag.icon} ${tag.text}`}
          {...tag}
          textSize={textSize}
          last={position === shown.length - 1}
        />
      ))}
    </Row>
  )
}

/**
 * Returns a fragment, so that icon, text and dot become direct children of the caller's row and
 * the text can shrink there. Without last, a dot follows.
 */
export function StatTag({
  text,
  icon,
  last,
  textSize = 'std',
}: Tag & { last?: boolean; textSize?: TextSize }) {
  const { color } = useThemeComponents().statTag
  const Line = Body[textSize]
  return (
    <>
      {icon && <KavuIcon name={icon} iconSize="tiny" color={color} style={{ marginRight: 3 }} />}
      <Line
        color={color}
        maxFontSizeMultiplier={textSize === 'small' ? 1 : undefined}
        numberOfLines={1}
        style={shrinking}
      >
        {text}
      </Line>
      {!last && (
        <Line color={color} style={{ marginHorizontal: 3 }}>
          {DOT}
        </Line>
      )}
    </>
  )
}

/**
 * Shared by both boxes so that they line up side by side, as in TrailResult. As the height is
 * fixed, their texts limit how far the system's font scale may enlarge them.
 */
const TAG_HEIGHT = 20

interface FilledTagProps {
  children: string
  textColor: ThemeColor
  backgroundColor: ThemeColor
}

export function FilledTag({ children, textColor, backgroundColor }: FilledTagProps) {
  const { borderRadius } = useThemeComponents().filledTag
  return (
    <FilledBox look={{ backgroundColor, borderRadius }}>
      <Body.tiny
        maxFontSizeMultiplier={1.2}
        color={textColor}
        fontWeight="lrg"
        style={{ textTransform: 'uppercase' }}
      >
        {children}
      </Body.tiny>
    </FilledBox>
  )
}

/**
 * The look comes in as a prop because its colours and radius are known only at render time. It is
 * applied after the fixed styles.
 */
const FilledBox = styled(View)<{ look: Parameters<typeof applyTheme>[0] }>(
  { height: TAG_HEIGHT, justifyContent: 'center', paddingHorizontal: 4 },
  applyTheme({ marginRight: 'tiny' }),
  ({ look }) => applyTheme(look),
)

interface StandardTagProps {
  children: string
  color?: ThemeColor
  /** For a colour that the theme does not have. */
  hexColor?: string
}

export function StandardTag({ children, color = 'primary', hexColor }: StandardTagProps) {
  const colors = useThemeColors()
  // A given hexColor wins over color; the theme is asked only when it is missing.
  const value = hexColor ?? colors[color]
  return (
    <OutlinedBox style={{ borderColor: value }}>
      <Body.small maxFontSizeMultiplier={1.1} style={{ color: value }}>
        {children}
      </Body.small>
    </OutlinedBox>
  )
}

const OutlinedBox = styled(View)(
  { height: TAG_HEIGHT, justifyContent: 'center' },
  applyTheme({ borderWidth: 'semi', paddingHorizontal: 'micro', marginRight: 'tiny' }),
)
