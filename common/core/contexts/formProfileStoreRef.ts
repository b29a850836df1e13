/** What forms need of the profile store to fill in answers. */
export interface AutofillSource {
  profile?: object | null
}

let profileStoreRef: AutofillSource | null = null

/** Holds for the forms that are created from now on. */
export function setFormProfileStoreRef(profileStore: AutofillSource) {
  profileStoreRef = profileStore
}

export const getFormProfileStoreRef = () => profileStoreRef
