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
import type { LastAnswers } from './lastAnswersLink'

function createGuest() {
  const lastAnswers: LastAnswers = new Map()
  return { client: createKavuBackendApolloClient(createApolloCache(), { lastAnswers }), lastAnswers }
}

const guest = observable.box(createGuest(), { deep: false })

/**
 * What belongs to a guest is asked for through a client of their own, and what it has been told stays at hand. Whoever
 * comes next starts with another.
 */
export const useGuest = () =>
  useSyncExternalStore(
    onChange => reaction(() => guest.get(), onChange),
    () => guest.get(),
  )

/** Its answer and its refreshes reach the questions that the guest has asked. */
export const useGuestMutation = <Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: MutationHookOptions<Data, Variables>,
) => useMutation(document, { client: useGuest().client, ...options })

/** For a sign-in and a sign-out. What everybody may know stays. */
export function forgetGuestAnswers() {
  guest.set(createGuest())
  // Records that came with the guest's own changes; no question leads to them.
  apolloCache.gc()
}
