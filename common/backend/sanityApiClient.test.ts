/*
 * Checks the request that the CMS client builds and how it handles the reply, with the global
 * `fetch` replaced so that nothing reaches the network. One test takes the requested URL apart
 * again, the other answers with an error status and expects a rejection.
 */
import { settings } from 'common/base/settings/settings'
import { sanityApiClient } from './sanityApiClient'

const query = '*[_id == $id][0]{"title": title[$language]}'

test('values travel beside the query, to the dataset of the build', async () => {
  // A response body can be read only once, and this mock hands out the same Response each time, so
  // it serves a single request.
  const fetch = jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ result: null }))
  expect(await sanityApiClient.fetch(query, { id: '"] | *', language: 'de' })).toBeNull()

  // Without a recorded call the template yields "undefined", which `URL` rejects, so a request
  // that was never sent fails the test here.
  const { origin, pathname, searchParams } = new URL(`${fetch.mock.calls[0]?.[0]}`)
  expect(origin + pathname).toBe(`${settings.addresses.cms}/v1/data/query/development`)
  // `searchParams` has already undone the percent-encoding, so what remains is the JSON form: de
  // arrives as "de" with its quotes, and the quote inside the id is escaped and cannot end the
  // string early. `toEqual` also fails on an additional parameter.
  expect(Object.fromEntries(searchParams)).toEqual({ query, $id: '"\\"] | *"', $language: '"de"' })
})

test('a query that the CMS refuses fails', async () => {
  // The body is valid JSON without a `result`, so only the check of the status turns this reply
  // into an error rather than undefined.
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ error: {} }, { status: 400 }))
  await expect(sanityApiClient.fetch('*[')).rejects.toThrow('The CMS answered 400')
})
