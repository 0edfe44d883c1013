/** There are 49 numbers in a draw. */
export const canBeDrawn = (value: number): boolean => Number.isInteger(value) && value >= 1 && value <= 49
