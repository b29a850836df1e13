/*
 * Shows a headline, a text and, if a handler is given, a button to try again. A press runs the
 * handler and spins the button for a fixed time, independent of how long the handler takes. Its
 * outcome reaches the user through whatever the owner renders next.
 */
import { delay } from 'common/base/delay'
import { logError } from 'common/base/logger'
import { CTAButton } from 'common/components/buttons/CTAButton'
import { applyTheme } from 'common/theme/applyTheme'
import { screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { useState } from 'react'
import { View } from 'react-native'

/**
 * In milliseconds; the whole time that the button spins after a press.
 */
const MIN_RETRY_TIME = 400

interface BoxLook {
  height?: number
  isCentered?: boolean
  backgroundColor?: ThemeColor
}

interface GenericErrorBlockProps extends BoxLook {
  title?: string
  text?: string
  retryText?: string
  /** Whether it worked shows on the screen, so a rejection is only logged. */
  onRetryPress?: () => unknown
}

/**
 * Centred content needs no vertical padding, so that is added only to the uncentred look. Without
 * a height the box grows with its content and the space around it.
 */
const Box = styled(View)<BoxLook>(
  { flexGrow: 1, width: screenWidth },
  applyTheme({ paddingHorizontal: 'small' }),
  ({ isCentered }) => (isCentered ? { justifyContent: 'center' } : applyTheme({ paddingVertical: 'lrg' })),
  ({ backgroundColor = 'borderColor' }) => applyTheme({ backgroundColor }),
  ({ height }) => (height ? { height } : {}),
)

const Headline = styled(Title.lrg)(applyTheme({ marginBottom: 'std' }))

/**
 * Not the container of the same name from the layout components: this one centres across only and
 * adds a margin above.
 */
export const CenteredContainer = styled(View)({ alignItems: 'center' }, applyTheme({ marginTop: 'lrg' }))

export function GenericErrorBlock({ title, text, retryText, onRetryPress, ...box }: GenericErrorBlockProps) {
  const [isRetrying, setRetrying] = useState(false)

  // The owner shows how the retry goes on; the button only answers the press.
  const retry = async () => {
    // Comes before the handler is called: the loading flag also disables the button, so a quick
    // second press starts no second retry.
    setRetrying(true)
    // Deliberately not awaited, or a slow request would keep the button spinning. The wrapping
    // lets handlers that return no promise pass too.
    Promise.resolve(onRetryPress?.()).catch(logError)
    await delay(MIN_RETRY_TIME)
    setRetrying(false)
  }

  // An empty title gets the default headline just like a missing one, while retryText falls back
  // only when it is null or undefined.
  return (
    <Box {...box}>
      <Headline>
        {title || t('Generic error block - error - header text', 'Pretty empty\nin here...')}
      </Headline>
      <Body.std>{text}</Body.std>
      {onRetryPress && (
        <CenteredContainer>
          <CTAButton
            text={retryText ?? t('Generic error block - try again button - button text', 'Try again')}
            backgroundColor="gray6"
            loading={isRetrying}
            loadingColor="white"
            onPress={retry}
          />
        </CenteredContainer>
      )}
    </Box>
  )
}
