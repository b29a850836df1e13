// The screen of a phone, for the app's code where there is none.
export const screenWidth = 390
export const contentWidth = 358
