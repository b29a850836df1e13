import type { OperationVariables, QueryHookOptions, QueryResult } from '@apollo/client'
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useOnReturn } from './focus'

/** Asks again at the interval while the screen is in front, and at once when the guest comes back to it. */
export function usePolledQuery<Data, Variables extends OperationVariables, Options>(
  useQuery: (options: Options & QueryHookOptions<Data, Variables>) => QueryResult<Data, Variables>,
  options: Options & QueryHookOptions<Data, Variables>,
  pollInterval: number,
) {
  const navigation = useNavigation()
  // Another interval would be another query to the client, and be asked for at once.
  const [skipPollAttempt] = useState(() => () => !navigation.isFocused())
  const result = useQuery({ ...options, pollInterval, skipPollAttempt })
  useOnReturn(() => result.refetch())
  return result
}
