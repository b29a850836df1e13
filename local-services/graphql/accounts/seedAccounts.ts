interface Account {
  id: string
  email: string
  password: string
}

export const seedAccounts = () => ({
  accounts: [{ id: 'user-mira', email: 'mira@talvero.example', password: 'mountains' }] as Account[],
  /** User ids by access token. */
  sessions: new Map<string, string>(),
})
