import { ResultPicture } from 'common/components/modals/ResultPicture'
import { Circle, Marker } from 'react-native-svg'

export const TalveroGlobalSuccessModalIcon = () => <ResultPicture source={require('../assets/result.png')} />

/** The edition has one picture for every end. */
export const TalveroGlobalErrorModalIcon = TalveroGlobalSuccessModalIcon

/** A station at the end of a lift's line. */
export const TalveroLiftMarker = ({ fill, id }: { fill: string; id: string }) => (
  <Marker id={id} viewBox="0 0 10 10" refX={5} refY={5} markerWidth={5} markerHeight={5}>
    <Circle cx={5} cy={5} r={5} fill={fill} />
  </Marker>
)
