/*
 * Pins what `webPageAddress` makes of an address: http and bare hosts turn into https, other
 * schemes give undefined, and beta builds keep http for local hosts.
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
  // `false` keeps the result independent of the build type in the settings.
  expect(webPageAddress(url, false)).toBe(address)
})

test.each(['http://localhost:8080/pay/1', 'http://192.168.1.20:8080/pay/1'])(
  'beta builds open %s of the local services as it is',
  page => expect(webPageAddress(page, true)).toBe(page),
)

test('and no other plain page', () => {
  // The host has to end right after `localhost`. Here a dot follows, so this one gets https even
  // in a beta build.
  expect(webPageAddress('http://localhost.a.example', true)).toBe('https://localhost.a.example')
})
