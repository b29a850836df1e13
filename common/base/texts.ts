export const capitalizeFirstLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)

export const twoDigits = (count: number) => String(count).padStart(2, '0')

/** Editors mark where a long title may break, with a backslash and an n. */
export const readableTitle = (title: string) => title.replace('\\n', ' ')

/** First and last name, or the one that is known. */
export const fullName = ({ firstName, lastName }: { firstName?: string | null; lastName?: string | null }) =>
  [firstName, lastName].filter(Boolean).join(' ')
