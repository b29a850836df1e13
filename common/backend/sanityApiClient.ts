import { fetchInTime } from 'common/base/fetchInTime'
import { settings } from 'common/base/settings/settings'

export const sanityApiClient = {
  /**
   * Gives what a GROQ query selects, null when that is nothing. Values travel as parameters (`$language`), never
   * inside the query's text, where they could change what it asks.
   */
  async fetch<Result>(query: string, params: Record<string, unknown> = {}): Promise<Result> {
    const values = Object.entries(params).map(([name, value]) => [`$${name}`, JSON.stringify(value ?? null)])
    const search = new URLSearchParams([['query', query], ...values])
    const response = await fetchInTime(
      `${settings.addresses.cms}/v1/data/query/${settings.services.sanity.dataset}?${search}`,
    )
    if (!response.ok) throw new Error(`The CMS answered ${response.status}`)
    const { result } = await response.json()
    return result
  },
}
