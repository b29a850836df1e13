import { keptRestaurants } from './keptRestaurants'
import { listedRestaurants } from './listedRestaurants'
import { venueGuide } from './venue'

/** The restaurants, cafés, bars and huts of the valley. */
export function restaurants() {
  const describe = venueGuide()
  return [...listedRestaurants(describe), ...keptRestaurants(describe)]
}
