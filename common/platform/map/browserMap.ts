import type { Map as BrowserMap } from 'maplibre-gl'
import { createContext, useContext } from 'react'
import type { MapImages } from './mapTypes'

/** The library is large, so it is fetched when the first map opens. */
export const loadMapLibrary = async () => (await import('maplibre-gl')).default

/** Holds a map whose style and images are there. */
export const BrowserMapContext = createContext<BrowserMap | undefined>(undefined)

export function useBrowserMap() {
  const map = useContext(BrowserMapContext)
  if (!map) throw new Error('A part of a map needs a MapView above it')
  return map
}

/** A map is taken down before its parts are, and then answers nothing. */
export const isRemoved = (map: BrowserMap) => !map.style

export const addImages = (map: BrowserMap, images: MapImages) =>
  Promise.all(
    Object.entries(images).map(async ([key, source]) => {
      const { uri, width } = source as unknown as { uri: string; width: number }
      const image = new Image()
      image.src = uri
      await image.decode()
      if (isRemoved(map) || map.hasImage(key)) return
      map.addImage(key, image, { pixelRatio: image.naturalWidth / width })
    }),
  )
