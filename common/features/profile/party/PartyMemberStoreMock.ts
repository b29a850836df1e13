/*
 * Gives the base store its settings, the standard age classes and both keycard configurations,
 * while loading yields null and changes fail.
 */
import { keycardConfig, noKeycardConfig } from '../keycard/systems/keycardConfig'
import { PartyMemberStoreBase, type PartyMemberStoreConfig } from './PartyMemberStoreBase'
import { standardAdultType, standardPersonTypes } from './partyMemberTypes'

/** For editions without a backend for groups: it knows no members and refuses every change. */
export class PartyMemberStoreMock extends PartyMemberStoreBase {
  override enabled = false

  override get config(): PartyMemberStoreConfig {
    return {
      defaultMemberType: standardAdultType(),
      memberTypes: standardPersonTypes(),
      supportedKeycardTypes: [],
      keycardConfig: keycardConfig(),
      noKeycardConfig: noKeycardConfig(),
    }
  }

  override async load() {
    return null
  }

  /**
   * Rejects instead of throwing, so the caller meets the failure where it awaits the promise. For
   * a refused update, party.test.ts expects `updatePartyMember` to resolve to false.
   */
  override create() {
    return Promise.reject(new Error('Create not implemented yet'))
  }

  override update() {
    return Promise.reject(new Error('Update not implemented yet'))
  }

  override remove() {
    return Promise.reject(new Error('Remove not implemented yet'))
  }
}
