import { WebImage } from 'common/components/images/WebImage'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'

/** The backend may know kinds of pictures that have no address. */
export type ShopImage = { __typename: string; url?: string } | null | undefined

export const addressOf = (image: ShopImage) =>
  (image?.__typename === 'ShopUniversalImageUrl0' && image.url) || undefined

const RoundedImage = styled(WebImage)(applyTheme({ borderRadius: 'semi' }))

export function UniversalShopImage({
  image,
  width,
  height,
}: {
  image: ShopImage
  width: number
  height: number
}) {
  const uri = addressOf(image)
  return uri ? (
    <RoundedImage source={{ uri }} width={width} height={height} backgroundColor="transparent" />
  ) : null
}
