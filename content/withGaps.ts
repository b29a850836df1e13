import { hash } from './records/hash'

/**
 * Leaves each field out of as many records as asked. The fields take turns along one scattered order, so that
 * a record that lacks one of them mostly has the others.
 */
export function withGaps<Facts extends object>(
  purpose: string,
  records: Facts[],
  gaps: { [Field in keyof Facts]?: number },
): Facts[] {
  const order = records
    .map((_, index) => index)
    .sort((a, b) => hash(`${purpose}${a}`) - hash(`${purpose}${b}`))
  const result = records.map(record => ({ ...record }))
  let turn = 0
  for (const [field, amount] of Object.entries(gaps) as [keyof Facts, number][]) {
    for (let taken = 0; taken < amount; taken++) {
      const record = result[order[turn++ % order.length] ?? 0]
      if (record) delete record[field]
    }
  }
  return result
}
