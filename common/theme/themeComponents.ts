/*
 * Sets out which looks of single components can vary and gives a full set of defaults for them.
 * The values are mostly names of theme steps, such as 'semi' for a radius, rather than sizes or
 * colours, so a component still has to look them up in the theme. Plain numbers stand where the
 * type says number. `ThemeComponents` is the contract and `defaultComponentsStyles` fulfils it, so
 * a new required field needs a default as well before the code compiles. Optional fields may be
 * missing from the defaults, and whoever reads them has to cope with undefined.
 */
import type { ComponentType, ReactElement } from 'react'
import type { ImageSourcePropType, TextStyle } from 'react-native'
import type { IconGlyphName } from './icons/glyphMap.generated'
import { liveColorFromStatus } from './liveColorFromStatus'
import type {
  ThemeBorderWidth,
  ThemeColor,
  ThemeFontWeight,
  ThemeRadius,
  ThemeShadow,
  ThemeSpace,
  ThemeTextStyle,
} from './Theme'

/**
 * The style property is optional in React Native, so its type includes undefined. Without it, a
 * field of this type has to name a value, and "leave the letters as they are" is written 'none'.
 */
type TextTransform = NonNullable<TextStyle['textTransform']>

/**
 * The ground and the text are kept together for each state, so that a state can't change one and
 * forget the other: the disabled default pairs 'gray1' with 'gray2' text.
 */
interface ButtonColors {
  backgroundColor: ThemeColor
  text: { textColor: ThemeColor; textStyle: ThemeTextStyle; textTransform: TextTransform }
}

/**
 * `minHeight` is a plain number and not a theme step. The defaults leave out `paddingVertical`, so
 * their least heights come from 38, 44 and 52 alone.
 */
interface ButtonSize {
  borderRadius: ThemeRadius
  paddingHorizontal: ThemeSpace
  paddingVertical?: ThemeSpace
  minHeight: number
}

/**
 * The title has colours of its own, apart from the body's `textColor`. A block without a visible
 * edge repeats its ground as `borderColor`, as the defaults do for all but 'warning'.
 */
interface InfoBlockLook {
  backgroundColor: ThemeColor
  borderColor: ThemeColor
  textColor: ThemeColor
  title: { iconColor: ThemeColor; textColor: ThemeColor }
  borderRadius: ThemeRadius
}

/**
 * These are the keys of `infoBlock`, which is a Record: a type added here needs a look in the
 * defaults, or they no longer compile.
 */
export type InfoBlockType = 'primary' | 'warning' | 'error' | 'success'

/**
 * Used for the shop's item cards and, with three text colours added, for those in the cart.
 */
interface ShopItemCard {
  padding: ThemeSpace
  backgroundColor: ThemeColor
  borderRadius: ThemeRadius
  shadow: ThemeShadow
}

