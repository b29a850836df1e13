/*
 * Checks that a value or picture a code cannot hold is left out, while the barcode's text stays.
 */
import { screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import Svg from 'react-native-svg'
import { Barcode } from './Barcode'
import { QrCode } from './QrCode'

// In turn: an even count of digits, an odd count, letters, and 200 digits, whose 1829 units leave
// less than a fifth of a point each in 350.
test.each([
  ['456070514171', 1],
  ['12345', 0],
  ['TLV-12', 0],
  ['12'.repeat(100), 0],
])('the barcode of %s has %i picture, and always its text', (value, pictures) => {
  renderWithTheme(<Barcode value={value} height={70} maxWidth={350} />)

  expect(screen.UNSAFE_queryAllByType(Svg)).toHaveLength(pictures)
  expect(screen.getByText(value)).toBeTruthy()
})

test('an empty text has no QR code', () => {
  renderWithTheme(<QrCode value="" size={100} />)

  expect(screen.UNSAFE_queryAllByType(Svg)).toEqual([])
})
