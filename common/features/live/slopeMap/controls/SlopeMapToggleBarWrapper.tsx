/*
 * Connects the toggle bar to the stored state of one map. As an observer it derives each button's
 * selection from that state, and a press writes back to it after a short delay, during which the
 * button is marked as toggling.
 */
import { delay } from 'common/base/delay'
import { useToggleSet } from 'common/core/hooks/state'
import { observer } from 'mobx-react-lite'
import { getSlopeMapState } from '../slopeMapState'
import { SlopeMapToggleBar } from './SlopeMapToggleBar'
import { buttonIsSelected, buttonLabel, onButtonPressed, type ToggleBarButton } from './toggleButtons'

/** Lets the button show its spinner before a whole layer is drawn. */
const TOGGLE_DELAY = 150

interface SlopeMapToggleBarWrapperProps {
  buttons: ToggleBarButton[]
  slopeMapId: string
  /** The height that the bar may take. */
  room?: number
  onFollowLink?: () => void
}

export const SlopeMapToggleBarWrapper = observer(function SlopeMapToggleBarWrapper({
  buttons,
  slopeMapId,
  room,
  onFollowLink,
}: SlopeMapToggleBarWrapperProps) {
  const [togglingIds, toggleMark] = useToggleSet<string>()
  const state = getSlopeMapState(slopeMapId)

  const items = buttons.map(({ id, icon, iconSize, action }) => {
    const selected = buttonIsSelected(action, state)
    const isLink = action.__typename === 'ContentLiveSlopeMapToggleBarButtonDeepLinkAction'
    const toggling = togglingIds.has(id)
    async function onPress() {
      // The mark stays until the change is made, so a second press on the same button is dropped
      // while other buttons still react.
      if (toggling) return
      toggleMark(id)
      await delay(TOGGLE_DELAY)
      // The map makes way first, for instance by closing its full-screen modal, and only then does
      // the app navigate.
      if (isLink) onFollowLink?.()
      // `selected` is from the moment of the press, not from after the delay.
      onButtonPressed(action, selected, slopeMapId)
      toggleMark(id)
    }
    return {
      id,
      icon,
      iconSize,
      label: buttonLabel(action),
      isLink,
      selected,
      toggling,
      onPress,
    }
  })

  return <SlopeMapToggleBar items={items} room={room} />
})
