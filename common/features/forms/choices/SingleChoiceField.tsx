/*
 * Asks for one value out of a list, with a row that shows the current choice and a modal that
 * offers the values as buttons. A press on the row opens the modal; a press on a button saves that
 * value and closes the modal again. The answer itself is held by the parent, and the field keeps
 * no more than the modal's visibility.
 */
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { Block } from 'common/components/layout'
import { CenteredContainerModal } from 'common/components/modals/CenteredContainerModal'
import { useModalProps } from 'common/core/hooks/state'
import { screenHeight, screenWidth } from 'common/theme/screenMetrics'
import { Title } from 'common/theme/typography'
import { t } from 'i18next'
import { ScrollView } from 'react-native'
import type { SingleChoiceParameter, SingleChoiceValue } from '../FormParameter'
import type { FieldProps } from '../rows/FieldProps'
import { InputField } from '../rows/InputField'
import { SeparatedList } from '../rows/SeparatedList'

interface ChoiceProps {
  parameter: SingleChoiceParameter
  onSave: (chosen: SingleChoiceValue) => void
}

/**
 * Takes onSave from ChoiceProps in place of the one in FieldProps. It accepts a value and no null,
 * so an answer can be replaced here but not taken back.
 */
interface SingleChoiceFieldProps extends ChoiceProps, Omit<FieldProps<SingleChoiceParameter>, 'onSave'> {
  loading?: boolean
  disabled?: boolean
}

/**
 * An empty title falls back to the label too, which ?? would not do.
 */
const textOf = ({ title, label }: SingleChoiceValue) => title || label

export function SingleChoiceField({ parameter, value, onSave, ...row }: SingleChoiceFieldProps) {
  const [open, modal] = useModalProps()
  return (
    <>
      <InputField
        {...row}
        name={parameter.name}
        required={parameter.required}
        value={value && textOf(value)}
        placeholder={t('Forms - Input - Single choice - Select', 'Select')}
        onPress={open}
      />
      <SingleChoiceModal {...modal} parameter={parameter} onSave={onSave} />
    </>
  )
}

interface SingleChoiceModalProps extends ChoiceProps {
  isVisible: boolean
  hideModal: () => void
}

/**
 * The parameter and onSave stay together in choice, apart from the props that control the modal.
 */
function SingleChoiceModal({ isVisible, hideModal, ...choice }: SingleChoiceModalProps) {
  // Wraps onSave so that one press both answers and closes; ValueButtons knows nothing of the
  // modal.
  const choose = (chosen: SingleChoiceValue) => {
    choice.onSave(chosen)
    hideModal()
  }
  // The height limit is on the ScrollView alone, so the heading stays in place while a long list
  // scrolls under it.
  return (
    <CenteredContainerModal isVisible={isVisible} onClose={hideModal} onRequestClose={hideModal}>
      <Block width={screenWidth * 0.85} paddingBottom="small">
        <Block marginHorizontal="lrg" marginBottom="small">
          <Title.std fontWeight="small" textAlign="center">
            {choice.parameter.name}
          </Title.std>
        </Block>
        <ScrollView style={{ maxHeight: screenHeight * 0.6 }}>
          <ValueButtons parameter={choice.parameter} onSave={choose} />
        </ScrollView>
      </Block>
    </CenteredContainerModal>
  )
}

const Gap = () => <Block marginTop="tiny" />

/** A component of its own, so that a list of all countries is not built before the modal opens. */
function ValueButtons({ parameter, onSave }: ChoiceProps) {
  return (
    <SeparatedList mode="between" Separator={Gap} marginHorizontal="small">
      {parameter.values.map(value => (
        <StandardButton key={value.id} text={textOf(value)} onPress={() => onSave(value)} />
      ))}
    </SeparatedList>
  )
}
