/** What belongs to one guest alone. It comes into being at the first look, so nobody needs to be told of new guests. */
export class PerUser<T> {
  private belongings = new Map<string, T>()

  constructor(private create: (userId: string) => T) {}

  of(userId: string) {
    const known = this.belongings.get(userId)
    if (known !== undefined) return known
    const created = this.create(userId)
    this.belongings.set(userId, created)
    return created
  }

  set(userId: string, value: T) {
    this.belongings.set(userId, value)
  }
}
