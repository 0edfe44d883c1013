/** The highest price of one unit, inclusive. */
export const SEMANTIC_MAX_UNIT_PRICE = 1_000_000

/** A number as the shortest decimal text that reads back as the same number. */
export function decimalText(value: number): string {
  return String(value)
}

/** The number that a decimal text tells; NaN for anything else, an empty text included. */
export function decimalValue(text: string): number {
  return /^-?\d+(?:\.\d+)?$/.test(text) ? Number(text) : Number.NaN
}

/** Unit price times count, without the faults of binary fractions; NaN where no exact answer fits a number. */
export function semanticCountedAmount(unitAmount: number, count: number): number {
  if (!Number.isFinite(unitAmount) || !isWholeCount(count)) return Number.NaN
  const { coefficient, exponent } = decimalAmountCoefficient(unitAmount)
  return nearestNumber({ coefficient: coefficient * BigInt(count), exponent })
}

/** Whether unit price times count is the subtotal to the last digit. */
export function semanticCountedAmountMatches(unitAmount: number, count: number, subtotal: number): boolean {
  if (!Number.isFinite(unitAmount) || !Number.isFinite(subtotal) || !isWholeCount(count)) return false
  const unit = decimalAmountCoefficient(unitAmount)
  const total = decimalAmountCoefficient(subtotal)
  const exponent = Math.min(unit.exponent, total.exponent)
  return coefficientAt(exponent, unit) * BigInt(count) === coefficientAt(exponent, total)
}

/** 0.1 and 0.2 are 0.3; NaN where no exact answer fits a number. */
export function exactSum(amounts: readonly number[]): number {
  if (!amounts.every(Number.isFinite)) return Number.NaN
  // Whole amounts add up exactly as long as no sum on the way can leave the safe range.
  const size = amounts.reduce((sum, amount) => sum + Math.abs(amount), 0)
  if (size <= Number.MAX_SAFE_INTEGER && amounts.every(Number.isInteger)) {
    return amounts.reduce((sum, amount) => sum + amount, 0)
  }

  const decimals = amounts.map(decimalAmountCoefficient)
  const exponent = decimals.reduce((lowest, decimal) => Math.min(lowest, decimal.exponent), 0)
  return nearestNumber({
    coefficient: decimals.reduce((sum, decimal) => sum + coefficientAt(exponent, decimal), 0n),
    exponent,
  })
}

/** Why the amounts told for one scope are not one price; nothing when they are. */
export function validateSemanticBoundPriceAmounts(amounts: readonly number[]): string[] {
  const [amount, ...others] = amounts
  if (amount === undefined) return ['missing-amount']
  // Two equal amounts are two prices as well.
  if (others.length > 0) return ['amount-scope-conflict']
  if (!Number.isFinite(amount) || amount <= 0) return ['non-positive-amount']
  return amount <= SEMANTIC_MAX_UNIT_PRICE ? [] : ['amount-exceeds-limit']
}

/** The exact value of a decimal text: the coefficient times ten to the power of the exponent. */
interface DecimalAmountCoefficient {
  readonly coefficient: bigint
  readonly exponent: number
}

/** 12.5 is 125 tenths. The value must be finite. */
function decimalAmountCoefficient(value: number): DecimalAmountCoefficient {
  const [mantissa = '', power = '0'] = String(value).split('e')
  const [whole = '', fraction = ''] = mantissa.split('.')
  return { coefficient: BigInt(whole + fraction), exponent: Number(power) - fraction.length }
}

/** The coefficient of the same value under a lower exponent. */
function coefficientAt(exponent: number, decimal: DecimalAmountCoefficient): bigint {
  return decimal.coefficient * 10n ** BigInt(decimal.exponent - exponent)
}

const nearestNumber = ({ coefficient, exponent }: DecimalAmountCoefficient): number =>
  finiteOrNaN(Number(`${coefficient}e${exponent}`))

const finiteOrNaN = (value: number): number => (Number.isFinite(value) ? value : Number.NaN)

const isWholeCount = (count: number): boolean => Number.isSafeInteger(count) && count >= 0
