import { Block } from 'common/components/layout'
import { Image, type ImageSourcePropType } from 'react-native'

const SIZE = 120

/** Stands above the title that tells how something ended. */
export const ResultPicture = ({ source }: { source: ImageSourcePropType }) => (
  <Block alignSelf="center" marginBottom="semi">
    <Image source={source} style={{ width: SIZE, height: SIZE }} />
  </Block>
)
