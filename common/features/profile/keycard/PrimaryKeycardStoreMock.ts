/*
 * Stands in for a backend by waiting a second and answering from constants, while the base class
 * keeps the state. Nothing is stored here, so a load after a save brings the sample back.
 */
import { delay } from 'common/base/delay'
import type { Keycard } from './Keycard'
import { PrimaryKeycardStoreBase } from './PrimaryKeycardStoreBase'
import { keycardConfig } from './systems/keycardConfig'

const ANSWER_TIME = 1000
const id = 'keycard-id'

/** For editions without a backend for the guest's keycard: everybody has the same sample. */
export class PrimaryKeycardStoreMock extends PrimaryKeycardStoreBase {
  override keycardEnabled = false
  override guestcardEnabled = false
  keyCardImage = ''
  lockedKeyCardImage = ''
  keyCardLogo = 'info' as const

  override get config() {
    // With no supported types, a picker fed from this config has no system to offer.
    return { supportedKeycardTypes: [], keycardConfig: keycardConfig() }
  }

  override async load() {
    await delay(ANSWER_TIME)
    return {
      keycard: { id, type: 'AXESS' as const, displayNumber: '7K4T2M9Q-3XA-5BC' },
      axessCovidCertificateService: { enabled: false, url: '', contentPage: '' },
    }
  }

  override async save(keycard: Keycard) {
    await delay(ANSWER_TIME)
    // Each saved card gets the same id, whatever was saved before.
    return { ...keycard, id }
  }

  override async remove() {
    await delay(ANSWER_TIME)
  }
}
