import { logError } from 'common/base/logger'
import type { Map as BrowserMap } from 'maplibre-gl'
import { createContext, useContext } from 'react'
import type { MapImages } from './mapTypes'

/** The library is large, so it is fetched when the first map opens. */
export const loadMapLibrary = async () => (await import('maplibre-gl')).default

/** Whether the file that failed to load is no longer there: a new build has other ones than the page that is open. */
export async function isGone({ request }: { request?: string }) {
  const answer = request && (await fetch(request, { method: 'HEAD' }).catch(logError))
  return !!answer && answer.status === 404
}

/** Holds a map whose style and images are there. */
export const BrowserMapContext = createContext<BrowserMap | undefined>(undefined)

export function useBrowserMap() {
  const map = useContext(BrowserMapContext)
  if (!map) throw new Error('A part of a map needs a MapView above it')
  return map
}

/** A map is taken down before its parts are, and then answers nothing. */
export const isRemoved = (map: BrowserMap) => !map.style

/** As the map takes them; one that cannot be had is left out. */
export async function loadImages(images: MapImages) {
  const loading = Object.entries(images).map(async ([key, source]) => {
    const { uri, width } = source as unknown as { uri: string; width: number }
    const image = new Image()
    image.src = uri
    await image.decode().catch(logError)
    return { key, image, pixelRatio: image.naturalWidth / width }
  })
  return (await Promise.all(loading)).filter(({ pixelRatio }) => pixelRatio > 0)
}
