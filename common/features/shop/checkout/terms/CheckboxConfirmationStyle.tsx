/*
 * Lists the terms that apply to an order as links, with one checkbox to accept them all. It keeps
 * no state: the parent passes in whether they are accepted and gets the wanted value back on a
 * press. Opening a document does not touch the checkbox.
 */
import { Block } from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { openWebsite } from 'common/core/navigation/outsideLinks'
import { isAndroid } from 'common/theme/screenMetrics'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { CheckboxItem } from '../../cards/CheckboxItem'
import type { ShopGeneralTermsAndConditions } from '../UniversalShopCheckoutStore'
import { downloadPdfFile, urlIsPdf } from './downloadPdfFile'

/**
 * A text of its own, so that it keeps the normal colour beside the coloured label.
 */
const BULLET = '  • '

interface CheckboxConfirmationStyleProps {
  /**
   * Null or missing gives no rows, yet the checkbox stays. Each `link` also serves as the React
   * key, so no two may be the same.
   */
  generalTermsAndConditions?: ShopGeneralTermsAndConditions[] | null
  confirmed?: boolean
  /**
   * Receives the opposite of `confirmed`. The box changes only once the parent passes that value
   * back.
   */
  onConfirm?: (confirmed: boolean) => void
  noMarginTop?: boolean
}

/** The terms of an order to read, and the box that accepts them. */
export function CheckboxConfirmationStyle({
  generalTermsAndConditions,
  confirmed = false,
  onConfirm,
  noMarginTop,
}: CheckboxConfirmationStyleProps) {
  // The label goes along for the download, where it becomes part of the file name. Elsewhere the
  // link alone is enough.
  const open = ({ link, label }: ShopGeneralTermsAndConditions) => {
    // Not every browser on Android shows a PDF.
    if (isAndroid && urlIsPdf(link)) downloadPdfFile(link, label)
    else openWebsite(link)
  }

  return (
    <Block marginTop={noMarginTop ? 'none' : 'std'}>
      <Body.std>
        {t(
          'Universal shop - Universal shop terms and conditions - Text',
          'The following terms & conditions apply for your order:',
        )}
      </Body.std>
      <Block marginVertical="tiny">
        {generalTermsAndConditions?.map(terms => (
          <TouchableRow
            key={terms.link}
            accessibilityRole="link"
            paddingVertical="tiny"
            onPress={() => open(terms)}
          >
            <Body.std>
              {BULLET}
              <Body.std color="actionTextColor">{terms.label}</Body.std>
            </Body.std>
          </TouchableRow>
        ))}
      </Block>
      <CheckboxItem
        id="terms"
        label={t(
          'Universal shop - Universal shop terms and conditions - Checkbox',
          'Please accept terms & conditions to continue',
        )}
        checked={confirmed}
        onPress={() => onConfirm?.(!confirmed)}
      />
    </Block>
  )
}
