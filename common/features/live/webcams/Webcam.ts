import type { ContentLiveWebcamFragment } from 'common/backend/operations.generated'
import { formatAltitude } from 'common/base/numberFormat'
import { pictureAge } from 'common/platform/pictures/pictureAge'
import { createElement } from 'react'
import { WebcamAge } from './WebcamAge'

export type Webcam = ContentLiveWebcamFragment

/** The address changes with the reference time, so the picture is fetched anew every five minutes and no sooner. */
export const webcamImageAt = (url: string, referenceDateTime: string) =>
  url + (url.includes('?') ? '&' : '?') + referenceDateTime

// Wherever such an address is shown.
pictureAge.draw = time => createElement(WebcamAge, { time })

export const webcamAltitude = (metres: number | null) => (metres === null ? '' : formatAltitude(metres))

/** Editors mark where a title breaks with a backslash and an n. */
export const breakTitle = (title: string, separator = '\n') => title.replaceAll('\\n', separator)
