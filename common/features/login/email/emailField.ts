export const isValidEmailRegex = /^[^\s@]+@[^\s@]+\.[^\s@]+$/

export const emailKeyboard = {
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoCorrect: false,
  autoComplete: 'email',
} as const
