import { defaultTheme } from 'common/theme/defaultTheme'
import type { Theme } from 'common/theme/Theme'
import { palette } from './palette'
import {
  TalveroGlobalErrorModalIcon,
  TalveroGlobalSuccessModalIcon,
  TalveroLiftMarker,
} from './talveroPictures'

const { components } = defaultTheme
const buttonColors = components.standardButton.colors.primary

/** Markers are measured in widths of their line. */
const LIFT_MARKER_SIZE = 5 * components.slopeMap.liftStrokeWidth

export const talveroTheme: Theme = {
  ...defaultTheme,
  colors: palette,
  components: {
    ...components,
    standardButton: {
      ...components.standardButton,
      colors: {
        primary: {
          ...buttonColors,
          // Drawn at less than half its opacity, a paler label would vanish.
          disabled: { backgroundColor: 'gray2', text: { ...buttonColors.disabled.text, textColor: 'black' } },
        },
      },
    },
    quickAccessButton: { ...components.quickAccessButton, backgroundColor: 'gray6', color: 'white' },
    exploreSearchToggleMapButton: { ...components.exploreSearchToggleMapButton, iconOnLeft: true },
    searchResults: { ...components.searchResults, imageResults: { borderRadius: 'semi' } },
    favoriteButton: { ...components.favoriteButton, selectedIcon: 'bookmark-solid' },
    kavuBasicSuccessFailureModal: {
      SuccessIcon: <TalveroGlobalSuccessModalIcon />,
      FailureIcon: <TalveroGlobalErrorModalIcon />,
    },
    slopeMap: {
      ...components.slopeMap,
      liftMarker: { marker: TalveroLiftMarker, width: LIFT_MARKER_SIZE, height: LIFT_MARKER_SIZE },
    },
  },
}
