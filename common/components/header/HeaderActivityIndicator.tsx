import { Spinner } from 'common/components/blocks/Spinner'
import { Block } from 'common/components/layout'

/** Fills the header's right column while its owner loads. */
export function HeaderActivityIndicator({ animating }: { animating: boolean }) {
  return (
    <Block flex={1} alignItems="flex-end" justifyContent="center" marginRight="small">
      <Spinner animating={animating} />
    </Block>
  )
}
