/*
 * Completes TokenStoreBase without any requests: the list loads empty, while redeeming and
 * activating fail and take the base's error paths.
 */
import { TokenStoreBase } from './TokenStoreBase'

/** For editions without a backend for tokens. */
export class TokenStoreMock extends TokenStoreBase {
  override enabled = false

  override async load() {
    return []
  }

  override redeem() {
    return Promise.reject(new Error('Not implemented'))
  }

  override activate() {
    return Promise.reject(new Error('Not in use'))
  }
}
