// The keys are there already, and whoever has them types at once.
export const keyboardDelay = (_time: number) => 0
