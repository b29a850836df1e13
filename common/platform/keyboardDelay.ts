/** For the first field of a screen that takes `time` to come in: a keyboard that rises meanwhile makes it stutter. */
export const keyboardDelay = (time: number) => time
