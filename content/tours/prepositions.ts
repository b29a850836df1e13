/*
 * Gives the phrases for going to, from and over a named place as pairs of English and German, with
 * the three exported functions each taking one column of the same table.
 */
import type { Texts } from '../records/texts'

/** German names of places want their own prepositions, by what the place is. */
const german: Record<string, [to: string, from: string, over: string]> = {
  Alp: ['zur ~', 'von der ~', 'über die ~'],
  Blais: ['zur ~', 'von der ~', 'über die ~'],
  Cascada: ['zur ~', 'von der ~', 'an der ~ vorbei'],
  Chamanna: ['zur ~', 'von der ~', 'über die ~'],
  Corn: ['auf den ~', 'vom ~', 'über den ~'],
  Fuorcla: ['auf die ~', 'von der ~', 'über die ~'],
  God: ['zum ~', 'vom ~', 'durch den ~'],
  Lej: ['zum ~', 'vom ~', 'am ~ vorbei'],
  Motta: ['auf die ~', 'von der ~', 'über die ~'],
  Muot: ['auf den ~', 'vom ~', 'über den ~'],
  Ospizi: ['zum ~', 'vom ~', 'über das ~'],
  Piz: ['auf den ~', 'vom ~', 'über den ~'],
  Plaun: ['zum ~', 'vom ~', 'über den ~'],
}

export function to(name: string): Texts {
  return [`to ${name}`, inGerman(name, 0)]
}

export function from(name: string): Texts {
  return [`from ${name}`, inGerman(name, 1)]
}

export function over(name: string): Texts {
  return [`by way of ${name}`, inGerman(name, 2)]
}

function inGerman(name: string, preposition: 0 | 1 | 2) {
  // The first word decides: "Piz Alba" with 0 gives "auf den Piz Alba", while an unlisted first
  // word as in "Selvarun" gives "nach Selvarun".
  const prepositions = german[name.split(' ')[0] ?? ''] ?? ['nach ~', 'von ~', 'über ~']
  // Each pattern holds one tilde, as only the first is replaced.
  return prepositions[preposition].replace('~', name)
}
