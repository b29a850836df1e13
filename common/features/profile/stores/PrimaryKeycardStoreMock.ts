/** This edition has no backend for keycards of the profile. */
export class PrimaryKeycardStoreMock {
  enabled = false

  async loadKeycard() {}

  clearUserData() {}
}
