/*
 * Builds the part of a landing that scrolls: the title, the grid of shortcut buttons and a
 * divider. While there are no shortcuts, the loading wrapper can show blank buttons in their
 * place, and it fades the real ones in when they come. The title is a render function, so the
 * screen decides how it looks and how much room it leaves.
 */
import {
  Block,
  Container,
  ContentContainer,
  ContentDividerWithoutMargin,
  Row,
} from 'common/components/layout'
import type { QuickAccessHeaderButton } from 'common/core/global/QuickAccessHeaderStore'
import { applyTheme } from 'common/theme/applyTheme'
import { statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { type ReactNode, useEffect } from 'react'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { QuickAccessButton } from './QuickAccessButton'
import { openShortcut, shortcutKey } from './quickAccessShortcuts'
import { QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP } from './quickAccessSizes'

/**
 * The prop buttons may be empty while the shortcuts load; numberOfPlaceholderButtons then sets how
 * many blanks hold the space.
 */
interface QuickAccessLandingContentProps {
  renderTitle: () => ReactNode
  buttons: QuickAccessHeaderButton[]
  isLoggedIn: boolean
  tabId: string
  numberOfPlaceholderButtons?: number
  /** Stands below the grid, in place of some space. */
  children?: ReactNode
}

export function QuickAccessLandingContent({
  renderTitle,
  buttons,
  isLoggedIn,
  tabId,
  numberOfPlaceholderButtons,
  children,
}: QuickAccessLandingContentProps) {
  // The spacing below the grid is replaced by children unless they are null or undefined. A child
  // of false counts as given, so a condition written with && leaves neither content nor space.
  return (
    <Container>
      <Top>
        {renderTitle()}
        <QuickAccessButtonsLoadingWrapper
          buttons={buttons}
          numberOfPlaceholderButtons={numberOfPlaceholderButtons}
        >
          <AccessButtonsContainer>
            {buttons.map((button, position) => (
              <QuickAccessButton
                key={shortcutKey(button, position)}
                marginBottom="tiny"
                icon={button.icon}
                text={button.text}
                onPress={() => openShortcut(button, tabId, isLoggedIn)}
              />
            ))}
          </AccessButtonsContainer>
        </QuickAccessButtonsLoadingWrapper>
      </Top>
      {children ?? <Block marginBottom="small" />}
      <ContentDividerWithoutMargin />
    </Container>
  )
}

/**
 * Keeps the title clear of the status bar and level with the floating buttons, which start at the
 * same height.
 */
const Top = styled(ContentContainer)({
  paddingTop: statusBarHeight + QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP,
})

/** Two side by side, or more on a phone that lies. */
const AccessButtonsContainer = styled(Row)(
  { flexWrap: 'wrap' },
  applyTheme({ marginTop: 'semi' }),
  ({ theme: { space } }) => ({ columnGap: space.tiny }),
)

interface QuickAccessButtonsLoadingWrapperProps {
  buttons: QuickAccessHeaderButton[]
  numberOfPlaceholderButtons?: number
  children: ReactNode
}

/** Buttons that were not there at first fade in; those that the device had kept show at once. */
export function QuickAccessButtonsLoadingWrapper({
  buttons,
  numberOfPlaceholderButtons = 0,
  children,
}: QuickAccessButtonsLoadingWrapperProps) {
  const hasButtons = buttons.length > 0
  // Read at the first render alone. Starting at 1 keeps known buttons from flickering; 0.1 is
  // where the fade of late ones begins.
  const opacity = useSharedValue(hasButtons ? 1 : 0.1)
  const style = useAnimatedStyle(() => ({ opacity: opacity.value }))
  useEffect(() => {
    // Runs after the buttons have been rendered at 0.1. The value stays at 1 afterwards, so
    // buttons that go and come back show at once.
    if (hasButtons) opacity.value = withTiming(1, { duration: 200 })
  }, [hasButtons, opacity])

  // With neither shortcuts nor placeholders the children are rendered all the same, as an empty
  // grid.
  if (hasButtons || !numberOfPlaceholderButtons)
    return <Animated.View style={style}>{children}</Animated.View>

  return (
    <AccessButtonsContainer>
      {Array.from({ length: numberOfPlaceholderButtons }, (_, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: placeholders are all alike
        <QuickAccessButton key={position} marginBottom="tiny" onPress={() => {}} />
      ))}
    </AccessButtonsContainer>
  )
}
