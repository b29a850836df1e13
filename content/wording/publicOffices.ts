/*
 * Builds the bilingual title and description for a village's municipal office and its lost
 * property office. Each function takes a spot and a choosing function, lets the latter pick one
 * template from a fixed list under the village name, and has the braces filled in for English and
 * German. The title is a fixed template, so only the description varies between calls for one
 * village. No state is kept here; the choice rests entirely with the function passed in.
 */
import type { Spot } from '../destination/spots'
import type { ChooseText } from '../leastUsed'
import type { Texts } from '../records/texts'
import { fill } from './sentences'

/**
 * English comes first in each pair, then German. Every entry uses {where} in mid-sentence, so the
 * phrase put there must read well after both "counter" and "The office is".
 */
const municipalOffice: Texts[] = [
  [
    'Fishing permits, parking cards and the key to the barbecue hut: you get them at the counter {where}.',
    'Fischereipatente, Parkkarten und den Schlüssel zur Grillhütte gibt es am Schalter {where}.',
  ],
  [
    'The office {where} serves residents and guests. Outside opening hours, please ring the bell.',
    'Die Verwaltung {where} ist für Einheimische und Gäste da. Ausserhalb der Öffnungszeiten bitte klingeln.',
  ],
  [
    'The municipality of {village} has its counter {where}. Closed paths and roads are listed at the door.',
    'Die Gemeinde {village} hat ihren Schalter {where}. Gesperrte Wege und Strassen sind an der Tür angeschlagen.',
  ],
  [
    'Residents’ registration, building permits and bookings for the village hall. The office is {where}.',
    'Einwohnerkontrolle, Baugesuche und Reservationen für die Mehrzweckhalle. Die Verwaltung liegt {where}.',
  ],
  [
    'You will find the office {where}. Events with more than fifty people need a permit, which is free of charge.',
    'Die Verwaltung liegt {where}. Anlässe mit mehr als fünfzig Personen brauchen eine Bewilligung, sie ist gratis.',
  ],
  [
    'The counter {where} also sells day tickets for the fishing lakes and the dog tax badge.',
    'Am Schalter {where} gibt es auch Tageskarten für die Fischgewässer und die Hundemarke.',
  ],
]

const lostProperty: Texts[] = [
  [
    'Whatever is found in {village} is kept here for three months. The office is {where}.',
    'Was in {village} gefunden wird, bleibt hier drei Monate. Das Büro liegt {where}.',
  ],
  [
    'Lost something on the bus, on the slope or on a path? It is best to call first and describe it. The counter is {where}.',
    'Etwas im Bus, auf der Piste oder unterwegs verloren? Am besten zuerst anrufen und es beschreiben. Der Schalter liegt {where}.',
  ],
  [
    'Keys, telephones and single gloves are collected here. Please bring an identity card. The counter is {where}.',
    'Hier sammeln sich Schlüssel, Telefone und einzelne Handschuhe. Bitte einen Ausweis mitbringen. Der Schalter liegt {where}.',
  ],
]

export function municipalOfficeWording({ village, where }: Spot, choose: ChooseText) {
  // These keys must cover every brace name in the title and in the whole list, since fill throws
  // on a name it cannot find. A key that the chosen text doesn't use is simply ignored.
  const words = { where, village: village.name }
  return {
    title: fill(['{village} municipal office', 'Gemeindeverwaltung {village}'], words),
    description: fill(choose(municipalOffice, village.name), words),
  }
}

export function lostPropertyWording({ village, where }: Spot, choose: ChooseText) {
  const words = { where, village: village.name }
  // With a village named Arven this gives "Arven lost property office" and "Fundbüro Arven".
  return {
    title: fill(['{village} lost property office', 'Fundbüro {village}'], words),
    description: fill(choose(lostProperty, village.name), words),
  }
}
