import { showToastLongCenter } from 'common/core/feedback/toasts'
import { t } from 'i18next'

/** A map without its style is an empty area, which would read as "nothing here". */
export const sayMapFailed = () =>
  showToastLongCenter(
    t(
      'MapBoxMap - Not loaded',
      'The map could not be loaded. Please check your internet connection and open it again.',
    ),
  )
