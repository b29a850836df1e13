import { WebViewModal } from 'common/components/modals/WebViewModal'
import { IconArrowLinkListItem } from 'common/components/texts/IconArrowLinkListItem'
import { useBoolean } from 'common/core/hooks/state'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'

/** Shows an address and opens it inside the app, where nothing but a web page can come of it. */
export function WebPageRow({ icon, text, url }: { icon: IconGlyphName; text: string; url: string }) {
  const [isVisible, show, hide] = useBoolean(false)
  return (
    <>
      <IconArrowLinkListItem icon={icon} text={text} subText={url} onPress={show} />
      <WebViewModal url={url} isVisible={isVisible} onClose={hide} />
    </>
  )
}
