/*
 * Shows a heavy-title screen with two header buttons, one of them with a notification count of 2,
 * and a checkout button in the footer above filler content. The title and the checkout label
 * follow the current language, while the button labels stay in English.
 */
import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { ScreenFooterContainer } from 'common/components/layout'
import { StandardContentScreenHeavyTitle } from 'common/components/StandardContentScreen/StandardContentScreenHeavyTitle'
import i18next from 'i18next'
import { Filler } from '../Filler'

export const title = 'Heavy-title screen'
export const fillsScreen = true

export const Section = () => (
  <StandardContentScreenHeavyTitle
    title={i18next.language === 'de' ? 'Skipässe' : 'Ski passes'}
    rightButtons={[
      { icon: 'filter', label: 'Filter', onPress: () => {}, numberOfNotifications: 2 },
      { icon: 'cart', label: 'Cart', onPress: () => {} },
    ]}
    footer={
      <ScreenFooterContainer>
        <FullWidthButton onPress={() => {}}>
          {i18next.language === 'de' ? 'Zur Kasse' : 'Check out'}
        </FullWidthButton>
      </ScreenFooterContainer>
    }
  >
    <Filler />
  </StandardContentScreenHeavyTitle>
)
