/*
 * Checks what the scan handler does with a text: open the redemption, complain, or keep looking. A
 * helper runs the handler once with mocked navigation and toasts and sums up the three effects,
 * which the tables then compare.
 */
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { navigate } from 'common/core/navigation/NavigationService'
import { readQRCode } from './readQRCode'

jest.mock('common/core/navigation/NavigationService', () => ({ navigate: jest.fn() }))
jest.mock('common/core/feedback/toasts')

const payload = { userId: 'u', offerId: 'o', signature: 's', more: 1 }

/**
 * Calls are cleared first, so the result tells of this scan alone. `opened` holds the parameters
 * of the first navigation and is undefined if there was none.
 */
function scan(text: string) {
  jest.clearAllMocks()
  const hideScanner = jest.fn()
  readQRCode(hideScanner)(text)
  return {
    opened: jest.mocked(navigate).mock.calls[0]?.[1],
    complained: jest.mocked(showToastLongCenter).mock.calls.length > 0,
    closed: hideScanner.mock.calls.length > 0,
  }
}

// A payload is passed on whole, including members that nobody asked for, and everything after
// "code=" belongs to the code, even a further "&from=inn".
test.each([
  [JSON.stringify(payload), null, payload],
  ['https://talvero.example/card?code=TLV-1', 'TLV-1', null],
  ['https://talvero.example/card?code=TLV-1&from=inn', 'TLV-1&from=inn', null],
])('%s opens the redemption', (text, offlineQrCode, onlineQrCode) => {
  expect(scan(text)).toEqual({ opened: { offlineQrCode, onlineQrCode }, complained: false, closed: true })
})

// A bare code is no link, three of the texts are JSON but no payload, and the last two lack a
// signature or have an offerId that is not a string.
test.each([
  'TLV-1',
  '42',
  'null',
  '[]',
  '{"userId":"u","offerId":"o"}',
  '{"userId":"u","offerId":{"$ne":0},"signature":"s"}',
])('%s is not valid', text => {
  expect(scan(text)).toEqual({ opened: undefined, complained: true, closed: true })
})

test.each(['https://talvero.example/card', 'https://talvero.example/card?code='])(
  'at %s the scanner keeps looking',
  text => {
    expect(scan(text)).toEqual({ opened: undefined, complained: false, closed: false })
  },
)
