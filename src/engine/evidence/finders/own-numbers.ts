import { INLINE_SPACE } from '../../language/source-text'
import { numbersForZodiac } from '../../numbers/attribute-contexts'

/**
 * 鸡10 22 34 46各5: the numbers behind the sign are its own. So the sign only names them; it is no selection, and its
 * first number no price. Two such numbers may be chance, as in 鸡10 22各5.
 */
export function isFollowedByOwnNumbers(text: string, zodiac: { readonly name: string; readonly end: number }): boolean {
  const [, ...numbers] = THREE_NUMBERS.exec(text.slice(zodiac.end, zodiac.end + LONGEST_START)) ?? []
  const own = numbersForZodiac(zodiac.name)
  return numbers.length > 0 && numbers.every((number) => own.includes(number.padStart(2, '0')))
}

const GAP = `(?:${INLINE_SPACE}|[.,，、/\\-])+`
const THREE_NUMBERS = new RegExp(`^(?:${INLINE_SPACE}|[:：(（])*(\\d{1,2})${GAP}(\\d{1,2})${GAP}(\\d{1,2})(?!\\d)`, 'u')
const LONGEST_START = 24