/** How single components look; an edition replaces what it wants to look different. */
export interface ThemeComponents {
  /**
   * Colours go by state and sizes by size, independently of each other, so a small disabled button
   * takes `disabled` from the one and `small` from the other.
   */
  standardButton: {
    colors: { primary: { default: ButtonColors; disabled: ButtonColors } }
    sizes: { small: ButtonSize; medium: ButtonSize; large: ButtonSize }
  }
  /** The full-width and the outlined button, and the actions of a detail screen. */
  blockButton: { borderRadius: ThemeRadius; outlinedFontWeight?: ThemeFontWeight }
  /**
   * The four optional fields have no default, so the component must have its own answer when they
   * are undefined. `height` is a number and not a step of the theme.
   */
  quickAccessButton: {
    enableFloatingHeader: boolean
    showIcons: boolean
    borderRadius: ThemeRadius
    paddingHorizontal: ThemeSpace
    height: number
    color?: ThemeColor
    backgroundColor?: ThemeColor
    textAlign?: TextStyle['textAlign']
    textTransform?: TextTransform
  }
  categoryButton: { borderRadius: ThemeRadius }
  contentScreenTitle: { fontWeight: ThemeFontWeight }
  /** The ground of the open option and of the interests not picked; pale yellow without one. */
  onboarding: { lightColor?: ThemeColor; selectedIcon: IconGlyphName; notSelectedIcon: IconGlyphName }
  quickAccessSearchButton: { backgroundColor: ThemeColor; shadow: ThemeShadow; borderRadius: ThemeRadius }
  authScreensStyle: { emailLoginButtonColor: ThemeColor }
  horizontalButtonSelect: { borderRadius: ThemeRadius }
  tabBar: { textTransform: TextTransform }
  /**
   * Neither `iconOnLeft` nor `textTransform` has a default. A missing `iconOnLeft` is undefined
   * and counts as false in a condition.
   */
  exploreSearchToggleMapButton: {
    backgroundColor: ThemeColor
    iconColor: ThemeColor
    textColor: ThemeColor
    icon: IconGlyphName
    iconOnLeft?: boolean
    textTransform?: TextTransform
  }
  exploreFilterBar: {
    selectedColor: ThemeColor
    selectedTextColor: ThemeColor
    selectedBorderColor: ThemeColor
    inactiveColor: ThemeColor
  }
  /**
   * `fontSize` and `top` are plain numbers beside the theme steps of the other fields, so they
   * don't follow a change of the theme's scales. `widthOffset` has no default.
   */
  weatherWidget: {
    containerProps: { marginBottom: ThemeSpace }
    tempText: { fontSize: number }
    dividerText: { top: number }
    widthOffset?: ThemeSpace
  }
  /**
   * `marginBottom` is not among the `containerProps`; the space below has its own field,
   * `widgetMarginBottom`.
   */
  liveResortSummary: {
    containerProps: {
      borderRadius: ThemeRadius
      marginHorizontal: ThemeSpace
      paddingTop: ThemeSpace
      paddingBottom: ThemeSpace
      borderWidth: ThemeBorderWidth
      borderColor: ThemeColor
      shadow: ThemeShadow
      backgroundColor: ThemeColor
    }
    /**
     * Exactly one of three, instead of two booleans, so that a summary can't be both fixed open
     * and collapsed at the start. The default is 'always-expanded'.
     */
    type: 'always-expanded' | 'start-expanded' | 'start-collapsed'
    widgetMarginBottom: ThemeSpace
    ctaButtonTextTransform: TextTransform
  }
  linkHeadline: {
    buttonTextColor: ThemeColor
    buttonBorderRadius: ThemeRadius
    buttonTextTransform: TextTransform
  }
  liveSummary: {
    /**
     * An image source and not a glyph name, unlike the icons elsewhere in this type. The default
     * uses `require` with a literal path, because the bundler has to find the picture without
     * running the code.
     */
    snowDepthStat: { icon: ImageSourcePropType }
    canDeepLinkSummaryElements: boolean
  }
  /**
   * Labels, card, buttons and lifts of the map are grouped apart. Replacing one whole group means
   * giving all of its required fields again.
   */
  slopeMap: {
    slopeMapLabels: {
      backgroundColor: ThemeColor
      textColorBorder: ThemeColor
      textColorNoBorder: ThemeColor
      borderRadius: ThemeRadius
      /**
       * A share from 0 to 1, by default 0.8.
       */
      borderOpacity: number
      paddingVertical: ThemeSpace
      paddingHorizontal: ThemeSpace
    }
    slopeMapCard: {
      bottomTitleMargin: ThemeSpace
      backgroundColor: ThemeColor
      titleColor: ThemeColor
      subtitleColor: ThemeColor
    }
    slopeMapButtons: { selectedColor: ThemeColor; unselectedColor: ThemeColor; borderRadius: ThemeRadius }
    /**
     * A number here, while the buttons inside take a step of the theme for their radius; the two
     * can't be swapped.
     */
    slopeMapButtonsContainer: { borderRadius: number }
    liftIcons: { style: 'light' | 'dark' }
    /**
     * Either one colour for all lifts or a function that gives one for a lift's status. Whoever
     * reads it must test for a function first. The function has to return a colour for null and
     * for a missing status too. The default hands over `liveColorFromStatus` itself, without
     * calling it.
     */
    liftPathColor: ThemeColor | ((status?: string | null) => ThemeColor)
    liftStrokeWidth: number
    /**
     * A component to be rendered, with the size that belongs to it, so the three come together or
     * not at all. Its `fill` is typed as any string, so the compiler doesn't hold the caller to
     * the theme's colour names.
     */
    liftMarker?: { marker: ComponentType<{ fill: string; id: string }>; width: number; height: number }
  }
  liveWebcamScreen: { layout: 'vertical' | 'horizontal'; canFilterCategories: boolean }
  searchResults: {
    imageResults: { borderRadius: ThemeRadius }
    eventResults: { dayTextColor: ThemeColor; dateTextOffset: number }
  }
  filledTag: { borderRadius: ThemeRadius }
  statTag: { color: ThemeColor }
  /**
   * The defaults use the 'bookmark' glyph for both states, so only the colour tells them apart:
   * 'accentColorDark' when selected, 'gray3' when not. If the colours are made equal, the icons
   * have to differ.
   */
  favoriteButton: {
    selectedIcon: IconGlyphName
    notSelectedIcon: IconGlyphName
    selectedIconColor: ThemeColor
    notSelectedIconColor: ThemeColor
  }
  searchListItem: { backgroundColor: ThemeColor; shadow: ThemeShadow; iconColor: ThemeColor }
  profileLogoutButton: {
    textColor: ThemeColor
    backgroundColor: ThemeColor
    buttonStyle: 'square' | 'rounded'
  }
  /**
   * Empty by default, so the colour is undefined unless it is set.
   */
  linkButton: { color?: ThemeColor }
  eventCalendarPicker: { textColor: ThemeColor; selectionColor: ThemeColor }
  /**
   * Finished elements, not component types: they are put into the tree as they are and can't be
   * given other properties on the way. Both are missing from the defaults.
   */
  kavuBasicSuccessFailureModal: { SuccessIcon?: ReactElement; FailureIcon?: ReactElement }
  /**
   * Only the border colour is optional, and it has no default.
   */
  collapsibleContainer: {
    borderRadius: ThemeRadius
    containerBackgroundColor: ThemeColor
    caretBackgroundColor: ThemeColor
    shadow: ThemeShadow
    containerBorderColor?: ThemeColor
  }
  /**
   * Each of the four types must be present, so looking one up by an `InfoBlockType` never gives
   * undefined.
   */
  infoBlock: Record<InfoBlockType, InfoBlockLook>
  quickAccessHeaderFloatingButton: {
    backgroundColor: ThemeColor
    borderRadius: ThemeRadius
    borderWidth: ThemeBorderWidth
    borderColor: ThemeColor
    shadow: ThemeShadow
  }
  FullScreenLoadingOverlay: { borderRadius: ThemeRadius }
  /**
   * `keycard`, `address` and `itemCounterButton` are missing from the defaults. Reading anything
   * inside them needs a check or `?.` first.
   */
  universalShop: {
    itemCard: ShopItemCard
    actionButton: {
      borderRadius: ThemeRadius
      backgroundColor: ThemeColor
      textColor: ThemeColor
      disabledBackgroundColor: ThemeColor
      activeTextColor: ThemeColor
      textTransform?: TextTransform
    }
    collapseButton: { backgroundColor: ThemeColor; textColor: ThemeColor }
    cart: {
      backgroundColor: ThemeColor
      itemCard: ShopItemCard & {
        titleColor: ThemeColor
        descriptionColor: ThemeColor
        attributesColor: ThemeColor
      }
    }
    /**
     * Once a keycard is given, `enabled` has to be said outright; the picture may still be
     * missing.
     */
    keycard?: { image?: ImageSourcePropType; enabled: boolean }
    /**
     * Follows the contract of `Array.prototype.sort`: a negative result puts `a` first, a positive
     * one `b`, and 0 leaves their order. Comparing the codes with `localeCompare`, for example,
     * puts 'AT' before 'CH'.
     */
    address?: { countries: { comparator: (a: { code: string }, b: { code: string }) => number } }
    itemCounterButton?: {
      backgroundColor: ThemeColor
      disabledBackgroundColor: ThemeColor
      borderRadius: ThemeRadius
      activeTextColor: ThemeColor
    }
  }
  quickAccessNotificationButton: { backgroundColor: ThemeColor; notificationTextColor: ThemeColor }
}

