import { readdirSync, readFileSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { evaluate, parse } from 'groq-js'
import moment from 'moment-timezone'
import { atOrigin } from '../atOrigin'
import { destinationRecords } from '../destinationRecords'
import { startOfSeason, winterOrSummer } from '../graphql/live/statuses'
import { localNow, localTime } from '../localTime'
import type { Service } from '../Service'

const DOCUMENTS = join(__dirname, 'documents')

/** The CMS keeps these as one text each; in the files they stand readable. */
const JSON_TEXTS = ['searchTermMap', 'rescueArea']

export const cmsService: Service = {
  async describe(request) {
    const { query, params } = questionOf(request)
    const documentType = /_(?:type|id) == ["'](\w+)["']/.exec(query)?.[1]
    return { operation: documentType ?? 'cms', variables: { query, params } }
  },
  async answer(request) {
    const { query, params } = questionOf(request)
    try {
      const value = await evaluate(parse(query, { params }), {
        dataset: [...readDocuments(), ...recordDocuments()],
        params,
      })
      const { origin } = new URL(request.url)
      const body = JSON.stringify({ result: await value.get() }, (_key, value) => atOrigin(value, origin))
      return new Response(body, { headers: { 'content-type': 'application/json' } })
    } catch (error) {
      return Response.json({ error: { description: `${error}` } }, { status: 400 })
    }
  },
}

/** Each parameter stands beside the query, with a dollar before its name and JSON for its value. */
function questionOf(request: Request) {
  const { searchParams } = new URL(request.url)
  const values = [...searchParams].filter(([name]) => name.startsWith('$'))
  const params = Object.fromEntries(values.map(([name, value]) => [name.slice(1), JSON.parse(value)]))
  return { query: searchParams.get('query') ?? '', params }
}

/**
 * Read for each query, so that an edited document shows at the next sync. Where a value has a form for `winter` and
 * one for `summer`, that of the day counts, and the document has changed with the season.
 */
export function readDocuments(now = localNow()) {
  const season = winterOrSummer(now)
  return readdirSync(DOCUMENTS).flatMap(file => {
    const path = join(DOCUMENTS, file)
    const _updatedAt = moment.max(localTime(statSync(path).mtime), startOfSeason(now)).toISOString()
    const documents = [
      JSON.parse(readFileSync(path, 'utf8'), (_key, value) => value?.[season] ?? value),
    ].flat()
    return documents.map(document => {
      const texts = JSON_TEXTS.filter(field => document[field]).map(field => [
        field,
        JSON.stringify(document[field]),
      ])
      return { ...document, ...Object.fromEntries(texts), _updatedAt }
    })
  })
}

/** Editorial documents refer to explore records; what they read of them is the type and the key of an info page. */
const recordDocuments = () =>
  destinationRecords().map(record => ({
    _id: record.id,
    _type: record._type,
    id: 'infoPageId' in record ? { current: record.infoPageId } : undefined,
  }))
