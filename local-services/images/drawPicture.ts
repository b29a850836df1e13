import { drawSlopeMap } from '../graphql/live/drawSlopeMap'
import { drawGuestCard, drawRegistrationSlip } from './drawCards'
import { drawLandscape } from './drawLandscape'
import { drawLogo } from './drawLogo'
import { drawPortrait } from './drawPortrait'
import { drawSign } from './drawSign'
import { type Daytime, lightOf, type Season, seasonAndDaytime } from './light'
import { motifOf, type Place } from './motifs'
import { type Random, randomFor } from './randomFor'

interface Subject {
  /** The same picture always comes out for the same id. */
  id: string
  /** Its id in the content, or words such as "hike-trail". */
  category?: string
  /** A webcam shows the light of this moment, a landscape its season. */
  time?: Date
}

interface Canvas extends Subject {
  random: Random
  width: number
}

interface PictureRequest extends Subject {
  width: number
  height: number
  kind?: PictureKind
}

const seasons: Season[] = ['summer', 'summer', 'spring', 'autumn', 'winter']
const daytimes: Daytime[] = ['day', 'day', 'day', 'morning', 'evening']
const places: Place[] = ['meadow', 'forest', 'lake', 'trail', 'village']

const kinds = {
  landscape({ id, category, time, random, width }: Canvas) {
    const motif = motifOf(category ?? id)
    const taken = randomFor(`${id} taken`)
    const season = motif.season ?? (time ? seasonAndDaytime(time)[0] : taken.pick(seasons))
    const light = lightOf(season, taken.pick(daytimes))
    const landscape = drawLandscape(random, light, motif.place ?? random.pick(places), width)
    return landscape + (category && motif.sign ? drawSign(motif.sign, width) : '')
  },
  webcam: ({ time = new Date(), random, width }: Canvas) =>
    drawLandscape(random, lightOf(...seasonAndDaytime(time)), random.pick(places), width),
  portrait: ({ random, width }: Canvas) => drawPortrait(random, width),
  logo: ({ random, width }: Canvas) => drawLogo(random, width),
  'guest-card': ({ random, width }: Canvas) => drawGuestCard(random, width, '#0F4C5C'),
  'guest-card-disabled': ({ random, width }: Canvas) => drawGuestCard(random, width, '#51606A'),
  'slope-map': ({ id }: Canvas) => drawSlopeMap(id),
  'registration-slip': ({ width }: Canvas) => drawRegistrationSlip(width),
}

export type PictureKind = keyof typeof kinds

/** An SVG picture. */
export function drawPicture({ width, height, kind = 'landscape', ...subject }: PictureRequest) {
  // What is longer than a panorama or higher than a phone shows a part of the view.
  const viewWidth = Math.round(Math.min(320, Math.max(45, (100 * width) / height)))
  const drawing = kinds[kind]({ ...subject, random: randomFor(subject.id), width: viewWidth })
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${viewWidth} 100" preserveAspectRatio="xMidYMid slice">${drawing}</svg>`
}
