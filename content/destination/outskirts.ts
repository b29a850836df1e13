/*
 * Turns a list of field names into spots a short walk outside each village, in the same shape as
 * the corners inside it. For a village it works out a walk in eight directions, drops those that
 * end in a lake and deals the names out over the rest. The lengths come from a hash, so they need
 * no table of their own.
 */
import { hash } from '../records/hash'
import type { Texts } from '../records/texts'
import { list, table } from '../table'
import { moved } from './geo'
import { isInLake } from './lakes'
import type { Spot } from './spots'
import { type VillageId, village } from './villages'

/** Anticlockwise from the east. */
const directions: Texts[] = [
  ['east', 'östlich'],
  ['north-east', 'nordöstlich'],
  ['north', 'nördlich'],
  ['north-west', 'nordwestlich'],
  ['west', 'westlich'],
  ['south-west', 'südwestlich'],
  ['south', 'südlich'],
  ['south-east', 'südöstlich'],
]

const METRES_A_MINUTE = 55

/** The meadows and woods around each village, by their field names. */
export const outskirts: Spot[] = table(`
giavrina | Pro Giavrina, Crap Nair, Isla Verda, Palüd Lunga, Bos-cha, Runchet
arvetta | Pro Vegl, Chavrera, Spuonda, Crasta Verda, Ers Lungs, Truoch
crestavel | Pro Nausch, Crap Alv, Chantun Sura, Ova Freida, Curtin Grand, Mottin
talvero | God Alba, Pro Sulagl, Arvins, Funtanella, Chant dal Vent, Ruvinet
mundasch | Pradatsch, Pro Pitschen, Champ Rodund, Larschet, Muottin, Plaun Mulin
selvarun | Resgetta, Taissera, Punt Veglia, Clusetta, Godin, Sablunet
punt-marola | Isletta, Champ Lung, Surpunt, Grava Pitschna, Chasetta, Munt Bass
vezzalia | Pro Mulin, Spinatsch, Curtins Vegls, Saletschas, Valletta, Dschember
arduena | Arvet, Pro Grond, Segliet, Chasura, Fop, Rövens
tschanova | Tschanoin, Plaun Crusch, Suot Via, Bügl Vegl, Pradels, Costa Bella
fuornera | Timian, Furnatsch, Chünetta, Pra Sulvadi, Davous Chesas, Muot Sech
plan-suler | Tschiervera, God Sulèr, Acla Veglia, Paludetta, Ova Clera, Margun Pitschen
`).flatMap(([villageId, names]) => {
  const place = village(villageId as VillageId)
  const walks = directions
    .map((direction, index) => {
      // The hash picks 10, 15 or 20 minutes from the village and the direction, not from the field
      // name, so a renamed meadow stays where it is. At 55 metres a minute that makes 550, 825 or
      // 1100 metres.
      const minutes = 10 + 5 * (hash(`${villageId}/${index}`) % 3)
      const [angle, metres] = [(index * Math.PI) / 4, minutes * METRES_A_MINUTE]
      const position = moved(place.position, [Math.cos(angle) * metres, Math.sin(angle) * metres])
      return { direction, minutes, position }
    })
    .filter(({ position }) => !isInLake(position))
  return list(names).map((name, index): Spot => {
    // Spreads six names over the dry walks: with 8 left they take walks 0, 1, 2, 4, 5 and 6; with
    // 5 left the first two names share walk 0. A seventh name would point past the end and throw
    // below.
    const walk = walks[Math.floor((index * walks.length) / 6)]
    if (!walk) throw new Error(`There is no dry land for ${name}`)
    const { direction, minutes, position } = walk
    return {
      village: place,
      name: [name, name],
      street: `Via ${name} 1`,
      position,
      at: [`at ${name}`, name],
      where: [
        `a ${minutes}-minute walk ${direction[0]} of ${place.name}`,
        `${minutes} Gehminuten ${direction[1]} von ${place.name}`,
      ],
    }
  })
})
