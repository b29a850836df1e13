import { MarkdownIt } from 'react-native-markdown-display'

interface Token {
  type: string
  markup: string
  content: string
  attrs: [name: string, value: string][] | null
  children: Token[] | null
}

interface InlineState {
  src: string
  pos: number
  posMax: number
  /** Above zero, bare addresses stay texts. */
  linkLevel: number
  md: {
    inline: { tokenize: (state: InlineState) => void }
    normalizeLink: (address: string) => string
    validateLink: (address: string) => boolean
  }
  push: (type: string, tag: string, nesting: -1 | 0 | 1) => Token
}

/** Raw HTML shows as the text that it is, but for anchors, which editors bring along with pasted texts. */
export const markdownParser = MarkdownIt({ linkify: true })

// Texts that were typed in with blanks before them are no program code.
markdownParser.disable('code')

// A missing blank after a full stop makes no address ("abends.Im Saal"), unlike "www.".
markdownParser.linkify.set({ fuzzyLink: false }).add('www.', {
  validate: /^[a-z\d-]+(\.[a-z\d-]+)+(\/[^\s<>()]*[^\s<>().,;:!?])?/i,
  normalize: (match: { url: string }) => {
    match.url = `https://${match.url}`
  },
})

const ANCHOR = /^<a\s[^>]*?\bhref\s*=\s*(["'])((?:(?!\1)[^>])*)\1[^>]*>([\s\S]*?)<\/a>/i

markdownParser.inline.ruler.before('html_inline', 'anchor', (state: InlineState, silent: boolean) => {
  const [anchor, , address, text] = ANCHOR.exec(state.src.slice(state.pos, state.posMax)) ?? []
  if (!anchor || !address || !text) return false
  const href = state.md.normalizeLink(address)
  if (!state.md.validateLink(href)) return false

  const end = state.pos + anchor.length
  if (!silent) {
    const max = state.posMax
    state.posMax = end - '</a>'.length
    state.pos = state.posMax - text.length
    state.push('link_open', 'a', 1).attrs = [['href', href]]
    state.linkLevel++
    state.md.inline.tokenize(state)
    state.linkLevel--
    state.push('link_close', 'a', -1)
    state.posMax = max
  }
  state.pos = end
  return true
})

markdownParser.core.ruler.push('texts', ({ tokens }: { tokens: Token[] }) => {
  for (const token of tokens.flatMap(({ children }) => children ?? [])) {
    // Underscores underline, while asterisks make bold.
    if (token.markup === '__') token.type = token.type.replace('strong', 'u')
    // The renderer would end a bold or linked text at a hard break in its middle.
    if (token.type === 'hardbreak') token.type = 'softbreak'
  }
})

/** For a card that is a single button: no link in it could be pressed. */
export const wordsOfMarkdown = (text: string) =>
  markdownParser
    .parse(text, {})
    .flatMap(
      ({ children }: Token) =>
        children?.map(({ type, content }) => (type === 'softbreak' ? ' ' : content)).join('') ?? [],
    )
    .join('\n')
