/** Thousands of records hold the same few objects, so each is made once and shared. */
export function sharedByKey<Entry>(make: (key: string) => Entry) {
  const entries = new Map<string, Entry>()
  return (key: string) => {
    const known = entries.get(key)
    if (known) return known
    const made = make(key)
    entries.set(key, made)
    return made
  }
}
