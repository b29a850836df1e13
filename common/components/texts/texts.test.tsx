/*
 * Checks drawn markdown, the plain words taken from it and the folding text view by what ends up
 * on the screen. Navigation is replaced by a mock, so a pressed link leaves an address to compare
 * instead of leading anywhere. Layout is not measured in these tests, so its events are fired by
 * hand, with heights counted in windows.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { defaultTheme } from 'common/theme/defaultTheme'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { windowHeight } from 'common/theme/screenMetrics'
import { StyleSheet } from 'react-native'
import { ExpandableTextView } from './ExpandableTextView'
import { MarkdownBodyText } from './MarkdownText'
import { wordsOfMarkdown } from './markdownParser'

// Jest lifts this call above the imports, so the components under test get the mock as well.
jest.mock('common/core/navigation/NavigationService', () => ({ navigateToUrl: jest.fn() }))

/**
 * A style may be a nested list; flattened, it is one object in which later entries win.
 */
const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style)

test.each([
  ['[Ticket](https://talvero.ch/a?b=c)', 'Ticket', 'https://talvero.ch/a?b=c'],
  ['[Ticket](explore/info/lifts)', 'Ticket', 'explore/info/lifts'],
  ['<a href="https://talvero.ch" target="_blank">Ticket</a>', 'Ticket', 'https://talvero.ch'],
  ['<a href="https://talvero.ch/a">https://talvero.ch</a>', 'https://talvero.ch', 'https://talvero.ch/a'],
  ['**Info:** www.talvero.ch/info.', 'www.talvero.ch/info', 'https://www.talvero.ch/info'],
  ['Info: <info@talvero.ch>', 'info@talvero.ch', 'mailto:info@talvero.ch'],
])('%s is a link', (markdown, text, address) => {
  renderWithTheme(<MarkdownBodyText>{markdown}</MarkdownBodyText>)
  fireEvent.press(screen.getByRole('link', { name: text }))
  // The last call belongs to this row, whatever earlier rows have left in the mock.
  expect(jest.mocked(navigateToUrl).mock.lastCall).toEqual([address])
})

// These must come through letter by letter: tags with handlers, `javascript:` addresses, a full
// stop with no blank after it, and a line whose indent would make it a code block in standard
// markdown.
test.each([
  '<b onclick="pay()">Free</b><br />',
  '<a href="javascript:pay()">Free</a>',
  'Open from eight.Im Saal',
  '    Typed in with blanks',
])('%s stays a text', markdown => {
  renderWithTheme(<MarkdownBodyText>{markdown}</MarkdownBodyText>)
  expect(screen.getByText(markdown.trim())).toBeTruthy()
  expect(screen.queryByRole('link')).toBeNull()
})

test('a card has the words of its text alone', () => {
  // The single line break has to become a blank, and the empty line between paragraphs a single
  // break.
  const markdown = '## Trails\n\nSee [the **hours**](https://talvero.ch)\nand <info@talvero.ch>.'
  expect(wordsOfMarkdown(markdown)).toBe('Trails\nSee the hours and info@talvero.ch.')
})

test('words take the style of all that surrounds them', () => {
  // The two blanks after "Summer" make a hard line break, and the words on both sides of it must
  // stay bold. The list begins at 3 and has to keep that number.
  const markdown = '### On **foot**\n\n**Summer  \nWinter** and __ridge__\n\n3. Boots'
  renderWithTheme(<MarkdownBodyText>{markdown}</MarkdownBodyText>)
  expect(styleOf('foot')).toMatchObject({ fontSize: defaultTheme.textStyles.lrg.fontSize, fontWeight: '600' })
  expect(styleOf('Summer')).toMatchObject({
    fontSize: defaultTheme.textStyles.semi.fontSize,
    fontWeight: '600',
  })
  expect(styleOf('Winter')).toMatchObject({ fontWeight: '600' })
  expect(styleOf('ridge')).toMatchObject({ textDecorationLine: 'underline', fontWeight: '500' })
  expect(screen.getByText('3.')).toBeTruthy()
})

// The limit for folding lies above 0.29 and no higher than 0.3 windows; a text that starts
// expanded has no button even at 0.9.
test.each([
  [0.29, false, false],
  [0.3, false, true],
  [0.9, true, false],
])('a text %s windows high (startExpanded %s) is folded: %s', (height, startExpanded, isFolded) => {
  renderWithTheme(<ExpandableTextView text="Around the lake" startExpanded={startExpanded} />)
  const measure = (windows: number) =>
    fireEvent(screen.getByText('Around the lake'), 'layout', {
      nativeEvent: { layout: { height: windows * windowHeight } },
    })

  measure(height)
  expect(Boolean(screen.queryByText('MORE'))).toBe(isFolded)
  if (!isFolded) return
  fireEvent.press(screen.getByText('MORE'))
  // Unfolding changes the layout, so the view is measured again; that must not bring the button
  // back.
  measure(height)
  expect(screen.queryByText('MORE')).toBeNull()
})
