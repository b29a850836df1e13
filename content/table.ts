/** The rows of a text, one a line, with their cells between bars. */
export function table(text: string) {
  return text
    .trim()
    .split('\n')
    .map(line => line.split('|').map(cell => cell.trim()))
}
