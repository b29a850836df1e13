/*
 * Draws an image 0.625 times as high as it is wide (320 gives 200), unless the passed style
 * overrides that.
 */
import type { ComponentProps } from 'react'
import { Image } from 'react-native'

interface GoldenRatioImageProps extends ComponentProps<typeof Image> {
  width: number
}

export function GoldenRatioImage({ width, style, ...props }: GoldenRatioImageProps) {
  return <Image {...props} style={[{ width, height: width * 0.625 }, style]} />
}
