import { Block } from 'common/components/layout'
import { BottomModal } from 'common/components/sheets/BottomModal'
import { RadioItem } from 'common/components/sheets/RadioItem'
import { useToggleSet } from 'common/core/hooks/state'
import { Title } from 'common/theme/typography'
import { t } from 'i18next'

interface RadioButtonModalProps {
  values: { id: string; title: string; subtext?: string }[]
  selected: string[]
  hasMarginLeft?: boolean
  isModalVisible: boolean
  onHideModal: () => void
  onChangeSelectedIds: (ids: string[]) => void
}

/** Chooses webcam locations. A choice that was not saved is still there when the sheet opens again. */
export function RadioButtonModal({
  values,
  selected,
  hasMarginLeft = true,
  isModalVisible,
  onHideModal,
  onChangeSelectedIds,
}: RadioButtonModalProps) {
  const [pending, toggle] = useToggleSet(selected)
  return (
    <BottomModal
      modalVisible={isModalVisible}
      setModalVisible={onHideModal}
      onLeftButtonPress={onHideModal}
      onRightButtonPress={() => {
        onChangeSelectedIds([...pending])
        onHideModal()
      }}
    >
      <Title.small>{webcamLocationsTitle()}</Title.small>
      <Block marginTop="small" marginLeft={hasMarginLeft ? 'xSmall' : 'none'}>
        {values.map(({ id, title, subtext }) => (
          <Block key={id} marginBottom="small">
            <RadioItem
              id={id}
              label={title}
              subtext={subtext}
              checked={pending.has(id)}
              onPress={() => toggle(id)}
            />
          </Block>
        ))}
      </Block>
    </BottomModal>
  )
}

export const webcamLocationsTitle = () =>
  t('LIVE Webcam screen filter action - Filter categories', 'Webcam locations')
