/** The only clock and dice of the ledger; tests set the system clock. */
export const currentTimeMs = (): number => Date.now()

/** The time that records bear: 2026-10-17T13:35:02.114Z. */
export const now = (): string => new Date(currentTimeMs()).toISOString()

/** Measures how long something takes; it never runs backwards. */
export const intakeClock = (): number => performance.now()

/** What an id begins with tells what it names. */
type IdPrefix =
  | 'android-order'
  | 'android-source-message'
  | 'android-submission-source'
  | 'android-edited-fact'
  | 'android-order-insertion'
  | 'continued-fact'
  | 'draft-continuation'
  | 'declarant'
  | 'plan'
  | 'pricing'
  | 'replacement'
  | 'risk'
  | 'hedge-draft'
  | 'settlement'

/** plan-1792245302114-4k09zq7 */
export function id(prefix: IdPrefix): string {
  const dice = Array.from({ length: 7 }, () => DIGITS.charAt(Math.floor(Math.random() * DIGITS.length)))
  return `${prefix}-${currentTimeMs()}-${dice.join('')}`
}

const DIGITS = '0123456789abcdefghijklmnopqrstuvwxyz'
