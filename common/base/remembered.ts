/** Does the work once for each text. */
export function remembered<Result>(work: (text: string) => Result) {
  const results = new Map<string, Result>()
  return (text: string) => {
    if (!results.has(text)) results.set(text, work(text))
    return results.get(text) as Result
  }
}
