export type KeycardSystem = 'AXESS' | 'AXESS_DESTINATION' | 'SKIDATA' | 'SKIDATA_DESTINATION' | 'SWISS_PASS'

/** A lift or travel card. */
export interface Keycard {
  type: KeycardSystem
  displayNumber: string
  /** Only for systems that ask for a postal code. */
  zip?: string
}
