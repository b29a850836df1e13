/** A run of places, as the content pool or the editors keep it. */
export interface Register {
  /** What its ids begin with. */
  prefix: string
  /**
   * A line for each record that has something particular; empty cells at the end are left out.
   *
   * - the rest of its id
   * - its kind (`wording/kinds`)
   * - how many pictures it has, or their names: "1 2 2" shows its second twice, "lake" is shared with others
   * - marks (`marks.ts`), applied in turn; "128058:email,website" takes these fields from an earlier line
   * - tags, by their English text or their id
   * - categories, where they are not those of its kind; "none" for none
   * - hours (`hours.ts`)
   */
  rows: string
  /** The others are as complete as their kind allows, and keep weekly hours. */
  others: { ids: (string | number)[]; kinds: Record<string, number> }
}
