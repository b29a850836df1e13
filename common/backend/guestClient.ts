import {
  type MutationHookOptions,
  type OperationVariables,
  type TypedDocumentNode,
  useMutation,
} from '@apollo/client'
import { observable, reaction } from 'mobx'
import { useSyncExternalStore } from 'react'
import { apolloCache, createApolloCache } from './apolloCache'
import { createKavuBackendApolloClient } from './kavuBackendApollo'

const create = () => createKavuBackendApolloClient(createApolloCache())

const guestClient = observable.box(create(), { deep: false })

/** What belongs to a guest is asked for through a client of their own. Whoever comes next starts with another. */
export const useGuestClient = () =>
  useSyncExternalStore(
    onChange => reaction(() => guestClient.get(), onChange),
    () => guestClient.get(),
  )

/** Its answer and its refreshes reach the questions that the guest has asked. */
export const useGuestMutation = <Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: MutationHookOptions<Data, Variables>,
) => useMutation(document, { client: useGuestClient(), ...options })

/** For a sign-in and a sign-out. What everybody may know stays. */
export function forgetGuestAnswers() {
  guestClient.set(create())
  // Records that came with the guest's own changes; no question leads to them.
  apolloCache.gc()
}
