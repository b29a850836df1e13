import {
  NetworkStatus,
  type OperationVariables,
  type QueryHookOptions,
  type QueryResult,
  type TypedDocumentNode,
  useQuery,
} from '@apollo/client'
import { NavigationContext } from '@react-navigation/native'
import { observable } from 'mobx'
import { useCallback, useContext, useMemo, useRef } from 'react'
import { useGuestClient } from './guestClient'
import { kavuBackendApollo } from './kavuBackendApollo'
import { type LastAnswers, questionOf } from './lastAnswersLink'
import { useOnReturn } from './useOnReturn'

export interface ScreenQueryOptions<Data, Variables extends OperationVariables>
  extends QueryHookOptions<Data, Variables> {
  /** The answer does not age: when the guest comes back, only a failed query is asked again. */
  isLasting?: boolean
}

/** All screens that show what is public show the same. */
const publicAnswers: LastAnswers = observable.map({}, { deep: false })

/** When the last whole answer came, for public ones that don't tell it themselves. For observers. */
export const timeOfAnswer = (operationName: string) => publicAnswers.get(questionOf(operationName))?.time

/**
 * A query that is asked again when the guest comes back to its screen, and polled only while that is in front. While
 * the new answer is on its way, and when it fails, `data` stays as it was. The next guest starts without it, unless it
 * is public.
 */
export function useScreenQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  { isLasting, ...options }: ScreenQueryOptions<Data, Variables> = {},
  isPublic = false,
): QueryResult<Data, Variables> {
  const navigation = useContext(NavigationContext)
  const skipPollAttempt = useCallback(() => !(navigation?.isFocused() ?? true), [navigation])
  const guestClient = useGuestClient()
  const client = isPublic ? kavuBackendApollo : guestClient
  const asked = useMemo(
    () => ({
      client,
      context: { lastAnswers: client === kavuBackendApollo ? publicAnswers : (new Map() as LastAnswers) },
    }),
    [client],
  )
  const result = useQuery(document, {
    ...options,
    ...asked,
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

  return useMemo(() => {
    const { data, loading, error, networkStatus } = result
    return {
      ...result,
      // A guest who has not asked for anything need not see that something loads.
      loading: loading && !(data && isAskedByItself.current),
      // Screens show what they get; only a request that brought no answer reaches them as an error.
      error: error?.networkError ? error : undefined,
      networkStatus: error && !error.networkError ? NetworkStatus.ready : networkStatus,
    }
  }, [result])
}
