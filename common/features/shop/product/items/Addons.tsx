import { Block, Row } from 'common/components/layout'
import { BottomModal } from 'common/components/sheets/BottomModal'
import { MarkdownBodyText } from 'common/components/texts/MarkdownText'
import { Touchable, TouchableRow } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { useState } from 'react'
import { View } from 'react-native'
import { SheetTitle } from '../../cards/ChoiceSheet'
import { formatAddonPrice, pickFirstCurrencyUnitPrice } from '../../prices/ShopProductPrice'
import type { PerItemAddon } from '../ShopProduct'

interface AddonsProps {
  availableAddons: PerItemAddon[]
  addonConfigurations: ReadonlyMap<string, boolean>
  onChange: (isOn: boolean, addon: PerItemAddon) => void
}

export function Addons({ availableAddons, addonConfigurations, onChange }: AddonsProps) {
  // The app has no form for add-ons that are switches.
  const addons = availableAddons.filter(({ type }) => type !== 'SWITCH')
  if (addons.length === 0) return null
  return (
    <Block marginBottom="tiny">
      <SheetTitle>{t('Product Variant Card - Addons - Title', 'Addons')}</SheetTitle>
      {addons.map(addon => (
        <ToggleAddon
          key={addon.addonId}
          addon={addon}
          addonConfiguration={addonConfigurations.get(addon.addonId)}
          onChange={isOn => onChange(isOn, addon)}
        />
      ))}
    </Block>
  )
}

interface ToggleAddonProps {
  addon: PerItemAddon
  addonConfiguration?: boolean
  onChange: (isOn: boolean) => void
}

function ToggleAddon({ addon, addonConfiguration: isOn = false, onChange }: ToggleAddonProps) {
  const price = pickFirstCurrencyUnitPrice(addon.price ?? [])
  return (
    <CheckboxItem
      label={addon.title}
      subtext={addon.description}
      text={price && formatAddonPrice(price)}
      checked={isOn}
      onPress={() => onChange(!isOn)}
    />
  )
}

interface CheckboxItemProps {
  label: string
  /** Markdown; its beginning shows under the label, and all of it in a sheet. */
  subtext?: string | null
  text?: string
  checked: boolean
  onPress: () => void
}

const BOX_SIZE = 24
const BOX_GAP = 12

const Box = styled(View)<{ checked: boolean }>(
  { width: BOX_SIZE, height: BOX_SIZE, borderWidth: 1.5, alignItems: 'center', justifyContent: 'center' },
  ({ checked }) =>
    applyTheme({
      borderRadius: 'std',
      backgroundColor: checked ? 'accentColorDark' : 'white',
      borderColor: checked ? 'accentColorDark' : 'gray3',
    }),
)

function CheckboxItem({ label, subtext, text, checked, onPress }: CheckboxItemProps) {
  const [showsDetails, setShowsDetails] = useState(false)
  return (
    <Block marginBottom="small">
      <TouchableRow
        accessibilityRole="checkbox"
        aria-checked={checked}
        alignItems="center"
        hitSlop={8}
        style={{ gap: BOX_GAP }}
        onPress={onPress}
      >
        <Box checked={checked}>{checked && <KavuIcon name="check" iconSize="xSmall" color="white" />}</Box>
        <Body.std color="black" style={{ flex: 1 }}>
          {label}
        </Body.std>
        <Body.small color="gray4">{text}</Body.small>
      </TouchableRow>
      {!!subtext && (
        <>
          <Row marginTop="micro" style={{ marginLeft: BOX_SIZE + BOX_GAP, gap: 4 }}>
            <Body.tiny color="gray4" numberOfLines={1} style={{ flexShrink: 1 }}>
              {subtext.replace(/[*_#]/g, '')}
            </Body.tiny>
            <Touchable hitSlop={{ bottom: 12, left: 12, right: 12 }} onPress={() => setShowsDetails(true)}>
              <Body.tiny color="actionTextColor" style={{ textDecorationLine: 'underline' }}>
                {t('Universal Shop - product addon - addon more details button', 'More details')}
              </Body.tiny>
            </Touchable>
          </Row>
          <BottomModal
            modalVisible={showsDetails}
            setModalVisible={setShowsDetails}
            rightButtonLabel={t('Universal Shop - product addon detail modal - got it button text', 'GOT IT')}
            onRightButtonPress={() => setShowsDetails(false)}
          >
            <SheetTitle>{label}</SheetTitle>
            <MarkdownBodyText>{subtext}</MarkdownBodyText>
          </BottomModal>
        </>
      )}
    </Block>
  )
}