/**
 * The shop's `itemCard` refers to this very object, while the cart spreads a copy of it when the
 * module loads. An edit here reaches both; a change at run time would reach only the first.
 */
const shopItemCard: ShopItemCard = {
  padding: 'small',
  backgroundColor: 'white',
  borderRadius: 'lrg',
  shadow: 'tiny',
}

/**
 * A single object, built when the module loads and shared by all who import it, so a variation
 * belongs in a copy. Spreading is shallow: `{ ...defaultComponentsStyles, slopeMap: {
 * liftStrokeWidth: 4 } }` would lose the labels, the card and the buttons. Spread each level that
 * is only partly replaced. The type annotation makes the compiler report a required field that is
 * left out.
 */
export const defaultComponentsStyles: ThemeComponents = {
  standardButton: {
    colors: {
      primary: {
        default: {
          backgroundColor: 'primary',
          text: { textColor: 'white', textStyle: 'std', textTransform: 'none' },
        },
        disabled: {
          backgroundColor: 'gray1',
          text: { textColor: 'gray2', textStyle: 'std', textTransform: 'none' },
        },
      },
    },
    sizes: {
      small: { borderRadius: 'lrg', paddingHorizontal: 'small', minHeight: 38 },
      medium: { borderRadius: 'lrg', paddingHorizontal: 'small', minHeight: 44 },
      large: { borderRadius: 'lrg', paddingHorizontal: 'std', minHeight: 52 },
    },
  },
  blockButton: { borderRadius: 'semi' },
  quickAccessButton: {
    enableFloatingHeader: true,
    showIcons: true,
    borderRadius: 'semi',
    paddingHorizontal: 'xSmall',
    height: 52,
  },
  categoryButton: { borderRadius: 'semi' },
  contentScreenTitle: { fontWeight: 'small' },
  onboarding: { selectedIcon: 'heart-kavu-filled', notSelectedIcon: 'heart-kavu-outline' },
  quickAccessSearchButton: { backgroundColor: 'white', shadow: 'small', borderRadius: 'semi' },
  authScreensStyle: { emailLoginButtonColor: 'black' },
  horizontalButtonSelect: { borderRadius: 'std' },
  tabBar: { textTransform: 'none' },
  exploreSearchToggleMapButton: {
    backgroundColor: 'black',
    iconColor: 'white',
    textColor: 'white',
    icon: 'map-solid',
  },
  exploreFilterBar: {
    selectedColor: 'gray6',
    selectedTextColor: 'white',
    selectedBorderColor: 'gray6',
    inactiveColor: 'white',
  },
  weatherWidget: {
    containerProps: { marginBottom: 'semi' },
    tempText: { fontSize: 12 },
    dividerText: { top: 4 },
  },
  liveResortSummary: {
    containerProps: {
      borderRadius: 'semi',
      marginHorizontal: 'small',
      paddingTop: 'xSmall',
      paddingBottom: 'small',
      borderWidth: 'std',
      borderColor: 'gray3',
      shadow: 'none',
      backgroundColor: 'appBackgroundColor',
    },
    type: 'always-expanded',
    widgetMarginBottom: 'std',
    ctaButtonTextTransform: 'none',
  },
  linkHeadline: { buttonTextColor: 'white', buttonBorderRadius: 'semi', buttonTextTransform: 'none' },
  liveSummary: {
    snowDepthStat: { icon: require('./images/snow-depth.png') },
    canDeepLinkSummaryElements: false,
  },
  slopeMap: {
    slopeMapLabels: {
      backgroundColor: 'gray6',
      textColorBorder: 'white',
      textColorNoBorder: 'black',
      borderRadius: 'std',
      borderOpacity: 0.8,
      paddingVertical: 'tiny',
      paddingHorizontal: 'tiny',
    },
    slopeMapCard: {
      bottomTitleMargin: 'none',
      backgroundColor: 'white',
      titleColor: 'black',
      subtitleColor: 'black',
    },
    slopeMapButtons: { selectedColor: 'white', unselectedColor: 'primary', borderRadius: 'lrg' },
    slopeMapButtonsContainer: { borderRadius: 35 },
    liftIcons: { style: 'light' },
    liftPathColor: liveColorFromStatus,
    liftStrokeWidth: 6,
  },
  liveWebcamScreen: { layout: 'vertical', canFilterCategories: false },
  searchResults: {
    imageResults: { borderRadius: 'std' },
    eventResults: { dayTextColor: 'white', dateTextOffset: 1.5 },
  },
  filledTag: { borderRadius: 'small' },
  statTag: { color: 'black' },
  favoriteButton: {
    selectedIcon: 'bookmark',
    notSelectedIcon: 'bookmark',
    selectedIconColor: 'accentColorDark',
    notSelectedIconColor: 'gray3',
  },
  searchListItem: { backgroundColor: 'white', shadow: 'xSmall', iconColor: 'gray4' },
  profileLogoutButton: { textColor: 'white', backgroundColor: 'accentColorDark', buttonStyle: 'square' },
  linkButton: {},
  eventCalendarPicker: { textColor: 'white', selectionColor: 'accentColorDark' },
  kavuBasicSuccessFailureModal: {},
  collapsibleContainer: {
    borderRadius: 'semi',
    containerBackgroundColor: 'gray0',
    caretBackgroundColor: 'transparent',
    shadow: 'none',
  },
  infoBlock: {
    primary: {
      backgroundColor: 'gray1',
      borderColor: 'gray1',
      textColor: 'gray5',
      title: { iconColor: 'gray4', textColor: 'gray4' },
      borderRadius: 'lrg',
    },
    warning: {
      backgroundColor: 'accentColorLight',
      borderColor: 'accentColorDark',
      textColor: 'black',
      title: { iconColor: 'black', textColor: 'black' },
      borderRadius: 'lrg',
    },
    error: {
      backgroundColor: 'red1',
      borderColor: 'red1',
      textColor: 'white',
      title: { iconColor: 'white', textColor: 'white' },
      borderRadius: 'lrg',
    },
    success: {
      backgroundColor: 'green2',
      borderColor: 'green2',
      textColor: 'black',
      title: { iconColor: 'black', textColor: 'black' },
      borderRadius: 'lrg',
    },
  },
  quickAccessHeaderFloatingButton: {
    backgroundColor: 'white',
    borderRadius: 'semi',
    borderWidth: 'none',
    borderColor: 'white',
    shadow: 'small',
  },
  FullScreenLoadingOverlay: { borderRadius: 'std' },
  universalShop: {
    itemCard: shopItemCard,
    actionButton: {
      borderRadius: 'xLrg',
      backgroundColor: 'accentColorDark',
      textColor: 'black',
      disabledBackgroundColor: 'gray1',
      activeTextColor: 'black',
    },
    collapseButton: { backgroundColor: 'accentColorDark', textColor: 'black' },
    cart: {
      backgroundColor: 'transparent',
      itemCard: { ...shopItemCard, titleColor: 'black', descriptionColor: 'gray3', attributesColor: 'gray3' },
    },
  },
  quickAccessNotificationButton: { backgroundColor: 'accentColorDark', notificationTextColor: 'white' },
}
