/** There are 49 numbers in a draw. */
export const LAST_NUMBER = 49

/** Part of a pattern: 1 to 49, also 01 to 09. */
export const LEGAL_NUMBER = '(?:0?[1-9]|[1-4]\\d)'

export const isLegalNumber = (written: string): boolean => ONLY_LEGAL_NUMBER.test(written)

const ONLY_LEGAL_NUMBER = new RegExp(`^${LEGAL_NUMBER}$`)

/** 5 is written 05. */
export const numberCode = (value: number): string => String(value).padStart(2, '0')

export const canBeDrawn = (value: number): boolean => Number.isInteger(value) && value >= 1 && value <= LAST_NUMBER
