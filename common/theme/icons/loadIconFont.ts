/** Phones have the icon font in the app's package. */
export const loadIconFont = () => {}
