/*
 * Holds the measures, limits and colours that the onboarding steps share, along with their skip
 * handler.
 */
import { isLongScreen, statusBarHeight } from 'common/theme/screenMetrics'
import type { Theme } from 'common/theme/Theme'
import { onboardingStore } from '../onboardingStore'

export const ONBOARDING_FOOTER_HEIGHT = 114
export const ONBOARDING_MAX_SELECTABLE_INTEREST_ITEMS = 15
export const ONBOARDING_CONTENT_PADDING = statusBarHeight + (isLongScreen ? 64 : 32)
const appPrimaryLightColor = '#FFFBE5'

/**
 * The theme stores the name of a colour, which is looked up among its colors; themes without one
 * get the fallback.
 */
export const onboardingLightColor = ({ colors, components: { onboarding } }: Theme) =>
  onboarding.lightColor ? colors[onboarding.lightColor] : appPrimaryLightColor

/** No hook, despite its name: it goes straight to a press handler. */
export const useSkipOnboarding = () => onboardingStore.setAppOnboarded()
