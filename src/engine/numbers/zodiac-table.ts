import { canBeDrawn, numberCode } from './draw-numbers'
import { frozen } from './frozen'
import { engineStartValues } from './start-values'

/** The twelve signs in the order of the years. */
export const ZODIAC_CYCLE = ['鼠', '牛', '虎', '兔', '龙', '蛇', '马', '羊', '猴', '鸡', '狗', '猪'] as const

export type Zodiac = (typeof ZODIAC_CYCLE)[number]

export const isZodiac = (text: string): text is Zodiac => ZODIAC_CYCLE.some((zodiac) => zodiac === text)

/** 🐀 to 🐽, for use inside [ ] of a pattern. */
export const ANIMAL_PICTURES = '\\u{1F400}-\\u{1F43D}'

/** The numbers of each sign. The order of the signs counts: listings follow it. */
export type ZodiacTable = ReadonlyMap<Zodiac, readonly number[]>

/** The table in a stored text, when it gives each of the 49 numbers to one sign and five numbers to one sign only. */
export function storedZodiacTable(text: string | null): ZodiacTable | undefined {
  try {
    return zodiacTableOf(JSON.parse(text || 'null'))
  } catch {
    return undefined
  }
}

/** The same for a table that is a record already: the numbers of each sign. */
export function zodiacTableOf(record: unknown): ZodiacTable | undefined {
  if (!isTableRecord(record)) return undefined
  const zodiacs = Object.keys(record).filter(isZodiac)
  return new Map(zodiacs.map((zodiac) => [zodiac, record[zodiac]]))
}

const isTableRecord = (record: unknown): record is Readonly<Record<Zodiac, readonly number[]>> =>
  validateZodiacTable(record) === undefined

/** What is wrong with a table, in words for the user who wrote it; nothing when it is valid. */
export function validateZodiacTable(record: unknown): string | undefined {
  if (typeof record !== 'object' || record === null || Array.isArray(record)) return '数据格式不对'

  const seen = new Set<unknown>()
  const lists = Object.entries(record)
  for (const [zodiac, numbers] of lists) {
    if (!isZodiac(zodiac)) return `有未知生肖：${zodiac}`
    if (!Array.isArray(numbers) || (numbers.length !== 4 && numbers.length !== 5)) return `${zodiac} 需要 4 或 5 个号码`
    for (const number of numbers) {
      if (!canBeDrawn(number)) return `${zodiac} 里有无效号码：${number}`
      if (seen.has(number)) return `号码 ${number} 重复了`
      seen.add(number)
    }
  }

  if (lists.length !== ZODIAC_CYCLE.length) return '12 个生肖都要填'
  // Twelve lists of four hold 48 numbers, so a single one has a fifth.
  return seen.size === 49 ? undefined : '必须正好一个生肖带 5 个号（其余 4 个）'
}

/** The table of a lunar year: its own sign holds 01, 13, 25, 37 and 49, and 02 belongs to the sign before it. */
export function zodiacTableOfYear(lunarYear: number): ZodiacTable {
  const next = ((((lunarYear - 4) % 12) + 12) % 12) + 1
  const backwards = [...ZODIAC_CYCLE.slice(next), ...ZODIAC_CYCLE.slice(0, next)].reverse()
  return new Map(backwards.map((zodiac, index) => [zodiac, everyTwelfthFrom(index + 1)]))
}

const everyTwelfthFrom = (first: number): number[] =>
  [first, first + 12, first + 24, first + 36, first + 48].filter((number) => number <= 49)

/** The lunar year at a time, by the device's own midnight. Where no new-year day is known, it begins on 1 January. */
export function lunarYearAt(time: Date): number {
  const year = time.getFullYear()
  const newYear = LUNAR_NEW_YEAR.get(year)
  return newYear && monthAndDay(time) < newYear ? year - 1 : year
}

const monthAndDay = (time: Date): string => [time.getMonth() + 1, time.getDate()].map(numberCode).join('-')

// biome-ignore format: a table
const LUNAR_NEW_YEAR: ReadonlyMap<number, string> = new Map([
  [2024, '02-10'], [2025, '01-29'], [2026, '02-17'], [2027, '02-06'], [2028, '01-26'], [2029, '02-13'],
  [2030, '02-03'], [2031, '01-23'], [2032, '02-11'], [2033, '01-31'], [2034, '02-19'], [2035, '02-08'],
  [2036, '01-28'], [2037, '02-15'], [2038, '02-04'], [2039, '01-24'], [2040, '02-12'],
])

/** The user's own table, as it was when the engine loaded. */
export const OWN_ZODIAC_TABLE = storedZodiacTable(engineStartValues.storedZodiacTable)

/** The table that was in force when the engine loaded. */
export const ZODIAC_NUMBERS: ZodiacTable = OWN_ZODIAC_TABLE ?? zodiacTableOfYear(lunarYearAt(engineStartValues.now()))

/** Its signs, in its order. */
export const ZODIAC_VALUES: readonly Zodiac[] = frozen([...ZODIAC_NUMBERS.keys()])

/** The same as one text, for sets of characters. */
export const ZODIAC_TEXT: string = ZODIAC_VALUES.join('')

/** Found in a text that names a sign. */
export const HOLDS_ZODIAC = new RegExp(`[${ZODIAC_TEXT}]`, 'u')

/** The sign with five numbers in that table. */
export const MAIN_ZODIAC: Zodiac = ZODIAC_VALUES.reduce((main, zodiac) => (count(zodiac) > count(main) ? zodiac : main))

function count(zodiac: Zodiac): number {
  return ZODIAC_NUMBERS.get(zodiac)?.length ?? 0
}
