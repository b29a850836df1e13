import { NavigationContext } from '@react-navigation/native'
import { isIOS } from 'common/theme/screenMetrics'
import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react'

// On iOS the app, and each modal in it, presents one modal at a time. A second one never appears, and a modal that
// is dismissed below another stays behind as a sheet that takes every touch. So modals take turns there.

/** A window whose modal is taken away while it stands tells nobody when it has gone. */
const LONGEST_DISMISSAL = 500

interface Presenter {
  /** Calls back when it is the modal's turn; what it returns gives up the turn, and hears when the window has gone. */
  queueUp(onTurn: () => void): () => () => void
  isLeaving: boolean
}

export const PresenterContext = createContext<Presenter | null>(null)

function createQueue(onBusyChange?: (isBusy: boolean) => void): Presenter['queueUp'] {
  const queue: (() => void)[] = []
  const next = () => {
    queue.shift()
    queue[0]?.()
    onBusyChange?.(queue.length > 0)
  }
  return onTurn => {
    if (queue.push(onTurn) === 1) onTurn()
    onBusyChange?.(true)
    const leave = () => {
      if (queue[0] === onTurn) next()
    }
    return () => {
      if (queue[0] === onTurn) setTimeout(leave, LONGEST_DISMISSAL)
      else queue.splice(queue.indexOf(onTurn), 1)
      return leave
    }
  }
}

/** Stands above all modals of the app. */
export function ModalTurns({ children }: { children: ReactNode }) {
  const [presenter] = useState(() => (isIOS ? { queueUp: createQueue(), isLeaving: false } : null))
  return <PresenterContext value={presenter}>{children}</PresenterContext>
}

/** A covered screen has no window to present from, and its modals would keep all others waiting. */
function useIsScreenCovered(isAsked: boolean) {
  const navigation = useContext(NavigationContext)
  const subscribe = useCallback(
    (onChange: () => void) => (isAsked && navigation?.addListener('focus', onChange)) || (() => {}),
    [isAsked, navigation],
  )
  return useSyncExternalStore(subscribe, () => isAsked && navigation?.isFocused() === false)
}

/** Whether the modal's window may stand now, and the presenter for the modals inside it. */
export function useModalTurn(isWanted: boolean) {
  const outer = useContext(PresenterContext)
  const [hasTurn, setTurn] = useState(false)
  const [hasModalInside, setModalInside] = useState(false)
  const [queueUpInside] = useState(() => createQueue(setModalInside))

  const isLeaving = !isWanted || !!outer?.isLeaving
  const isOutOfSight = useIsScreenCovered(!!outer && isWanted && !hasTurn)
  const stands = (!isLeaving && !isOutOfSight) || hasModalInside
  const queueUp = outer?.queueUp
  const onDismiss = useRef(() => {})
  useEffect(() => {
    if (!stands || !queueUp) return
    const giveUp = queueUp(() => setTurn(true))
    return () => {
      setTurn(false)
      onDismiss.current = giveUp()
    }
  }, [stands, queueUp])

  const presenter = useMemo(
    () => (queueUp ? { queueUp: queueUpInside, isLeaving } : null),
    [queueUp, queueUpInside, isLeaving],
  )
  return { isPresented: stands && (hasTurn || !queueUp), presenter, onDismiss: () => onDismiss.current() }
}
