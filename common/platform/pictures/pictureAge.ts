import type { ReactNode } from 'react'

/** The address of a picture that is renewed, such as a webcam's, ends with the time. */
export const timeInAddress = (uri: string) => /[?&](\d{4}-\d\d-\d\dT[\d:.]+Z)$/.exec(uri)?.[1]

/** Draws the age of a picture that could not be renewed. Its words need the theme, so they come from an upper floor. */
export const pictureAge: { draw: (time: string) => ReactNode } = { draw: () => null }
