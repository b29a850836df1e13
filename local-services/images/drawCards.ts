import { drawLandscape } from './drawLandscape'
import { lightOf } from './light'
import type { Random } from './randomFor'

/** The ground of a guest card, calm enough for white text, in a view 100 high. */
export function drawGuestCard(random: Random, width: number, color: string) {
  return `${drawLandscape(random, lightOf('summer', 'evening'), 'lake', width)}
<path fill="${color}" opacity=".8" d="M0 0h${width}v100H0z"/>`
}

/** Where on the registration slip the code stands. */
export function drawRegistrationSlip(width: number) {
  const left = width / 2 - 32
  return `<path fill="#E9EEF0" d="M0 0h${width}v100H0z"/>
<g transform="translate(${left} 8)">
<rect width="64" height="84" rx="3" fill="#FFFFFF"/>
<path stroke="#0F4C5C" stroke-width="4" stroke-linecap="round" d="M9 11h26"/>
<path stroke="#CFD9DD" stroke-width="2.4" stroke-linecap="round" d="M9 22h46M9 29h40M9 36h44M9 52h18M9 59h14M9 66h17"/>
<rect x="33" y="47" width="24" height="24" rx="2" fill="none" stroke="#E2571E" stroke-width="2"/>
<path fill="#101A20" d="M37 51h6v6h-6zM47 51h6v6h-6zM37 61h6v6h-6zM46 60h3v3h-3zM50 64h3v3h-3zM46 65h2v2h-2zM51 59h2v2h-2z"/>
</g>`
}
