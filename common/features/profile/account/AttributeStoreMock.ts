export abstract class AttributeStoreBase {}

/** No backend knows more about a guest than the profile says, so everybody gets the same answers. */
export class AttributeStoreMock extends AttributeStoreBase {
  hasPremium = false
  isDeveloper = false
  isEmployee = false
  isPublic = true

  async refresh() {}

  clearUserData() {}
}
