/** Of the cards of a carousel. */
export interface TalveroCardSize {
  width: number
  height: number
  /** How much of the height the picture takes, from 0 to 1. */
  imageToTextRatioPercentage: number
}
