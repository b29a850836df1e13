import {
  NetworkStatus,
  type OperationVariables,
  type QueryHookOptions,
  type QueryResult,
  type TypedDocumentNode,
  useQuery,
} from '@apollo/client'
import { NavigationContext } from '@react-navigation/native'
import { useCallback, useContext, useMemo, useRef } from 'react'
import { currentGuest } from './apolloCache'
import { useOnReturn } from './useOnReturn'

export interface ScreenQueryOptions<Data, Variables extends OperationVariables>
  extends QueryHookOptions<Data, Variables> {
  /** The answer does not age: when the guest comes back, only a failed query is asked again. */
  isLasting?: boolean
}

/**
 * A query that is asked again when the guest comes back to its screen, and polled only while that is in front. While
 * the new answer is on its way, and when it fails, `data` stays as it was.
 */
export function useScreenQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  { isLasting, ...options }: ScreenQueryOptions<Data, Variables> = {},
): QueryResult<Data, Variables> {
  const navigation = useContext(NavigationContext)
  const skipPollAttempt = useCallback(() => !(navigation?.isFocused() ?? true), [navigation])
  // Only with its errors does an answer tell which of its parts are missing.
  const result = useQuery(document, { ...options, skipPollAttempt, errorPolicy: 'all' })

  const isAskedByItself = useRef(false)
  useOnReturn({
    async ask() {
      if (options.skip) return
      isAskedByItself.current = true
      await result.refetch().finally(() => {
        isAskedByItself.current = false
      })
    },
    isAnswered() {
      const { networkStatus, error, errors } = result.observable.getCurrentResult(false)
      return networkStatus === NetworkStatus.ready && !error && !errors?.length
    },
    isLasting,
  })

  const shown = useRef<Shown<Data>>(undefined)
  return useMemo(() => {
    const { loading, error, networkStatus } = result
    shown.current = whatToShow(result, options.skip ? undefined : shown.current)
    const { data } = shown.current
    return {
      ...result,
      data,
      // A guest who has not asked for anything need not see that something loads.
      loading: loading && !(data && isAskedByItself.current),
      // Screens show what they get; only a request that brought no answer reaches them as an error.
      error: error?.networkError ? error : undefined,
      networkStatus: error && !error.networkError ? NetworkStatus.ready : networkStatus,
    }
  }, [result, options.skip])
}

interface Shown<Data> {
  data?: Data
  variables: string
  guest: number
}

function whatToShow<Data>(
  result: Pick<QueryResult<Data>, 'data' | 'loading' | 'error' | 'variables'>,
  last?: Shown<Data>,
): Shown<Data> {
  const { data, loading, error } = result
  const variables = JSON.stringify(result.variables)
  const guest = currentGuest()
  const before = last?.variables === variables ? last : undefined

  if (loading || error?.networkError) {
    // Until the backend has answered the new guest, the client goes on to give what it has told the one before.
    if (before && before.guest !== guest) return { ...before, data: undefined }
    return { data: before?.data ?? data, variables, guest }
  }
  const known = before?.guest === guest ? before.data : undefined
  return { data: error || !data ? withoutGaps(data, known) : data, variables, guest }
}

/** An answer with errors lacks some parts; those of before stay. */
function withoutGaps<Data>(data?: Data, known?: Data) {
  if (!data || !known) return data ?? known
  const parts = Object.entries(data).map(([name, part]) => [name, part ?? known[name as keyof Data] ?? null])
  return Object.fromEntries(parts) as Data
}
