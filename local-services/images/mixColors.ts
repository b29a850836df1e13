/** So much of the second colour in the first: 0 gives the first, 1 the second. */
export function mixColors(first: string, second: string, share: number) {
  const channels = [1, 3, 5].map(start => {
    const [a, b] = [first, second].map(color => Number.parseInt(color.slice(start, start + 2), 16)) as [
      number,
      number,
    ]
    return Math.round(a + (b - a) * share)
      .toString(16)
      .padStart(2, '0')
  })
  return `#${channels.join('')}`
}
