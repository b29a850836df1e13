/*
 * Tells PDF links apart and downloads them under a readable name, with toasts for the start and
 * the end. The caller gets nothing to wait for: a failure is logged and shown here.
 */
import { logError } from 'common/base/logger'
import { settings } from 'common/base/settings/settings'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { downloadFile } from 'common/platform/fileDownload'
import { t } from 'i18next'

/** What would lead into another folder, or end the name where it is read as an address. */
const NOT_IN_FILE_NAMES = /[/\\:*?"<>|#%]/g

/**
 * Looks at the very end of the address, so `terms.pdf?page=2` does not count.
 */
export const urlIsPdf = (url: string) => /\.pdf$/i.test(url)

export function downloadPdfFile(url: string, label: string) {
  // Cleaned before `.pdf` is added, and used as the title too. The label `A/B #1` ends up as `A-B
  // -1`.
  const name = `${settings.app.displayName} ${label}`.replace(NOT_IN_FILE_NAMES, '-')
  showToastLongCenter(t('Download PDF file - start download text', 'Downloading...'))
  downloadFile({
    url,
    fileName: `${name}.pdf`,
    mimeType: 'application/pdf',
    title: name,
    description: t('Download PDF file - fetch description', 'File downloaded by download manager'),
  }).then(
    () => showToastLongCenter(t('Download PDF file - download complete text', 'Download complete')),
    error => {
      logError(error)
      showToastLongCenter(
        t(
          'Download PDF file - error text',
          'Something went wrong downloading the .pdf file, please try again later',
        ),
      )
    },
  )
}
