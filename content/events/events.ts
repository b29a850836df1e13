import { editorsEvents } from './editorsEvents'
import { eventsFrom } from './eventsFrom'
import { feedEvents } from './feedEvents'

/** What the destination's editors have written, then what the regional feed has sent. */
export function events() {
  return eventsFrom([...editorsEvents, ...feedEvents()])
}
