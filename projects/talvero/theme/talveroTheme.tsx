/*
 * Builds the edition's theme by laying its own choices over defaultTheme. A spread copies one
 * level only, so a nested branch that should keep its defaults is spread again at its own level,
 * as cart and itemCard are. A branch written without a spread, such as itemCounterButton, replaces
 * the default whole. Components name their colours by palette key, so a new hex value in the
 * palette reaches them without a change here.
 */
import { defaultTheme } from 'common/theme/defaultTheme'
import { shadow } from 'common/theme/scales'
import type { Theme, ThemeColor } from 'common/theme/Theme'
import { palette } from './palette'
import {
  TalveroGlobalErrorModalIcon,
  TalveroGlobalSuccessModalIcon,
  TalveroLiftMarker,
} from './talveroPictures'

const { components } = defaultTheme
/**
 * Only the disabled state departs from these. Its text is spread too, so that textColor alone
 * turns black.
 */
const buttonColors = components.standardButton.colors.primary
/**
 * The three sizes keep their measures and take a rounder corner. The theme does not spread
 * standardButton itself, so a size or colour set added to the defaults must be named there as
 * well.
 */
const buttonSizes = components.standardButton.sizes
const shop = components.universalShop

/**
 * Uses one colour for ground and border and another for the title's icon and text. The error and
 * success blocks start from the primary defaults too, not from their own. The primary block sets
 * borderColor after spreading this result, so it ends with a gray0 ground, gray5 words and a gray1
 * border.
 */
const tinted = (ground: ThemeColor, words: ThemeColor) => ({
  ...components.infoBlock.primary,
  backgroundColor: ground,
  borderColor: ground,
  title: { iconColor: words, textColor: words },
})

/**
 * TalveroLiftMarker is 5 units wide, and SVG scales a marker by the stroke width unless told
 * otherwise. The size below is therefore 5 × 3.5 = 17.5 and follows when this number changes.
 */
const LIFT_STROKE_WIDTH = 3.5
/** Markers are measured in widths of their line. */
const LIFT_MARKER_SIZE = 5 * LIFT_STROKE_WIDTH

/**
 * In an object literal the later key wins, so each spread has to stand before the keys that depart
 * from it.
 */
export const talveroTheme: Theme = {
  ...defaultTheme,
  colors: palette,
  // Wide and faint: they draw the edge of a card without lifting it off the page.
  rnShadows: {
    ...defaultTheme.rnShadows,
    tiny: shadow(1, 0.14, 3, 0.5),
    xSmall: shadow(2, 0.14, 4, 1),
    small: shadow(2, 0.12, 5, 1),
    std: shadow(3, 0.16, 5, 1),
    semi: shadow(4, 0.18, 8, 2),
  },
  components: {
    ...components,
    // Whatever acts is a pill; what leads somewhere, like a shortcut or a card, is a rounded box.
    blockButton: { borderRadius: 'xLrg', outlinedFontWeight: 'semi' },
    linkButton: { color: 'actionTextColor' },
    linkHeadline: { ...components.linkHeadline, buttonBorderRadius: 'xLrg' },
    standardButton: {
      sizes: {
        small: { ...buttonSizes.small, borderRadius: 'xLrg' },
        medium: { ...buttonSizes.medium, borderRadius: 'xLrg' },
        large: { ...buttonSizes.large, borderRadius: 'xLrg' },
      },
      colors: {
        primary: {
          ...buttonColors,
          // Drawn at less than half its opacity, a paler label would vanish.
          disabled: { backgroundColor: 'gray2', text: { ...buttonColors.disabled.text, textColor: 'black' } },
        },
      },
    },
    contentScreenTitle: { fontWeight: 'lrg' },
    onboarding: { lightColor: 'gray1', selectedIcon: 'bookmark-solid', notSelectedIcon: 'bookmark' },
    quickAccessButton: { ...components.quickAccessButton, backgroundColor: 'gray6', color: 'white' },
    exploreSearchToggleMapButton: { ...components.exploreSearchToggleMapButton, iconOnLeft: true },
    searchResults: { ...components.searchResults, imageResults: { borderRadius: 'semi' } },
    favoriteButton: {
      ...components.favoriteButton,
      selectedIcon: 'bookmark-solid',
      notSelectedIconColor: 'gray4',
    },
    quickAccessSearchButton: { ...components.quickAccessSearchButton, shadow: 'tiny' },
    quickAccessHeaderFloatingButton: {
      ...components.quickAccessHeaderFloatingButton,
      borderWidth: 'std',
      borderColor: 'gray1',
      shadow: 'tiny',
    },
    infoBlock: {
      ...components.infoBlock,
      primary: { ...tinted('gray0', 'gray5'), borderColor: 'gray1' },
      error: tinted('red3', 'red1'),
      success: tinted('green3', 'green1'),
    },
    universalShop: {
      ...shop,
      actionButton: { ...shop.actionButton, textColor: 'white', activeTextColor: 'white' },
      itemCounterButton: {
        backgroundColor: 'gray6',
        disabledBackgroundColor: 'gray1',
        activeTextColor: 'white',
        borderRadius: 'xLrg',
      },
      keycard: { enabled: true },
      collapseButton: { ...shop.collapseButton, textColor: 'white' },
      cart: {
        ...shop.cart,
        itemCard: { ...shop.cart.itemCard, descriptionColor: 'gray4', attributesColor: 'gray4' },
      },
    },
    kavuBasicSuccessFailureModal: {
      SuccessIcon: <TalveroGlobalSuccessModalIcon />,
      FailureIcon: <TalveroGlobalErrorModalIcon />,
    },
    liveResortSummary: {
      ...components.liveResortSummary,
      containerProps: {
        ...components.liveResortSummary.containerProps,
        borderWidth: 'semi',
        borderColor: 'gray2',
      },
    },
    liveWebcamScreen: { layout: 'horizontal', canFilterCategories: true },
    slopeMap: {
      ...components.slopeMap,
      slopeMapCard: { ...components.slopeMap.slopeMapCard, subtitleColor: 'gray5' },
      liftStrokeWidth: LIFT_STROKE_WIDTH,
      liftMarker: { marker: TalveroLiftMarker, width: LIFT_MARKER_SIZE, height: LIFT_MARKER_SIZE },
    },
  },
}
