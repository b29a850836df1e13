/*
 * Wraps StandardContentScreen and gives its right button one fixed job: opening a modal with the
 * info text under the screen's title. The caller may change how the button looks, not what it
 * does.
 */
import { FullScreenMarkdownModal } from 'common/components/modals/FullScreenMarkdownModal'
import { useModalProps } from 'common/core/hooks/state'
import { t } from 'i18next'
import type { ComponentProps } from 'react'
import { StandardContentScreen } from './StandardContentScreen'

interface InfoContentScreenProps extends ComponentProps<typeof StandardContentScreen> {
  /** Markdown. */
  info: string
}

/** A detail screen with a button that explains it. */
export function InfoContentScreen({ info, rightButton, ...screen }: InfoContentScreenProps) {
  const [showInfo, modal] = useModalProps()
  const text = rightButton?.text ?? t('Info Content Screen - Info button label', 'Info')
  // showInfo stands after the spread, so an onPress in rightButton is replaced; color stands
  // before it and is a mere default.
  return (
    <>
      <StandardContentScreen
        {...screen}
        rightButton={{
          color: 'actionTextColor',
          ...rightButton,
          text,
          icon: rightButton?.icon ?? 'info',
          label: rightButton?.label ?? text,
          onPress: showInfo,
        }}
      />
      <FullScreenMarkdownModal {...modal} title={screen.title} markdown={info} />
    </>
  )
}
