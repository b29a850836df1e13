/*
 * Pins down what `webPageAddress` makes of an address: plain http becomes https, a missing scheme
 * is added, and other schemes give undefined.
 */
import { webPageAddress } from './webPageAddress'

test.each([
  [
    'https://talvero.example/webcams?from=http://a.example',
    'https://talvero.example/webcams?from=http://a.example',
  ],
  ['http://talvero.example', 'https://talvero.example'],
  [' HTTP://talvero.example/HTTP ', 'https://talvero.example/HTTP'],
  ['www.talvero.example', 'https://www.talvero.example'],
  [
    'talvero.example:8443/menu?next=https://a.example',
    'https://talvero.example:8443/menu?next=https://a.example',
  ],
  ['http://localhost:8080/pay/1', 'https://localhost:8080/pay/1'],
  ['javascript:alert(1)//https://', undefined],
  ['file:///etc/hosts', undefined],
  ['tel:+41811234567', undefined],
])('%s opens %s', (url, address) => {
  // Passed explicitly, so the result doesn't hang on the build type in the settings.
  expect(webPageAddress(url, false)).toBe(address)
})

test('only beta builds open plain pages, and only those of the same machine', () => {
  expect(webPageAddress('http://localhost:8080/pay/1', true)).toBe('http://localhost:8080/pay/1')
  // `localhost` is only the beginning of this host's name.
  expect(webPageAddress('http://localhost.a.example', true)).toBe('https://localhost.a.example')
})
