import { showToastLongCenter } from 'common/core/feedback/toasts'
import { t } from 'i18next'

/** A map without its style is an empty area, which would read as "nothing here". */
export const sayMapFailed = (isPageOutdated?: boolean) =>
  showToastLongCenter(
    isPageOutdated
      ? t(
          'MapBoxMap - Page outdated',
          'There is a new version of this page. Please load it anew to see the map.',
        )
      : t(
          'MapBoxMap - Not loaded',
          'The map could not be loaded. Please check your internet connection and open it again.',
        ),
  )
