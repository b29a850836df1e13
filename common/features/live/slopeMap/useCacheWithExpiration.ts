import type { OperationVariables, QueryHookOptions, QueryResult } from '@apollo/client'
import { NavigationContext } from '@react-navigation/native'
import { logError } from 'common/base/logger'
import { useOnResumeListenerEffect } from 'common/core/hooks/effects'
import { deviceStorage } from 'common/platform/storage/deviceStorage'
import { useContext, useEffect, useRef } from 'react'

/** Whoever finds the stamp too old renews it, whatever becomes of the fetch that follows. */
export async function getFetchPolicy(key: string, expirationInSeconds: number) {
  const stamp = Date.parse((await deviceStorage.getItem(key)) ?? '')
  if (Math.trunc((Date.now() - stamp) / 1000) <= expirationInSeconds) return 'cache-first'
  await deviceStorage.setItem(key, new Date().toISOString())
  return 'cache-and-network'
}

interface Expiration {
  /** Of the stamp on the device. */
  key: string
  expirationInSeconds: number
  /** Looks at the stamp when the app returns to the foreground, instead of after every drawing. */
  requeryOnResume?: boolean
}

/** Answers from the cache, and asks the network again when the stamp has run out. */
export function useCacheWithExpiration<Data, Variables extends OperationVariables, Options>(
  useQuery: (options: Options & QueryHookOptions<Data, Variables>) => QueryResult<Data, Variables>,
  options: Options & QueryHookOptions<Data, Variables>,
  { key, expirationInSeconds, requeryOnResume }: Expiration,
) {
  const result = useQuery({ ...options, fetchPolicy: 'cache-first', notifyOnNetworkStatusChange: true })
  const navigation = useContext(NavigationContext)
  const latest = useRef(result)
  latest.current = result

  // A refetch rather than a change of policy: changing it back would drop the request and its failure.
  async function check() {
    // The map in front would find the stamp renewed, and never hear that the fetch has failed.
    if (navigation?.isFocused() === false) return
    try {
      const policy = await getFetchPolicy(key, expirationInSeconds)
      if (policy === 'cache-and-network' && !latest.current.loading) await latest.current.refetch()
    } catch (error) {
      logError(error)
    }
  }
  useEffect(() => {
    if (!requeryOnResume) check()
  })
  useOnResumeListenerEffect(() => {
    if (requeryOnResume) check()
  })

  return result
}
