/*
 * Shows the search result cards for places, events, trails and webcams twice, once as list entries
 * and once as map carousel entries. Common props are gathered in one object, extended with the
 * carousel flag for each pass and spread into every card, so the two samples differ by that flag
 * and the caption. The cards vary in pictures, tags and opening status to cover full and sparse
 * data.
 */
import { EventResult } from 'common/features/explore/results/cards/EventResult'
import { POIResult } from 'common/features/explore/results/cards/POIResult'
import { SearchResultCTAButton } from 'common/features/explore/results/cards/SearchResultCTAButtonGroup'
import { TrailResult } from 'common/features/explore/results/cards/TrailResult'
import { WebcamResult } from 'common/features/explore/results/cards/WebcamResult'
import { servicesUrl } from 'common/platform/services/servicesUrl'
import { useState } from 'react'
import { Sample } from '../Sample'

export const title = 'Result cards'

/**
 * Returns an object with a url field, so the same helper fills the image lists and can be spread
 * into the webcam card as its url prop.
 */
const picture = (name: string) => ({ url: `${servicesUrl}/images/${name}` })
/**
 * A name may bring its own query, as the first one does, because the helper appends nothing after
 * it.
 */
const pictures = ['sorlun-hut?category=restaurant', 'lai-sura', 'piz-ulvo'].map(picture)
const trail = { length: 12400, duration: 250, ascent: 640, descent: 1010, loop: true } as const

export function Section() {
  // One flag for all cards in both samples: marking one as a favourite marks the other eleven too.
  const [favorite, setFavorite] = useState(false)
  const card = {
    onPress: () => {},
    // Declared async so that callers get a promise, although the state is set at once.
    onFavorite: async () => setFavorite(!favorite),
    favorite,
    distance: 0.85,
  }
  // The list variant comes first. The flag also serves as the key, and it has to be turned into a
  // string because a boolean isn't a valid React key type.
  return [false, true].map(renderForCarousel => {
    // Each card spreads this first, so a prop written after it on a card takes precedence over the
    // common value.
    const base = { ...card, renderForCarousel }
    return (
      <Sample key={String(renderForCarousel)} caption={renderForCarousel ? 'On the map' : 'In the list'} wide>
        <POIResult
          {...base}
          images={pictures}
          title="Sorlun Hut"
          category="Restaurant"
          tags={[{ text: 'Mountain hut' }, { text: 'Vegetarian' }]}
          openStatus={{ statusText: 'Closed', statusColor: 'red2', text: 'Opens tomorrow 08:00' }}
          renderButtons={() => <SearchResultCTAButton text="Book a table" onPress={() => {}} />}
        />
        <POIResult
          {...base}
          images={pictures.slice(0, 1)}
          title="Arvetta Kitchen"
          hasGuestCardOffer
          category="Restaurant"
          tags={[]}
          tableBookings={['12:00', '12:30', '13:00'].map(time => ({
            restaurantId: '',
            selectedDate: `2027-08-02T${time}`,
          }))}
        />
        <EventResult
          {...base}
          images={pictures}
          title="Brass band by the lake"
          date="2027-08-02"
          time="18:00 - 20:00"
        />
        <TrailResult
          {...base}
          images={pictures}
          title="Three Lakes Trail from Talvero to the Alp Sursila"
          category="Hiking trail"
          icon="hiking"
          trail={{ ...trail, difficulty: 'intermediate' }}
          openStatus={{ statusText: 'Open', statusColor: 'green2', text: '' }}
        />
        <WebcamResult {...base} {...picture('piz-ulvo')} title="Piz Ulvo" elevation={2346} />
        <POIResult {...base} images={[]} title="A place without pictures" tags={[{ text: 'Bakery' }]} />
      </Sample>
    )
  })
}
