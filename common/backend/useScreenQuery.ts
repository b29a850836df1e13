import {
  NetworkStatus,
  type OperationVariables,
  type QueryHookOptions,
  type QueryResult,
  type TypedDocumentNode,
  useQuery,
} from '@apollo/client'
import { NavigationContext } from '@react-navigation/native'
import { observable, untracked } from 'mobx'
import { useCallback, useContext, useMemo, useRef } from 'react'
import { useGuest } from './guestClient'
import { kavuBackendApollo } from './kavuBackendApollo'
import { type LastAnswers, lastingParts, questionOf } from './lastAnswersLink'
import { useOnReturn } from './useOnReturn'

export interface ScreenQueryOptions<Data, Variables extends OperationVariables>
  extends QueryHookOptions<Data, Variables> {
  /** The answer does not age: when the guest comes back, only a failed query is asked again. */
  isLasting?: boolean
  /** The part that would do harm if it were old: each opened screen starts without it. */
  momentary?: keyof Data & string
}

const everybody = {
  client: kavuBackendApollo,
  lastAnswers: observable.map({}, { deep: false }) as LastAnswers,
}

/** How old a part is, for public answers that don't tell it themselves. For observers. */
export const timeOfAnswer = (operationName: string, part: string) =>
  everybody.lastAnswers.get(questionOf(operationName))?.times[part]

/**
 * A query that is asked again when the guest comes back to its screen, and polled only while that is in front. While
 * the new answer is on its way, and when it fails, `data` is what was told last, be it on a screen that was closed since.
 * `errors` are those of parts that were never told, and `times` say how old each part is. The next guest starts without
 * it, unless it is public.
 */
export function useScreenQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  { isLasting, momentary, ...options }: ScreenQueryOptions<Data, Variables> = {},
  isPublic = false,
): QueryResult<Data, Variables> & { times: Record<string, number> } {
  const navigation = useContext(NavigationContext)
  const skipPollAttempt = useCallback(() => !(navigation?.isFocused() ?? true), [navigation])
  const guest = useGuest()
  const { client, lastAnswers } = isPublic ? everybody : guest
  const result = useQuery(document, {
    ...options,
    client,
    context: { lastAnswers, momentary },
    skipPollAttempt,
    // Only with its errors does an answer tell which of its parts are missing.
    errorPolicy: 'all',
  })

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

  const { fetchPolicy } = options
  const question = options.skip ? '' : questionOf(result.observable.queryName ?? '', result.variables)
  return useMemo(() => {
    const { loading, error, networkStatus } = result
    const last = untracked(() => lastAnswers.get(question))
    const known = lastingParts(last?.data, momentary) as Data | undefined
    // Somebody else may have asked the same since. What comes through the cache is the latest by itself.
    const isLatest = momentary || fetchPolicy
    const data = isLatest ? (result.data ?? known) : (known ?? result.data)
    return {
      ...result,
      data,
      errors: last?.untold.length ? last.untold : undefined,
      times: last?.times ?? {},
      // A guest who has not asked for anything need not see that something loads.
      loading: loading && !(data && isAskedByItself.current),
      // Screens show what they get; only a request that brought no answer reaches them as an error.
      error: error?.networkError ? error : undefined,
      networkStatus: error && !error.networkError ? NetworkStatus.ready : networkStatus,
    }
  }, [result, question, lastAnswers, momentary, fetchPolicy])
}
