import { INLINE_SPACE } from '../../language/source-text'
import { numbersForZodiac } from '../../numbers/attribute-contexts'

/**
 * 鸡10 22 34 46各5: the numbers behind the sign are its own. So the sign only names them; it is no selection, and its
 * first number no price. In 鸡10 22各5 it may be one, in 鼠 07 19各5 it cannot.
 */
export function isFollowedByOwnNumbers(text: string, zodiac: { readonly name: string; readonly end: number }): boolean {
  const numbers = LIST.exec(text.slice(zodiac.end, zodiac.end + LONGEST_START))?.[0].match(/\d+/gu) ?? []
  const own = numbersForZodiac(zodiac.name)
  return numbers.length > 0 && numbers.every((number) => own.includes(number.padStart(2, '0')))
}

const GAP = `(?:${INLINE_SPACE}|[.,，、/\\-])+`
const TWO_OR_THREE = `(?:0[1-9]|[1-4][1-46-9])${GAP}\\d{1,2}(?=${INLINE_SPACE}*[各每])|(?:\\d{1,2}${GAP}){2}\\d{1,2}(?!\\d)`
const LIST = new RegExp(`^(?:${INLINE_SPACE}|[:：(（])*(?:${TWO_OR_THREE})`, 'u')
const LONGEST_START = 24
