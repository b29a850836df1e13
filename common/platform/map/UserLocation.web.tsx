/*
 * Shows the guest's position on a browser map as a marker and tells `onUpdate` of each change of
 * place. `follow` asks for a position, waits for the marker and then sets the timer for its own
 * next turn, until the cleanup stops it.
 */
import { useEffect, useRef } from 'react'
import { geolocation } from '../geolocation'
import { loadMapLibrary, useBrowserMap } from './browserMap'
import type { UserLocationProps } from './mapTypes'

const INTERVAL = 1000

/** Asks again and again, so that a position played from the console is followed like a real one. */
export function UserLocation({ onUpdate }: UserLocationProps) {
  const map = useBrowserMap()
  const update = useRef(onUpdate)
  update.current = onUpdate

  useEffect(() => {
    const puck = document.createElement('div')
    puck.style.cssText = `width: 12px; height: 12px; border: 3px solid white; border-radius: 50%;
      background: #1A8CFF; box-shadow: 0 0 0 7px #1A8CFF33`
    const marker = loadMapLibrary().then(({ Marker }) => new Marker({ element: puck }))
    let timer: ReturnType<typeof setTimeout> | undefined
    let isShown = true
    let lastPlace = ''

    async function follow() {
      const options = { timeout: 10_000, maximumAge: INTERVAL, enableHighAccuracy: true }
      const fix = await geolocation.getCurrentPosition(options).catch(() => undefined)
      const shown = await marker
      // The cleanup may have run during either wait. Going on would start a timer that nobody
      // clears.
      if (!isShown) return
      // Set before the returns below, so that a failed question or an unchanged place does not end
      // the loop.
      timer = setTimeout(follow, INTERVAL)
      if (!fix) return
      const { longitude, latitude } = fix.coords
      if (lastPlace === `${longitude},${latitude}`) return
      lastPlace = `${longitude},${latitude}`
      shown.setLngLat([longitude, latitude]).addTo(map)
      update.current?.(fix)
    }
    follow()
    return () => {
      isShown = false
      clearTimeout(timer)
      // The library may still be loading, so the removal waits for the same promise.
      marker.then(shown => shown.remove())
    }
  }, [map])

  return null
}
