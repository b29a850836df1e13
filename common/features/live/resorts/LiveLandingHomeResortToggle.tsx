/*
 * Draws the switch that makes a resort the home resort; it holds no state, so the caller supplies
 * the current value and handles the change.
 */
import { InfoBlock } from 'common/components/blocks/InfoBlock'
import { ContentContainer } from 'common/components/layout'
import { t } from 'i18next'

interface HomeResortToggleProps {
  isActive: boolean
  /**
   * May ask the guest first, so a call does not mean that `isActive` will follow.
   */
  setIsActive: (isActive: boolean) => void
}

export const LiveLandingHomeResortToggle = ({ isActive, setIsActive }: HomeResortToggleProps) => (
  <ContentContainer marginTop="small">
    <InfoBlock
      icon="home-favorite"
      title={t('Live Landing - Home Resort Toggle Title', 'My home resort')}
      text={t(
        'Live Landing - Home Resort Toggle Description',
        'You will be able to access your Home Resort quickly on the Live overview.',
      )}
      toggle={{ value: isActive, onChange: setIsActive }}
    />
  </ContentContainer>
)
