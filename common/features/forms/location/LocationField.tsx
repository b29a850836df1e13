/*
 * Asks for a place on the map. The row opens a modal with the map once the location permission is
 * there, and the modal passes the chosen position straight to the parent's onSave. The row then
 * shows a verdict on that position and not its coordinates.
 */
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { useModalProps } from 'common/core/hooks/state'
import { t } from 'i18next'
import { isValidLocation } from '../answers/validity'
import type { LocationParameter } from '../FormParameter'
import type { FieldProps } from '../rows/FieldProps'
import { InputField } from '../rows/InputField'
import { LocationInputModal } from './LocationInputModal'

export function LocationField({ parameter, value, onSave, last }: FieldProps<LocationParameter>) {
  const { settingsStore } = useGlobalContext()
  const [open, modal] = useModalProps()

  // The permission is read again after the request, because the answer to it is taken from the
  // store. If it is still missing, the modal stays closed.
  const openWithPermission = async () => {
    if (!settingsStore.hasLocationPermission) await settingsStore.requestLocationPermission()
    if (settingsStore.hasLocationPermission) open()
  }

  const isValid = isValidLocation(value, parameter)
  // An empty error message of the parameter also gives way to the general text. The verdict is
  // shown only with a value; until then the row is given null beside its placeholder.
  const verdict = isValid
    ? t('Forms - Input - Location - Confirmed', 'Confirmed')
    : parameter.validationErrorMessage || t('Forms - Input - Location - Invalid', 'Invalid location')

  return (
    <>
      <InputField
        name={parameter.name}
        required={parameter.required}
        placeholder={parameter.placeholder}
        value={value && verdict}
        invalid={!isValid}
        onPress={openWithPermission}
        last={last}
      />
      <LocationInputModal {...modal} initialPosition={value} onSave={onSave} />
    </>
  )
}
