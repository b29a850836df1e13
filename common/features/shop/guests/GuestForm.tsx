import { FullWidthSeparator, Row } from 'common/components/layout'
import { ActionButton } from 'common/components/sheets/ActionButton'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { ensureIsStringOrNull } from '../product/attributes/SelectItem'
import { useUniversalShopContext } from '../shopStores'
import { GuestField } from './GuestField'
import {
  type AttributeValidationFailures,
  addProductValidationFailuresToGuestFormData,
  type GuestFormData,
  guestFormDataFromParty,
  type ShopParty,
  withMissingFields,
  withNewerValues,
} from './guestFormData'
import { getGuestOptions, NEW_GUEST_ID } from './guestOptions'
import { CollapsedGuestForm, CollapsedGuestFormWithMissingDetails, ReadonlyGuestForm } from './guestSummaries'
import { StandardSelectField } from './StandardSelectField'
import {
  hasNoValidationFailures,
  withNoValidationFailures,
  withValidationFailures,
} from './validationFailures'

interface GuestFormProps {
  /** The owner builds the form anew for another guest. */
  guest?: ShopParty
  /** Who can be picked. */
  parties: ShopParty[]
  collapsed?: boolean
  productConfigurationValidationFailures?: AttributeValidationFailures[]
  /** Gets nothing when a new guest is to be typed. */
  onChange: (guest?: ShopParty) => void
  onSaveGuest: (form: GuestFormData) => Promise<boolean>
  /** Whether the fields hold anything else than what is saved. */
  onUnsavedChange: (isUnsaved: boolean) => void
}

const NO_FAILURES: AttributeValidationFailures[] = []

/** Who an item is for: somebody from last time, or a new guest, whom the backend checks and keeps. */
export const GuestForm = observer(function GuestForm({
  guest,
  parties,
  collapsed,
  productConfigurationValidationFailures: failures = NO_FAILURES,
  onChange,
  onSaveGuest,
  onUnsavedChange,
}: GuestFormProps) {
  const { productConfigStore: configStore, guestStore } = useUniversalShopContext()
  const saved = addProductValidationFailuresToGuestFormData(guestFormDataFromParty(guest), failures)
  const [form, setForm] = useState(saved)
  const [isEditing, setEditing] = useState(!guest?.firstName)
  const [isSaving, setSaving] = useState(false)
  useEffect(() => setForm(typed => addProductValidationFailuresToGuestFormData(typed, failures)), [failures])
  // Another phone may have changed what is not touched here, and a save replaces the whole guest.
  const known = useRef(guest)
  useEffect(() => {
    const before = guestFormDataFromParty(known.current)
    known.current = guest
    setForm(typed => withNewerValues(typed, before, guestFormDataFromParty(guest)))
  }, [guest])

  const fields = configStore.guestFieldsPerItemAttributeDefinitions.filter(field =>
    configStore.arePerItemRequiredVariantsSatisfied(field.requiredVariants, form),
  )
  const isUnsaved =
    isEditing && fields.some(({ attributeId: id }) => (form[id]?.value ?? '') !== (saved[id]?.value ?? ''))
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new closure alone is no change
  useEffect(() => onUnsavedChange(isUnsaved), [isUnsaved])

  // A failure on a field that is not shown could never be put right.
  const showsFailure = (data: GuestFormData) =>
    fields.some(({ attributeId }) => data[attributeId]?.validationFailures.length)

  const setValue = (fieldId: string, value: string) => {
    // The keycard field also carries failures such as a wrong age, which an edit anywhere may have put right.
    const ofOtherFields = failures
      .filter(({ attributeId }) => attributeId !== 'keycard')
      .flatMap(({ validationFailures }) => validationFailures)
    setForm(typed => ({
      ...withValidationFailures(
        typed,
        id => typed[id]?.validationFailures.filter(failure => !ofOtherFields.includes(failure)) ?? [],
      ),
      // Not every product asks whether there is one.
      ...(fieldId === 'keycard' && { hasKeycard: withNoValidationFailures('true') }),
      [fieldId]: withNoValidationFailures(value),
    }))
  }

  const save = async () => {
    const complete = withMissingFields(form, fields)
    if (showsFailure(complete)) return setForm(complete)
    setSaving(true)
    const ticketTypeId = ensureIsStringOrNull(
      'ticketTypeId',
      configStore.commonAttributeStateForCurrentProduct,
    )
    const checked = await guestStore.validateGuest(form, ticketTypeId ?? undefined)
    if (!checked) return
    setForm(checked)
    if (!showsFailure(checked) && (await onSaveGuest(checked))) setEditing(false)
    setSaving(false)
  }

  const edit = () => {
    setForm(saved)
    setEditing(true)
    guestStore.loadShopPartiesGql()
  }

  const pickGuest = (id: string) => {
    // Whoever picks the same guest again gives up what has been typed.
    if (id === guest?.id) setEditing(false)
    else onChange(parties.find(party => party.id === id))
  }

  const summary = { guestFormData: saved, isKeycardProduct: configStore.productIsKeycardProduct }
  if (collapsed && !isEditing) return <CollapsedGuestForm {...summary} />
  if (collapsed) {
    return (
      <CollapsedGuestFormWithMissingDetails
        text={
          hasNoValidationFailures(form)
            ? t('Product Variant Card - Unsaved details text', 'Unsaved details')
            : t('Product Variant Card - Details missing text', 'Details missing')
        }
      />
    )
  }

  const selectPerson = t('Product Variant Card - Guest Form - select person', 'Select person')
  return (
    <>
      <StandardSelectField
        attributeId="person-select"
        title={selectPerson}
        modalTitle={selectPerson}
        placeholder={t('Product Variant Card - Guest Form - select person placeholder', 'Select person')}
        options={getGuestOptions(parties)}
        value={guest?.id ?? NEW_GUEST_ID}
        onSave={(_, id) => pickGuest(id)}
      />
      {isEditing ? (
        <>
          {fields.map(field => (
            <GuestField
              key={field.attributeId}
              field={field}
              entry={form[field.attributeId]}
              editable={!isSaving}
              setValue={value => setValue(field.attributeId, value)}
            />
          ))}
          <Row justifyContent="flex-end" marginBottom="small">
            <ActionButton
              label={t('Product Variant Card - Guest - Save button label', 'SAVE')}
              disabled={isSaving || showsFailure(form)}
              onPress={save}
            />
          </Row>
        </>
      ) : (
        <ReadonlyGuestForm {...summary} onEditPress={edit} />
      )}
      <FullWidthSeparator style={{ marginBottom: 16 }} />
    </>
  )
})
