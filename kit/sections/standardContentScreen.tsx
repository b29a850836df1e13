/*
 * Fills a standard content screen with sample texts in German or English, an image from the
 * services' address and a bookmark button. The filler inside has a negative margin, which widens
 * it by one gutter on each side. Pressing the button is the only thing that changes state here.
 */
import { StandardContentScreen } from 'common/components/StandardContentScreen/StandardContentScreen'
import { servicesUrl } from 'common/platform/services/servicesUrl'
import { gutter } from 'common/theme/screenMetrics'
import i18next from 'i18next'
import { useState } from 'react'
import { View } from 'react-native'
import { Filler } from '../Filler'

export const title = 'Standard content screen'
export const fillsScreen = true

export function Section() {
  const [saving, setSaving] = useState(false)
  const isGerman = i18next.language === 'de'
  return (
    <StandardContentScreen
      title={isGerman ? 'Sicher unterwegs auf Winterwegen' : 'Safety on winter hiking trails'}
      headerTitle={isGerman ? 'Sicherheit' : 'Safety'}
      category="Information"
      subcategory="Winter"
      image={`${servicesUrl}/images/lai-sura?category=winter-hiking`}
      description={
        isGerman
          ? 'Bleib auf den markierten Wegen und beachte die **Lawinenlage**.'
          : 'Stay on the marked trails and mind the **avalanche risk**.'
      }
      rightButton={{
        icon: 'bookmark',
        label: 'Bookmark',
        text: isGerman ? 'Merken' : 'Save',
        color: 'primary',
        saving,
        // Nothing sets the state back, so the button stays in its saving state until the section
        // is mounted anew.
        onPress: () => setSaving(true),
      }}
      delayRender
    >
      <View style={{ marginHorizontal: -gutter }}>
        <Filler />
      </View>
    </StandardContentScreen>
  )
}
