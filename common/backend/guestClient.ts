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

/** For a sign-in and a sign-out. What everybody may know stays. */
export function forgetGuestAnswers() {
  guestClient.set(create())
  // Records that came with the guest's own changes; no question leads to them.
  apolloCache.gc()
}
