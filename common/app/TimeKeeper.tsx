import { useEffectOnce } from 'common/core/hooks/effects'
import { AppStateService } from 'common/platform/AppStateService'

const FIRST_DELAY = 500
const MINUTE = 60_000

/** Hands on the time at every whole minute, and soon after each return to the app. */
export function TimeKeeper({ setDateTime }: { setDateTime: (time: string) => void }) {
  useEffectOnce(() => {
    let timer: ReturnType<typeof setTimeout>
    const update = () => {
      clearTimeout(timer)
      timer = setTimeout(() => {
        setDateTime(new Date().toISOString())
        timer = setTimeout(update, MINUTE - (Date.now() % MINUTE))
      }, FIRST_DELAY)
    }
    AppStateService.addOnResumeListener(update)
    update()
    return () => {
      AppStateService.removeOnResumeListener(update)
      clearTimeout(timer)
    }
  })
  return null
}
