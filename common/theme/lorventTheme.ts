/**
 * Slope and tour colours of the second edition. The slope map and the tour lines of every edition are drawn
 * in them, so that a guest finds the same colours in the whole region.
 */
export const lorventTheme = {
  colors: {
    snowPark: '#F29B38',
    slopeEasy: '#2F7FC1',
    slopeIntermediate: '#C62828',
    slopeDifficult: '#101A20',
    freeride: '#F2C230',
    tourVeryEasy: '#4CB07A',
    tourEasy: '#2F7FC1',
    tourIntermediate: '#C62828',
    tourDifficult: '#101A20',
    tourAccessTrail: '#6A7A83',
  },
} as const
