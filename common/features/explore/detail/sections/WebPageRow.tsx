import { IconArrowLinkListItem } from 'common/components/texts/IconArrowLinkListItem'
import { openWebsite } from 'common/core/navigation/outsideLinks'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'

/** Shows an address and opens it, where nothing but a web page can come of it. */
export const WebPageRow = ({ icon, text, url }: { icon: IconGlyphName; text: string; url: string }) => (
  <IconArrowLinkListItem icon={icon} text={text} subText={url} onPress={() => openWebsite(url)} />
)
