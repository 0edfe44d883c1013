import { SEMANTIC_HAN_DIGIT_ALIASES, SEMANTIC_HAN_MAGNITUDE_ALIASES } from './slot-values'

// Sets of characters, for use inside [ ]. They hold the financial forms too: 壹, 佰.

export const HAN_DIGITS = [...SEMANTIC_HAN_DIGIT_ALIASES.keys()].join('')
export const HAN_MAGNITUDES = '十百千万萬京垓拾佰仟'
/** All of which a number in Han characters is made. */
export const HAN_NUMERALS = `${HAN_DIGITS}${HAN_MAGNITUDES}`

/** 零五 is 05; nothing where the text holds more than digits. */
export function decimalDigits(text: string): string | undefined {
  const digits = text.replace(/\D/gu, (character) => SEMANTIC_HAN_DIGIT_ALIASES.get(character) ?? character)
  return /^\d+$/.test(digits) ? digits : undefined
}

/** 三万五千二 is 35200, 百五 150. Digits may stand among the numerals: 1万2. */
export function hanNumeralValue(text: string): number {
  const digit = SEMANTIC_HAN_DIGIT_ALIASES.get(text)
  if (digit) return Number(digit)

  const numeral = text
    .replace(/[萬拾佰仟]/gu, (magnitude) => SEMANTIC_HAN_MAGNITUDE_ALIASES.get(magnitude) ?? magnitude)
    .replace(/^百(?=[二三四五六七八九]$)/u, '一百')
  const [first = '', second, ...more] = numeral.split('万')
  const high = LEADING_ZERO.test(first) ? undefined : readSection(first)
  if (!high || more.length > 0) return Number.NaN
  if (second === undefined) return high.lastUnit ? positive(high.units + high.last * high.place) : Number.NaN

  const low = readSection(second, 10_000)
  if (!low) return Number.NaN
  return positive(positive(high.units + high.last) * 10_000 + low.units + low.last * low.place)
}

const positive = (value: number): number => (Number.isSafeInteger(value) && value > 0 ? value : Number.NaN)

/** What stands before 万 or behind it. */
interface NumeralSection {
  /** What has its unit: 五千二 holds 5000. */
  readonly units: number
  readonly lastUnit: number
  /** The digit at the end, which has none. */
  readonly last: number
  /** What it counts there: 三千五 is 3500, 三千零五 3005. */
  readonly place: number
}

function readSection(section: string, unitBefore = 0): NumeralSection | undefined {
  const groups = SECTION.exec(section)?.groups
  if (!groups) return undefined

  const { thousands, hundreds, ten, tens = ten && '1', zero, last } = groups
  const lastUnit = ten ? 10 : hundreds ? 100 : thousands ? 1000 : unitBefore
  const lastDigit = digitValue(last)
  return {
    units: digitValue(thousands) * 1000 + digitValue(hundreds) * 100 + digitValue(tens) * 10,
    lastUnit,
    last: lastDigit,
    place: zero || lastDigit > 9 || lastUnit < 100 ? 1 : lastUnit / 10,
  }
}

const digitValue = (digit = '0'): number => Number(SEMANTIC_HAN_DIGIT_ALIASES.get(digit) ?? digit)

const ZERO = '(?:[零〇]|0+(?!\\d))'
const HAN_DIGIT = `[${HAN_DIGITS.replace(/[零〇]/gu, '')}]`
const DIGIT = `(?:${HAN_DIGIT}|0*[1-9])`

const SECTION = new RegExp(
  `^(?:${ZERO}?(?<thousands>${DIGIT})千)?(?:${ZERO}?(?<hundreds>${DIGIT})百)?` +
    `(?<ten>(?:${ZERO}?(?<tens>${DIGIT}))?十)?(?:(?<zero>${ZERO})?(?<last>${HAN_DIGIT}|0*[1-9]\\d*))?$`,
  'u',
)

/** 零五 is no amount. */
const LEADING_ZERO = new RegExp(`^${ZERO}`, 'u')
