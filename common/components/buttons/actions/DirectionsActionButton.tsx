/*
 * Asks for map directions to the given point on a press, latitude first, from a button in the
 * default colours.
 */
import { openMapDirectionsLink } from 'common/core/navigation/outsideLinks'
import { t } from 'i18next'
import { ActionButton } from './ActionButton'

export const DirectionsActionButton = ({ lat, lon }: { lat: number; lon: number }) => (
  <ActionButton
    icon="directions"
    text={t('Explore - Detail screen - Action button - Directions button text', 'Directions')}
    onPress={() => openMapDirectionsLink(lat, lon)}
  />
)
