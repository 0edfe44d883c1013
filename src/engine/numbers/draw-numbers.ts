/** There are 49 numbers in a draw. */
export const LAST_NUMBER = 49

export const canBeDrawn = (value: number): boolean => Number.isInteger(value) && value >= 1 && value <= LAST_NUMBER
