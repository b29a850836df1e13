/** Only browsers have this button; a phone's own one reaches open modals and the navigation by itself. */
export const onBrowserBack: OnBrowserBack = () => () => {}

/** The handler says whether it took the press. Returns what takes it off again. */
export type OnBrowserBack = (handler: () => boolean) => () => void
