/*
 * Renders Markdown as native texts and views, in a body and a headline look that differ only in
 * their styles. The shared parser turns the string into nodes, and the rules below turn each node
 * into an element. Links of both kinds go to the app's own navigation function.
 */
import { WebImage } from 'common/components/images/WebImage'
import { Touchable } from 'common/components/touchables'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { Text } from 'common/theme/Text'
import { useTheme } from 'common/theme/useTheme'
import { useMemo } from 'react'
import { View } from 'react-native'
import Markdown, { hasParents, type RenderFunction, type RenderRules } from 'react-native-markdown-display'
import { markdownParser } from './markdownParser'
import { MarkdownHeadlineStyles, MarkdownTextStyles } from './markdownStyles'

interface MarkdownTextProps {
  children: string
}

export const MarkdownBodyText = ({ children }: MarkdownTextProps) => (
  <MarkdownText styles={MarkdownTextStyles}>{children}</MarkdownText>
)

export const MarkdownHeadlineText = ({ children }: MarkdownTextProps) => (
  <MarkdownText styles={MarkdownHeadlineStyles}>{children}</MarkdownText>
)

function MarkdownText({ children, styles }: MarkdownTextProps & { styles: typeof MarkdownTextStyles }) {
  const theme = useTheme()
  // The styles are computed again only when the theme or the look changes. They replace the
  // library's defaults instead of being merged with them, as mergeStyle is false.
  const style = useMemo(() => styles(theme), [styles, theme])
  return (
    <Markdown markdownit={markdownParser} mergeStyle={false} rules={rules} style={style}>
      {children}
    </Markdown>
  )
}

// Single words arrive with the styles of all that surrounds them, so the texts around them need none.
const words: RenderFunction = (node, _children, _parents, _styles, inheritedStyle) => (
  <Text key={node.key} style={inheritedStyle}>
    {node.content}
  </Text>
)
const surroundings: RenderFunction = (node, children) => <Text key={node.key}>{children}</Text>

// Only the outermost list keeps its distance to what follows.
const list: RenderFunction = (node, children, parents, styles) => (
  <View key={node.key} style={!hasParents(parents, 'list_item') && styles[`_VIEW_SAFE_${node.type}`]}>
    {children}
  </View>
)

/**
 * Node types without an entry here keep the library's own rule. The type u comes from the parser,
 * which renames the strong tokens made by double underscores.
 */
const rules: RenderRules = {
  text: words,
  code_inline: words,
  fence: words,
  textgroup: surroundings,
  strong: surroundings,
  em: surroundings,
  u: surroundings,
  s: surroundings,
  // Hard breaks end up here too, since the parser turns them into soft ones.
  softbreak: node => <Text key={node.key}>{'\n'}</Text>,
  // A text within the text, so that the link wraps along with the words around it.
  link: (node, children) => (
    <Text key={node.key} role="link" onPress={() => navigateToUrl(node.attributes.href)}>
      {children}
    </Text>
  ),
  // The library gives a link this type when it holds an image, which needs a touchable around it
  // in place of a text.
  blocklink: (node, children) => (
    <Touchable key={node.key} accessibilityRole="link" onPress={() => navigateToUrl(node.attributes.href)}>
      {children}
    </Touchable>
  ),
  image: (node, _children, _parents, styles) => (
    <WebImage
      key={node.key}
      source={{ uri: node.attributes.src }}
      accessibilityLabel={node.attributes.alt}
      style={styles._VIEW_SAFE_image}
    />
  ),
  bullet_list: list,
  ordered_list: list,
  // Parents come nearest first, so the first one is the list itself. Numbers count on from its
  // start: with a start of 3, the second item has index 1 and shows "4.". A start of 0 is kept, as
  // only a missing one becomes 1.
  list_item: (node, children, [parent], styles, inheritedStyle) => (
    <View key={node.key} style={styles._VIEW_SAFE_list_item}>
      {parent?.type === 'ordered_list' ? (
        <Text style={[inheritedStyle, styles.ordered_list_icon]}>
          {`${(parent.attributes.start ?? 1) + node.index}${node.markup}`}
        </Text>
      ) : (
        <View style={styles._VIEW_SAFE_bullet_list_icon} />
      )}
      <View style={styles._VIEW_SAFE_list_item_content}>{children}</View>
    </View>
  ),
}
