/*
 * Makes a trip out of two presses on board tiles. The hook keeps the tile that was pressed first
 * and gives out a function that supplies a tile's label, selected state and press handler; the
 * second press clears the pick and hands the route to onTrip.
 */
import { screenReaderPress } from 'common/platform/screenReaderPress'
import { t } from 'i18next'
import { useCallback, useState } from 'react'
import { AccessibilityInfo, type ViewProps } from 'react-native'
import type { TripParams } from '../service/publicTransport'
import { getRouteParams } from './boardGrid'
import type { Tile } from './highlightBlocks'

/** Makes a button of a tile with this name. */
export type TileButton = (tile: Tile, name: string) => ViewProps

/** A screen reader cannot drag: its first press picks the start, its second the destination. */
export function useTilePicking(onTrip: (trip: TripParams) => void): TileButton {
  const [start, setStart] = useState<{ tile: Tile; name: string }>()

  // The pick is a dependency, so the first press yields a new function and with it new labels.
  return useCallback(
    (tile, name) => {
      function pick() {
        if (!start) {
          setStart({ tile, name })
          AccessibilityInfo.announceForAccessibility(
            t('Transport Timetable - Start picked announcement', 'Now choose your destination.'),
          )
          return
        }
        // Cleared before the route is looked up, so a pair without a route also ends the pick.
        setStart(undefined)
        const trip = getRouteParams(start.tile, tile)
        if (trip) onTrip(trip)
      }
      const label =
        start && start.tile !== tile
          ? t('Transport Timetable - Destination block label', 'From {{start}} to {{name}}', {
              start: start.name,
              name,
            })
          : t('Transport Timetable - Start block label', 'From {{name}}', { name })

      // Compared by identity: a tile object rebuilt between the two presses no longer counts as
      // the start.
      const selected = start?.tile === tile
      return {
        accessible: true,
        role: 'button',
        'aria-label': label,
        // Phones read the one and browsers the other.
        accessibilityState: { selected },
        'aria-pressed': selected,
        ...screenReaderPress(pick),
      }
    },
    [start, onTrip],
  )
}
