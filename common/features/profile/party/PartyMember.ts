import type { Keycard } from '../keycard/Keycard'

export interface PartyMemberInput {
  firstName: string
  lastName: string | null
  /** As "YYYY-MM-DD". */
  dateOfBirth: string | null
  /** Null when a new one is to be issued. */
  keycard: Keycard | null
}

/** Somebody the guest books for. */
export interface PartyMember extends PartyMemberInput {
  id: string
}
