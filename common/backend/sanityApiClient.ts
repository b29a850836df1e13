import { fetchInTime } from 'common/base/fetchInTime'
import { settings } from 'common/base/settings/settings'
import { servicesUrl } from 'common/platform/servicesUrl'

export const sanityApiClient = {
  /**
   * Gives what a GROQ query selects, null when that is nothing. Values travel as parameters (`$language`), never
   * inside the query's text, where they could change what it asks.
   */
  async fetch<Result>(query: string, params: Record<string, unknown> = {}): Promise<Result> {
    const { projectId, dataset } = settings.services.sanity
    const response = await fetchInTime(`${servicesUrl}/cms/${projectId}/${dataset}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ query, params }),
    })
    if (!response.ok) throw new Error(`The CMS answered ${response.status}`)
    const { result } = await response.json()
    return result
  },
}
