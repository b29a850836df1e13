/** The keys that a build has without accounts of its own hold one character over and over. */
export const isRealKey = (key: string) => key !== '' && !/(.)\1{7}/.test(key)
