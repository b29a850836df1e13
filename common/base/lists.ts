export const without = <T>(list: readonly T[], member: T) => list.filter(other => other !== member)

/** Without the member if the list has it, otherwise with it at the end. */
export const toggled = <T>(list: readonly T[], member: T) =>
  list.includes(member) ? without(list, member) : [...list, member]
