/** There are 49 numbers in a draw. */
export const LAST_NUMBER = 49

/** 5 is written 05. */
export const numberCode = (value: number): string => String(value).padStart(2, '0')

export const canBeDrawn = (value: number): boolean => Number.isInteger(value) && value >= 1 && value <= LAST_NUMBER
