/*
 * Builds the payment and price rows of a restaurant's details. Each row depends on its own list
 * and is left out when that list is empty, which also keeps PriceRangeTag from having nothing to
 * compare. The tag turns price names into levels and draws them as coins.
 */
import { Row } from 'common/components/layout'
import { IconArrowLinkListItem } from 'common/components/texts/IconArrowLinkListItem'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { ExploreContentRestaurant } from '../../records/ExploreContent'
import { poiPaymentMethodsToString } from '../../records/placeTexts'

export const ExploreDetailRestaurantInfoItems = ({
  restaurant: { paymentOptions, priceSegment },
}: {
  restaurant: ExploreContentRestaurant
}) => (
  <>
    {paymentOptions.length > 0 && (
      <IconArrowLinkListItem
        icon="crdit-card-alt"
        text={t('POI detail - payment types', 'Payment types')}
        subText={poiPaymentMethodsToString(paymentOptions)}
      />
    )}
    {priceSegment.length > 0 && (
      <IconArrowLinkListItem
        icon="banknote-franc"
        text={t('POI detail - price range', 'Price range')}
        subComponent={<PriceRangeTag priceRanges={priceSegment} />}
      />
    )}
  </>
)

const UP_TO = ' - '
/**
 * The order carries the meaning: index plus one is the level, so medium gives 2. A name that is
 * not listed has index -1 and is raised from 0 to 1.
 */
const priceLevels = ['low', 'medium', 'high']

/** From 1 to 3. */
const priceRangeToNumber = (range: string) => Math.max(1, priceLevels.indexOf(range) + 1)

/**
 * Order and duplicates in the list do not matter: high and low give 1 and 3, spoken as 1–3 out of
 * 3. An empty list would give infinite bounds, so the caller checks the length first.
 */
function PriceRangeTag({ priceRanges }: { priceRanges: string[] }) {
  const levels = priceRanges.map(priceRangeToNumber)
  const [lowest, highest] = [Math.min(...levels), Math.max(...levels)]
  const label = t('POI detail - price range level', '{{level}} out of 3', {
    level: lowest === highest ? lowest : `${lowest}–${highest}`,
  })
  return (
    <Row accessible role="img" aria-label={label} alignItems="center" marginTop="micro" style={{ gap: 2 }}>
      <Coins level={lowest} />
      {highest > lowest && (
        <>
          <Body.std>{UP_TO}</Body.std>
          <Coins level={highest} />
        </>
      )}
    </Row>
  )
}

/**
 * Three coins are drawn whatever the level; level 2 gives two black ones and a gray one.
 */
const Coins = ({ level }: { level: number }) =>
  [1, 2, 3].map(coin => (
    <KavuIcon key={coin} name="coin-franc" iconSize="small" color={coin <= level ? 'black' : 'gray3'} />
  ))
