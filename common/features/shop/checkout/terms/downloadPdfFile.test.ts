/*
 * Checks which addresses count as a PDF, how a label becomes a file name, and that a download
 * reports both its start and its end.
 */
import { settings } from 'common/base/settings/settings'
import { downloadFile } from 'common/platform/fileDownload'
import { showToast } from 'common/platform/messages/toast'
import { downloadPdfFile, urlIsPdf } from './downloadPdfFile'

jest.mock('common/platform/fileDownload', () => ({ downloadFile: jest.fn() }))
jest.mock('common/platform/messages/toast', () => ({ showToast: jest.fn() }))
jest.mock('common/base/logger')

test('only an address that ends in the extension is a PDF', () => {
  // Capitals are accepted; a query after the extension or a missing dot is not.
  expect(['terms.PDF', 'terms.pdf?page=2', 'termspdf'].map(urlIsPdf)).toEqual([true, false, false])
})

test.each([
  [() => Promise.resolve(), /complete/],
  [() => Promise.reject(new Error('no space')), /went wrong/],
])(
  'a label cannot lead out of the folder, and the guest hears how the download ended',
  async (download, end) => {
    jest.clearAllMocks()
    jest.mocked(downloadFile).mockImplementation(download)
    downloadPdfFile('https://talvero.example/terms.pdf', '/../Terms #2')
    // One turn of the promise queue is enough, since the mocked download has already settled.
    await Promise.resolve()

    // Both slashes and the `#` turn into hyphens, while dots and spaces stay.
    expect(jest.mocked(downloadFile).mock.calls[0]?.[0].fileName).toBe(
      `${settings.app.displayName} -..-Terms -2.pdf`,
    )
    expect(jest.mocked(showToast).mock.calls.map(([{ text }]) => text)).toEqual([
      'Downloading...',
      expect.stringMatching(end),
    ])
  },
)
