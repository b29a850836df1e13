import { useCleanupEffect } from 'common/core/hooks/effects'
import { useRef } from 'react'

/** Cards that fly by faster are not selected. */
const REST = 100
/** On the way to a card the list may stall while it draws; only a finger holds it up this long. */
const REST_ON_THE_WAY = 1000

/** Selects the card on which a carousel comes to rest. */
export function useCardSelection(select: (index: number) => void) {
  const inFront = useRef(0)
  const destination = useRef<number>(undefined)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  useCleanupEffect(() => clearTimeout(resting.current))

  return {
    /** The carousel is about to be scrolled to this card. */
    headFor(index: number) {
      destination.current = index === inFront.current ? undefined : index
    },
    onCardInFront(index: number) {
      inFront.current = index
      if (index === destination.current) destination.current = undefined
      clearTimeout(resting.current)
      resting.current = setTimeout(
        () => {
          destination.current = undefined
          select(index)
        },
        destination.current === undefined ? REST : REST_ON_THE_WAY,
      )
    },
  }
}
