/*
 * Draws weather as SVG, either by picture number or by weather code. WeatherIcon turns the code
 * and the hour into a number and leaves the drawing to WeatherImage.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Svg from 'react-native-svg'
import { weatherName, weatherPictureNumber } from './weatherCodes'
import { weatherPicture } from './weatherPictures'

interface PictureProps {
  width: number
  height: number
  style?: StyleProp<ViewStyle>
}

export function WeatherImage({
  picture,
  top,
  style,
  ...size
}: PictureProps & { picture: number; top?: number }) {
  // The view box matches the square on which the pictures are drawn, so width and height scale
  // them. A style from the caller comes after top and may override it.
  return (
    <Svg viewBox="0 0 48 48" style={[{ top }, style]} {...size}>
      {weatherPicture(picture)}
    </Svg>
  )
}

/** The sky of a weather code; with an hour of the night, under the moon. */
export const WeatherIcon = ({ code, hour, ...props }: PictureProps & { code: number; hour?: number }) => (
  <View accessible role="img" aria-label={weatherName(code)}>
    <WeatherImage picture={weatherPictureNumber(code, hour)} {...props} />
  </View>
)
