/** Whatever a tap has opened takes no second one for this long: nobody has read it yet. */
export const DOUBLE_TAP = 500
