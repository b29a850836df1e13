import type { FileDownload } from './fileDownload'

/** The browser shows how the download goes on, and tells the page nothing of it. */
export async function downloadFile({ url, fileName }: FileDownload) {
  Object.assign(document.createElement('a'), { href: url, download: fileName, target: '_blank' }).click()
}
