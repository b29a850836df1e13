import type { Texts } from '../records/texts'

/** German names of places want their own prepositions, by what the place is. */
const german: Record<string, [to: string, from: string, over: string]> = {
  Alp: ['zur', 'von der', 'über die'],
  Blais: ['zur', 'von der', 'über die'],
  Cascada: ['zur', 'von der', 'über die'],
  Chamanna: ['zur', 'von der', 'über die'],
  Corn: ['auf den', 'vom', 'über den'],
  Fuorcla: ['auf die', 'von der', 'über die'],
  God: ['zum', 'vom', 'über den'],
  Lej: ['zum', 'vom', 'über den'],
  Motta: ['auf die', 'von der', 'über die'],
  Muot: ['auf den', 'vom', 'über den'],
  Ospizi: ['zum', 'vom', 'über den'],
  Piz: ['auf den', 'vom', 'über den'],
  Plaun: ['zum', 'vom', 'über den'],
}

export function to(name: string): Texts {
  return [`to ${name}`, `${prepositions(name)[0]} ${name}`]
}

export function from(name: string): Texts {
  return [`from ${name}`, `${prepositions(name)[1]} ${name}`]
}

export function over(name: string): Texts {
  return [`by way of ${name}`, `${prepositions(name)[2]} ${name}`]
}

function prepositions(name: string) {
  return german[name.split(' ')[0] ?? ''] ?? ['nach', 'von', 'über']
}
